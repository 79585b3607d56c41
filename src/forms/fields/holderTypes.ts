import {toList} from '@/core/forms/given';
import type {FieldOption} from '@/core/types/form';

// The holder types are in a separate file, because the forms import images, which can't be loaded outside the app. Some
// rules that use the holder types also run there.

export const naturalPerson = 'บุคคลทั่วไป';
export const juristicPerson = 'นิติบุคคล';

/** Returns the titles for a form that is only about persons. The server's list also contains titles for companies. */
export const filterPersonTitles = (titles: readonly FieldOption[] | null | undefined): FieldOption[] =>
  toList(titles).filter(({type}) => type !== juristicPerson);
