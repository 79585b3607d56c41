import type {ReactElement} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {PADDING} from '@/components/layout';
import {closeSwipedRow} from '@/components/rows/SwipeActions';
import {normalize} from '@/core/scaling';
import {RefreshControl} from '@/platform/RefreshControl';
import {LoadState} from './LoadState';

interface WorkListProps<T> {
  rows: readonly T[];
  keyOf: (row: T) => string;
  /** Draws a memoised row. */
  renderRow: (row: T) => ReactElement;
  isLoading: boolean;
  hasFailed: boolean;
  onRefresh: () => void;
  /** Stands in place of the rows when there are none. */
  emptyLabel: string;
}

const Gap = () => <View style={styles.gap} />;

/** A list of jobs with all that it shows instead: while it loads, without rows and after a failure. */
export function WorkList<T>({rows, keyOf, renderRow, isLoading, hasFailed, onRefresh, emptyLabel}: WorkListProps<T>) {
  const placeholder = (
    <LoadState isLoading={isLoading} hasFailed={hasFailed} onRetry={onRefresh}>
      <EmptyComponent label={emptyLabel} marginTop={60} />
    </LoadState>
  );
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={({item}) => renderRow(item)}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={placeholder}
      ListFooterComponent={Blank}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
      onScroll={closeSwipedRow}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  gap: {height: normalize(12)},
  // The last row can be scrolled out from under a floating button.
  content: {padding: PADDING, paddingTop: normalize(6), paddingBottom: normalize(56)},
});
