import type {OpenRecord} from '@/core/types/records';
import {day} from '../clock';
import type {Account} from '../world/account';
import type {RenewalCase} from '../world/renewalOffer';
import {THANACHART} from './insurers';
import type {JobSeeds, Sketch} from './jobs';

/** Policies that run out this month, with every kind of offer for the next year. */
export function seedRenewals(seeds: JobSeeds, agent: Account) {
  const ending = (date: number, renewal: RenewalCase = {}): Sketch => ({
    days: 360,
    status: 'success',
    steps: 7,
    more: {date_exp: `${day().slice(0, 7)}-${date}`, renewal},
  });
  seeds.motor(agent, ending(28, {isCheaperElsewhere: true}));
  seeds.motor(agent, {...ending(27, {takesNoInstalments: true}), company: THANACHART});
  seeds.motor(agent, ending(26, {hasNoDetails: true}));
  seeds.motor(agent, ending(25, {isRefused: true}));
  seeds.motor(agent, ending(24, {isUnpriced: true}));
  const others: [flow: string, covered: OpenRecord][] = [
    ['HOME', {type: 'บ้านเดี่ยว', material_type: 'ตึก', waranty: '1 ปี', area: '120 ตร.ม.'}],
    ['PA', {personal: '1 คน', med: 'yes', hap: 'yes', funeral_fee: 'no'}],
    ['HEALTH', {}],
    // Nobody offers it for another year in the app.
    ['COVID', {}],
  ];
  for (const [index, [flow, covered]] of others.entries()) {
    const {more, ...sketch} = ending(20 + index);
    seeds.other(agent, flow, {...sketch, premium: 6_500, more: {...covered, ...more}});
  }
}
