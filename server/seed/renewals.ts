import {RENEWED_WORK} from '@/constants/jobs/workTypes';
import {day} from '../clock';
import type {Account} from '../world/account';
import type {Job} from '../world/job';
import {personAsCustomer} from './customers';
import {THANACHART} from './insurers';
import type {JobSeeds} from './jobSeeds';
import {members} from './members';

/** Returns the values of a completed job whose policy expires in `left` days. */
const soldFor = (left: number) => ({days: 372 - left, status: 'success', steps: 7});

export const plate = (number: string, overrides: Partial<Job> = {}): Partial<Job> => ({
  idcar: number,
  number_car: number,
  ...overrides,
});

/**
 * Creates policies that have recently expired or will soon expire, in all states of the renewal report. Most belong to
 * the agent and the agent's team.
 */
export function seedRenewals(seeds: JobSeeds, agent: Account, member: Account, tele: Account) {
  const renewed = (number: string, left: number) => {
    const overrides = plate(number);
    const {quo_num} = seeds.motor(agent, {...soldFor(left), overrides});
    seeds.motor(agent, {
      days: 28,
      status: 'success',
      steps: 4,
      overrides: {...overrides, quo_num_old: quo_num, type_work: RENEWED_WORK},
    });
  };

  seeds.motor(agent, {...soldFor(-24), overrides: plate('7กม4410')});
  seeds.motor(agent, {...soldFor(-8), overrides: plate('9ขจ61')});
  const house: Partial<Job> = {type: 'บ้านเดี่ยว', material_type: 'ตึก', waranty: '1 ปี', area: '120 ตร.ม.'};
  seeds.other(agent, 'HOME', {...soldFor(-3), overrides: house});
  // A policy whose `type_insure` is more specific than the line of business, as in manually entered quotations.
  const dwelling: Partial<Job> = {
    ...house,
    ...personAsCustomer('นาง', 'สุนีย์', 'ปานทอง'),
    type_insure: 'ประกันอัคคีภัยบ้านอยู่อาศัย',
  };
  seeds.other(agent, 'HOME', {...soldFor(3), sample: 2, overrides: dwelling});
  seeds.motor(agent, {
    ...soldFor(2),
    overrides: plate('2กฬ8087', {reminded: day(), offerCase: {isCheaperElsewhere: true}}),
  });
  seeds.motor(agent, {
    ...soldFor(6),
    company: THANACHART,
    overrides: plate('ฆธ5005', {offerCase: {takesNoInstalments: true}}),
  });
  const firstname = 'พิมพ์ลภัสสรณ์';
  const lastname = 'เทพหัสดินทร์ ณ อยุธยาวรวงศ์';
  seeds.other(agent, 'PA', {
    ...soldFor(8),
    overrides: {name: `${firstname} ${lastname}`, firstname, lastname, personal: '1 คน', med: 'yes', hap: 'yes'},
  });
  seeds.motor(agent, {...soldFor(11), overrides: plate('3ฒก12', {renewal: {amount_inc_prb: 'ติดต่อเจ้าหน้าที่'}})});
  seeds.motor(agent, {...soldFor(12), overrides: plate('1ขพ6214', {offerCase: {hasNoDetails: true}})});
  seeds.motor(agent, {...soldFor(14), overrides: plate('6กถ733', {renewal: {status: 'reject'}})});
  renewed('8กฎ3311', -5);
  renewed('4ขฉ7720', 4);

  seeds.motor(member, {...soldFor(7), sample: 3, overrides: plate('2ขว5150')});
  seeds.motor(tele, {...soldFor(-2), sample: 5, overrides: plate('4กศ3806')});
  seeds.motor(tele, {...soldFor(3), sample: 6, overrides: plate('7ขธ914')});

  const [first, second] = members().filter(({adviser}) => adviser === agent.profile.cuscode);
  const account = (cuscode: string): Account => ({...agent, profile: {...agent.profile, cuscode}});
  seeds.motor(account(first.cuscode), {...soldFor(-6), overrides: plate('1กช2020')});
  seeds.motor(account(first.cuscode), {...soldFor(5), overrides: plate('5กญ909')});
  // A policy in the team's list that the agent can't open, because its `filter` is set.
  seeds.motor(account(second.cuscode), {...soldFor(9), overrides: plate('6ขต4545', {renewal: {filter: second.name}})});
  seeds.other(account(second.cuscode), 'HOME', soldFor(13));
}
