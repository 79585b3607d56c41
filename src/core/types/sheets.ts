import type {FieldOption, FormField} from './form';

/** The ref handle of a bottom sheet. The sheet returns its results through its callback. */
export interface SheetHandle<Arguments extends unknown[] = [field: FormField, options?: readonly FieldOption[]]> {
  open(...values: Arguments): void;
}
