import {toList} from '@/core/forms/given';
import type {FieldOption} from '@/core/types/form';

// Some files that import this one also run outside the app, for example in the stand-in's tests. Images can't be loaded
// there, so this file mustn't import any.

export const naturalPerson = 'บุคคลทั่วไป';
export const juristicPerson = 'นิติบุคคล';

/** Returns the titles for persons. The server's list also contains titles for companies. */
export const filterPersonTitles = (titles: readonly FieldOption[] | null | undefined): FieldOption[] =>
  toList(titles).filter(({type}) => type !== juristicPerson);
