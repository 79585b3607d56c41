import {isFullCard} from '@/core/lib/payment/channels';
import {findTooLowPremiumMessage} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import type {PaymentChange, Warn} from './calPayment';
import {coverDateField, getFieldOptions} from './optionFields';
import {type AllowedInstalments, type PayTerms, payTerms} from './payTerms';

/** Returns the requested number of instalments; 0 if the premium is too low for instalments. */
function limitByPremium(requestedCount: number, {amount_inc}: PaymentRecord): AllowedInstalments {
  const refusal = findTooLowPremiumMessage(amount_inc);
  return refusal ? {count: 0, warnings: [refusal]} : {count: requestedCount, warnings: []};
}

/** Returns how a life premium is paid. The plan determines the number of instalments, so the user can't change it. */
export const lifePayTerms = (change: PaymentChange, warn: Warn): PayTerms =>
  payTerms(change, {limitInstalments: (requestedCount) => limitByPremium(requestedCount, change.candidate)}, warn);

/**
 * Returns the fields for the payment, the delivery and the contract date. Once the premium is paid or a payment is
 * pending, only the contract date is left.
 */
export function lifeChoiceFields({candidate, now}: PaymentChange, form: readonly FormField[]): FormField[] {
  const [channels, delivery, day] = copyForm(form);
  // Removes the card payment, as it isn't available for compulsory cover that is sold alone.
  if (candidate.prb === 'yeson') channels.data = getFieldOptions(channels).filter(({value}) => !isFullCard(value));
  const contract = {...coverDateField(candidate, now), label: day.label};
  return candidate.isPay ? [contract] : [channels, delivery, contract];
}
