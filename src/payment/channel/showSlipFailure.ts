import type {RefObject} from 'react';
import {showWarnings} from '@/core/alert/dropDownHolder';
import {delay} from '@/core/clock';
import type {ModalWarnPaymentHandle} from '@/dialogs/modals/payment/ModalWarnPayment';

/** Shows why a payment can't continue. The first line of the message becomes the heading. */
export const showPaymentFailure = (message: string) => showWarnings(message.split('\n'));

/**
 * Shows why a request failed. If the server has rejected the slip, the message contains a semicolon and is shown in a
 * dialog.
 */
export async function showSlipFailure(message: string, refusalDialog: RefObject<ModalWarnPaymentHandle | null>) {
  if (!message.includes(';')) return showPaymentFailure(message);
  // The dialog can only open after the loading card has closed.
  await delay();
  refusalDialog.current?.openModal(message);
}
