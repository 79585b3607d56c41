import {GET_HISTORY_REWARD} from '@/core/net/endpoints';
import {AccorRewardHistory} from '@/dialogs/cards/sales/AccorRewardHistory';
import {createSingleCardScreen} from './createSingleCardScreen';

/** The user's prizes and delivery address. */
export default createSingleCardScreen(GET_HISTORY_REWARD, AccorRewardHistory);
