import {entryKey} from '@/core/forms/fields';
import type {FieldOption, FormField} from '@/core/types/form';
import {input, next, required} from './fields';
import {juristicPerson, naturalPerson} from './holderTypes';
import {overrideFields} from './overrideFields';

export {juristicPerson, naturalPerson};

/** The field for a company's name, instead of the row for a person's first and last name. */
const companyName = required(input(6, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')}));
/** Settings that turn the field for a person's ID card number into one for a company's tax number. */
const taxNumber = {label: 'เลขประจำตัวผู้เสียภาษี', placeholder: 'กรอกเลขประจำตัวผู้เสียภาษี', hint: undefined};

/** The fields and rows that companies don't have, by their `entryKey`. */
const personalFields = ['birth_day'];

/**
 * Adapts a policyholder form to the holder type: companies have a single name, a tax number and no date of birth.
 * When the holder type changes, the screen has to reset the answers that depend on it, such as the title.
 */
export function holderForm(form: readonly FormField[], holderType?: string): readonly FormField[] {
  if (holderType !== juristicPerson) return form;
  return overrideFields(form, {id_card: taxNumber})
    .filter((entry) => !personalFields.includes(entryKey(entry)))
    .map((entry) => (entryKey(entry) === 'name' ? companyName : entry));
}

/** Returns the titles for persons or those for companies, depending on the holder type. */
export const filterTitles = (titles: readonly FieldOption[], holderType: string): FieldOption[] =>
  titles.filter(({type}) => type === holderType);
