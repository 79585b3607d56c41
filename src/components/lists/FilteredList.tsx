import {type ComponentProps, type ReactNode, useEffect, useRef} from 'react';
import {type FlatList, StyleSheet, View} from 'react-native';
import {PADDING} from '@/components/layout';
import {isTablet} from '@/core/scaling';
import {WorkList} from './WorkList';

interface FilteredListProps<T> extends Omit<ComponentProps<typeof WorkList<T>>, 'head' | 'ref'> {
  /** What the user chooses the rows by, from one edge of the screen to the other. */
  filters: ReactNode;
}

/** A list below its choices. They scroll away with the rows on a tablet, where all is drawn larger and less has room. */
export function FilteredList<T>({filters, ...list}: FilteredListProps<T>) {
  const scrolled = useRef<FlatList<T>>(null);
  const isEmpty = list.rows.length === 0;
  useEffect(() => {
    // New rows are read from the first one on, also after a search from further down.
    if (isEmpty) scrolled.current?.scrollToOffset({offset: 0, animated: false});
  }, [isEmpty]);

  if (isTablet) return <WorkList ref={scrolled} header={<View style={styles.head}>{filters}</View>} {...list} />;
  return (
    <>
      {filters}
      <WorkList {...list} />
    </>
  );
}

const styles = StyleSheet.create({
  head: {marginHorizontal: -PADDING},
});
