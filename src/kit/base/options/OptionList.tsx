import {useState} from 'react';
import {FlatList, type FlatListProps} from 'react-native';
import type {FieldOption} from '@/core/types/form';
import {renderFadingScroll} from '../FadingScroll';

interface OptionListProps extends FlatListProps<FieldOption> {
  /** Index of the option at which the list opens. */
  initialIndex?: number;
}

/**
 * A list of options that can open at an option further down. `initialScrollIndex` is reset as soon as the list has
 * scrolled: in browsers, the list would otherwise render no more options near its top, and a quick scroll up would lead
 * to an empty area.
 */
export function OptionList({initialIndex = 0, ...props}: OptionListProps) {
  const [hasMoved, setMoved] = useState(false);
  return (
    <FlatList
      {...props}
      renderScrollComponent={renderFadingScroll}
      initialScrollIndex={hasMoved ? 0 : initialIndex}
      onScroll={() => setMoved(true)}
    />
  );
}
