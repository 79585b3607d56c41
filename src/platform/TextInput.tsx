import type {Ref} from 'react';
import {
  Platform,
  TextInput as PlatformInput,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';
import {fontType} from '@/core/theme/fonts';

const base = {fontFamily: fontType.regular};

/**
 * Minimum font size in browsers. If a text box with a smaller font gets the focus, iPhones zoom in and don't zoom out
 * again.
 */
export const MIN_FONT_SIZE = 16;

const isTooSmall = (style: TextInputProps['style']) =>
  Platform.OS === 'web' && (StyleSheet.flatten(style)?.fontSize ?? 0) < MIN_FONT_SIZE;

/**
 * Returns the label of the button that iPhones show above numeric keyboards, as these have no return key. React Native's
 * own labels are in English.
 */
const returnButtonLabel = ({returnKeyType}: TextInputProps) => (returnKeyType === 'next' ? 'ถัดไป' : 'เสร็จสิ้น');

/** A text box in the app's font. Ignores the system's font size setting. */
export const TextInput = ({style, ref, ...props}: TextInputProps & {ref?: Ref<TextInputInstance>}) => (
  <PlatformInput
    allowFontScaling={false}
    inputAccessoryViewButtonLabel={returnButtonLabel(props)}
    {...props}
    ref={ref}
    style={[base, style, isTooSmall(style) && {fontSize: MIN_FONT_SIZE}]}
  />
);
