/*
 * Gives `ListButton` its look from the current theme. `look` comes after the spread props, so the
 * theme wins over a `look` that a caller passes.
 */
import {ListButton, type ListButtonProps} from '../base/ListButton';
import {useTheme} from '../theme/KuvProvider';

/** A `ListButton` in the theme's colours and fonts. */
export function ButtonList(props: ListButtonProps) {
  const {color, font, fontType, size} = useTheme();
  return (
    <ListButton
      {...props}
      look={{
        selectedColor: color.red_text_coupon,
        unselectedColor: color.gray_2,
        labelStyle: {fontFamily: fontType.bold, fontSize: size.s18, color: color.gray_input},
        subTitleStyle: {...font.Regular16, color: color.gray_input},
      }}
    />
  );
}
