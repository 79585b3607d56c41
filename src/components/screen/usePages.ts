import {useLayoutEffect} from 'react';
import {delay} from '@/core/clock';
import {getFailureMessage} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';
import {useLatestRequest} from './useLatestRequest';
import {useLatestState} from './useLatestState';
import {useOnReopened} from './useOnReopened';

interface PagesOptions<T> {
  getKey: (row: T) => unknown;
  /** Number of rows in a full page. If the first page has fewer rows, it is treated as the whole list. */
  pageSize?: number;
  /**
   * Whether `pageSize` is only a minimum, as the server decides how many rows it sends. The offset of the next page
   * then depends on the number of received rows.
   */
  isMinimumPageSize?: boolean;
  /** Delay before each page is requested, in milliseconds. */
  delayMs?: number;
  /** Identifies what is listed, e.g. an insurance type. A new value triggers a reload. */
  subject?: unknown;
}

interface Pages<T> {
  rows: readonly T[];
  /** Offsets of the loaded pages. */
  offsets: readonly number[];
  nextOffset: number;
  hasMore: boolean;
  /** Whether the rows may be outdated: during a `refresh`, and after a failed one. */
  isOutdated?: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  /** Error message of the last failed request. */
  message?: string;
}

const noPages: Pages<never> = {
  rows: [],
  offsets: [],
  nextOffset: 0,
  hasMore: false,
  isOutdated: false,
  isLoading: true,
  hasFailed: false,
};

/**
 * Appends a page without the rows that are already in the list. Pages can overlap if rows have been added at the top.
 */
function appendPage<T>(rows: readonly T[], page: readonly T[], getKey: (row: T) => unknown) {
  const known = new Set(rows.map(getKey));
  return [...rows, ...page.filter((row) => !known.has(getKey(row)))];
}

/**
 * Loads a list page by page:
 * - `load` starts again with the first page. Also called on mount, when `subject` changes, and by `useOnReopened`.
 * - `loadMore` appends the next page, or repeats a failed `refresh`. Call it at the end of the list.
 * - `refresh` reloads all pages that are shown, and leaves the rows in place until all pages have arrived.
 */
export function usePages<T>(
  fetchPage: (offset: number) => Promise<ResponseEnvelope<readonly T[]>>,
  {getKey, pageSize = 8, isMinimumPageSize = false, delayMs = 0, subject}: PagesOptions<T>,
) {
  const [pages, setPages, getPages] = useLatestState<Pages<T>>(noPages);
  const startRequest = useLatestRequest();
  const change = (changes: Partial<Pages<T>>) => setPages({...getPages(), ...changes});

  /** Fetches the pages at `newOffsets` and appends them to the pages in `before`. */
  const fetchPages = async (before: Pages<T>, newOffsets: readonly number[]) => {
    const isLatest = startRequest();
    // Doesn't clear an earlier error until the response has arrived.
    change({isLoading: true});
    await delay(delayMs);
    if (!isLatest()) return;
    const responses = await Promise.all(newOffsets.map((offset) => fetchPage(offset))).catch(
      (failure: ResponseEnvelope<readonly T[]>) => [failure],
    );
    if (!isLatest()) return;
    const failure = responses.find((response) => !response?.success);
    if (failure) return change({isLoading: false, hasFailed: true, message: getFailureMessage(failure)});

    const newPages = responses.map(({result}) => result ?? []);
    const lastPage = newPages[newPages.length - 1];
    const rows = newPages.reduce((all, page) => appendPage(all, page, getKey), before.rows);
    const loaded = {isLoading: false, isOutdated: false, hasFailed: false};
    // If the server has only sent rows that are already in the list, the next `loadMore` requests the same page again.
    const isRepeated = lastPage.length > 0 && rows.length === before.rows.length;
    if (isRepeated) return change(loaded);
    const offsets = [...before.offsets, ...newOffsets];
    const lastOffset = offsets[offsets.length - 1];
    const nextOffset = lastOffset + (isMinimumPageSize ? Math.max(lastPage.length, pageSize) : pageSize);
    const isFirstPage = lastOffset === 0;
    const hasMore = lastPage.length >= (isFirstPage ? pageSize : 1);
    change({...loaded, rows, offsets, nextOffset, hasMore});
  };

  const load = () => {
    change(noPages);
    return fetchPages(noPages, [0]);
  };

  const refresh = async () => {
    const {rows, offsets} = getPages();
    if (!rows.length) return load();
    change({isOutdated: true});
    await fetchPages(noPages, offsets);
  };

  const loadMore = async () => {
    const pages = getPages();
    const {nextOffset, hasMore, isOutdated, isLoading} = pages;
    if (isLoading) return;
    if (isOutdated) await refresh();
    else if (hasMore) await fetchPages(pages, [nextOffset]);
  };

  // A layout effect, so that the old rows are removed before the screen is painted with the new `subject`.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new `subject` has to reload the rows
  useLayoutEffect(() => {
    void load();
  }, [subject]);
  useOnReopened(load);
  const {offsets, nextOffset, ...shown} = pages;
  return {...shown, load, loadMore, refresh};
}
