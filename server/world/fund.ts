import {percentageOf} from '@/core/lib/payment/figures';
import {amountOf, baht, beforeTax} from './money';

/**
 * What the fund of the government officers pays of a premium, in per cent: the broker's part (`com_kuv`) and the
 * insurer's part (`com_ins`).
 */
export const FUND = {com_kuv: 3, com_ins: 2};

/**
 * Returns the amount in baht that the fund pays of a premium. From three instalments on, this is only the insurer's
 * part. The tax factor is the same as in the app.
 */
export function fundPart(premium: unknown, type_pay: unknown = 0): number {
  const count = Number(type_pay);
  const ofBroker = Math.max(FUND.com_kuv - (count < 3 ? 0 : count), 0);
  return percentageOf(1.074 * beforeTax(premium), ofBroker + FUND.com_ins);
}

/** The share of a premium that the officer has to pay. */
const LEFT = 1 - fundPart(100_000) / 100_000;

/**
 * Returns the whole premium for which a government officer pays `price` (without instalments) and the fund pays the
 * rest. The fund's part depends on the premium, so the function approaches the result step by step. It starts with
 * whole baht, as in the price list, because premiums that differ by a satang can lead to the same price.
 */
export function officerPremium(price: unknown, guess = Math.round(amountOf(price) / LEFT)): number {
  const premium = baht(amountOf(price) + fundPart(guess));
  return premium === guess ? premium : officerPremium(price, premium);
}
