import {GET_HISTORY_GOLD} from '@/core/net/endpoints';
import {AccorRewardNoti} from '@/dialogs/cards/sales/AccorRewardNoti';
import {createHistoryScreen} from './createHistoryScreen';

/** The winners of the announced prizes. Opened from a notification. */
export default createHistoryScreen(GET_HISTORY_GOLD, AccorRewardNoti);
