import type {Ref} from 'react';
import {Text as PlatformText, type TextInstance, type TextProps} from 'react-native';
import {fontType} from '@/core/theme/fonts';

const base = {fontFamily: fontType.regular};
/**
 * Style for lines of similar length in browsers, which ignore `textBreakStrategy`. Doesn't work for texts that contain
 * line breaks.
 */
const balanced = {textWrap: 'balance'} as object;

/** Prevents a line break in the middle of the Thai word for "password", which balanced lines make more likely. */
const keepPasswordTogether = (text: string) => text.replaceAll('รหัสผ่าน', 'รหัส\u2060ผ่าน');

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
    {isBalanced && typeof children === 'string' ? keepPasswordTogether(children) : children}
  </PlatformText>
);
