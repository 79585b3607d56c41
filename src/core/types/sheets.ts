import type {FieldOption, FormField} from './form';

/** The ref handle of a bottom sheet. Results are reported through the callback props of the sheet. */
export interface SheetHandle<Arguments extends unknown[] = [field: FormField, options?: readonly FieldOption[]]> {
  open(...values: Arguments): void;
}
