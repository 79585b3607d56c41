import type {RenewalSummary} from '@/core/records/renewal';

/** The percentage of a month's policies that have been renewed, from 0 to 100. */
export function renewedPercent({total_all, total_success}: Partial<RenewalSummary>): number {
  const percent = (100 * Number(total_success)) / Number(total_all);
  return Number.isFinite(percent) ? Math.min(Math.max(percent, 0), 100) : 0;
}
