import {Platform, StyleSheet} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';

const HEIGHT = normalize(44);

/** What the fields of the flat forms have in common. */
export const look = StyleSheet.create({
  // Side by side the fields share the width, and their boxes stand on one line whatever the captions need. (A browser
  // would give fields with `flex: 1` one height, also where they stand one below the other.)
  field: {
    width: '100%',
    flexShrink: 1,
    alignSelf: 'stretch',
    justifyContent: 'flex-end',
    marginTop: normalize(10),
  },
  captionLine: {marginBottom: normalize(4)},
  caption: {flexShrink: 1, fontSize: size.label, color: color.gray},
  box: {
    width: '100%',
    height: HEIGHT,
    paddingHorizontal: normalize(8),
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: BORDER_RADIUS,
  },
  alertBox: {borderColor: color.red_main},
  underline: {
    width: '45%',
    height: HEIGHT,
    marginLeft: 'auto',
    paddingHorizontal: normalize(8),
    borderBottomWidth: 1,
    borderColor: '#657CD0',
    textAlign: 'right',
  },
  alertUnderline: {borderColor: 'red'},
  value: {
    fontFamily: fontType.bold,
    fontSize: size.s22,
    fontWeight: Platform.OS === 'android' ? 'normal' : 'bold',
    color: color.black,
  },
  readOnly: {backgroundColor: '#ddd'},
  focused: {
    outlineStyle: 'solid',
    outlineWidth: 0,
    borderColor: color.primary,
    boxShadow: '0 0 0 3px rgba(105, 143, 242, 0.2)',
  },
});
