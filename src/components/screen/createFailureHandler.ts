import {isResponseLost} from '@/core/net/request';
import type {AlreadyDone} from './AlreadyDoneDialog';
import type {ScreenProps} from './screenWrapper';
import type {RequestOptions} from './useRequest';

/** Turned away on its way to the server. */
const REQUEST_REJECTED = 'CLIENT_ERROR';

/**
 * Shows why a request failed. One that got no response may have succeeded: a dialog then says that the result is unknown,
 * and `doubt` tells the user where to check it.
 */
export const createFailureHandler =
  (
    {openFlashMessage, showAlreadyDone}: ScreenProps,
    uncertainResult: Omit<AlreadyDone, 'title'>,
  ): RequestOptions['showFailure'] =>
  (message, failure) => {
    const isInDoubt = isResponseLost(failure) && (failure as {message?: string}).message !== REQUEST_REJECTED;
    if (isInDoubt) showAlreadyDone({title: 'ยังไม่ทราบผลการทำรายการ', ...uncertainResult});
    else openFlashMessage({type: 'warn', header: message});
  };
