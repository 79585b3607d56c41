import type {Ref} from 'react';
import {Text as PlatformText, type TextInstance, type TextProps} from 'react-native';
import {fontType} from '@/core/theme/fonts';

const base = {fontFamily: fontType.regular};

/** The app's text: in the regular family unless its style names another, and never in the system's font size. */
export const Text = ({style, ...props}: TextProps & {ref?: Ref<TextInstance>}) => (
  <PlatformText allowFontScaling={false} {...props} style={[base, style]} />
);
