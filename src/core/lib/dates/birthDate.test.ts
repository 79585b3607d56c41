/*
 * Checks which dates are reported as impossible while a date is entered in three separate fields.
 * Each row sets one field, and its new value has to replace the old answer before the date is
 * checked.
 */
import {impossibleDateMessage} from './birthDate';

const on = (birth_day: string, birth_month = '', birth_year = '') => ({birth_day, birth_month, birth_year});

// The year 257 isn't above 543, so it counts as unfinished and 29 February is allowed. 2574 is
// 2031, which has no such day. `months` has no underscore before "month", so it isn't treated as
// part of a date.
test.each([
  ['birth_day', '31', on('', '02'), 'ไม่มีวันที่ 31 กุมภาพันธ์'],
  ['birth_day', '30', on('', '02', '2535'), 'ไม่มีวันที่ 30 กุมภาพันธ์'],
  ['birth_day', '29', on('', '02'), undefined],
  // 1992 (2535) and 2000 (2543) were leap years, 1900 (2443) wasn't.
  ['birth_day', '29', on('', '02', '2535'), undefined],
  ['birth_year', '2543', on('29', '02'), undefined],
  ['birth_year', '2443', on('29', '02'), 'ไม่มีวันที่ 29 กุมภาพันธ์ 2443'],
  ['birth_year', 2534, on('29', '02'), 'ไม่มีวันที่ 29 กุมภาพันธ์ 2534'],
  ['birth_month', '04', on('31', '01'), 'ไม่มีวันที่ 31 เมษายน'],
  ['birth_month', '12', on('31', '02'), undefined],
  ['birth_day', '31', on(''), undefined],
  ['p_birth_month2', 2, {p_birth_day1: 5, p_birth_day2: 30}, 'ไม่มีวันที่ 30 กุมภาพันธ์'],
  ['payer_exp_day', '31', {exp_month: '01', payer_exp_month: '06'}, 'ไม่มีวันที่ 31 มิถุนายน'],
  ['exp_year', '257', {exp_day: '29', exp_month: '02'}, undefined],
  ['exp_year', '2574', {exp_day: '29', exp_month: '02'}, 'ไม่มีวันที่ 29 กุมภาพันธ์ 2574'],
  ['suggestion_month', '02', {suggestion_day: '30'}, 'ไม่มีวันที่ 30 กุมภาพันธ์'],
  ['months', '02', on('31', '02'), undefined],
])('setting %s to %j in the date %j returns the warning %j', (ref, chosen, answers, refusal) => {
  expect(impossibleDateMessage({ref}, chosen, answers)?.header).toBe(refusal);
});
