import {isFullCard} from '@/core/lib/payment/channels';
import {isInstalmentCount} from '@/core/lib/payment/figures';
import type {PaymentRow} from '@/forms/payment/paymentRows';
import {
  afterCardCostRows,
  afterInstalmentCostRow,
  couponRow,
  findCommissionEnd,
  hasCoupon,
} from '@/forms/payment/paymentRows';
import type {PaymentChange} from './calPayment';
import type {PayTerms} from './payTerms';

/**
 * Returns the summary rows with the earnings from a sale, including rows for a coupon and for instalments.
 * @param deduction percentage points to show as the deduction for instalments
 * @param hasCardRow whether to show the additional deduction for instalments by card
 */
export function earningRows(
  base: readonly PaymentRow[],
  {candidate}: PaymentChange,
  method: PayTerms,
  deduction: number,
  {hasCardRow = true} = {},
): PaymentRow[] {
  const isByCard = isFullCard(method.chanel_main);
  // If the insurer charges the card itself, there is no row for the total earnings.
  const rows = isByCard && method.chanel === 'เข้าประกัน' ? base.slice(0, -1) : [...base];
  const end = findCommissionEnd(rows);
  const tax = rows.findIndex(({ref}) => ref === 'discount_com');
  if (hasCoupon(candidate.coupon_addon, candidate.code_show))
    rows.splice(isByCard ? end - 1 : tax, 0, couponRow(candidate.select_coupon));
  if (isInstalmentCount(method.count))
    rows.splice(end, 0, afterInstalmentCostRow(deduction), ...(hasCardRow ? afterCardCostRows(method) : []));
  return rows;
}
