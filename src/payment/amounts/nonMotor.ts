import {NEW_WORK} from '@/constants/jobs/workTypes';
import {isSet} from '@/core/forms/given';
import {
  CARD_INSTALL_DEDUCTION,
  type Commission,
  earningsAfterTax,
  findTooLowPremiumMessage,
  isInstalmentCount,
  parseBaht,
} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import {type AllowedInstalments, noInstalmentsMessage, type PayTerms} from './adjustPaymentMethod';
import type {PaymentChange} from './calPayment';
import {premiumCommission} from './premiumCommission';

const isHealth = ({flow}: PaymentRecord) => flow === 'HEALTH';

/**
 * For health insurance, returns the commission that is left after the deduction for instalments, in per cent. For other
 * insurance, returns `Infinity`, as its commission doesn't limit the number of instalments.
 */
export const healthCommissionOrInfinity = (sale: PaymentRecord, {percent}: Commission, count: number) =>
  isHealth(sale) ? percent - count : Number.POSITIVE_INFINITY;

/**
 * Returns the requested number of instalments, or a lower number that the sale allows. Doesn't check the commission.
 */
export function limitNonMotorInstalments(requestedCount: number, sale: PaymentRecord): AllowedInstalments {
  if (!isSet(sale.installment)) return {count: 0, warnings: [sale.text_installment || noInstalmentsMessage(sale)]};
  const refusal = findTooLowPremiumMessage(sale.amount_inc);
  if (refusal) return {count: 0, warnings: [refusal]};
  if (isHealth(sale) && requestedCount > 6) return {count: 6, warnings: ['ประกันประเภทนี้ผ่อนได้ไม่เกิน 6 งวด']};
  if (!isHealth(sale) && requestedCount > 3) return {count: 3, warnings: ['ประกันประเภทนี้ผ่อนได้แค่ 3 งวด']};
  return {count: requestedCount, warnings: []};
}

interface EarningTerms {
  /** Percentage points by which each instalment reduces the commission. 1 by default. */
  instalmentCost?: number;
  /** Value-added tax as a fraction of the commission. 0 by default. */
  vatShare?: number;
}

/** Returns a seller's earnings from a non-motor sale before and after tax, and the commission fields to store. */
export function nonMotorEarnings(
  change: PaymentChange,
  commission: Commission,
  method: PayTerms,
  {instalmentCost = 1, vatShare = 0}: EarningTerms = {},
) {
  const {candidate, quotedFigures} = change;
  const hasInstalments = isInstalmentCount(method.count);
  const deduction = hasInstalments ? method.count * instalmentCost : 0;
  const deductions = {deduction, cardDeduction: CARD_INSTALL_DEDUCTION};
  const {premium, isTransfer, figures} = premiumCommission(change, commission, method, deductions);
  const earnings = {
    premium,
    vat: premium * vatShare,
    compulsory: 0,
    coupon: parseBaht(candidate.coupon_addon),
    cheer: 0,
    plus: parseBaht(candidate.com_plus_new),
  };
  const cheer = hasInstalments ? quotedFigures.cheer_install : quotedFigures.cheer_one;
  return {
    earnings,
    ...earningsAfterTax(earnings, {isPlusTaxed: !isTransfer}),
    // The sales bonus is only paid for new business. It isn't included in the earnings, as it is paid separately.
    figures: {...figures, com_cheer: candidate.type_work === NEW_WORK ? cheer : 0} satisfies Partial<PaymentRecord>,
  };
}
