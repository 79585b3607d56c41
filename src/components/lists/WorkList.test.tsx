/*
 * Checks when `WorkList` calls `onEnd` and `onRefresh`, and which notices and indicators it shows.
 * Tests have no real layout, so the helpers report scroll positions and content heights
 * themselves, and `rest` advances fake timers. The mock functions are shared, so tests that count
 * calls of `onEnd` clear it first, after the calls that their setup may cause.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {RefreshControl} from '@/platform/RefreshControl';
import {Text} from '@/platform/Text';
import {WorkList} from './WorkList';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onEnd = jest.fn();
const onRefresh = jest.fn();
/**
 * Props that a test can override. They are spread last in `list`, so even an explicit `undefined`
 * replaces a default, as with `emptyLabel`.
 */
interface Given {
  isLoading?: boolean;
  hasFailed?: boolean;
  isOutdated?: boolean;
  hasMore?: boolean;
  onEnd?: () => void;
  rows?: string[];
  emptyLabel?: string;
}
const list = (props: Given) => (
  <WorkList
    rows={['ก', 'ข']}
    getKey={(row) => row}
    renderRow={(row) => <Text>{row}</Text>}
    isLoading={false}
    hasFailed={false}
    emptyLabel="ไม่มีรายการ"
    onRefresh={onRefresh}
    {...props}
  />
);
/** Scrolls to the given distance from the end of the content, which is three screens high. */
const scrollTo = (distance: number) =>
  fireEvent.scroll(screen.getByText('ก'), {
    nativeEvent: {
      contentSize: {height: 2400, width: 375},
      contentOffset: {y: 1600 - distance, x: 0},
      layoutMeasurement: {height: 800, width: 375},
    },
  });

/** Changes the height of the content, as the arrival of a page does. */
const grow = (height: number) => act(() => screen.UNSAFE_getByType(FlatList).props.onContentSizeChange(375, height));

/** Whether the refresh indicator above the rows is visible. */
const isMarked = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;

/**
 * The asynchronous `act` lets the promise of the retry handler settle before the test goes on.
 */
const retry = () => act(async () => fireEvent.press(screen.getByText('ลองอีกครั้ง')));

/** Waits long enough for the list to come to rest. */
const rest = () => act(() => jest.advanceTimersByTime(1000));

