import {listOf} from '@/core/forms/given';
import {PAID} from '@/core/lib/jobs/status';
import {isByInstalments} from '@/core/lib/payment/channels';
import {GET_DETAIL_INSTALLMENT, GET_DETAIL_PAYMENT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {PaymentRecord} from '@/core/records/payment';

/** The card data that the server holds of a paid sale is what the broker's staff charged. It came with the last upload. */
export const isChargedByBroker = ({status, credit_card}: Pick<PaymentRecord, 'status' | 'credit_card'>) =>
  status === PAID && Object.values(credit_card ?? {}).some(Boolean);

/**
 * Whether the last upload of a paid sale was made before, on another day or device. The plan doesn't tell. But then there
 * is the slip or the document of the card, and by instalments a contract whose first one is paid.
 */
export async function isEndedBefore({
  quo_num,
  chanel_main,
}: Pick<PaymentRecord, 'quo_num' | 'chanel_main'>): Promise<boolean> {
  if (isByInstalments(chanel_main)) {
    const {result} = await GET(GET_DETAIL_INSTALLMENT(quo_num));
    return ['verify', 'success'].includes(listOf(result?.installments)[0]?.status ?? '');
  }
  const {result} = await GET(GET_DETAIL_PAYMENT(quo_num));
  return Boolean(result?.bill_tran || result?.bill_credit1);
}
