import {type Ref, useRef, useState} from 'react';
import {Keyboard, StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {InputLabel} from '@/components/inputs/InputLabel';
import {useRequest} from '@/components/screen/useRequest';
import {digitsOf} from '@/core/lib/text/digits';
import {CHECK_OTP} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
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

  const request = useRequest();
  // Whoever has closed the sheet stays where they are, whatever the server says of the code.
  const closings = useRef(0);

  const close = () => {
    closings.current++;
    sheet.close();
    setCode('');
  };
  const changeCode = async (text: string) => {
    // Copied, it may have blanks around or inside.
    const typed = digitsOf(text).slice(0, CODE_LENGTH);
    setCode(typed);
    if (typed === code || typed.length !== CODE_LENGTH) return;
    Keyboard.dismiss();
    const before = closings.current;
    // After a failure the code stays to be corrected.
    await request(
      () => POST(CHECK_OTP, {email, otp: typed}),
      () => {
        if (closings.current !== before) return;
        close();
        fnCallback(email, typed);
      },
    );
  };

  return (
    <TitledSheet
      visible={sheet.visible}
      onClose={close}
      height={grown(520)}
      title={`กรอกรหัส OTP ส่งไปยังเบอร์โทร ${phone}`}
    >
      <InputLabel item={codeField} value={code} onChangeText={(_, typed) => changeCode(String(typed))} />
      <ButtonMain title="ส่งคำขอใหม่" width="60%" touchStyle={styles.button} onPress={() => onPress(email)} />
    </TitledSheet>
  );
}

const styles = StyleSheet.create({button: {alignSelf: 'center', marginTop: normalize(24)}});
