import {currentWeekOrAll, type FeeChoice, selectFees} from './feeRules';

const fees = [
  {quo_num: 'KV-1', type_insure: 'ประกันรถ', week: 7, fee: '1,200.10'},
  {quo_num: 'KV-2', type_insure: 'ประกันบ้าน', week: '7', fee: '-200.30'},
  {quo_num: 'KV-3', week: '08', fee: 0.2},
  {quo_num: 'AB-4', type_insure: 'ประกันรถ', week: null, fee: null},
];
const weekly = {amount: 'fee', week: 'week'};
const plain = {amount: 'fee'};

test('initially selects the current week', () => {
  const now = new Date(2026, 11, 27);
  expect([currentWeekOrAll(weekly, now), currentWeekOrAll(plain, now)]).toEqual([
    {chipIndex: 1, week: 1},
    {chipIndex: 0},
  ]);
});

test.each<[object, string, Omit<FeeChoice, 'chipIndex'>, string, number, number]>([
  [weekly, 'a week', {week: '7'}, '1 2', 2, 999.8],
  [weekly, 'another week', {week: 8}, '3', 1, 0.2],
  [weekly, 'a week without a number', {week: null}, '', 0, 0],
  [weekly, 'all weeks', {}, '1 2 3 4', 4, 1000],
  // A search covers all weeks, but the card still counts the jobs of the selected week.
  [weekly, 'a search in a week', {week: 8, text: 'kv'}, '1 2 3', 1, 0.2],
  [weekly, 'a cleared search in a week', {week: 8, text: ''}, '1 2 3 4', 1, 0.2],
  [plain, 'all insurance types', {}, '1 2 3 4', 4, 1000],
  [plain, 'an insurance type', {text: 'ประกันรถ'}, '1 4', 2, 1200.1],
  [plain, 'a quotation number', {text: 'kv-2'}, '2', 1, -200.3],
  [plain, 'an unknown text', {text: 'สุขภาพ'}, '', 0, 0],
])('if the rows have the fields %j, lists and totals the fees for %s', (fields, _, choice, jobs, count, total) => {
  const found = selectFees(fees, fields as typeof weekly, {chipIndex: 0, ...choice});
  expect([found.shown.map(({quo_num}) => quo_num.slice(3)).join(' '), found.count, found.total]).toEqual([
    jobs,
    count,
    total,
  ]);
});
