/*
 * Fixes the gradient and label style of `FaceButton`; both follow the spread, so they win over the
 * caller's props.
 */
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {FaceButton} from './FaceButton';
import type {ButtonProps} from './face';

const label = {fontFamily: fontType.black, fontSize: size.s26};

export const ButtonConfirm = (props: Omit<ButtonProps, 'textStyle' | 'disabled'>) => (
  <FaceButton {...props} colors={color.btn_main} textStyle={label} />
);
