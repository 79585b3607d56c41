/*
 * Checks when the answers to the forms carry over from one quotation number to the next. Each row
 * stores forms under a first number, calls `keepApplication` with a changed plan and a second
 * number, and compares the forms found there.
 */
import {begunJob} from '@/core/session/begunJob';
import type {OpenRecord} from '@/core/types/records';
import {beginPlan, keepApplication} from './keepApplication';

const born = {birth_day: '09', birth_month: '05', birth_year: '2533'};
const plan = {
  ...{company: 'ก', sex: 'M', age: '35', pay_period: 'รายปี'},
  ...{name: 'สมชาย', lastname: 'ใจดี', tel: '0812345678'},
};
const [otherName, otherPhone] = [{name: 'สมศักดิ์'}, {tel: '0899999999'}];

/**
 * Counts on across all rows, so that no row finds forms stored under a number of an earlier one.
 */
let issued = 0;
const number = () => `KV${++issued}`;

// The last two rows pass an empty birth date, so that only the age differs.
test.each<[string, boolean, OpenRecord, OpenRecord?]>([
  ['another pay period', true, {pay_period: 'รายเดือน'}],
  ['another name', true, otherName],
  ['another phone number', true, otherPhone],
  ['another name and phone number', false, {...otherName, ...otherPhone}],
  ['another insurer', false, {company: 'ข'}],
  ['another sex', false, {sex: 'F'}],
  ['another birth date', false, {birth_day: '10'}],
  ['another age where the birth date is not known', true, {age: '36'}, {}],
  ['another age and name there', false, {age: '36', ...otherName}, {}],
])('%s keeps the answers: %s', (_, isKept, change, birth = born) => {
  const [first, second, third] = [number(), number(), number()];
  const forms = {4: {email: 'a@b.th'}};
  beginPlan();
  keepApplication(first, {...plan, ...birth});
  begunJob(first).forms = forms;
  keepApplication(second, {...plan, ...birth, ...change});
  expect(begunJob(second).forms).toEqual(isKept ? forms : {});

  // The next customer may be their twin.
  beginPlan();
  // Repeats the second plan exactly, so only the call of `beginPlan` can explain the empty forms.
  keepApplication(third, {...plan, ...birth, ...change});
  expect(begunJob(third).forms).toEqual({});
});
