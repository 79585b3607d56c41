import type {PaymentRecord, SentChoices} from '@/core/records/payment';
import type {QuotedFigures} from '../amounts/calPayment';
import {agentPaymentBody} from './agentPaymentBody';

/**
 * Returns the choices and amounts to save on the server for a member's motor payment, without those that only agents
 * have, such as gifts and special discounts. The status of the commission (`comcheck`) is always "success", as members
 * get the commission as a discount.
 */
export function memberPaymentBody(values: PaymentRecord, quotedFigures: QuotedFigures): SentChoices {
  const {
    show_price_transfer,
    show_price_customer,
    gpf_info,
    product_addon,
    is_special_product,
    discount_special,
    ...body
  } = agentPaymentBody(values, quotedFigures);
  return {...body, comcheck: 'success'};
}
