import {getQuonumSufix} from '@/core/lib/jobs/quotationPayloads';
import {isByInstalments} from '@/core/lib/payment/channels';
import {GET_LINK_CREDIT_CARD} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {CardLinkRequest, PaymentRecord} from '@/core/records/payment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';

/** Returns the request for an online card payment, which is always for the full amount. */
export function cardLinkRequest({quo_num, type_pay, chanel_main, amount_pay}: PaymentRecord): CardLinkRequest {
  const isInstalment = isByInstalments(chanel_main);
  return {
    installmentPeriodFilter: isInstalment ? [Number(type_pay)] : undefined,
    quo_num,
    invoiceNo: getQuonumSufix(quo_num, type_pay ?? 0),
    description: `เลขรายการ: ${quo_num}`,
    paymentChannel: [isInstalment ? 'IPP' : 'CC'],
    amount: amount_pay,
  };
}

/** Requests the online payment page for a card. Stores the amount, as it may change before the customer pays. */
export function requestCardPaymentPage(request: CardLinkRequest) {
  getOrCreateBegunJob(request.quo_num).payment.asked.card = request.amount;
  return POST(GET_LINK_CREDIT_CARD, request);
}
