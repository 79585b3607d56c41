/*
 * Asks for a username, requests a one-time code for it and passes the user on to the password
 * change. The username reaches `requestCode` from the keyboard's submit key or from the button. A
 * successful response opens the sheet through its ref, with the username and the masked phone
 * number. The sheet then reports the account and the code, which become the parameters of
 * `ChangePassword`.
 */
import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {InputLabel} from '@/components/inputs/InputLabel';
import {ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {RBforgotPassword, type RBforgotPasswordHandle} from '@/components/sheets/RBforgotPassword';
import {forgotInput} from '@/constants/account/inputForms';
import {dispatch, getParams} from '@/core/navigation/navigate';
import {FORGOT_PASSWORD} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {AccountPage} from './AccountPage';
import {maskedPhone} from './accountRules';

/**
 * The screen for a forgotten password. Sends a one-time code to the user's phone, and opens `ChangePassword` once the
 * user has entered the correct code.
 */
export const ForgotPassword = screenWrapper()((props: ScreenProps) => {
  const {isRegister} = getParams<'ForgotPassword'>(props);
  // The input's description depends on `isRegister`, and its label is reused in the reason for the
  // disabled button.
  const field = forgotInput(isRegister);
  const [email, setEmail] = useState('');
  const sheet = useRef<RBforgotPasswordHandle>(null);

  const request = useRequest();
  // Takes the username as an argument instead of reading `email`, because the sheet also gets
  // `run` and stays tied to the account it was opened with.
  const requestCode = useBusy(async (username: string) => {
    // The sheet opens only in the success callback. A `tel` of "0812345678" is shown as
    // "xxxxxx5678", and a response without `tel` gives an empty text.
    await request(
      () => GET(FORGOT_PASSWORD(username)),
      ({tel}) => sheet.current?.open(username, maskedPhone(tel ?? '')),
    );
  });

  return (
    <AccountPage>
      <ContentScrollView style={styles.page}>
        <InputLabel
          item={field}
          value={email}
          onChangeText={(_, text) => setEmail(String(text))}
          onSubmitEditing={() => requestCode.run(email)}
        />
        <FormButton
          title="ลืมรหัสผ่าน"
          disabledReason={!email && `กรุณากรอก${field.label}`}
          isLoading={requestCode.isBusy}
          onNext={() => requestCode.run(email)}
          style={styles.button}
        />
        <RBforgotPassword
          ref={sheet}
          onPress={requestCode.run}
          // Uses `account`, as the user may have changed `email` after the code was sent.
          fnCallback={(account, otp) => dispatch('ChangePassword', {email: account, otp})}
        />
      </ContentScrollView>
    </AccountPage>
  );
});

const styles = StyleSheet.create({page: {backgroundColor: 'transparent'}, button: {marginTop: normalize(24)}});
