import {useCallback, useLayoutEffect, useRef, useState} from 'react';
import {delay} from '@/core/clock';
import {messageOf} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';
import {useLatestRequest} from './useLatestRequest';
import {useOnNotification} from './useOnNotification';

interface PagesOptions<T> {
  getKey: (row: T) => unknown;
  /** Rows of a whole page. A shorter first page is the whole list. */
  pageSize?: number;
  /** Milliseconds before each page is asked for. */
  delayMs?: number;
  /** What the rows are about. Those about something else are asked for at once. */
  subject?: unknown;
}

interface Pages<T> {
  rows: readonly T[];
  /** The offset behind the last page that is shown. */
  end: number;
  hasMore: boolean;
  /** The server may have newer rows: asking for them has failed. */
  isOld?: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  /** Why the last page didn't come. */
  message?: string;
}

const empty = {rows: [], end: 0, hasMore: false, isOld: false, isLoading: true, hasFailed: false};

/** The rows with those of one more page. It can begin with rows of the one before, when the list has grown at its top. */
function joined<T>(rows: readonly T[], page: readonly T[], keyOf: (row: T) => unknown) {
  const known = new Set(rows.map(keyOf));
  return [...rows, ...page.filter((row) => !known.has(keyOf(row)))];
}

/**
 * Loads a list page by page: the first one at once and again by `load`, the next one by `loadMore`, which the end of
 * the list calls. `refresh` asks anew for all that is shown, and leaves the rows in their place until all are there. Pages
 * that were asked for before the latest of these no longer count.
 */
export function usePages<T>(
  ask: (offset: number) => Promise<ResponseEnvelope<readonly T[]>>,
  {getKey, pageSize = 8, delayMs = 0, subject}: PagesOptions<T>,
) {
  const [pages, setPages] = useState<Pages<T>>(empty);
  const startRequest = useLatestRequest();
  const newest = useRef({ask, keyOf: getKey, pages});
  Object.assign(newest.current, {ask, keyOf: getKey});

  const change = useCallback((changes: Partial<Pages<T>>) => {
    newest.current.pages = {...newest.current.pages, ...changes};
    setPages(newest.current.pages);
  }, []);

  /** Asks for these pages, and lays them behind the rows. */
  const take = useCallback(
    async (rows: readonly T[], offsets: readonly number[]) => {
      const isLatest = startRequest();
      // Why it failed stands until the answer is there.
      change({isLoading: true});
      await delay(delayMs);
      if (!isLatest()) return;
      const answers = await Promise.all(offsets.map((offset) => newest.current.ask(offset))).catch(
        (failure: ResponseEnvelope<readonly T[]>) => [failure],
      );
      if (!isLatest()) return;
      const refused = answers.find((answer) => !answer?.success);
      if (refused) return change({isLoading: false, hasFailed: true, message: messageOf(refused)});
      const pages = answers.map(({result}) => result ?? []);
      const all = pages.reduce<readonly T[]>((before, page) => joined(before, page, newest.current.keyOf), rows);
      const [last, end] = [pages[pages.length - 1], offsets[offsets.length - 1] + pageSize];
      // Some servers send a whole page again: the same offset is then asked for at the next end of the list.
      const isAgain = last.length > 0 && all.length === rows.length;
      const hasMore = last.length > 0 && (end > pageSize || last.length >= pageSize);
      change({isLoading: false, isOld: false, hasFailed: false, ...(!isAgain && {rows: all, end, hasMore})});
    },
    [startRequest, change, delayMs, pageSize],
  );

  const load = useCallback(() => {
    change(empty);
    return take([], [0]);
  }, [change, take]);

  const refresh = useCallback(() => {
    const {rows, end} = newest.current.pages;
    if (!rows.length) return load();
    change({isOld: true});
    return take(
      [],
      Array.from({length: end / pageSize}, (_, page) => page * pageSize),
    );
  }, [change, load, pageSize, take]);

  const loadMore = useCallback(async () => {
    const {rows, end, hasMore, isOld, isLoading} = newest.current.pages;
    if (isLoading) return;
    if (isOld) await refresh();
    else if (hasMore) await take(rows, [end]);
  }, [refresh, take]);

  // Before the window is drawn, so that it never shows the rows of before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `ask` knows what they are about
  useLayoutEffect(() => {
    void load();
  }, [load, subject]);
  useOnNotification(load);
  const {end, ...shown} = pages;
  return {...shown, load, loadMore, refresh};
}
