/*
 * Builds the manual quotation forms once, on import, using the app's `normalize`.
 */
import {normalize} from '@/core/scaling';
import {manualQuotationForms} from './keyIn';

export * from './application';
export const {form_key_pa, form_key_home, form_key_health, form_key_miscell} = manualQuotationForms(normalize);
