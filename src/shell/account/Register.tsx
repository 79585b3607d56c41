/*
 * Collects the details of a new user, creates the account and leads to the sign-in screen. The
 * form state supplies the answers, which are checked on each render to decide whether the button
 * is enabled. A successful request opens `Login`, while a failed account request makes
 * `SignInFallback` offer the way there.
 */
import {StyleSheet} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {findMissingByKeys} from '@/core/forms/missing';
import {dispatch} from '@/core/navigation/navigate';
import {REGISTER} from '@/core/net/endpoints';
import {normalize} from '@/core/scaling';
import {form_register} from '@/forms/account/person';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {AccountPage} from './AccountPage';
import {hasEqualPasswords, PASSWORDS_DIFFER} from './accountRules';
import {SignInFallback} from './SignInFallback';
import {useAccountRequest} from './useAccountRequest';

/**
 * The keys also serve as the list of fields checked for missing answers, so a key added here is
 * checked as well.
 */
const INITIAL_ANSWERS = {name: '', tel: '', email: '', password: '', confirm_password: ''};

/** The registration screen for general users. */
export const Register = screenWrapper()((props: ScreenProps) => {
  const form = useFormScreen(INITIAL_ANSWERS);
  const answers = form.values as typeof INITIAL_ANSWERS;
  // A missing answer is reported before differing passwords. With all fields filled in, "a" and "a
  // " as the two passwords give `PASSWORDS_DIFFER`.
  const missing = findMissingByKeys(Object.keys(INITIAL_ANSWERS), form_register, answers);

  const request = useRequest(props);
  const account = useAccountRequest();
  const send = () =>
    request(
      async () => {
        await delay(1000);
        // The second password entry is only compared on this screen, so it is left out of the
        // request. The values are those of the render in which the button was pressed, so edits
        // made during the delay aren't sent.
        const {confirm_password: _, ...body} = answers;
        return account.send(REGISTER, body, {email: body.email, password: body.password});
      },
      () => dispatch('Login'),
    );

  return (
    <AccountPage>
      <ContentScrollView style={styles.page}>
        <HeadLine title="กรอกข้อมูลเพิ่มเติม" />
        <FormFields form={form_register} screen={form} />
        <FormButton
          title="ยืนยัน"
          disabledReason={missing?.why ?? (!hasEqualPasswords(answers) && PASSWORDS_DIFFER)}
          onNext={send}
          style={styles.button}
        />
        <SignInFallback failure={account.failure} hint="บัญชีของคุณอาจเปิดใช้งานแล้ว กรุณาลองเข้าสู่ระบบ" />
      </ContentScrollView>
    </AccountPage>
  );
});

const styles = StyleSheet.create({page: {backgroundColor: 'transparent'}, button: {marginTop: normalize(24)}});
