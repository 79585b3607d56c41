import {toDate} from '@/core/lib/dates/dates';
import {day} from '../clock';
import {monthsLater} from './installments';
import type {Job} from './job';

/**
 * Sets the last day of cover, which depends on the first one. Travel cover ends with the journey. Other cover ends a
 * year later, or several years later for home insurance.
 */
export function settleCover(job: Job) {
  const {date_warranty: start, flow, end_date, waranty} = job;
  const journey = flow === 'TRAVEL' && toDate(end_date);
  if (!start) return;
  if (journey) job.date_exp = [start, day(0, journey)].sort().at(-1);
  else job.date_exp = monthsLater(start, 12 * yearsOf(waranty));
}

/** Returns the number of years in a text such as "3 ปี", or 1 if the text contains none. */
export const yearsOf = (text: unknown) => Number.parseInt(String(text), 10) || 1;

/** Whether the cover lasts long enough to be renewed. This excludes journeys, for example. */
export const isRenewable = ({date_warranty, date_exp}: Job) =>
  !date_warranty || !date_exp || date_exp >= monthsLater(date_warranty, 11);
