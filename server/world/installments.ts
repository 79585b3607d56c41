import {type PayChannel, paymentMethodKind} from '@/core/lib/payment/channels';
import type {InstallmentContract, InstallmentRow} from '@/core/records/installment';
import type {PaidSale} from '@/core/records/payment';
import {day, daysSince, stamp} from '../clock';
import {Refusal} from '../http/refusal';
import {insurerAccount} from '../seed/insurers';
import {assignFields} from './assignFields';
import type {Job} from './job';
import {amountOf, baht, sum} from './money';

/** One payment of an instalment contract, with its due date. */
export type Installment = InstallmentRow & Pick<PaidSale, 'clickbank'>;

/** Returns the same day in a later month, or the last day of that month if it is shorter. */
export const monthsLater = (date: string, months: number) => {
  const [year, month, dayOfMonth] = date.split('-').map(Number);
  const lastOfMonth = new Date(year, month + months, 0).getDate();
  return day(0, new Date(year, month - 1 + months, Math.min(dayOfMonth, lastOfMonth)));
};

/** Parses the amounts of an instalment plan. The app sends "1,500*5" for five instalments of 1,500 baht. */
const plannedAmounts = (groups: unknown): number[] =>
  (Array.isArray(groups) ? groups : []).flatMap((group) => {
    const [amount, count = '1'] = String(group).split('*');
    return Array.from({length: Number(count) || 1}, () => amountOf(amount));
  });

/**
 * Splits an amount into monthly instalments, beginning on the date `start`. `groups` contains their amounts. By
 * default, they are equal, except that the last one may be lower.
 */
export function spread(total: number, count: number, start: string, groups?: unknown): Installment[] {
  const amounts = plannedAmounts(groups);
  const part = Math.ceil(total / count);
  return Array.from(
    {length: count},
    (_, at): Installment => ({
      index: at + 1,
      amount: amounts[at] ?? (at < count - 1 ? part : baht(total - part * (count - 1))),
      date: monthsLater(start, at),
      status: 'wait',
      is_campaign: true,
      sms_status: true,
    }),
  );
}

export function payInstallment(row: Installment, status: Installment['status'], changes: Partial<Installment> = {}) {
  assignFields(row, {status, date_pay: stamp(), ...changes});
}

/** Fine in baht for an instalment that is more than three days late. Only charged if `is_campaign` is set. */
const LATE_FINE = 200;

const isFined = ({status, is_campaign, date}: Installment) => status === 'wait' && is_campaign && daysSince(date) > 3;

/**
 * Returns the payment method of a submitted job. For instalments, the method says whether they are paid by card or by
 * transfer.
 */
export function filedChannel({installments, chanel, chanel_main}: Job): PayChannel | undefined {
  if (!installments) return chanel_main || undefined;
  return paymentMethodKind({chanel_main, chanel}) === 'card' ? 'ผ่อนบัตร' : 'ผ่อนโอน';
}

/** An instalment contract, with the insurance type by which lists of contracts are filtered. */
type Contract = InstallmentContract & Pick<Job, 'type_insure'>;

/** Returns a job's instalment contract for the contract screen and the lists of contracts. */
export function contractOf(job: Job): Contract {
  const rows = (job.installments ?? []).map((row): Installment => (isFined(row) ? {...row, fine: LATE_FINE} : row));
  const next = rows.find(({status}) => status === 'wait');
  const count = rows.filter(({status}) => status !== 'wait').length;
  const chanel_main = filedChannel(job);
  return {
    quo_num: job.quo_num,
    flow: job.type_insure === 'ประกันรถ' ? 'CAR' : job.flow,
    type_insure: job.type_insure,
    name: job.name,
    tel: job.tel,
    idcar: job.idcar,
    number_car: job.number_car,
    carprovince: job.carprovince,
    installments: rows,
    numpay: rows.length,
    count,
    numandcurrent: `${count}/${rows.length} งวด`,
    next_date: job.cancel_date ? '' : (next?.date ?? ''),
    count_day: next ? Math.max(0, daysSince(next.date)) : 0,
    amount_pay: sum(rows, 'amount'),
    chanel_main,
    ch: chanel_main === 'ผ่อนบัตร' ? 'ผ่อนชำระด้วยบัตรเครดิต' : 'ผ่อนชำระด้วยการโอน',
    // The instalments of a life premium are paid into the insurer's own account.
    ...(job.flow === 'LIFE' && insurerAccount),
    clickbank: job.clickbank ?? 'ธนาคารกสิกรไทย',
    name_credit: job.name_credit ?? '',
    cancel_date: job.cancel_date ?? '',
    status_filter: job.cancel_date ? 'ยกเลิกแล้ว' : '',
    status_detail: job.status_detail ?? '',
    con_ins: job.con_ins ?? '',
    con_ins2: job.con_ins2 ?? '',
    con_ins3: job.con_ins3 ?? '',
  };
}

export function installmentOf(job: Job, index: unknown): Installment {
  const row = job.installments?.find((each) => each.index === Number(index));
  if (!row) throw new Refusal('ไม่พบงวดที่ต้องการชำระ', 404);
  return row;
}
