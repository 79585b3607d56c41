import {type StyleProp, Text, type TextStyle, View} from 'react-native';
import {GLYPHS} from '@/core/theme/fontFiles';
import codes from '@/resource/glyphs.json';
import {useGlyphFont} from './fonts';

export type GlyphSet = keyof typeof codes;

/**
 * Name of an icon in `Set` that the app's icon font contains. To add an icon to the font, see
 * `tools/artwork/glyphs.ts`.
 */
export type GlyphName<Set extends GlyphSet> = Set extends GlyphSet ? keyof (typeof codes)[Set] : never;

export interface GlyphLook {
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

interface GlyphProps<Set extends GlyphSet> extends GlyphLook {
  set: Set;
  name: GlyphName<Set>;
}

const face = {fontFamily: GLYPHS, fontWeight: 'normal', fontStyle: 'normal'} as const;

/**
 * An icon from the app's icon font. It is hidden from screen readers, as the surrounding text or button has a label.
 */
export function Glyph<Set extends GlyphSet>({set, name, size, color, style}: GlyphProps<Set>) {
  const isReady = useGlyphFont();
  if (!isReady) return <View style={[style, {width: size, height: size}]} />;
  const code = (codes[set] as Record<string, number>)[name as string];
  return (
    <Text allowFontScaling={false} selectable={false} aria-hidden style={[{fontSize: size, color}, style, face]}>
      {String.fromCodePoint(code)}
    </Text>
  );
}
