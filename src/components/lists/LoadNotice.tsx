import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {ContentPinkLight} from '@/components/layout';
import {useBusy} from '@/components/screen/useBusy';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface LoadNoticeProps {
  /** Called when the retry button is pressed. Further presses are ignored until the returned promise settles. */
  onRetry: () => Promise<unknown>;
  /** Text of the notice. By default, says only that loading has failed. */
  message?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * A notice that a request has failed, with a retry button. Keep it mounted during a retry, as the button shows the
 * progress.
 */
export function LoadNotice({onRetry, message = 'โหลดข้อมูลไม่สำเร็จ', style}: LoadNoticeProps) {
  const retry = useBusy(onRetry);
  return (
    <ContentPinkLight style={[styles.row, style]} accessibilityLiveRegion="polite">
      <Text isBalanced style={styles.text}>
        {message}
      </Text>
      <ButtonView title="ลองอีกครั้ง" width={normalize(100)} isLoading={retry.isBusy} onPress={() => retry.run()} />
    </ContentPinkLight>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(8), paddingVertical: normalize(4)},
  text: {...fontStyle.Medium18, flex: 1, color: color.black},
});
