import {useCallback, useLayoutEffect, useRef, useState} from 'react';
import {delay} from '@/core/clock';
import {getFailureMessage} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';
import {useLatestRequest} from './useLatestRequest';
import {useOnNotification} from './useOnNotification';

interface PagesOptions<T> {
  getKey: (row: T) => unknown;
  /** Number of rows in a full page. If the first page has fewer, it is treated as the whole list. */
  pageSize?: number;
  /** Delay before each page is requested, in milliseconds. */
  delayMs?: number;
  /** What the rows are about. A new value triggers a reload. */
  subject?: unknown;
}

interface Pages<T> {
  rows: readonly T[];
  /** The offset after the last page that is shown. */
  end: number;
  hasMore: boolean;
  /** Whether all rows are being reloaded, or couldn't be. The server may have newer rows. */
  isOutdated?: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  /** Why the last request failed. */
  message?: string;
}

const noPages: Pages<never> = {rows: [], end: 0, hasMore: false, isOutdated: false, isLoading: true, hasFailed: false};

/** Appends a page. It can begin with rows of the previous page if rows have been added at the top of the list. */
function appendPage<T>(rows: readonly T[], page: readonly T[], getKey: (row: T) => unknown) {
  const known = new Set(rows.map(getKey));
  return [...rows, ...page.filter((row) => !known.has(getKey(row)))];
}

/**
 * Loads a list page by page: the first page on mount and when `load` is called, the next page when `loadMore` is called
 * at the end of the list. `refresh` reloads all pages that are shown, and leaves the rows in place until all pages have
 * arrived. Each of these discards the responses to earlier requests.
 */
export function usePages<T>(
  fetchPage: (offset: number) => Promise<ResponseEnvelope<readonly T[]>>,
  {getKey, pageSize = 8, delayMs = 0, subject}: PagesOptions<T>,
) {
  const [pages, setPages] = useState<Pages<T>>(noPages);
  const startRequest = useLatestRequest();
  // `latest.current.pages` can be ahead of the state, which changes with the next render.
  const latest = useRef({fetchPage, getKey, pages});
  Object.assign(latest.current, {fetchPage, getKey});

  const change = useCallback((changes: Partial<Pages<T>>) => {
    latest.current.pages = {...latest.current.pages, ...changes};
    setPages(latest.current.pages);
  }, []);

  /** Returns the changes to the state when new pages have arrived. `end` is the offset after the last of them. */
  const rowsPatch = useCallback(
    (rows: readonly T[], newPages: readonly (readonly T[])[], end: number): Partial<Pages<T>> => {
      const all = newPages.reduce((before, page) => appendPage(before, page, latest.current.getKey), rows);
      const lastLength = newPages[newPages.length - 1].length;
      // Some servers send the same page again. Its offset is then requested again at the next end of the list.
      const isRepeated = lastLength > 0 && all.length === rows.length;
      if (isRepeated) return {};
      return {rows: all, end, hasMore: lastLength > 0 && (end > pageSize || lastLength >= pageSize)};
    },
    [pageSize],
  );

  /** Fetches the pages at these offsets and appends them to the rows. */
  const fetchPages = useCallback(
    async (rows: readonly T[], offsets: readonly number[]) => {
      const isLatest = startRequest();
      // The error message stays until the response has arrived.
      change({isLoading: true});
      await delay(delayMs);
      if (!isLatest()) return;
      const responses = await Promise.all(offsets.map((offset) => latest.current.fetchPage(offset))).catch(
        (failure: ResponseEnvelope<readonly T[]>) => [failure],
      );
      if (!isLatest()) return;
      const failure = responses.find((response) => !response?.success);
      if (failure) return change({isLoading: false, hasFailed: true, message: getFailureMessage(failure)});

      const newPages = responses.map(({result}) => result ?? []);
      const end = offsets[offsets.length - 1] + pageSize;
      change({isLoading: false, isOutdated: false, hasFailed: false, ...rowsPatch(rows, newPages, end)});
    },
    [startRequest, change, rowsPatch, delayMs, pageSize],
  );

  const load = useCallback(() => {
    change(noPages);
    return fetchPages([], [0]);
  }, [change, fetchPages]);

  const refresh = useCallback(() => {
    const {rows, end} = latest.current.pages;
    if (!rows.length) return load();
    change({isOutdated: true});
    const offsets = Array.from({length: end / pageSize}, (_, page) => page * pageSize);
    return fetchPages([], offsets);
  }, [change, load, pageSize, fetchPages]);

  const loadMore = useCallback(async () => {
    const {rows, end, hasMore, isOutdated, isLoading} = latest.current.pages;
    if (isLoading) return;
    if (isOutdated) await refresh();
    else if (hasMore) await fetchPages(rows, [end]);
  }, [refresh, fetchPages]);

  // A layout effect, so that the rows of the previous subject are never painted.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `subject` has to reload the rows
  useLayoutEffect(() => {
    void load();
  }, [load, subject]);
  useOnNotification(load);
  const {end, ...shown} = pages;
  return {...shown, load, loadMore, refresh};
}
