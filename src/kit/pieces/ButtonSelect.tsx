import {SelectButton, type SelectButtonProps} from '../base/SelectButton';
import {useTheme} from '../theme/KuvProvider';

/** A `SelectButton` in the theme's colours and fonts. */
export function ButtonSelect(props: SelectButtonProps) {
  const {color, font} = useTheme();
  const {btn_main: chosen, border_light: pale, black: text} = color;
  return (
    <SelectButton
      {...props}
      look={{
        selectedGradient: chosen,
        unselectedBackground: pale,
        unselectedTextColor: text,
        labelStyle: font.Bold18,
        subTitleStyle: font.Regular14,
      }}
    />
  );
}
