/*
 * Connects the team sales endpoints to the shared sales report. Each choice of period and line
 * leads to two requests, one for the totals on the card and one for the member rows. Each row also
 * carries the selection it was fetched with, because tapping it opens `SalesDetail` with the row
 * as parameters.
 */
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {GET_FILTER_SALE, GET_SALE_TEAM, GET_TOTAL_SALES} from '@/core/net/endpoints';
import {joinResponses} from '@/core/net/joinResponses';
import {POST} from '@/core/net/request';
import {withListResult} from '@/core/net/withListResult';
import type {SalesPeriod} from '@/core/records/team';
import {RenderSales} from './RenderSales';
import {SalesList} from './SalesList';
import {createPeriodsFetcher, type SalesChoice, useSales} from './useSales';

const fetchPeriods = createPeriodsFetcher(GET_FILTER_SALE);

/** Fetches the totals, and a row for each team member. Fails if either request fails. */
async function fetchSales({period: {label, startOf, endOf}, line}: SalesChoice<SalesPeriod>) {
  // Both requests get the same body, so the totals and the rows cover the same period and line.
  const body = {f_startOf: startOf, f_endOf: endOf, filter: line};
  const [totals, members] = await Promise.all([POST(GET_TOTAL_SALES, body), withListResult(POST(GET_SALE_TEAM, body))]);
  // The two filters differ: the outer one is the label of the period, which `SalesDetail` shows as
  // its heading, and the inner one is the line of business, which it sends to the server.
  const selection = {filter: label, date_filter: {startOf, endOf, filter: line}};
  const rows = members.result.map((item) => ({item, ...selection}));
  return joinResponses([totals, members], {totals: totals.result ?? {}, rows});
}

/** The sales of the user and of each team member. */
const Sales = (props: ScreenProps) => (
  <SalesList
    sales={useSales(fetchPeriods, fetchSales, getParams<'Sales'>(props).flow)}
    getKey={({item}) => item.id_cus}
    renderRow={(sales) => <RenderSales {...sales} />}
    emptyLabel="ไม่มีรายการ"
  />
);

export default screenWrapper()(Sales);
