import {type ReactNode, useId} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {FitText} from '@/platform/FitText';

interface ValueButtonProps {
  /** Label for screen readers, usually the field's caption. */
  label?: string;
  /** The displayed value. */
  text: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Icon at the right end. */
  children?: ReactNode;
}

/** The box of a field whose value is picked in a dialog or sheet instead of being typed. */
export function ValueButton({label, text, disabled, onPress, style, textStyle, children}: ValueButtonProps) {
  const id = useId();
  return (
    <Pressable
      role="button"
      aria-label={label}
      // Screen readers on phones read `accessibilityValue`; browsers need a reference to the element that shows the
      // value.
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
