import type {ReactNode} from 'react';
import {View} from 'react-native';
import {createOptionButtons} from '@/kit/base/createOptionButtons';
import {answerKey, type FieldProps} from './fieldProps';
import {inputStyles} from './inputStyles';

export interface OptionFieldProps extends FieldProps {
  /** Shown in brackets after the label of each option. */
  attach?: string | number;
}

export const createFieldButtons = ({item, value, attach, onChangeText}: OptionFieldProps) =>
  createOptionButtons(item.data, value, (pickedValue) => onChangeText?.(answerKey(item), pickedValue), attach);

/** The outer box of a field whose options are buttons. */
export const OptionField = ({item, containerStyle, onLayout, children}: FieldProps & {children: ReactNode}) => (
  <View
    role="radiogroup"
    aria-label={item.label}
    style={[inputStyles.field, containerStyle]}
    onLayout={onLayout && ((event) => onLayout(event, answerKey(item)))}
  >
    {children}
  </View>
);
