/*
 * Checks how a card folds and how rows turn a record into text. The folding tests render a real
 * card and press its header, while the formatters are called directly with a row and a record.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {AccorCard} from './AccorCard';
import {DetailRows} from './DetailRows';
import {decoratedText, textOrDash, textWithUnit, valueText} from './rowTexts';

const card = (value?: number[], text = 'เนื้อหา') => (
  <AccorCard icon="profile" title="ข้อมูลลูกค้า" value={value}>
    <Text>{text}</Text>
  </AccorCard>
);
/**
 * The timers must run out after the press, as the collapsing body stays mounted until its
 * animation has finished.
 */
const press = () => {
  fireEvent.press(screen.getByRole('button', {name: 'ข้อมูลลูกค้า'}));
  act(() => jest.runAllTimers());
};
/**
 * Pairs the state announced to screen readers with whether the body is rendered; the two must
 * agree.
 */
const shown = () => [
  screen.getByRole('button').props.accessibilityState.expanded,
  screen.queryByText('เนื้อหา') !== null,
];

beforeEach(() => jest.useFakeTimers());

test.each([
  [undefined, true],
  [[0], true],
  [[], false],
  [[1], false],
])('a card with value=%j is initially expanded: %s', (value, open) => {
  render(card(value));
  expect(shown()).toEqual([open, open]);
  press();
  expect(shown()).toEqual([!open, !open]);
  press();
  expect(shown()).toEqual([open, open]);
});

// `value` only sets the initial state, so the change from `[0]` to `[]` must not collapse the
// card.
test('an expanded card stays expanded when its props change', () => {
  render(card([0]));
  screen.rerender(card([], 'โหลดแล้ว'));
  expect(screen.getByText('โหลดแล้ว')).toBeTruthy();
});

// The sum of 0 gives an empty text, which `/./` doesn't match, so three texts are found instead of
// four.
test('a row without a value still shows its caption', () => {
  const rows = [
    {label: 'ทุนประกัน', ref: 'sum', format: 'money'},
    {label: 'เบี้ยประกัน', ref: 'price', format: 'money'},
  ] as const;
  render(<DetailRows rows={rows} item={{sum: 0, price: 1250.5}} />);
  expect(screen.getAllByText(/./).map(({props}) => props.children)).toEqual(['ทุนประกัน', 'เบี้ยประกัน', '1,250.50']);
});

const age = {label: 'อายุ/เพศ', ref: 'age', subfix: 'ปี', decolator: '/', ref_2: 'gender'};
test.each([
  [valueText, {label: '', ref: 'a', format: 'money'}, {a: '0'}, '0'],
  [valueText, {label: '', ref: 'a'}, {}, ''],
  [textWithUnit, {label: '', ref: 'a', format: 'money', unit: 'บาท'}, {a: 1500}, '1,500 บาท'],
  [textWithUnit, {label: '', ref: 'a'}, {a: 'ซ่อมอู่'}, 'ซ่อมอู่'],
  [textOrDash, {label: '', ref: 'a'}, {a: 0}, '-'],
  [decoratedText, age, {age: 35, gender: 'ชาย'}, '35 ปี / ชาย'],
  [decoratedText, {label: '', ref: 'a', format: 'money', subfix: 'บาท/ปี'}, {a: 90_000}, '90,000 บาท/ปี'],
])('%p formats the row %j of the record %j as "%s"', (text, row, item, shown) => {
  expect(text(row, item)).toBe(shown);
});
