import {useState} from 'react';
import {FlatList, type FlatListProps} from 'react-native';
import type {FieldOption} from '@/core/types/form';
import {renderFadingScroll} from '../FadingScroll';

interface OptionListProps extends FlatListProps<FieldOption> {
  /** The option at which it opens. */
  initialIndex?: number;
}

/**
 * A list of options that may open further down. Once it has moved there it forgets so: in a browser it would draw
 * nothing new at its very top, and who flicks up to there would see no options.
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
