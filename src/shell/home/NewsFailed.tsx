import {StyleSheet} from 'react-native';
import {PADDING, Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize, verticalScale} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** Stands in the place of the news when they could not be loaded. */
export const NewsFailed = ({onRetry}: {onRetry: () => void}) => (
  <Row style={styles.card} accessibilityLiveRegion="polite">
    <Text style={styles.text}>โหลดข่าวสารไม่สำเร็จ</Text>
    <Touchable style={styles.button} onPress={onRetry}>
      <Text style={styles.text}>ลองอีกครั้ง</Text>
    </Touchable>
  </Row>
);

const styles = StyleSheet.create({
  // As high as the news, so that nothing below moves when they come.
  card: {
    height: verticalScale(115),
    marginVertical: verticalScale(2.5),
    marginHorizontal: PADDING,
    gap: normalize(12),
    borderRadius: BORDER_RADIUS,
    backgroundColor: 'rgba(255, 255, 255, 0.15)',
  },
  text: {...fontStyle.Bold16, color: '#fff'},
  button: {
    paddingVertical: normalize(6),
    paddingHorizontal: normalize(14),
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: normalize(20),
  },
});
