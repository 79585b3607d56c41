import {type StyleProp, Text, type TextStyle, View} from 'react-native';
import {GLYPHS} from '@/core/theme/fontFiles';
import codes from '@/resource/glyphs.json';
import {useGlyphFont} from './fonts';

export type GlyphSet = keyof typeof codes;

/**
 * The glyphs of a set that came with the app. `tools/artwork/glyphs.ts` names them: who needs another adds it there
 * and runs `npm run artwork`.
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

/** A picture out of the app's icon font. It is decoration: what it stands for is told by the text or button around it. */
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
