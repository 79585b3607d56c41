import {findTooLowPremiumMessage} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import {type AllowedInstalments, adjustPaymentMethod, type PayTerms} from './adjustPaymentMethod';
import type {PaymentChange, Warn} from './calPayment';

/** Returns the requested number of instalments; 0 if the premium is too low for instalments. */
function limitByPremium(requestedCount: number, {amount_inc}: PaymentRecord): AllowedInstalments {
  const refusal = findTooLowPremiumMessage(amount_inc);
  return refusal ? {count: 0, warnings: [refusal]} : {count: requestedCount, warnings: []};
}

/** Returns how a life premium is paid. The plan determines the number of instalments, so the user can't change it. */
export const adjustLifePaymentMethod = (change: PaymentChange, warn: Warn): PayTerms =>
  adjustPaymentMethod(
    change,
    {limitInstalments: (requestedCount) => limitByPremium(requestedCount, change.candidate)},
    warn,
  );
