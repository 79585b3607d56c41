import {useCallback, useEffect, useRef, useState} from 'react';
import {useNewest} from '@/components/screen/useNewest';
import {delay} from '@/core/clock';
import type {ResponseEnvelope} from '@/core/types/records';

interface WorkListState<T> {
  /** The last rows that the server sent. */
  rows: readonly T[];
  isLoading: boolean;
  /** The last load brought nothing. */
  hasFailed: boolean;
}

/** The rows of a list that comes in one answer. They are loaded at once, and again by `refresh`. */
export function useWorkList<T>(ask: () => Promise<ResponseEnvelope<T[]>>) {
  const [list, setList] = useState<WorkListState<T>>({rows: [], isLoading: true, hasFailed: false});
  const begin = useNewest();
  const newestAsk = useRef(ask);
  newestAsk.current = ask;

  const refresh = useCallback(async () => {
    const isNewest = begin();
    setList((before) => ({...before, isLoading: true}));
    await delay(500);
    const answer = await newestAsk.current().catch(() => null);
    if (!isNewest()) return;
    setList(({rows}) => ({
      rows: answer?.success ? (answer.result ?? []) : rows,
      isLoading: false,
      hasFailed: !answer?.success,
    }));
  }, [begin]);

  useEffect(() => {
    void refresh();
  }, [refresh]);
  return {...list, refresh};
}
