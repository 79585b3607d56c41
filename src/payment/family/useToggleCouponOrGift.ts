import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {showWarnings} from '@/core/alert/dropDownHolder';
import {route} from '@/core/navigation/navigate';
import type {CouponChoice, GiftChoice} from '@/core/records/payment';
import type {OfferRow} from '@/forms/payment/paymentRows';
import {addCouponOrGift, NO_COUPON, NO_GIFT, omitScreenOnlyValues, withPromisedDiscount} from './changePayment';
import type {PaymentSettings} from './paymentSettings';
import type {PaymentValues} from './usePaymentValues';

type Offer = CouponChoice & GiftChoice;

const offerKeys: readonly (keyof Offer)[] = [
  'coupon_addon',
  'select_coupon',
  'code_show',
  'type_campaign',
  'select_product',
  'product_addon',
];

/** Handles the coupon or gift that the user has selected on another screen, which passes it as route parameters. */
function useReturnedOffer(params: Offer, isReady: boolean, handleOffer: (offer: Offer) => void) {
  const navigation = useNavigation();
  const offer: Offer = Object.fromEntries(offerKeys.map((key) => [key, params[key]]));
  const hasOffer = isReady && offerKeys.some((key) => offer[key] !== undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run only once for each returned coupon or gift
  useEffect(() => {
    if (!hasOffer) return;
    navigation.setParams(Object.fromEntries(offerKeys.map((key) => [key, undefined])) as never);
    handleOffer(offer);
  }, [hasOffer]);
}

interface OffersOptions {
  params: Offer;
  settings: PaymentSettings;
  payment: Pick<PaymentValues, 'getLatest' | 'choose' | 'warnIfPaid'>;
  /** Whether the quotation has loaded. */
  isReady: boolean;
}

/** Manages the coupon or gift of a payment. Returns the press handler for its row in the payment summary. */
export function useToggleCouponOrGift({params, settings, payment, isReady}: OffersOptions) {
  const {getLatest, choose, warnIfPaid} = payment;

  useReturnedOffer(params, isReady, (offer) => {
    if (getLatest().isPay) return warnIfPaid();
    const chosen = addCouponOrGift(getLatest(), offer);
    if (offer.code_show && !chosen.code_show) showWarnings(['คูปองที่คุณเลือกไว้ ไม่เข้าเงื่อนไข']);
    void choose('coupon_addon', chosen);
  });

  /**
   * Removes the selected coupon or gift. If there is none, opens the screen for selecting one, or says why none can be
   * selected.
   */
  return (ref: OfferRow['ref']) => {
    const isCoupon = ref === 'select_coupon';
    const values = getLatest();
    if (values[ref]) {
      const none = isCoupon ? NO_COUPON : NO_GIFT;
      return choose('coupon_addon', {...withPromisedDiscount(values), ...none, confirmPayment: false});
    }
    const refusal = settings.offerRefusal?.(values);
    if (refusal) return showWarnings([refusal]);
    return route(isCoupon ? 'SelectCoupon' : 'SelectProduct', {
      ...omitScreenOnlyValues(values),
      coupon_route: settings.routeName,
    });
  };
}
