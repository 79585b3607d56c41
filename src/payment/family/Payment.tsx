import {calculateMotorForAgent} from '../amounts/motorAgent';
import {agentScreen} from './agentScreen';
import {motorLine} from './motorLine';
import {agentOfferRow, agentSummaryRows, motorDiscountFields} from './rowsAgent';
import {agentPaymentBody} from './saveBodyAgent';

/** An agent takes the payment of a motor quotation. */
export default agentScreen({
  routeName: 'Payment',
  line: motorLine,
  calPayment: calculateMotorForAgent,
  summary: agentSummaryRows,
  offer: agentOfferRow,
  discount: motorDiscountFields,
  paymentBody: agentPaymentBody,
  rechecksSavedDay: true,
  hasTeleLimit: true,
});
