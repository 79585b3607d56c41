/*
 * Searches jobs that are already in memory and lists the matches below a search bar.
 * `useSearchedRows` receives the loaded jobs with their `load` function, and returns the rows to
 * show, the props of the search bar and a `reload` function. The loading and error flags go from
 * `loaded` straight to `WorkList`.
 */
import type {ReactElement} from 'react';
import {InputSearch} from '@/components/inputs/InputSearch';
import {Content} from '@/components/layout';
import type {useLoad} from '@/components/screen/useLoad';
import type {SearchedFields} from '@/core/lib/jobs/searchJobs';
import type {OpenRecord} from '@/core/types/records';
import {useSearchedRows} from './useSearchedRows';
import {WorkList} from './WorkList';

interface SearchedJobsProps<T extends OpenRecord> {
  /** The jobs, as returned by `useLoad`. */
  loaded: Omit<ReturnType<typeof useLoad<readonly T[]>>, 'change'>;
  renderRow: (job: T) => ReactElement;
  emptyLabel: string;
  placeholder?: string;
  /**
   * `NoInfer` keeps these field names from influencing `T`, so they are checked against the job
   * type inferred from the other props.
   */
  searched?: SearchedFields<NoInfer<keyof T & string>>;
}

/** A list of jobs with a search bar. All jobs are loaded at once, unlike in `JobPages`. */
export function SearchedJobs<T extends OpenRecord & {quo_num: string}>({
  loaded: {result = [], load, ...state},
  renderRow,
  emptyLabel,
  placeholder = 'ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ',
  searched,
}: SearchedJobsProps<T>) {
  // Refreshing calls `reload`, but the retry button calls `load` itself. While `result` is
  // undefined, the search runs on an empty list.
  const {foundRows, searchBarProps, searchBarKey, reload} = useSearchedRows(result, load, searched);
  return (
    <Content>
      <InputSearch key={searchBarKey} placeholder={placeholder} {...searchBarProps} />
      <WorkList
        rows={foundRows}
        getKey={({quo_num}) => quo_num}
        renderRow={renderRow}
        emptyLabel={emptyLabel}
        {...state}
        onRefresh={reload}
        onRetry={load}
      />
    </Content>
  );
}
