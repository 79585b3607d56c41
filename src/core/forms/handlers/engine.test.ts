import {callIsolated, loadEngine} from './engine';

afterEach(() => jest.restoreAllMocks());

test('gives handlers on a slow phone enough time to search the postcode table', async () => {
  // Simulates a slow phone: the time advances each time the engine checks the clock, which it does after a fixed number
  // of steps.
  let time = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => (time += 100));
  await loadEngine();
  const places = Array.from({length: 7000}, (_, n) => ({province: String(n % 77), code: String(n)}));
  const search = `(function (places) {
    for (let list = 0; list < 20; list++) var found = places.filter(({province}) => province === '7');
    return found.length;
  })`;
  expect(callIsolated(search, [places])).toBe(91);
  expect(() => callIsolated('(function () { for (;;) {} })', [])).toThrow();
});

test.each([
  ['a list of functions', '(function () {}, globalThis.left = 1, function () {})'],
  ['several statements', '(function () {}); globalThis.left = 1; (function () {})'],
  ['the result of a function', '(function () { globalThis.left = 1; return () => 1; })()'],
  ['a class', '(class { static { globalThis.left = 1; } })'],
  ['an infinite loop', '(function () { for (;;); }())'],
])('rejects %s instead of a function, and undoes its effects', async (_, source) => {
  await loadEngine();
  expect(() => callIsolated(source, [])).toThrow();
  expect(callIsolated('(function () { return typeof left; })', [])).toBe('undefined');
});

test('restarts the engine after a crash', async () => {
  await loadEngine();
  expect(() => callIsolated(`(function () { return ${'('.repeat(5000)}1${')'.repeat(5000)}; })`, [])).toThrow(
    RangeError,
  );
  // The time limit of the failed call is over before the new engine has started.
  const now = Date.now() + 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  // Jest would take minutes to print this error, as it refers to the engine's memory.
  await loadEngine().catch(() => {});
  expect(callIsolated('(function () { return 1; })', [])).toBe(1);
});
