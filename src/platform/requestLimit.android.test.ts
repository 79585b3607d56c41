import {limitSilence} from './requestLimit';

const MB = 1_000_000;
type Move = [loaded: number, total: number];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, Move[], number]>([
  ['a line that is silent from the start', [], 60],
  [
    'a slow one that fell silent',
    [
      [MB, 3 * MB],
      [2 * MB, 3 * MB],
    ],
    60,
  ],
  ['an answer that is long in coming', [[3 * MB, 3 * MB]], 180],
  ['an upload of unknown length', [[MB, -1]], 180],
])('%s', (_, moves, longest) => {
  const {config, end} = limitSilence();
  for (const [loaded, total] of moves) {
    jest.advanceTimersByTime(59_000);
    config.onUploadProgress({event: {loaded, total}} as never);
  }
  jest.advanceTimersByTime((longest - 1) * 1000);
  expect(config.signal.aborted).toBe(false);
  jest.advanceTimersByTime(1000);
  expect(config.signal.aborted).toBe(true);
  end();
});
