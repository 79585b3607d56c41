import {GET_HISTORY_GOLD} from '@/core/net/endpoints';
import {AccorRewardNoti} from '@/dialogs/cards/sales/AccorRewardNoti';
import {createHistoryScreen} from './createHistoryScreen';

/** Who has won the prizes that are announced. A notice leads here. */
export default createHistoryScreen(GET_HISTORY_GOLD, AccorRewardNoti);
