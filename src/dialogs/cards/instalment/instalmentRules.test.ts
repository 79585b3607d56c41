/*
 * Pins down the instalment rules at their boundaries: which actions are possible, which rows are
 * locked, when a fine applies, what the payment screen receives and how reminders read. The cases
 * vary one shared instalment and contract by spreading changes over them. Where time matters, they
 * pass a fixed `now` built by `after`, so the results do not depend on the day of the run.
 */
import type {InstallmentContract, InstallmentRow} from '@/core/records/installment';
import {
  getAvailableInstalmentActions,
  instalmentPaymentParams,
  isLocked,
  needsFineChoice,
  reminderTextIfAny,
} from './instalmentRules';

/**
 * `after` counts from this due date, so the two have to change together. `is_campaign` is left out
 * on purpose of the reminder cases, which then assume that a fine applies.
 */
const row: InstallmentRow = {index: 3, amount: '2500.50', date: '2026-03-10', status: 'wait'};
const contract: InstallmentContract = {quo_num: 'KV-1', installments: [], count: 2, numpay: 6, idcar: 'กก1'};
/** Returns the given time of day, `days` days after the due date. */
const after = (days: number, time = '10:00') => new Date(`2026-03-${String(10 + days).padStart(2, '0')}T${time}:00`);

// Columns: name, days after the due date, time, whether the row is locked, changes to the row,
// expected flags. The deadline itself still counts as in time, so 13:00 on day 8 is open and 13:01
// is closed.
test.each<[string, number, string, boolean, Partial<InstallmentRow>, string]>([
  ['before its due date', -3, '10:00', false, {}, 'invoice slip'],
  ['before its due date, after an unpaid instalment', -3, '10:00', true, {}, ''],
  ['on its due date', 0, '23:59', false, {}, 'invoice slip'],
  ['late', 1, '00:01', false, {}, 'overdue invoice slip'],
  ['late, after an unpaid instalment', 1, '10:00', true, {}, 'overdue invoice'],
  ['on the last day for payment', 8, '13:00', false, {}, 'overdue invoice slip'],
  ['a minute after the deadline', 8, '13:01', false, {}, 'overdue closed'],
  ['past the deadline, after an unpaid instalment', 9, '08:00', true, {}, 'overdue closed'],
  ['late, in a cancelled contract', 9, '08:00', false, {status_filter: 'ยกเลิกแล้ว'}, 'overdue'],
  ['paid', 9, '08:00', false, {status: 'success'}, 'slip'],
  ['waiting for its slip to be checked', 9, '08:00', false, {status: 'verify'}, 'slip'],
])('returns the possible actions for an instalment that is %s', (_, days, time, disabled, more, expected) => {
  const {isOverdue, hasInvoice, hasSlip, isClosed} = getAvailableInstalmentActions(
    {...row, ...more},
    disabled,
    after(days, time),
  );
  // The flags are joined in this fixed order, so the expected strings in the table must follow it.
  const told = [isOverdue && 'overdue', hasInvoice && 'invoice', hasSlip && 'slip', isClosed && 'closed'];
  expect(told.filter(Boolean).join(' ')).toBe(expected);
});

// Positions below `count` + 1 are open, less one for a slip being checked and one for a cancelled
// contract. "success verify wait wait" with count "2" gives 2 + 1 - 1 = 2 open rows.
test.each<[string, Partial<InstallmentContract>, boolean[]]>([
  ['success success wait wait', {count: 2}, [false, false, false, true]],
  ['success verify wait wait', {count: '2'}, [false, false, true, true]],
  ['wait wait', {count: 0}, [false, true]],
  ['wait wait', {count: undefined}, [false, true]],
  ['success wait wait', {count: 1, status_filter: 'ยกเลิกแล้ว'}, [false, true, true]],
])('for instalments with the status "%s" in a contract with %j, isLocked returns %j', (statuses, terms, expected) => {
  const rows = statuses.split(' ').map((status, i) => ({...row, index: i + 1, status}));
  expect(rows.map((_, position) => isLocked(rows, position, terms))).toEqual(expected);
});

