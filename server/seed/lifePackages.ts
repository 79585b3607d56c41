import type {LifeCover, LifeInsurer, LifePackageSet, LifeSummary} from '@/core/records/life';
import {lifeInsurers, logo} from './insurers';

/**
 * The kinds of main plans. `rate` is the basic yearly premium for each baht insured. Premiums are paid for `pay_time`
 * years, and cover lasts for `coverage_time` years. Whole life cover ends at the age `coverage_time` instead.
 */
const kinds = {
  saving: {set_type: 'สะสมทรัพย์', plan: 'ทวีทรัพย์', type: 'สะสมทรัพย์', coverage_time: 20, pay_time: 10, rate: 0.085},
  health: {set_type: 'สุขภาพ', plan: 'ตลอดชีพ', type: 'ตลอดชีพ', coverage_time: 90, pay_time: 20, rate: 0.032},
  pension: {set_type: 'บำนาญ', plan: 'บำนาญมั่นใจ', type: 'บำนาญ', coverage_time: 30, pay_time: 15, rate: 0.064},
  term: {set_type: 'ชั่วระยะเวลา', plan: 'ชั่วระยะเวลา', type: 'ชั่วระยะเวลา', coverage_time: 10, pay_time: 10, rate: 0.006},
} as const;

const rider = (name_package: string, short_description: string, option: number, rate: number) =>
  ({name_package, short_description, option, rate}) satisfies LifeCover & {rate: number};
const lumpSum = rider('ค่ารักษาพยาบาลเหมาจ่าย', 'วงเงินต่อปี', 1_000_000, 0.014);
const daily = rider('ชดเชยรายวัน', 'ต่อวัน', 1_000, 1.9);
const illness = rider('โรคร้ายแรง 50 โรค ทั้งระยะเริ่มต้นและระยะรุนแรง', 'รับเงินก้อน', 500_000, 0.006);
const accident = rider('อุบัติเหตุและทุพพลภาพ', 'กรณีเสียชีวิตจากอุบัติเหตุ', 500_000, 0.0015);
const payer = rider('ยกเว้นเบี้ยเมื่อผู้ชำระเบี้ยเสียชีวิต', 'เบี้ยที่ได้รับยกเว้นต่อปี', 30_000, 0.03);
export const riders = [lumpSum, daily, illness, accident, payer];

export const periods: Record<string, number> = {รายปี: 1, 'ราย 6 เดือน': 2, 'ราย 3 เดือน': 4, รายเดือน: 12};

/** Returns the yearly premium of a cover. It rises with age from 21 on, and is slightly higher for men. */
export const premiumOf = (amount: number, rate: number, age: number, sex: unknown) =>
  Math.round(amount * rate * (1 + Math.max(0, age - 20) * 0.015) * (sex === 'M' ? 1.06 : 1));

interface Sketch {
  kind: keyof typeof kinds;
  name: string;
  /** Sum insured. Without it, the buyer chooses the sum. */
  sum?: number;
  ages: [youngest: number, oldest: number];
  riders?: readonly ReturnType<typeof rider>[];
  sold: number;
  /** Age until which premiums are paid. Overrides the number of years (`pay_time`) in `kinds`. */
  until?: number;
  /** Discounts for members, in per cent: the first on the main plan, the others on the riders. */
  discounts?: readonly number[];
}

/** The packages of each insurer, in the order of `lifeInsurers`. */
const sketches: readonly (readonly Sketch[])[] = [
  [
    {kind: 'saving', name: 'ออมมั่นคง รับเงินคืนทุก 2 ปี', sum: 300_000, ages: [15, 65], sold: 128, discounts: [5]},
    {
      kind: 'health',
      name: 'สุขภาพยืนยาว เหมาจ่ายทั้งผู้ป่วยในและผู้ป่วยนอก พร้อมชดเชยรายได้',
      sum: 200_000,
      ages: [15, 60],
      riders: [lumpSum, daily, illness],
      sold: 214,
      discounts: [10, 0, 5],
    },
    {kind: 'pension', name: 'เกษียณสบาย 60', sum: 500_000, ages: [30, 55], sold: 41},
    {kind: 'term', name: 'คุ้มครองครอบครัว', ages: [20, 60], sold: 97},
    {kind: 'saving', name: 'ออมเพื่อลูกรัก', sum: 200_000, ages: [1, 12], riders: [payer], sold: 63},
  ],
  [
    {kind: 'saving', name: 'ทรัพย์งอกเงย', sum: 400_000, ages: [15, 60], riders: [accident], sold: 35},
    {
      kind: 'health',
      name: 'แข็งแรงทุกวัน',
      sum: 150_000,
      ages: [15, 65],
      riders: [lumpSum],
      sold: 152,
      discounts: [10, 10],
    },
    {kind: 'health', name: 'หนูน้อยสุขภาพดี', sum: 100_000, ages: [1, 12], riders: [lumpSum, payer], sold: 88},
    {kind: 'pension', name: 'บำนาญเลือกได้', ages: [25, 55], sold: 19},
    {kind: 'term', name: 'อุ่นใจ 10 ปี', sum: 1_000_000, ages: [20, 55], riders: [accident], sold: 27},
  ],
  [
    {kind: 'saving', name: 'ออมสั้น คุ้มครองยาว', ages: [15, 70], sold: 52},
    {kind: 'health', name: 'ห่วงใยวัยทำงาน', sum: 300_000, ages: [20, 55], riders: [daily, illness], sold: 73, until: 60},
    {kind: 'term', name: 'หลักประกันสินเชื่อบ้าน', ages: [20, 65], riders: [accident], sold: 12},
  ],
  [{kind: 'pension', name: 'สุขใจหลังเกษียณ', sum: 600_000, ages: [35, 60], sold: 8}],
  [{kind: 'health', name: 'เบาใจ ไม่ต้องสำรองจ่าย', sum: 100_000, ages: [15, 50], riders: [lumpSum], sold: 5}],
  [{kind: 'saving', name: 'เก็บวันละนิด', sum: 100_000, ages: [15, 60], sold: 3}],
];

