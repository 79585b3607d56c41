import {getFlow} from '@/core/lib/jobs/flows';
import type {OpenRecord} from '@/core/types/records';
import {ago, day, stamp} from '../clock';
import type {Account} from '../world/account';
import {choosePlan, type Job, type Plan} from '../world/job';
import {paper} from '../world/jobView';
import {money} from '../world/money';
import {motorPlans} from '../world/motorPrices';
import {toPlan} from '../world/plans';
import {stages} from '../world/progress';
import {brands, usageOf} from './cars';
import {seedChases} from './chases';
import {type ContractSketch, payByInstalments, seedContracts} from './contracts';
import {covidPlans, covidSale} from './covidPlans';
import {customer} from './customers';
import {seedEndorsements} from './endorsements';
import {insurersOf} from './forms/application';
import {openDay} from './holidays';
import {insurers, KRUNGTHAI, lifeInsurers, logo, SOMPO} from './insurers';
import {seedLifeApplications} from './lifeApplications';
import {seedLifePayments} from './lifePayments';
import {seedLifeSales} from './lifeSales';
import {seedPastSales} from './pastSales';
import {seedRenewals} from './renewals';
import {filesOf, submittedByCompany} from './submitted';
import {seedTeleSales} from './teleSales';
import {seedUnpaidCommissions} from './unpaidCommissions';

export const reached = (count: number, days: number) =>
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
  /** Days since the quotation. */
  days: number;
  status?: string;
  /** Steps reached by a job that was handed in; a job without is still in the waiting list. */
  steps?: number;
  plans?: number;
  /** The one insurer whose plan was chosen. */
  company?: string;
  /** Baht, where it isn't a car that is insured. */
  premium?: number;
  more?: OpenRecord;
}

const trip = (days: number) => ({
  travel_type: 'ต่างประเทศ',
  detail_type: 'รายเที่ยว',
  departure: 'ประเทศไทย',
  destination: 'ญี่ปุ่น',
  start_date: day(7 - days),
  end_date: day(14 - days),
});

/** What a policy other than for a car pays in each case; that for a house has keys of its own. */
const covers = Object.fromEntries(
  ['protect_', 'damage'].flatMap((key) =>
    Array.from({length: 18}, (_, i) => [`${key}${i + 1}`, money(5_000 * (18 - i))]),
  ),
);

/** Makes the jobs of one user, numbered in the order in which they are made. */
export class JobSeeds {
  readonly jobs: Job[] = [];

  constructor(private readonly nextNumber: () => string) {}

  motor(account: Account, sketch: Sketch) {
    const {days, status = 'wait-key', steps: done = 0, plans = 1, company, more = {}} = sketch;
    const at = this.jobs.length;
    const {brand, models} = brands[at % 6];
    const model = models[at % models.length];
    const idcar = usageOf(brand, model.series);
    const type = ['1', '2+', '1', '3+', '1'][at % 5];
    const wanted = {type, idcar, assured_insurance_capital1: type === '1' ? 450_000 + (at % 4) * 50_000 : 100_000};
    const every = motorPlans(wanted);
    const offered = company
      ? every.filter(({company_name}) => company_name === company).slice(0, 1)
      : every.slice(at % 3, (at % 3) + plans);
    const job = this.add(account, 'AUTO', days, status, done, {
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
      ...more,
    });
    this.finish(job, account, offered.map(toPlan), sketch);
  }

  other(account: Account, flow: string, sketch: Sketch) {
    const {days, status = 'wait-key', steps: done = 0, company, premium, more = {}} = sketch;
    const at = this.jobs.length;
    const own = insurersOf(flow);
    const companies = own.length ? own : (flow === 'LIFE' ? lifeInsurers : insurers).map(({name}) => name);
    const name = company ?? companies[flow === 'COVID' ? 0 : at % companies.length];
    const job = this.add(account, flow, days, status, done, {
      type_status: 'auto',
      type_work: 'งานใหม่',
      prb: 'no',
      coverage_id: `${flow}-1`,
      ...covers,
      ...(flow === 'TRAVEL' && trip(days)),
      ...more,
    });
    job.nameplan = job.name;
    job.telplan = job.tel;
    const plan: Plan = {
      p_name: more.main?.name_package ?? `แผน ${(at % 3) + 1}`,
      company: name,
      company_url: logo(name),
      assured_insurance_capital1: more.main?.sum_insured ?? 300_000 + (at % 5) * 100_000,
      amount_inc: premium ?? (Number(more.beanet_price) || 1_200 + (at % 7) * 850),
      amount_prb: 0,
      deductible: 0,
    };
    this.finish(job, account, [plan], sketch);
  }

