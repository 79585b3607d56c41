/*
 * Builds the styles that the fields share from the colours and fonts of a theme. Components pass
 * `fieldStyles` to `useStyles` and combine a base style, boxed or underlined, with styles for the
 * field's condition. The alert and focus styles both set `borderColor`, so the one that comes
 * later in a style array wins.
 */
import {Platform, StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {fieldBoxStyle} from '../base/fieldBoxStyle';
import type {KitTheme} from '../theme/theme';

/**
 * Shared by the boxed and the underlined input, so that both are equally high. Calculated once,
 * when the module loads.
 */
const HEIGHT = normalize(44);

/**
 * Values taken from `color` and `font` follow the theme, but literal ones, such as the `readOnly`
 * background and the text colour of `fontInput`, are the same in every theme. Keys after a spread
 * override it, so `fontWeight` has to stay below `...font.Bold20`.
 */
export const fieldStyles = ({color, font}: KitTheme) =>
  StyleSheet.create({
    containerInputLabel: {...fieldBoxStyle, marginVertical: normalize(8)},
    // Fixed line height, so that the larger asterisk of required fields doesn't make the caption higher.
    styleLabel: {...font.Regular16, lineHeight: normalize(28), color: color.gray},
    label: {...font.Regular18, color: color.gray_input},
    require: {...font.Medium18, color: color.red_main},
    hint: {fontFamily: font.Regular20.fontFamily},
    input: font.Bold20,
    input_custom: font.Medium20,
    styleInput: {
      width: '100%',
      height: HEIGHT,
      paddingHorizontal: normalize(8),
      paddingVertical: normalize(4),
      borderWidth: 1,
      borderColor: color.border,
      borderRadius: normalize(5),
    },
    styleInputAlert: {borderColor: color.red_main},
    styleInputCustom: {
      width: '100%',
      height: HEIGHT,
      paddingHorizontal: normalize(8),
      paddingVertical: normalize(4),
      borderBottomWidth: normalize(2),
      borderColor: color.gray_2,
      borderTopLeftRadius: normalize(5),
      borderTopRightRadius: normalize(5),
    },
    readOnly: {backgroundColor: '#ddd'},
    // The focus styles replace the browser's own outline.
    focusedUnderline: {outlineStyle: 'solid', outlineWidth: 0, borderColor: color.primary},
    focused: {
      outlineStyle: 'solid',
      outlineWidth: 0,
      borderColor: color.primary,
      boxShadow: '0 0 0 3px rgba(105, 143, 242, 0.2)',
    },
    fontInput: {...font.Bold20, color: '#000', fontWeight: Platform.OS === 'android' ? 'normal' : 'bold'},
    card_company: {width: normalize(100), height: normalize(80), alignItems: 'center', justifyContent: 'center'},
    text_file: {...font.Regular18, color: color.black2, textAlign: 'center'},
    options: {flexDirection: 'row', gap: normalize(12), marginTop: normalize(4)},
    stepSign: {fontSize: normalize(36), lineHeight: normalize(36)},
    amount: {flexDirection: 'row', alignItems: 'center', gap: normalize(8), marginTop: normalize(4)},
  });
