import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {ListButton, type ListButtonProps} from '@/kit/base/ListButton';

const look = {
  selectedColor: color.red_text_coupon,
  unselectedColor: color.gray_2,
  labelStyle: {fontFamily: fontType.bold, fontSize: size.s18, color: color.gray_input},
  subTitleStyle: {fontSize: size.s16, color: color.gray},
};

/** An option on a line of its own, with an optional image. If it is disabled, `sub_title` explains why. */
export const ButtonList = (props: ListButtonProps) => <ListButton {...props} look={look} />;