  private add(account: Account, flow: string, days: number, status: string, done: number, more: OpenRecord): Job {
    const job: Job = {
      quo_num: this.nextNumber(),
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
      ...customer(this.jobs.length),
      plans: [],
      timeline: reached(done, days),
      type_status: '',
      ...more,
    };
    if (job.submitted)
      Object.assign(job, {documents: filesOf(job), bill_slip: paper(job.name_credit ? 'receipt' : 'slip', job, 'png')});
    this.jobs.push(job);
    return job;
  }

  private finish(job: Job, account: Account, plans: Plan[], {pays, ...terms}: Sketch) {
    job.plans = plans;
    if (plans.length === 1) choosePlan(job, plans[0], account);
    if (pays) payByInstalments(job, {pays, ...terms});
  }
}

/** Jobs in every state, most of them the agent's. */
export function seedJobs(accountOf: (cuscode: string) => Account, nextNumber: () => string): Job[] {
  const seeds = new JobSeeds(nextNumber);
  const agent = accountOf('KV10001');
  const chases = seedChases();

  seeds.motor(agent, {days: 1, plans: 3});
  seeds.motor(agent, {days: 2});
  seeds.motor(agent, {days: 2, status: 'wait-pay'});
  seeds.motor(agent, {days: 3, status: 'tran-succ'});
  seeds.other(agent, 'PA', {days: 3});
  seeds.other(agent, 'TRAVEL', {days: 4, status: 'tran-succ'});
  seeds.other(agent, 'HOME', {days: 5, more: {type: 'บ้านเดี่ยว', material_type: 'ตึก', waranty: '1 ปี'}});

  seeds.motor(agent, {days: 1, status: 'verify', steps: 1});
  seeds.motor(agent, {
    days: 4,
    status: 'verify',
    steps: 1,
    more: {carprovince: '', problem: 'เอกสารสำเนารถไม่ชัดเจน กรุณาแนบใหม่', chases: chases.waitingLong},
  });
  seeds.motor(agent, {days: 12, status: 'success', steps: 2, more: {chases: chases.answered}});
  seeds.motor(agent, {days: 45, status: 'success', steps: 4, pays: [6, 2], due: 0, signed: 1});
  seeds.motor(agent, {days: 80, status: 'success', steps: 7, pays: [3, 3]});
  seeds.motor(agent, {
    days: 70,
    status: 'un-active',
    steps: 2,
    pays: [6, 1],
    more: {cancel_date: day(-8), status_detail: 'ลูกค้าแจ้งยกเลิก'},
  });
  for (const [flow, days] of Object.entries({
    PA: 9,
    HOME: 20,
    TRANS: 33,
    TRAVEL: 14,
    HEALTH: 51,
    MISCELL: 60,
    LIFE: 25,
  }))
    seeds.other(agent, flow, {
      days,
      status: 'success',
      steps: 4,
      ...(flow === 'LIFE' && {pays: [4, 1], due: 2}),
    });
  const premium = Number(covidPlans[0].amount);
  seeds.other(agent, 'COVID', {days: 40, status: 'success', steps: 4, premium, more: covidSale(40)});
  seeds.other(agent, 'LIFE', {days: 2, status: 'wait-info'});
  seeds.other(agent, 'LIFE', {days: 3, status: 'sign'});
  // Past policies: they make the sales figures of the year, and the oldest of them are due for renewal.
  const changes = seedEndorsements();
  for (let month = 1; month <= 12; month++) {
    const endorsements = changes.slice(month - 1, month);
    seeds.motor(agent, {days: month * 29 + 4, status: 'success', steps: 7, more: {endorsements}});
  }

  const tele = accountOf('KVX30001');
  seeds.motor(tele, {days: 1});
  seeds.motor(tele, {days: 3, status: 'verify', steps: 1});
  seeds.motor(tele, {days: 66, status: 'success', steps: 4, pays: [6, 2], due: -5});
  seeds.motor(tele, {days: 36, status: 'success', steps: 4, pays: [4, 1], due: -2});

  const partner = accountOf('ZR20001');
  seeds.motor(partner, {days: 1, plans: 2});
  seeds.motor(partner, {days: 18, status: 'success', steps: 4});

  for (const cuscode of ['KV50001', 'KV60001']) {
    const buyer = accountOf(cuscode);
    const {name, tel, idcard} = buyer.profile;
    const self = {name, tel, idcard};
    seeds.motor(buyer, {days: 1, more: self});
    seeds.motor(buyer, {days: 120, status: 'success', steps: 7, more: self});
    seeds.other(buyer, 'TRAVEL', {days: 9, status: 'verify', steps: 1, more: self});
  }
  // Paid, with the drivers whom this insurer wants to know by name.
  const drivers = [
    {idx: 1, birthDate: '1987-01-01'},
    {idx: 2, birthDate: '2005-01-01'},
  ];
  seeds.motor(agent, {days: 1, status: 'tran-succ', company: KRUNGTHAI, more: {drivers: JSON.stringify(drivers)}});
  // Premiums that can be paid by instalments.
  const {name, tel, idcard} = accountOf('KV50001').profile;
  seeds.other(agent, 'HEALTH', {days: 1, premium: 14_200});
  seeds.other(accountOf('KV50001'), 'HEALTH', {days: 1, premium: 12_600, more: {name, tel, idcard}});
  seeds.other(accountOf('KV50001'), 'HOME', {days: 2, premium: 6_800, more: {name, tel, idcard}});
  seeds.other(tele, 'PA', {days: 1, company: SOMPO, premium: 2_900});
  const [one, other] = [
    {title: 'นางสาว', firstname: 'อรทัย', lastname: 'ใจงาม', name: 'อรทัย ใจงาม'},
    {title: 'นาย', firstname: 'พิชิต', lastname: 'แสนสุข', name: 'พิชิต แสนสุข'},
  ];
  seeds.other(agent, 'COVID', {days: 1, premium, more: {...covidSale(1), ...one}});
  seeds.other(agent, 'COVID', {days: 1, status: 'tran-succ', premium, more: {...covidSale(1), ...other}});
  // Group cover is sold outside the app, and paid and handed in here.
  const company = {title: 'บริษัท', name: 'บริษัท รุ่งเรืองอุตสาหกรรม จำกัด', type_holder: 'นิติบุคคล', idcard: ''};
  seeds.other(agent, 'GROUP', {days: 1, premium: 38_500, more: company});
  // Not checked yet, so that they can be corrected.
  seeds.motor(agent, {days: 1, status: 'verify', steps: 1, more: {...submittedByCompany, chases: chases.waiting}});
  seeds.other(agent, 'HOME', {
    days: 1,
    status: 'verify',
    steps: 1,
    more: {sendtype: 'ที่อยู่ตามสถานที่ตั้ง', chases: chases.closed},
  });
  seeds.other(agent, 'PA', {days: 1, status: 'verify', steps: 1});
  seedContracts(seeds, agent, tele);
  seedRenewals(seeds, agent);
  seedLifeApplications(seeds, agent, accountOf('KV50001'));
  seedLifePayments(seeds, agent, accountOf('KV50001'));
  seedLifeSales(seeds, agent);
  seedPastSales(seeds, agent);
  seedUnpaidCommissions(seeds, agent);
  // What a member is insured against, beside the car and a journey.
  const own = {days: 40, status: 'success', steps: 7, more: {name, tel, idcard}};
  const house = {type: 'บ้านเดี่ยว', material_type: 'ตึก', waranty: '1 ปี', area: '120 ตร.ม.'};
  const accident = {personal: '1 คน', med: 'yes', hap: 'no', funeral_fee: 'yes'};
  for (const [flow, more] of Object.entries({HOME: house, PA: accident, HEALTH: {}, LIFE: {}}))
    seeds.other(accountOf('KV50001'), flow, {...own, more: {...own.more, ...more}});
  seedTeleSales(seeds, tele);
  return seeds.jobs;
}
