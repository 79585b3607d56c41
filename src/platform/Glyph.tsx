import {type ComponentType, useEffect, useReducer} from 'react';
import {type StyleProp, type TextProps, type TextStyle, View} from 'react-native';

type IconSet = ComponentType<TextProps & {name: string; size: number; color?: string}> & {
  loadFont(): Promise<void>;
};

/** The tables of the sets are large, so each loads when the first of its glyphs is drawn. */
const sets = {
  AntDesign: () => import('@expo/vector-icons/AntDesign'),
  Entypo: () => import('@expo/vector-icons/Entypo'),
  EvilIcons: () => import('@expo/vector-icons/EvilIcons'),
  Feather: () => import('@expo/vector-icons/Feather'),
  FontAwesome: () => import('@expo/vector-icons/FontAwesome'),
  Ionicons: () => import('@expo/vector-icons/Ionicons'),
  MaterialCommunityIcons: () => import('@expo/vector-icons/MaterialCommunityIcons'),
  MaterialIcons: () => import('@expo/vector-icons/MaterialIcons'),
};

export type GlyphSet = keyof typeof sets;

/** Older names under which the app knows some glyphs, and those that the sets have today. */
const renamed: Record<string, string> = {
  'ios-chatbubble-ellipses-outline': 'chatbubble-ellipses-outline',
  'ios-send-sharp': 'send-sharp',
  checkcircleo: 'check-circle',
  closecircleo: 'close-circle',
};

const loaded: Partial<Record<GlyphSet, IconSet>> = {};
const loading: Partial<Record<GlyphSet, Promise<void>>> = {};

async function fetchSet(set: GlyphSet) {
  try {
    const Icon = (await sets[set]()).default as unknown as IconSet;
    await Icon.loadFont();
    loaded[set] = Icon;
  } finally {
    delete loading[set];
  }
}

/** Each font is asked for once: asked again, a browser calls it loaded while it is still on its way, and draws boxes. */
async function load(set: GlyphSet) {
  if (loaded[set]) return;
  loading[set] ??= fetchSet(set);
  await loading[set];
}

export interface GlyphProps {
  set: GlyphSet;
  name: string;
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A picture out of an icon font. It is decoration: what it stands for is told by the text or button around it. */
export function Glyph({set, name, size, color, style}: GlyphProps) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const Icon = loaded[set];

  useEffect(() => {
    // The set may have arrived since the drawing; then this only draws again.
    if (Icon) return;
    let shown = true;
    // Without a network the place stays empty; the next glyph of the set tries again.
    load(set).then(
      () => shown && redraw(),
      () => {},
    );
    return () => {
      shown = false;
    };
  }, [set, Icon]);

  if (!Icon) return <View style={[style, {width: size, height: size}]} />;
  return <Icon name={renamed[name] ?? name} size={size} color={color} style={style} aria-hidden />;
}
