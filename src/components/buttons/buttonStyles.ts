import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import type {OnPress} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';

/** Props that the app's buttons share. Not every button supports all of them. */
export interface ButtonProps {
  title?: string;
  onPress?: OnPress;
  width?: number | `${number}%`;
  touchStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  /** Label for screen readers. Needed if the title is only a symbol, or if several buttons have the same title. */
  'aria-label'?: string;
}

export const buttonStyles = StyleSheet.create({
  /** The visible box inside a button's touch area. */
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
  /** Overrides `button` for smaller buttons, such as those of list rows and cards. */
  small: {minHeight: normalize(32), gap: normalize(4), paddingHorizontal: normalize(6)},
});
