import {form_payment_6_life} from '@/forms/payment/payment';
import {form_payment_non2} from '@/forms/payment/paymentRows';
import {calculateLifeForMember} from '../amounts/lifeMember';
import {lifeLine} from './lifeLine';
import {paymentScreen} from './paymentScreen';
import {lifePaymentBody} from './saveBodyNonMotor';

/** A member pays for their own life application: the whole premium, at once. */
export default paymentScreen({
  routeName: 'PaymentMemberLifeScene',
  line: lifeLine,
  calPayment: calculateLifeForMember,
  summary: () => [form_payment_non2],
  offer: () => undefined,
  payees: () => form_payment_6_life,
  paymentBody: lifePaymentBody,
});
