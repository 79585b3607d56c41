import {BaseButton} from '@/components/buttons/BaseButton';
import type {ButtonProps} from '@/components/buttons/buttonStyles';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';

const label = {fontFamily: fontType.black, fontSize: size.s26};

export const ButtonConfirm = (props: Omit<ButtonProps, 'textStyle' | 'disabled'>) => (
  <BaseButton {...props} colors={color.btn_main} textStyle={label} />
);
