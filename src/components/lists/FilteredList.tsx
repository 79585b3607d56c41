import {type ComponentProps, type ReactNode, useEffect, useRef} from 'react';
import {type FlatList, StyleSheet, View} from 'react-native';
import {PADDING} from '@/components/layout';
import {isTablet} from '@/core/scaling';
import {WorkList} from './WorkList';

interface FilteredListProps<T> extends Omit<ComponentProps<typeof WorkList<T>>, 'header' | 'ref'> {
  /** The full-width controls by which the user filters the rows. */
  filters: ReactNode;
}

/** A list below its filters. On tablets, the filters scroll with the rows, so that more rows fit on the screen. */
export function FilteredList<T>({filters, ...list}: FilteredListProps<T>) {
  const scrolled = useRef<FlatList<T>>(null);
  const isEmpty = list.rows.length === 0;
  useEffect(() => {
    // Resets the scroll position of an empty list, so that new rows are shown from the top.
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
