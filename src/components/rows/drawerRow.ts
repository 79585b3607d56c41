import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';

/** Styles shared by the items of the drawer menu and the options in `SelectForm`. */
export const drawerRow = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(8),
    marginHorizontal: normalize(10),
    paddingVertical: normalize(16),
    borderBottomWidth: 0.5,
    borderColor: color.border,
  },
  // Without `userSelect`, a slight movement of the mouse would select the text in browsers and cancel the press.
  text: {fontFamily: fontType.medium, fontSize: size.s20, color: color.black, userSelect: 'none'},
});
