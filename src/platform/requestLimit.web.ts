import {watchForSilence} from './silence';

/** Seconds for any request, and how many bytes of an upload get one more. */
const LONGEST = 300;
const BYTES = 5000;

const sizeOf = (part: FormDataEntryValue) => (typeof part === 'string' ? part.length : part.size);

/** Breaks off a request that nobody answers. Browsers don't tell how far an upload has come, so its size decides. */
export function abortWhenSilent(body?: object) {
  const parts = body instanceof FormData ? [...body.values()] : [];
  const size = parts.reduce((sum, part) => sum + sizeOf(part), 0);
  const sending = new AbortController();
  const {end} = watchForSilence(() => sending.abort(), LONGEST + Math.ceil(size / BYTES));
  return {config: {signal: sending.signal}, end};
}
