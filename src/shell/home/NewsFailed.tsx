import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {NEWS_HEIGHT, NEWS_MARGIN} from '@/components/rows/RenderNews';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize, verticalScale} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** An error message with a retry button, shown if the news can't be loaded. */
export const NewsFailed = ({onRetry}: {onRetry: () => void}) => (
  <View style={styles.card} accessibilityLiveRegion="polite">
    <Text style={styles.text}>โหลดข่าวสารไม่สำเร็จ</Text>
    <ButtonView title="ลองอีกครั้ง" width={normalize(140)} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  // As large as the news carousel, so that the content below doesn't move when the news loads.
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: NEWS_HEIGHT,
    marginVertical: verticalScale(2.5),
    marginHorizontal: NEWS_MARGIN,
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
  },
  text: {...fontStyle.Bold18, color: color.gray_input},
});
