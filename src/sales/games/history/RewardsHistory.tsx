import {GET_HISTORY_REWARD} from '@/core/net/endpoints';
import {AccorRewardHistory} from '@/dialogs/cards/sales/AccorRewardHistory';
import {createHistoryScreen} from './createHistoryScreen';

/** The user's prizes and delivery address. */
export default createHistoryScreen(GET_HISTORY_REWARD, AccorRewardHistory);
