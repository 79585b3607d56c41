import type {RenewalSummary} from '@/core/records/renewal';

/** Returns the percentage of renewed policies, from 0 to 100. Returns 0 if there are no policies or no figures. */
export function renewedPercent({total_all, total_success}: Partial<RenewalSummary>): number {
  const percent = (100 * Number(total_success)) / Number(total_all);
  return Number.isFinite(percent) ? Math.min(Math.max(percent, 0), 100) : 0;
}
