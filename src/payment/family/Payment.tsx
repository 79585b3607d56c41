import {form_payment_7, form_payment_7_tele} from '@/forms/payment/payment';
import {isSet} from '../amounts/figures';
import {calMotorAgent} from '../amounts/motorAgent';
import {paymentScreen} from './paymentScreen';
import {agentOffer, agentSummary} from './rowsAgent';
import {saveBodyAgent} from './saveBodyAgent';

/** An agent takes the payment of a motor quotation. */
export default paymentScreen({
  routeName: 'Payment',
  calPayment: calMotorAgent,
  form: ({form_payment_1}) => form_payment_1,
  summary: agentSummary,
  offer: agentOffer,
  discount: ({rank_type, select_product, gpf_info}) =>
    select_product || isSet(gpf_info?.is_go) ? [] : String(rank_type) === '0' ? form_payment_7_tele : form_payment_7,
  saveBody: saveBodyAgent,
  checksSavedDay: true,
});
