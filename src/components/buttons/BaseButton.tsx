import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Touchable} from '@/components/layout';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {type ButtonProps, buttonStyles} from './buttonStyles';

interface BaseButtonProps extends ButtonProps {
  /** Without colours the button has no fill. */
  colors?: readonly string[];
  /** Stands before the label. */
  glyph?: ReactNode;
  /** Stands in place of glyph and label. */
  children?: ReactNode;
  'aria-busy'?: boolean;
}

/** A button of the family: a coloured face with a label, in a touch area a little higher. */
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
