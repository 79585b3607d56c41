import {GET_HISTORY_GOLD} from '@/core/net/endpoints';
import {AccorRewardNoti} from '@/dialogs/cards/sales/AccorRewardNoti';
import {createSingleCardScreen} from './createSingleCardScreen';

/** A list of the winners of a prize, opened from the notification that announces them. */
export default createSingleCardScreen(GET_HISTORY_GOLD, AccorRewardNoti);