test('requests the next page when the user scrolls near the end of the list', () => {
  render(list({onEnd}));
  onEnd.mockClear();
  rest();
  // The offset is 1600 - 300 = 1300, which is still too far from the end.
  scrollTo(300);
  expect(onEnd).not.toHaveBeenCalled();
  for (const distance of [240, 100, 0]) scrollTo(distance);
  expect(onEnd).toHaveBeenCalledTimes(1);
  // The list remains at offset 1600, so its end is now 4000 - 1600 - 800 = 1600 away, and coming
  // to rest requests nothing.
  grow(4000);
  rest();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('requests another page if the list comes to rest near its end', () => {
  render(list({onEnd}));
  onEnd.mockClear();
  scrollTo(0);
  // The page adds little: the end is only 2500 - 1600 - 800 = 100 away. Growing alone requests
  // nothing, but the first rest does.
  grow(2500);
  expect(onEnd).toHaveBeenCalledTimes(1);
  rest();
  // No page has arrived since the last request, so a second rest must not repeat it.
  rest();
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('requests pages without scrolling until the rows fill the list', () => {
  const reachEnd = () => act(() => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  render(list({onEnd, rows: []}));
  reachEnd();
  onEnd.mockClear();
  // Each pass adds a row and reports the end twice. Only the first report after a change in the
  // number of rows counts, so four reports make two requests.
  for (const rows of [['ก'], ['ก', 'ข']]) {
    screen.rerender(list({onEnd, rows}));
    reachEnd();
    // The spinner at the end of the list changes the height of the content, but adds no rows.
    reachEnd();
  }
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('requests a failed page again only after a press on the retry button', async () => {
  render(list({onEnd, hasMore: true, isLoading: true}));
  expect(screen.getByLabelText('กำลังโหลดเพิ่ม')).toBeTruthy();
  // `hasFailed` makes `WorkList` withhold `onEnd` from `useListEnd`, which leaves the retry button
  // as the only way to call it.
  screen.rerender(list({onEnd, hasMore: true, hasFailed: true}));
  onEnd.mockClear();
  rest();
  scrollTo(0);
  expect(onEnd).not.toHaveBeenCalled();
  await retry();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test("doesn't request the next page while the rows are outdated", () => {
  const shown = () => screen.queryAllByText(/^(ลองอีกครั้ง|ก|ข)$/).map(({props}) => props.children);
  const old: Given = {onEnd, hasMore: true, isOutdated: true};
  render(list({...old, isLoading: true}));
  onEnd.mockClear();
  scrollTo(0);
  rest();
  expect(screen.getByLabelText('กำลังโหลดเพิ่ม')).toBeTruthy();
  screen.rerender(list({...old, hasFailed: true}));
  // The first notice is in the header, as the rows are outdated; the second is in the footer, as
  // more pages follow.
  expect(shown()).toEqual(['ลองอีกครั้ง', 'ก', 'ข', 'ลองอีกครั้ง']);
  rest();
  expect(onEnd).not.toHaveBeenCalled();
  // The list is still at its end, so the request that was held back is made once the rows are
  // current.
  screen.rerender(list({onEnd, hasMore: true}));
  rest();
  expect(onEnd).toHaveBeenCalledTimes(1);
  screen.rerender(list({...old, hasMore: false, hasFailed: true}));
  expect(shown()).toEqual(['ลองอีกครั้ง', 'ก', 'ข']);
});

test('after new rows have replaced the old ones, requests no further page until the user scrolls', () => {
  render(list({onEnd, hasMore: true, hasFailed: true}));
  scrollTo(0);
  rest();
  onEnd.mockClear();
  // Emptying and refilling the list each change the `key` of the `FlatList`, but `useListEnd`
  // lives on in `WorkList`. What it knows of the earlier scrolling must not cause a request for
  // the new rows.
  screen.rerender(list({onEnd, rows: [], isLoading: true}));
  screen.rerender(list({onEnd, hasMore: true}));
  rest();
  expect(onEnd).not.toHaveBeenCalled();
});

test("reloading the rows doesn't request the next page", () => {
  render(list({onEnd}));
  scrollTo(0);
  rest();
  screen.rerender(list({onEnd, rows: [], isLoading: true}));
  screen.rerender(list({onEnd}));
  grow(1500);
  rest();
  onEnd.mockClear();
  screen.rerender(list({onEnd, isOutdated: true, isLoading: true}));
  // On iOS, this also shows that the list no longer counts as scrolled, as the indicator would be
  // hidden otherwise.
  expect(isMarked()).toBe(true);
  screen.rerender(list({onEnd}));
  rest();
  expect(onEnd).not.toHaveBeenCalled();
});

test('keeps the rows if a reload fails', async () => {
  render(list({hasFailed: true}));
  expect(screen.getByText('ก')).toBeTruthy();
  // Without `onEnd`, the retry button falls back to `onRetry`, which defaults to `onRefresh`.
  await retry();
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('shows a retry button for an empty list only after a failure', () => {
  // Without a label, `WorkList` passes `null` to `LoadState`, which renders nothing. With
  // `undefined`, it would show the error and its button.
  render(list({rows: [], emptyLabel: undefined}));
  expect(screen.queryByText('ลองอีกครั้ง')).toBeNull();
  screen.rerender(list({rows: [], emptyLabel: undefined, hasFailed: true}));
  expect(screen.getByText('ลองอีกครั้ง')).toBeTruthy();
});

test('on iOS, shows no refresh indicator if the user has scrolled down', () => {
  render(list({isLoading: true}));
  expect(isMarked()).toBe(true);
  scrollTo(800);
  // Renders again so that `refreshing` is computed with the new scroll position.
  screen.rerender(list({isLoading: true}));
  expect(isMarked()).toBe(false);
});

test('starts at the top when new rows replace an empty list', () => {
  // A different instance proves a remount, which is what puts the list back at the top. Replacing
  // rows directly keeps the instance; passing through an empty list doesn't.
  const scrolled = () => screen.UNSAFE_getByType(FlatList).instance;
  render(list({rows: ['ก']}));
  const first = scrolled();
  screen.rerender(list({rows: ['ข']}));
  expect(scrolled()).toBe(first);
  screen.rerender(list({rows: [], isLoading: true}));
  screen.rerender(list({rows: ['ก']}));
  expect(scrolled()).not.toBe(first);
});
