/*
 * Tests single fields and rows by rendering them through `Form`, so that the type lookup, the row
 * settings and the option sheet take part as they do on a screen. `Form` holds no answers, and
 * these tests pass a fixed `state` with mock callbacks. A typed or picked value therefore shows up
 * only in the calls of the mock, and the displayed answer stays as it was drawn.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import {color} from '@/core/theme/color';
import type {FormField, ValueMap} from '@/core/types/form';
import {Form, type FormProps} from '../forms/Form';
import {KuvProvider} from '../theme/KuvProvider';

const draw = (form: FormField[], state: ValueMap = {}, props: Partial<FormProps> = {}) =>
  render(
    <KuvProvider>
      <Form form={form} state={state} {...props} />
    </KuvProvider>,
  );

/**
 * Has to equal the `readOnly` background in `styles.ts`. The test of `editable` tells a read-only
 * look from an editable one by this colour alone.
 */
const READ_ONLY = '#ddd';

// The limit applies after the dashes of a phone or card number are removed: 081-234-5678 has 10
// digits and fits, while an eleventh digit makes the field ignore the whole input instead of
// cutting it. In a field without a format, and in an email, dashes belong to the answer and stay.
test.each([
  // field, typed text, reported answer
  [{format: 'phone_number', rule: {length: 10}}, '081-234-5678', '0812345678'],
  [{format: 'phone_number', rule: {length: 10}}, '081-234-56789', undefined],
  [{maxLength: 5}, '123456', undefined],
  [{inputProp: {maxLength: 13}, format: 'id_card'}, '1-2345-67890-12-3', '1234567890123'],
  [{}, 'a-b,c', 'a-b,c'],
  [{format: 'email'}, 'a-b@c.co', 'a-b@c.co'],
])('a text field with %j reports the typed text %j as %j', (field, typed, reported) => {
  const onChangeText = jest.fn();
  // The lower-case type also checks that type codes aren't case-sensitive.
  const item = {...field, type: 'input', ref: 'a', label: 'ช่อง'};
  draw([item], {}, {onChangeText});
  fireEvent.changeText(screen.getByLabelText('ช่อง'), typed);
  expect(onChangeText.mock.calls).toEqual(reported ? [['a', reported, item]] : []);
});

// Neither field has a format, so the `ref` alone makes the difference here.
test.each([
  ['number-pad', 'zipcode'],
  [undefined, 'house_no'],
])('uses the keyboard type %s for the field %s', (keyboard, ref) => {
  draw([{type: 'INPUT', ref, label: 'ช่อง'}]);
  expect(screen.getByLabelText('ช่อง').props.keyboardType).toBe(keyboard);
});

test('the user can only shorten an answer that is too long', () => {
  const onChangeText = jest.fn();
  const field = {type: 'INPUT', ref: 'a', label: 'ช่อง', format: 'id_card', maxLength: 9};
  draw([field], {a: '1-2345-67890-12-3'}, {onChangeText});
  // The answer in `state` keeps its 13 digits, so each text is compared with those. 14 digits are
  // refused, and so are 13 different ones. 12 digits are accepted although the limit is 9, as
  // otherwise the user could not delete one character at a time.
  for (const typed of ['1-2345-67890-12-34', '1-2345-67890-12-4', '1-2345-67890-12-'])
    fireEvent.changeText(screen.getByLabelText('ช่อง'), typed);
  expect(onChangeText.mock.calls.map(([, text]) => text)).toEqual(['123456789012']);
});

// Spaces alone don't count as an answer. With `maxLength` 13, a required answer of 12 digits is
// incomplete and one of 13 is complete, not counting dashes. An optional field may stay short.
test.each([
  [{}, '', 'red'],
  [{}, '  ', 'red'],
  [{maxLength: 13}, '1-2345-67890-12', 'red'],
  [{maxLength: 13}, '1-2345-67890-12-3', 'plain'],
  [{maxLength: 13, isRequire: false}, '123', 'plain'],
])('a text field with the settings %j and the answer %j has a %s border', (field, value, look) => {
  draw([{type: 'INPUT', ref: 'a', label: 'ช่อง', isRequire: true, ...field}], {a: value});
  // A function, because the style has to be read again after each event. The focus colour hides
  // the red border until the field loses focus.
  const border = () => StyleSheet.flatten(screen.getByLabelText('ช่อง').props.style).borderColor;
  fireEvent(screen.getByLabelText('ช่อง'), 'focus');
  expect(border()).toBe(color.primary);
  fireEvent(screen.getByLabelText('ช่อง'), 'blur');
  expect(border()).toBe(look === 'red' ? color.red_main : color.border);
});

