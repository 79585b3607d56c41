import {entryKey} from '@/core/forms/fields';
import type {FieldOption, FormField} from '@/core/types/form';
import {input, next, required} from './fields';
import {juristicPerson, naturalPerson} from './holderTypes';
import {overrideFields} from './overrideFields';

export {juristicPerson, naturalPerson};

/** The field for a company's name. Replaces the row that contains a person's first and last name. */
const companyName = required(input(6, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')}));
/** Settings that turn the field for the ID card number into one for the tax number, without the hint for foreigners. */
const taxNumber = {label: 'เลขประจำตัวผู้เสียภาษี', placeholder: 'กรอกเลขประจำตัวผู้เสียภาษี', hint: undefined};

/**
 * Adapts the policyholder form to the holder type: companies have a single name, a tax number and no date of birth.
 * Doesn't change any answers: screens have to reset those that depend on the holder type, such as the title.
 */
export function holderForm(form: readonly FormField[], holderType: string): readonly FormField[] {
  if (holderType !== juristicPerson) return form;
  return overrideFields(form, {id_card: taxNumber})
    .filter((entry) => entryKey(entry) !== 'birth_day')
    .map((entry) => (entryKey(entry) === 'name' ? companyName : entry));
}

/** Returns the titles that a policyholder of this type can have: those for persons, or those for companies. */
export const filterTitles = (titles: readonly FieldOption[], holderType: string): FieldOption[] =>
  titles.filter(({type}) => type === holderType);
