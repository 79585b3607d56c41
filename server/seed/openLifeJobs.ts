/*
 * Fills an agent's job list with life insurance cases that differ in signing method, payer and
 * attached papers. They all go through a local `sale`, which combines the customer, a shared plan
 * and the values of the case, then returns the result of `seeds.other`. Two cases use that
 * returned job for a further step.
 */
import type {LifeApplication, LifeCover} from '@/core/records/life';
import type {Account} from '../world/account';
import {WEB} from '../world/files';
import type {Job} from '../world/job';
import {paper} from '../world/jobView';
import {addFakeSignatures} from '../world/lifeApplication';
import {personAsCustomer} from './customers';
import {lifeInsurers, logo} from './insurers';
import type {JobSeeds} from './jobSeeds';

/**
 * Uses the first insurer, so the list must not be empty when this module loads.
 */
const [{name: company}] = lifeInsurers;
/**
 * `sale` spreads this into a new object for each job, so the plan's values don't end up in the
 * shared one.
 */
const cover: LifeCover = {company, logo_path: logo(company)};

const address = {zipcode: '10330', district: 'ลุมพินี', amphoe: 'ปทุมวัน', province: 'กรุงเทพมหานคร'};
/**
 * One person receives the full 100 percent. `percent` and `age` are text, not numbers.
 */
const beneficiary = [
  {
    title: 'นาย',
    name: 'ธนพล',
    lastname: 'วงศ์สวัสดิ์',
    age: '35',
    relation: 'พี่น้อง',
    percent: '100',
    idcard: '',
    house_number: '88',
    village: '',
    moo: '',
    alley: '',
    road: '',
    ...address,
  },
];
const mother: Partial<LifeApplication> = {
  payer_title: 'นาง',
  payer_name: 'กมลวรรณ',
  payer_lastname: 'เลิศวิริยะประเสริฐกุล',
  payer_sex: 'F',
};

/** Creates an agent's life applications that are being signed, and paid life jobs that still have to be submitted. */
export function seedOpenLifeJobs(seeds: JobSeeds, agent: Account) {
  // Later spreads win, and only at the top level: an `application` in `overrides` replaces the one
  // in `plan` entirely.
  const sale = (status: string, insured: Partial<Job>, overrides: Partial<Job> = {}) => {
    const premium = 24_500;
    const main: LifeCover = {...cover, name_package: 'ออมมั่นคง 20/10', sum_insured: 300_000, premium};
    const plan: Partial<Job> = {main, additional: [], pay_period: 'รายปี', application: {beneficiary}};
    return seeds.other(agent, 'LIFE', {
      days: 1,
      status,
      company,
      premium,
      overrides: {...insured, ...plan, ...overrides},
    });
  };
  // Repeats the beneficiary because this object replaces the plan's `application`; without it,
  // these jobs would have none.
  const withPayer: Partial<Job> = {application: {beneficiary, ...mother}};
  const idCard: Partial<Job> = {bill_idcard: `${WEB}/public/example_idcard2.jpg`};

  sale('sign', personAsCustomer('นางสาว', 'พิมพ์ชนก', 'วงศ์สวัสดิ์'));
  // The insured is a child, so someone else pays. The birth date comes after the customer's values
  // and therefore prevails.
  sale('sign', personAsCustomer('เด็กหญิง', 'ณัฐธิดา', 'เลิศวิริยะประเสริฐกุล'), {...withPayer, birthDate: '2015-04-09'});
  sale('sign', personAsCustomer('นาย', 'อดิศร', 'มั่นคงทรัพย์'), {...withPayer, sign_method: 'online'});
  // Signatures are added to an existing job, so the sale has to be created first.
  addFakeSignatures(sale('sign', personAsCustomer('นาง', 'จินตนา', 'แสงอรุณ'), {sign_method: 'online'}));
  sale('tran-succ', personAsCustomer('นาย', 'ปกรณ์', 'ชัยมงคล'), {sign_method: 'offline'});
  sale('tran-succ', personAsCustomer('นางสาว', 'วราภรณ์', 'บุญมาก'), {sign_method: 'offline', ...idCard});
  sale('tran-succ', personAsCustomer('นาย', 'กิตติศักดิ์', 'ทองดี'), {sign_method: 'online'});
  // The only paid case here that sets `type_status` and passes no `sign_method`.
  sale('tran-succ', personAsCustomer('นาง', 'สุภาวดี', 'เจริญผล'), {type_status: 'key'});
  const renewed = sale('tran-succ', personAsCustomer('นาย', 'วิโรจน์', 'ศรีประเสริฐ'), {sign_method: 'offline'});
  // The paper is made from the job itself, so this field can't be part of the overrides above.
  renewed.bill_exp = paper('renewal', renewed);
}
