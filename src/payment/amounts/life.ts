import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import type {PaymentChange, Warn} from './calPayment';
import {canPayByInstalments} from './nonMotor';
import {coverDateField, getFieldOptions} from './optionFields';
import {type PayTerms, payTerms} from './payTerms';

/** How a life premium is paid. The number of its instalments comes with the plan. */
export const lifePayTerms = (change: PaymentChange, warn: Warn): PayTerms =>
  payTerms(change, false, (asked) => (canPayByInstalments(change.candidate, warn) ? asked : 0), warn);

/** How the premium is paid, how the policy is delivered, and the day of the contract. Once it is paid, only that is left. */
export function lifeChoiceFields({candidate, now}: PaymentChange, form: readonly FormField[]): FormField[] {
  const [channels, delivery, day] = copyForm(form);
  // Compulsory insurance alone has one way less.
  if (candidate.prb === 'yeson') channels.data = getFieldOptions(channels).slice(0, -1);
  const contract = {...coverDateField(candidate, now), label: day.label};
  return candidate.isPay ? [contract] : [channels, delivery, contract];
}
