import {GET_HISTORY_GOLD} from '@/core/net/endpoints';
import {AccorRewardNoti} from '@/dialogs/cards/sales/AccorRewardNoti';
import {createHistoryScreen} from './createHistoryScreen';

/** A list of the winners of a prize, opened from the notification that announces them. */
export default createHistoryScreen(GET_HISTORY_GOLD, AccorRewardNoti);
