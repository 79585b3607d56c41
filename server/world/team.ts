import type {SalesJobRow} from '@/core/records/team';
import {day} from '../clock';
import {baht} from './money';

/** A user who was recruited by another user. */
export interface Member {
  cuscode: string;
  name: string;
  tel: string;
  rank: number;
  /** Code of the user who recruited the member. */
  adviser: string;
  /** Sales of the last three months, in baht. */
  sale: number;
  profile_img?: string;
}

/** Returns everyone whom a user has recruited, directly or through other members. */
export const directAndIndirectRecruits = (members: readonly Member[], cuscode: string): Member[] =>
  members
    .filter(({adviser}) => adviser === cuscode)
    .flatMap((member) => [member, ...directAndIndirectRecruits(members, member.cuscode)]);

/** Percentages that a user earns on sales of their team: for recruiting the seller, and for the user's own rank. */
const rates = {per_invite: 3, per_rank: 2} satisfies Partial<SalesJobRow>;

/**
 * Returns sample sales of a member, each as a share of the member's `sale`. With `hasReturned`, one of them is a
 * returned policy, whose share is negative.
 */
const sampleSales = (hasReturned: boolean) => [
  {days: 3, type_insure: 'ประกันการเดินทาง', share: 0.1},
  {days: 9, type_insure: 'ประกันรถ', share: hasReturned ? 0.5 : 0.2},
  {days: 14, type_insure: 'ประกันรถ', share: hasReturned ? -0.1 : 0.2},
  {days: 41, type_insure: 'ประกันบ้าน', share: 0.3, isGovernmentOfficer: 1},
  {days: 66, type_insure: 'ประกันชีวิต', share: 0.2, ending: '/2'},
  {days: 128, type_insure: 'ประกันรถ', share: 0.45},
  {days: 250, type_insure: 'ประกันสุขภาพ', share: 0.25},
];

export const jobsOfMember = ({cuscode, sale}: Member) =>
  (sale > 0 ? sampleSales(Number(cuscode.slice(-2)) % 9 === 5) : []).map(
    ({days, type_insure, share, isGovernmentOfficer = 0, ending = ''}, index) => {
      const date = day(-days);
      const total = baht(sale * share);
      return {
        quo_num: `KV${date.slice(2, 4)}${date.slice(5, 7)}-${cuscode.slice(-4)}${index}${ending}`,
        type_insure,
        date_add: `${date} 10:30:00`,
        total,
        isGovernmentOfficer,
        ...rates,
        com_rank: baht((total * (rates.per_invite + rates.per_rank)) / 100),
      } satisfies SalesJobRow;
    },
  );
