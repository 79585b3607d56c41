import {agentPaymentBody} from './agentPaymentBody';
import type {PaymentSettings} from './paymentSettings';

/** Keys of the values that aren't saved for members: those about gifts and separate discounts. */
const agentsOnly = [
  'show_price_transfer',
  'show_price_customer',
  'gpf_info',
  'product_addon',
  'is_special_product',
  'discount_special',
];

/**
 * Returns the choices and amounts to save on the server for a member's motor payment. `comcheck` is always "success",
 * as the discount is deducted from the price.
 */
export const memberPaymentBody: PaymentSettings['paymentBody'] = (values, loaded) => ({
  ...Object.fromEntries(Object.entries(agentPaymentBody(values, loaded)).filter(([key]) => !agentsOnly.includes(key))),
  comcheck: 'success',
});
