import {act, renderHook} from '@testing-library/react-native';
import {usePages} from './usePages';

const page = (from: number, count: number) => Array.from({length: count}, (_, i) => ({id: from + i}));
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

/** Renders a list whose pages are given by offset. */
async function open(pages: Record<number, object[] | Error>, options: {isMinimumPageSize?: boolean} = {}) {
  jest.useFakeTimers();
  const asked: number[] = [];
  const ask = async (offset: number) => {
    asked.push(offset);
    const rows = pages[offset] ?? [];
    if (rows instanceof Error) throw rows;
    return {success: true, result: rows as {id: number}[], message: ''};
  };
  const {result} = renderHook(() => usePages(ask, {getKey: ({id}) => id, ...options}));
  await settle();
  const more = async () => {
    act(() => void result.current.loadMore());
    await settle();
  };
  return {asked, list: () => result.current, more, pages};
}

test('loads pages until the server returns an empty page', async () => {
  const {asked, list, more} = await open({0: page(0, 8), 8: page(8, 3)});
  for (let i = 0; i < 4; i++) await more();
  expect(asked).toEqual([0, 8, 16]);
  expect(list().rows).toHaveLength(11);
});

test.each([
  ['`pageSize` rows after the previous page', {}, [0, 8, 16]],
  ['after the last received row', {isMinimumPageSize: true}, [0, 12, 24]],
])('if pages are longer than `pageSize`, the next page starts %s', async (_, options, offsets) => {
  const rows = page(0, 36);
  const pages = Object.fromEntries([0, 8, 12, 16, 24].map((offset) => [offset, rows.slice(offset, offset + 12)]));
  const {asked, list, more} = await open(pages, options);
  await more();
  await more();
  expect([asked, list().rows]).toEqual([offsets, rows.slice(0, offsets[2] + 12)]);
});

test('treats a short first page as the whole list', async () => {
  const {asked, more} = await open({0: page(0, 7)});
  await more();
  expect(asked).toEqual([0]);
});

test('loadMore requests a page again if the last request for it failed', async () => {
  const {asked, list, more, pages} = await open({0: page(0, 8), 8: page(0, 8)});
  await more();
  pages[8] = new Error('dropped');
  await more();
  expect([list().rows.length, list().hasFailed]).toEqual([8, true]);
  pages[8] = page(8, 8);
  await more();
  expect([asked, list().rows.length]).toEqual([[0, 8, 8, 8], 16]);
});

test('returns each row once, even if new rows at the top of the list shift the pages', async () => {
  const {list, more} = await open({0: page(0, 8), 8: page(7, 8), 16: page(15, 2)});
  await more();
  await more();
  expect(list().rows.map(({id}) => id)).toEqual(page(0, 17).map(({id}) => id));
});

test('a reload discards a page that is still loading', async () => {
  const {asked, list} = await open({0: page(0, 8), 8: page(8, 8)});
  act(() => {
    void list().loadMore();
    void list().load();
  });
  await settle();
  expect([asked, list().rows.length]).toEqual([[0, 0], 8]);
});

test('keeps the old rows until a refresh has loaded all pages', async () => {
  const {asked, list, more, pages} = await open({0: page(0, 8), 8: page(8, 8), 16: page(16, 8)});
  await more();
  const before = list().rows;
  const refresh = async () => {
    act(() => void list().refresh());
    expect(list().rows).toBe(before);
    await settle();
  };
  pages[8] = new Error('dropped');
  await refresh();
  expect([list().rows, list().hasFailed]).toEqual([before, true]);
  // A job has been removed meanwhile. At the end of the list, `loadMore` repeats the failed refresh.
  Object.assign(pages, {0: page(1, 8), 8: page(9, 8)});
  await more();
  expect(list().rows).toEqual(page(1, 16));
  await more();
  expect(asked).toEqual([0, 8, 0, 8, 0, 8, 16]);
});
