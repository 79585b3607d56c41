import {action, makeObservable, observableRef} from 'mobx';
import type {InstallmentContract, InstallmentRow, InstallmentToPay} from '@/core/records/installment';
import {sessionStore} from '@/core/session/sessionStore';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import {isLastInstalment} from './attachRules';
import {findInstalment} from './recordInstalmentPayment';

/** What the app knows about the payment of an instalment by Thai QR. */
export class QrPayment {
  /** When the QR code was first shown. */
  shownAt?: Date;
  /** The fine that the QR code included. */
  includedFine?: Pick<InstallmentToPay, 'fine' | 'type_attach'>;
  /** When a socket event last announced a payment. Reset once the contract has been checked for the payment. */
  announcedAt?: Date;
  /**
   * When the instalment was paid; `undefined` if no payment is known. Observable, so that all open screens for the
   * instalment show the payment.
   */
  paidAt?: Date = undefined;

  constructor() {
    makeObservable(this, {paidAt: observableRef, setPaidAt: action});
  }

  setPaidAt(paidAt: Date | undefined) {
    this.paidAt = paidAt;
  }
}

const payments = new Map<string, QrPayment>();

/**
 * Returns what is known about the QR payment of an instalment. The data stays in memory after the user has left the
 * screen, as the payment may not have been recorded yet.
 */
export function getQrPayment({quo_num, index}: InstallmentToPay): QrPayment {
  const key = [sessionStore.cuscode, quo_num, index].join(' ');
  const payment = payments.get(key) ?? new QrPayment();
  payments.set(key, payment);
  return payment;
}

/** Replaces the fine of an instalment that was paid by QR code with the one that the QR code included. */
export const withFineFromQrPayment = (pay: InstallmentToPay): InstallmentToPay =>
  pay.status === PAID_BY_QR ? {...pay, ...getQrPayment(pay).includedFine} : pay;

/**
 * Whether an instalment is paid. While its status is "wait", it is treated as paid if a payment event has arrived since
 * its QR code was shown, as the event doesn't say which instalment was paid. This doesn't apply to the last instalment,
 * as the server records that payment by itself.
 */
function isInstalmentPaid({status}: InstallmentRow, {shownAt, announcedAt}: QrPayment, pay: InstallmentToPay) {
  if (status === 'wait') return !isLastInstalment(pay) && Boolean(shownAt && announcedAt && shownAt <= announcedAt);
  return status === PAID_BY_QR || status === 'success';
}

/** Returns the row of an instalment in the contract if the instalment is paid. */
export function findPaidInstalment(contract: InstallmentContract, payment: QrPayment, pay: InstallmentToPay) {
  const row = findInstalment(contract, pay.index);
  return row && isInstalmentPaid(row, payment, pay) ? row : undefined;
}
