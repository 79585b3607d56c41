/*
 * Checks that the calendar and the list of days in `Agenda` follow each other. Swipes and scrolls
 * are simulated by calling the handlers of `Pager` and `FlatList`, and the props are then read
 * again from the new render. The fixed clock makes the calendar run from July 2026 to December
 * 2027.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {Pager} from '@/components/pickers/Pager';
import {Agenda} from './Agenda';

jest.mock('@/core/clock', () => ({...jest.requireActual('@/core/clock'), currentTime: () => new Date(2026, 11, 24)}));

test('keeps the calendar and the list on the same month', () => {
  render(<Agenda events={[]} onPress={() => {}} />);
  // Must be read anew after each step, as a selection remounts the list.
  const list = () => screen.UNSAFE_getByType(FlatList).props;
  const reach = (day: Date) => act(() => list().onViewableItemsChanged({viewableItems: [{item: day}]}));
  fireEvent.press(screen.getByRole('button', {name: 'แสดงทั้งเดือน'}));
  const months = screen.UNSAFE_getByType(Pager).props;
  act(() => months.onChange(months.page + 1));
  expect(screen.getByText('January 2027')).toBeTruthy();
  expect(list().data[0]).toEqual(new Date(2027, 0, 1));
  reach(new Date(2027, 1, 1));
  expect(screen.getByText('February 2027')).toBeTruthy();
  // `months` still holds the props from before the swipe, with page 5 for December 2026, so
  // February 2027 is page 7.
  expect(screen.UNSAFE_getByType(Pager).props.page).toBe(months.page + 2);
});

test.each([
  ['Saturday', '26 ธันวาคม 2569', 78, '31 ธันวาคม 2570'],
  ['Sunday', '20 ธันวาคม 2569', 0, '1 กรกฎาคม 2569'],
])('swiping week by week from a %s stops at the first or last day of the calendar', (_, from, week, day) => {
  render(<Agenda events={[]} onPress={() => {}} />);
  const weeks = () => screen.UNSAFE_getByType(Pager).props;
  fireEvent.press(screen.getByRole('button', {name: from}));
  // The Saturday of week 78 is 1 January 2028, which is moved back to 31 December 2027. The Sunday
  // of week 0 is 28 June 2026, which is moved forward to 1 July.
  act(() => weeks().onChange(week));
  expect([weeks().page, weeks().count]).toEqual([week, 79]);
  expect(screen.getByRole('button', {name: day})).toBeSelected();
});

test('selecting the first day of the list again scrolls the list to the top', () => {
  render(<Agenda events={[]} onPress={() => {}} />);
  const list = screen.UNSAFE_getByType(FlatList);
  const isSameList = () => screen.UNSAFE_getByType(FlatList).instance === list.instance;
  act(() => list.props.onViewableItemsChanged({viewableItems: [{item: new Date(2026, 11, 26)}]}));
  expect(isSameList()).toBe(true);
  // The list already starts on this day, so only its new `key` can replace the instance.
  fireEvent.press(screen.getByRole('button', {name: '24 ธันวาคม 2569'}));
  expect(isSameList()).toBe(false);
});
