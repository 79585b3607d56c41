import type {ReferralCommissionRow} from '@/core/records/commission';
import type {PolicyFacts} from '@/core/records/policy';
import {color} from '@/core/theme/color';

export const isCarSale = ({type_insure}: Pick<PolicyFacts, 'type_insure'>) => type_insure === 'ประกันรถ';

export const referralRatesText = ({per_invite, per_rank}: ReferralCommissionRow) =>
  `ค่าแนะนำ ${per_invite ?? 0}% + ค่าตำแหน่ง ${per_rank ?? 0}% `;

/**
 * Returns a tag with the week in which a fee is paid and, if `year` is given, its last two digits. Returns `false`
 * without a week.
 */
export function weekTag(week: unknown, year?: unknown) {
  const digits = String(year ?? '').slice(2, 4);
  return !!week && {text: `Week${week}${digits && ` Year${digits}`}`, tint: color.green};
}
