import {form_coupon, form_payment_2, form_payment_4_member} from '@/forms/payment/paymentRows';
import {calculateMotorForMember} from '../amounts/calculateMotorForMember';
import {memberPaymentBody} from './memberPaymentBody';
import {motorLine} from './motorLine';
import {paymentScreen} from './paymentScreen';

/** The payment screen of members for motor insurance. The price is reduced by what an agent would earn. */
export default paymentScreen({
  routeName: 'PaymentMem',
  line: motorLine,
  calPayment: calculateMotorForMember,
  summaryBlocks: ({earning_rows = []}) => [form_payment_2, earning_rows, form_payment_4_member],
  offerRow: () => form_coupon[0],
  paymentBody: memberPaymentBody,
});
