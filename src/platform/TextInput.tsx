import type {Ref} from 'react';
import {TextInput as PlatformInput, type TextInputInstance, type TextInputProps} from 'react-native';
import {fontType} from '@/core/theme/fonts';

const base = {fontFamily: fontType.regular};

/** A text box in the app's font, which never follows the system's font size. */
export const TextInput = ({style, ref, ...props}: TextInputProps & {ref?: Ref<TextInputInstance>}) => (
  <PlatformInput allowFontScaling={false} {...props} ref={ref} style={[base, style]} />
);
