import {toList} from '@/core/forms/given';
import {PAID} from '@/core/lib/jobs/status';
import {isByInstalments, isFullCard} from '@/core/lib/payment/channels';
import {GET_DETAIL_INSTALLMENT, GET_DETAIL_PAYMENT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {PaymentRecord} from '@/core/records/payment';

/**
 * Whether the broker's staff or the insurer seem to have charged the card of a paid sale. The server only has card data
 * if a final request included it.
 */
export const wasCardChargedOffline = ({status, credit_card}: Pick<PaymentRecord, 'status' | 'credit_card'>) =>
  status === PAID && Object.values(credit_card ?? {}).some(Boolean);

/**
 * Whether there is proof that the server has received the final request of a paid sale: a slip or a card document or,
 * for instalments, a contract whose first instalment is paid or being checked.
 */
export async function hasFinalRequestProof({
  quo_num,
  chanel_main,
}: Pick<PaymentRecord, 'quo_num' | 'chanel_main'>): Promise<boolean> {
  if (isByInstalments(chanel_main)) {
    const {result} = await GET(GET_DETAIL_INSTALLMENT(quo_num));
    return ['verify', 'success'].includes(toList(result?.installments)[0]?.status ?? '');
  }
  const {result} = await GET(GET_DETAIL_PAYMENT(quo_num));
  // With a transfer, a card document is ignored, as it belongs to a card that was declined before.
  return Boolean(result?.bill_tran || (isFullCard(chanel_main) && result?.bill_credit1));
}
