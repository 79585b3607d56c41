import {RenderFilterNonmotor} from '@/components/rows/RenderFilterNonmotor';
import type {FilterChip} from '@/core/types/tables';
import {ChoiceStrip} from './ChoiceStrip';

interface ChipStripProps {
  label: string;
  chips: readonly FilterChip[];
  /** Called with the index of the pressed chip. */
  onPress: (index: number) => void;
}

/** A row of chips above a list, for example to filter it by line of business. */
export const ChipStrip = ({label, chips, onPress}: ChipStripProps) => (
  <ChoiceStrip label={label} selectedIndex={chips.findIndex(({active}) => active)}>
    {chips.map((chip, index) => (
      <RenderFilterNonmotor key={chip.id} item={chip} index={index} onPress={onPress} />
    ))}
  </ChoiceStrip>
);
