import {share} from '@/core/lib/payment/figures';
import {amountOf, baht, beforeTax} from './money';

/** Per cent of an officer's premium that their fund takes over: for the broker, and for the insurer. */
export const FUND = {com_kuv: 3, com_ins: 2};

/** What the fund takes over of a premium. By instalments the broker's part is less. The app reckons it with these taxes. */
export function fundPart(premium: unknown, type_pay: unknown = 0): number {
  const count = Number(type_pay);
  const ofBroker = Math.max(FUND.com_kuv - (count < 3 ? 0 : count), 0);
  return share(1.074 * beforeTax(premium), ofBroker + FUND.com_ins);
}

/** What is left to pay of each baht of a premium. */
const LEFT = 1 - fundPart(100_000) / 100_000;

/**
 * The premium of which an officer pays `price` in full, and the fund the rest. That depends on the premium itself, which
 * is found by and by. Some premiums a satang apart leave the same price: those of the price list are whole baht.
 */
export function officerPremium(price: unknown, guess = Math.round(amountOf(price) / LEFT)): number {
  const premium = baht(amountOf(price) + fundPart(guess));
  return premium === guess ? premium : officerPremium(price, premium);
}
