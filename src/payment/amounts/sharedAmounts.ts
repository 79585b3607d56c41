import {currentTime} from '@/core/clock';
import {calOverWarrantyNew} from '@/core/lib/dates/coverDates';
import {checkOverInstall} from '@/core/lib/dates/dueDates';
import {paymentMethodKind} from '@/core/lib/payment/channels';
import {type Earnings, parseBaht} from '@/core/lib/payment/figures';
import {to2Digit} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import type {PayTerms} from './adjustPaymentMethod';
import type {PaymentChange} from './calPayment';

interface Balance {
  earnings: Earnings;
  tax: number;
  fee: number;
  total: number;
  discount: number;
}

/** Returns the values of the payment record that are calculated in the same way for agents and members. */
export function sharedAmounts(
  {candidate, now = currentTime()}: PaymentChange,
  {chanel_main, chanel, count}: PayTerms,
  {earnings, tax, fee, total, discount}: Balance,
): Partial<PaymentRecord> {
  const net = to2Digit(Math.max(total - discount, 0));
  return {
    chanel_main,
    chanel,
    type_pay: count,
    com_prb: to2Digit(earnings.compulsory),
    com_cheer: earnings.cheer,
    discount_com: to2Digit(tax),
    amount_trans: fee,
    com_inc_prb: total,
    com_final: net,
    com_sum: net,
    amount_sum: to2Digit(parseBaht(candidate.amount_inc_prb) - discount),
    pay_chanel: paymentMethodKind({chanel_main, chanel}) === 'transfer' ? 'QRCode' : 'โอน',
    // How far in the future the cover starts. The available instalment plans can depend on it.
    over_warranty: checkOverInstall(candidate.date_warranty || calOverWarrantyNew(now), now),
  };
}
