/*
 * Adds a motor sale and a home sale, both completed, to an agent's jobs. They share the final
 * status and the card payment, while only the motor sale gets the coupon.
 */
import type {Account} from '../world/account';
import type {Job} from '../world/job';
import {campaigns} from './coupons';
import {personAsCustomer} from './customers';
import type {JobSeeds} from './jobSeeds';
import {plate} from './renewals';

/** Creates past sales that the customer paid in full by card, one of them with a coupon. */
export function seedPastSales(seeds: JobSeeds, agent: Account) {
  // Spread first in each job, so later values could replace it.
  const done = {status: 'success', steps: 7};
  const byCard = (name_credit: string): Partial<Job> => ({chanel_main: 'ตัดบัตรเครดิต', name_credit});
  // Takes the first campaign and fails if there is none.
  const [{code_show, condition_map}] = campaigns();
  const coupon: Partial<Job> = {code_show, coupon_addon: condition_map.value};
  seeds.motor(agent, {
    ...done,
    days: 17,
    overrides: {
      ...personAsCustomer('นาย', 'ภาณุพงศ์', 'วัฒนกิจ'),
      ...plate('4ขร3141'),
      ...byCard('PANUPONG WATTANAKIT'),
      ...coupon,
    },
  });
  seeds.other(agent, 'HOME', {
    ...done,
    days: 23,
    premium: 3_400,
    overrides: {...personAsCustomer('นางสาว', 'ศศิธร', 'อินทรวงศ์'), ...byCard('SASITHORN INTARAWONG')},
  });
}
