/*
 * Lays out the choices side by side at equal width, and reports a press by passing the `type` of
 * the choice to `onPress`. It keeps no state, so closing the sheet and delaying the callback are
 * left to the caller.
 */
import {Image, StyleSheet} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import type {SheetChoice} from '@/constants/menus/sheetChoices';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';

interface SheetTilesProps {
  /**
   * The `id` of a choice serves as its React key, so it must be unique within the row.
   */
  tiles: readonly SheetChoice[];
  /**
   * Scaled with `normalize` for both width and height, whereas `fontSize` is handed to the text as
   * given.
   */
  iconSize: number;
  fontSize: number;
  onPress: (type: string) => void;
}

/** A row of tiles in a bottom sheet, each with an image and a label. */
export const SheetTiles = ({tiles, iconSize, fontSize, onPress}: SheetTilesProps) => (
  <Row style={styles.tiles}>
    {tiles.map(({id, label, type, icon: picture}) => (
      <Touchable key={id} onPress={() => onPress(type)} style={styles.tile}>
        <Image
          source={icon[picture]}
          style={{width: normalize(iconSize), height: normalize(iconSize)}}
          resizeMode="contain"
        />
        <Text style={[styles.label, {fontSize}]}>{label}</Text>
      </Touchable>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  tiles: {flex: 1, gap: normalize(14), marginVertical: normalize(14)},
  tile: {
    flex: 1,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(4),
    borderRadius: normalize(12),
    backgroundColor: color.bg,
  },
  label: {fontFamily: fontType.medium, color: color.gray},
});
