import type {ReactElement, Ref} from 'react';
import {FlatList, Platform, StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {FLOATING_BUTTON_SPACE, PADDING} from '@/components/layout';
import {closeSwipedRow} from '@/components/rows/SwipeActions';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {RefreshControl} from '@/platform/RefreshControl';
import {Spinner} from '@/platform/Spinner';
import {useLowerInset} from '@/platform/useLowerInset';
import {LoadNotice} from './LoadNotice';
import {LoadState} from './LoadState';
import {useListEnd} from './useListEnd';

interface WorkListProps<T> {
  /** Stands above the rows, and scrolls with them. */
  header?: ReactElement | false;
  rows: readonly T[];
  getKey: (row: T) => string;
  /** Draws a memoised row. */
  renderRow: (row: T) => ReactElement;
  /** The rows are low, and so is what stands for them while they load. */
  isLow?: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  /** All rows are loaded anew, or couldn't be: that is told above them, also where they come page by page. */
  isOutdated?: boolean;
  /** More pages follow: what becomes of them is told below the rows. */
  hasMore?: boolean;
  /** Why, when it is known. */
  message?: string;
  onRefresh: () => void;
  /** Asks again after a failure, where `onRefresh` also takes back the search. */
  onRetry?: () => void;
  /** Whether the user can reload the rows that are there. */
  canRefresh?: boolean;
  /** Asks for the next page, when the end of the rows comes near; and again after a page that failed. */
  onEnd?: () => void;
  /** Stands in place of the rows when there are none. */
  emptyLabel?: string;
  ref?: Ref<FlatList<T>>;
}

const Gap = () => <View style={styles.gap} />;

/** A list with all that it shows instead: while it loads, without rows and after a failure. */
export function WorkList<T>({
  header,
  rows,
  getKey,
  renderRow,
  isLow,
  isLoading,
  hasFailed,
  isOutdated = false,
  hasMore,
  message,
  onRefresh,
  onRetry = onRefresh,
  canRefresh = true,
  onEnd,
  emptyLabel,
  ref,
}: WorkListProps<T>) {
  const isEmpty = rows.length === 0;
  // A failed page waits for the user's press: else every scroll would ask again. Behind old rows no page would fit.
  const {isScrolled, onScroll, ...end} = useListEnd(hasFailed || isOutdated ? undefined : onEnd, isEmpty);
  const lowerInset = useLowerInset();
  const reloadsAllRows = !onEnd || isOutdated;
  // To show that it loads, an iPhone moves the rows down. Who has scrolled on doesn't see it, and would lose their place.
  const keepsPlace = Platform.OS === 'ios' && isScrolled;
  const retry = async () => (onEnd ?? onRetry)();
  const notice = !isEmpty && hasFailed && <LoadNotice onRetry={retry} message={message} />;
  const placeholder = (
    <LoadState
      isLoading={isLoading}
      hasFailed={hasFailed}
      message={message}
      rowShape={isLow ? 'low' : 'card'}
      onRetry={onRetry}
    >
      {emptyLabel ? <EmptyComponent label={emptyLabel} marginTop={60} /> : null}
    </LoadState>
  );
  return (
    <FlatList
      ref={ref}
      // New rows are read from the first one on. The old list would stay at its end, and one page call the next. A head
      // stays in its place: the user has just chosen the rows in it.
      key={String(isEmpty && !header)}
      data={rows}
      keyExtractor={getKey}
      renderItem={({item}) => renderRow(item)}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={placeholder}
      ListHeaderComponent={
        <>
          {header}
          {reloadsAllRows && notice && <View style={styles.notice}>{notice}</View>}
        </>
      }
      ListFooterComponent={
        <>
          {hasMore && !isEmpty && (
            <View style={styles.foot}>
              {isLoading ? <Spinner size="large" color={color.red_main} aria-label="กำลังโหลดเพิ่ม" /> : notice}
            </View>
          )}
          <Blank />
        </>
      }
      refreshControl={
        canRefresh ? (
          // Where rows are missing, and below those of a page, something else shows that they load.
          <RefreshControl refreshing={isLoading && !isEmpty && reloadsAllRows && !keepsPlace} onRefresh={onRefresh} />
        ) : undefined
      }
      {...(onEnd && end)}
      onScroll={(event) => {
        closeSwipedRow();
        onScroll(event);
      }}
      scrollEventThrottle={32}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        styles.content,
        // The last row can be scrolled out from under a floating button.
        {paddingBottom: FLOATING_BUTTON_SPACE + lowerInset},
        canRefresh && styles.underRefresh,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  gap: {height: normalize(12)},
  notice: {paddingBottom: normalize(12)},
  foot: {paddingTop: normalize(12)},
  content: {padding: PADDING},
  underRefresh: {paddingTop: normalize(6)},
});
