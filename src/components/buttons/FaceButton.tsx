import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Touchable} from '@/components/layout';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {type ButtonProps, face} from './face';

interface FaceButtonProps extends ButtonProps {
  /** Without colours the button has no fill. */
  colors?: readonly string[];
  /** Stands before the label. */
  glyph?: ReactNode;
  /** Stands in place of glyph and label. */
  children?: ReactNode;
  'aria-busy'?: boolean;
}

/** A button of the family: a coloured face with a label, in a touch area a little higher. */
export function FaceButton({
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
}: FaceButtonProps) {
  const content = children ?? (
    <>
      {glyph}
      <Text style={[face.label, textStyle]}>{title}</Text>
    </>
  );
  return (
    <Touchable {...props} disabled={disabled} style={[{width}, touchStyle]} aria-label={label}>
      {colors ? (
        <Gradient colors={colors} style={[face.button, btnStyle]}>
          {content}
        </Gradient>
      ) : (
        <View style={[face.button, btnStyle]}>{content}</View>
      )}
    </Touchable>
  );
}
