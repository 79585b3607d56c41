import {jobChange, journeyChange, pickArguments} from './handlerCalls';

test('a picked day reaches the handler of a job both as text and as a date', () => {
  const value = new Date(2026, 11, 25);
  const call = jobChange({ref: 'start_date', value, state: {}}, []);
  expect(call.text).toMatch(/^Fri Dec 25 2026/);
  expect(call.obj).toEqual({start_date: call.text});
  expect(call.fnc).toMatchObject({startDate: '2026-12-25', endDate: '2026-12-25'});
});

test('a typed text loses its separators, an address keeps them', () => {
  expect(jobChange({ref: 'tel', value: '081-234', state: {}}, [])).toMatchObject({
    text: '081234',
    obj: {tel: '081234'},
  });
  expect(jobChange({ref: 'address', value: '9-1', state: {}}, [])).toMatchObject({text: '9-1', fnc: {covertFTS: '91'}});
});

test('a yearly journey ends a year after its start', () => {
  const now = new Date(2024, 1, 29);
  const yearly = {ref: 'start_date', value: '2024-03-10', state: {detail_type: 'รายปี'}};
  expect(journeyChange(yearly, now).fnc).toMatchObject({oneYear: '2025-03-10', endDateDefault: '2024-03-03'});
  expect(journeyChange({...yearly, ref: 'end_date'}, now).fnc.oneYear).toBe('2025-02-28');
});

test('a pick is told by the keys of the field', () => {
  const field = {ref: 'district', labelKey: 'name', valueKey: 'code'};
  expect(pickArguments(field, {name: 'ก', code: '01', label: 'x'}, [], {a: 1})).toEqual([
    'district',
    {district: 'ก'},
    [],
    'ก',
    '01',
    {a: 1},
  ]);
});
