/*
 * Renders the username and password fields from `login_input`, along with the links and the
 * sign-in button. The credentials belong to Login: each edit goes up through `onChange` and comes
 * back as a prop. The submit key moves through the fields by their `nextRef`, and signs in from
 * the last one.
 */
import {useRef} from 'react';
import {Image, StyleSheet, type TextInputInstance, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {InputLabel} from '@/components/inputs/InputLabel';
import {login_input} from '@/constants/account/inputForms';
import {route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import type {Credentials} from './useSignIn';

interface SignInFormProps {
  credentials: Credentials;
  /**
   * Receives only the field that changed, for example `{email: 'KV2'}`, so the caller has to merge
   * it into the other credentials.
   */
  onChange: (patch: Partial<Credentials>) => void;
  /**
   * Shows the link to register, and is also passed to `ForgotPassword` as `isRegister`.
   */
  canRegister: boolean;
  isLoading: boolean;
  /**
   * Called by the button and by the submit key of the last field. It takes no arguments, as the
   * caller holds the credentials.
   */
  onSignIn: () => void;
}

/** The form for the sign-in by password, with links to register and to reset a forgotten password. */
export function SignInForm({credentials, onChange, canRegister, isLoading, onSignIn}: SignInFormProps) {
  // The text inputs by the `ref` name of their item, so that one field can focus the next. Each
  // name must also be a key of `Credentials`, because it selects the value and names the change.
  // An entry can be `null`, in which case nothing is focused.
  const inputs = useRef<Record<string, TextInputInstance | null>>({});
  return (
    <>
      <Image source={require('@/resource/images/logo_kuv.png')} style={styles.logo} />
      {login_input.map((item) => (
        <InputLabel
          key={item.ref}
          item={item}
          value={credentials[item.ref as keyof Credentials]}
          getRef={(input) => {
            inputs.current[item.ref] = input;
          }}
          onChangeText={(ref, text) => onChange({[ref]: text})}
          onSubmitEditing={() => (item.nextRef ? inputs.current[item.nextRef]?.focus() : onSignIn())}
        />
      ))}
      <View style={styles.links}>
        {canRegister && (
          <Text role="link" style={[styles.link, fontStyle.Bold16]} onPress={() => route('Register')}>
            ลงทะเบียน
          </Text>
        )}
        <Text
          role="link"
          style={[styles.link, styles.right]}
          onPress={() => route('ForgotPassword', {isRegister: canRegister})}
        >
          ลืมรหัสผ่าน?
        </Text>
      </View>
      <ButtonMain title="เข้าสู่ระบบ" isLoading={isLoading} onPress={onSignIn} />
    </>
  );
}

const styles = StyleSheet.create({
  logo: {width: normalize(140), height: normalize(140)},
  links: {flexDirection: 'row', alignSelf: 'stretch', marginVertical: normalize(16)},
  link: {...fontStyle.Regular16, color: color.gray_input, textDecorationLine: 'underline'},
  right: {marginLeft: 'auto'},
});