// In the last row the two results differ: `looksEditable` is content with `true` in either place,
// while `isTypingAllowed` asks `inputProp` first. An `editable` of `undefined` counts as not set,
// so the `rule` still decides in the third row.
test.each([
  // rule, inputProp, looks editable, accepts text
  [undefined, undefined, true, true],
  [{editable: false}, undefined, false, false],
  [{editable: false}, {editable: undefined}, false, false],
  [{editable: false}, {editable: true}, true, true],
  [{editable: true}, {editable: false}, true, false],
])(
  'inputProp.editable overrides rule.editable on whether the user can type (rule %j, inputProp %j)',
  (rule, inputProp, looksEditable, letsType) => {
    draw([{type: 'INPUT', ref: 'a', label: 'ช่อง', rule, inputProp}]);
    const {editable, style} = screen.getByLabelText('ช่อง').props;
    expect([StyleSheet.flatten(style).backgroundColor !== READ_ONLY, editable]).toEqual([looksEditable, letsType]);
  },
);

test('applies the settings of a field in a row only to that field', () => {
  const onChangeText = jest.fn();
  const row: FormField = {
    type: 'ROW',
    rowitems: [
      {
        type: 'INPUT',
        ref: 'floor',
        label: 'ชั้น',
        placeholder: 'ชั้นที่',
        maxLength: 3,
        rule: {editable: false},
      },
      {type: 'INPUT', ref: 'room', label: 'ห้อง'},
    ],
  };
  draw([row], {}, {onChangeText});
  const [floor, room] = ['ชั้น', 'ห้อง'].map((label) => screen.getByLabelText(label));
  expect([floor, room].map(({props}) => [props.placeholder, props.editable])).toEqual([
    ['ชั้นที่', false],
    [undefined, true],
  ]);
  fireEvent.changeText(room, '1204/2');
  // The third argument is the row, not the field in it, so only the ref tells which field was
  // answered.
  expect(onChangeText.mock.calls).toEqual([['room', '1204/2', row]]);
});

test('displays an empty amount as 0', () => {
  const onChangeText = jest.fn();
  const item = {type: '', ref: 'sum', label: 'ทุน', rule: {numPlus: 50_000}};
  draw([item], {}, {onChangeText});
  expect(screen.getByLabelText('ทุน').props.value).toBe('0');
  // One press adds `numPlus` to the displayed 0, so the reported answer is the number 50,000.
  fireEvent.press(screen.getByText('+'));
  expect(onChangeText.mock.calls).toEqual([['sum', 50_000, item]]);
});

// Covers both sources of options: `city` finds its list in the form values under `dataName`, while
// `bank` carries its own `data`.
test('reports a picked option together with its field', async () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const city = {type: 'DROPDOWN', ref: 'city', label: 'อำเภอ', placeholder: 'เลือกอำเภอ', dataName: 'cities'};
  const bank = {
    type: 'PRB',
    ref: 'bank',
    label: 'ธนาคาร',
    placeholder: 'เลือกธนาคาร',
    data: [{label: 'กรุงไทย', value: 'ktb'}],
  };
  const cities = [{label: 'บางรัก', value: 1}];
  draw([{type: 'ROW', rowitems: [city, bank]}], {cities}, {onPress});
  const pick = async (label: string, title: string, option: string) => {
    fireEvent.press(screen.getByLabelText(label));
    expect(screen.getByText(title)).toBeTruthy();
    fireEvent.press(screen.getByText(option));
    // Both fields share one sheet, so timers started by the first pick have to run before the
    // sheet is opened again.
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  await pick('อำเภอ', 'เลือกอำเภอ', 'บางรัก');
  await pick('ธนาคาร', 'เลือกธนาคาร', 'กรุงไทย');
  // Unlike `onChangeText`, `onPress` gets the field itself even if it is in a row. The 0 is the
  // index of the option in the sheet.
  expect(onPress.mock.calls).toEqual([
    [city, cities[0], 0, 'city'],
    [bank, bank.data?.[0], 0, 'bank'],
  ]);
  jest.useRealTimers();
});
