/*
 * Checks which text the label rows and cells make of a value with its format and unit, and what a
 * press on them does. Each case renders an item and looks for its full text. Presses on links end
 * in a mock of `openLink`, whose recorded calls show the address that would be opened.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {openLink} from '@/platform/openLink';
import {LabelCol} from './LabelCol';
import {LabelRow} from './LabelRow';
import {LabelRowCoupon} from './LabelRowCoupon';

jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));

// An empty amount and a status without a known text both fall back to a dash.
test.each([
  [{value: 1500, format: 'money', unit: 'บาท'}, '1,500 บาท'],
  [{value: '', format: 'money'}, '-'],
  [{value: 'success', ref: 'status'}, 'ตรวจสอบแล้ว'],
  [{value: 'elsewhere', ref: 'status_work'}, '-'],
])('a label row for the item %j shows the text "%s"', (row, text) => {
  render(<LabelRow item={{label: 'รายการ', ...row}} />);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a row with the flag isEmpty is hidden if its value is 0', () => {
  // The value is text with decimals, but still counts as 0.
  render(<LabelRow item={{label: 'ส่วนลด', value: '0.00', isEmpty: true}} />);
  expect(screen.toJSON()).toBeNull();
});

test('a press on a phone number or a chat link opens it', () => {
  const open = (item: object, text: string) => {
    render(<LabelRow item={{label: 'ติดต่อ', ...item}} />);
    fireEvent.press(screen.getByText(text));
  };
  open({value: '0812345678', format: 'phone_number'}, '081-234-5678');
  open({value: 'https://chat.example/a', format: 'line', label_line: '@agent'}, '@agent');
  open({value: '', format: 'phone_number'}, '-');
  // The number is dialled with its hyphens, and the row that shows a dash opens nothing.
  expect(jest.mocked(openLink).mock.calls).toEqual([['tel:081-234-5678'], ['https://chat.example/a']]);
});

// A missing value gives a dash without the unit.
test.each([
  [50_000, '50,000  บาท'],
  [undefined, '-'],
])('a cell with the value %j shows "%s"', (value, text) => {
  render(<LabelCol item={{label: 'ทุน', format: 'money', unit: 'บาท', value}} />);
  expect(screen.getByText(text)).toBeTruthy();
});

test('the coupon row has a single button', () => {
  const onPress = jest.fn();
  render(<LabelRowCoupon item={{label: 'คูปอง', value: 'ส่วนลด 100', valueStyle: {color: 'red'}}} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
