import {banks} from '@/constants/options';
import {getTime} from '@/core/lib/dates/dates';
import {parseBaht} from '@/core/lib/payment/figures';
import type {InstallmentToPay} from '@/core/records/installment';
import type {FormField, ValueMap} from '@/core/types/form';
import {form_file_attach, form_file_attach_fine, form_fine_attach} from '@/forms/jobs/smallForms';

/** The instalment with its fine. */
export const amountWithFine = ({amount, fine}: InstallmentToPay) => parseBaht(amount) + parseBaht(fine);

/** Whether all is paid with an instalment. */
export const isLastInstalment = ({index, numpay}: InstallmentToPay) => Number(index) === Number(numpay);

/** What a QR payment's reference says of the instalments: their number, and which one is paid. */
export const instalmentQrReference = ({numpay, index}: InstallmentToPay) =>
  [numpay, index].map((part) => String(part ?? '').padStart(2, '0')).join('');

const slips = {แยกโอน: form_fine_attach, รวมยอด: form_file_attach_fine};

/** The slips that prove the payment. */
export const slipForm = ({type_attach}: InstallmentToPay) => (type_attach && slips[type_attach]) || form_file_attach;

/** The accounts to choose from: the broker's, or that of the life insurer. Nothing when nobody knows that. */
export function bankField({flow, na_bank, no_bank}: InstallmentToPay): FormField | undefined {
  if (flow !== 'LIFE') return banks;
  return na_bank ? {...banks, data: [{label: [na_bank, no_bank].join(' ').trim(), value: na_bank}]} : undefined;
}

/** What a payment by transfer can't do without. */
export const neededTransferKeys = (pay: InstallmentToPay) => [
  'billtran',
  ...(bankField(pay) ? ['bank'] : []),
  'date',
  ...(pay.type_attach === 'แยกโอน' ? ['bill_fine'] : []),
];

/** What records a payment; one by Thai QR has no slips. */
export const instalmentPaymentBody = (
  {quo_num, index, numpay, fine, type_attach}: InstallmentToPay,
  {bankValue, date, billtran, bill_fine}: ValueMap,
) => ({
  clickbank: bankValue ?? '',
  quo_num,
  date_pay: getTime(date),
  count: index,
  bill_inst: billtran,
  numpay,
  fine: fine || 0,
  type_attach: type_attach ?? '',
  bill_fine,
});
