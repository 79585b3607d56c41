/*
 * Runs `useCapture` inside a small component and follows one instance through failed saves, a
 * double press, the fading notice and sharing. The steps build on each other, as the notice and
 * the collected warnings carry over from one to the next.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import {saveToCameraRoll} from '@/core/device/gallery';
import {shareFile} from '@/platform/shareFile';
import {Text} from '@/platform/Text';
import {useCapture} from './useCapture';

jest.mock('@/core/device/gallery', () => ({saveToCameraRoll: jest.fn()}));
jest.mock('@/platform/shareFile', () => ({shareFile: jest.fn()}));

/**
 * Succeeds by default. `mockRejectedValueOnce` makes just the next capture fail.
 */
const capture = jest.fn(async () => 'file:///a.jpg');
function Coupon() {
  const {save, share, notice} = useCapture(capture, 'บันทึกแล้ว');
  return (
    <>
      <Text onPress={save}>บันทึก</Text>
      <Text onPress={() => share('คูปอง')}>แชร์</Text>
      {notice}
    </>
  );
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('saves only one image after a double press, and shows a warning if saving fails', async () => {
  jest.useFakeTimers();
  const warnings: string[] = [];
  dropDownHolder.setDropDown(({header}) => warnings.push(header));
  render(<Coupon />);

  // The hook logs failures in development, which would clutter the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  capture.mockRejectedValueOnce(new Error('nothing drawn'));
  fireEvent.press(screen.getByText('บันทึก'));
  await pass(100);
  expect(saveToCameraRoll).not.toHaveBeenCalled();

  // `null` is the gallery's sign of failure. The `undefined` used further down counts as success.
  jest.mocked(saveToCameraRoll).mockResolvedValueOnce(null);
  fireEvent.press(screen.getByText('บันทึก'));
  await pass(100);
  expect(screen.queryByText('บันทึกแล้ว')).toBeNull();
  expect(warnings).toEqual(Array(2).fill('บันทึกรูปภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'));

  jest.mocked(saveToCameraRoll).mockClear().mockResolvedValue(undefined);
  // Both presses happen before the first save can finish, so the second must be ignored.
  for (let times = 0; times < 2; times++) fireEvent.press(screen.getByText('บันทึก'));
  await pass(100);
  expect(saveToCameraRoll).toHaveBeenCalledTimes(1);
  expect(screen.getByText('บันทึกแล้ว')).toBeOnTheScreen();
  // The notice takes 1000 + 2000 + 600 = 3600 ms to appear, stay and fade, so it is gone by now.
  await pass(4000);
  expect(screen.queryByText('บันทึกแล้ว')).toBeNull();

  fireEvent.press(screen.getByText('บันทึก'));
  await pass(100);
  // The notice of the save just before is still showing. The failed attempt has to remove it, or
  // it would seem to confirm this image.
  capture.mockRejectedValueOnce(new Error('nothing drawn'));
  fireEvent.press(screen.getByText('บันทึก'));
  await pass(100);
  expect(screen.queryByText('บันทึกแล้ว')).toBeNull();

  fireEvent.press(screen.getByText('แชร์'));
  await pass(0);
  expect(shareFile).toHaveBeenCalledWith({path: 'file:///a.jpg', type: 'image/jpeg', message: 'คูปอง'});
  jest.useRealTimers();
});
