import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {delay} from '@/core/clock';
import {jobRules, journeyRules, type ServerFormRules} from '@/core/forms/serverRules';
import type {FormDefinition} from '@/core/types/form';
import {SectionForm} from '@/kit/forms/SectionForm';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {type ServerForm, useServerForm} from './useServerForm';

jest.mock('@/core/clock', () => ({...jest.requireActual('@/core/clock'), delay: jest.fn(async () => {})}));

afterEach(() => jest.useRealTimers());

const mockDrawn: string[] = [];
jest.mock('@/kit/base/ValueInput', () => {
  const {ValueInput} = jest.requireActual('@/kit/base/ValueInput');
  return {
    ValueInput: (props: {'aria-label': string}) => {
      mockDrawn.push(props['aria-label']);
      return <ValueInput {...props} />;
    },
  };
});

const input = (ref: string, more: object = {}) => ({type: 'INPUT', ref, label: ref, isRequire: true, ...more});
const form: FormDefinition = [
  {
    section: [
      {
        section_form: [
          {
            form_input: [
              input('name'),
              input('zipcode'),
              input('province', {isRequire: false}),
              input('tel', {maxLength: 10, format: 'phone_number'}),
              {type: 'DROPDOWN', ref: 'title', label: 'title', data: 'titles', labelKey: 'name', valueKey: 'no'},
            ],
          },
          {form_rule: [{ref: 'title', value: 'บริษัท'}], form_input: [input('tax', {isRequire: false})]},
        ],
      },
    ],
  },
];
const function_str = `function ({ref, obj, text, state, postlist}) {
  if (ref === 'name') return /\\d/.test(text) ? undefined : {...obj, seen: (state.seen ?? '') + text + '|'};
  return ref === 'zipcode' ? {...obj, province: postlist[0].province, districts: [{label: 'ปัว'}]} : obj;
}`;
const select_str = 'function (ref, obj, postlist, label, value, state) { return {...obj, code: value}; }';
const places = Array.from({length: 100}, () => ({province: 'น่าน'}));

const server = {} as {current: ServerForm};
function Screen(rules: ServerFormRules) {
  server.current = useServerForm({titles: [{name: 'บริษัท', no: 7}]}, rules);
  return (
    <KuvProvider>
      <SectionForm {...server.current.form} />
    </KuvProvider>
  );
}
async function open(rules: ServerFormRules, loaded: object = {form, function_str, select_str, arr_address: places}) {
  render(<Screen {...rules} />);
  await act(() => server.current.load(loaded));
}
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('a job form is ready only when its answers are complete', async () => {
  await open(jobRules);
  expect(server.current.isReady).toBe(false);
  type('name', 'สมชาย');
  type('name', 'สมชาย5');
  type('zipcode', '55000');
  type('tel', '081-234-567');
  expect(server.current.isReady).toBe(false);
  type('tel', '081-234-5678');
  type('tel', '081-234-56789');
  expect(server.current.isReady).toBe(true);
  expect(server.current.getShownAnswers()).toEqual({
    name: 'สมชาย',
    zipcode: '55000',
    province: 'น่าน',
    tel: '0812345678',
    title: '',
  });
  act(() => server.current.form.onPress?.({ref: 'title', labelKey: 'name', valueKey: 'no'}, {name: 'บริษัท', no: 7}));
  expect(server.current.values).toMatchObject({title: 'บริษัท', code: 7});
  expect(server.current.getShownAnswers()).toMatchObject({tax: ''});
});

test('keeps answers that the user types while the postcode table is being copied', async () => {
  let copied = () => {};
  jest.mocked(delay).mockReturnValueOnce(
    new Promise((resolve) => {
      copied = resolve;
    }),
  );
  await open(jobRules);
  type('name', 'ก');
  type('name', 'กข');
  type('zipcode', '55000');
  type('province', 'แพร่');
  type('name', 'กขค');
  type('tel', '0812345678');
  // Selects an option from the previous list, which the handler of the postcode will replace.
  act(() => server.current.form.onPress?.({ref: 'district', data: 'districts'}, {label: 'สอง'}));
  // The handler of the name doesn't need the postcode table, so it has run for the first two names.
  expect(server.current.values).toMatchObject({name: 'กขค', province: 'แพร่', district: 'สอง', seen: 'ก|กข|'});
  expect(server.current.isReady).toBe(false);
  await act(async () => copied());
  expect(server.current.values).toMatchObject({name: 'กขค', province: 'แพร่', zipcode: '55000', seen: 'ก|กข|กขค|'});
  expect(server.current.values).not.toHaveProperty('district');
  expect(server.current.isReady).toBe(true);
});

test('fills in the province of a postcode that was typed just before a reload', async () => {
  jest.mocked(delay).mockReturnValueOnce(new Promise(() => {}));
  await open(jobRules);
  type('zipcode', '55000');
  expect(server.current.values).not.toHaveProperty('province');
  await act(() => server.current.load({form, function_str, select_str, arr_address: [...places], zipcode: '55000'}));
  expect(server.current.values).toMatchObject({zipcode: '55000', province: 'น่าน'});
});

