import {StyleSheet} from 'react-native';
import {couponStyles} from '@/components/cards/couponStyles';
import {normalize} from '@/core/scaling';
import {fontStyle, fontType} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {ImageBackground} from '@/platform/ImageBackground';
import {Text} from '@/platform/Text';

/** The banner of the screen on which the user collects coupons. */
export const CoverCoupon = () => (
  <ImageBackground source={image.head_coupon} resizeMode="stretch" style={styles.banner}>
    <Text style={couponStyles.textHeadCover}>
      คูปอง<Text style={styles.strong}>เงินคืน</Text>
    </Text>
    <Text style={couponStyles.textHeadCover}>มากมาย</Text>
    <Text style={styles.footnote}>*เงื่อนไขเป็นไปตามบริษัทกำหนด</Text>
  </ImageBackground>
);

const styles = StyleSheet.create({
  banner: {width: '100%', height: normalize(180), justifyContent: 'center', paddingHorizontal: normalize(20)},
  strong: {fontFamily: fontType.black},
  footnote: {...fontStyle.Regular14, position: 'absolute', left: normalize(20), bottom: normalize(8), color: '#fff'},
});
