import {isAnswerLost} from '@/core/net/request';
import type {AlreadyDone} from './AlreadyDoneDialog';
import type {ScreenProps} from './screenWrapper';
import type {RequestOptions} from './useRequest';

/** Turned away on its way to the server. */
const TURNED_AWAY = 'CLIENT_ERROR';

/**
 * Tells what went wrong. What got no answer may have arrived all the same: `doubt` says so below the failure's own words,
 * and leads to who or what can tell.
 */
export const createFailureHandler =
  (
    {openFlashMessage, showAlreadyDone}: ScreenProps,
    doubt: Omit<AlreadyDone, 'title'>,
  ): RequestOptions['showFailure'] =>
  (title, failure) => {
    const isInDoubt = isAnswerLost(failure) && (failure as {message?: string}).message !== TURNED_AWAY;
    if (isInDoubt) showAlreadyDone({title, ...doubt});
    else openFlashMessage({type: 'warn', header: title});
  };
