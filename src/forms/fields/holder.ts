import {entryKey} from '@/core/forms/fields';
import type {FieldOption, FormField} from '@/core/types/form';
import {input, next, required} from './fields';
import {juristicPerson, naturalPerson} from './holderTypes';
import {overrideFields} from './overrideFields';

export {juristicPerson, naturalPerson};

/** The one name of a company, in the place of the two of a person. */
const companyName = required(input(6, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')}));
/** The hint is for foreigners. */
const taxNumber = {label: 'เลขประจำตัวผู้เสียภาษี', placeholder: 'กรอกเลขประจำตัวผู้เสียภาษี', hint: undefined};

/**
 * The holder's form for persons or for companies, which have one name, a number for their taxes and no birthday. The
 * screen also clears the title, the last name and the number.
 */
export function holderForm(form: readonly FormField[], holderType: string): readonly FormField[] {
  if (holderType !== juristicPerson) return form;
  return overrideFields(form, {id_card: taxNumber})
    .filter((entry) => entryKey(entry) !== 'birth_day')
    .map((entry) => (entryKey(entry) === 'name' ? companyName : entry));
}

/** The titles that go with a holder type. */
export const filterTitles = (titles: readonly FieldOption[], holderType: string): FieldOption[] =>
  titles.filter(({type}) => type === holderType);
