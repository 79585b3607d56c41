import {GET_COM_CHEER_KVX, GET_COM_NOPAID, GET_COM_PAID, GET_COM_PAID_WEEK, GET_REPORT_ALL} from '@/core/net/endpoints';
import type {FilterChip} from '@/core/types/tables';
import {day} from '../../clock';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {WEB} from '../../world/files';
import type {Installment} from '../../world/installments';
import type {Job} from '../../world/job';
import {view} from '../../world/jobView';
import {baht} from '../../world/money';
import {commissions, soldSince} from '../../world/sales';
import {payWeek, weekOf} from '../../world/weeks';

const PAGE = 5;

const commissionRow = (job: Job) => {
  const row = view(job);
  return {
    ...row,
    number_car: job.number_car ?? '',
    pay_period: job.pay_period ?? '',
    next_count:
      (job.flow === 'LIFE' && job.installments?.find(({status}: Installment) => status !== 'success')?.index) || '',
    weeknum: payWeek(job.datestart),
    per_rank: 2,
    status: row.comcheck,
    date_pay: job.com_paid ?? '',
  };
};

const openRows = ({world, user, body}: SignedCall) => commissions(world, user, body.filter).open.map(commissionRow);

const inWeek = (year: unknown, week: unknown) => (job: Job) =>
  job.datestart.startsWith(String(year)) && (week === undefined || payWeek(job.datestart) === Number(week));

export const cheerRows = (jobs: readonly Job[]) =>
  jobs.map((job) => ({...view(job), com_cheer: baht(job.amount * 0.01), my_tele: job.cuscode, numpay: job.type_pay}));

export const commissionReports: Route[] = [
  post(GET_REPORT_ALL, ({body, world, user}) => commissions(world, user, body.filter).summary),
  get(GET_COM_NOPAID, (call) => ({items: openRows(call)})),
  post(GET_COM_NOPAID, (call) => {
    const offset = Number(call.body.offset) || 0;
    return {items: openRows(call).slice(offset, offset + PAGE)};
  }),
  get(
    GET_COM_PAID_WEEK,
    ({query, world, user}) => {
      const weeks = commissions(world, user)
        .paid.filter(inWeek(query.year, undefined))
        .map((job) => payWeek(job.datestart));
      return {
        data_weeks: [...new Set(weeks)]
          .sort((one, other) => other - one)
          .map((week) => ({label: `สัปดาห์ที่ ${week}`, value: String(week)})),
      };
    },
    {year: 'ปี'},
  ),
  post(
    GET_COM_PAID,
    ({body, world, user}) => {
      const items = commissions(world, user).paid.filter(inWeek(body.year, body.week)).map(commissionRow);
      return {
        items,
        amount_paid: baht(items.reduce((sum, {show_price_com_count}) => sum + show_price_com_count, 0)),
        bill_com: items.length ? `${WEB}/asset/commission/${body.week}-${body.year}.png` : '',
      };
    },
    {year: 'ปี', week: 'สัปดาห์'},
  ),
  get(GET_COM_CHEER_KVX, ({world, user}) => {
    const comCheer = cheerRows(soldSince(world, user, day(-365)));
    return {
      comCheer,
      total_list: comCheer.length,
      total_comcheer: baht(comCheer.reduce((sum, {com_cheer}) => sum + com_cheer, 0)),
    };
  }),
];

/** The weeks that commission lists can be narrowed to; the first entry stands for all, the second for this week. */
export const weekChips = (): FilterChip[] => [
  {id: 0, label: 'ทั้งหมด', value: '', active: 0},
  ...[0, 1, 2, 3].map((ahead) => {
    const week = weekOf() + ahead;
    return {id: ahead + 1, label: `Week ${week}`, value: String(week), active: 0 as const};
  }),
];
