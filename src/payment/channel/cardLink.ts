import {getQuonumSufix} from '@/core/lib/jobs/quotationPayloads';
import {isByInstalments} from '@/core/lib/payment/channels';
import {GET_LINK_CREDIT_CARD} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {CardLinkRequest, PaymentRecord} from '@/core/records/payment';
import {getBegunJob} from '@/core/session/begunJob';

/** The question for an online card payment of a quotation, always for the whole amount. */
export function cardLinkRequest({quo_num, type_pay, chanel_main, amount_pay}: PaymentRecord): CardLinkRequest {
  const isInstalment = isByInstalments(chanel_main);
  return {
    ...(isInstalment && {installmentPeriodFilter: [Number(type_pay)]}),
    quo_num,
    invoiceNo: getQuonumSufix(quo_num, type_pay ?? 0),
    description: `เลขรายการ: ${quo_num}`,
    paymentChannel: [isInstalment ? 'IPP' : 'CC'],
    amount: amount_pay,
  };
}

/** Asks for the page on which the card is charged. From then on the customer can pay there. */
export function requestCardLink(request: CardLinkRequest) {
  getBegunJob(request.quo_num).payment.asked.card = request.amount;
  return POST(GET_LINK_CREDIT_CARD, request);
}
