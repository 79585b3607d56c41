import {agentPaymentBody} from './agentPaymentBody';
import type {PaymentSettings} from './paymentSettings';

/** Keys that aren't sent for members, such as those of gifts and special discounts. */
const agentsOnly = [
  'show_price_transfer',
  'show_price_customer',
  'gpf_info',
  'product_addon',
  'is_special_product',
  'discount_special',
];

/**
 * Returns the choices and amounts to save on the server for a member's motor payment. The status of the commission
 * (`comcheck`) is always "success", as members get the commission as a discount.
 */
export const memberPaymentBody: PaymentSettings['paymentBody'] = (values, quotedFigures) => ({
  ...Object.fromEntries(
    Object.entries(agentPaymentBody(values, quotedFigures)).filter(([key]) => !agentsOnly.includes(key)),
  ),
  comcheck: 'success',
});
