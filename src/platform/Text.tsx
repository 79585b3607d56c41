import type {Ref} from 'react';
import {Text as PlatformText, type TextInstance, type TextProps} from 'react-native';
import {fontType} from '@/core/theme/fonts';

const base = {fontFamily: fontType.regular};
/**
 * Style for lines of similar length in browsers, which ignore `textBreakStrategy`. Doesn't work for texts that contain
 * line breaks.
 */
const balanced = {textWrap: 'balance'} as object;

/**
 * Prevents line breaks in the middle of the Thai words for "password" and, at the end of a phrase, "cannot". Balanced
 * lines make such breaks more likely.
 */
const keepWordsTogether = (text: string) => text.replace(/รหัส(?=ผ่าน)|ไม่(?=ได้( |$))/g, '$&\u2060');

export interface AppTextProps extends TextProps {
  ref?: Ref<TextInstance>;
  /** Whether to break the text into lines of similar length, which only works on Android and in browsers. */
  isBalanced?: boolean;
}

/**
 * Text in the app's regular font, unless the style sets another font family. Ignores the system's font size setting.
 */
export const Text = ({style, isBalanced, children, ...props}: AppTextProps) => (
  <PlatformText
    allowFontScaling={false}
    textBreakStrategy={isBalanced ? 'balanced' : undefined}
    {...props}
    style={[base, isBalanced && balanced, style]}
  >
    {isBalanced && typeof children === 'string' ? keepWordsTogether(children) : children}
  </PlatformText>
);
