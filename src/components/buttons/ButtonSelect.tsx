import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {SelectButton, type SelectButtonProps} from '@/kit/base/SelectButton';

const look = {
  selectedGradient: color.btn_main,
  unselectedBackground: color.border_light,
  unselectedTextColor: color.black,
  labelStyle: fontStyle.Bold18,
  subTitleStyle: fontStyle.Regular14,
};

/** One of several options that are rendered side by side. */
export const ButtonSelect = (props: SelectButtonProps) => <SelectButton {...props} look={look} />;
