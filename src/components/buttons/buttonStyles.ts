import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import type {OnPress} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';

/** What the buttons of the family take. Each takes those that it has a use for. */
export interface ButtonProps {
  title?: string;
  onPress?: OnPress;
  width?: number | `${number}%`;
  touchStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  /** In place of a title that is only a sign, or the same on several buttons. */
  'aria-label'?: string;
}

export const buttonStyles = StyleSheet.create({
  /** The coloured area of a button. */
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(6),
    minHeight: normalize(44),
    paddingHorizontal: normalize(10),
    paddingVertical: normalize(4),
    borderRadius: BORDER_RADIUS,
  },
  label: {fontFamily: fontType.bold, fontSize: size.hlabel, color: '#fff', textAlign: 'center'},
  /** The smaller button of list rows and cards. */
  small: {minHeight: normalize(32), gap: normalize(4), paddingHorizontal: normalize(6)},
});
