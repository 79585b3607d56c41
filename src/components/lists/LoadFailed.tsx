import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface LoadFailedProps {
  onRetry: () => void;
  /** Text below the title, such as the reason for the failure. By default, asks the user to check the connection. */
  hint?: string;
}

/** Rendered instead of content that couldn't be loaded. */
export const LoadFailed = ({onRetry, hint = 'กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'}: LoadFailedProps) => (
  <View style={styles.column} accessibilityLiveRegion="polite">
    <Glyph set="Feather" name="cloud-off" size={normalize(56)} color={color.border} />
    <Text style={styles.title}>โหลดข้อมูลไม่สำเร็จ</Text>
    <Text isBalanced style={styles.hint}>
      {hint}
    </Text>
    <ButtonView title="ลองอีกครั้ง" width={normalize(140)} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: normalize(4), marginTop: normalize(60), paddingHorizontal: normalize(24)},
  title: {...fontStyle.Bold20, marginTop: normalize(8), color: color.gray_input},
  hint: {...fontStyle.Regular16, marginBottom: normalize(8), color: color.gray, textAlign: 'center'},
});
