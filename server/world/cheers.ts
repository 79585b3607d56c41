import {day} from '../clock';
import type {Account} from './account';
import {filedChannel} from './installments';
import type {Job} from './job';
import {view} from './jobView';
import {baht, sum} from './money';
import {soldSince} from './sales';
import type {World} from './world';

/** Sales by telephone, each with the fee that its seller gets. */
export const cheerRows = (jobs: readonly Job[]) =>
  jobs.map((job) => {
    const sale = view(job);
    return {
      ...sale,
      com_cheer: baht(job.amount * 0.01),
      my_tele: job.cuscode,
      chanel_main: filedChannel(job),
      numpay: job.type_pay,
      status: sale.comcheck,
    };
  });

/** What a seller by telephone has earned within a year. */
export function cheerReport(world: World, account: Account) {
  const comCheer = cheerRows(soldSince(world, account, day(-365)));
  return {comCheer, total_list: comCheer.length, total_comcheer: sum(comCheer, 'com_cheer')};
}