test.each([
  ['succeeds', journeyRules, 'return {more: text}', {more: 'ก-1'}],
  ['throws', journeyRules, 'return nothing.more', {}],
  ['is ignored by a form without rules', {}, 'return {name: 1}', {}],
])('stores a typed answer whether its handler succeeds, throws or is ignored (%s)', async (_, rules, body, more) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await open(rules, {form, function_str: `function ({text}) {${body}}`});
  type('name', 'ก-1');
  const {titles, form: _form, ...answers} = server.current.values;
  expect(answers).toEqual({name: 'ก-1', ...more});
  warn.mockRestore();
});

test('logs an error if a handler has no body, and stores the answers as entered', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await open(jobRules, {form, function_str: 'function (call)'});
  type('name', 'ก');
  expect([server.current.values.name, warn.mock.calls.length]).toEqual(['ก', 1]);
  warn.mockRestore();
});

test('stores a text of more than 5000 characters without calling its handler', async () => {
  await open(jobRules);
  const pasted = 'ก'.repeat(5001);
  type('name', pasted);
  expect(server.current.values).toMatchObject({name: pasted});
  expect(server.current.values).not.toHaveProperty('seen');
  type('name', 'ก');
  expect(server.current.values).toMatchObject({name: 'ก', seen: 'ก|'});
});

const formOf = (...form_input: object[]) => ({form: [{section: [{section_form: [{form_input}]}]}]});

test('stores numbers without separators', async () => {
  const amount = {type: 'NUMERIC', ref: 'sum', label: 'sum', rule: {numPlus: 100_000}};
  // In a row, `inputProp` is ignored if `rule` makes the field editable. Separators have to be removed anyway.
  const weight = input('weight', {inputProp: {keyboardType: 'phone-pad'}, rule: {editable: true}});
  await open({}, formOf(input('surgery'), {type: 'ROW', rowitems: [input('illness'), weight, amount]}));
  type('surgery', '2-3 ครั้ง');
  type('illness', 'มะเร็ง,โรคหัวใจ');
  type('weight', '1,060');
  expect(server.current.values).toMatchObject({surgery: '2-3 ครั้ง', illness: 'มะเร็ง,โรคหัวใจ', weight: '1060'});
  type('sum', '50,0005');
  expect(server.current.values.sum).toBe('500005');
  type('sum', '5000');
  fireEvent.press(screen.getByLabelText('ลด sum'));
  expect(server.current.values.sum).toBe(0);
});

test('entering the same answer again keeps the answers that depend on it', async () => {
  const regions = ['ไทย', 'ต่างประเทศ'].map((label) => ({label, value: label}));
  const places = [
    {label: 'น่าน', value: 1},
    {label: 'เมือง', value: 2},
    {label: 'เมือง', value: 3},
  ];
  const province = {type: 'DROPDOWN', ref: 'province', label: 'province', data: places};
  const region = {type: 'RADIO', ref: 'region', data: regions};
  const rules: ServerFormRules = {
    onChange: ({ref, value}) => ({[ref]: value, ...(ref === 'region' && {id_card: ''})}),
    onPick: ({ref = ''}, {label}) => ({[ref]: label, zipcode: ''}),
  };
  await open(rules, formOf(region, input('id_card'), province, input('zipcode')));
  const after = (act: () => void) => {
    type('id_card', '1');
    type('zipcode', '55000');
    act();
    const {id_card, zipcode} = server.current.values;
    return [id_card, zipcode];
  };
  const press = (name: string) => () => fireEvent.press(screen.getByRole('radio', {name}));
  const pick = (place: number) => () => act(() => server.current.form.onPress?.(province, places[place]));
  expect([after(press('ไทย')), after(press('ไทย')), after(press('ต่างประเทศ'))].map(([id]) => id)).toEqual([
    '',
    '1',
    '',
  ]);
  expect([after(pick(0)), after(pick(0))].map(([, zipcode]) => zipcode)).toEqual(['', '55000']);
  // Two different places with the same name.
  expect([after(pick(1)), after(pick(2))].map(([, zipcode]) => zipcode)).toEqual(['', '']);
});

test.each([
  ['รายเที่ยว', '2026-12-07'],
  ['รายปี', '2027-12-04'],
])('postpones a journey that starts too early (type "%s", new end %s)', async (detail_type, end) => {
  jest.useFakeTimers({now: new Date(2026, 11, 1)});
  const day = (ref: string) => ({type: 'DATE_V2', ref, label: ref, firstDate: 'travelStart'});
  const function_str = `function ({ref, fnc}) {
    if (ref === 'end_date') return {end_date: fnc.endDate};
    return {start_date: fnc.startDate, ...(fnc.detail_type === 'รายปี' && {end_date: fnc.oneYear})};
  }`;
  const dates = {start_date: '2026-11-20', end_date: '2027-11-20'};
  await open(journeyRules, {...formOf(day('start_date'), day('end_date')), function_str, detail_type, ...dates});
  expect(server.current.values).toMatchObject({start_date: '2026-12-04', end_date: end});
  act(() => server.current.form.onChangeText?.('end_date', new Date(2026, 11, 20), day('end_date')));
  expect(server.current.values.end_date).toBe('2026-12-20');
});

test('typing in a field re-renders only that field', async () => {
  await open({}, {form});
  mockDrawn.length = 0;
  type('name', 'ก');
  expect(new Set(mockDrawn)).toEqual(new Set(['name']));
});
