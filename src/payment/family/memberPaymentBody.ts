import {agentPaymentBody} from './agentPaymentBody';
import type {PaymentSettings} from './paymentSettings';

/** A member's payment has no gift and no reductions but the one total discount. */
const agentsOnly = [
  'show_price_transfer',
  'show_price_customer',
  'gpf_info',
  'product_addon',
  'is_special_product',
  'discount_special',
];

/** What the server keeps of a member's payment. The discount always comes off the price. */
export const memberPaymentBody: PaymentSettings['paymentBody'] = (values, loaded) => ({
  ...Object.fromEntries(Object.entries(agentPaymentBody(values, loaded)).filter(([key]) => !agentsOnly.includes(key))),
  comcheck: 'success',
});
