import {
  CHECK_SPC_CAMPAIGN,
  GET_REPORT_SALES,
  GET_REPORT_TAX,
  REPORT_GET_SALES,
  REPORT_GET_SALES_TEAM,
  REPORT_GET_SALES_YEAR,
} from '@/core/net/endpoints';
import {day, now} from '../../clock';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {WEB} from '../../world/files';
import {amountOf, baht} from '../../world/money';
import {soldSince, sum} from '../../world/sales';
import {teamOf} from '../../world/team';

const months = Array.from({length: 12}, (_, index) => String(index + 1).padStart(2, '0'));

/** Months of a year that have come, with their totals. */
const byMonth = (year: string, total: (month: string) => number) => {
  const items = months
    .filter((month) => `${year}-${month}` <= day().slice(0, 7))
    .map((month) => ({month: Number(month), total: baht(total(month))}));
  return {items, totalAll: baht(items.reduce((all, item) => all + item.total, 0))};
};

const own = ({world, user}: SignedCall) => soldSince(world, user, day(-900));
const ofMonth = (call: SignedCall, month: string) => own(call).filter(({datestart}) => datestart.startsWith(month));
const teamSales = ({world, user}: SignedCall) =>
  teamOf(world.members, user.profile.cuscode).reduce((all, {sale}) => all + sale, 0);

/** The report's "life" entry counts one line; its other entries count all. */
const fits = (filter: unknown) => (type: string) => filter !== 'ประกันชีวิต' || type === filter;

export const salesReports: Route[] = [
  get(REPORT_GET_SALES, (call) => {
    const [total_self, total_team] = [sum(own(call), 'amount_inc_prb'), teamSales(call)];
    return {total_self, total_team, total: baht(total_self + total_team)};
  }),
  post(
    REPORT_GET_SALES_YEAR,
    (call) =>
      byMonth(call.body.year, (month) =>
        ofMonth(call, `${call.body.year}-${month}`)
          .filter(({type_insure}) => fits(call.body.filter)(type_insure))
          .reduce((all, job) => all + amountOf(job.amount_inc_prb), 0),
      ),
    {year: 'ปี'},
  ),
  post(REPORT_GET_SALES_TEAM, (call) => byMonth(call.body.year, () => teamSales(call) / 3), {year: 'ปี'}),
  post(
    GET_REPORT_SALES,
    (call) => {
      const [year, month] = String(call.body.date_filter).split('-');
      const chosen = ofMonth(call, `${year}-${month.padStart(2, '0')}`);
      const before = ofMonth(call, `${Number(year) - 1}-${month.padStart(2, '0')}`);
      return {SumCurData: sum(chosen, 'amount'), SumOldData: sum(before, 'amount'), sumcur: chosen.length};
    },
    {date_filter: 'เดือน'},
  ),
  post(CHECK_SPC_CAMPAIGN, ({user}) => ({KSBshow: user.profile.type_agent === 'sell'})),
  post(
    GET_REPORT_TAX,
    ({body}) => {
      const last = Number(body.year) === now().getFullYear() ? now().getMonth() : 12;
      return Array.from({length: last}, (_, month) => ({
        month_file: `${body.year}-${String(month + 1).padStart(2, '0')}-28`,
        path_file: `${WEB}/manual.pdf`,
      }));
    },
    {year: 'ปี'},
  ),
];
