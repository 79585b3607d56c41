/*
 * Checks the shared buttons through what a user can find and press: roles, accessible names and
 * visible text. Each case renders a button with a fresh mock or set of props, fires a press where
 * the outcome depends on one, and compares the recorded calls or the accessibility state.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ButtonIns} from './ButtonIns';
import {ButtonMain} from './ButtonMain';
import {ButtonNumber} from './ButtonNumber';
import {ButtonPage} from './ButtonPage';
import {ButtonSquare} from './ButtonSquare';

// The loading row expects 1 call, so `isLoading` alone doesn't block a press on ButtonMain. A
// caller that must prevent a second submit also has to pass `disabled`.
test.each([
  [{}, 1],
  [{isLoading: true}, 1],
  [{disabled: true}, 0],
])('a tap on ButtonMain with the props %j calls onPress %i times', (props, taps) => {
  const onPress = jest.fn();
  render(<ButtonMain title="บันทึก" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByRole('button', {name: 'บันทึก'}));
  expect(onPress).toHaveBeenCalledTimes(taps);
});

test.each([
  ['รายปี', '', 'รายปี'],
  ['ระยะเวลา', 'วัน', 'ระยะเวลา (วัน)'],
  ['', 'วัน', '(วัน)'],
])('an option with the title "%s" and the remark "%s" is labelled "%s"', (title, attach, label) => {
  render(<ButtonSquare title={title} attach={attach} />);
  expect(screen.getByText(label)).toBeTruthy();
});

test('a number button is selected if checkActive is its index', () => {
  // The index is zero-based but the accessible name is one higher: `num` 1 is found as "2". A
  // `checkActive` of '1' must match too.
  const isMarked = (num: number, checkActive?: number | string) => {
    render(<ButtonNumber num={num} checkActive={checkActive} />);
    return screen.getByRole('radio', {name: String(num + 1)}).props.accessibilityState.checked;
  };
  expect([isMarked(0, 0), isMarked(1, '1'), isMarked(0, 1), isMarked(0)]).toEqual([true, true, false, false]);
});

test('a tap on ButtonIns calls onPress with its id', () => {
  const onPress = jest.fn();
  render(<ButtonIns id="vcc" title="ประกันแพ้วัคซีน" onPress={onPress} />);
  fireEvent.press(screen.getByRole('radio'));
  expect(onPress.mock.calls).toEqual([['vcc']]);
});

test('the page buttons stop at the first and the last page', () => {
  const turnTo = (page: number, label: string) => {
    const onChangePage = jest.fn();
    render(<ButtonPage page={page} maxPage={3} onChangePage={onChangePage} />);
    fireEvent.press(screen.getByLabelText(label));
    // Gives the requested page, or undefined if the press called nothing, as at either end.
    return onChangePage.mock.calls.flat()[0];
  };
  const pages = [1, 2, 3].map((page) => [turnTo(page, 'หน้าก่อนหน้า'), turnTo(page, 'หน้าถัดไป')]);
  expect(pages).toEqual([
    [undefined, 2],
    [1, 3],
    [2, undefined],
  ]);
});
