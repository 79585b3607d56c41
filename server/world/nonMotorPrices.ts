import type {ComparedFlow, NonMotorPlan} from '@/core/records/nonMotor';
import type {Covers, PolicyFacts} from '@/core/records/policy';
import {insurersOf} from '../seed/forms/application';
import {insurers, logo} from '../seed/insurers';
import {INCOME} from '../seed/nonMotorLists';
import {yearsOf} from './cover';
import {percentOf} from './job';
import {amountOf, withTax} from './money';

/**
 * The plans of a line of business. Their base premium before taxes is a basic amount, plus a share of the sum insured.
 * The basic amount is per day for travel insurance, and per year for other insurance.
 */
interface Premium {
  basic: number;
  share: number;
  names: readonly string[];
}

const lines: Record<string, Premium> = {
  HOME: {basic: 600, share: 0.0009, names: ['บ้านสบายใจ', 'บ้านสบายใจ พลัส']},
  PA: {basic: 250, share: 0.0016, names: ['อุ่นใจ', 'อุ่นใจ พลัส']},
  HEALTH: {basic: 4_500, share: 0.012, names: ['สุขภาพดี', 'สุขภาพดี เหมาจ่าย']},
  TRANS: {basic: 900, share: 0.002, names: ['ขนส่งมั่นใจ']},
  TRAVEL: {basic: 180, share: 0, names: ['เที่ยวสนุก', 'เที่ยวสนุก พลัส']},
  MISCELL: {basic: 1_500, share: 0, names: ['คุ้มครองรายได้']},
} satisfies Record<ComparedFlow, Premium>;

/** Returns the insurers that sell a line of business: those with an application form of their own, and two others. */
const sellers = (flow: string) => [
  ...insurersOf(flow).map((name, at) => ({name, level: 0.92 + at * 0.03})),
  ...insurers.slice(0, 2),
];

/** Prefixes of the plan codes on which some insurers' application forms depend. `nonMotorPlans` appends a number. */
const ownCodes: Record<string, {plan?: string; coverage?: string}> = {
  'PA เมืองไทยประกันภัย': {plan: 'mti'},
  'HOME ไอโออิ กรุงเทพประกันภัย': {coverage: 'abisme1-'},
};

/** Returns the type of goods that transport insurance covers, or an empty string for other lines of business. */
export const transportGoodsType = (flow: string): string => (flow === 'TRANS' ? 'สินค้าทั่วไป' : '');

/** Number of travellers that a family or a group pays for, regardless of its size. */
const travellers: Record<string, number> = {ครอบครัว: 3, กลุ่ม: 3};

/** Returns the amounts of a plan's covers, calculated from its sum insured. */
export function coversOf(flow: string, sum: number): Covers {
  const name = flow === 'HOME' ? 'damage' : 'protect_';
  return Object.fromEntries(Array.from({length: 18}, (_, at) => [`${name}${at + 1}`, Math.round(sum / (at + 1))]));
}

const insurableAges: Partial<NonMotorPlan['data']> = {min_age: 15, max_age: 65};

/** Covers of the plans for miscellaneous insurance. */
export const incomeCover = [
  {label: 'ชดเชยรายได้ต่อวัน', value: '1,000 บาท'},
  {label: 'จำนวนวันสูงสุด', value: '30 วัน'},
];

/** Returns the plans of a line of business with their prices for the given search criteria, cheapest first. */
export function nonMotorPlans(flow: string, criteria: PolicyFacts): NonMotorPlan[] {
  const {basic, share, names} = lines[flow];
  const capital = amountOf(criteria.assured_insurance_capital1 ?? criteria.tunprakun) || 500_000;
  const persons = travellers[criteria.traveler_type ?? ''] ?? (Number.parseInt(criteria.personal ?? '', 10) || 1);
  const years = flow === 'HOME' ? yearsOf(criteria.waranty) : 1;
  const isForPersons = ['PA', 'HEALTH', 'TRAVEL'].includes(flow) || criteria.type_insure === INCOME;
  // Charges at most 20 days, so that cover for a year costs no more than a long journey.
  const days = flow === 'TRAVEL' ? Math.min(20, Math.max(1, amountOf(criteria.duration))) : 1;
  const age = amountOf(criteria.age) || 30;
  const older = flow === 'HEALTH' ? 1 + Math.max(0, age - 30) * 0.02 : 1;
  return sellers(flow)
    .flatMap(({name, level}, company) => names.map((plan_name, step) => plan(name, level, company, plan_name, step)))
    .sort((one, other) => amountOf(one.data.amount_inc) - amountOf(other.data.amount_inc));

  function plan(name: string, level: number, company: number, plan_name: string, step: number): NonMotorPlan {
    const cover = capital * (1 + step);
    const premium = withTax((basic * days + cover * share) * level * older * (1 + step * 0.4));
    return {
      company_name: name,
      company: name,
      company_logo: logo(name),
      logo_path: logo(name),
      more_detail1: 'สมัครง่าย ไม่ต้องตรวจสุขภาพ',
      more_detail2: '',
      data: {
        no: String(3001 + company * 10 + step),
        plan: `${ownCodes[`${flow} ${name}`]?.plan ?? flow}${step + 1}`,
        plan_name,
        coverage_id:
          step && ownCodes[`${flow} ${name}`]?.coverage
            ? `${ownCodes[`${flow} ${name}`].coverage}${step}`
            : `${flow}-${company + 1}${step + 1}`,
        tunprakun: cover,
        assured_insurance_capital1: cover,
        amount_inc: Math.round(premium) * persons * years,
        discount: 0,
        dis_prb: 0,
        com_sp: percentOf(flow),
        ...(isForPersons && insurableAges),
        special_condition: '',
        material_type: criteria.material_type ?? '',
        groupproduct: transportGoodsType(flow),
        ...coversOf(flow, cover),
        responsibility: flow === 'TRANS' ? '10% ของค่าเสียหาย ขั้นต่ำ 5,000 บาท' : undefined,
        detail: flow === 'MISCELL' ? incomeCover : undefined,
      },
    };
  }
}
