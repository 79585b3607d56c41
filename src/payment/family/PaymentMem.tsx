import {form_coupon, form_payment_2, form_payment_4_member} from '@/forms/payment/paymentRows';
import {calculateMotorForMember} from '../amounts/motorMember';
import {motorLine} from './motorLine';
import {paymentScreen} from './paymentScreen';
import {memberPaymentBody} from './saveBodyMember';

/** A member pays for their own motor quotation. What an agent would earn on it comes off the price. */
export default paymentScreen({
  routeName: 'PaymentMem',
  line: motorLine,
  calPayment: calculateMotorForMember,
  summary: ({earning_rows = []}) => [form_payment_2, earning_rows, form_payment_4_member],
  offer: () => form_coupon[0],
  paymentBody: memberPaymentBody,
});
