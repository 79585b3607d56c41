import {type ComponentType, Fragment, type ReactElement} from 'react';
import {type StyleProp, type TextInputInstance, type TextInputProps, View, type ViewStyle} from 'react-native';
import {Row} from '@/components/layout';
import {entryKey} from '@/core/forms/fields';
import {toList, withoutNulls} from '@/core/forms/given';
import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';
import {hasSameAnswers, isDeepEqual, memoField} from '@/kit/base/memoField';
import {type PartViews, trackPartView} from '@/kit/base/partViews';
import {DropdownCustom, type DropdownProps} from './DropdownCustom';
import {FileCustom} from './FileCustom';
import type {FieldProps} from './fieldProps';
import {InputDate} from './InputDate';
import {InputDateFill} from './InputDateFill';
import {InputDateV2} from './InputDateV2';
import {InputDateV3} from './InputDateV3';
import {InputLabel} from './InputLabel';
import {InputNumeric} from './InputNumeric';
import {RadioCustom} from './RadioCustom';
import {RadioListCustom} from './RadioListCustom';
import {RadioSquare} from './RadioSquare';

interface Callbacks extends Pick<FieldProps, 'onChangeText' | 'onLayout'> {
  /** Called when the user presses an attachment, or a field whose options open in a sheet. */
  onPress?(item: FormField, data?: FormField['data']): void;
}

export interface FormProps extends Callbacks {
  item: FormField;
  /** Form values, keyed by `ref`. */
  value: ValueMap;
  index?: number;
  /** Called with the text input of each `INPUT` field, and with `null` on unmount. */
  getRef?(input: TextInputInstance | null, field: FormField): void;
  /** Called when the user presses the return key in an `INPUT` field. */
  onSubmitEditing?(field: FormField): void;
  /** Called when an `INPUT` or `NUMERIC` field loses focus. */
  onBlur?(field: FormField): void;
  /** A map to which each field or row adds its view, keyed by `entryKey`, so that the screen can scroll to it. */
  partViews?: PartViews;
}

interface InputProps extends Callbacks, Pick<DropdownProps, 'btnStyle' | 'fontStyle'> {
  getRef?(input: TextInputInstance | null): void;
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  onBlur?: () => void;
  item: FormField;
  value: unknown;
  attach?: string | number;
  containerStyle?: StyleProp<ViewStyle>;
  index?: number;
}

const inputs: Readonly<Record<string, ComponentType<InputProps>>> = {
  INPUT: InputLabel,
  DROPDOWN: DropdownCustom,
  RADIO: RadioCustom,
  RADIO_LIST: RadioListCustom,
  RADIOSQUARE: RadioSquare,
  FILE: FileCustom,
  DATE: InputDate,
  DATE_V2: InputDateV2,
  DATE_V3: InputDateV3,
  NUMERIC: InputNumeric,
  DATEINPUT: InputDateFill,
};

/** Returns the input for a field type, or an empty view for an unknown type. */
export function fnSwitchRender(type: string | undefined, props: InputProps): ReactElement {
  const Input = type && Object.hasOwn(inputs, type) && inputs[type];
  return Input ? <Input {...props} /> : <View />;
}

/** Whether the definition of a field and all answers that it displays are unchanged. */
const looksSame = (before: FormProps, after: FormProps) =>
  isDeepEqual(before.item, after.item) &&
  hasSameAnswers(after.item, before.value, after.value) &&
  (!after.item.attach || isDeepEqual(before.value[after.item.attach], after.value[after.item.attach]));

/** Returns the props of a field. `attachRef` is the key of an answer that is shown after the label of each option. */
function inputProps(field: FormField, attachRef: string | undefined, form: FormProps): InputProps {
  const {value, onPress, onLayout, onChangeText, getRef, onSubmitEditing, onBlur} = form;
  return {
    item: field,
    value: value[field.ref ?? ''],
    attach: attachRef && value[attachRef],
    btnStyle: field.btnStyle,
    fontStyle: field.fontStyle,
    onPress,
    onLayout,
    onChangeText: onChangeText && ((ref, answer) => onChangeText(ref, answer, field)),
    getRef: getRef && ((input) => getRef(input, field)),
    onSubmitEditing: onSubmitEditing && (() => onSubmitEditing(field)),
    onBlur: onBlur && (() => onBlur(field)),
  };
}

function renderEntry(props: FormProps) {
  const item = withoutNulls(props.item);
  const {type, attach, containerStyle} = item;
  if (type !== 'ROW') return fnSwitchRender(type, {...inputProps(item, attach, props), containerStyle});

  const rowitems = toList(item.rowitems).map(withoutNulls);
  // Rows of three or more fields have a smaller gap, which leaves more space for their labels.
  const gap = normalize(rowitems.length < 3 ? 12 : 8);
  return (
    <Row>
      {rowitems.map((field, index) => (
        <Fragment key={field.ref ?? index}>
          {fnSwitchRender(field.type, {
            ...inputProps(field, attach, props),
            index,
            containerStyle: [{marginRight: index < rowitems.length - 1 ? gap : 0}, containerStyle],
          })}
        </Fragment>
      ))}
    </Row>
  );
}

/** A field of a form without sections, or a row of fields. */
export const Form = memoField(({partViews, ...props}: FormProps) => {
  const entry = renderEntry(props);
  return partViews ? <View {...trackPartView(partViews, entryKey(props.item))}>{entry}</View> : entry;
}, looksSame);
