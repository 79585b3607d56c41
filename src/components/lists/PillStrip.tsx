import {ScrollView, StyleSheet} from 'react-native';
import {PADDING} from '@/components/layout';
import {RenderFilterSale} from '@/components/rows/RenderFilterSale';
import {normalize} from '@/core/scaling';
import type {FilterChip} from '@/core/types/tables';

interface PillStripProps {
  label: string;
  chips: readonly FilterChip[];
  /** Gets the chip's id. */
  onPress: (id: number) => void;
}

/** The periods above a report, in a row. */
export const PillStrip = ({label, chips, onPress}: PillStripProps) => (
  <ScrollView
    horizontal
    role="radiogroup"
    aria-label={label}
    bounces={false}
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.strip}
    contentContainerStyle={styles.content}
  >
    {chips.map((chip) => (
      <RenderFilterSale key={chip.id} item={chip} onPress={onPress} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  // A list below would otherwise take its height.
  strip: {flexGrow: 0, flexShrink: 0},
  content: {paddingHorizontal: PADDING, gap: normalize(8)},
});
