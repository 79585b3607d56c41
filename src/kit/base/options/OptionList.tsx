import {useState} from 'react';
import {FlatList, type FlatListProps} from 'react-native';
import type {FieldOption} from '@/core/types/form';
import {renderFadingScroll} from '../FadingScroll';

interface OptionListProps extends FlatListProps<FieldOption> {
  /** Index of the option at which the list opens. */
  initialIndex?: number;
}

/**
 * A list of options that can open at any of them. Resets `initialScrollIndex` on the first scroll. Otherwise, the list
 * wouldn't keep its first options rendered, and browsers would show an empty area after a quick scroll up.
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
