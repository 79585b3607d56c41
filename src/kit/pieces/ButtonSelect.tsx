/*
 * Passes its props on to the base button, together with a `look` built from the current theme.
 * `look` follows the spread, so a caller's own can't replace it.
 */
import {SelectButton, type SelectButtonProps} from '../base/SelectButton';
import {useTheme} from '../theme/KuvProvider';

/** A `SelectButton` in the theme's colours and fonts. */
export function ButtonSelect(props: SelectButtonProps) {
  const {color, font} = useTheme();
  return (
    <SelectButton
      {...props}
      look={{
        selectedGradient: color.btn_main,
        unselectedBackground: color.border_light,
        unselectedTextColor: color.black,
        labelStyle: font.Bold18,
        subTitleStyle: font.Regular14,
      }}
    />
  );
}
