import {randomUUID} from 'node:crypto';
import type {MotorCheckItem} from '@/core/records/car';
import type {MoneyValue} from '@/core/records/payment';
import type {CustomizedPriceRequest, DriverAnswers, MotorPlan} from '@/core/records/plan';
import {day} from '../clock';
import {type Insurer, insurerOf, insurers, logo, THANACHART} from '../seed/insurers';
import {compulsoryPrice} from '../seed/motorOptions';
import {fundPart} from './fund';
import {amountOf, baht, withTax} from './money';

/** Base premium of each class of cover before taxes: a basic amount, plus a share of the sum insured. */
const classes: Record<string, {basic: number; share: number}> = {
  '1': {basic: 4_200, share: 0.019},
  '2+': {basic: 4_600, share: 0.011},
  '3+': {basic: 3_900, share: 0.009},
  '2': {basic: 4_100, share: 0.006},
  '3': {basic: 2_100, share: 0},
};

/** The insurer that lets users change the covers of its plans. */
const CUSTOMISED = 'อันดามันประกันภัย';
/** The insurer that pays extra commission on plans from the price list. */
const SPECIAL = 'ภูผาประกันภัย';

const cover = {
  'TPBI/person': [500_000, 1_000_000, 2_000_000],
  'TPBI/Accident': [10_000_000, 20_000_000],
  TPPD: [1_000_000, 2_500_000, 5_000_000],
  MV01: [50_000, 100_000, 200_000],
  MV02: [50_000, 100_000, 200_000],
  MV03: [200_000, 300_000],
  DEDUCTOD: [0],
} as const;

/** Surcharge for the next higher amount of a cover, as a share of the premium. */
const STEP = 0.012;

const choices = Object.fromEntries(
  Object.entries(cover).map(([key, values]) => [
    key,
    values.map((value) => ({label: value.toLocaleString('en'), value: String(value)})),
  ]),
);

/** Returns an insurer's cover amounts, except the sum insured for the car, and its extra commission in per cent. */
export function termsOf(company: unknown) {
  const {name, level} = insurerOf(company);
  return {
    protect1: 500_000 * (level > 1 ? 2 : 1),
    protect2: 10_000_000,
    protect3: 2_500_000,
    protect4: 100_000,
    protect5: 100_000,
    protect6: 300_000,
    com_sp: name === SPECIAL ? 2 : 0,
  } satisfies Partial<MotorPlan['data']>;
}

/** The car and the cover, as far as the prices depend on them. */
type PriceCriteria = Pick<MotorCheckItem, 'type' | 'idcar'> &
  Partial<Pick<MotorCheckItem, 'camera' | 'repair_type' | 'type_page' | 'is_government_officer'>> & {
    assured_insurance_capital1: MoneyValue;
  };

/** Returns the insurers' plans for a car and a class of cover, cheapest first. */
export function motorPlans(criteria: PriceCriteria): MotorPlan[] {
  const {basic, share} = classes[criteria.type] ?? classes['1'];
  const capital = criteria.type === '3' ? 0 : amountOf(criteria.assured_insurance_capital1);
  const camera = criteria.camera === 'yes' ? 0.95 : 1;
  const dealer = criteria.repair_type === 'ซ่อมห้าง' ? 1.18 : 1;
  const offering = criteria.type_page === 'customize' ? insurers.filter(({name}) => name === CUSTOMISED) : insurers;
  return offering
    .map((insurer, index) => plan(insurer, index, withTax((basic + capital * share) * insurer.level * camera * dealer)))
    .sort((one, other) => one.data.amount_inc - other.data.amount_inc)
    .map((each, index): MotorPlan => ({...each, recommend: index === 0}));

  function plan({name, level}: Insurer, index: number, premium: number): MotorPlan {
    const price = Math.round(premium);
    const isOfficer = Boolean(criteria.is_government_officer);
    const amount_inc = isOfficer ? baht(price - fundPart(price)) : price;
    const customised = name === CUSTOMISED;
    const terms = termsOf(name);
    return {
      company_name: name,
      company: name,
      logo_path: logo(name),
      company_logo: logo(name),
      isSpecial: terms.com_sp ? 1 : 0,
      lady_campaign: index === 4,
      warning: index === 5 ? 'ต้องตรวจสภาพรถก่อนเริ่มคุ้มครอง' : '',
      more_detail1: 'บริการช่วยเหลือฉุกเฉิน 24 ชั่วโมง',
      more_detail2: level > 1 ? 'อู่ในเครือทั่วประเทศ' : '',
      customize_kpi: customised,
      customize_thanachart: name === THANACHART,
      planType: customised ? 'customize_kpi' : '',
      plan_uuid: randomUUID(),
      specific_data: {
        'TPBI/person': String(terms.protect1),
        'TPBI/Accident': String(terms.protect2),
        TPPD: String(terms.protect3),
        MV01: String(terms.protect4),
        MV02: String(terms.protect5),
        MV03: String(terms.protect6),
        DEDUCTOD: '0',
      },
      option: choices,
      data: {
        no: String(1001 + index),
        assured_insurance_capital1: capital,
        amount_inc,
        amount_inc_gpf: isOfficer ? price : undefined,
        amount_inc_before_customize: amount_inc,
        original_price: amount_inc,
        amount_prb: compulsoryPrice(criteria.idcar),
        coverage_id: `M${criteria.type ?? ''}-${index + 1}`,
        de_com: '0',
        deduct: '0',
        condition: 'รถใช้งานส่วนบุคคล',
        com_kuv: 18,
        com_ins: 18,
        text_com: terms.com_sp ? `คอมพิเศษ +${terms.com_sp}%` : '',
        color_com: terms.com_sp ? '#F08A24' : '',
        ...terms,
        discount_customize: 0,
        discount: 0,
        dis_prb: 0,
        date_start: day(-60),
        date_end: day(60),
      },
    };
  }
}

export const compulsoryPlans = ({idcar}: Pick<MotorCheckItem, 'idcar'>): MotorPlan[] =>
  insurers
    .filter(({prb}) => prb)
    .map(
      ({name}, index): MotorPlan => ({
        company_name: name,
        company: name,
        logo_path: logo(name),
        company_logo: logo(name),
        data: {no: String(2001 + index), amount_prb: compulsoryPrice(idcar), amount_inc: 0, coverage_id: 'PRB'},
      }),
    );

/** Returns the discount for the answers about the driver, as a share of the premium. */
export const answerDiscount = ({experience = '', mileage = '', marital = '', purpose = ''}: DriverAnswers): number =>
  (String(experience).includes('10') ? 0.03 : 0.01) +
  (amountOf(mileage) > 0 && amountOf(mileage) < 20_000 ? 0.02 : 0) +
  (String(marital).startsWith('สมรส') ? 0.01 : 0) +
  (purpose ? 0.01 : 0);

/** Returns the premium of a customised plan, which depends on the selected covers and the answers about the driver. */
export function customisedPremium(
  {data, specific_data = {}}: MotorPlan,
  {tariffList, nonTariffList}: CustomizedPriceRequest,
): number {
  const steps = Object.entries(tariffList).reduce((sum, [key, value]) => {
    const values: readonly number[] = cover[key as keyof typeof cover] ?? [];
    return sum + values.indexOf(amountOf(value)) - values.indexOf(amountOf(specific_data[key]));
  }, 0);
  const fullPremium = data.amount_inc_before_customize ?? data.amount_inc;
  return baht(fullPremium * (1 - answerDiscount(nonTariffList) + steps * STEP));
}
