import {percentageOf} from '@/core/lib/payment/figures';
import {amountOf, baht, beforeTax} from './money';

/**
 * The percentages of the premium that the pension fund for government officers pays for its members: the broker's part
 * (`com_kuv`) and the insurer's part (`com_ins`). With instalments, the fund only pays the insurer's part.
 */
export const FUND = {com_kuv: 3, com_ins: 2};

/**
 * Returns the part of a premium that the pension fund for government officers pays, in baht. If `type_pay` is less than
 * 3, there are no instalments. The factor 1.074 is the same as in the app.
 */
export function fundPart(premium: unknown, type_pay: unknown = 0): number {
  const count = Number(type_pay);
  const ofBroker = Math.max(FUND.com_kuv - (count < 3 ? 0 : count), 0);
  return percentageOf(1.074 * beforeTax(premium), ofBroker + FUND.com_ins);
}

/** The share of the premium that a government officer pays if there are no instalments. */
const OFFICER_SHARE = 1 - fundPart(100_000) / 100_000;

/**
 * Returns the full premium of a plan from the price that a government officer pays without instalments. The officers'
 * fund pays the difference, which depends on the full premium. So the function starts with a guess, and repeats the
 * calculation until the result stays the same. The first guess is in whole baht, like the premiums in the price list.
 */
export function officerPremium(price: unknown, guess = Math.round(amountOf(price) / OFFICER_SHARE)): number {
  const premium = baht(amountOf(price) + fundPart(guess));
  return premium === guess ? premium : officerPremium(price, premium);
}
