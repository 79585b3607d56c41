import type {FieldOption, FormField} from '@/core/types/form';
import {names} from './entries';
import {input, next, required} from './fields';
import {juristicPerson, naturalPerson} from './holderKinds';

export {juristicPerson, naturalPerson};

/** The one name of a company, in the place of the two of a person. */
export const companyName = (nextRef: string): FormField =>
  required(input(6, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next(nextRef)}));

/**
 * The holder's form for persons or for companies, which have one name. Every such form has the names at place 2. The
 * screen also clears the title and the last name.
 */
export const holderForm = (form: readonly FormField[], holderType: string, nextRef = 'tel'): FormField[] =>
  form.map((entry, place) => {
    if (place !== 2) return entry;
    return holderType === juristicPerson ? companyName(nextRef) : names(2, 'tel');
  });

/** The titles that go with a holder type. */
export const titlesOf = (titles: readonly FieldOption[], holderType: string): FieldOption[] =>
  titles.filter(({type}) => type === holderType);
