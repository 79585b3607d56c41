import type {
  LifeCover,
  LifeSummary,
  LifeSummaryRequest,
  LifeSummaryRiderRow,
  LifeSummaryYearRow,
} from '@/core/records/life';
import {kindOf} from '../seed/lifePackages';
import {lifePremium} from './lifePremium';
import {amountOf} from './money';

/** Payouts of a plan in addition to its cover, as shares of the sum insured. */
interface Returns {
  /** Regular payout while the policy runs. `every` is the number of years between two payouts. */
  bonus?: {share: number; every: number};
  /** Yearly payout after the last premium. */
  pension?: number;
  /** Payout at the end of the policy. */
  maturity?: number;
  detail: readonly string[];
}

const returns: Record<string, Returns> = {
  สะสมทรัพย์: {
    bonus: {share: 0.03, every: 2},
    maturity: 1.05,
    detail: ['รับเงินคืน 3% ของทุนประกัน ทุก 2 ปีกรมธรรม์', 'รับเงินก้อน 105% ของทุนประกัน เมื่อครบกำหนดสัญญา'],
  },
  บำนาญ: {
    pension: 0.1,
    detail: ['รับเงินบำนาญ 10% ของทุนประกันทุกปี หลังชำระเบี้ยครบ', 'ผู้รับประโยชน์ได้รับเบี้ยที่ชำระแล้วคืน หากเสียชีวิตก่อนรับบำนาญ'],
  },
  ตลอดชีพ: {maturity: 1, detail: ['คุ้มครองชีวิตตลอดอายุสัญญา', 'รับเงินก้อนเท่ากับทุนประกัน เมื่อสัญญาครบกำหนด']},
};

/**
 * Returns the share of the paid premiums that customers get back if they cancel the policy in the given year, before
 * `lifeSummary` deducts the pensions that they have already received.
 */
const surrenderShare = (year: number) => (year < 2 ? 0 : Math.min(0.95, 0.35 + year * 0.035));

const grouped = (amount: number) => amount.toLocaleString('en');

/** Covers of riders as shares of their sum insured, keyed by a word in the name of the rider. */
const coverages: Record<string, readonly [coverage: string, share: number][]> = {
  ค่ารักษา: [
    ['ผลประโยชน์สูงสุดต่อปีกรมธรรม์', 1],
    ['ค่าห้อง ค่าอาหาร และค่าบริการพยาบาลต่อวัน', 0.004],
    ['ค่ารักษาพยาบาลผู้ป่วยนอกกรณีอุบัติเหตุ ภายใน 24 ชั่วโมง', 0.02],
  ],
  ชดเชย: [
    ['ค่าชดเชยรายวันกรณีพักรักษาตัวในโรงพยาบาล (สูงสุด 365 วันต่อครั้ง)', 1],
    ['ค่าชดเชยรายวันกรณีพักรักษาตัวในห้องผู้ป่วยหนัก (สูงสุด 15 วันต่อครั้ง)', 2],
  ],
  โรคร้ายแรง: [
    ['โรคร้ายแรงระยะเริ่มต้น', 0.25],
    ['โรคร้ายแรงระยะรุนแรง', 1],
  ],
  อุบัติเหตุ: [
    ['เสียชีวิตหรือทุพพลภาพถาวรสิ้นเชิงจากอุบัติเหตุ', 1],
    ['เสียชีวิตจากอุบัติเหตุสาธารณะ', 2],
  ],
};

const coverageOf = ({name_package = '', option}: LifeCover) => {
  const keyword = Object.keys(coverages).find((word) => name_package.includes(word));
  const rows = keyword ? coverages[keyword] : [[name_package, 1] as const];
  return rows.map(([coverage, share]) => ({coverage, value: grouped(amountOf(option) * share)}));
};

/** Returns the member discount on the premium of a cover, in per cent. */
const discountOf = ({premium = 0, premium_after_discount = premium}: LifeCover) =>
  premium ? Math.round(100 * (1 - premium_after_discount / premium)) : 0;

/** Returns what a package costs and pays out, year by year. */
export function lifeSummary(choice: LifeSummaryRequest): LifeSummary {
  const {age, set_package_name, additional: riders} = choice;
  const plan: LifeSummary['main'] = {...kindOf(set_package_name), ...choice.main};
  const {type} = plan;
  const [coverage_time, pay_time, sum] = [plan.coverage_time, plan.pay_time, plan.sum_insured].map(amountOf);
  const years = type === 'ตลอดชีพ' ? coverage_time - age : coverage_time;
  const payYears = plan.pay_type === 'until' ? pay_time - age : pay_time;

  const quotes = Array.from({length: years}, (_, year) => lifePremium({...choice, age: age + year}));
  const {premium} = quotes[0].main;
  const discount = Math.round((premium * discountOf(choice.main)) / 100);
  const {
    bonus,
    pension = 0,
    maturity = 0,
    detail = ['คุ้มครองชีวิตตลอดระยะเวลาที่เลือก เบี้ยคงที่ตลอดสัญญา'],
  } = returns[type] ?? {};

  let total_premium = 0;
  let total_payback = 0;
  const table = quotes.map(({age: then}, index): LifeSummaryYearRow => {
    const year = index + 1;
    const isPaid = year <= payYears;
    const isLast = year === years;
    const share =
      (bonus && !isLast && year % bonus.every === 0 ? bonus.share : 0) +
      (isPaid ? 0 : pension) +
      (isLast ? maturity : 0);
    const payback = Math.round(sum * share);
    total_premium += isPaid ? premium : 0;
    total_payback += payback;
    return {
      age: then,
      premium: isPaid ? premium : 0,
      total_premium,
      payback,
      total_payback,
      death_benefit: pension && !isPaid ? Math.max(0, total_premium - total_payback) : Math.max(sum, total_premium),
      cash_surrender: returns[type]
        ? Math.max(0, Math.round(total_premium * surrenderShare(year)) - (pension ? total_payback : 0))
        : 0,
      discount_amount: isPaid ? discount : 0,
      premium_with_discount: isPaid ? premium - discount : 0,
    };
  });

  return {
    age,
    main: {
      ...plan,
      premium,
      maturity_benefit: pension ? grouped(sum * pension) : '0',
      tax_allowance: coverage_time >= 10 ? 'yes' : 'no',
      ishave_payback: total_payback ? 'yes' : 'no',
      detail,
    },
    table,
    // The premiums of riders are paid as long as the policy runs, and depend on the age in each year.
    additional: riders.map((rider, at): LifeSummary['additional'][number] => ({
      ...rider,
      premium: quotes[0].additional[at].premium,
      coverage: coverageOf(rider),
      table: quotes.map(
        ({age: then, additional}): LifeSummaryRiderRow => ({
          age: then,
          premium: additional[at].premium,
          percent_discount: discountOf(rider),
        }),
      ),
    })),
  };
}
