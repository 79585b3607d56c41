/*
 * Draws two large tiles with a divider between them, and reports which one was pressed. It holds
 * no state and sends nothing: `onSelect` gets 'offline' or 'online', and the parent decides what
 * follows.
 */
import {Image, StyleSheet, View} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {SignMethod} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/**
 * What differs between the two tiles. Both use the same signature picture, so the badge and the
 * title tell them apart.
 */
interface MethodTileProps {
  title: string;
  /**
   * Has to be a name from the Ionicons set, as the tile draws it with that set.
   */
  badge: GlyphName<'Ionicons'>;
  onPress: () => void;
}

/**
 * The inner `View` wraps the picture closely, so that the badge is positioned relative to the
 * picture and not to the whole tile.
 */
const MethodTile = ({title, badge, onPress}: MethodTileProps) => (
  <Touchable style={styles.tile} onPress={onPress}>
    <View>
      <Image source={icon.sign} resizeMode="contain" style={styles.icon} />
      <View style={styles.badge}>
        <Glyph set="Ionicons" name={badge} size={normalize(16)} color="#fff" />
      </View>
    </View>
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

/**
 * Buttons for choosing how an application is signed: on this device or on paper ("offline"), or by a link on the
 * customers' own devices ("online").
 */
export const CardSelectSign = ({onSelect}: {onSelect: (method: SignMethod) => void}) => (
  <View style={styles.card}>
    <MethodTile title="เซ็นออฟไลน์" badge="brush" onPress={() => onSelect('offline')} />
    <Row style={styles.divider}>
      <View style={styles.line} />
      <Text style={styles.or}> หรือ </Text>
      <View style={styles.line} />
    </Row>
    <MethodTile title="เซ็นออนไลน์" badge="globe" onPress={() => onSelect('online')} />
  </View>
);

/**
 * The negative offsets of `badge` push it slightly beyond the picture's lower right corner. In the
 * divider, both lines have `flex: 1`, so they share the width that the word between them leaves.
 */
const styles = StyleSheet.create({
  card: {gap: normalize(16)},
  tile: {
    alignItems: 'center',
    gap: normalize(10),
    paddingVertical: normalize(24),
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
  icon: {width: normalize(72), height: normalize(72)},
  badge: {
    position: 'absolute',
    right: normalize(-8),
    bottom: normalize(-4),
    padding: normalize(5),
    borderRadius: normalize(14),
    backgroundColor: color.red_main,
  },
  title: {...fontStyle.Bold22, color: color.black},
  divider: {gap: normalize(8)},
  line: {flex: 1, height: 1, backgroundColor: color.place},
  or: {...fontStyle.Medium18, color: color.gray},
});
