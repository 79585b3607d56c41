import {type ComponentType, useEffect, useReducer} from 'react';
import {type TextProps, View} from 'react-native';
import codes from '@/resource/glyphs.json';
import {Glyph, type GlyphLook, type GlyphSet} from './Glyph';

type IconSet = ComponentType<TextProps & {name: string; size: number; color?: string}> & {
  loadFont(): Promise<void>;
};

/** The complete icon sets. They are large, so a set is only loaded if the app's icon font lacks an icon. */
const sets: Record<GlyphSet, () => Promise<{default: unknown}>> = {
  AntDesign: () => import('@expo/vector-icons/AntDesign'),
  Entypo: () => import('@expo/vector-icons/Entypo'),
  EvilIcons: () => import('@expo/vector-icons/EvilIcons'),
  Feather: () => import('@expo/vector-icons/Feather'),
  FontAwesome: () => import('@expo/vector-icons/FontAwesome'),
  Ionicons: () => import('@expo/vector-icons/Ionicons'),
  MaterialCommunityIcons: () => import('@expo/vector-icons/MaterialCommunityIcons'),
  MaterialIcons: () => import('@expo/vector-icons/MaterialIcons'),
};

/** The current names of renamed icons, keyed by their old names. */
const currentNames: Record<string, string> = {
  'ios-chatbubble-ellipses-outline': 'chatbubble-ellipses-outline',
  'ios-send-sharp': 'send-sharp',
  checkcircleo: 'check-circle',
  closecircleo: 'close-circle',
};

const loaded: Partial<Record<GlyphSet, IconSet>> = {};
const loading: Partial<Record<GlyphSet, Promise<void>>> = {};

async function fetchSet(set: GlyphSet) {
  try {
    const Icon = (await sets[set]()).default as IconSet;
    await Icon.loadFont();
    loaded[set] = Icon;
  } finally {
    delete loading[set];
  }
}

/** Loads an icon set, unless it has already loaded. Simultaneous calls share one request. */
async function loadSet(set: GlyphSet) {
  if (loaded[set]) return;
  loading[set] ??= fetchSet(set);
  await loading[set];
}

interface AnyGlyphProps extends GlyphLook {
  set: GlyphSet;
  name: string;
}

function LazyGlyph({set, name, size, color, style}: AnyGlyphProps) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const Icon = loaded[set];

  useEffect(() => {
    if (Icon) return;
    let shown = true;
    const handleLoaded = () => {
      if (shown) redraw();
    };
    // If loading fails, the icon's space remains empty. The next icon of this set that is mounted tries again.
    loadSet(set).then(handleLoaded, () => {});
    return () => {
      shown = false;
    };
  }, [set, Icon]);

  if (!Icon) return <View style={[style, {width: size, height: size}]} />;
  return <Icon name={name} size={size} color={color} style={style} aria-hidden />;
}

/** Any icon of an icon set. Loads the complete set if the app's icon font doesn't contain the icon. */
export function AnyGlyph({name, ...props}: AnyGlyphProps) {
  const currentName = currentNames[name] ?? name;
  return Object.hasOwn(codes[props.set], currentName) ? (
    <Glyph {...props} name={currentName as never} />
  ) : (
    <LazyGlyph {...props} name={currentName} />
  );
}
