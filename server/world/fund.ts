import {percentageOf} from '@/core/lib/payment/figures';
import {amountOf, baht, beforeTax} from './money';

/**
 * Without instalments, the fund for government officers pays these shares of their premium, in per cent. The broker's
 * part is `com_kuv`, the insurer's part `com_ins`.
 */
export const FUND = {com_kuv: 3, com_ins: 2};

/**
 * Returns the amount in baht that the fund pays of a premium. With three or more instalments, it only pays the
 * insurer's part. The tax factor is the same as in the app.
 */
export function fundPart(premium: unknown, type_pay: unknown = 0): number {
  const count = Number(type_pay);
  const ofBroker = Math.max(FUND.com_kuv - (count < 3 ? 0 : count), 0);
  return percentageOf(1.074 * beforeTax(premium), ofBroker + FUND.com_ins);
}

/** The share of a premium that the officer has to pay. */
const LEFT = 1 - fundPart(100_000) / 100_000;

/**
 * Returns the full premium of a plan from the price that a government officer pays without instalments. The fund pays
 * the difference. As this amount depends on the premium, the function approaches the result step by step. The first
 * guess is in whole baht, like the premiums in the price list.
 */
export function officerPremium(price: unknown, guess = Math.round(amountOf(price) / LEFT)): number {
  const premium = baht(amountOf(price) + fundPart(guess));
  return premium === guess ? premium : officerPremium(price, premium);
}
