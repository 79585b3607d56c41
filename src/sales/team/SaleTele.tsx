/*
 * Connects the tele-sales endpoints to the shared sales report. `useSales` gets one function for
 * the months and one for the sales of the chosen month and line, and `SalesList` draws the result.
 */
import {memoRow} from '@/components/rows/memoRow';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {toList} from '@/core/forms/given';
import {getParams} from '@/core/navigation/navigate';
import {GET_FILTER_KVX, GET_TOTAL_SALES_KVX} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {TeleSalesMonth} from '@/core/records/team';
import {AccorComCheerKVX} from '@/dialogs/cards/sales/AccorComCheerKVX';
import {SalesList} from './SalesList';
import {createPeriodsFetcher, type SalesChoice, useSales} from './useSales';

/**
 * Created once at module level, so the hook gets the same function on each render.
 */
const fetchMonths = createPeriodsFetcher(GET_FILTER_KVX);

/**
 * Splits the response into the job rows and everything else, which becomes the totals. The rest of
 * the envelope is kept, so a failure still reaches the list; without a result, the totals are an
 * empty object.
 */
async function fetchSales({period, line}: SalesChoice<TeleSalesMonth>) {
  const response = await POST(GET_TOTAL_SALES_KVX, {monthOf: period.value, filter: line});
  const {data_sale, ...totals} = response.result ?? {};
  return {...response, result: {totals, rows: toList(data_sale)}};
}

/**
 * Has to stay outside the component: a memoised type created during rendering would be new each
 * time, and React would remount every row.
 */
const JobCard = memoRow(AccorComCheerKVX);

/** The sales report for tele-sales staff: the user's own jobs in a month. */
const SaleTele = (props: ScreenProps) => {
  const sales = useSales(fetchMonths, fetchSales, getParams<'SaleTele'>(props).flow);
  // `String` makes the check accept both 0 and '0'. While there is no result, it yields
  // 'undefined', so no label is passed.
  return (
    <SalesList
      sales={sales}
      getKey={({quo_num}) => quo_num}
      renderRow={(job) => <JobCard data={job} value={[1]} />}
      emptyLabel={String(sales.result?.totals.isEmpty) === '0' ? 'ไม่มีรายการยอดสะสม' : undefined}
    />
  );
};

export default screenWrapper()(SaleTele);
