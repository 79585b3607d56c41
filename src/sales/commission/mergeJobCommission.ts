import {toList, withoutNulls} from '@/core/forms/given';
import type {CommissionRow, LifeCommissionCycle} from '@/core/records/commission';
import type {JobHistoryRecord} from '@/core/records/job';

interface JobCommission extends Partial<CommissionRow> {
  /** The commission payments for a life policy. */
  life_install: readonly LifeCommissionCycle[];
}

/**
 * Merges a job's row in the commission list with the loaded job, which takes precedence. If the row is for a single
 * commission payment of a life policy, the amounts are those of this payment.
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
