/*
 * Fills one `JobSeeds` with sample jobs in every state from open quotation to finished sale, then
 * returns its list. The order of calls is part of the data: a job without `sample` takes its car,
 * customer and insurer from a running counter that the helper seeders share. Inserting, removing
 * or moving such a call therefore changes the jobs after it. New jobs should set `sample`, which
 * leaves the counter alone.
 */
import {day} from '../clock';
import type {Account} from '../world/account';
import type {Job} from '../world/job';
import {paper} from '../world/jobView';
import {seedContracts} from './contracts';
import {covidPlans, covidSale} from './covidPlans';
import {companyAsCustomer, personAsCustomer} from './customers';
import {seedEndorsements} from './endorsements';
import {KRUNGTHAI, SOMPO} from './insurers';
import {JobSeeds} from './jobSeeds';
import {seedLifeApplications} from './lifeApplications';
import {seedLifePayments} from './lifePayments';
import {seedOpenLifeJobs} from './openLifeJobs';
import {seedPastSales} from './pastSales';
import {seedPolicyReminders} from './policyReminders';
import {plate, seedRenewals} from './renewals';
import {submittedByCompany} from './submitted';
import {seedTeleSales} from './teleSales';
import {seedUnpaidCommissions} from './unpaidCommissions';

/** Creates the sample jobs, most of them for the agent. */
export function seedJobs(accountOf: (cuscode: string) => Account, numberOf: (sample?: number) => string): Job[] {
  const seeds = new JobSeeds(numberOf);
  const agent = accountOf('KV10001');
  const chases = seedPolicyReminders();

  // With several plans on offer, `finish` chooses none, so this quotation stays undecided. The
  // jobs below with a single plan have it chosen at once.
  seeds.motor(agent, {days: 1, plans: 3});
  seeds.motor(agent, {days: 2});
  seeds.motor(agent, {days: 2, status: 'wait-pay'});
  seeds.motor(agent, {days: 3, status: 'tran-succ'});
  seeds.other(agent, 'PA', {days: 3});
  seeds.other(agent, 'TRAVEL', {days: 4, status: 'tran-succ'});
  seeds.other(agent, 'HOME', {days: 5, overrides: {type: 'บ้านเดี่ยว', material_type: 'ตึก', waranty: '1 ปี'}});

  // A `steps` value above 0 marks the job as submitted, which also attaches the sample documents
  // and a payment slip or receipt.
  seeds.motor(agent, {days: 1, status: 'verify', steps: 1});
  // The empty `carprovince` wins over the default province because `motor` spreads the overrides
  // last.
  seeds.motor(agent, {
    days: 4,
    status: 'verify',
    steps: 1,
    overrides: {carprovince: '', problem: 'เอกสารสำเนารถไม่ชัดเจน กรุณาแนบใหม่', chases: chases.waitingLong},
  });
  // From the second step on, a job has a `reply_name` computed from its age: 70,000 + 12 × 13
  // gives "RP70156".
  seeds.motor(agent, {days: 12, status: 'success', steps: 2, overrides: {chases: chases.answered}});
  // Two of six instalments are paid and `due` is 0, so the third falls due today and the paid ones
  // lie one and two months back. The second has no receipt yet. `signed: 1` fills `con_ins` only.
  seeds.motor(agent, {days: 45, status: 'success', steps: 4, pays: [6, 2], due: 0, signed: 1});
  // All three instalments are paid. Without `due`, their dates count from the quotation date.
  // Seven steps also bring both shipping numbers, here "EG100078160TH" and "EK100078160TH", from
  // 80 × 977 = 78,160.
  seeds.motor(agent, {days: 80, status: 'success', steps: 7, pays: [3, 3]});
  seeds.motor(agent, {
    days: 70,
    status: 'un-active',
    steps: 2,
    pays: [6, 1],
    overrides: {cancel_date: day(-8), status_detail: 'ลูกค้าแจ้งยกเลิก'},
  });
  // The entries run in the order written, which decides the counter value each flow gets. Only
  // life insurance is paid by instalments here: one of four is paid and the second is due in two
  // days. For the other flows the spread of `false` adds nothing.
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
  // Shared by the COVID jobs here and further down. For this flow `other` takes the first company
  // instead of rotating by number.
  const premium = Number(covidPlans[0].amount);
  seeds.other(agent, 'COVID', {days: 40, status: 'success', steps: 4, premium, overrides: covidSale(40)});
  seeds.other(agent, 'LIFE', {days: 2, status: 'wait-info'});
  seeds.other(agent, 'LIFE', {days: 3, status: 'sign'});
  // Policies sold over the past year, about one a month, for the sales figures. The oldest are due for renewal.
  const changes = seedEndorsements();
  // Ages run from 33 days (1 × 29 + 4) to 352 days (12 × 29 + 4). As cover ends 372 days after the
  // quotation, the oldest policy has 20 days left. Each month takes at most one entry of
  // `changes`, and months beyond its end get an empty list.
  for (let month = 1; month <= 12; month++) {
    const endorsements = changes.slice(month - 1, month);
    seeds.motor(agent, {days: month * 29 + 4, status: 'success', steps: 7, overrides: {endorsements}});
  }

  const tele = accountOf('KVX30001');
  seeds.motor(tele, {days: 1});
  seeds.motor(tele, {days: 3, status: 'verify', steps: 1});
  // A negative `due` makes the next instalment overdue: the third by five days here, the second by
  // two days in the next job.
  seeds.motor(tele, {days: 66, status: 'success', steps: 4, pays: [6, 2], due: -5});
  seeds.motor(tele, {days: 36, status: 'success', steps: 4, pays: [4, 1], due: -2});

  const partner = accountOf('ZR20001');
  seeds.motor(partner, {days: 1, plans: 2});
  seeds.motor(partner, {days: 18, status: 'success', steps: 4});

  for (const cuscode of ['KV50001', 'KV60001']) {
    const account = accountOf(cuscode);
    seeds.motor(account, {days: 1});
    seeds.motor(account, {days: 120, status: 'success', steps: 7});
    seeds.other(account, 'TRAVEL', {days: 9, status: 'verify', steps: 1});
  }
  // A paid job with named drivers, which only policies of `KRUNGTHAI` have.
  const drivers = [
    {idx: 1, birthDate: '1987-01-01'},
    {idx: 2, birthDate: '2005-01-01'},
  ];
  // Naming the company keeps just its first matching plan, which is then chosen. `drivers` is
  // stored as a JSON string, not as an array.
  seeds.motor(agent, {days: 1, status: 'tran-succ', company: KRUNGTHAI, overrides: {drivers: JSON.stringify(drivers)}});
  // A paid job for which the insurer wants the car to be inspected.
  const inspected = seeds.motor(agent, {
    days: 1,
    status: 'tran-succ',
    sample: 1,
    overrides: {...personAsCustomer('นาย', 'ไพโรจน์', 'เกียรติสกุล'), ...plate('9กฆ4471')},
  });
  // Set after creation because `paper` needs the finished job as its argument.
  inspected.file_car_research = paper('inspection', inspected);
  // Health and home insurance with premiums that are high enough for instalments, and accident insurance sold by
  // telephone.
  const member = accountOf('KV50001');
  seeds.other(agent, 'HEALTH', {days: 1, premium: 14_200});
  seeds.other(member, 'HEALTH', {days: 1, premium: 12_600});
  seeds.other(member, 'HOME', {days: 2, premium: 6_800});
  // Names the insurer, which would otherwise depend on the job's number.
  seeds.other(tele, 'PA', {days: 1, company: SOMPO, premium: 2_900});
  const [buyer, payer]: Partial<Job>[] = [
    {title: 'นางสาว', firstname: 'อรทัย', lastname: 'ใจงาม', name: 'อรทัย ใจงาม'},
    {title: 'นาย', firstname: 'พิชิต', lastname: 'แสนสุข', name: 'พิชิต แสนสุข'},
  ];
  // `buyer` is spread last so that its name wins over any that `covidSale` sets. `other` then
  // copies the resulting name to `nameplan`.
  seeds.other(agent, 'COVID', {days: 1, premium, overrides: {...covidSale(1), ...buyer}});
  seeds.other(agent, 'COVID', {days: 1, status: 'tran-succ', premium, overrides: {...covidSale(1), ...payer}});
  // A quotation for group insurance. The app can't create one, but users can pay for it and submit the job.
  const employer: Partial<Job> = {...companyAsCustomer('บริษัท รุ่งเรืองอุตสาหกรรม จำกัด'), idcard: ''};
  seeds.other(agent, 'GROUP', {days: 1, premium: 38_500, overrides: employer});
  // Jobs that can still be corrected, as the staff haven't checked them yet.
  seeds.motor(agent, {days: 1, status: 'verify', steps: 1, overrides: {...submittedByCompany, chases: chases.waiting}});
  seeds.other(agent, 'HOME', {
    days: 1,
    status: 'verify',
    steps: 1,
    overrides: {sendtype: 'ที่อยู่ตามสถานที่ตั้ง', chases: chases.closed},
  });
  seeds.other(agent, 'PA', {days: 1, status: 'verify', steps: 1});
  // These seeders add to the same `seeds`, so their sequence matters as much as that of the calls
  // above.
  seedContracts(seeds, agent, tele, accountOf('KV60001'));
  seedRenewals(seeds, agent, member, tele);
  seedLifeApplications(seeds, agent, member);
  seedLifePayments(seeds, agent, member);
  seedOpenLifeJobs(seeds, agent);
  seedPastSales(seeds, agent);
  seedUnpaidCommissions(seeds, agent);
  // The member's home, accident, health and life policies.
  const house: Partial<Job> = {type: 'บ้านเดี่ยว', material_type: 'ตึก', waranty: '1 ปี', area: '120 ตร.ม.'};
  const accident: Partial<Job> = {personal: '1 คน', med: 'yes', hap: 'no', funeral_fee: 'yes'};
  // The empty overrides for health and life leave those jobs with the defaults of `other`.
  for (const [flow, overrides] of Object.entries({HOME: house, PA: accident, HEALTH: {}, LIFE: {}}))
    seeds.other(member, flow, {days: 40, status: 'success', steps: 7, overrides});
  seedTeleSales(seeds, tele);
  // Returns the live array of `seeds`, not a copy.
  return seeds.jobs;
}
