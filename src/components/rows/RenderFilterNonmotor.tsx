import {Image, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/layout';
import {columnWidth, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {FilterChip} from '@/core/types/tables';
import {Text} from '@/platform/Text';
import {memoRow} from './memoRow';

interface ChipProps {
  item: FilterChip;
  cell: StyleProp<ViewStyle>;
  iconSize?: number;
  /** Opacity of the icon if the chip isn't selected. The label keeps its full opacity, so that it stays readable. */
  dimmedOpacity?: number;
  onPress: () => void;
}

export function Chip({item, cell, iconSize = 40, dimmedOpacity = 0.4, onPress}: ChipProps) {
  const opacity = item.active ? 1 : dimmedOpacity;
  const side = normalize(iconSize);
  return (
    <Touchable role="radio" aria-checked={Boolean(item.active)} onPress={onPress} style={[styles.cell, cell]}>
      {item.icon && (
        <Image source={icon[item.icon]} style={{width: side, height: side, opacity}} resizeMode="contain" />
      )}
      <Text style={[styles.label, !!item.active && styles.chosen]} numberOfLines={2}>
        {item.label}
      </Text>
    </Touchable>
  );
}

export interface FilterRowProps {
  item: FilterChip;
  index?: number;
  /** Called with the id of the pressed chip. */
  onPress: (id: number) => void;
}

/** A chip above a list, for instance to filter it by insurance type. `onPress` receives the chip's index, not its id. */
export const RenderFilterNonmotor = memoRow(
  ({item, index, onPress}: Omit<FilterRowProps, 'index'> & {index: number}) => (
    <Chip item={item} cell={styles.strip} onPress={() => onPress(index)} />
  ),
);

/** A chip for an insurance type in the grid of `FilterModal`. */
export const RenderFilterNonmotorDrawer = ({item, onPress}: FilterRowProps) => (
  <Chip item={item} cell={styles.grid} onPress={() => onPress(item.id)} />
);

const styles = StyleSheet.create({
  cell: {alignItems: 'center'},
  // With this width, a strip shows about half of its sixth chip, so that the user sees that the strip scrolls.
  strip: {width: normalize(65), height: normalize(75), paddingVertical: 0},
  grid: {width: columnWidth(3), height: normalize(130), justifyContent: 'center'},
  label: {
    marginTop: normalize(5),
    fontFamily: fontType.black,
    fontSize: size.s14,
    color: color.gray,
    textAlign: 'center',
  },
  chosen: {color: color.black},
});
