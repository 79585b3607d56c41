import {useState} from 'react';
import {FlatList, type FlatListProps} from 'react-native';
import type {FieldOption} from '@/core/types/form';
import {renderFadingScroll} from '../FadingScroll';

interface OptionListProps extends FlatListProps<FieldOption> {
  /** Index of the option at which the list opens. */
  initialIndex?: number;
}

/**
 * A list of options that opens at `initialIndex`. The first scroll resets `initialScrollIndex`, so that the list keeps
 * its top options rendered. Otherwise, browsers would show an empty area after a quick scroll up.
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
