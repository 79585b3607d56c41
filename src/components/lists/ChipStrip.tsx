import {RenderFilterNonmotor} from '@/components/rows/RenderFilterNonmotor';
import type {FilterChip} from '@/core/types/tables';
import {ChoiceStrip} from './ChoiceStrip';

interface ChipStripProps {
  label: string;
  chips: readonly FilterChip[];
  /** Gets the chip's position. */
  onPress: (position: number) => void;
}

/** The insurance types above a list, in a row. */
export const ChipStrip = ({label, chips, onPress}: ChipStripProps) => (
  <ChoiceStrip label={label} selectedIndex={chips.findIndex(({active}) => active)}>
    {chips.map((chip, position) => (
      <RenderFilterNonmotor key={chip.id} item={chip} index={position} onPress={onPress} />
    ))}
  </ChoiceStrip>
);
