import {isResponseLost} from '@/core/net/request';
import type {AlreadyDone} from './AlreadyDoneDialog';
import type {ScreenProps} from './screenWrapper';
import type {RequestOptions} from './useRequest';

/** Error code of a 4xx response without a JSON body. The request was rejected, so it can't have succeeded. */
const REQUEST_REJECTED = 'CLIENT_ERROR';

/**
 * Returns a handler that shows why a request has failed. If there was no response, the request may have succeeded, so a
 * dialog tells the user where to check this (`uncertainResult`).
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
