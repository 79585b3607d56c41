import {form_coupon, form_payment_4_member, form_payment_non2} from '@/forms/payment/paymentRows';
import {calculateNonMotorForMember} from '../amounts/nonMotorMember';
import {nonMotorLine} from './nonMotorLine';
import {paymentScreen} from './paymentScreen';
import {nonMotorMemberPaymentBody} from './saveBodyNonMotor';

/** A member pays for their own quotation that isn't for a car. What an agent would earn on it comes off the price. */
export default paymentScreen({
  routeName: 'PaymentMemNon',
  line: nonMotorLine,
  calPayment: calculateNonMotorForMember,
  summary: ({earning_rows = []}) => [form_payment_non2, earning_rows, form_payment_4_member],
  offer: () => form_coupon[0],
  paymentBody: nonMotorMemberPaymentBody,
});
