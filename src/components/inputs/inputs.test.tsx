/*
 * Tests the inputs through `Form`, which chooses the input by the `type` of the item. `draw`
 * renders a field with fixed answers: a change reaches the callback, but the answer stays the same
 * until the test calls `rerender`. `Screen` and `Amount` keep their answers in state and feed each
 * change back. Many tests depend on the order of focus, typing and blur, because a focused field
 * shows what the user typed and a blurred one shows the formatted answer.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {StyleSheet, TextInput} from 'react-native';
import {color} from '@/core/theme/color';
import type {FormField, ValueMap} from '@/core/types/form';
import {Form, type FormProps} from './Form';

const draw = (item: FormField, value: ValueMap = {}, callbacks: Partial<FormProps> = {}) =>
  render(<Form item={item} value={value} {...callbacks} />);
/**
 * Flattens the style array, so that a test sees the value that wins, for example the border colour
 * of an alert over that of the box.
 */
const styleOf = (label: string) => StyleSheet.flatten(screen.getByLabelText(label).props.style);

/**
 * The label doubles as the `ref`, so one string finds both the field and its answer.
 */
const names = ['ชื่อ', 'นามสกุล'].map((label): FormField => ({type: 'INPUT', ref: label, label}));

/** A screen that adds each change to the answers of its last render. */
function Screen({onChangeText}: {onChangeText?(ref: string, text: string): void}) {
  const [answers, setAnswers] = useState<ValueMap>({});
  const change = (ref: string, text: string) => {
    // `answers` belongs to the render that created this function. A field that kept calling an
    // older `change` would spread an older object and drop the text of the other field.
    setAnswers({...answers, [ref]: text});
    onChangeText?.(ref, text);
  };
  return names.map((item) => <Form key={item.ref} item={item} value={answers} onChangeText={change} />);
}

test('typing in one field keeps the text of another field', () => {
  render(<Screen />);
  fireEvent.changeText(screen.getByLabelText('ชื่อ'), 'สมชาย');
  fireEvent.changeText(screen.getByLabelText('นามสกุล'), 'ใจดี');
  expect(names.map(({label = ''}) => screen.getByLabelText(label).props.value)).toEqual(['สมชาย', 'ใจดี']);
});

test.each([
  ['next', {nextRef: 'นามสกุล', typeNext: 'next'}],
  ['done', {}],
])('labels the return key of a phone number field "%s" to match its action', (key, link) => {
  // `inputProp` asks for `done` in both cases. With a next field to go to, the key still has to
  // say `next`.
  draw({type: 'INPUT', ref: 'tel', label: 'เบอร์โทร', inputProp: {returnKeyType: 'done'}, ...link});
  expect(screen.getByLabelText('เบอร์โทร')).toHaveProp('returnKeyType', key);
});

test('shows text as typed until the field loses focus', () => {
  const onChangeText = jest.fn();
  const shown = () => screen.getByLabelText('ชื่อ').props.value;
  render(<Screen onChangeText={onChangeText} />);
  const box = screen.getByLabelText('ชื่อ');
  fireEvent(box, 'focus');
  // Each pair holds the typed text and the reported answer. Two U+0E40 signs look like the single
  // sign U+0E41 and are reported as that one. A zero-width space is removed from the answer too.
  for (const [text, answer] of [
    ['\u0E40\u0E40ดง', 'แดง'],
    // Phone keyboards add a space after a word. It has to stay visible, as another word may follow.
    ['Mary ', 'Mary'],
    ['Mary\u200B Ann ', 'Mary Ann'],
  ]) {
    fireEvent.changeText(box, text);
    expect([shown(), onChangeText.mock.lastCall]).toEqual([text, ['ชื่อ', answer]]);
  }
  fireEvent(box, 'blur');
  expect(shown()).toBe('Mary Ann');
});

test('a password keeps its spaces', () => {
  const onChangeText = jest.fn();
  // `secureTextEntry` makes the difference here: an ordinary text field would report this text
  // without the space at its end.
  const item = {type: 'INPUT', ref: 'password', label: 'รหัสผ่าน', inputProp: {secureTextEntry: true}};
  draw(item, {}, {onChangeText});
  fireEvent.changeText(screen.getByLabelText('รหัสผ่าน'), 'kuv 1 ');
  expect(onChangeText).toHaveBeenCalledWith('password', 'kuv 1 ', item);
});

