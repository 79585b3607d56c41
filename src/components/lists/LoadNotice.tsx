import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {ContentPinkLight} from '@/components/layout';
import {useBusy} from '@/components/screen/useBusy';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface LoadNoticeProps {
  /**
   * Resolves when the response has arrived. Until then, further presses are ignored, as they would only cancel the
   * first request.
   */
  onRetry: () => Promise<unknown>;
  /** Reason of the failure, if known. */
  message?: string;
  /** Margins of the notice. */
  style?: StyleProp<ViewStyle>;
}

/**
 * A one-line notice that part of the content couldn't be loaded. Keep it mounted during a retry, as its button shows
 * the progress.
 */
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
