import type {PriceCheckAnswer, PriceCheckRequest} from '@/core/records/priceCheck';
import {ago, day, now} from '../clock';
import {insurerOf, logo} from '../seed/insurers';
import {compulsoryPrice} from '../seed/motorOptions';
import type {Paper} from './document';
import {WEB} from './files';
import {money} from './money';
import {motorPlans} from './motorPrices';
import {soldCovers} from './plans';

/** A request to the broker's staff to ask insurers for a price. */
export interface PriceCheck {
  order_run: string;
  cuscode: string;
  flow: 'CODE' | 'NEW';
  /** The insurers to ask, each with the requested class of cover. */
  insurers: {company: string; type_ins: string}[];
  brand: string;
  model: string;
  number_car: string;
  nocar: string;
  name: string;
  sentAt: string;
  /** Time at which the insurers answer. If it isn't set, they only answer after a reminder. */
  answered?: string;
  /** The insurers' reason for not insuring the car. */
  refusal?: string;
  /** Date of the last reminder to the insurers. */
  chased?: string;
}

/** Returns the time at which the insurers answer, two minutes from now. */
const soon = () => ago(-2).toISOString();

const statusOf = ({answered, refusal}: PriceCheck) => {
  if (!answered || Date.parse(answered) > now().getTime()) return 'wait';
  return refusal ? 'reject' : 'active-code';
};

/** Reminds the insurers to answer a price check. They do so within two minutes. */
export function remindInsurers(check: PriceCheck) {
  check.chased = day();
  check.answered ??= soon();
}

export const checkRow = (check: PriceCheck): PriceCheckRequest => ({
  order_run: check.order_run,
  company: check.insurers.map(({company}) => company).join(', '),
  number_car: check.number_car,
  name: check.name,
  datekey: day(0, new Date(check.sentAt)),
  status: statusOf(check),
  todayClick: check.chased === day(),
});

/** Returns the document in which an insurer states its price. */
export const answerPaper = ({company, price_inc, tunprakan, type_ins, name, ...car}: PriceCheckAnswer): Paper => ({
  title: 'หนังสือเสนอราคาเบี้ยประกัน',
  subtitle: String(company),
  facts: [
    ['ชื่อผู้เอาประกัน', name ?? ''],
    ['รถยนต์', [car.brand, car.model, car.yearcar].filter(Boolean).join(' ')],
    ['ประเภท', String(type_ins)],
    ['ทุนประกัน', `${money(tunprakan)} บาท`],
    ['เบี้ยประกัน', `${money(price_inc)} บาท`],
  ],
  notes: ['ราคานี้ยืนราคา 15 วัน'],
});

/** Returns the answer of each insurer, or an empty list while the answers are pending. */
export function receivedInsurerResponses(check: PriceCheck): PriceCheckAnswer[] {
  if (statusOf(check) === 'wait') return [];
  return check.insurers.map(({company, type_ins}, index): PriceCheckAnswer => {
    const [, type, repair_type] = type_ins.split(' ');
    const plans = motorPlans({type, repair_type, idcar: check.nocar, assured_insurance_capital1: 400_000});
    const {data} = plans.find(({company_name}) => company_name === insurerOf(company).name)!;
    return {
      ...checkRow(check),
      company,
      company_url: logo(company),
      brand: check.brand,
      brand_url: logo(check.brand),
      model: check.model,
      submodel: '1.5 S AT',
      yearcar: String(now().getFullYear() - 3),
      nocar: check.nocar,
      price_inc: String(data.amount_inc),
      amount_prb: compulsoryPrice(check.nocar),
      prb: 'yes',
      tunprakan: data.assured_insurance_capital1,
      deduct: '-',
      ...soldCovers(data),
      type_ins,
      type,
      comment: check.refusal ?? 'ราคานี้ยืนราคา 15 วัน กรุณาแนบรูปถ่ายรถรอบคัน 4 ด้านเมื่อแจ้งงาน',
      files: check.refusal ? [] : [`${WEB}/answers/${check.order_run}/${index}.pdf`],
    };
  });
}

const seed = (
  serial: number,
  cuscode: string,
  flow: PriceCheck['flow'],
  minutes: number,
  overrides: Partial<PriceCheck> = {},
) => {
  const sentAt = ago(minutes).toISOString();
  return {
    order_run: `${flow}${String(serial).padStart(5, '0')}`,
    cuscode,
    flow,
    insurers: [{company: 'สยามมั่นคงประกันภัย', type_ins: 'ชั้น 1 ซ่อมอู่'}],
    brand: 'SIAMA',
    model: 'ARUNA',
    number_car: ['3ขค5678-กรุงเทพมหานคร', '5กท9012-ชลบุรี', '8กร2468-เชียงใหม่'][serial % 3],
    nocar: '110',
    name: 'ประเสริฐ คงมั่น',
    sentAt,
    answered: sentAt,
    ...overrides,
  } satisfies PriceCheck;
};

const waiting = {answered: undefined};
const DAY = 24 * 60;

export const seedPriceChecks = (): PriceCheck[] => [
  seed(2, 'KV10001', 'CODE', 0, {...waiting, name: 'สมหญิง รักดี'}),
  seed(5, 'KV10001', 'CODE', DAY, {...waiting, name: 'วิชัย พูนผล'}),
  seed(6, 'KV10001', 'CODE', 2 * DAY, {...waiting, chased: day()}),
  seed(1, 'KV10001', 'CODE', 3_000),
  seed(3, 'KV10001', 'CODE', 9_000, {refusal: 'บริษัทไม่รับประกันรถรุ่นนี้'}),
  seed(7, 'KV10001', 'NEW', DAY, waiting),
  seed(4, 'KV10001', 'NEW', 1_500, {
    insurers: [
      {company: 'สยามมั่นคงประกันภัย', type_ins: 'ชั้น 1 ซ่อมอู่'},
      {company: 'ภูผาประกันภัย', type_ins: 'ชั้น 2+ ซ่อมอู่'},
      {company: 'อันดามันประกันภัย', type_ins: 'ชั้น 1 ซ่อมห้าง'},
    ],
  }),
  seed(8, 'KVX30001', 'CODE', 2_000),
  seed(9, 'KVX30001', 'NEW', 1_000),
];

/** Creates a price check from the fields of an uploaded form. */
export function fromForm(flow: PriceCheck['flow'], fields: Record<string, string>): PriceCheck {
  const suffix = flow === 'NEW' ? '_n' : '';
  const insurers = [1, 2, 3, 4]
    .filter((at) => fields[`company${at}${suffix}`])
    .map((at) => ({
      company: fields[`company${at}${suffix}`],
      type_ins: fields[`typeins${at}${suffix}`] ?? 'ชั้น 1 ซ่อมอู่',
    }));
  return {
    order_run: fields.ordernumber_final,
    cuscode: fields.gobalcurrent_cuscode,
    flow,
    insurers,
    brand: fields.brand,
    model: fields.model,
    number_car: `${fields[`idcar${suffix}`]}-${fields[`carprovince${suffix}`]}`,
    nocar: fields.nocar_n ?? '110',
    name: '',
    sentAt: now().toISOString(),
    answered: soon(),
  };
}
