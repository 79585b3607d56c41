import {lineOfType} from '@/core/lib/jobs/flows';
import type {Account} from './account';
import type {Job} from './job';
import type {World} from './world';

/** Handed-in jobs of a user since a day. */
export const soldSince = (world: World, account: Account, since: string): Job[] =>
  world
    .jobsOf(account)
    .filter(({submitted, status, datestart}) => submitted && status !== 'un-active' && datestart >= since);

/** The same of a month, such as "2026-12". */
export const soldIn = (world: World, account: Account, month: string): Job[] =>
  soldSince(world, account, `${month}-01`).filter(({datestart}) => datestart.startsWith(month));

/** Tells the sales of a line. The reports name the line of risks more shortly than its jobs do. */
export const ofLine =
  (filter = 'ทั้งหมด') =>
  ({type_insure}: {type_insure: string}) =>
    filter === 'ทั้งหมด' || lineOfType(type_insure).startsWith(filter);
