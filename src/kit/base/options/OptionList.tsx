import {useState} from 'react';
import {FlatList, type FlatListProps} from 'react-native';
import type {FieldOption} from '@/core/types/form';
import {renderFadingScroll} from '../FadingScroll';

interface OptionListProps extends FlatListProps<FieldOption> {
  /** Index of the option at which the list opens. */
  initialIndex?: number;
}

/**
 * A list of options that can open at an option further down. As long as `initialScrollIndex` is set, the list doesn't
 * keep its first options rendered, and in browsers, a quick scroll up leads to an empty area. So `initialScrollIndex`
 * is reset on the first scroll.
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
