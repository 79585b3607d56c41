import {getFlow} from '@/core/lib/jobs/flows';
import {percentageOf} from '@/core/lib/payment/figures';
import {ago, day, stamp} from '../clock';
import type {Account} from '../world/account';
import {assignFields} from '../world/assignFields';
import {type Installment, monthsLater, spread} from '../world/installments';
import {choosePlan, type Job, type Plan} from '../world/job';
import {paper} from '../world/jobView';
import {amountOf, money} from '../world/money';
import {motorPlans} from '../world/motorPrices';
import {toPlan} from '../world/plans';
import {stages} from '../world/progress';
import {brands, usageOf} from './cars';
import {holder} from './customers';
import {insurersOf} from './forms/application';
import {openDay} from './holidays';
import {insurers, lifeInsurers, logo} from './insurers';
import {installmentCost} from './motorOptions';
import {sampleFilesByUploadField} from './submitted';

interface ContractSketch {
  /** Total number of instalments, how many are paid, and for how many the payment slip is still being checked. */
  pays: [count: number, paid: number, sent?: number];
  /**
   * Days until the next instalment is due, negative if it is overdue. By default, the first instalment is due on the
   * date of the quotation.
   */
  due?: number;
  /** Values to set in every instalment. */
  terms?: Partial<Installment>;
  /** Number of pages of the signed contract that the office has received. */
  signed?: number;
  byCard?: boolean;
}

function payByInstalments(job: Job, {pays, due, terms, signed = 0, byCard}: ContractSketch) {
  const [count, paid, sent = 0] = pays;
  const rows = spread(amountOf(job.amount_inc_prb), count, job.datestart);
  for (const row of rows) {
    if (due !== undefined) row.date = monthsLater(day(due), row.index - 1 - paid - sent);
    Object.assign(row, terms);
    if (row.index > paid + sent) continue;
    const isChecked = row.index <= paid;
    assignFields(row, {
      status: isChecked ? 'success' : 'verify',
      date_pay: isChecked ? `${row.date} 10:15:00` : stamp(ago(90)),
      bill_url: paper('slip', job, 'png'),
      // The latest checked payment has no receipt yet.
      bill_slip: row.index < paid ? paper('receipt', job) : '',
    });
  }
  assignFields(job, {
    installments: rows,
    chanel_main: 'ผ่อนชำระ',
    chanel: byCard ? 'ผ่อนบัตร' : 'ผ่อนโอน',
    type_pay: count,
    discom: job.flow === 'AUTO' ? percentageOf(amountOf(job.amount), installmentCost[count]) : 0,
  });
  for (const page of (['con_ins', 'con_ins2', 'con_ins3'] as const).slice(0, signed))
    job[page] = paper('contract', job, 'png');
}

const reached = (count: number, days: number) =>
  stages.slice(0, count).map((title, index) => ({title, description: stamp(ago((days - index) * 1_440 + 90))}));

const plates = [
  '1กข1234',
  '3ขค5678',
  '5กท9012',
  '2ฒภ3456',
  'กจ789',
  '8กร2468',
  'ขบ1357',
  '6กผ8642',
  '4ขน975',
  'งง2525',
];

interface Sketch extends Partial<ContractSketch> {
  /** Age of the quotation in days. */
  days: number;
  status?: string;
  /** Number of stages that the submitted job has reached. Without it, the job is still in the waiting list. */
  steps?: number;
  /** Number of plans in a motor quotation, 1 by default. */
  plans?: number;
  /** Insurer of the chosen plan. */
  company?: string;
  /** Premium in baht. Not used for motor insurance. */
  premium?: number;
  /**
   * A unique number that determines customer, car and insurer. By default, these depend on the order of the jobs. Set
   * `sample` for new jobs, so that the existing ones don't change.
   */
  sample?: number;
  overrides?: Partial<Job>;
}

const trip = (days: number): Partial<Job> => ({
  travel_type: 'ต่างประเทศ',
  detail_type: 'รายเที่ยว',
  departure: 'ประเทศไทย',
  destination: 'ญี่ปุ่น',
  start_date: day(7 - days),
  end_date: day(14 - days),
  date_exp: day(14 - days),
});

/** Cover amounts for non-motor insurance. Home insurance uses the keys that start with `damage`. */
const covers = Object.fromEntries(
  ['protect_', 'damage'].flatMap((key) =>
    Array.from({length: 18}, (_, i) => [`${key}${i + 1}`, money(5_000 * (18 - i))]),
  ),
);

/** Creates the jobs of all users. Jobs without a `sample` are numbered in the order of creation. */
export class JobSeeds {
  readonly jobs: Job[] = [];
  private counted = 0;

  constructor(private readonly numberOf: (sample?: number) => string) {}

