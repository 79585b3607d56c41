/*
 * Builds sample reminders for policies. `createPolicyReminder` makes a waiting one, and `closed`
 * turns that into an answered one. The samples come from a function, so their dates are worked out
 * at each call.
 */
import type {ChaseEntry} from '@/core/records/followup';
import {day, stamp} from '../clock';

/**
 * `overrides` comes last and can replace any default, including the count and date.
 */
export const createPolicyReminder = (
  num_click: number,
  date_click: string,
  overrides: Partial<ChaseEntry> = {},
): ChaseEntry => ({
  num_click,
  date_click,
  date_return: '',
  status: 'wait',
  remark: '',
  remarks: '',
  ...overrides,
});

/**
 * `remark` becomes `yes` only if there is a text in `remarks`; otherwise both stay empty.
 */
const closed = (num_click: number, date_click: string, date_return: string, remarks = '') =>
  createPolicyReminder(num_click, date_click, {date_return, status: 'active', remark: remarks && 'yes', remarks});

/** Returns sample reminders in all states. Each list belongs to one job and starts with the latest reminder. */
export const seedPolicyReminders = () => ({
  waiting: [createPolicyReminder(1, stamp())],
  waitingLong: [createPolicyReminder(1, `${day(-2)} 23:50:00`)],
  answered: [
    closed(
      2,
      `${day(-4)} 10:30:00`,
      `${day(-3)} 09:12:00`,
      'บริษัทประกันภัยออกกรมธรรม์แล้ว อยู่ระหว่างจัดส่งทางไปรษณีย์ คาดว่าจะถึงลูกค้าภายใน 3 วันทำการ',
    ),
    closed(1, `${day(-8)} 14:20:00`, `${day(-6)} 11:45:00`),
  ],
  closed: [closed(1, `${day(-1)} 13:05:00`, `${day(-1)} 16:40:00`)],
});
