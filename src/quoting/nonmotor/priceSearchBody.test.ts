/*
 * Checks which parts of a price request come from `values` and which from `answers`, and how
 * selecting a place updates the fields and lists that depend on it.
 */
import type {ComparedFlow} from '@/core/records/nonMotor';
import type {OpenRecord} from '@/core/types/records';
import {priceSearchBody, searchRules} from './priceSearchBody';

const birth = {birth_year: '2530', birth_month: '12', birth_day: '01'};
const home = {province: 'น่าน', amphoe: 'เวียงสา', district: 'ขึ่ง', zipcode: '55110'};
/**
 * Months count from 0, so this is 30 November 2026, the day before the birthday. Born in 2530 -
 * 543 = 1987, the customer is still 38, not 39.
 */
const now = new Date(2026, 10, 30);

// Each row has the line, all form values, the visible answers and the expected body. The travel
// dates come from `values`, which replace the answer 'x'; 30 December to 1 January counts both end
// days, so `duration` is 3.
test.each<[ComparedFlow, OpenRecord, OpenRecord, OpenRecord]>([
  [
    'PA',
    {...birth, med: 'yes', tunprakun: 300_000, name: 'มานี'},
    {carreer: 'แพทย์'},
    {...birth, med: 'yes', tunprakun: 300_000, birthdate: '1987-12-01', age: 38},
  ],
  ['MISCELL', birth, {type_insure: 'ประกันกระจก'}, {type_insure: 'ประกันกระจก'}],
  ['HOME', {type: 'บ้าน', name: 'มานี'}, home, {...home, type: 'บ้าน'}],
  [
    'TRAVEL',
    {start_date: new Date(2026, 11, 30, 15), end_date: '2027-01-01'},
    {destination: 'ญี่ปุ่น', start_date: 'x'},
    {destination: 'ญี่ปุ่น', start_date: '2026-12-30', end_date: '2027-01-01', duration: 3},
  ],
])('sends the search criteria for the line of business %s', (flow, values, answers, asked) => {
  const given = JSON.parse(JSON.stringify(priceSearchBody(flow, 'ก', values, answers, now)));
  expect(given).toEqual({...asked, flow, iconType: 'ก'});
});

test('clears the district when the user selects a new province', () => {
  const row = (province: string, amphoe: string, amphoe_code: string, district: string) => ({
    province,
    amphoe,
    amphoe_code,
    district,
    zipcode: `${amphoe_code}0`,
    province_code: '',
    district_code: '',
  });
  // The first two rows share a district, so the list keeps one of them. The third has the same
  // district name but another code, which shows that sub-districts are filtered by code.
  const places = [row('น่าน', 'เมือง', '1', 'ก'), row('น่าน', 'เมือง', '1', 'ข'), row('ตาก', 'เมือง', '2', 'ค')];
  const pick = (ref: string, option: OpenRecord) => searchRules('HOME').onPick?.({ref}, option, {}, {places});
  expect(pick('province', {label: 'น่าน', value: 'น่าน'})).toEqual({
    province: 'น่าน',
    amphoe: '',
    district: '',
    zipcode: '',
    data_amphoes: [places[0]],
    data_districts: [],
  });
  expect(pick('amphoe', places[2])).toMatchObject({amphoe: 'เมือง', data_districts: [places[2]], zipcode: ''});
  expect(pick('district', places[1])).toEqual({district: 'ข', zipcode: '10'});
  expect(pick('type', {label: 'ข้อความ', value: '7'})).toEqual({type: '7'});
});
