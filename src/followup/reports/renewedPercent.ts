import type {RenewalSummary} from '@/core/records/renewal';

/** How many in a hundred of a month's policies are renewed. */
export function renewedPercent({total_all, total_success}: Partial<RenewalSummary>): number {
  const percent = (100 * Number(total_success)) / Number(total_all);
  return Number.isFinite(percent) ? Math.min(Math.max(percent, 0), 100) : 0;
}