  motor(account: Account, sketch: Sketch): Job {
    const {plans = 1, company, overrides = {}} = sketch;
    const at = sketch.sample ?? this.counted;
    const {brand, models} = brands[at % 6];
    const model = models[at % models.length];
    const idcar = usageOf(brand, model.series);
    const type = ['1', '2+', '1', '3+', '1'][at % 5];
    const criteria = {type, idcar, assured_insurance_capital1: type === '1' ? 450_000 + (at % 4) * 50_000 : 100_000};
    const every = motorPlans(criteria);
    const offered = company
      ? every.filter(({company_name}) => company_name === company).slice(0, 1)
      : every.slice(at % 3, (at % 3) + plans);
    const job = this.add(account, 'AUTO', sketch, {
      type_status: ['auto', 'key'][at % 2],
      type_work: 'งานใหม่',
      type,
      repair_type: 'ซ่อมอู่',
      prb: at % 3 === 1 ? 'no' : 'yes',
      brandplan: brand,
      yearplan: String(Number(day().slice(0, 4)) - (at % 6)),
      seriesplan: model.series,
      sub_seriesplan: model.subSeries[0],
      no_car: idcar,
      idcar: plates[at % plates.length],
      number_car: plates[at % plates.length],
      carprovince: 'กรุงเทพมหานคร',
      camera: 'no',
      detail_car: 'ไม่มี',
      id_motor1: `EN${100_200 + at * 37}`,
      id_motor2: `MRX${40_500_600 + at * 91}TH`,
      ...overrides,
    });
    const offers = offered.map(toPlan);
    // Removes the extra commission, which only plans from the price list earn.
    if (job.type_status === 'key' || job.quo_num_old) for (const offer of offers) offer.com_sp = 0;
    return this.finish(job, account, offers, sketch);
  }

  other(account: Account, flow: string, sketch: Sketch): Job {
    const {days, company, premium, overrides = {}} = sketch;
    const at = sketch.sample ?? this.counted;
    const own = insurersOf(flow);
    const companies = own.length ? own : (flow === 'LIFE' ? lifeInsurers : insurers).map(({name}) => name);
    const name = company ?? companies[flow === 'COVID' ? 0 : at % companies.length];
    const job = this.add(account, flow, sketch, {
      type_status: 'auto',
      type_work: 'งานใหม่',
      prb: 'no',
      coverage_id: `${flow}-1`,
      ...covers,
      ...(flow === 'TRAVEL' && trip(days)),
      ...overrides,
    });
    job.nameplan = job.name;
    job.telplan = job.tel;
    const plan: Plan = {
      p_name: overrides.main?.name_package ?? `แผน ${(at % 3) + 1}`,
      company: name,
      company_url: logo(name),
      assured_insurance_capital1: amountOf(overrides.main?.sum_insured) || 300_000 + (at % 5) * 100_000,
      amount_inc: premium ?? (Number(overrides.beanet_price) || 1_200 + (at % 7) * 850),
      amount_prb: 0,
      deductible: 0,
    };
    return this.finish(job, account, [plan], sketch);
  }

  private add(account: Account, flow: string, sketch: Sketch, overrides: Partial<Job>): Job {
    const {days, status = 'wait-key', steps: done = 0, sample} = sketch;
    const job: Job = {
      quo_num: this.numberOf(sample),
      cuscode: account.profile.cuscode,
      flow,
      type_insure: getFlow(flow),
      status,
      submitted: done > 0,
      datestart: day(-days),
      date_warranty: openDay(7 - days),
      date_exp: day(372 - days),
      chanel_main: 'โอนเงิน',
      chanel: 'เข้าคูฟ',
      type_pay: 0,
      show_ems_type: 'nor',
      reply_name: done > 1 ? `RP${(70_000 + days * 13).toString()}` : '',
      ems_gift: done > 4 ? `EG${100_000_000 + days * 977}TH` : '',
      ems_insurance: done > 5 ? `EK${100_000_000 + days * 977}TH` : '',
      comcheck: done === stages.length ? 'success' : 'wait',
      ...holder(account, sample ?? this.counted),
      plans: [],
      timeline: reached(done, days),
      type_status: '',
      ...overrides,
    };
    if (job.submitted)
      assignFields(job, {
        documents: sampleFilesByUploadField(job),
        bill_slip: paper(job.name_credit ? 'receipt' : 'slip', job, 'png'),
      });
    this.jobs.push(job);
    if (sample === undefined) this.counted += 1;
    return job;
  }

  private finish(job: Job, account: Account, plans: Plan[], {pays, ...terms}: Sketch): Job {
    job.plans = plans;
    if (plans.length === 1) choosePlan(job, plans[0], account);
    if (pays) payByInstalments(job, {pays, ...terms});
    return job;
  }
}
