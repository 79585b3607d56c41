/*
 * Seeds the completed sales of a tele-sales user from a table of buyers. A buyer's position in the
 * table decides the sale's age, its progress and whether a sales channel is recorded, so
 * reordering the rows changes more than the order.
 */
import type {Account} from '../world/account';
import {personAsCustomer} from './customers';
import type {JobSeeds} from './jobSeeds';

const buyers = [
  ['HOME', 'นาย', 'กฤษฎา', 'ชินวงศ์'],
  ['PA', 'นางสาว', 'เกศินี', 'มณีรัตน์'],
  ['TRAVEL', 'นาง', 'จารุวรรณ', 'พัฒนสิน'],
  ['AUTO', 'นาย', 'ชัยวัฒน์', 'ศิริโชติ'],
  ['HEALTH', 'นางสาว', 'ณิชาภา', 'อมรเลิศ'],
  ['AUTO', 'นาย', 'ธีรพงษ์', 'สุวรรณภูมิ'],
  ['MISCELL', 'นาง', 'นันทนา', 'โชติกุล'],
  ['AUTO', 'นางสาว', 'ปาริชาต', 'เรืองศรี'],
] as const;

/** Creates a tele-sales user's sales in several lines of business. The fees for the older sales are already paid. */
export function seedTeleSales(seeds: JobSeeds, tele: Account) {
  for (const [at, [flow, title, firstname, lastname]] of buyers.entries()) {
    // Position 0 gives 12 days and 4 steps, position 4 gives 48 days and 7 steps. Positions 0, 3
    // and 6 leave `chanel_buy` empty.
    const sale = {
      days: 12 + at * 9,
      status: 'success',
      steps: at < 4 ? 4 : 7,
      overrides: {...personAsCustomer(title, firstname, lastname), chanel_buy: at % 3 ? 'โทรศัพท์' : ''},
    };
    // Motor sales have their own method, which takes no flow.
    if (flow === 'AUTO') seeds.motor(tele, sale);
    else seeds.other(tele, flow, sale);
  }
}
