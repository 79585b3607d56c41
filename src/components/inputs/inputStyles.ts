/*
 * Builds the style sheet that the fields of these forms share, scaled once when the module loads.
 * The styles for a state, such as `alertBox`, `readOnly` or `focused`, hold just what differs from
 * the normal look. In a style array they have to follow `box` or `underline`, because later
 * entries win. Both focus styles spread or reuse `focusLine`, and the one for boxes adds a ring
 * around the border.
 */
import {Platform, StyleSheet} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {fieldBoxStyle} from '@/kit/base/fieldBoxStyle';

/**
 * Shared by `box` and `underline`, so that both kinds of input are equally tall. Text with a
 * larger line height than this, less the vertical padding, would not fit.
 */
const HEIGHT = normalize(44);

/** A coloured border instead of the browser's focus outline. */
const focusLine = {outlineStyle: 'solid', outlineWidth: 0, borderColor: color.primary} as const;

/** Styles shared by the fields of forms without sections. */
export const inputStyles = StyleSheet.create({
  field: {...fieldBoxStyle, marginTop: normalize(10)},
  captionLine: {marginBottom: normalize(4)},
  caption: {flexShrink: 1, fontSize: size.label, color: color.gray},
  box: {
    width: '100%',
    height: HEIGHT,
    paddingHorizontal: normalize(8),
    paddingVertical: normalize(4),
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
    paddingVertical: normalize(4),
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
  amount: {flex: 1, width: 0, textAlign: 'center'},
  stepTouch: {paddingVertical: 0},
  stepSign: {fontSize: size.s36, lineHeight: normalize(36)},
  options: {gap: normalize(12)},
  squaresLine: {gap: normalize(8)},
  squares: {flex: 1, flexWrap: 'wrap', rowGap: normalize(8), columnGap: normalize(12), marginTop: normalize(4)},
  readOnly: {backgroundColor: '#ddd'},
  focused: {...focusLine, boxShadow: '0 0 0 3px rgba(105, 143, 242, 0.2)'},
  focusedUnderline: focusLine,
});
