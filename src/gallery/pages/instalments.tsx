/*
 * Shows one instalment contract in four states. Each sample copies the contract and adds a count
 * and its own rows, whose due dates are reckoned from today, so the states look the same on
 * whatever day the page is opened. With `late` at 5, the first row was due 65 days ago, the third
 * 5 days ago, and the last is due in 85 days.
 */
import {ContentScrollView} from '@/components/layout';
import {addDays, dateText} from '@/core/lib/dates/dates';
import type {InstallmentContract, InstallmentRow} from '@/core/records/installment';
import {AccorInstallment} from '@/dialogs/cards/instalment/AccorInstallment';
import {picture} from '../picture';

/**
 * Its empty list of instalments is replaced in every sample. The `count` added there equals the
 * number of statuses passed to `rows`; the rows after those fall back to 'wait'.
 */
const contract: InstallmentContract = {
  quo_num: 'KV6912-00056',
  chanel_main: 'ผ่อนโอน',
  ch: 'ผ่อนชำระด้วยการโอน',
  clickbank: 'ธนาคารกสิกรไทย',
  numandcurrent: '2/6 งวด',
  amount_pay: 115_586.75,
  idcar: '1กข1234',
  number_car: '1กข1234 กรุงเทพมหานคร',
  tel: '0812345678',
  numpay: 6,
  installments: [],
};

/** Returns six instalments, the third of which was due `late` days ago. */
const rows = (late: number, ...statuses: readonly string[]) =>
  Array.from(
    {length: 6},
    (_, i): InstallmentRow => ({
      index: i + 1,
      amount: 19_264.46,
      date: dateText(addDays(new Date(), (i - 2) * 30 - late)),
      status: statuses[i] ?? 'wait',
      is_campaign: true,
      sms_status: true,
      date_pay: '2026-12-15 10:15:00',
      bill_url: picture('#7aa2d6', 400, 600),
    }),
  );

/** Instalment contracts: overdue, with a slip being checked, past the deadline for late payments, and paid. */
export default () => (
  <ContentScrollView contentContainerStyle={{gap: 12}}>
    <AccorInstallment
      item={{...contract, count: 2, count_day: 5, con_ins: 'page.png', installments: rows(5, 'success', 'success')}}
    />
    <AccorInstallment item={{...contract, count: 2, installments: rows(0, 'success', 'verify')}} showContract={false} />
    <AccorInstallment item={{...contract, count: 2, installments: rows(9, 'success', 'success')}} />
    <AccorInstallment
      item={{...contract, count: 6, isNewAddress: true, installments: rows(0, ...Array(6).fill('success'))}}
    />
  </ContentScrollView>
);
