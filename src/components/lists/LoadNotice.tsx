import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {ContentPinkLight} from '@/components/layout';
import {useBusy} from '@/components/screen/useBusy';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface LoadNoticeProps {
  /** Ends with the answer. Until then a second press would only break off the first. */
  onRetry: () => Promise<unknown>;
  /** Why, when it is known. */
  message?: string;
  /** Its distance from what is around it. */
  style?: StyleProp<ViewStyle>;
}

/** Tells in one line, beside what is there, that the rest didn't come. It stands until that is there. */
export function LoadNotice({onRetry, message = 'โหลดข้อมูลไม่สำเร็จ', style}: LoadNoticeProps) {
  const retry = useBusy(onRetry);
  return (
    <ContentPinkLight style={[styles.row, style]} accessibilityLiveRegion="polite">
      <Text style={styles.text}>{message}</Text>
      <ButtonView title="ลองอีกครั้ง" width={normalize(100)} isLoading={retry.isBusy} onPress={() => retry.run()} />
    </ContentPinkLight>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(8), paddingVertical: normalize(4)},
  text: {...fontStyle.Medium18, flex: 1, color: color.black},
});