// The columns are the format, the answer, the text after a blur and the text of the first render.
// An amount first appears without commas, whereas a date is formatted at once, with the Buddhist
// year 2027 + 543 = 2570.
test.each([
  ['money', '1500', '1,500', '1500'],
  ['date', '2027-01-12', '12-01-2570', '12-01-2570'],
])('a field with the format %s shows its answer unformatted while it is focused', (format, sum, written, first) => {
  const onChangeText = jest.fn();
  const item = {type: 'INPUT', ref: 'sum', label: 'ทุน', format};
  draw(item, {sum}, {onChangeText});
  const box = screen.getByLabelText('ทุน');
  const shown = [box.props.value];
  for (const event of ['focus', 'blur', 'focus']) {
    fireEvent(box, event);
    shown.push(screen.getByLabelText('ทุน').props.value);
  }
  expect(shown).toEqual([first, sum, written, sum]);
  // The typed text is reported unchanged in both formats, even though it is neither a plain amount
  // nor a full date.
  fireEvent.changeText(box, '15-00');
  expect(onChangeText).toHaveBeenCalledWith('sum', '15-00', item);
});

test('removes the commas of an amount when its field regains focus', () => {
  const setSelection = jest.fn();
  // Stands in for the focused native input, so that the test can record the selections that the
  // field makes.
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({setSelection} as never);
  draw({type: 'INPUT', ref: 'sum', label: 'ทุน', format: 'money'}, {sum: '12500.5'});
  const box = screen.getByLabelText('ทุน');
  for (const event of ['focus', 'blur']) fireEvent(box, event);
  expect(box).toHaveDisplayValue('12,500.50');
  // Runs at the moment of the selection: the commas must be gone by then. The range 0 to 7 fits
  // `12500.5`, but would leave out the end of `12,500.50`, which has nine characters.
  setSelection.mockImplementation(() => expect(box).toHaveDisplayValue('12500.5'));
  fireEvent(box, 'focus');
  expect(setSelection).toHaveBeenLastCalledWith(0, '12500.5'.length);
  fireEvent.changeText(box, '1');
  fireEvent(box, 'blur');
  // If the first character arrives before the field has re-rendered, the amount must not be selected.
  act(() => {
    fireEvent(box, 'focus');
    fireEvent.changeText(box, '1');
  });
  // The first two focus events each select the amount. The third shares an `act` with the typed
  // character and must add no call, or the next character would replace the first.
  expect(setSelection).toHaveBeenCalledTimes(2);
  focused.mockRestore();
});

test('shows a newly calculated amount with commas', () => {
  const item = {type: 'INPUT', ref: 'sum', label: 'ทุน', format: 'money'};
  const {rerender} = draw(item, {sum: '1500'});
  expect(screen.getByLabelText('ทุน')).toHaveDisplayValue('1500');
  // The field isn't focused, so this new answer can't come from typing. It gets its commas, unlike
  // the answer of the first render.
  rerender(<Form item={item} value={{sum: '13962.58'}} />);
  expect(screen.getByLabelText('ทุน')).toHaveDisplayValue('13,962.58');
});

const text = {type: 'INPUT', isRequire: true};
const choice = {type: 'DROPDOWN', isRequire: true};

// A phone number needs 10 digits, and `081234567` has 9. Hyphens don't count towards `maxLength`:
// `1-2345-67890-12` has 12 of its 13 digits. The number 0 counts as empty, but for a dropdown the
// text `0` is a valid choice. An optional field isn't marked even if its number is incomplete.
test.each([
  [text, '', true],
  [text, 0, true],
  [text, ' ', true],
  [{...text, format: 'phone_number'}, '081234567', true],
  [{...text, format: 'phone_number'}, '0812345678', false],
  [{...text, isRequire: false, format: 'phone_number'}, '081', false],
  [{...text, maxLength: 13}, '1-2345-67890-12', true],
  [{...text, maxLength: 13}, '1-2345-67890-12-3', false],
  [choice, ' ', true],
  [choice, 0, true],
  [choice, '0', false],
])('marks a required field only if it is empty or incomplete (field %j, answer %j)', (field, value, isMarked) => {
  draw({...field, ref: 'a', label: 'ช่อง'}, {a: value});
  expect(styleOf('ช่อง').borderColor === color.red_main).toBe(isMarked);
});

// Without `isRequire`, an asterisk in the label makes the file required. An explicit `false`
// overrides the asterisk.
test.each([
  [{label: 'รูป *'}, true],
  [{label: 'รูป', isRequire: true}, true],
  [{label: 'รูป *', isRequire: false}, false],
  [{label: 'รูป'}, false],
])('marks a file only if it is required and not attached yet (field %j)', (field, isMarked) => {
  const item = {...field, type: 'FILE', ref: 'a'};
  const isRed = () => StyleSheet.flatten(screen.root.props.style).borderColor === color.red_main;
  const {rerender} = draw(item);
  expect(isRed()).toBe(isMarked);
  rerender(<Form item={item} value={{a: {uri: 'https://a/1.jpg'}}} />);
  expect(isRed()).toBe(false);
});

