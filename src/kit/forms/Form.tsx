import {type StyleProp, View, type ViewStyle} from 'react-native';
import type {FormField, ValueMap} from '@/core/types/form';
import type {PartViews} from '../base/partViews';
import type {FieldProps} from '../fields/fieldProps';
import type {SwitchInputProps} from '../fields/SwitchInput';
import {FormFields} from './FormFields';
import {type PickHandler, useOptionSheet} from './useOptionSheet';

export interface FormProps extends Pick<FieldProps, 'onChangeText'>, Pick<SwitchInputProps, 'onPressImage'> {
  form?: readonly FormField[];
  /** The answers to the fields, and the option lists to which the fields refer. */
  state: ValueMap;
  /**
   * Called with a field and the option that was picked from its sheet, or with the brand whose logo was pressed. The
   * screen has to store the new answer.
   */
  onPress?: PickHandler;
  style?: StyleProp<ViewStyle>;
  /** Default type of the fields. "BRANDS" also arranges them in a row. */
  typeForm?: string;
  /** Filled with the views of the fields and rows, so that the screen can scroll to them. */
  partViews?: PartViews;
}

/** A form without sections. */
export function Form({form = [], style, onPress, ...props}: FormProps) {
  const {sheet, handlers} = useOptionSheet(props.state, onPress);
  return (
    <>
      <View style={[props.typeForm === 'BRANDS' && {flexDirection: 'row'}, style]}>
        <FormFields fields={form} {...props} {...handlers} />
      </View>
      {sheet}
    </>
  );
}
