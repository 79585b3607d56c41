/*
 * Builds a motor sale's earnings by payment method: `premiumCommission` settles the premium part
 * and `isTransfer`, which then decides where the compulsory part comes from and whether `plus` is
 * taxed.
 */
import {
  type Commission,
  type Earnings,
  earningsAfterTax,
  isInstalmentCount,
  parseBaht,
  percentageOf,
} from '@/core/lib/payment/figures';
import type {PayTerms} from './adjustPaymentMethod';
import type {PaymentChange} from './calPayment';
import {type Deductions, premiumCommission} from './premiumCommission';

/** Returns a seller's earnings from a motor sale before and after tax, and the commission fields to store. */
export function motorEarnings(
  change: PaymentChange,
  commission: Commission,
  method: PayTerms,
  {deduction, cardDeduction}: Deductions,
) {
  const {candidate, quotedFigures} = change;
  const {compulsory, percentCompulsory} = commission;
  const {premium, isTransfer, figures} = premiumCommission(change, commission, method, {deduction, cardDeduction});
  const hasInstalments = isInstalmentCount(method.count);
  // The card deduction lowers this rate only without instalments: with 12 per cent and a deduction
  // of 2, a full card payment gets 10, instalments keep 12. A transfer discards the result for the
  // quoted `loaded_com_prb`.
  const calculatedCompulsory = percentageOf(compulsory, percentCompulsory - (hasInstalments ? 0 : cardDeduction));
  const earnings: Earnings = {
    premium,
    compulsory: isTransfer ? quotedFigures.loaded_com_prb : calculatedCompulsory,
    coupon: parseBaht(candidate.coupon_addon),
    cheer: hasInstalments ? quotedFigures.cheer_install : quotedFigures.cheer_one,
    plus: parseBaht(candidate.com_plus_new),
  };
  return {earnings, ...earningsAfterTax(earnings, {isPlusTaxed: !isTransfer}), figures};
}