test('a read-only dropdown does not open its options', () => {
  const field = {type: 'DROPDOWN', ref: 'bank', label: 'ธนาคาร', data: [{label: 'กรุงไทย', value: 'ktb'}]};
  const onPress = jest.fn();
  const {rerender} = draw(field, {bank: 'ktb'}, {onPress});
  // The field shows the answer itself, not the label of the option with that value.
  expect(screen.getByText('ktb')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('ธนาคาร'));
  rerender(<Form item={{...field, inputProp: {editable: false}}} value={{bank: 'ktb'}} onPress={onPress} />);
  fireEvent.press(screen.getByLabelText('ธนาคาร'));
  // The single call comes from the press before the re-render; `editable: false` blocks the second
  // one.
  expect(onPress.mock.calls).toEqual([[field, field.data]]);
});

// Commas are removed before the calculation: 1,250,000 - 100,000 = 1,150,000. A missing or
// unreadable amount counts as 0 and a missing step as 10,000, which gives -10,000 and 10,000.
// Results below zero are allowed.
test.each([
  ['1,250,000', 100_000, [1_150_000, 1_350_000]],
  [undefined, undefined, [-10_000, 10_000]],
  ['ไม่ระบุ', undefined, [-10_000, 10_000]],
  [-100_000, 100_000, [-200_000, 0]],
])('the minus and plus buttons change the amount %j by the step %j', (value, numPlus, reported) => {
  const onChangeText = jest.fn();
  const item = {type: 'NUMERIC', ref: 'sum', label: 'ทุน', inputProp: {numPlus}};
  draw(item, {sum: value}, {onChangeText});
  fireEvent.press(screen.getByText('-'));
  // Starts from the original amount again, as `draw` doesn't store the result of the minus button.
  fireEvent.press(screen.getByText('+'));
  expect(onChangeText.mock.calls).toEqual(reported.map((amount) => ['sum', amount, item]));
});

// While focused, an `INPUT` shows the amount without commas and a `NUMERIC` keeps them, so `whole`
// differs.
test.each([
  ['INPUT', '1250'],
  ['NUMERIC', '1,250'],
])('the user can add decimals to an amount and remove them again (%s)', (type, whole) => {
  const item = {type, ref: 'sum', label: 'ทุน', format: 'money'};
  const {rerender} = draw(item, {sum: '1250'});
  const box = screen.getByLabelText('ทุน');
  fireEvent(box, 'focus');
  for (const [typed, stored] of [
    ['.', ''],
    ['.5', '.5'],
    ['.', ''],
    ['', ''],
    // Zeros that don't change the amount stay visible too, or the next digit would be appended to the whole number.
    ['.00', ''],
  ]) {
    fireEvent.changeText(box, whole + typed);
    // Passes the answer back as a screen would. `1250.` is stored as `1250`, and the field has to
    // recognise this as the same amount and keep the point, or the user could never type a
    // decimal.
    rerender(<Form item={item} value={{sum: `1250${stored}`}} />);
    expect(box).toHaveDisplayValue(whole + typed);
  }
  fireEvent(box, 'blur');
  expect(box).toHaveDisplayValue('1,250');
});

test('keeps the zeros of an amount while the user replaces its first digits', () => {
  const item = {type: 'NUMERIC', ref: 'sum', label: 'ทุน'};
  const {rerender} = draw(item, {sum: '500000'});
  const box = screen.getByLabelText('ทุน');
  fireEvent(box, 'focus');
  // The columns are the typed text, the stored answer and the text shown. In `05` the leading zero
  // is dropped, but `00,000` is what remains of `500,000` without its 5. It has to stay, so that
  // typing a 4 in front gives `400,000`.
  for (const [typed, stored, shown] of [
    ['0', '0', '0'],
    ['05', '05', '5'],
    ['500000', '500000', '500,000'],
    ['00,000', '00000', '00,000'],
    ['400,000', '400000', '400,000'],
    // Some screens parse an amount before they store it, for instance a mileage. This drops the leading zeros.
    [',000', '0', ',000'],
  ]) {
    fireEvent.changeText(box, typed);
    rerender(<Form item={item} value={{sum: stored}} />);
    expect(box).toHaveDisplayValue(shown);
  }
  fireEvent(box, 'blur');
  // The leading zeros last until the blur; then the stored amount is shown.
  expect(box).toHaveDisplayValue('0');
});

