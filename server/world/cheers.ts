import type {CheerReport, CheerSaleRow} from '@/core/records/commission';
import type {MoneyValue} from '@/core/records/payment';
import {day} from '../clock';
import type {Account} from './account';
import {filedChannel} from './installments';
import type {Job} from './job';
import {view} from './jobView';
import {amountOf, baht, sum} from './money';
import {soldSince} from './sales';
import type {World} from './world';

interface CheerRow extends CheerSaleRow {
  amount_inc_prb?: MoneyValue;
}

/** Converts a tele-sales user's jobs to rows for the reports on sales and fees, each with the user's fee. */
export const cheerRows = (jobs: readonly Job[]): CheerRow[] =>
  jobs.map((job): CheerRow => {
    const sale = view(job);
    return {
      ...sale,
      com_cheer: baht(amountOf(job.amount) * 0.01),
      my_tele: job.cuscode,
      chanel_main: filedChannel(job),
      numpay: job.type_pay ?? undefined,
      status: sale.comcheck,
    };
  });

/** Returns the fees for the sales of a tele-sales user in the last 365 days, with their total. */
export function cheerReport(world: World, account: Account): CheerReport {
  const comCheer = cheerRows(soldSince(world, account, day(-365)));
  return {comCheer, total_list: comCheer.length, total_comcheer: sum(comCheer, 'com_cheer')};
}
