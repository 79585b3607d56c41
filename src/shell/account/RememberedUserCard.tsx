/*
 * Shows the remembered user in place of the sign-in form. It keeps no state: Login supplies the
 * user and the busy flag, and both buttons only call back to Login, which runs the prompt or
 * switches to the form.
 */
import {Image, StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import type {RememberedUser} from './rememberedUser';

interface Props {
  /**
   * Without a `profile_img`, or with an empty one, the card shows the bundled profile icon.
   */
  user: RememberedUser;
  /**
   * Set by Login from the start of the prompt until the sign-in that follows it has finished.
   */
  isLoading: boolean;
  onSignIn: () => void;
  /**
   * Doesn't sign anyone in. Login forgets the remembered user here, and without a user it renders
   * the form.
   */
  onUseOtherAccount: () => void;
}

/** A card with the user remembered on this device, and a button to sign in by fingerprint or face. */
export const RememberedUserCard = ({user, isLoading, onSignIn, onUseOtherAccount}: Props) => (
  <>
    <Image source={require('@/resource/images/logo_kuv.png')} style={styles.logo} />
    <View style={styles.card}>
      <Image
        source={user.profile_img ? {uri: user.profile_img} : require('@/resource/icons/profile.png')}
        style={styles.picture}
      />
      <Text style={styles.code}>{user.cuscode}</Text>
      <Text style={styles.name}>{user.name}</Text>
    </View>
    <ButtonMain title="เข้าสู่ระบบ" isLoading={isLoading} onPress={onSignIn} />
    <BunttonClear
      title="เข้าสู่ระบบด้วยบัญชีอื่น"
      btnStyle={styles.other}
      textStyle={styles.otherText}
      onPress={onUseOtherAccount}
    />
  </>
);

/**
 * The radius of `picture` is half its width and height (75 of 150), which makes the picture round.
 * Change the three values together.
 */
const styles = StyleSheet.create({
  logo: {width: normalize(70), height: normalize(70)},
  card: {alignItems: 'center', marginVertical: normalize(24), gap: normalize(4)},
  picture: {width: normalize(150), height: normalize(150), borderRadius: normalize(75), backgroundColor: color.bg},
  code: {...fontStyle.Bold20, color: color.gray_input, marginTop: normalize(12)},
  name: {...fontStyle.Regular18, color: color.gray},
  other: {borderColor: color.gray, marginTop: normalize(12)},
  otherText: {color: color.gray},
});
