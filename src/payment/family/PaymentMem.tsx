import {form_coupon, form_payment_2, form_payment_4_member} from '@/forms/payment/paymentRows';
import {calMotorMember} from '../amounts/motorMember';
import {motorLine} from './motorLine';
import {paymentScreen} from './paymentScreen';
import {saveBodyMember} from './saveBodyMember';

/** A member pays for their own motor quotation. What an agent would earn on it comes off the price. */
export default paymentScreen({
  routeName: 'PaymentMem',
  line: motorLine,
  calPayment: calMotorMember,
  form: ({form_payment_1_member = []}) => form_payment_1_member,
  summary: ({form_payment_3_member = []}) => [form_payment_2, form_payment_3_member, form_payment_4_member],
  offer: () => form_coupon[0],
  saveBody: saveBodyMember,
});
