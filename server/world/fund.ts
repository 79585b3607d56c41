import {percentageOf} from '@/core/lib/payment/figures';
import type {PaymentDetail} from '@/core/records/payment';
import {amountOf, baht, beforeTax} from './money';

/**
 * The percentages of a premium that the pension fund for government officers pays: `com_kuv` plus `com_ins`, or only
 * `com_ins` if the officer pays by instalments.
 */
export const FUND = {com_kuv: 3, com_ins: 2} satisfies PaymentDetail['gpf_info'];

/**
 * Returns the part of a premium that the pension fund for government officers pays, in baht. A `type_pay` below 3 means
 * that there are no instalments. The factor 1.074 is the same as in the app.
 */
export function fundPart(premium: unknown, type_pay: unknown = 0): number {
  const count = Number(type_pay);
  const ofBroker = Math.max(FUND.com_kuv - (count < 3 ? 0 : count), 0);
  return percentageOf(1.074 * beforeTax(premium), ofBroker + FUND.com_ins);
}

/** The share of the premium that a government officer pays if there are no instalments. */
const OFFICER_SHARE = 1 - fundPart(100_000) / 100_000;

/**
 * Returns the full premium of a plan, calculated from the price that a government officer pays without instalments. The
 * pension fund's part depends on the full premium, so the function guesses the premium and corrects the guess until it
 * fits. The first guess is in whole baht, like the premiums in the price list.
 */
export function fullPremiumFromOfficerPrice(
  price: unknown,
  guess = Math.round(amountOf(price) / OFFICER_SHARE),
): number {
  const premium = baht(amountOf(price) + fundPart(guess));
  return premium === guess ? premium : fullPremiumFromOfficerPrice(price, premium);
}
