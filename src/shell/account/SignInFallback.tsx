import {StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {dispatch} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import type {AccountFailure} from './useAccountRequest';

interface SignInFallbackProps {
  failure?: AccountFailure;
  /** Text that tells the user that the request may still have succeeded. Only shown if there was no response. */
  hint: string;
}

/** A button to the sign-in screen, shown after a failed account request. */
export const SignInFallback = ({failure, hint}: SignInFallbackProps) =>
  failure && (
    <View style={styles.way} accessibilityLiveRegion="polite">
      {failure === 'unanswered' && <Text style={styles.hint}>{hint}</Text>}
      <BunttonClear title="ไปหน้าเข้าสู่ระบบ" onPress={() => dispatch('Login')} />
    </View>
  );

const styles = StyleSheet.create({
  way: {gap: normalize(8), marginTop: normalize(16)},
  hint: {...fontStyle.Medium16, color: color.gray_input, textAlign: 'center'},
});
