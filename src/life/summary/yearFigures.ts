import {moneyText} from '@/core/lib/text/formats';
import type {LifeSummary} from '@/core/records/life';
import type {AgeRange} from './ageSlider';

/** The insured's ages in the first and the last policy year. */
export const agesOf = ({table}: Pick<LifeSummary, 'table'>): AgeRange => ({min: table[0].age, max: table.at(-1)!.age});

/** What a policy year costs and gives. */
export type YearFigures = ReturnType<typeof yearFigures>;

const percent = (part: number, whole: number) => (whole ? Math.round((100 * part) / whole) : 0);

/** The figures of the year in which the insured has that age. Members pay less. */
export function yearFigures({table, additional}: LifeSummary, age: number, isMember: boolean) {
  const year = table.findLast((row) => row.age <= age) ?? table[0];
  const {total_premium: all_premium, total_payback: all_payback} = table.at(-1)!;

  const discount = year.discount_amount ?? 0;

  let [add_premium, riderDiscount] = [0, 0];
  for (const row of (additional ?? []).flatMap((rider) => rider.table ?? [])) {
    if (row.age !== year.age) continue;
    add_premium += row.premium;
    if (isMember) riderDiscount += (row.premium * (row.percent_discount ?? 0)) / 100;
  }
  return {
    age,
    sumYear: age - table[0].age + 1,
    premium: year.premium,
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
    total_discount: discount + riderDiscount,
    total_after_discount: (year.premium_with_discount ?? year.premium - discount) + add_premium - riderDiscount,
  };
}

/** A child's years have another word. */
export const ageUnit = (age: number) => (age > 12 ? 'ปี' : 'ขวบ');

/** The key facts of the main plan, each with its caption. */
export function planFacts({age, main, table}: LifeSummary): readonly [caption: string, fact: string][] {
  const {type, coverage_time, pay_type, pay_time, sum_insured} = main;
  const isUntil = pay_type === 'until';
  const lastPaidAge = Number(pay_time) + (isUntil ? 0 : age - 1);
  return [
    ['ชำระเบี้ยประกันถึงอายุ', `${lastPaidAge} ${ageUnit(agesOf({table}).max)}`],
    ['ระยะเวลาชำระเบี้ย', `${isUntil ? 'ถึง ' : ''}${pay_time} ปี`],
    ['ระยะเวลาคุ้มครอง', `${type === 'ชั่วระยะเวลา' ? '' : 'ถึง '}${coverage_time} ปี`],
    ['ทุนประกัน', `${moneyText(sum_insured)} บาท`],
  ];
}
