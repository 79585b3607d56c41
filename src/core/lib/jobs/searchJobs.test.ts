/*
 * Checks which jobs a typed text finds, and how the text is normalised before it is used as a
 * keyword.
 */
import {normalizeKeyword, searchJobs} from './searchJobs';

/**
 * The last name spells its vowel as separate characters and contains a zero-width space, yet
 * ordinary typing must find it. The null plate must not match the text "null".
 */
const jobs = [
  {quo_num: 'KV2612-00001', number_car: 'AB1234', name: 'Somying Jaidee'},
  {quo_num: 'KV2612-00002', name: 'มาลี  ศรีทอง'},
  {quo_num: 'QX-3', number_car: null},
  {quo_num: 'QX-4', number_car: '1กข1234-กรุงเทพมหานคร', name: 'น\u0E4D\u0E49าฝน\u200B ดี'},
];

// Quotation and plate numbers match in any case, but names are case-sensitive.
test.each([
  ['', [0, 1, 2, 3]],
  ['kv2612', [0, 1]],
  ['ab12', [0]],
  ['AB-12', [0]],
  ['ab 1234 ', [0]],
  ['1กข 1234 กทม.', [3]],
  ['qx3', [2]],
  ['somying', []],
  ['Somying', [0]],
  ['ศรี', [1]],
  ['มาลี ', [1]],
  ['มาลี ศรี', [1]],
  ['มาลี\tศรี', [1]],
  ['น้ำฝน ดี', [3]],
  [' ', [0, 1, 2, 3]],
  ['null', []],
])('searching for "%s" finds the jobs %j', (text, found) => {
  expect(searchJobs(jobs, text)).toEqual(found.map((i) => jobs[i]));
});

// The spread rows must stay unchanged, as they only resemble plates.
test.each([
  ['1กข-1234', '1กข1234'],
  ['1 กข 1234', '1กข1234'],
  ['กข 12', 'กข12'],
  ['๑กข-', '1กข'],
  ['70-1234', '701234'],
  ['1กข 1234 กทม', '1กข1234'],
  ['๑กข ๑๒๓๔ กทม', '1กข1234'],
  ['กข-12 ชลบุรี', 'กข12'],
  ['70-1234 กรุงเทพฯ', '701234'],
  ['มานี \tมีนา', 'มานี มีนา'],
  ...['KV2612-00011', '2612-00011', '12-00011', 'มานี มีนา', 'ก ข', 'สยาม 2000', 'หจก 168 ขนส่ง'].map((typed) => [
    typed,
    typed,
  ]),
])('the search text "%s" is normalised to "%s"', (typed, keyword) => {
  expect(normalizeKeyword(typed)).toBe(keyword);
});
