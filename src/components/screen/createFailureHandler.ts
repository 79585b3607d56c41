import {isResponseLost} from '@/core/net/request';
import type {AlreadyDone} from './AlreadyDoneDialog';
import type {ScreenProps} from './screenWrapper';
import type {RequestOptions} from './useRequest';

/** Error code of a 4xx response without a JSON body. The request was rejected, so it can't have succeeded. */
const REQUEST_REJECTED = 'CLIENT_ERROR';

/**
 * Returns a handler that shows why a request has failed. A request without a response may have succeeded: in this case
 * a dialog says that the result is unknown, and `uncertainResult` tells the user where to check it.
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
