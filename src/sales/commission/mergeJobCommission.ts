import {toList, withoutNulls} from '@/core/forms/given';
import type {CommissionRow, LifeCommissionCycle} from '@/core/records/commission';
import type {JobHistoryRecord} from '@/core/records/job';

interface JobCommission extends Partial<CommissionRow> {
  /** The payments in which the commission on a life policy is paid. */
  life_install: readonly LifeCommissionCycle[];
}

/**
 * Returns the data for the cards that show a job and its commission. Merges the job, once it has loaded, into its row
 * of the commission list. For a life policy, the amounts are those of the commission payment that the row is for.
 */
export function mergeJobCommission(row: CommissionRow, loadedJob: Partial<JobHistoryRecord> = {}): JobCommission {
  const cycles = toList(loadedJob.life_install);
  const cycle = row.count ? cycles.find(({count}) => Number(count) === Number(row.count)) : undefined;
  // A row without an insurance type belongs to a motor job.
  const job = {type_insure: 'ประกันรถ', ...withoutNulls(row), ...withoutNulls(loadedJob), life_install: cycles};
  if (!cycle) return job;
  const {show_com_total, ...figures} = cycle;
  return {...job, ...withoutNulls(figures), show_price_com_count: show_com_total};
}
