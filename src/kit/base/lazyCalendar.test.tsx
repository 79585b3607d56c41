/*
 * Checks a calendar that loads on demand, through one failed and one successful attempt. `Field`
 * mounts the calendar on a tap and unmounts it when `onFail` is called, so each attempt starts
 * with a newly mounted calendar.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type ComponentType, useState} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {Text} from '@/platform/Text';
import {lazyCalendar} from './lazyCalendar';

jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));

const Month = () => <Text>มกราคม</Text>;
/**
 * Only the first call rejects. Later calls return `Month` unless a test overrides them.
 */
const load = jest.fn(async (): Promise<ComponentType> => Month).mockRejectedValueOnce(new Error('offline'));
const Calendar = lazyCalendar(load);

function Field() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>วันที่</Text>
      {isOpen && <Calendar onFail={() => setOpen(false)} />}
    </>
  );
}

test('warns the user if the calendar fails to load, and retries on the next tap', async () => {
  render(<Field />);
  const tap = () => act(async () => fireEvent.press(screen.getByText('วันที่')));
  await tap();
  expect(openFlashMessage).toHaveBeenCalledWith(expect.objectContaining({header: expect.stringContaining('ปฏิทิน')}));
  // Neither the calendar nor the spinner may remain, as `onFail` has closed the field.
  expect([screen.queryByText('มกราคม'), screen.queryByLabelText('กำลังโหลด')]).toEqual([null, null]);
  // Holds back the second load until `arrive` is called, so that the spinner can be observed in
  // between.
  let arrive = () => {};
  load.mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve(Month))));
  await tap();
  expect(screen.getByLabelText('กำลังโหลด')).toBeOnTheScreen();
  await act(async () => arrive());
  expect(screen.getByText('มกราคม')).toBeOnTheScreen();
  expect(screen.queryByLabelText('กำลังโหลด')).toBeNull();
});
