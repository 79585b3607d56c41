import {toList} from '@/core/forms/given';
import type {FieldOption} from '@/core/types/form';

// The holder types have their own file, because rules that import them also run outside the app, for example in the
// stand-in's tests. The other form files import images, which can't be loaded there.

export const naturalPerson = 'บุคคลทั่วไป';
export const juristicPerson = 'นิติบุคคล';

/** Returns the titles for a form that is only about persons. The server's list also contains titles for companies. */
export const filterPersonTitles = (titles: readonly FieldOption[] | null | undefined): FieldOption[] =>
  toList(titles).filter(({type}) => type !== juristicPerson);
