import type {RefObject} from 'react';
import {openWarnings} from '@/core/alert/dropDownHolder';
import {delay} from '@/core/clock';
import type {ModalWarnPaymentHandle} from '@/dialogs/modals/payment/ModalWarnPayment';

/** Shows why a payment can't continue. Only the first line of the message is large. */
export const showPaymentFailure = (message: string) => openWarnings(message.split('\n'));

/**
 * Shows why a request failed. A message with a semicolon says why the server rejected a slip, and is shown in a dialog.
 * The dialog opens after the loading card has closed.
 */
export async function showSlipFailure(message: string, refusalDialog: RefObject<ModalWarnPaymentHandle | null>) {
  if (!message.includes(';')) return showPaymentFailure(message);
  await delay();
  refusalDialog.current?.openModal(message);
}
