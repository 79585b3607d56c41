import {StyleSheet} from 'react-native';
import {RenderFilterSale} from '@/components/rows/RenderFilterSale';
import {normalize} from '@/core/scaling';
import type {FilterChip} from '@/core/types/tables';
import {ChoiceStrip} from './ChoiceStrip';

interface PillStripProps {
  label: string;
  chips: readonly FilterChip[];
  /** Called with the id of the pressed pill. */
  onPress: (id: number) => void;
}

/** A row of pills above a list, for selecting the period that the list covers. */
export const PillStrip = ({label, chips, onPress}: PillStripProps) => (
  <ChoiceStrip label={label} selectedIndex={chips.findIndex(({active}) => active)} contentStyle={styles.pills}>
    {chips.map((chip) => (
      <RenderFilterSale key={chip.id} item={chip} onPress={onPress} />
    ))}
  </ChoiceStrip>
);

const styles = StyleSheet.create({pills: {gap: normalize(8)}});
