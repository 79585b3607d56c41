/*
 * Tests `useFormScreen` through a small screen that renders its fields and its selection sheet.
 * Typing, pressing and leaving a field go through the rendered components, and the tests then read
 * the stored answers from `form.current`. Some tests also call the hook's own functions, to change
 * answers without typing or to register an input. Each test passes its own rules to `setUp`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {SelectForm} from '@/components/sheets/SelectForm';
import type {FormField} from '@/core/types/form';
import {FormFields} from './FormFields';
import {type FieldChange, type FormRules, type FormScreen, useFormScreen} from './useFormScreen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const fields: FormField[] = [
  {
    ref: 'tel',
    type: 'INPUT',
    label: 'เบอร์โทร',
    format: 'phone_number',
    maxLength: 10,
    nextRef: 'company',
    typeNext: 'next',
  },
  {
    id: 1,
    type: 'ROW',
    rowitems: [
      {ref: 'company', type: 'INPUT', label: 'บริษัท', typeNext: 'submit', nextRef: 'x'},
      {ref: 'sum', type: 'NUMERIC', label: 'ทุน'},
    ],
  },
  {
    ref: 'brand',
    type: 'DROPDOWN',
    label: 'ยี่ห้อ',
    placeholder: 'เลือกยี่ห้อ',
    data: 'brands',
    labelKey: 'name',
    valueKey: 'no',
  },
];

/**
 * Each render replaces `current`, so tests have to read `form.current` again after a change. A
 * saved copy of `values` would be out of date.
 */
const form = {} as {current: FormScreen};

function Screen(rules: FormRules) {
  form.current = useFormScreen({sum: '', brands: [{name: 'โต-โย', no: 7}]}, rules);
  return (
    <>
      <FormFields form={fields} screen={form.current} />
      <SelectForm {...form.current.sheet} />
    </>
  );
}
const setUp = (rules: FormRules = {}) => render(<Screen {...rules} />);
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('stores typed numbers without separators', () => {
  setUp();
  type('เบอร์โทร', '081-234-5678');
  // The eleventh digit exceeds `maxLength`, so the previous ten stay stored. The company has no
  // number format and therefore keeps its dash and comma.
  type('เบอร์โทร', '081-234-56789');
  type('บริษัท', 'ไทย-เยอรมัน, จำกัด');
  type('ทุน', '1,250,000');
  expect(form.current.values).toMatchObject({tel: '0812345678', company: 'ไทย-เยอรมัน, จำกัด', sum: '1250000'});
});

test('the user can only shorten an answer that is too long', () => {
  setUp();
  // `set` isn't bound by `maxLength`, so the test can start with 12 digits. Typing 13 is rejected,
  // 11 is accepted as it is shorter than 12 though still above the limit of 10, and once 10 are
  // stored, 11 is rejected again.
  act(() => form.current.set({tel: '081234567890'}));
  for (const [typed, stored] of [
    ['081-234-5678901', '081234567890'],
    ['081-234-56789', '08123456789'],
    ['081-234-5678', '0812345678'],
    ['081-234-56789', '0812345678'],
  ]) {
    type('เบอร์โทร', typed);
    expect(form.current.values.tel).toBe(stored);
  }
});

test('on a phone, does not reformat typed text until the field loses focus, unless the stored digits differ', () => {
  // Makes the stored company differ from the typed text, to show that the box keeps the typed text
  // while it has the focus.
  const inCapitals = ({ref, value}: FieldChange) => (ref === 'company' ? {company: String(value).toUpperCase()} : {});
  setUp({onChange: inCapitals});
  act(() => form.current.set({tel: '0812345678', company: '-'}));
  const tel = screen.getByLabelText('เบอร์โทร');
  const company = screen.getByLabelText('บริษัท');
  for (const box of [tel, company]) fireEvent(box, 'focus');
  expect([tel, company].map(({props}) => props.value)).toEqual(['081-234-5678', '-']);
  // Each entry builds on the one before: the box, the typed text, the text then shown and the
  // answer then stored. "081-34-5678" stays as typed because its nine digits are the stored ones,
  // but "+66 81 234 5678" is stored with a leading 0 and is therefore reformatted.
  for (const [box, typed, shown, stored] of [
    // An eleventh digit is rejected. The user then deletes the wrong digit before typing the right one.
    [tel, '081-9234-5678', '081-234-5678', '0812345678'],
    [tel, '081-34-5678', '081-34-5678', '081345678'],
    [tel, '081-๙34-5678', '081-๙34-5678', '0819345678'],
    [tel, '+66 81 234 5678', '081-234-5678', '0812345678'],
    [company, '', '', ''],
    [company, 'mrh ', 'mrh ', 'MRH'],
  ] as const) {
    fireEvent.changeText(box, typed);
    expect([box.props.value, form.current.values[box === tel ? 'tel' : 'company']]).toEqual([shown, stored]);
  }
  // The phone field still has the focus, but the new digits don't match its text, so the text is
  // replaced.
  act(() => form.current.set({tel: '0899999999'}));
  expect(tel).toHaveDisplayValue('089-999-9999');
  fireEvent(company, 'blur');
  expect(company).toHaveDisplayValue('MRH');
});

