import type {ApisauceConfig} from 'apisauce';
import {watchSilence} from './silence';

/** Once all is sent, the line still delivers what the phone has buffered, and the server works on it. */
const ANSWER_TIME = 180;

type Progress = Parameters<NonNullable<ApisauceConfig['onUploadProgress']>>[0];

/**
 * Breaks off a request on a line that went silent: Android itself would wait for ever. An upload may take any time as long
 * as it moves.
 */
export function limitSilence() {
  const sending = new AbortController();
  const {heard, end} = watchSilence(() => sending.abort());
  const onUploadProgress = ({event}: Progress) => {
    const isSent = !(event.loaded < event.total);
    heard(isSent ? ANSWER_TIME : undefined);
  };
  return {config: {signal: sending.signal, onUploadProgress}, end};
}
