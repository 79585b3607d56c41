import {agentPaymentBody} from './agentPaymentBody';
import type {PaymentSettings} from './paymentSettings';

/** Values that aren't saved for members, who have no gift and only one total discount. */
const agentsOnly = [
  'show_price_transfer',
  'show_price_customer',
  'gpf_info',
  'product_addon',
  'is_special_product',
  'discount_special',
];

/**
 * Returns the choices and amounts of a member's motor payment, as saved on the server. `comcheck` is always "success",
 * as the discount is deducted from the price.
 */
export const memberPaymentBody: PaymentSettings['paymentBody'] = (values, loaded) => ({
  ...Object.fromEntries(Object.entries(agentPaymentBody(values, loaded)).filter(([key]) => !agentsOnly.includes(key))),
  comcheck: 'success',
});
