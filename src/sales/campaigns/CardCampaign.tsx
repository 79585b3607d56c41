import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {ImageWithFallback} from '@/components/display/ImageWithFallback';
import {LineComponent} from '@/components/display/LineComponent';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {Text} from '@/platform/Text';

interface CardCampaignProps {
  campaignName?: string;
  onPress?: () => void;
  /** URL of the banner. */
  imguri?: string;
  /** Shown if the banner is missing or fails to load. */
  imgsource?: ImageSourcePropType;
}

/** A campaign's name and its banner, which opens the campaign. */
export const CardCampaign = ({
  campaignName = '',
  onPress,
  imguri,
  imgsource = image.bg_campaign,
}: CardCampaignProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <LineComponent colors={['#EE363A', '#FF6468']} width="95%" lineStyle={styles.line} />
      <Text role="heading" style={styles.name}>
        {campaignName}
      </Text>
    </View>
    <Touchable aria-label={campaignName} onPress={() => onPress?.()} style={styles.banner}>
      <ImageWithFallback uri={imguri} resizeMode="cover" style={styles.picture}>
        <Image source={imgsource} resizeMode="cover" style={styles.picture} />
      </ImageWithFallback>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  card: {alignItems: 'center', gap: normalize(10), marginBottom: normalize(40)},
  head: {width: '100%', alignItems: 'center', justifyContent: 'center'},
  line: {position: 'absolute', height: normalize(1)},
  name: {
    ...fontStyle.Bold24,
    maxWidth: '85%',
    paddingHorizontal: normalize(12),
    backgroundColor: color.bg,
    color: color.red_coupon,
    textAlign: 'center',
  },
  banner: {
    width: '90%',
    height: normalize(190),
    paddingVertical: 0,
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.red_coupon,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
});
