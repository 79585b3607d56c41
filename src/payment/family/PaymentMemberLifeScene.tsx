import {form_payment_6_life} from '@/forms/payment/payment';
import {form_payment_non2} from '@/forms/payment/paymentRows';
import {calculateLifeForMember} from '../amounts/calculateLifeForMember';
import {lifeLine} from './lifeLine';
import {lifePaymentBody} from './nonMotorPaymentBody';
import {paymentScreen} from './paymentScreen';

/** The payment screen of members and general users for life insurance. They can only pay the full premium. */
export default paymentScreen({
  routeName: 'PaymentMemberLifeScene',
  line: lifeLine,
  calPayment: calculateLifeForMember,
  summaryBlocks: () => [form_payment_non2],
  offerRow: () => undefined,
  payees: () => form_payment_6_life,
  paymentBody: lifePaymentBody,
});
