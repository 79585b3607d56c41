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

/** Props for a field of any type. Unlisted settings, such as `firstDate`, are passed on to the field's component. */
export interface SwitchInputProps extends Omit<FieldProps, 'data'> {
  type?: FormField['type'];
  data?: unknown;
  /** The form values. Date fields read `start_date` from them. */
  state?: ValueMap;
  index?: number;
  onPress?: (...values: never[]) => void;
  onPressImage?(ref: string, value: unknown, index?: number, label?: string): void;
}

/** Field components by type code. An empty code from the server stands for a numeric field. */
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

/** Renders the field for a type code, which isn't case-sensitive. Renders nothing if the code is missing or unknown. */
export function SwitchInput({type, state, ...props}: SwitchInputProps) {
  const code = type?.toUpperCase();
  if (code === undefined || !Object.hasOwn(fields, code)) return null;
  const Field = fields[code];
  // Only date fields get `state`, as other fields would re-render with every answer.
  return code === 'DATE_V2' ? <Field {...props} state={state} /> : <Field {...props} />;
}
