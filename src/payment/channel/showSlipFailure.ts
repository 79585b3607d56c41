import type {RefObject} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {delay} from '@/core/clock';
import type {ModalWarnPaymentHandle} from '@/dialogs/modals/payment/ModalWarnPayment';

/** Tells why a slip wasn't taken. A refusal names someone who can help; it opens once the loading card has gone. */
export async function showSlipFailure(message: string, refusal: RefObject<ModalWarnPaymentHandle | null>) {
  if (!message.includes(';')) return openFlashMessage({type: 'warn', header: message});
  await delay();
  refusal.current?.openModal(message);
}
