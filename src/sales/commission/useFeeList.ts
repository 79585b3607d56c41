import {useMemo, useRef, useState} from 'react';
import type {FlatList} from 'react-native';
import {useLoad} from '@/components/screen/useLoad';
import type {FeeListSettings, FeeRow} from './feeLists';
import {ALL_CHIP, currentWeekOrAll, type FeeChoice, selectFees} from './feeRules';
import type {FeeSummary} from './summaryCards';

const noRows: readonly FeeRow[] = [];

/** Replaces the calculated figures with those that the previous screen has passed, if any. */
const overlayPreviousSummary = (calculated: FeeSummary, previous: FeeSummary = {}): FeeSummary =>
  Object.fromEntries(
    Object.entries(calculated).map(([name, figure]) => [name, previous[name as keyof FeeSummary] ?? figure]),
  );

/**
 * Loads a list of fees, which the user filters by chips or by search. Selecting a chip clears the search.
 * @param initialSummary totals of all weeks, as shown on the previous screen
 */
export function useFeeList({fetchFees, fields, createSummary}: FeeListSettings, initialSummary?: FeeSummary) {
  const {result, load, ...state} = useLoad(fetchFees);
  const [choice, setChoice] = useState(() => currentWeekOrAll(fields));
  const [searchBarKey, setSearchBarKey] = useState(0);
  const [previousSummary, setPreviousSummary] = useState(initialSummary);
  const list = useRef<FlatList<FeeRow>>(null);

  const rows = result?.rows ?? noRows;
  const {shown, count, total} = useMemo(() => selectFees(rows, fields, choice), [rows, fields, choice]);
  const calculated = createSummary(result?.count ?? count, result?.total ?? total);
  const showsAllWeeks = !!fields.week && choice.week === undefined;

  return {
    ...state,
    list,
    shown,
    /** Data of the card above the rows; `undefined` until the list has loaded. */
    summary: result && (showsAllWeeks ? overlayPreviousSummary(calculated, previousSummary) : calculated),
    choice,
    /** The `key` of the search bar. Changes when a chip is selected, which clears the search bar. */
    searchBarKey,
    selectChip(next: FeeChoice) {
      setChoice(next);
      setSearchBarKey(searchBarKey + 1);
    },
    search(text: string) {
      // Deselects the insurance type, as a search covers all types. A selected week stays selected, as the card above
      // the rows still shows its figures.
      setChoice({...choice, chipIndex: fields.week ? choice.chipIndex : ALL_CHIP, text});
      list.current?.scrollToOffset({offset: 0, animated: false});
    },
    load() {
      // Discards the totals from the previous screen, as they are older than the reloaded list.
      setPreviousSummary(undefined);
      return load();
    },
  };
}
