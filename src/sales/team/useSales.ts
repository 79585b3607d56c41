import {useEffect, useState} from 'react';
import {onNextDay} from '@/components/screen/onNextDay';
import {useLoad} from '@/components/screen/useLoad';
import {useLoadByChoice} from '@/components/screen/useLoadByChoice';
import {ALL_TYPES, filter_nonmotor, withActive} from '@/constants/menus/filters';
import {currentTime} from '@/core/clock';
import {isToday} from '@/core/lib/dates/dates';
import type {Path} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {withListResult} from '@/core/net/withListResult';
import type {AccumulatedSales} from '@/core/records/team';
import type {ResponseEnvelope} from '@/core/types/records';

/** A span of time, as its chip shows it. */
export interface Period {
  id: number;
  label: string;
}

/** Which sales are shown. `line` is the Thai name of an insurance type. */
export interface SalesChoice<P extends Period> {
  period: P;
  line: string;
}

interface Sales<Row, Totals extends AccumulatedSales> {
  totals: Totals;
  rows: readonly Row[];
}

/**
 * Asks for the periods that a report can cover, the current one first. The last list of the same day stands in for one
 * that doesn't come.
 */
export function heldPeriods<P extends Period>(path: Path<readonly P[]>) {
  let held: {periods: readonly P[]; since?: Date} = {periods: []};
  return async (): Promise<ResponseEnvelope<readonly P[]>> => {
    const answer = await withListResult(GET(path)).catch((failure: ResponseEnvelope<P[]>) => failure);
    if (answer.success && answer.result.length > 0) held = {periods: answer.result, since: currentTime()};
    return {success: isToday(held.since), result: held.periods, message: answer.success ? '' : answer.message};
  };
}

/** Accumulated sales by period and line of insurance, which the user chooses by chips. */
export function useSales<P extends Period, Row, Totals extends AccumulatedSales>(
  askPeriods: () => Promise<ResponseEnvelope<readonly P[]>>,
  askSales: (choice: SalesChoice<P>) => Promise<ResponseEnvelope<Sales<Row, Totals>>>,
  flow = ALL_TYPES,
) {
  const sales = useLoadByChoice(askSales);
  const [firstLine, setFirstLine] = useState(flow);
  const {choice} = sales;
  const line = choice?.line ?? firstLine;
  const isChosen = ({label}: Period) => label === choice?.period.label;
  const periods = useLoad(askPeriods, {
    onLoaded(all) {
      // Who stands on the newest month goes on to the next one.
      const isNewest = choice?.period === periods.result?.[0];
      void sales.choose({period: (!isNewest && all.find(isChosen)) || all[0], line});
    },
  });
  const {hasFailed, message, load} = choice && !periods.hasFailed ? sales : periods;
  // Those of yesterday end without today's sales.
  useEffect(() => onNextDay(periods.load), [periods.load]);

  return {
    /** Nothing while other sales are on their way. */
    result: sales.isChanging ? undefined : sales.result,
    isLoading: periods.isLoading || sales.isLoading,
    hasFailed,
    message,
    load,
    periods: withActive(periods.result ?? [], isChosen),
    onPeriod(id: number) {
      const period = periods.result?.find((each) => each.id === id);
      if (period) void sales.choose({period, line});
    },
    lines: withActive(filter_nonmotor, ({label, value}) => value === line || label === line),
    onLine(position: number) {
      const {value = ALL_TYPES} = filter_nonmotor[position];
      if (choice) void sales.choose({...choice, line: value});
      else setFirstLine(value);
    },
  };
}
