import {type Ref, useRef, useState} from 'react';
import {Keyboard, StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {InputLabel} from '@/components/inputs/InputLabel';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {digitsOf} from '@/core/lib/text/digits';
import {CHECK_OTP} from '@/core/net/endpoints';
import {isAnswerLost, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import type {FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {grown} from '@/kit/base/grown';
import {TitledSheet} from './TitledSheet';
import {useSheet} from './useSheet';

/** Opens with the e-mail of the account and the phone number to show. */
export type RBforgotPasswordHandle = SheetHandle<[email: string, phone: string]>;

interface RBforgotPasswordProps {
  ref?: Ref<RBforgotPasswordHandle>;
  /** Asks for a new code for the account. */
  onPress: (email: string) => void;
  /** Gets the verified code, with which the server lets the password be changed. */
  fnCallback: (email: string, code: string) => void;
}

const CODE_LENGTH = 6;
const codeField: FormField = {
  label: 'รหัส 6 หลัก',
  inputProp: {
    autoFocus: true,
    keyboardType: 'number-pad',
    returnKeyType: 'done',
    autoComplete: 'one-time-code',
  },
};

/** Takes the one-time code of the password recovery, which is checked as soon as it is complete. */
export function RBforgotPassword({ref, onPress, fnCallback}: RBforgotPasswordProps) {
  const sheet = useSheet(ref);
  const [code, setCode] = useState('');
  const [email = '', phone = ''] = sheet.values;

  /** The check of this code got no answer. It goes out again as it stands. */
  const [isUnchecked, setUnchecked] = useState(false);
  const request = useRequest();
  // Whoever has closed the sheet stays where they are, whatever the server says of the code.
  const closings = useRef(0);

  const close = () => {
    closings.current++;
    sheet.close();
    changeCode('');
  };
  /** How many codes are being checked. One that was corrected meanwhile has its own turn. */
  const [checks, setChecks] = useState(0);
  const check = async (otp: string) => {
    Keyboard.dismiss();
    setChecks((running) => running + 1);
    const before = closings.current;
    // After a failure the code stays to be corrected.
    await request(
      () => POST(CHECK_OTP, {email, otp}),
      () => {
        if (closings.current !== before) return;
        close();
        fnCallback(email, otp);
      },
      {
        showFailure(header, failure) {
          if (closings.current === before) setUnchecked(isAnswerLost(failure));
          openFlashMessage({type: 'warn', header});
        },
      },
    );
    setChecks((running) => running - 1);
  };
  const again = useBusy(async () => onPress(email));
  const changeCode = (text: string) => {
    // Copied, it may have blanks around or inside.
    const typed = digitsOf(text).slice(0, CODE_LENGTH);
    if (typed === code) return;
    setCode(typed);
    setUnchecked(false);
    if (typed.length === CODE_LENGTH) void check(typed);
  };

  return (
    <TitledSheet
      visible={sheet.visible}
      onClose={close}
      height={grown(520)}
      title={`กรอกรหัส OTP ส่งไปยังเบอร์โทร ${phone}`}
    >
      <InputLabel item={codeField} value={code} onChangeText={(_, typed) => changeCode(String(typed))} />
      {isUnchecked && <LoadNotice message="ยังไม่ได้ตรวจสอบรหัส OTP" style={styles.notice} onRetry={() => check(code)} />}
      <ButtonMain
        title="ส่งคำขอใหม่"
        width="60%"
        touchStyle={styles.button}
        isLoading={checks > 0 || again.isBusy}
        onPress={() => {
          changeCode('');
          void again.run();
        }}
      />
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  notice: {marginTop: normalize(12)},
  button: {alignSelf: 'center', marginTop: normalize(24)},
});
