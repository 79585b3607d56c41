import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import type {MenuItem} from '@/core/types/tables';
import {RenderMenuMain} from './RenderMenuMain';

export interface MenuGridProps {
  menu: readonly MenuItem[];
  onPress: (item: MenuItem) => void;
  /** Called instead of `onPress` when a member presses the motor insurance tile, to refer them to a separate app. */
  b2cModel?: () => void;
}

/** The tiles of a menu, in two columns. */
export const MenuGrid = ({menu, onPress, b2cModel}: MenuGridProps) => (
  <View style={styles.grid}>
    {menu.map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the tiles of a menu never change their order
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
