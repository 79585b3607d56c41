import {useMemo, useRef, useState} from 'react';
import type {FlatList} from 'react-native';
import {useLoad} from '@/components/screen/useLoad';
import type {FeeListSettings, FeeRow} from './feeLists';
import {feesOf, firstChoice} from './feeRules';
import type {FeeSummary} from './summaryCards';

const none: readonly FeeRow[] = [];

/**
 * A list of fees as the user has narrowed it down. Of its chips and its search bar, the one that was used last decides.
 * `opener` is what the screen that opened the list knows of all weeks.
 */
export function useFeeList({ask, fields, summary}: FeeListSettings, opener?: FeeSummary) {
  const {result, load, ...state} = useLoad(ask);
  const [choice, choose] = useState(() => firstChoice(fields));
  const [known, setKnown] = useState(opener);
  const list = useRef<FlatList<FeeRow>>(null);
  const rows = result?.rows ?? none;
  const {shown, count, total} = useMemo(() => feesOf(rows, fields, choice), [rows, fields, choice]);
  const isOfAllWeeks = !!fields.week && choice.week === undefined;

  const search = (text: string) => {
    choose({...choice, text});
    // What was found is read from its beginning.
    list.current?.scrollToOffset({offset: 0, animated: false});
  };
  return {
    ...state,
    list,
    shown,
    /** What the card above the rows tells, once there is an answer. */
    summary: result && (isOfAllWeeks && known?.head ? known : summary(result.count ?? count, result.total ?? total)),
    choice,
    choose,
    bar: {onSubmitEditing: search, onClearSearch: () => search('')},
    load() {
      // It is as old as the rows that it was opened with.
      setKnown(undefined);
      void load();
    },
  };
}
