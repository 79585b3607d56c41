import {getPickHandlerArguments, jobHandlerCall, journeyHandlerCall} from './handlerCalls';

test('passes a selected day to the handler in two formats', () => {
  const value = new Date(2026, 11, 25);
  const call = jobHandlerCall({ref: 'start_date', value, state: {}}, []);
  expect(call.text).toMatch(/^Fri Dec 25 2026/);
  expect(call.obj).toEqual({start_date: call.text});
  expect(call.fnc).toMatchObject({startDate: '2026-12-25', endDate: '2026-12-25'});
});

test('passes an answer to the form handler both as typed and without dashes', () => {
  const call = (value: unknown) => jobHandlerCall({ref: 'admit_period', value, state: {}}, []);
  expect(call('2-3 วัน')).toMatchObject({text: '2-3 วัน', obj: {admit_period: '2-3 วัน'}, fnc: {covertFTS: '23 วัน'}});
  expect([call(15), call(false)].map(({text}) => text)).toEqual(['15', '']);
});

test('yearly travel insurance ends a year after its start', () => {
  const now = new Date(2024, 1, 29);
  const yearly = {ref: 'start_date', value: '2024-03-10', state: {detail_type: 'รายปี'}};
  expect(journeyHandlerCall(yearly, now).fnc).toMatchObject({oneYear: '2025-03-10', endDateDefault: '2024-03-03'});
  expect(journeyHandlerCall({...yearly, ref: 'end_date'}, now).fnc.oneYear).toBe('2025-02-28');
});

test('reads the label and the value of an option from the keys that its field defines', () => {
  const field = {ref: 'district', labelKey: 'name', valueKey: 'code'};
  expect(getPickHandlerArguments(field, {name: 'ก', code: '01', label: 'x'}, [], {a: 1})).toEqual([
    'district',
    {district: 'ก'},
    [],
    'ก',
    '01',
    {a: 1},
  ]);
});
