import {
  CHECK_SPC_CAMPAIGN,
  GET_REPORT_SALES,
  GET_REPORT_TAX,
  REPORT_GET_SALES,
  REPORT_GET_SALES_TEAM,
  REPORT_GET_SALES_YEAR,
} from '@/core/net/endpoints';
import type {BonusFigures, CampaignCheck} from '@/core/records/ranking';
import type {SalesTotals, TaxCertificate, YearSales, YearSalesRequest} from '@/core/records/salesReport';
import {day, now} from '../../clock';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {WEB} from '../../world/files';
import type {Job} from '../../world/job';
import {amountOf, baht, sum} from '../../world/money';
import {soldIn, soldSince} from '../../world/sales';
import {directAndIndirectRecruits, jobsOfMember} from '../../world/team';

const months = Array.from({length: 12}, (_, index) => String(index + 1).padStart(2, '0'));

/** Returns the monthly totals of a year and their sum. Leaves out months whose total is zero or negative. */
const byMonth = (year: YearSalesRequest['year'], total: (month: string) => number): YearSales => {
  const items = months
    .map(
      (month) => ({month: Number(month), total: baht(total(`${year}-${month}`))}) satisfies YearSales['items'][number],
    )
    .filter((item) => item.total > 0);
  return {items, totalAll: baht(items.reduce((all, item) => all + item.total, 0))};
};

const allSales = ({world, user}: SignedCall) => soldSince(world, user, day(-900));
const salesOfMonth = ({world, user}: SignedCall, month: string) => soldIn(world, user, month);
/** Returns the total sales of the user's team, in `month` or overall. */
const teamSales = ({world, user}: SignedCall, month = '') =>
  sum(
    directAndIndirectRecruits(world.members, user.profile.cuscode)
      .flatMap(jobsOfMember)
      .filter(({date_add}) => date_add.startsWith(month)),
    'total',
  );

/** Functions that return how much a job adds to the user's monthly sales, keyed by type of report. */
const countedAmounts: Record<string, (job: Job) => unknown> = {
  ยอดขาย: ({amount_inc_prb}) => amount_inc_prb,
  ยอดสะสม: ({amount}) => amount,
  ตรอ: ({priceprb}) => priceprb,
  ประกันชีวิต: ({type_insure, amount_inc_prb}) => (type_insure === 'ประกันชีวิต' ? amount_inc_prb : 0),
};

/** The share of the team's sales that a report includes, by type of report. It is 0 for unlisted types. */
const teamShares: Record<string, number> = {ยอดขาย: 1, ยอดสะสม: 0.9, ตรอ: 0.04};

/**
 * Sample sales for months that are at least a year ago, so that the comparison with the previous year shows high, low
 * and no sales.
 */
const sampleSales = [
  {total: 48_250.5, count: 5},
  {total: 0, count: 0},
  {total: 2_890.25, count: 1},
];

/** Returns how many motor policies the user sold in a month, and their total net premium. Includes sample sales. */
function motorSales(call: SignedCall, year: number, month: number) {
  const name = `${year}-${String(month).padStart(2, '0')}`;
  const sold = salesOfMonth(call, name).filter(({flow}) => flow === 'AUTO');
  const monthsAgo = (now().getFullYear() - year) * 12 + now().getMonth() + 1 - month;
  const hasSample = monthsAgo > 11 && name >= call.user.profile.user_registered.slice(0, 7);
  const sample = hasSample ? sampleSales[month % sampleSales.length] : sampleSales[1];
  return {total: baht(sum(sold, 'amount') + sample.total), count: sold.length + sample.count};
}

export const salesReports: Route[] = [
  get(REPORT_GET_SALES, (call): SalesTotals => {
    const total_self = sum(allSales(call), 'amount_inc_prb');
    const total_team = teamSales(call);
    return {total_self, total_team, total: baht(total_self + total_team)};
  }),
  post(
    REPORT_GET_SALES_YEAR,
    (call) =>
      byMonth(call.body.year, (month) =>
        salesOfMonth(call, month).reduce((all, job) => all + amountOf(countedAmounts[call.body.filter]?.(job)), 0),
      ),
    {year: 'ปี', filter: 'ประเภทรายงาน'},
  ),
  post(
    REPORT_GET_SALES_TEAM,
    (call) => byMonth(call.body.year, (month) => teamSales(call, month) * (teamShares[call.body.filter] ?? 0)),
    {year: 'ปี', filter: 'ประเภทรายงาน'},
  ),
  post(
    GET_REPORT_SALES,
    (call): BonusFigures => {
      const [year, month] = String(call.body.date_filter).split('-');
      const selected = motorSales(call, Number(year), Number(month));
      const yearBefore = motorSales(call, Number(year) - 1, Number(month));
      return {SumCurData: selected.total, SumOldData: yearBefore.total, sumcur: selected.count};
    },
    {date_filter: 'เดือน'},
  ),
  post(CHECK_SPC_CAMPAIGN, ({user}): CampaignCheck => ({KSBshow: user.profile.type_agent === 'sell'})),
  post(
    GET_REPORT_TAX,
    ({body, user}) => {
      const first = user.profile.user_registered.slice(0, 7);
      return months
        .map((month) => `${body.year}-${month}`)
        .filter((month) => month >= first && month < day().slice(0, 7))
        .map((month): TaxCertificate => ({month_file: `${month}-28`, path_file: `${WEB}/manual.pdf`}));
    },
    {year: 'ปี'},
  ),
];
