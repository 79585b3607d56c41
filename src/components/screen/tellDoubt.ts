import {isAnswerLost} from '@/core/net/request';
import type {Done} from './DoneBefore';
import type {ScreenProps} from './screenWrapper';
import type {RequestTexts} from './useRequest';

/** Turned away on its way to the server. */
const TURNED_AWAY = 'CLIENT_ERROR';

/**
 * Tells what went wrong. What got no answer may have arrived all the same: `doubt` says so below the failure's own words,
 * and leads to who or what can tell.
 */
export const tellDoubt =
  ({openFlashMessage, tellDone}: ScreenProps, doubt: Omit<Done, 'title'>): RequestTexts['tell'] =>
  (title, failure) => {
    const isInDoubt = isAnswerLost(failure) && (failure as {message?: string}).message !== TURNED_AWAY;
    if (isInDoubt) tellDone({title, ...doubt});
    else openFlashMessage({type: 'warn', header: title});
  };
