import {View} from 'react-native';
import {toList, withoutNulls} from '@/core/forms/given';
import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';
import {hasSameAnswers, isDeepEqual, memoField} from '../base/memoField';
import {type PartViews, trackPartView} from '../base/partViews';
import type {FieldProps} from '../fields/fieldProps';
import {SwitchInput, type SwitchInputProps} from '../fields/SwitchInput';
import {Row} from '../pieces/layout';

/** What a renderer does for its fields. */
export interface FieldHandlers extends Pick<FieldProps, 'onChangeText'>, Pick<SwitchInputProps, 'onPressImage'> {
  /** A logo was pressed. */
  onPressBrand?: (brand: FormField) => void;
  /** Opens the sheet with the options of a field. */
  openOptions: (field: FormField) => void;
}

interface EntryProps extends FieldHandlers {
  field: FormField;
  state: ValueMap;
  /** The type of the fields that have none. */
  typeForm?: string;
  /** Answers of any length will do. */
  anyLength?: boolean;
  /** Gets the views of the entries. */
  partViews?: PartViews;
}

const isBrand = ({type}: FormField, typeForm?: string) => (type ?? typeForm)?.toUpperCase() === 'BRANDS';

/** A field shows only its own answers, but the date fields follow the start of the cover, and logos all answers. */
const looksSame = (before: EntryProps, after: EntryProps) =>
  isDeepEqual(before.field, after.field) &&
  before.typeForm === after.typeForm &&
  (isBrand(after.field, after.typeForm)
    ? isDeepEqual(before.state, after.state)
    : hasSameAnswers(after.field, before.state, after.state) &&
      isDeepEqual(before.state.start_date, after.state.start_date));

/** In a row the server's rule and the field's own settings stand in for each other. */
function rowSettings({rule, inputProp}: FormField) {
  const isNamed = typeof rule?.editable === 'boolean' || rule?.require === true;
  return {rule: isNamed ? rule : undefined, inputProp: rule?.editable === true ? undefined : inputProp};
}

/** Definitions may hold two fields with one name; the order of their fields is fixed. */
const keyOf = ({ref}: FormField, position: number) => `${position} ${ref}`;

/** The props of a field. `entry` is the field itself, or the row around it. */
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
  toList(fields).map((field, position) => <Entry key={keyOf(field, position)} field={field} {...props} />);
