import {NEW_WORK} from '@/constants/jobs/workTypes';
import {isSet} from '@/core/forms/given';
import {type Commission, earningsAfterTax, findTooLowPremiumMessage, parseBaht} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {PaymentChange, Warn} from './calPayment';
import type {PayTerms} from './payTerms';
import {premiumCommission} from './premiumCommission';

const isHealth = ({flow}: PaymentRecord) => flow === 'HEALTH';
export const noInstalmentsMessage = ({company = ''}: PaymentRecord) => `${company} ไม่สามารถผ่อนได้`;

/** What of the commission is left after so many instalments. Only health insurance asks for something to be left. */
export const remainingCommissionPercent = (sale: PaymentRecord, {percent}: Commission, count: number) =>
  isHealth(sale) ? percent - count : Number.POSITIVE_INFINITY;

/** Whether a premium can be paid by instalments. */
export function canPayByInstalments({amount_inc}: PaymentRecord, warn: Warn): boolean {
  const refusal = findTooLowPremiumMessage(amount_inc);
  if (refusal) warn(refusal);
  return !refusal;
}

/** The number of instalments asked for, or a lower one that the line of insurance allows; 0 when it allows none. */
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
  /** Percentage points of the commission that each instalment costs. */
  instalmentCost?: number;
  /** The part of the commission that is value-added tax. */
  vatShare?: number;
}

/** What a sale earns that has one premium. */
export function nonMotorEarnings(
  change: PaymentChange,
  commission: Commission,
  way: PayTerms,
  {instalmentCost = 1, vatShare = 0}: EarningTerms = {},
) {
  const {candidate, loaded} = change;
  const hasInstalments = way.count >= 3;
  const deduction = hasInstalments ? way.count * instalmentCost : 0;
  const {premium, isTransfer, figures} = premiumCommission(change, commission, way, deduction);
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
    // The extra for new business is told, and paid another way.
    figures: {...figures, com_cheer: candidate.type_work === NEW_WORK ? cheer : 0} satisfies Partial<PaymentRecord>,
  };
}
