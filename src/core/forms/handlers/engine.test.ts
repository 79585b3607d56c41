import {callIsolated, copyAhead, loadEngine} from './engine';

test('a slow phone has the time to search the postal table, and a handler without end still ends', async () => {
  const now = jest.spyOn(Date, 'now').mockImplementation(() => performance.now() * 20);
  await loadEngine();
  const places = Array.from({length: 7000}, (_, n) => ({province: String(n % 77), code: String(n)}));
  await copyAhead(places);
  const search = `(function (places) {
    for (let list = 0; list < 5; list++) var found = places.filter(({province}) => province === '7');
    return found.length;
  })`;
  expect(callIsolated(search, [places])).toBe(91);
  expect(() => callIsolated('(function () { for (;;) {} })', [])).toThrow();
  now.mockRestore();
});
