import type {FieldOption, FormField} from './form';

/** What a screen gets through the reference to a bottom sheet. Results come back through the sheet's callback. */
export interface SheetHandle<Arguments extends unknown[] = [field: FormField, options?: readonly FieldOption[]]> {
  open(...values: Arguments): void;
}
