import {abortWhenSilent} from './requestLimit';
import {abortWhenSilent as limitInBrowser} from './requestLimit.web';

const MB = 1_000_000;
type Move = [loaded: number, total: number];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** After how many more seconds a request is broken off. */
function longest({config: {signal}, end}: {config: {signal: AbortSignal}; end: () => void}) {
  let seconds = 0;
  for (; !signal.aborted && seconds < 1000; seconds += 1) jest.advanceTimersByTime(1000);
  end();
  return seconds;
}

test.each<[string, object | undefined, Move[], number]>([
  ['a question on a line that is silent from the start', undefined, [], 60],
  ['an answer that is long in coming', {}, [[100, 100]], 180],
  ['an upload on a line that is silent from the start', new FormData(), [], 180],
  [
    'a slow one that fell silent',
    new FormData(),
    [
      [MB, 3 * MB],
      [2 * MB, 3 * MB],
    ],
    180,
  ],
  ['one that the phone still delivers', new FormData(), [[3 * MB, 3 * MB]], 300],
  ['one of unknown length', new FormData(), [[MB, -1]], 300],
])('%s', (_, body, moves, seconds) => {
  const limit = abortWhenSilent(body);
  for (const [loaded, total] of moves) {
    jest.advanceTimersByTime(59_000);
    limit.config.onUploadProgress({event: {loaded, total}} as never);
  }
  expect(longest(limit)).toBe(seconds);
});

test('in a browser the size of an upload decides', () => {
  const phones = globalThis.FormData;
  // The one of browsers knows what is in it.
  class BrowserForm {
    values = () => ['1234', {size: MB}];
  }
  Object.assign(globalThis, {FormData: BrowserForm});
  expect([undefined, new BrowserForm()].map((body) => longest(limitInBrowser(body)))).toEqual([300, 501]);
  Object.assign(globalThis, {FormData: phones});
});