/** An amount field whose answer is stored as typed. */
function Amount() {
  const [sum, setSum] = useState<unknown>('50000');
  return (
    <Form item={{type: 'NUMERIC', ref: 'sum', label: 'ทุน'}} value={{sum}} onChangeText={(_, text) => setSum(text)} />
  );
}

test('on phones, the caret stays in place when the commas of an amount move', () => {
  const setSelection = jest.fn();
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({setSelection} as never);
  render(<Amount />);
  const box = screen.getByLabelText('ทุน');
  fireEvent(box, 'focus');
  // The columns are the raw text, the caret in it, the text shown and the corrected caret. In
  // `59,00` the caret 3 follows two digits, and in `5,900` two digits also end at 3. In `5,9800`
  // the caret 4 follows three digits, which end at 4 in `59,800`. No correction is expected if the
  // text stays as typed or the caret is at its end.
  for (const [text, end, shown, place] of [
    ['5,000', 1, '5,000', undefined],
    ['59,000', 2, '59,000', undefined],
    ['59,00', 3, '5,900', 3],
    ['5,9800', 4, '59,800', 4],
    ['59,8001', 7, '598,001', undefined],
  ] as const) {
    setSelection.mockClear();
    act(() => {
      // `change` carries the caret and comes before `changeText`, as in a real text input. Sharing
      // one `act` lets the field render after both.
      fireEvent(box, 'change', {nativeEvent: {text, selection: {start: end, end}}});
      fireEvent.changeText(box, text);
    });
    expect(box).toHaveDisplayValue(shown);
    expect(setSelection.mock.calls).toEqual(place ? [[place, place]] : []);
  }
  focused.mockRestore();
});

test('a radio field ignores taps on disabled options', () => {
  const onChangeText = jest.fn();
  const data = [
    {label: 'ซ่อน', value: 0, hidden: true},
    {label: 'หนึ่ง', value: 1},
    {label: 'สอง', value: 2, disabled: true},
  ];
  // `attach` names another answer: the value under `unit` appears in brackets after the label.
  const item = {type: 'RADIO', ref: 'kind', label: 'แบบ', data, attach: 'unit'};
  draw(item, {kind: '1', unit: 'ปี'}, {onChangeText});
  // The hidden option isn't drawn, which leaves two. The text answer `1` matches the option with
  // the number 1.
  expect(screen.getAllByRole('radio').map((option) => option.props.accessibilityState.checked)).toEqual([true, false]);
  for (const option of screen.getAllByRole('radio')) fireEvent.press(option);
  expect(screen.getByText('หนึ่ง (ปี)')).toBeTruthy();
  // The option's own value is reported, so the answer changes from text to a number.
  expect(onChangeText.mock.calls).toEqual([['kind', 1, item]]);
});

test('each field in a row shows its own answer', () => {
  const onPress = jest.fn();
  const getRef = jest.fn();
  const onChangeText = jest.fn();
  const rowitems = [
    {type: 'INPUT', ref: 'house', label: 'บ้านเลขที่'},
    {type: 'DROPDOWN', ref: 'city', label: 'อำเภอ', data: 'cities'},
  ];
  draw({type: 'ROW', rowitems}, {house: '9/1', city: 'บางรัก'}, {onPress, getRef, onChangeText});
  expect(getRef).toHaveBeenCalledTimes(1);
  fireEvent.changeText(screen.getByDisplayValue('9/1'), '9/12');
  fireEvent.press(screen.getByText('บางรัก'));
  expect(onChangeText.mock.calls).toEqual([['house', '9/12', rowitems[0]]]);
  // `data` can be a name instead of a list of options. It is passed on as it is, along with the
  // item of the pressed field rather than that of the row.
  expect(onPress.mock.calls).toEqual([[rowitems[1], 'cities']]);
});

// Types are case-sensitive, so `input` is unknown. `toString` exists on every ordinary object, so
// a plain property lookup would find a function for it.
test.each([undefined, '', 'input', 'toString'])('renders an empty view for the unknown field type %j', (type) => {
  draw({type, ref: 'a', label: 'ช่อง'});
  expect(screen.toJSON()).toMatchObject({type: 'View', children: null});
});

test('an attachment field shows its label, or the file name of the picked document', () => {
  const field = {type: 'FILE', ref: 'doc', label: 'กรมธรรม์เดิม'};
  const {rerender} = draw(field);
  expect(screen.getByText('กรมธรรม์เดิม')).toBeTruthy();
  // The name of the picked document takes the place of the label.
  rerender(<Form item={field} value={{doc: {type: 'application/pdf', name: 'policy.pdf', uri: 'file:1'}}} />);
  expect(screen.getByText('policy.pdf')).toBeTruthy();
});
