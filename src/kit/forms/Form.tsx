import {type StyleProp, View, type ViewStyle} from 'react-native';
import type {FormField, ValueMap} from '@/core/types/form';
import type {PartViews} from '../base/partViews';
import type {FieldProps} from '../fields/fieldProps';
import type {SwitchInputProps} from '../fields/SwitchInput';
import {FormFields} from './FormFields';
import {type PickHandler, useOptionSheet} from './useOptionSheet';

export interface FormProps extends Pick<FieldProps, 'onChangeText'>, Pick<SwitchInputProps, 'onPressImage'> {
  form?: readonly FormField[];
  /** All answers of the screen. */
  state: ValueMap;
  /** Gets the pick for a field whose options stand in a sheet. The screen writes it into its answers. */
  onPress?: PickHandler;
  style?: StyleProp<ViewStyle>;
  /** The type of the fields that have none. "BRANDS" puts them side by side. */
  typeForm?: string;
  /** Gets the views of the fields. */
  partViews?: PartViews;
}

/** A plain list of fields. */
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