/** Insurers of the packages. The last insurer is inactive, so users can't select it. */
export const packageInsurers = lifeInsurers.map(
  ({name}, at): LifeInsurer => ({
    company: name,
    logo_path: logo(name),
    status: at === lifeInsurers.length - 1 ? 'inactive' : 'active',
  }),
);

const sketchOf = (setName: unknown) => sketches.flat().find(({name}) => name === setName);

/** Returns the entry of `kinds` for a package's main plan. Plans outside packages use the entry for savings plans. */
export const kindOf = (setName: unknown) => kinds[sketchOf(setName)?.kind ?? 'saving'];

export const memberDiscounts = (setName: unknown) => sketchOf(setName)?.discounts ?? [];

/** Returns a package of an insurer, with its lowest premium. */
function packageOf({company, logo_path}: LifeInsurer, sketch: Sketch): LifePackageSet {
  const {kind, name, sum = 0, ages, riders: added, sold, until, discounts = []} = sketch;
  const [min_age, max_age] = ages;
  const {set_type, plan, type, coverage_time, rate, pay_time: years} = kinds[kind];
  const pay_time = until ?? years;
  const premiums = [{option: sum, rate}, ...(added ?? [])].map((cover) =>
    premiumOf(cover.option, cover.rate, min_age, 'F'),
  );
  const total_premium = premiums.reduce((total, premium) => total + premium, 0);
  const discount = discounts.reduce((total, percent, index) => total + (premiums[index] * percent) / 100, 0);
  const main: LifeSummary['main'] = {
    company,
    logo_path,
    name_package: `${plan} ${coverage_time}/${pay_time}`,
    type,
    coverage_time,
    pay_type: until ? 'until' : '',
    pay_time,
    sum_insured: sum,
    minimum_sum_insured: 200_000,
    maximum_sum_insured: 5_000_000,
    tax_allowance: 'yes',
    maturity_benefit: kind === 'term' ? 0 : sum,
  };
  return {
    set_package_name: name,
    set_type,
    main,
    additional: added?.map((cover): LifeCover => ({company, logo_path, ...cover})),
    min_age,
    max_age,
    total_premium: sum && total_premium,
    total_premium_with_discount: sum && discount && Math.round(total_premium - discount),
    detail: [
      type === 'ตลอดชีพ' ? `คุ้มครองถึงอายุ ${coverage_time} ปี` : `คุ้มครอง ${coverage_time} ปี`,
      until ? `ชำระเบี้ยถึงอายุ ${until} ปี` : `ชำระเบี้ย ${years} ปี`,
      ...(added ?? []).map(
        ({name_package, short_description, option}) =>
          `${name_package} ${short_description} ${option.toLocaleString('en')} บาท`,
      ),
      'นำเบี้ยประกันไปลดหย่อนภาษีได้ตามเงื่อนไขของกรมสรรพากร',
    ],
    remark: ['เป็นไปตามเงื่อนไขของบริษัทประกัน', 'ผู้ซื้อควรทำความเข้าใจรายละเอียดความคุ้มครองก่อนตัดสินใจ'],
    period: Object.keys(periods),
    count: sold,
  };
}

export const lifePackages: readonly LifePackageSet[] = packageInsurers.flatMap((insurer, at) =>
  sketches[at].map((sketch) => packageOf(insurer, sketch)),
);
