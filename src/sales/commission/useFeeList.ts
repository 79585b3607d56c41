import {useMemo, useRef, useState} from 'react';
import type {FlatList} from 'react-native';
import {useLoad} from '@/components/screen/useLoad';
import type {FeeListSettings, FeeRow} from './feeLists';
import {type FeeChoice, feesOf, firstChoice} from './feeRules';
import type {FeeSummary} from './summaryCards';

const none: readonly FeeRow[] = [];

/** The figures that the opener knows stand over those of the rows. */
const withKnown = (counted: FeeSummary, known: FeeSummary = {}): FeeSummary =>
  Object.fromEntries(
    Object.entries(counted).map(([name, figure]) => [name, known[name as keyof FeeSummary] ?? figure]),
  );

/**
 * A list of fees as the user has narrowed it down. Of its chips and its search bar, the one that was used last decides.
 * `opener` is what the screen that opened the list knows of all weeks.
 */
export function useFeeList({ask, fields, summary}: FeeListSettings, opener?: FeeSummary) {
  const {result, load, ...state} = useLoad(ask);
  const [choice, setChoice] = useState(() => firstChoice(fields));
  const [searches, setSearches] = useState(0);
  const [known, setKnown] = useState(opener);
  const list = useRef<FlatList<FeeRow>>(null);
  const rows = result?.rows ?? none;
  const {shown, count, total} = useMemo(() => feesOf(rows, fields, choice), [rows, fields, choice]);
  const isOfAllWeeks = !!fields.week && choice.week === undefined;
  const counted = summary(result?.count ?? count, result?.total ?? total);

  const search = (text: string) => {
    // It looks through all types. A week stays chosen, with what the card tells of it.
    setChoice({...choice, chip: fields.week ? choice.chip : 0, text});
    // What was found is read from its beginning.
    list.current?.scrollToOffset({offset: 0, animated: false});
  };
  return {
    ...state,
    list,
    shown,
    /** What the card above the rows tells, once there is an answer. */
    summary: result && (isOfAllWeeks ? withKnown(counted, known) : counted),
    choice,
    choose(next: FeeChoice) {
      setChoice(next);
      setSearches(searches + 1);
    },
    /** The key of the search bar, which begins anew when a chip takes the place of its search. */
    searches,
    bar: {onSubmitEditing: search, onClearSearch: () => search('')},
    load() {
      // It is as old as the rows that it was opened with.
      setKnown(undefined);
      return load();
    },
  };
}
