import {isResponseLost} from '@/core/net/request';
import type {AlreadyDone} from './AlreadyDoneDialog';
import type {ScreenProps} from './screenWrapper';
import type {RequestOptions} from './useRequest';

/** Error code of a 4xx response without a JSON body. The request was rejected, so it can't have succeeded. */
const REQUEST_REJECTED = 'CLIENT_ERROR';

/**
 * Returns a handler that shows the error message of a failed request. If the request may still have succeeded, e.g.
 * because there was no response, it opens a dialog with `uncertainResult` instead.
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
