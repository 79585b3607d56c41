import type {ReactElement, Ref} from 'react';
import {FlatList, Keyboard, Platform, StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {FLOATING_BUTTON_SPACE, PADDING} from '@/components/layout';
import {closeSwipedRow} from '@/components/rows/SwipeActions';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {RefreshControl} from '@/platform/RefreshControl';
import {Spinner} from '@/platform/Spinner';
import {useLowerInset} from '@/platform/useLowerInset';
import type {RowShape} from './LoadingRows';
import {LoadNotice} from './LoadNotice';
import {LoadState} from './LoadState';
import {useListEnd} from './useListEnd';

interface WorkListProps<T> {
  /** Rendered above the rows, and scrolls with them. */
  header?: ReactElement | false;
  rows: readonly T[];
  getKey: (row: T) => string;
  /** Renders a row. Memoise its component with `memoRow`, so that unchanged rows don't re-render. */
  renderRow: (row: T) => ReactElement;
  /**
   * Shape of the rows, which selects the placeholder rows that are shown while the list loads. `text` rows fill the
   * whole width, without gaps.
   */
  rowShape?: RowShape;
  isLoading: boolean;
  hasFailed: boolean;
  /**
   * Whether a paged list shows old rows, because they are still being reloaded or the reload has failed. The progress
   * or the error is shown above the rows.
   */
  isOutdated?: boolean;
  /** Whether more pages follow. Their loading and error states are shown below the rows. */
  hasMore?: boolean;
  /** Why the rows couldn't be loaded, if known. */
  message?: string;
  onRefresh: () => void;
  /** Called instead of `onRefresh` to retry a failed load. Needed if `onRefresh` also resets the search. */
  onRetry?: () => void;
  /** Whether the user can reload the list: by pulling it down, or with a button in browsers. */
  canRefresh?: boolean;
  /** Loads the next page. Called near the end of the list, and by the retry button if the list already has rows. */
  onEnd?: () => void;
  /** Text for an empty list. */
  emptyLabel?: string;
  ref?: Ref<FlatList<T>>;
}

/**
 * Closes the keyboard when a finger drags the list. In browsers, `keyboardDismissMode` would close it on every scroll
 * event, for example when a search shortens the list, or when the user turns the mouse wheel. `onResponderGrant` is only
 * called when a finger scrolls the list.
 */
const dismissKeyboardOnDrag =
  Platform.OS === 'web' ? {onResponderGrant: Keyboard.dismiss} : ({keyboardDismissMode: 'on-drag'} as const);

const Gap = () => <View style={styles.gap} />;

/** A list with its loading, empty and error states. */
export function WorkList<T>({
  header,
  rows,
  getKey,
  renderRow,
  rowShape = 'card',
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
  const isFullWidth = rowShape === 'text';
  // After an error, scrolling doesn't load pages, as it would repeat the failed request again and again. The same
  // applies while the rows are outdated, as a new page might not match them.
  const {isScrolled, onScroll, ...end} = useListEnd(hasFailed || isOutdated ? undefined : onEnd, rows.length);
  const lowerInset = useLowerInset();
  const reloadsAllRows = !onEnd || isOutdated;
  // Hides the refresh indicator on iOS if the user has scrolled down, as it would push the rows down.
  const keepsPlace = Platform.OS === 'ios' && isScrolled;
  const retry = async () => (onEnd ?? onRetry)();
  const notice = !isEmpty && hasFailed && <LoadNotice onRetry={retry} message={message} />;
  const placeholder = (
    <LoadState isLoading={isLoading} hasFailed={hasFailed} message={message} rowShape={rowShape} onRetry={onRetry}>
      {emptyLabel ? <EmptyComponent label={emptyLabel} marginTop={60} /> : null}
    </LoadState>
  );
  return (
    <FlatList
      ref={ref}
      // Remounts a list that has become empty, as it would otherwise stay scrolled to its end and load page after page.
      // A list with a header isn't remounted, as filters in the header would lose their focus and scroll position.
      key={String(isEmpty && !header)}
      data={rows}
      keyExtractor={getKey}
      renderItem={({item}) => renderRow(item)}
      ItemSeparatorComponent={isFullWidth ? undefined : Gap}
      ListEmptyComponent={placeholder}
      ListHeaderComponent={
        <>
          {header}
          {reloadsAllRows && notice && <View style={[styles.notice, isFullWidth && styles.inset]}>{notice}</View>}
        </>
      }
      ListFooterComponent={
        <>
          {hasMore && !isEmpty && (
            <View style={[styles.foot, isFullWidth && styles.inset]}>
              {isLoading ? <Spinner size="large" color={color.red_main} aria-label="กำลังโหลดเพิ่ม" /> : notice}
            </View>
          )}
          <Blank />
        </>
      }
      refreshControl={
        canRefresh ? (
          // Shows no refresh indicator while the first rows or further pages load, as they have their own indicators.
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
      {...dismissKeyboardOnDrag}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={
        !isFullWidth && [
          styles.content,
          // Keeps a floating button from covering the last row.
          {paddingBottom: FLOATING_BUTTON_SPACE + lowerInset},
          canRefresh && styles.underRefresh,
        ]
      }
    />
  );
}

const styles = StyleSheet.create({
  gap: {height: normalize(12)},
  notice: {paddingBottom: normalize(12)},
  foot: {paddingTop: normalize(12)},
  inset: {paddingTop: PADDING, paddingHorizontal: PADDING},
  content: {padding: PADDING},
  underRefresh: {paddingTop: normalize(10)},
});
