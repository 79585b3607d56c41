import {useMemo, useRef, useState} from 'react';
import type {FlatList} from 'react-native';
import {useLoad} from '@/components/screen/useLoad';
import type {FeeListSettings, FeeRow} from './feeLists';
import {ALL_CHIP, type FeeChoice, initialFeeChoice, selectFees} from './feeRules';
import type {FeeSummary} from './summaryCards';

const none: readonly FeeRow[] = [];

/** Returns the counted figures, replaced by those that are already known. */
const overlayKnown = (counted: FeeSummary, known: FeeSummary = {}): FeeSummary =>
  Object.fromEntries(
    Object.entries(counted).map(([name, figure]) => [name, known[name as keyof FeeSummary] ?? figure]),
  );

/**
 * A list of fees that the user narrows down by its chips or its search bar. The control that was used last decides.
 * @param initialSummary the figures of all weeks that the previous screen has shown
 */
export function useFeeList({fetchFees, fields, createSummary}: FeeListSettings, initialSummary?: FeeSummary) {
  const {result, load, ...state} = useLoad(fetchFees);
  const [choice, setChoice] = useState(() => initialFeeChoice(fields));
  const [searchBarKey, setSearchBarKey] = useState(0);
  const [knownSummary, setKnownSummary] = useState(initialSummary);
  const list = useRef<FlatList<FeeRow>>(null);

  const rows = result?.rows ?? none;
  const {shown, count, total} = useMemo(() => selectFees(rows, fields, choice), [rows, fields, choice]);
  const counted = createSummary(result?.count ?? count, result?.total ?? total);
  const showsAllWeeks = !!fields.week && choice.week === undefined;

  return {
    ...state,
    list,
    shown,
    /** The figures of the card above the rows; `undefined` until the list has loaded. */
    summary: result && (showsAllWeeks ? overlayKnown(counted, knownSummary) : counted),
    choice,
    /** Changes with each chip that is pressed, to clear the search bar. */
    searchBarKey,
    selectChip(next: FeeChoice) {
      setChoice(next);
      setSearchBarKey(searchBarKey + 1);
    },
    search(text: string) {
      // A search goes through all types of insurance, but leaves the selected week and its figures in place.
      setChoice({...choice, chipIndex: fields.week ? choice.chipIndex : ALL_CHIP, text});
      // The results are read from the first one on.
      list.current?.scrollToOffset({offset: 0, animated: false});
    },
    load() {
      // The figures of the previous screen are older than those that are loaded now.
      setKnownSummary(undefined);
      return load();
    },
  };
}
