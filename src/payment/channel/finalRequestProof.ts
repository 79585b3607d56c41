import {toList} from '@/core/forms/given';
import {PAID} from '@/core/lib/jobs/status';
import {isByInstalments, isFullCard} from '@/core/lib/payment/channels';
import {GET_DETAIL_INSTALLMENT, GET_DETAIL_PAYMENT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {PaymentRecord} from '@/core/records/payment';

/** The card data that the server holds of a paid sale is what the broker's staff charged. It came with the last upload. */
export const isChargedByBroker = ({status, credit_card}: Pick<PaymentRecord, 'status' | 'credit_card'>) =>
  status === PAID && Object.values(credit_card ?? {}).some(Boolean);

/**
 * Whether the final request of a paid sale was sent before, on another day or device. The plan doesn't contain this, but
 * a final request leaves a slip or a card document, and for instalments a contract whose first instalment is paid.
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
  // After a transfer, a card document belongs to a card that was declined before.
  return Boolean(result?.bill_tran || (isFullCard(chanel_main) && result?.bill_credit1));
}
