import {toList, withoutNulls} from '@/core/forms/given';
import type {CommissionRow, LifeCommissionCycle} from '@/core/records/commission';
import type {JobHistoryRecord} from '@/core/records/job';

interface JobCommission extends Partial<CommissionRow> {
  /** The payments in which the commission on a life policy comes. */
  life_install: readonly LifeCommissionCycle[];
}

/**
 * The job of a commission row, as its cards read it: the row, under the stored job once it is there. A row that stands
 * for one payment of a life policy shows the figures of that payment.
 */
export function mergeJobCommission(row: CommissionRow, stored: Partial<JobHistoryRecord> = {}): JobCommission {
  const cycles = toList(stored.life_install);
  const cycle = row.count ? cycles.find(({count}) => Number(count) === Number(row.count)) : undefined;
  // Rows tell their type of insurance, unless it is a motor job.
  const job = {type_insure: 'ประกันรถ', ...withoutNulls(row), ...withoutNulls(stored), life_install: cycles};
  if (!cycle) return job;
  const {show_com_total, ...figures} = cycle;
  return {...job, ...withoutNulls(figures), show_price_com_count: show_com_total};
}
