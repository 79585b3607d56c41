import {useMemo, useState} from 'react';
import {type SearchedFields, searchJobs} from '@/core/lib/jobs/searchJobs';
import type {OpenRecord} from '@/core/types/records';

/**
 * The rows of a loaded list that a search bar leaves: `<InputSearch key={searches} {...bar} />`. Who asks for a new list
 * by `reload` sees it whole, so the search starts anew with it.
 */
export function useSearchedRows<T extends OpenRecord>(
  rows: readonly T[],
  load: () => unknown,
  fields?: SearchedFields<NoInfer<keyof T & string>>,
) {
  const [text, setText] = useState('');
  const [searches, setSearches] = useState(0);
  const clear = () => {
    setText('');
    setSearches((count) => count + 1);
  };
  return {
    foundRows: useMemo(() => searchJobs(rows, text, fields), [rows, text, fields]),
    searches,
    searchBarProps: {onChangeText: setText, onClearSearch: () => setText('')},
    /** Shows all rows again. */
    clear,
    reload() {
      clear();
      void load();
    },
  };
}
