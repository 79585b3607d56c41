/*
 * Draws a pressable gradient with an optional icon and a title stacked on it. Colours and font
 * come from the theme, and the caller's styles come last at each level, so they win: `touchStyle`
 * on the pressable, `btnStyle` on the gradient and `textStyle` on the title.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {useTheme} from '../theme/KuvProvider';

interface ButtonMainProps {
  /**
   * Doubles as the screen reader label when `aria-label` is undefined, so a button with just an
   * icon needs that prop.
   */
  title?: string;
  /** Rendered above the title. */
  icon?: ReactNode;
  disabled?: boolean;
  /** Colours of the gradient, used even if the button is disabled. */
  colorStyle?: readonly string[];
  /**
   * A number is in layout points, a percentage is relative to the parent. A width in `touchStyle`
   * overrides it.
   */
  width?: number | `${number}%`;
  touchStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  /** Label for screen readers, for buttons whose title is a symbol. */
  'aria-label'?: string;
}

/** A button with a gradient background. */
export function ButtonMain({
  title,
  icon,
  disabled = false,
  colorStyle,
  width = '100%',
  touchStyle,
  btnStyle,
  textStyle,
  onPress,
  'aria-label': label = title,
}: ButtonMainProps) {
  const {color, font} = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [{width}, pressed && styles.pressed, touchStyle]}
    >
      <Gradient colors={colorStyle ?? (disabled ? color.btn_disabled : color.btn_main)} style={[styles.face, btnStyle]}>
        {icon}
        <Text style={[font.Bold24, styles.title, textStyle]}>{title}</Text>
      </Gradient>
    </Pressable>
  );
}

/**
 * `minHeight` instead of a fixed height lets the face grow with an icon or a wrapped title.
 */
const styles = StyleSheet.create({
  pressed: {opacity: 0.8},
  face: {
    minHeight: normalize(44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: normalize(10),
    paddingVertical: normalize(4),
    borderRadius: BORDER_RADIUS,
  },
  title: {color: '#fff', textAlign: 'center'},
});
