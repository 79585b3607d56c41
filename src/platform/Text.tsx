import type {Ref} from 'react';
import {Text as PlatformText, type TextInstance, type TextProps} from 'react-native';
import {fontType} from '@/core/theme/fonts';

const base = {fontFamily: fontType.regular};

/**
 * Text in the app's regular font, unless the style sets another font family. Ignores the system's font size setting.
 */
export const Text = ({style, ...props}: TextProps & {ref?: Ref<TextInstance>}) => (
  <PlatformText allowFontScaling={false} {...props} style={[base, style]} />
);
