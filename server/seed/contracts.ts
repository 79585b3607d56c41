/*
 * Passes contracts to the seeding functions for three accounts, all sharing one status and step.
 * The entries differ in how long ago they began and when the next payment is due.
 */
import type {Account} from '../world/account';
import type {JobSeeds} from './jobSeeds';
import {plate} from './renewals';

/**
 * Creates running instalment contracts. Overdue ones for cars open a reminder on the home screen, so only the
 * tele-sales user has any.
 */
export function seedContracts(seeds: JobSeeds, agent: Account, tele: Account, client: Account) {
  const running = {status: 'success-waitinstall', steps: 4};
  seeds.motor(agent, {...running, days: 40, pays: [6, 1, 1], due: 22, signed: 3, overrides: plate('8กร4680')});
  seeds.motor(agent, {...running, days: 58, pays: [3, 2], due: 3, overrides: plate('4กบ1357')});
  // A negative `due` means overdue. This is allowed for the agent because the contract is for a
  // home; on a car it would open the reminder.
  seeds.other(agent, 'HOME', {...running, days: 35, premium: 6_800, pays: [4, 1], due: -3});
  seeds.other(agent, 'HEALTH', {...running, days: 48, premium: 14_200, pays: [6, 2], due: 12, byCard: true});
  seeds.other(agent, 'RISK', {...running, days: 21, premium: 9_600, pays: [3, 1], due: 9, terms: {sms_status: false}});

  seeds.motor(tele, {...running, days: 70, pays: [6, 2], due: -8, terms: {is_campaign: false}});
  seeds.motor(tele, {...running, days: 71, pays: [6, 2], due: -9});
  // Payment is due today, the border between overdue and upcoming.
  seeds.motor(tele, {...running, days: 31, pays: [10, 1], due: 0});

  seeds.motor(client, {...running, days: 49, sample: 4, pays: [6, 2], due: 12, overrides: plate('5ขจ2208')});
}
