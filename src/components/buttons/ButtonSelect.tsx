import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {SelectButton, type SelectButtonProps} from '@/kit/base/SelectButton';

const look = {
  chosen: color.btn_main,
  pale: color.border_light,
  text: color.black,
  label: fontStyle.Bold18,
  subTitle: fontStyle.Regular14,
};

/** One of several options that are rendered side by side. */
export const ButtonSelect = (props: SelectButtonProps) => <SelectButton {...props} look={look} />;
