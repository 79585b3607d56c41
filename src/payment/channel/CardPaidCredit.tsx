import {useRef} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import type {PaymentRecord} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {Text} from '@/platform/Text';
import {cardLinkRequest} from './cardLink';
import {RBsendLink, type RBsendLinkHandle} from './RBsendLink';

/** A notice that the customer hasn't paid yet. */
export const AwaitedPayment = () => (
  <View accessibilityLiveRegion="polite" style={styles.column}>
    <Image source={image.pay_card} style={styles.picture} resizeMode="contain" alt="" />
    <Text style={styles.text}>รอการชำระเงินจากลูกค้า</Text>
  </View>
);

/**
 * A notice that the payment link was sent, but the customer hasn't paid yet. The link can safely be sent again, as the
 * invoice can only be paid once.
 */
export function CardPaidCredit({state}: {state: PaymentRecord}) {
  const sheet = useRef<RBsendLinkHandle>(null);
  return (
    <View style={styles.column}>
      <AwaitedPayment />
      <BunttonClear
        title="ส่งลิงค์อีกครั้ง"
        width="60%"
        onPress={() => sheet.current?.open(cardLinkRequest(state), state.tel)}
      />
      <RBsendLink ref={sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: normalize(12), paddingVertical: normalize(16)},
  picture: {width: normalize(220), height: normalize(170)},
  text: {...fontStyle.Bold22, color: color.black2, textAlign: 'center'},
});
