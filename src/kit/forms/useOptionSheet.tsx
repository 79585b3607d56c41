import {useRef} from 'react';
import {findOptions} from '@/core/forms/pickedOption';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {SelectForm, type SelectFormHandle} from '../sheet/SelectForm';
import type {FieldHandlers} from './FormFields';

/** Gets the field (the child of a row itself), the picked option, its position in the sheet, and the field's ref. */
export type PickHandler = (field: FormField, option?: FieldOption, index?: number, ref?: string) => void;

/** The sheet that the choices of a form share. */
export function useOptionSheet(state: ValueMap, onPress?: PickHandler) {
  const handle = useRef<SelectFormHandle>(null);
  const handlers: Pick<FieldHandlers, 'openOptions' | 'onPressBrand'> = {
    openOptions: (field) => handle.current?.open(field, findOptions(field, state), field.ref),
    onPressBrand: onPress,
  };
  return {
    handlers,
    sheet: <SelectForm ref={handle} answers={state} fnCallback={(...picked) => onPress?.(...picked)} />,
  };
}
