/*
 * Runs the whole calendar on a fake clock, from opening it to the date passed to `onPress`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {PagedCalendar} from './PagedCalendar';

// Noon isn't used: the clock stands at 10:00 on 12 May 2024, and this hour reappears in the
// expected dates.
beforeEach(() => jest.useFakeTimers({now: new Date(2024, 4, 12, 10)}));
afterEach(() => jest.useRealTimers());

/**
 * Finds headings and list choices too, as they are also buttons.
 */
const day = (name: string) => screen.getByRole('button', {name});
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('initially selects the earliest possible start of cover', () => {
  const onPress = jest.fn();
  render(<PagedCalendar type="between" lastDate="20-05-2024" onPress={onPress} />);
  wait(400);
  expect(day('13 พฤษภาคม 2567')).toBeSelected();
  // These are the days just before the earliest start and just after `lastDate`.
  for (const outside of ['12 พฤษภาคม 2567', '21 พฤษภาคม 2567']) fireEvent.press(day(outside));
  expect(onPress).not.toHaveBeenCalled();

  fireEvent.press(day('20 พฤษภาคม 2567'));
  expect(onPress).toHaveBeenCalledWith(new Date(2024, 4, 20, 10));
});

test('the user can select the month and the year from lists', () => {
  const onPress = jest.fn();
  render(<PagedCalendar onPress={onPress} />);
  wait(400);
  for (const [title, choice] of [
    ['เลือกปี 2567', '2573'],
    ['เลือกเดือน พฤษภาคม', 'กุมภาพันธ์'],
  ]) {
    fireEvent.press(day(title));
    wait(500);
    fireEvent.press(day(choice));
    wait(500);
  }
  // The day view has been mounted anew, so its days are again delayed by 400 ms.
  wait(400);
  fireEvent.press(day('28 กุมภาพันธ์ 2573'));
  expect(onPress).toHaveBeenCalledWith(new Date(2030, 1, 28, 10));
});
