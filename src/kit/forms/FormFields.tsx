import {View} from 'react-native';
import {toList, withoutNulls} from '@/core/forms/given';
import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';
import {hasSameAnswers, isDeepEqual, memoField} from '../base/memoField';
import {type PartViews, trackPartView} from '../base/partViews';
import type {FieldProps} from '../fields/fieldProps';
import {SwitchInput, type SwitchInputProps} from '../fields/SwitchInput';
import {Row} from '../pieces/layout';

/** Callbacks that a form provides for its fields. */
export interface FieldHandlers extends Pick<FieldProps, 'onChangeText'>, Pick<SwitchInputProps, 'onPressImage'> {
  /** Called with the brand whose logo was pressed. */
  onPressBrand?: (brand: FormField) => void;
  /** Opens the sheet with the options of a field. */
  openOptions: (field: FormField) => void;
}

interface EntryProps extends FieldHandlers {
  field: FormField;
  state: ValueMap;
  /** Default type of the fields. */
  typeForm?: string;
  /** Whether answers of any length count as complete. */
  anyLength?: boolean;
  /** Filled with the views of the fields and rows, so that the screen can scroll to them. */
  partViews?: PartViews;
}

const isBrand = ({type}: FormField, typeForm?: string) => (type ?? typeForm)?.toUpperCase() === 'BRANDS';

/**
 * Whether a field, or a row of fields, looks the same with its new props. Compares the answers that it displays, and
 * `start_date`, which limits other dates. For brand logos, compares all answers.
 */
const looksSame = (before: EntryProps, after: EntryProps) =>
  isDeepEqual(before.field, after.field) &&
  before.typeForm === after.typeForm &&
  (isBrand(after.field, after.typeForm)
    ? isDeepEqual(before.state, after.state)
    : hasSameAnswers(after.field, before.state, after.state) &&
      isDeepEqual(before.state.start_date, after.state.start_date));

/**
 * Returns the `rule` and `inputProp` that apply to a field in a row. A `rule` is ignored unless it sets `editable` or
 * makes the field required. `inputProp` is ignored if the `rule` makes the field editable.
 */
function rowSettings({rule, inputProp}: FormField) {
  const appliesRule = typeof rule?.editable === 'boolean' || rule?.require === true;
  return {rule: appliesRule ? rule : undefined, inputProp: rule?.editable === true ? undefined : inputProp};
}

/** Returns the React key of a field. Includes the index, as a form may contain two fields with the same `ref`. */
const keyOf = ({ref}: FormField, index: number) => `${index} ${ref}`;

/** Returns the props of a field. `entry` is the field itself, or the row that contains it. */
function inputProps(
  field: FormField,
  {field: entry, state, typeForm, openOptions, onPressBrand, ...shared}: EntryProps,
): SwitchInputProps {
  const {ref = '', dataName: _name, type = typeForm, ...settings} = withoutNulls(field);
  const props = {...settings, ...shared, type, state, refs: ref, item: entry};
  if (isBrand(field, typeForm)) return {...props, data: field, value: state, onPress: onPressBrand};
  return {...props, value: state[ref], onPress: () => openOptions(field)};
}

function renderEntry(props: EntryProps) {
  const {field} = props;
  if (field.type?.toUpperCase() !== 'ROW') return <SwitchInput {...inputProps(field, props)} />;

  const rowitems = toList(field.rowitems);
  return (
    <Row>
      {rowitems.map((child, index) => (
        <SwitchInput
          key={keyOf(child, index)}
          {...inputProps(child, props)}
          {...rowSettings(child)}
          index={index}
          containerInputStyle={index < rowitems.length - 1 && {marginRight: normalize(10)}}
        />
      ))}
    </Row>
  );
}

/** One entry of a form: a field, or a row of fields. */
const Entry = memoField(({partViews, ...props}: EntryProps) => {
  const entry = renderEntry(props);
  return partViews ? <View {...trackPartView(partViews, props.field)}>{entry}</View> : entry;
}, looksSame);

export const FormFields = ({fields, ...props}: Omit<EntryProps, 'field'> & {fields: readonly FormField[]}) =>
  toList(fields).map((field, index) => <Entry key={keyOf(field, index)} field={field} {...props} />);
