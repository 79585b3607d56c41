/*
 * Opens the option sheet through its handle and works it as a user would: searching, picking,
 * adding an amount and seeing the current answer marked. `setUp` serves the tests that need no
 * earlier answers, while the others render the sheet themselves to pass `answers`. What reaches
 * `fnCallback` is the main result checked, since the form learns of a choice only through it. The
 * list of options is given anew with each `open`.
 */
import {act, fireEvent, render, screen, within} from '@testing-library/react-native';
import {createRef} from 'react';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import type {SheetHandle} from '@/core/types/sheets';
import {SelectForm} from './SelectForm';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The ids equal the positions, so Toyota has the id 0 and Honda the id 1.
 */
const options = ['Toyota', 'Honda', 'Mazda', 'Isuzu'].map((brand, id) => ({brand, id}));
const field = {placeholder: 'ยี่ห้อรถยนต์', labelKey: 'brand', valueKey: 'id', addon: true, format: 'money'};

function setUp() {
  const sheet = createRef<SheetHandle>();
  const fnCallback = jest.fn();
  render(<SelectForm ref={sheet} fnCallback={fnCallback} />);
  return {fnCallback, open: (list?: typeof options) => act(() => sheet.current?.open(field, list))};
}

const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('ค้นหา'), text);

// Both a missing list and an empty one must leave the sheet closed.
test('does not open for a field without options', () => {
  const {open} = setUp();
  open();
  open([]);
  expect(screen.queryByText(field.placeholder)).toBeNull();
});

// The cases cover thousands separators, letter case, missing spaces and hyphens, Thai digits and
// an invisible zero-width space. A lone '-' must still be searched for: if it were dropped as
// punctuation, the empty search would match every label.
test.each([
  ['500000', '500,000'],
  ['crv', 'CR-V'],
  ['ชั้น2+', 'ชั้น 2+ ซ่อมอู่'],
  ['๒๕๓๓', '2533'],
  ['ซ่อม\u200B ', 'ชั้น 2+ ซ่อมอู่'],
  ['-', 'CR-V'],
])('the search text %j finds the option %j', (text, found) => {
  const labels = ['500,000', '1,500,000', 'CR-V', 'ชั้น 2+ ซ่อมอู่', '2533'];
  const {open} = setUp();
  open(labels.map((brand, id) => ({brand, id})));
  search(text);
  // Without commas, 1500000 contains 500000 too, so a plain substring search would wrongly return
  // '1,500,000' in the first case.
  expect(labels.filter((label) => screen.queryByText(label))).toEqual([found]);
});

test('resets the search after the user has picked an option', () => {
  const {fnCallback, open} = setUp();
  open(options);
  // Ends with a space, as phone keyboards add one after a word.
  search('ZD ');
  expect(screen.queryByText('Honda')).toBeNull();
  fireEvent.press(screen.getByText('Mazda'));
  // The index refers to the filtered list: Mazda is at 2 in `options`, but is the only match for
  // 'ZD ' and so has the index 0.
  expect(fnCallback).toHaveBeenCalledWith(field, options[2], 0);

  open(options);
  expect(screen.getByPlaceholderText('ค้นหา')).toHaveProp('value', '');
  expect(screen.getByText('Honda')).toBeOnTheScreen();
});

// Each case gives the typed text, the amount on the button and the stored value. A single amount
// is stored without commas or unit, whereas a range keeps its commas and only loses the outer
// space.
test.each([
  ['1500', '1,500', '1500'],
  ['1,500 บาท', '1,500', '1500'],
  ['5,000-8,000 ', '5,000-8,000', '5,000-8,000'],
])('the user can add the amount %j as an option', (typed, shown, added) => {
  const {fnCallback, open} = setUp();
  open(options);
  // Text that is no amount matches no option here, and offers no button for adding it either.
  search('ไม่มี');
  expect(screen.queryByText(/เพิ่ม/)).toBeNull();
  search(typed);
  fireEvent.press(screen.getByText(`เพิ่ม ${shown}`));
  expect(fnCallback).toHaveBeenCalledWith(field, {brand: added, id: added});
});

/**
 * Equal content but another object. Options given as an answer are matched by identity, so this
 * one marks nothing.
 */
const held = {...options[1]};
// The number 0 counts as no answer, even though it is Toyota's id.
test.each([
  ['value of an option', 1, ['Honda']],
  ['value of an option as a string', '1', ['Honda']],
  ['label of an option', 'Honda', ['Honda']],
  ['option itself', options[1], ['Honda']],
  ['number 0 instead of an answer', 0, []],
  ['copy of an option', held, []],
])('if the form contains the %s (%j), marks the options %j as selected', (_, brand, marked) => {
  const sheet = createRef<SheetHandle>();
  render(<SelectForm ref={sheet} answers={{brand}} fnCallback={() => {}} />);
  // The answer is looked up under the field's `ref`, which the shared `field` lacks.
  act(() => sheet.current?.open({...field, ref: 'brand'}, options));
  expect(
    screen
      .queryAllByRole('button', {selected: true})
      .map((row) => row.props.accessibilityLabel ?? within(row).getByText(/./).props.children),
  ).toEqual(marked);
});

test('warns about a birthday that does not exist', () => {
  const tell = jest.fn();
  const fnCallback = jest.fn();
  const sheet = createRef<SheetHandle>();
  dropDownHolder.setDropDown(tell);
  render(<SelectForm ref={sheet} answers={{birth_month: '02'}} fnCallback={fnCallback} />);
  act(() =>
    sheet.current?.open(
      {ref: 'birth_day'},
      ['28', '31'].map((value) => ({label: value, value})),
    ),
  );
  fireEvent.press(screen.getByText('31'));
  // The refused day must not reach the form, and the sheet stays open so that another day can be
  // pressed next. The 28th exists in every February, so it passes without a year.
  expect([tell.mock.calls, fnCallback.mock.calls]).toEqual([[[{type: 'warn', header: 'ไม่มีวันที่ 31 กุมภาพันธ์'}]], []]);
  fireEvent.press(screen.getByText('28'));
  expect(fnCallback).toHaveBeenCalledTimes(1);
  // The handler is shared by the whole module, so it is removed again after the test.
  dropDownHolder.setDropDown(null);
});
