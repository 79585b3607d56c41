import {NEW_WORK} from '@/constants/jobs/workTypes';
import {isSet} from '@/core/forms/given';
import {type Commission, earningsAfterTax, findTooLowPremiumMessage, parseBaht} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {PaymentChange, Warn} from './calPayment';
import type {PayTerms} from './payTerms';
import {premiumCommission} from './premiumCommission';

const isHealth = ({flow}: PaymentRecord) => flow === 'HEALTH';
export const noInstalmentsMessage = ({company = ''}: PaymentRecord) => `${company} ไม่สามารถผ่อนได้`;

/**
 * Returns the commission that is left after the deduction for instalments, in per cent. Only health insurance requires
 * that something is left, so this is `Infinity` for other insurance.
 */
export const remainingCommissionPercent = (sale: PaymentRecord, {percent}: Commission, count: number) =>
  isHealth(sale) ? percent - count : Number.POSITIVE_INFINITY;

/** Whether a premium is high enough for instalments. Warns if it isn't. */
export function canPayByInstalments({amount_inc}: PaymentRecord, warn: Warn): boolean {
  const refusal = findTooLowPremiumMessage(amount_inc);
  if (refusal) warn(refusal);
  return !refusal;
}

/**
 * Returns the requested number of instalments, or a lower number that the line of business allows; 0 if it allows no
 * instalments.
 */
export function limitInstalmentCount(asked: number, sale: PaymentRecord, warn: Warn): number {
  const lower = (count: number, header: string) => {
    warn(header);
    return count;
  };
  if (!isSet(sale.installment)) return lower(0, sale.text_installment || noInstalmentsMessage(sale));
  if (!canPayByInstalments(sale, warn)) return 0;
  if (isHealth(sale)) return asked > 6 ? lower(6, 'ประกันประเภทนี้ผ่อนได้ไม่เกิน 6 งวด') : asked;
  return asked > 3 ? lower(3, 'ประกันประเภทนี้ผ่อนได้แค่ 3 งวด') : asked;
}

interface EarningTerms {
  /** Percentage points of the commission that each instalment costs. 1 by default. */
  instalmentCost?: number;
  /** Value-added tax as a fraction of the commission. 0 by default. */
  vatShare?: number;
}

/** Returns what a non-motor sale earns, which has only one premium. */
export function nonMotorEarnings(
  change: PaymentChange,
  commission: Commission,
  method: PayTerms,
  {instalmentCost = 1, vatShare = 0}: EarningTerms = {},
) {
  const {candidate, loaded} = change;
  const hasInstalments = method.count >= 3;
  const deduction = hasInstalments ? method.count * instalmentCost : 0;
  const {premium, isTransfer, figures} = premiumCommission(change, commission, method, deduction);
  const earnings = {
    premium,
    vat: premium * vatShare,
    compulsory: 0,
    coupon: parseBaht(candidate.coupon_addon),
    cheer: 0,
    plus: parseBaht(candidate.com_plus_new),
  };
  const cheer = hasInstalments ? loaded.cheer_install : loaded.cheer_one;
  return {
    earnings,
    ...earningsAfterTax(earnings, isTransfer),
    // The extra commission for new business isn't included in the total, as it is paid separately.
    figures: {...figures, com_cheer: candidate.type_work === NEW_WORK ? cheer : 0} satisfies Partial<PaymentRecord>,
  };
}
