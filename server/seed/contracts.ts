import {ago, day, stamp} from '../clock';
import type {Account} from '../world/account';
import {type Installment, monthsLater, spread} from '../world/installments';
import type {Job} from '../world/job';
import {paper} from '../world/jobView';
import {amountOf} from '../world/money';
import type {JobSeeds} from './jobs';
import {plate} from './renewals';

export interface ContractSketch {
  /** Instalments in all, those paid, and those whose slip the office still checks. */
  pays: [count: number, paid: number, sent?: number];
  /** Days until the next instalment is due, where the quotation doesn't set the date. */
  due?: number;
  /** What all instalments have in common. */
  terms?: Partial<Installment>;
  /** Pages of the signed contract that the office has. */
  signed?: number;
  byCard?: boolean;
}

export function payByInstalments(job: Job, {pays, due, terms, signed = 0, byCard}: ContractSketch) {
  const [count, paid, sent = 0] = pays;
  const rows = spread(amountOf(job.amount_inc_prb), count, job.datestart);
  for (const row of rows) {
    if (due !== undefined) row.date = monthsLater(day(due), row.index - 1 - paid - sent);
    Object.assign(row, terms);
    if (row.index > paid + sent) continue;
    const isChecked = row.index <= paid;
    Object.assign(row, {
      status: isChecked ? 'success' : 'verify',
      date_pay: isChecked ? `${row.date} 10:15:00` : stamp(ago(90)),
      bill_url: paper('slip', job, 'png'),
      // The newest payment has no receipt yet.
      bill_slip: row.index < paid ? paper('receipt', job) : '',
    } satisfies Partial<Installment>);
  }
  Object.assign(job, {
    installments: rows,
    chanel_main: 'ผ่อนชำระ',
    chanel: byCard ? 'ผ่อนบัตร' : 'ผ่อนโอน',
    type_pay: count,
  });
  for (const page of ['con_ins', 'con_ins2', 'con_ins3'].slice(0, signed)) job[page] = paper('contract', job, 'png');
}

/**
 * Contracts in every state. Of cars only the tele-sales user has overdue ones: the home screen reminds of them before
 * anything else can be done.
 */
export function seedContracts(seeds: JobSeeds, agent: Account, tele: Account) {
  const running = {status: 'success-waitinstall', steps: 4};
  seeds.motor(agent, {...running, days: 40, pays: [6, 1, 1], due: 22, signed: 3, more: plate('8กร4680')});
  seeds.motor(agent, {...running, days: 58, pays: [3, 2], due: 3, more: plate('4กบ1357')});
  seeds.other(agent, 'HOME', {...running, days: 35, premium: 6_800, pays: [4, 1], due: -3});
  seeds.other(agent, 'HEALTH', {...running, days: 48, premium: 14_200, pays: [6, 2], due: 12, byCard: true});
  seeds.other(agent, 'RISK', {...running, days: 21, premium: 9_600, pays: [3, 1], due: 9, terms: {sms_status: false}});

  seeds.motor(tele, {...running, days: 70, pays: [6, 2], due: -8, terms: {is_campaign: false}});
  seeds.motor(tele, {...running, days: 71, pays: [6, 2], due: -9});
  seeds.motor(tele, {...running, days: 31, pays: [10, 1], due: 0});
}
