import type {ComponentType} from 'react';
import type {FormField, ValueMap} from '@/core/types/form';
import {Brands} from './Brands';
import {DateV2} from './DateV2';
import {DropdownCustom} from './DropdownCustom';
import {FileCustom} from './FileCustom';
import type {FieldProps} from './fieldProps';
import {Input, InputCustom} from './Input';
import {InputNumeric} from './InputNumeric';
import {RadioCustom} from './RadioCustom';
import {RadioListCustom} from './RadioListCustom';

/** What every field takes, beside the other entries of its record. */
export interface SwitchInputProps extends Omit<FieldProps, 'data'> {
  type?: FormField['type'];
  data?: unknown;
  /** All answers of the screen. */
  state?: ValueMap;
  index?: number;
  onPress?: (...values: never[]) => void;
  onPressImage?(ref: string, value: unknown, index?: number, label?: string): void;
}

/** The fields by type code. The server leaves the code of some numeric fields empty. */
const fields = {
  INPUT: Input,
  INPUT_CUSTOM: InputCustom,
  DROPDOWN: DropdownCustom,
  PRB: DropdownCustom,
  RADIO: RadioCustom,
  RADIO_LIST: RadioListCustom,
  NUMERIC: InputNumeric,
  '': InputNumeric,
  DATE_V2: DateV2,
  FILE: FileCustom,
  BRANDS: Brands,
} as unknown as Readonly<Record<string, ComponentType<SwitchInputProps>>>;

/** Draws a field by its type code, in any letter case; nothing for a code that there isn't. */
export function SwitchInput({type, state, ...props}: SwitchInputProps) {
  const code = type?.toUpperCase();
  if (code === undefined || !Object.hasOwn(fields, code)) return null;
  const Field = fields[code];
  // The other answers would only make a field be redrawn with each of them.
  return code === 'DATE_V2' ? <Field {...props} state={state} /> : <Field {...props} />;
}
