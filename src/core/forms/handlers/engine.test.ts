import {callIsolated, loadEngine} from './engine';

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
  jest.restoreAllMocks();
});