test('the minus button of an amount stops at 0', () => {
  setUp();
  // An empty amount stays empty rather than becoming "0". Only after the plus button has set an
  // amount does minus lead to "0".
  fireEvent.press(screen.getByLabelText('ลด ทุน'));
  expect(form.current.values.sum).toBe('');
  fireEvent.press(screen.getByLabelText('เพิ่ม ทุน'));
  fireEvent.press(screen.getByLabelText('ลด ทุน'));
  expect(form.current.values.sum).toBe('0');
});

test.each([
  ['label', 'โต-โย'],
  ['value', 7],
] as const)('stores the %s of a selected option, as set by `storedKey`', (storedKey, stored) => {
  const onChange = jest.fn(() => ({year: ''}));
  setUp({storedKey, onChange});
  fireEvent.press(screen.getByLabelText('ยี่ห้อ'));
  fireEvent.press(screen.getByText('โต-โย'));
  expect(form.current.values).toMatchObject({brand: stored, year: ''});
  // The rule receives both the label and the value of the option, whichever of them is stored.
  // They come from the `name` and `no` of the brand.
  expect(onChange).toHaveBeenCalledWith(
    expect.objectContaining({ref: 'brand', option: expect.objectContaining({label: 'โต-โย', value: 7})}),
    expect.anything(),
  );
});

test('a rule can reject a new answer', () => {
  setUp({onChange: ({value}, {sum}) => (value === '5' ? false : {before: sum})});
  // All three changes happen before the next render. `before` is "3", so the rule for "4" sees the
  // answer set just before it, and the rejected "5" leaves "4" in place.
  act(() => {
    form.current.set({sum: '3'});
    form.current.field.onChangeText?.('sum', '4', fields[1].rowitems?.[1]);
    form.current.field.onChangeText?.('sum', '5', fields[1].rowitems?.[1]);
  });
  expect(form.current.values).toMatchObject({sum: '4', before: '3'});
});

test('the return key focuses the next field or submits the form', () => {
  const onSubmit = jest.fn();
  const onLeave = jest.fn(() => ({left: 'tel'}));
  setUp({onSubmit, onLeave});
  const focus = jest.fn();
  // Registers a fake input for the company, so that the test can observe the focus moving there
  // from the phone field.
  act(() => form.current.field.getRef?.({focus} as never, {ref: 'company'}));
  fireEvent(screen.getByLabelText('เบอร์โทร'), 'submitEditing');
  expect(focus).toHaveBeenCalled();
  // `typeNext` is "submit" here, so the return key submits the form even though the field has a
  // `nextRef`.
  fireEvent(screen.getByLabelText('บริษัท'), 'submitEditing');
  expect(onSubmit).toHaveBeenCalled();
  // What `onLeave` returns is merged into the answers, as with `onChange`.
  fireEvent(screen.getByLabelText('เบอร์โทร'), 'blur');
  expect(onLeave).toHaveBeenCalledWith(fields[0], expect.anything());
  expect(form.current.values.left).toBe('tel');
});

test('hasAnswers returns false if an answer is empty or unknown', () => {
  setUp();
  // The list of brands counts as an answer because it isn't empty, `sum` is an empty string, and
  // the state has no `lastname`.
  expect([['brands'], ['brands', 'sum'], ['brands', 'lastname']].map(form.current.hasAnswers)).toEqual([
    true,
    false,
    false,
  ]);
});
