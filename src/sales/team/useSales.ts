import {useEffect, useState} from 'react';
import {onReturnOnNextDay} from '@/components/screen/onReturnOnNextDay';
import {useLoad} from '@/components/screen/useLoad';
import {useLoadByChoice} from '@/components/screen/useLoadByChoice';
import {ALL_TYPES, filter_nonmotor, withActiveChip} from '@/constants/menus/filters';
import {currentTime} from '@/core/clock';
import {isToday} from '@/core/lib/dates/dates';
import type {Path} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {withListResult} from '@/core/net/withListResult';
import type {AccumulatedSales} from '@/core/records/team';
import type {ResponseEnvelope} from '@/core/types/records';

/** A period that the user can select for a sales report. */
export interface Period {
  id: number;
  label: string;
}

/** What the user has selected for a sales report. `line` is the Thai name of a line of business, or `ALL_TYPES`. */
export interface SalesChoice<P extends Period> {
  period: P;
  line: string;
}

interface Sales<Row, Totals extends AccumulatedSales> {
  totals: Totals;
  rows: readonly Row[];
}

/**
 * Returns a function that fetches the periods for a sales report. If it can't fetch any, it returns the periods that it
 * fetched earlier on the same day, or a failure if there are none.
 */
export function createPeriodsFetcher<P extends Period>(path: Path<readonly P[]>) {
  let periods: readonly P[] = [];
  let fetchedAt: Date | undefined;
  return async (): Promise<ResponseEnvelope<readonly P[]>> => {
    const response = await catchFailure(withListResult(GET(path)));
    if (response.success && response.result.length > 0) {
      periods = response.result;
      fetchedAt = currentTime();
    }
    return {success: isToday(fetchedAt), result: periods, message: response.success ? '' : response.message};
  };
}

/** Returns the period to select after the periods have been loaded or reloaded. */
function reselectPeriod<P extends Period>(periods: readonly P[], selected?: P, earlierPeriods?: readonly P[]) {
  // Selects the first period, such as the current month, unless the user had selected another one that still exists.
  const wasLatest = selected === earlierPeriods?.[0];
  const samePeriod = periods.find(({label}) => label === selected?.label);
  return wasLatest || !samePeriod ? periods[0] : samePeriod;
}

/** Loads the sales for the selected period and line of business. */
export function useSales<P extends Period, Row, Totals extends AccumulatedSales>(
  fetchPeriods: () => Promise<ResponseEnvelope<readonly P[]>>,
  fetchSales: (choice: SalesChoice<P>) => Promise<ResponseEnvelope<Sales<Row, Totals>>>,
  flow = ALL_TYPES,
) {
  const sales = useLoadByChoice(fetchSales);
  const [initialLine, setInitialLine] = useState(flow);
  const {choice} = sales;
  const line = choice?.line ?? initialLine;
  const periods = useLoad(fetchPeriods, {
    onLoaded: (loaded) => void sales.choose({period: reselectPeriod(loaded, choice?.period, periods.result), line}),
  });
  // Reloads the periods when the user returns to the app on another day, as the loaded periods may end before today.
  useEffect(() => onReturnOnNextDay(periods.load), [periods.load]);
  // If the periods can't be loaded, shows their error message. A retry then loads the periods before the sales.
  const {hasFailed, message, load} = choice && !periods.hasFailed ? sales : periods;

  return {
    /** `undefined` while the sales for a new selection are loading. */
    result: sales.isChanging ? undefined : sales.result,
    isLoading: periods.isLoading || sales.isLoading,
    hasFailed,
    message,
    load,
    periodChips: withActiveChip(periods.result ?? [], ({label}) => label === choice?.period.label),
    selectPeriod(id: number) {
      const period = periods.result?.find((each) => each.id === id);
      if (period) void sales.choose({period, line});
    },
    lineChips: withActiveChip(filter_nonmotor, ({label, value}) => value === line || label === line),
    selectLine(index: number) {
      const {value = ALL_TYPES} = filter_nonmotor[index];
      if (choice) void sales.choose({...choice, line: value});
      else setInitialLine(value);
    },
  };
}
