import type {ValueMap} from '@/core/types/form';
import {defaultsPatch, priceSearchRequestBody, resetAnswersToDefaults} from './searchCriteria';

const born = {birth_day: '05', birth_month: '06', birth_year: '2533'};
const lists = {data_type: [{label: 'บ้าน', value: 1}], form: [], header: 'ประกัน', count: 2, search: true, items: {}};
const picks = {type: {label: 'บ้าน', value: 1}, area: {label: '20-30 ตรม.', value: 7}};

test.each<[string, ValueMap, ValueMap]>([
  [
    'the labels of options that are still selected, and no lists',
    {flow: 'HOME', ...lists, type: 1, area: '100-150 ตรม.', picks},
    {flow: 'HOME', type: 'บ้าน', area: '100-150 ตรม.'},
  ],
  [
    'the date of birth and the age',
    {flow: 'PA', ...born, birthdate: '2000-01-01'},
    {flow: 'PA', ...born, birthdate: '1990-06-05', age: 33},
  ],
  [
    'no date of birth if parts of it are missing',
    {flow: 'PA', birth_day: '05', birthdate: 'NaN'},
    {flow: 'PA', birth_day: '05'},
  ],
  ['no date of birth if none was entered', {flow: 'TRANS', tunprakun: 5}, {flow: 'TRANS', tunprakun: 5}],
  [
    'the correct age on the day before the birthday',
    {flow: 'HEALTH', ...born, age: 50},
    {flow: 'HEALTH', ...born, birthdate: '1990-06-05', age: 33},
  ],
  [
    'option values, travel dates and duration for travel insurance',
    {flow: 'TRAVEL', start_date: new Date(2024, 5, 30), end_date: '2024-07-02', type: 1, picks, duration: 9},
    {flow: 'TRAVEL', start_date: '2024-06-30', end_date: '2024-07-02', type: 1, duration: 3},
  ],
  ['option values for miscellaneous insurance', {flow: 'MISCELL', type: 1, picks}, {flow: 'MISCELL', type: 1}],
])('the price request contains %s', (_, values, asked) => {
  expect(priceSearchRequestBody(values, new Date(2024, 5, 4, 12))).toEqual(asked);
});

test("the server's defaults fill in missing answers", () => {
  const sent = {data_type: [1], type: 'บ้าน', area: 'x', tunprakun: 5};
  expect(defaultsPatch(sent, {data_type: [2], type: 'คอนโด', area: '', tunprakun: 0})).toEqual({
    data_type: [1],
    area: 'x',
  });
});

test('clearing the search restores the default answers', () => {
  const values = {flow: 'PA', med: 'no', carreer: 'ครู', birth_day: '01', tunprakun: 9, data_day: [1], picks};
  const next = {
    ...values,
    ...resetAnswersToDefaults(values, {flow: 'PA', med: 'no', carreer: 'ช่าง', tunprakun: 5}, {med: 'yes'}),
  };
  expect(priceSearchRequestBody(next)).toMatchObject({
    flow: 'PA',
    med: 'yes',
    carreer: 'ช่าง',
    birth_day: '',
    tunprakun: 5,
  });
  expect(next.data_day).toEqual([1]);
});
