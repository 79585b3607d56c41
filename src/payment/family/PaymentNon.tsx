import {form_coupon, form_payment_4, form_payment_4_rank1, form_payment_non2} from '@/forms/payment/paymentRows';
import {calculateNonMotorForAgent} from '../amounts/calculateNonMotorForAgent';
import {agentScreen} from './agentScreen';
import {discountFields} from './agentSummaryRows';
import {nonMotorLine} from './nonMotorLine';
import {nonMotorPaymentBody} from './nonMotorPaymentBody';
import {isTeleAccident, teleChoiceFields, teleStartPatch} from './teleAccident';

/** The payment screen of agents and general users for non-motor insurance. */
export default agentScreen({
  routeName: 'PaymentNon',
  line: nonMotorLine,
  calPayment: calculateNonMotorForAgent,
  form: (fields, values, {isTele}) =>
    isTele && !values.isPay && isTeleAccident(values) ? teleChoiceFields(fields) : fields,
  summaryBlocks({earning_rows = [], rank_type}, {isKVX}) {
    const net = String(rank_type) === '1' ? form_payment_4_rank1 : form_payment_4;
    return [
      form_payment_non2,
      ...(isKVX ? [] : [earning_rows]),
      // Non-motor insurance has no special discounts.
      net.filter(({ref}) => ref !== 'discount_special'),
    ];
  },
  offerRow: () => form_coupon[0],
  discountFields,
  paymentBody: nonMotorPaymentBody,
  startPatch: teleStartPatch,
  isAnyDayOpen: (values, {isKVX, isTele}) => (isKVX || isTele) && isTeleAccident(values),
});
