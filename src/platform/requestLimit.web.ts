import {watchForSilence} from './silence';

/** Time limit for a request, in seconds. Forms get more time. */
const LONGEST = 300;
/** Number of bytes in a form that extend the time limit by one second. */
const BYTES = 5000;

const sizeOf = (part: FormDataEntryValue) => (typeof part === 'string' ? part.length : part.size);

/**
 * Aborts a request if it takes too long. `fetch` doesn't report the progress of an upload, so the time limit depends on
 * the size of the upload. Send the request with the returned `config`, and call `end` when it has finished.
 */
export function abortWhenSilent(body?: object) {
  const parts = body instanceof FormData ? [...body.values()] : [];
  const size = parts.reduce((sum, part) => sum + sizeOf(part), 0);
  const sending = new AbortController();
  const {end} = watchForSilence(() => sending.abort(), LONGEST + Math.ceil(size / BYTES));
  return {config: {signal: sending.signal}, end};
}
