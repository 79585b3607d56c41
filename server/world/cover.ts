import {toDate} from '@/core/lib/dates/dates';
import {day} from '../clock';
import {monthsLater} from './installments';
import type {Job} from './job';

/**
 * Sets the last day of cover, if the first day is known. Travel cover ends with the journey. Other cover lasts for one
 * year, or for the number of years in `waranty`.
 */
export function setCoverEnd(job: Job) {
  const {date_warranty: start, flow, end_date, waranty} = job;
  const journey = flow === 'TRAVEL' && toDate(end_date);
  if (!start) return;
  if (journey) job.date_exp = [start, day(0, journey)].sort().at(-1);
  else job.date_exp = monthsLater(start, 12 * yearsOf(waranty));
}

/** Returns the number of years at the start of a text such as "3 ปี", or 1 if there is none. */
export const yearsOf = (text: unknown) => Number.parseInt(String(text), 10) || 1;

/** Whether a policy can be renewed. Policies for less than 11 months can't, such as those for a single journey. */
export const isRenewable = ({date_warranty, date_exp}: Job) =>
  !date_warranty || !date_exp || date_exp >= monthsLater(date_warranty, 11);
