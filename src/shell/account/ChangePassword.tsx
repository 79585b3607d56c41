/*
 * Lets the user type a new password twice and sends it with the email and the one-time code from
 * the route parameters. `useAccountRequest` sends the change and keeps its failure, which
 * `SignInFallback` uses to offer another way to the sign-in screen. The form itself is built from
 * `change_input`.
 */
import {useRef, useState} from 'react';
import {StyleSheet, type TextInputInstance} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {InputLabel} from '@/components/inputs/InputLabel';
import {ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {change_input} from '@/constants/account/inputForms';
import {dispatch, getParams} from '@/core/navigation/navigate';
import {CHANGE_PASSWORD} from '@/core/net/endpoints';
import {normalize} from '@/core/scaling';
import {AccountPage} from './AccountPage';
import {hasEqualPasswords, PASSWORDS_DIFFER} from './accountRules';
import {SignInFallback} from './SignInFallback';
import {useAccountRequest} from './useAccountRequest';

/** The screen for setting a new password. */
export const ChangePassword = screenWrapper()((props: ScreenProps) => {
  const {email, otp} = getParams<'ChangePassword'>(props);
  // The keys must equal the `ref` values in `change_input`, as the fields read and write their
  // text by `ref`. The cast below hides a mismatch from the type check.
  const [passwords, setPasswords] = useState({password: '', confirm_password: ''});
  // Holds the text inputs by `ref`, so that submitting one field can move the focus to the field
  // named in its `nextRef`.
  const inputs = useRef<Record<string, TextInputInstance | null>>({});

  const request = useRequest();
  // The same object has to serve `send` and the fallback below, because the failure of the request
  // is read from it.
  const account = useAccountRequest();
  const send = useBusy(async () => {
    const {password} = passwords;
    await request(
      () => account.send(CHANGE_PASSWORD, {new_password: password, email, otp}, {email, password}),
      () => dispatch('Login'),
    );
  });

  return (
    <AccountPage>
      <ContentScrollView style={styles.page}>
        {change_input.map((item) => (
          <InputLabel
            key={item.ref}
            item={item}
            value={passwords[item.ref as keyof typeof passwords]}
            getRef={(input) => {
              // The input can be null, for example after it has been removed, which is why the
              // focus call uses `?.`.
              inputs.current[item.ref ?? ''] = input;
            }}
            onChangeText={(ref, text) => setPasswords((before) => ({...before, [ref]: text}))}
            onSubmitEditing={() => item.nextRef && inputs.current[item.nextRef]?.focus()}
          />
        ))}
        <FormButton
          title="ยืนยัน"
          disabledReason={!hasEqualPasswords(passwords) && PASSWORDS_DIFFER}
          isLoading={send.isBusy}
          onNext={send.run}
          style={styles.button}
        />
        <SignInFallback failure={account.failure} hint={'รหัสผ่านใหม่อาจใช้ได้แล้ว\nกรุณาลองเข้าสู่ระบบด้วยรหัสผ่านใหม่'} />
      </ContentScrollView>
    </AccountPage>
  );
});

/**
 * The scroll view is transparent because `AccountPage` draws its wave behind the form; a solid
 * background would cover it.
 */
const styles = StyleSheet.create({page: {backgroundColor: 'transparent'}, button: {marginTop: normalize(24)}});
