import {toList} from '@/core/forms/given';
import type {FieldOption} from '@/core/types/form';

// The holder types, apart from the forms that ask for them: rules that also run outside the app can't load its pictures.

export const naturalPerson = 'บุคคลทั่วไป';
export const juristicPerson = 'นิติบุคคล';

/** The titles for a form that only persons fill in. The server's are also those of companies. */
export const filterPersonTitles = (titles: readonly FieldOption[] | null | undefined): FieldOption[] =>
  toList(titles).filter(({type}) => type !== juristicPerson);
