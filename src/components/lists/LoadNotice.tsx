import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {ContentPinkLight} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface LoadNoticeProps {
  onRetry: () => void;
  /** Why, when it is known. */
  message?: string;
  /** Its distance from what is around it. */
  style?: StyleProp<ViewStyle>;
}

/** Tells in one line, beside what is there, that the rest didn't come. */
export const LoadNotice = ({onRetry, message = 'โหลดข้อมูลไม่สำเร็จ', style}: LoadNoticeProps) => (
  <ContentPinkLight style={[styles.row, style]} accessibilityLiveRegion="polite">
    <Text style={styles.text}>{message}</Text>
    <ButtonView title="ลองอีกครั้ง" width={normalize(100)} onPress={onRetry} />
  </ContentPinkLight>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(8), paddingVertical: normalize(4)},
  text: {...fontStyle.Medium18, flex: 1, color: color.black},
});
