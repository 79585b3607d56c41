/*
 * Seeds completed sales that stop at step 4, in two groups: insured persons under `DISEASE` and
 * companies under `GROUP`. The lengths of the two name tables set how many entries the app's list
 * has to page through.
 */
import type {Account} from '../world/account';
import {companyAsCustomer, personAsCustomer} from './customers';
import type {JobSeeds} from './jobSeeds';

/**
 * Twelve rows fill two pages of five and start a third. Removing two would lose that last page.
 */
const patients = [
  ['นาย', 'ชาญชัย', 'วัฒนกิจ'],
  ['นาง', 'ดวงใจ', 'พรหมสุวรรณ'],
  ['นาย', 'ทวีศักดิ์', 'อินทรวงศ์'],
  ['นางสาว', 'ธิดารัตน์', 'กาญจนเสถียร'],
  ['นาย', 'นพดล', 'สายทอง'],
  ['นาง', 'ปราณี', 'ศักดิ์สิทธิ์'],
  ['นาย', 'พงศกร', 'ธรรมรักษา'],
  ['นางสาว', 'ภาวินี', 'ชูเกียรติ'],
  ['นาย', 'มนตรี', 'เพ็ชรรัตน์'],
  ['นาง', 'รัชนี', 'บำรุงสุข'],
  ['นาย', 'ศุภชัย', 'นาคประเสริฐ'],
  ['นางสาว', 'อัจฉรา', 'วิเศษศิลป์'],
] as const;

/**
 * Exactly one page of five, so a sixth name would start a second page.
 */
const companies = ['สยามวัสดุก่อสร้าง', 'ไทยเจริญขนส่ง', 'เอกอาหารทะเล', 'นครการพิมพ์', 'บูรพาการ์เม้นท์'];

/**
 * Creates an agent's sales with unpaid commissions. In the app's list, those for `DISEASE` fill more than two pages,
 * and those for `GROUP` exactly one.
 */
export function seedUnpaidCommissions(seeds: JobSeeds, agent: Account) {
  const sold = {status: 'success', steps: 4};
  for (const [at, [title, firstname, lastname]] of patients.entries())
    seeds.other(agent, 'DISEASE', {...sold, days: 5 + at, overrides: personAsCustomer(title, firstname, lastname)});
  // Premiums rise from 24,000 to 38,000 and ages from 8 to 12 days. `idcard` comes after the
  // spread so that it stays empty whatever `companyAsCustomer` returns.
  for (const [at, name] of companies.entries())
    seeds.other(agent, 'GROUP', {
      ...sold,
      days: 8 + at,
      premium: 24_000 + at * 3_500,
      overrides: {...companyAsCustomer(`บริษัท ${name} จำกัด`), idcard: ''},
    });
}
