import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import type {CouponChoice, GiftChoice} from '@/core/records/payment';

type Offer = CouponChoice & GiftChoice;

const offerKeys = ['coupon_addon', 'select_coupon', 'code_show', 'type_campaign', 'select_product', 'product_addon'];

/** The choosers of coupons and gifts come back with their choice among the parameters. It is taken once. */
export function useReturnedOffer(params: Offer, isReady: boolean, take: (offer: Offer) => void) {
  const navigation = useNavigation();
  const offer: Offer = Object.fromEntries(Object.entries(params).filter(([key]) => offerKeys.includes(key)));
  const hasOffer = isReady && Object.values(offer).some((value) => value !== undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each choice that comes
  useEffect(() => {
    if (!hasOffer) return;
    navigation.setParams(Object.fromEntries(offerKeys.map((key) => [key, undefined])) as never);
    take(offer);
  }, [hasOffer]);
}
