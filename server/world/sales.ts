import {lineOfBusinessName} from '@/core/lib/jobs/flows';
import type {Account} from './account';
import type {Job} from './job';
import type {World} from './world';

/** Returns a user's submitted jobs that were quoted since a date, except cancelled ones. */
export const soldSince = (world: World, account: Account, since: string): Job[] =>
  world
    .jobsOf(account)
    .filter(({submitted, status, datestart}) => submitted && status !== 'un-active' && datestart >= since);

/** Returns a user's submitted jobs that were quoted in a month, such as "2026-12", except cancelled ones. */
export const soldIn = (world: World, account: Account, month: string): Job[] =>
  soldSince(world, account, `${month}-01`).filter(({datestart}) => datestart.startsWith(month));

/**
 * Returns a function that filters sales by line of business. By default, it accepts all sales. `filter` may be the
 * beginning of a name, as the app's reports shorten the name of all-risk insurance.
 */
export const ofLine =
  (filter = 'ทั้งหมด') =>
  ({type_insure}: {type_insure: string}) =>
    filter === 'ทั้งหมด' || lineOfBusinessName(type_insure).startsWith(filter);
