/*
 * Draws a red outline by handing `BaseButton` a border and label colour, placed before the
 * caller's styles so that those win. `colors` follows the spread, so the fill stays
 * `color.btn_filter`.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {color} from '@/core/theme/color';
import {BaseButton} from './BaseButton';
import type {ButtonProps} from './buttonStyles';

/** An outlined button for secondary actions. */
export const BunttonClear = ({btnStyle, textStyle, ...props}: ButtonProps & {glyph?: ReactNode}) => (
  <BaseButton
    {...props}
    colors={color.btn_filter}
    btnStyle={[styles.outline, btnStyle]}
    textStyle={[styles.label, textStyle]}
  />
);

const styles = StyleSheet.create({
  outline: {borderWidth: 1, borderColor: color.red_main},
  label: {color: color.red_main},
});
