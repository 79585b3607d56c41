import {form_coupon, form_payment_4_member, form_payment_non2} from '@/forms/payment/paymentRows';
import {calculateNonMotorForMember} from '../amounts/calculateNonMotorForMember';
import {nonMotorLine} from './nonMotorLine';
import {nonMotorMemberPaymentBody} from './nonMotorPaymentBody';
import {paymentScreen} from './paymentScreen';

/** A member pays for their own quotation that isn't for a car. What an agent would earn on it comes off the price. */
export default paymentScreen({
  routeName: 'PaymentMemNon',
  line: nonMotorLine,
  calPayment: calculateNonMotorForMember,
  summaryBlocks: ({earning_rows = []}) => [form_payment_non2, earning_rows, form_payment_4_member],
  offerRow: () => form_coupon[0],
  paymentBody: nonMotorMemberPaymentBody,
});
