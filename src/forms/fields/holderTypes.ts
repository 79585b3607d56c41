import {toList} from '@/core/forms/given';
import type {FieldOption} from '@/core/types/form';

// Don't import images in this file. It is also used outside the app, for example in the mock server's tests, where
// images can't be loaded.

export const naturalPerson = 'บุคคลทั่วไป';
export const juristicPerson = 'นิติบุคคล';

/** Returns the titles for persons. The server's list also contains titles for companies. */
export const filterPersonTitles = (titles: readonly FieldOption[] | null | undefined): FieldOption[] =>
  toList(titles).filter(({type}) => type !== juristicPerson);
