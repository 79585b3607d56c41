import {textBox} from '@/forms/fields/entries';
import {requiredForm} from '@/forms/fields/fields';

/** The field for the place where a life insurance application is signed. */
export const Life_sign = requiredForm(textBox(0, 'location', 'เขียนที่', undefined, 80, 2));
