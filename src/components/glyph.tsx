import type {StyleProp, TextStyle} from 'react-native';
import {AnyGlyph} from '@/platform/AnyGlyph';
import type {GlyphSet} from '@/platform/Glyph';

const sets: readonly string[] = [
  'Feather',
  'Entypo',
  'EvilIcons',
  'AntDesign',
  'Ionicons',
  'MaterialCommunityIcons',
  'FontAwesome',
] satisfies GlyphSet[];

export interface IconProps {
  /** Name of the icon set. An unknown set is replaced by "Ionicons". */
  iconType?: string;
  iconName: string;
  iconSize: number;
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
}

/** An icon from the icon set `iconType`. */
export const Icon = ({iconType = '', iconName, iconSize, iconColor, iconStyle}: IconProps) => (
  <AnyGlyph
    set={sets.includes(iconType) ? (iconType as GlyphSet) : 'Ionicons'}
    name={iconName}
    size={iconSize}
    color={iconColor}
    style={iconStyle}
  />
);
