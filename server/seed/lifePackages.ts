import type {LifePackageSet} from '@/core/records/life';
import {lifeInsurers, logo} from './insurers';

/** Package types with the years that they cover and in which they are paid. */
const kinds = [
  {set_type: 'สะสมทรัพย์', name: 'ออมมั่นคง', type: 'สะสมทรัพย์', coverage_time: 20, pay_time: 10, rate: 0.085},
  {set_type: 'สุขภาพ', name: 'สุขภาพยืนยาว', type: 'ตลอดชีพ', coverage_time: 90, pay_time: 20, rate: 0.032},
  {set_type: 'บำนาญ', name: 'เกษียณสบาย', type: 'บำนาญ', coverage_time: 30, pay_time: 15, rate: 0.064},
  {set_type: 'ชั่วระยะเวลา', name: 'คุ้มครองครอบครัว', type: 'ชั่วระยะเวลา', coverage_time: 10, pay_time: 10, rate: 0.006},
] as const;

export const riders = [
  {name_package: 'ค่ารักษาพยาบาลเหมาจ่าย', short_description: 'วงเงินต่อปี', option: 1_000_000, rate: 0.014},
  {name_package: 'ชดเชยรายวัน', short_description: 'ต่อวัน', option: 1_000, rate: 1.9},
];

export const periods: Record<string, number> = {รายปี: 1, 'ราย 6 เดือน': 2, 'ราย 3 เดือน': 4, รายเดือน: 12};

/** Yearly premium of a cover: it grows with the age, and men pay a little more. */
export const premiumOf = (amount: number, rate: number, age: number, sex: unknown) =>
  Math.round(amount * rate * (1 + Math.max(0, age - 20) * 0.015) * (sex === 'M' ? 1.06 : 1));

export const kindOf = (setName: unknown) => kinds.find(({name}) => String(setName).startsWith(name)) ?? kinds[0];

export const lifePackages: readonly LifePackageSet[] = lifeInsurers.flatMap(({name: company}, at) =>
  kinds.map(({set_type, name, type, coverage_time, pay_time, rate}, index) => {
    const sum_insured = index === 3 ? 0 : 300_000 + at * 100_000;
    const cover = {company, logo_path: logo(company)};
    return {
      set_package_name: `${name} ${at + 1}`,
      set_type,
      main: {
        ...cover,
        name_package: `${name} ${coverage_time}/${pay_time}`,
        type,
        coverage_time,
        pay_type: '',
        pay_time,
        sum_insured,
        minimum_sum_insured: 200_000,
        maximum_sum_insured: 5_000_000,
        tax_allowance: 'yes',
        maturity_benefit: index === 3 ? 0 : sum_insured,
      },
      additional: set_type === 'สุขภาพ' ? riders.map((rider) => ({...cover, ...rider})) : [],
      min_age: 15,
      max_age: 65,
      total_premium: premiumOf(sum_insured, rate, 30, 'F'),
      total_premium_with_discount: 0,
      detail: [`คุ้มครอง ${coverage_time} ปี`, `ชำระเบี้ย ${pay_time} ปี`, 'ลดหย่อนภาษีได้'],
      remark: ['เป็นไปตามเงื่อนไขของบริษัทประกัน'],
      period: Object.keys(periods),
      count: 40 - at * 9 - index * 2,
    };
  }),
);
