import {type Ref, useEffect, useRef, useState} from 'react';
import {Keyboard, Platform, StyleSheet, type TextInputInstance} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {InputLabel} from '@/components/inputs/InputLabel';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {extractDigits} from '@/core/lib/text/digits';
import {CHECK_OTP} from '@/core/net/endpoints';
import {isResponseLost, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import type {FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {TRANSITION_MS} from '@/kit/base/usePresence';
import {TitledSheet} from './TitledSheet';
import {useSheet} from './useSheet';

/** `open` takes the e-mail address or broker code, and the masked phone number to which the one-time code was sent. */
export type RBforgotPasswordHandle = SheetHandle<[email: string, phone: string]>;

interface RBforgotPasswordProps {
  ref?: Ref<RBforgotPasswordHandle>;
  /** Called when the user requests another one-time code for the account. */
  onPress: (email: string) => void;
  /** Called with the verified code, which the server requires for changing the password. */
  fnCallback: (email: string, code: string) => void;
}

const CODE_LENGTH = 6;
const codeField: FormField = {
  label: 'รหัส 6 หลัก',
  inputProp: {
    autoFocus: Platform.OS !== 'android',
    keyboardType: 'number-pad',
    returnKeyType: 'done',
    autoComplete: 'one-time-code',
  },
};

/** A sheet for entering the one-time code of the password recovery. The code is checked as soon as it is complete. */
export function RBforgotPassword({ref, onPress, fnCallback}: RBforgotPasswordProps) {
  const sheet = useSheet(ref);
  const [email = '', phone = ''] = sheet.values;
  const [code, setCode] = useState('');
  /** Whether the code couldn't be checked because the response was lost. The sheet then shows a retry button. */
  const [isUnchecked, setUnchecked] = useState(false);
  /** Number of checks in progress. There can be several, as the user can correct the code during a check. */
  const [checkCount, setCheckCount] = useState(0);
  /** Number of times that the sheet was closed. If it changes during a check, a correct code is ignored. */
  const closeCount = useRef(0);
  const input = useRef<TextInputInstance>(null);
  // Android only opens the keyboard for a window that has the focus. The sheet gets it too late for `autoFocus`.
  useEffect(() => {
    if (!sheet.visible || Platform.OS !== 'android') return;
    const timer = setTimeout(() => input.current?.focus(), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [sheet.visible]);
  const request = useRequest();
  const resend = useBusy(async () => onPress(email));

  const clearCode = () => {
    setCode('');
    setUnchecked(false);
  };
  const close = () => {
    closeCount.current++;
    sheet.close();
    clearCode();
  };

  const check = async (otp: string) => {
    Keyboard.dismiss();
    const before = closeCount.current;
    const isStillOpen = () => closeCount.current === before;
    const finish = () => {
      if (!isStillOpen()) return;
      close();
      fnCallback(email, otp);
    };
    // Leaves the code in the text input, so that the user can correct it.
    const showFailure = (header: string, failure: unknown) => {
      if (isStillOpen()) setUnchecked(isResponseLost(failure));
      openFlashMessage({type: 'warn', header});
    };
    setCheckCount((count) => count + 1);
    await request(() => POST(CHECK_OTP, {email, otp}), finish, {showFailure});
    setCheckCount((count) => count - 1);
  };

  const changeCode = (text: string) => {
    // A pasted code may contain spaces.
    const typed = extractDigits(text).slice(0, CODE_LENGTH);
    if (typed === code) return;
    setCode(typed);
    setUnchecked(false);
    if (typed.length === CODE_LENGTH) void check(typed);
  };

  return (
    <TitledSheet
      visible={sheet.visible}
      onClose={close}
      height={normalizeUp(520)}
      title={`กรอกรหัส OTP ส่งไปยังเบอร์โทร ${phone}`}
    >
      <InputLabel
        item={codeField}
        value={code}
        getRef={(instance) => {
          input.current = instance;
        }}
        onChangeText={(_, typed) => changeCode(String(typed))}
      />
      {isUnchecked && <LoadNotice message="ยังไม่ได้ตรวจสอบรหัส OTP" style={styles.notice} onRetry={() => check(code)} />}
      <ButtonMain
        title="ส่งคำขอใหม่"
        width="60%"
        touchStyle={styles.button}
        isLoading={checkCount > 0 || resend.isBusy}
        onPress={() => {
          clearCode();
          void resend.run();
        }}
      />
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  notice: {marginTop: normalize(12)},
  button: {alignSelf: 'center', marginTop: normalize(24)},
});
