import {useCallback, useLayoutEffect, useRef, useState} from 'react';
import {delay} from '@/core/clock';
import {messageOf} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';
import {useNews} from './useNews';
import {useStillAsked} from './useStillAsked';

interface PagesOptions<T> {
  keyOf: (row: T) => unknown;
  /** Rows of a whole page. A shorter first page is the whole list. */
  size?: number;
  /** Milliseconds before each page is asked for. */
  pause?: number;
  /** What the rows are about. Those about something else are asked for at once. */
  about?: unknown;
}

interface Pages<T> {
  rows: readonly T[];
  /** The offset of the next page; nothing when there is none. */
  next?: number;
  isLoading: boolean;
  hasFailed: boolean;
  /** Why the last page didn't come. */
  message?: string;
}

/**
 * Loads a list page by page: the first one at once and again by `load`, the next one by `loadMore`, which the end of
 * the list calls. Pages that were asked for before the latest `load` no longer count.
 */
export function usePages<T>(
  ask: (offset: number) => Promise<ResponseEnvelope<readonly T[]>>,
  {keyOf, size = 8, pause = 0, about}: PagesOptions<T>,
) {
  const [pages, setPages] = useState<Pages<T>>({rows: [], isLoading: true, hasFailed: false});
  const begin = useStillAsked();
  const newest = useRef({ask, keyOf, pages});
  Object.assign(newest.current, {ask, keyOf});

  const change = useCallback((changes: Partial<Pages<T>>) => {
    newest.current.pages = {...newest.current.pages, ...changes};
    setPages(newest.current.pages);
  }, []);

  const take = useCallback(
    async (offset: number) => {
      const isStillAsked = begin();
      change({isLoading: true, hasFailed: false});
      await delay(pause);
      if (!isStillAsked()) return;
      const answer = await newest.current.ask(offset).catch((failure: ResponseEnvelope<readonly T[]>) => failure);
      if (!isStillAsked()) return;
      if (!answer?.success) return change({isLoading: false, hasFailed: true, message: messageOf(answer)});
      const page = answer.result ?? [];
      const {keyOf, pages} = newest.current;
      // A page can begin with rows of the one before, when the list has grown at its top meanwhile. Some servers send a
      // whole page again: the same offset is then asked for at the next end of the list.
      const known = new Set(pages.rows.map(keyOf));
      const fresh = page.filter((row) => !known.has(keyOf(row)));
      const isAgain = page.length > 0 && fresh.length === 0;
      const isLast = page.length === 0 || (offset === 0 && page.length < size);
      change({
        isLoading: false,
        ...(!isAgain && {rows: [...pages.rows, ...fresh], next: isLast ? undefined : offset + size}),
      });
    },
    [begin, change, pause, size],
  );

  const load = useCallback(() => {
    change({rows: [], next: undefined});
    return take(0);
  }, [change, take]);

  const loadMore = useCallback(async () => {
    const {next, isLoading} = newest.current.pages;
    if (next !== undefined && !isLoading) await take(next);
  }, [take]);

  // Before the window is drawn, so that it never shows the rows of before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `ask` knows what they are about
  useLayoutEffect(() => {
    void load();
  }, [load, about]);
  useNews(load);
  const {rows, isLoading, hasFailed, message} = pages;
  return {rows, isLoading, hasFailed, message, load, loadMore};
}
