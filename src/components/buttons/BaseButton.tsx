import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Touchable} from '@/components/layout';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {type ButtonProps, buttonStyles} from './buttonStyles';

interface BaseButtonProps extends ButtonProps {
  /** Gradient colours. Without them, the button has no fill. */
  colors?: readonly string[];
  /** Rendered before the label. */
  glyph?: ReactNode;
  /** Rendered instead of the icon and the label. */
  children?: ReactNode;
  'aria-busy'?: boolean;
}

/** The base of many of the app's buttons: a box with a label, in a slightly taller touch area. */
export function BaseButton({
  title,
  colors,
  glyph,
  children,
  disabled = false,
  touchStyle,
  btnStyle,
  textStyle,
  width = '100%',
  'aria-label': label = title,
  ...props
}: BaseButtonProps) {
  const content = children ?? (
    <>
      {glyph}
      <Text style={[buttonStyles.label, textStyle]}>{title}</Text>
    </>
  );
  return (
    <Touchable {...props} disabled={disabled} style={[{width}, touchStyle]} aria-label={label}>
      {colors ? (
        <Gradient colors={colors} style={[buttonStyles.button, btnStyle]}>
          {content}
        </Gradient>
      ) : (
        <View style={[buttonStyles.button, btnStyle]}>{content}</View>
      )}
    </Touchable>
  );
}
