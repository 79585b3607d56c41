import {useMemo, useState} from 'react';
import {type SearchedFields, searchJobs} from '@/core/lib/jobs/searchJobs';
import type {OpenRecord} from '@/core/types/records';

/**
 * Filters the rows of a loaded list by the text in a search bar, which the screen has to render:
 * `<InputSearch key={searchBarKey} {...searchBarProps} />`. `reload` also resets the search.
 */
export function useSearchedRows<T extends OpenRecord>(
  rows: readonly T[],
  load: () => unknown,
  fields?: SearchedFields<NoInfer<keyof T & string>>,
) {
  const [text, setText] = useState('');
  const [searchBarKey, setSearchBarKey] = useState(0);
  const clear = () => {
    setText('');
    setSearchBarKey((key) => key + 1);
  };
  return {
    foundRows: useMemo(() => searchJobs(rows, text, fields), [rows, text, fields]),
    searchBarKey,
    searchBarProps: {onChangeText: setText, onClearSearch: () => setText('')},
    /** Resets the search, so that all rows are shown. */
    clear,
    reload() {
      clear();
      void load();
    },
  };
}
