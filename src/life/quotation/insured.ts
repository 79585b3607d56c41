import {listOf} from '@/core/forms/given';
import type {FieldOption} from '@/core/types/form';
import {juristicPerson} from '@/forms/fields/holderKinds';
import type {FieldChange} from '@/forms/fields/useFormScreen';

// What the forms about the insured have in common.

export interface InsuredLists {
  data_title?: readonly FieldOption[] | null;
  data_day?: readonly FieldOption[] | null;
  data_month?: readonly FieldOption[] | null;
  data_year?: readonly FieldOption[] | null;
}

/** The server's titles are also those of companies. */
export const personTitles = ({data_title}: InsuredLists) =>
  listOf(data_title).filter(({type}) => type !== juristicPerson);

/** A phone number takes digits only. */
export const refusesLetters = ({field, value}: FieldChange) =>
  field.format === 'phone_number' && /\D/.test(String(value)) ? false : undefined;
