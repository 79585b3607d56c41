import type {InstallmentRow, InstallmentToPay} from '@/core/records/installment';
import {sessionStore} from '@/core/session/sessionStore';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import {isLastInstalment} from './attachRules';

/** What the app has seen of the payment of an instalment by Thai QR. */
interface QrPayment {
  /** When its code first came up. */
  shownAt?: Date;
  /** The fine that it asked for as well. */
  fined?: Pick<InstallmentToPay, 'fine' | 'type_attach'>;
  /** When word came of a payment, as long as the contract hasn't told for which instalment. */
  announcedAt?: Date;
  paidAt?: Date;
}

const payments = new Map<string, QrPayment>();

/** It outlives the screen, which may be left before the payment is recorded, and is its user's. */
export function getQrPayment({quo_num, index}: InstallmentToPay): QrPayment {
  const key = [sessionStore.cuscode, quo_num, index].join(' ');
  const payment = payments.get(key) ?? {};
  payments.set(key, payment);
  return payment;
}

/** One that is paid, with the fine of its code: who comes back to record the payment isn't asked about the fine again. */
export const withPaidFine = (pay: InstallmentToPay): InstallmentToPay =>
  pay.status === PAID_BY_QR ? {...pay, ...getQrPayment(pay).fined} : pay;

/**
 * Whether an instalment is paid, by its row in the contract. A notice names the contract alone and may come twice, and
 * the row may still wait when it comes: then it is for an instalment whose code was out. The server itself records the
 * last one, so only its row counts.
 */
export function isInstalmentPaid({status}: InstallmentRow, {shownAt, announcedAt}: QrPayment, pay: InstallmentToPay) {
  if (status === 'wait') return !isLastInstalment(pay) && Boolean(shownAt && announcedAt && shownAt <= announcedAt);
  return status === PAID_BY_QR || status === 'success';
}
