import {toDate} from '@/core/lib/dates/dates';
import {day} from '../clock';
import {monthsLater} from './installments';
import type {Job} from './job';

/** Settles the last day of cover by the first one: that of a journey, or years later, of which a house may have several. */
export function settleCover(job: Job) {
  const {date_warranty: start, flow, end_date, waranty} = job;
  const journey = flow === 'TRAVEL' && toDate(end_date);
  if (!start) return;
  if (journey) job.date_exp = [start, day(0, journey)].sort().at(-1);
  else job.date_exp = monthsLater(start, 12 * yearsOf(waranty));
}

/** The years in a text such as "3 ปี"; one where it names none. */
export const yearsOf = (text: unknown) => Number.parseInt(String(text), 10) || 1;

/** Whether cover lasts long enough to be renewed. Nobody renews that of a journey that is over. */
export const isRenewable = ({date_warranty, date_exp}: Job) =>
  !date_warranty || !date_exp || date_exp >= monthsLater(date_warranty, 11);
