import {GET_HISTORY_REWARD} from '@/core/net/endpoints';
import {AccorRewardHistory} from '@/dialogs/cards/sales/AccorRewardHistory';
import {historyScreen} from './historyScreen';

/** The user's prizes, and where they are sent. */
export default historyScreen(GET_HISTORY_REWARD, AccorRewardHistory);
