import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import type {MenuItem} from '@/core/types/tables';
import {RenderMenuMain} from './RenderMenuMain';

export interface MenuGridProps {
  menu: readonly MenuItem[];
  onPress: (item: MenuItem) => void;
  /** A member pressed a tile of the consumer app. */
  b2cModel?: () => void;
}

/** The tiles of a menu, two side by side. */
export const MenuGrid = ({menu, onPress, b2cModel}: MenuGridProps) => (
  <View style={styles.grid}>
    {menu.map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a menu may hold an id twice, and never changes its order
      <View key={index} style={styles.cell}>
        <RenderMenuMain item={item} index={index} onPress={() => onPress(item)} b2cModel={b2cModel} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingTop: normalize(14), paddingHorizontal: normalize(4)},
  cell: {width: '50%', flexDirection: 'row'},
});
