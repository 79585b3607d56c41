import {callIsolated, loadEngine} from './engine';

test('a slow phone has the time to search the postal table, and a handler without end still ends', async () => {
  // The engine looks at the clock after so many steps, not after so much time.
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