test('a fine is due from the fourth to the eighth day of delay', () => {
  const fined = (count_day: number | string, is_campaign: InstallmentRow['is_campaign']) =>
    needsFineChoice({...row, is_campaign}, {count_day});
  // Both ends of the range are included, and a count given as text works like a number.
  expect([3, 4, '8', 9].map((days) => fined(days, true))).toEqual([false, true, true, false]);
  // Day 5 is within the range, so only the campaign mark decides here: `false` and "0" mean no
  // fine.
  expect([false, '0', '1'].map((mark) => fined(5, mark))).toEqual([false, false, true]);
});

test('passes the data of the instalment and the contract to the payment screen', () => {
  const late = {...row, tel: '1', fine: 150};
  // Without a choice of transfer the fine is 0, even though the row has 150. The contract is
  // spread last, so its `tel` "2" replaces "1".
  expect(instalmentPaymentParams(late, {...contract, tel: '2'})).toMatchObject({
    index: 3,
    date_exp_qr: row.date,
    fine: 0,
    tel: '2',
  });
  expect(instalmentPaymentParams(late, contract, 'แยกโอน')).toMatchObject({
    type_attach: 'แยกโอน',
    fine: 150,
    amount: '2500.50',
  });
  // Both null and an empty string count as no fine of its own, which gives the default of 200.
  for (const fine of [null, ''])
    expect(instalmentPaymentParams({...late, fine}, contract, 'รวมยอด')).toMatchObject({
      type_attach: 'รวมยอด',
      fine: 200,
    });
});

const about = 'ทะเบียน กก1\nงวดที่ 3\nจำนวน 2500.50 บาท';
const end = 'ขออภัยหากท่านชำระแล้ว';
// The date to pay by is the due date plus the days of grace: 10 + 3 gives the 13th on day 3, and
// 10 + 8 gives the 18th on day 4.
test.each([
  [-2, `แจ้งรอบชำระค่าประกันรถ\n${about}\nชำระภายในวันที่ 10-03-2026\n${end}`],
  [-1, `แจ้งถึงกำหนดครบรอบชำระค่าประกันรถ\n${about}\nชำระภายในวันที่ 10-03-2026\n${end}`],
  [0, `แจ้งถึงกำหนดครบรอบชำระค่าประกันรถ\n${about}\nชำระภายในวันที่ 10-03-2026\n${end}`],
  [3, `แจ้งเกินกำหนดรอบชำระค่าประกันรถ\n${about}\nชำระภายในวันที่ 13-03-2026\n${end}`],
  [4, `แจ้งเกินกำหนดรอบชำระค่าประกันรถ\n${about} และค่าปรับ 200 บาท\nชำระภายในวันที่ 18-03-2026 ก่อนเวลา 13:00 น.\n${end}`],
  [9, ''],
])('returns the reminder for an instalment %d days after its due date', (days, text) =>
  expect(reminderTextIfAny(row, contract.idcar, after(days))).toBe(text),
);

// The line break after the fine matters: with an empty fine it proves that nothing follows the
// amount on that line.
test.each([
  [{is_campaign: 1}, ' และค่าปรับ 200 บาท'],
  [{is_campaign: 1, fine: '150'}, ' และค่าปรับ 150 บาท'],
  [{is_campaign: '0', fine: '150'}, ''],
])('the reminder for a late instalment with %j mentions the fine "%s"', (more, fine) =>
  expect(reminderTextIfAny({...row, ...more}, contract.idcar, after(4))).toContain(`จำนวน 2500.50 บาท${fine}\n`),
);

// The pattern is anchored at the start, so it also proves that no licence plate line stands
// between the heading and the instalment number.
test('a reminder for a non-motor policy mentions no car', () =>
  expect(reminderTextIfAny(row, '', after(0))).toMatch(/^แจ้งถึงกำหนดครบรอบชำระค่าประกัน\nงวดที่ 3\n/));
