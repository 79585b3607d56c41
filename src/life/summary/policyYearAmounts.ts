import {ageUnit} from '@/core/lib/life/ageUnit';
import {parseBaht} from '@/core/lib/payment/figures';
import {bahtText} from '@/core/lib/text/formats';
import type {LifeSummary} from '@/core/records/life';
import type {AgeRange} from './ageSlider';

/** Whether a plan covers the whole life. `coverage_time` is then an age instead of a number of years. */
const isWholeLife = ({type}: LifeSummary['main']) => type === 'ตลอดชีพ';

/** Returns the insured's ages in the first and the last policy year. */
export const getCoveredAgeRange = ({age, main}: LifeSummary): AgeRange => ({
  min: age,
  max: Number(main.coverage_time) - 1 + (isWholeLife(main) ? 0 : age),
});

/** The costs and benefits of a policy year. */
export type YearFigures = ReturnType<typeof policyYearAmounts>;

const percent = (part: number, whole: number) => (whole ? Math.round((100 * part) / whole) : 0);

/** Adds up the riders' premiums and discounts for the policy year in which the insured is `age` years old. */
function riderFigures(riders: LifeSummary['additional'] | null, age: number) {
  const rows = (riders ?? []).flatMap((rider) => rider.table ?? []).filter((row) => row.age === age);
  return {
    premium: rows.reduce((sum, row) => sum + parseBaht(row.premium), 0),
    discount: rows.reduce((sum, row) => sum + (parseBaht(row.premium) * parseBaht(row.percent_discount)) / 100, 0),
  };
}

/**
 * Returns the figures of the policy year in which the insured is `age` years old. If that year isn't in the table, uses
 * the last one before it.
 */
export function policyYearAmounts({age: firstAge, table, additional}: LifeSummary, age: number) {
  const year = table.findLast((row) => row.age <= age) ?? table[0];
  const {total_premium: all_premium, total_payback: all_payback} = table.at(-1)!;
  const premium = parseBaht(year.premium);
  const discount = parseBaht(year.discount_amount);
  const riders = riderFigures(additional, year.age);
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
    /**
     * Premiums (`premium_percentage`) and cash-backs (`payback_percentage`) up to this year, in percent of all
     * premiums.
     */
    premium_percentage: percent(year.total_premium, all_premium),
    payback_percentage: percent(year.total_payback, all_premium),
    add_premium: riders.premium,
    /** The discount for members (`total_discount`), and the price with this discount (`total_after_discount`). */
    total_discount: discount + riders.discount,
    total_after_discount:
      parseBaht(year.premium_with_discount ?? premium - discount) + riders.premium - riders.discount,
  };
}

/** Returns the key facts of the main plan, each with its caption. */
export function planFacts(summary: LifeSummary): readonly [caption: string, fact: string][] {
  const {coverage_time, pay_type, pay_time, sum_insured} = summary.main;
  const {min, max} = getCoveredAgeRange(summary);
  const isUntil = pay_type === 'until';
  const lastPaidAge = Number(pay_time) + (isUntil ? 0 : min - 1);
  return [
    ['ชำระเบี้ยประกันถึงอายุ', `${lastPaidAge} ${ageUnit(max)}`],
    ['ระยะเวลาชำระเบี้ย', `${isUntil ? 'ถึง ' : ''}${pay_time} ปี`],
    ['ระยะเวลาคุ้มครอง', `${isWholeLife(summary.main) ? 'ถึง ' : ''}${coverage_time} ปี`],
    ['ทุนประกัน', bahtText(sum_insured)],
  ];
}
