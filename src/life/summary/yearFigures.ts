import {ageUnit} from '@/core/lib/life/ageUnit';
import {baht} from '@/core/lib/payment/figures';
import {bahtText} from '@/core/lib/text/formats';
import type {LifeSummary} from '@/core/records/life';
import type {AgeRange} from './ageSlider';

/** Whole life is covered up to an age, all else for some years. */
const isWholeLife = ({type}: LifeSummary['main']) => type === 'ตลอดชีพ';

/** The insured's ages in the first and the last policy year. */
export const agesOf = ({age, main}: LifeSummary): AgeRange => ({
  min: age,
  max: Number(main.coverage_time) - 1 + (isWholeLife(main) ? 0 : age),
});

/** What a policy year costs and gives. */
export type YearFigures = ReturnType<typeof yearFigures>;

const percent = (part: number, whole: number) => (whole ? Math.round((100 * part) / whole) : 0);

/** The figures of the year in which the insured has that age; those of the year before when the table leaves it out. */
export function yearFigures({age: firstAge, table, additional}: LifeSummary, age: number) {
  const year = table.findLast((row) => row.age <= age) ?? table[0];
  const {total_premium: all_premium, total_payback: all_payback} = table.at(-1)!;
  const premium = baht(year.premium);
  const discount = baht(year.discount_amount);

  let [add_premium, riderDiscount] = [0, 0];
  for (const row of (additional ?? []).flatMap((rider) => rider.table ?? [])) {
    if (row.age !== year.age) continue;
    add_premium += baht(row.premium);
    riderDiscount += (baht(row.premium) * baht(row.percent_discount)) / 100;
  }
  return {
    age,
    sumYear: age - firstAge + 1,
    premium,
    total_premium: year.total_premium,
    all_premium,
    total_payback: year.total_payback,
    all_payback,
    death_case: year.death_benefit ?? 0,
    cash_surrender: year.cash_surrender ?? 0,
    /** Shares of all premiums, in percent. */
    premium_percentage: percent(year.total_premium, all_premium),
    payback_percentage: percent(year.total_payback, all_premium),
    add_premium,
    /** What members are let off, and what is left for them to pay. */
    total_discount: discount + riderDiscount,
    total_after_discount: baht(year.premium_with_discount ?? premium - discount) + add_premium - riderDiscount,
  };
}

/** The key facts of the main plan, each with its caption. */
export function planFacts(summary: LifeSummary): readonly [caption: string, fact: string][] {
  const {coverage_time, pay_type, pay_time, sum_insured} = summary.main;
  const {min, max} = agesOf(summary);
  const isUntil = pay_type === 'until';
  const lastPaidAge = Number(pay_time) + (isUntil ? 0 : min - 1);
  return [
    ['ชำระเบี้ยประกันถึงอายุ', `${lastPaidAge} ${ageUnit(max)}`],
    ['ระยะเวลาชำระเบี้ย', `${isUntil ? 'ถึง ' : ''}${pay_time} ปี`],
    ['ระยะเวลาคุ้มครอง', `${isWholeLife(summary.main) ? 'ถึง ' : ''}${coverage_time} ปี`],
    ['ทุนประกัน', bahtText(sum_insured)],
  ];
}
