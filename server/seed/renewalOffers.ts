/*
 * Seeds an agent with completed policies that run out in the current month, each set up for a
 * different renewal offer. Motor policies get their plate and offer settings from one helper,
 * while the other lines of business take their details from a table. Both pass through `ending`,
 * which supplies the sale's age, progress and expiry date.
 */
import type {OpenRecord} from '@/core/types/records';
import {day} from '../clock';
import type {Account} from '../world/account';
import type {OfferCase} from '../world/renewalOffer';
import {THANACHART} from './insurers';
import type {JobSeeds, Sketch} from './jobs';

/** A policy that runs out on a day of this month. */
const ending = (date: number, more: OpenRecord): Sketch => ({
  days: 360,
  status: 'success',
  steps: 7,
  more: {date_exp: `${day().slice(0, 7)}-${date}`, ...more},
});

/**
 * `offerCase` and `renewal` are stored on the job side by side. A case that only changes the
 * renewal's values passes an empty `offerCase`.
 */
const car = (date: number, offerCase: OfferCase, renewal: OpenRecord = {}) => {
  // The date also ends the plate, so 28 gives `7กช4128` and no two cars here share one. Dates need
  // two digits, as `ending` doesn't pad them, and all months have a 28th.
  const plate = `7กช41${date}`;
  return ending(date, {offerCase, renewal, idcar: plate, number_car: plate});
};

/** Policies with every kind of offer for the next year. */
export function seedRenewalOffers(seeds: JobSeeds, agent: Account) {
  seeds.motor(agent, car(28, {isCheaperElsewhere: true}));
  seeds.motor(agent, {...car(27, {takesNoInstalments: true}), company: THANACHART});
  seeds.motor(agent, car(26, {hasNoDetails: true}));
  seeds.motor(agent, car(25, {}, {status: 'reject'}));
  seeds.motor(agent, car(24, {}, {amount_inc_prb: 'ติดต่อเจ้าหน้าที่'}));
  const others = {
    HOME: {type: 'บ้านเดี่ยว', material_type: 'ตึก', waranty: '1 ปี', area: '120 ตร.ม.'},
    PA: {personal: '1 คน', med: 'yes', hap: 'yes', funeral_fee: 'no'},
    HEALTH: {},
  };
  // The index picks the expiry day: HOME gets 20, PA 21 and HEALTH 22, all before the cars' 24 to
  // 28.
  for (const [index, [flow, covered]] of Object.entries(others).entries())
    seeds.other(agent, flow, {...ending(20 + index, covered), premium: 6_500});
}
