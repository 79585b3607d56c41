import type {ApisauceConfig} from 'apisauce';
import {watchForSilence} from './silence';

/**
 * Number of seconds without progress after which a request is aborted. The first value applies while data is being
 * sent, the second one afterwards. The second one is higher, as the server has to process the data, and as phones
 * report up to 2 MB as sent although they may still need minutes to deliver them.
 */
const patience = {upload: [180, 300], other: [60, 180]};

type Progress = Parameters<NonNullable<ApisauceConfig['onUploadProgress']>>[0];

/**
 * Aborts the request that is sent with `config` if it makes no progress for too long, as Android would wait forever.
 * Call `end` when the request has finished.
 */
export function abortWhenSilent(body?: object) {
  const [whileSending, onceSent] = patience[body instanceof FormData ? 'upload' : 'other'];
  const sending = new AbortController();
  const {reset, end} = watchForSilence(() => sending.abort(), whileSending);
  const onUploadProgress = ({event}: Progress) => {
    const isSent = !(event.loaded < event.total);
    reset(isSent ? onceSent : whileSending);
  };
  return {config: {signal: sending.signal, onUploadProgress}, end};
}
