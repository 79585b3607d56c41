import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {RefreshControl} from '@/platform/RefreshControl';
import {Text} from '@/platform/Text';
import {WorkList} from './WorkList';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onEnd = jest.fn();
const onRefresh = jest.fn();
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
/** Moves on to that distance from the end of the content, which is three screens high. */
const scrollTo = (distance: number) =>
  fireEvent.scroll(screen.getByText('ก'), {
    nativeEvent: {
      contentSize: {height: 2400, width: 375},
      contentOffset: {y: 1600 - distance, x: 0},
      layoutMeasurement: {height: 800, width: 375},
    },
  });

/** A page has come. */
const grow = (height: number) => act(() => screen.UNSAFE_getByType(FlatList).props.onContentSizeChange(375, height));

/** Whether it shows above the rows that they load. */
const isMarked = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;

const retry = () => act(async () => fireEvent.press(screen.getByText('ลองอีกครั้ง')));

/** Long enough for the list to come to rest. */
const rest = () => act(() => jest.advanceTimersByTime(1000));

test('the next page is asked for near the end, once for each movement of the list', () => {
  render(list({onEnd}));
  onEnd.mockClear();
  rest();
  scrollTo(300);
  expect(onEnd).not.toHaveBeenCalled();
  for (const distance of [240, 100, 0]) scrollTo(distance);
  expect(onEnd).toHaveBeenCalledTimes(1);
  grow(4000);
  rest();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('a list that comes to rest at its end again needs no further scrolling', () => {
  render(list({onEnd}));
  onEnd.mockClear();
  scrollTo(0);
  grow(2500);
  expect(onEnd).toHaveBeenCalledTimes(1);
  rest();
  rest();
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('a page that loads or has failed shows below the rows, and only a press asks for it again', async () => {
  render(list({onEnd, hasMore: true, isLoading: true}));
  expect(screen.getByLabelText('กำลังโหลดเพิ่ม')).toBeTruthy();
  screen.rerender(list({onEnd, hasMore: true, hasFailed: true}));
  onEnd.mockClear();
  rest();
  scrollTo(0);
  expect(onEnd).not.toHaveBeenCalled();
  await retry();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('who waits at the end of old rows sees that more follow, and gets them once the rows are new', () => {
  const shown = () => screen.queryAllByText(/^(ลองอีกครั้ง|ก|ข)$/).map(({props}) => props.children);
  const old: Given = {onEnd, hasMore: true, isOutdated: true};
  render(list({...old, isLoading: true}));
  onEnd.mockClear();
  scrollTo(0);
  rest();
  expect(screen.getByLabelText('กำลังโหลดเพิ่ม')).toBeTruthy();
  screen.rerender(list({...old, hasFailed: true}));
  expect(shown()).toEqual(['ลองอีกครั้ง', 'ก', 'ข', 'ลองอีกครั้ง']);
  rest();
  expect(onEnd).not.toHaveBeenCalled();
  screen.rerender(list({onEnd, hasMore: true}));
  rest();
  expect(onEnd).toHaveBeenCalledTimes(1);
  screen.rerender(list({...old, hasMore: false, hasFailed: true}));
  expect(shown()).toEqual(['ลองอีกครั้ง', 'ก', 'ข']);
});

test('other rows in place of those whose next page failed are read from the first one on', () => {
  render(list({onEnd, hasMore: true, hasFailed: true}));
  scrollTo(0);
  rest();
  onEnd.mockClear();
  screen.rerender(list({onEnd, rows: [], isLoading: true}));
  screen.rerender(list({onEnd, hasMore: true}));
  rest();
  expect(onEnd).not.toHaveBeenCalled();
});

test('who comes back to rows that were chosen far down in others is at their top, and gets no further page', () => {
  render(list({onEnd}));
  scrollTo(0);
  rest();
  screen.rerender(list({onEnd, rows: [], isLoading: true}));
  screen.rerender(list({onEnd}));
  grow(1500);
  rest();
  onEnd.mockClear();
  screen.rerender(list({onEnd, isOutdated: true, isLoading: true}));
  expect(isMarked()).toBe(true);
  screen.rerender(list({onEnd}));
  rest();
  expect(onEnd).not.toHaveBeenCalled();
});

test('rows that could not be loaded anew stay, and say so', async () => {
  render(list({hasFailed: true}));
  expect(screen.getByText('ก')).toBeTruthy();
  await retry();
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('a list may have no words for being empty; that is no failure', () => {
  render(list({rows: [], emptyLabel: undefined}));
  expect(screen.queryByText('ลองอีกครั้ง')).toBeNull();
  screen.rerender(list({rows: [], emptyLabel: undefined, hasFailed: true}));
  expect(screen.getByText('ลองอีกครั้ง')).toBeTruthy();
});

test('an iPhone leaves the rows where they are while they load anew', () => {
  render(list({isLoading: true}));
  expect(isMarked()).toBe(true);
  scrollTo(800);
  screen.rerender(list({isLoading: true}));
  expect(isMarked()).toBe(false);
});

test('a list that begins anew begins at its top', () => {
  const scrolled = () => screen.UNSAFE_getByType(FlatList).instance;
  render(list({rows: ['ก']}));
  const first = scrolled();
  screen.rerender(list({rows: ['ข']}));
  expect(scrolled()).toBe(first);
  screen.rerender(list({rows: [], isLoading: true}));
  screen.rerender(list({rows: ['ก']}));
  expect(scrolled()).not.toBe(first);
});
