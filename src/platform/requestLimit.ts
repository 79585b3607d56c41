import type {ApisauceConfig} from 'apisauce';
import {watchForSilence} from './silence';

/**
 * How many seconds may pass without progress, while something is sent and once all is. Phones take up to 2 MB at once, and
 * a throttled line needs minutes to deliver them; then the server works on it.
 */
const patience = {upload: [180, 300], other: [60, 180]};

type Progress = Parameters<NonNullable<ApisauceConfig['onUploadProgress']>>[0];

/**
 * Breaks off a request on a line that went silent: Android itself would wait for ever. An upload may take any time as long
 * as it moves.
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
