/*
 * Defines the text and box styles that the cards share, so that captions, values, headings and
 * links look the same in each of them. The two highlighted value styles are built by spreading
 * from one base, so a change to the base reaches them too.
 */
import {StyleSheet} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';

/**
 * Fills the width that the caption leaves, which is at least 35% because `label_profile` stops at
 * 65%. `as const` keeps `'right'` a literal type, as a plain `string` isn't accepted for
 * `textAlign`.
 */
const value = {
  flex: 1,
  // Lets the value shrink, as a long address without spaces would otherwise overflow the row.
  minWidth: 0,
  marginLeft: normalize(10),
  fontFamily: fontType.regular,
  fontSize: size.s22,
  color: color.black,
  textAlign: 'right',
} as const;
/**
 * Has no colour of its own: it inherits black, which both styles below replace.
 */
const highlight = {...value, fontFamily: fontType.bold};

/** Text and box styles of the cards that show a record's details. */
export const cardStyles = StyleSheet.create({
  label_profile: {maxWidth: '65%', fontFamily: fontType.regular, fontSize: size.s22, color: color.gray},
  value_profile: value,
  value_profile_highlight: {...highlight, color: color.orange},
  value_profile_highlight_red: {...highlight, color: color.red_main},
  font_head: {fontFamily: fontType.black, fontSize: size.s26, color: color.red_main, textAlign: 'center'},
  font_head_exp: {fontFamily: fontType.black, fontSize: size.s22, color: color.red_main},
  text_info: {
    fontSize: size.s16,
    color: color.primary_black,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  content_info: {
    paddingHorizontal: normalize(8),
    paddingVertical: normalize(12),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.border_light,
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.red_light,
  },
  text_company: {fontFamily: fontType.bold, fontSize: size.hlabel, color: color.black, textAlign: 'center'},
  acc_red: {fontFamily: fontType.bold, fontSize: size.input, color: color.red_main, textAlign: 'center'},
  value: {fontSize: size.label, color: color.black2},
});
