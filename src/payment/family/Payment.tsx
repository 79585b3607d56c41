import {calMotorAgent} from '../amounts/motorAgent';
import {agentScreen} from './agentScreen';
import {motorLine} from './motorLine';
import {agentDiscount, agentOffer, agentSummary} from './rowsAgent';
import {saveBodyAgent} from './saveBodyAgent';

/** An agent takes the payment of a motor quotation. */
export default agentScreen({
  routeName: 'Payment',
  line: motorLine,
  calPayment: calMotorAgent,
  summary: agentSummary,
  offer: agentOffer,
  discount: agentDiscount,
  saveBody: saveBodyAgent,
  checksSavedDay: true,
  hasTeleLimit: true,
});
