import {normalize} from '@/core/scaling';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {FieldProps} from '../fields/fieldProps';
import {SwitchInput, type SwitchInputProps} from '../fields/SwitchInput';
import {Row} from '../pieces/layout';

/** What a renderer does for its fields. */
export interface FieldHandlers extends Pick<FieldProps, 'onChangeText'>, Pick<SwitchInputProps, 'onPressImage'> {
  /** A logo was pressed. */
  onPressBrand?: (brand: FormField) => void;
  /** Opens the sheet with the options of a field. */
  openOptions: (field: FormField, options: readonly FieldOption[] | undefined) => void;
}

interface FormFieldsProps extends FieldHandlers {
  fields: readonly FormField[];
  state: ValueMap;
  /** The type of the fields that have none. */
  typeForm?: string;
}

const optionsOf = ({data, dataName}: FormField, state: ValueMap): readonly FieldOption[] | undefined =>
  data && typeof data !== 'string' ? data : state[data || dataName || ''];

/** Definitions may hold two fields with one name; the order of their fields is fixed. */
const keyOf = ({ref}: FormField, position: number) => `${position} ${ref}`;

/** In a row the server's rule and the field's own settings stand in for each other. */
function rowSettings({rule, isRequire, inputProp}: FormField) {
  const allowsEditing = rule?.editable === true;
  return {
    isRequire,
    rule: allowsEditing || rule?.require === true ? rule : undefined,
    inputProp: allowsEditing ? undefined : inputProp,
  };
}

/** A list of fields, those of a row side by side. */
export function FormFields({fields, state, typeForm, openOptions, onPressBrand, ...handlers}: FormFieldsProps) {
  const propsOf = (field: FormField): SwitchInputProps => {
    const {ref = '', dataName: _name, type = typeForm, ...shown} = field;
    const isBrand = type?.toUpperCase() === 'BRANDS';
    return {
      ...shown,
      ...handlers,
      type,
      state,
      item: field,
      refs: ref,
      data: isBrand ? field : field.data,
      value: isBrand ? state : state[ref],
      onPress: isBrand ? onPressBrand : () => openOptions(field, optionsOf(field, state)),
    };
  };

  return fields.map((field, position) => {
    const key = keyOf(field, position);
    if (field.type?.toUpperCase() !== 'ROW') return <SwitchInput key={key} {...propsOf(field)} />;
    const {rowitems = []} = field;
    return (
      <Row key={key}>
        {rowitems.map((child, index) => (
          <SwitchInput
            key={keyOf(child, index)}
            {...propsOf(child)}
            {...rowSettings(child)}
            item={field}
            index={index}
            containerInputStyle={index < rowitems.length - 1 && {marginRight: normalize(10)}}
          />
        ))}
      </Row>
    );
  });
}
