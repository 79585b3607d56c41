import {isAnswerLost} from '@/core/net/request';
import type {Done} from './DoneBefore';
import type {ScreenProps} from './screenWrapper';
import type {RequestTexts} from './useRequest';

/** Turned away on its way to the server. */
const TURNED_AWAY = 'CLIENT_ERROR';

/**
 * Shows why a request failed. One that got no response may have succeeded: a dialog then says that the result is unknown,
 * and `doubt` tells the user where to check it.
 */
export const tellDoubt =
  ({openFlashMessage, tellDone}: ScreenProps, doubt: Omit<Done, 'title'>): RequestTexts['tell'] =>
  (message, failure) => {
    const isInDoubt = isAnswerLost(failure) && (failure as {message?: string}).message !== TURNED_AWAY;
    if (isInDoubt) tellDone({title: 'ยังไม่ทราบผลการทำรายการ', ...doubt});
    else openFlashMessage({type: 'warn', header: message});
  };
