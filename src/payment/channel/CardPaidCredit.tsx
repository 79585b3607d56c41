import {Image, StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {Text} from '@/platform/Text';

/** Tells that the customer has the payment link and hasn't paid yet. */
export const CardPaidCredit = () => (
  <View style={styles.column} accessibilityLiveRegion="polite">
    <Image source={image.pay_card} style={styles.picture} resizeMode="contain" alt="" />
    <Text style={styles.text}>รอการชำระเงินจากลูกค้า</Text>
  </View>
);

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: normalize(12), paddingVertical: normalize(16)},
  picture: {width: normalize(220), height: normalize(170)},
  text: {...fontStyle.Bold22, color: color.black2, textAlign: 'center'},
});
