import {type ReactNode, useId} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {FitText} from '@/platform/FitText';

interface ValueButtonProps {
  /** The field's caption, by which the button is found. */
  label?: string;
  /** The shown value. */
  text: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The glyph at the right. */
  children?: ReactNode;
}

/** The box of a field whose value is chosen elsewhere. */
export function ValueButton({label, text, disabled, onPress, style, textStyle, children}: ValueButtonProps) {
  const id = useId();
  return (
    <Pressable
      role="button"
      aria-label={label}
      // Phones read the value itself, browsers the element that shows it.
      accessibilityValue={{text}}
      aria-describedby={id}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.box, pressed && styles.pressed, style]}
    >
      <FitText id={id} minimumFontScale={0.75} style={[styles.text, textStyle]}>
        {text}
      </FitText>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {flexDirection: 'row', alignItems: 'center'},
  pressed: {opacity: 0.8},
  text: {flex: 1},
});
