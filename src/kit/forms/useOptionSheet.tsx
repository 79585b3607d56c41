import {useRef} from 'react';
import {findOptions} from '@/core/forms/pickedOption';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {SelectForm, type SelectFormHandle} from '../sheet/SelectForm';
import type {FieldHandlers} from './FormFields';

/**
 * Called with the field, the picked option, its index in the sheet and the field's ref. An option that the user has
 * typed has no index. If a brand logo was pressed, the only argument is the brand.
 */
export type PickHandler = (field: FormField, option?: FieldOption, index?: number, ref?: string) => void;

/**
 * Returns the option sheet that all fields of a form share, and two handlers: one opens the sheet, the other handles a
 * press on a brand logo.
 */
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
