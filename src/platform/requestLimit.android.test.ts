import {abortWhenSilent} from './requestLimit';
import {abortWhenSilent as limitInBrowser} from './requestLimit.web';

const MB = 1_000_000;
type Move = [loaded: number, total: number];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Returns the number of seconds after which a request is aborted. */
function longest({config: {signal}, end}: {config: {signal: AbortSignal}; end: () => void}) {
  let seconds = 0;
  for (; !signal.aborted && seconds < 1000; seconds += 1) jest.advanceTimersByTime(1000);
  end();
  return seconds;
}

test.each<[string, object | undefined, Move[], number]>([
  ['a request on a connection that is silent from the start', undefined, [], 60],
  ['a request whose response is slow to arrive', {}, [[100, 100]], 180],
  ['an upload on a connection that is silent from the start', new FormData(), [], 180],
  [
    'a slow upload that has stalled',
    new FormData(),
    [
      [MB, 3 * MB],
      [2 * MB, 3 * MB],
    ],
    180,
  ],
  ['an upload that the phone is still delivering', new FormData(), [[3 * MB, 3 * MB]], 300],
  ['an upload of unknown length', new FormData(), [[MB, -1]], 300],
])('aborts %s after its time limit', (_, body, moves, seconds) => {
  const limit = abortWhenSilent(body);
  for (const [loaded, total] of moves) {
    jest.advanceTimersByTime(59_000);
    limit.config.onUploadProgress({event: {loaded, total}} as never);
  }
  expect(longest(limit)).toBe(seconds);
});

test('in browsers, larger uploads have a longer time limit', () => {
  const phones = globalThis.FormData;
  // Only the `FormData` of browsers can list its values.
  class BrowserForm {
    values = () => ['1234', {size: MB}];
  }
  Object.assign(globalThis, {FormData: BrowserForm});
  expect([undefined, new BrowserForm()].map((body) => longest(limitInBrowser(body)))).toEqual([300, 501]);
  Object.assign(globalThis, {FormData: phones});
});
