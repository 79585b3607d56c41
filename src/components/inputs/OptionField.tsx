import type {ReactNode} from 'react';
import {View} from 'react-native';
import {optionChoices} from '@/kit/base/optionChoices';
import {type FieldProps, refOf} from './fieldProps';
import {look} from './look';

export interface OptionFieldProps extends FieldProps {
  /** A remark after the caption of each option. */
  attach?: string | number;
}

export const choicesOf = ({item, value, attach, onChangeText}: OptionFieldProps) =>
  optionChoices(item.data, value, (picked) => onChangeText?.(refOf(item), picked), attach);

/** The outer box of a field whose options are buttons. */
export const OptionField = ({item, containerStyle, onLayout, children}: FieldProps & {children: ReactNode}) => (
  <View
    role="radiogroup"
    aria-label={item.label}
    style={[look.field, containerStyle]}
    onLayout={onLayout && ((event) => onLayout(event, refOf(item)))}
  >
    {children}
  </View>
);
