/*
 * Looks up the glyph set for `iconType` and draws the named glyph from it, in the theme's
 * `color_bar` unless the caller gives a colour.
 */
import {type StyleProp, type TextStyle, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {AnyGlyph} from '@/platform/AnyGlyph';
import type {GlyphSet} from '@/platform/Glyph';
import {useTheme} from '../theme/KuvProvider';

/**
 * The keys are the names that callers pass. `Evil` is the one that differs from its glyph set.
 */
const sets: Readonly<Record<string, GlyphSet>> = {
  Feather: 'Feather',
  Entypo: 'Entypo',
  Evil: 'EvilIcons',
  AntDesign: 'AntDesign',
  Ionicons: 'Ionicons',
  MaterialCommunityIcons: 'MaterialCommunityIcons',
  MaterialIcons: 'MaterialIcons',
  FontAwesome: 'FontAwesome',
};

interface IconProps {
  iconType?: string;
  iconName: string;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
}

/** An icon from one of the icon fonts. Renders an empty view for an unknown font. */
export function Icon({iconType = '', iconName, iconSize = normalize(24), iconColor, iconStyle}: IconProps) {
  const {color} = useTheme();
  // `Object.hasOwn` keeps inherited names such as `toString` from counting as a font.
  const set = Object.hasOwn(sets, iconType) && sets[iconType];
  if (!set) return <View />;
  return <AnyGlyph set={set} name={iconName} size={iconSize} color={iconColor ?? color.color_bar} style={iconStyle} />;
}
