import {banks} from '@/constants/options';
import {getTime} from '@/core/lib/dates/dates';
import {parseBaht} from '@/core/lib/payment/figures';
import type {InstallmentPayment, InstallmentToPay} from '@/core/records/installment';
import type {PickedFile} from '@/core/types/files';
import type {FormField} from '@/core/types/form';
import {form_file_attach, form_file_attach_fine, form_fine_attach} from '@/forms/jobs/smallForms';

/** Returns the amount of an instalment including its fine. */
export const amountWithFine = ({amount, fine}: InstallmentToPay) => parseBaht(amount) + parseBaht(fine);

export const isLastInstalment = ({index, numpay}: InstallmentToPay) => Number(index) === Number(numpay);

/** Returns the last four digits of a QR payment's reference, such as "0602" for the second of six instalments. */
export const instalmentQrReferenceSuffix = ({numpay, index}: InstallmentToPay) =>
  [numpay, index].map((part) => String(part ?? '').padStart(2, '0')).join('');

const slips = {แยกโอน: form_fine_attach, รวมยอด: form_file_attach_fine};

/** Returns the fields for the slips that prove the payment. */
export const slipUploadFields = ({type_attach}: InstallmentToPay) =>
  (type_attach && slips[type_attach]) || form_file_attach;

/**
 * Returns the field for selecting the bank account that receives the transfer: one of the broker's accounts, or for
 * life insurance the insurer's account. Returns `undefined` if the insurer's account is unknown.
 */
export function bankField({flow, na_bank, no_bank}: InstallmentToPay): FormField | undefined {
  if (flow !== 'LIFE') return banks;
  return na_bank ? {...banks, data: [{label: [na_bank, no_bank].join(' ').trim(), value: na_bank}]} : undefined;
}

/** The answers about the transfer that pays an instalment. */
export interface TransferAnswers {
  date?: Date;
  /** Label of the account that received the transfer. `bankValue` is the name of its bank. */
  bank?: string;
  bankValue?: string;
  /** The slips for the instalment and, if it was transferred separately, for its fine. */
  billtran?: PickedFile;
  bill_fine?: PickedFile;
}

/** Returns the keys of the required fields for a payment by transfer. */
export function neededTransferKeys(pay: InstallmentToPay) {
  const keys: (keyof TransferAnswers)[] = ['billtran', 'date'];
  if (bankField(pay)) keys.push('bank');
  if (pay.type_attach === 'แยกโอน') keys.push('bill_fine');
  return keys;
}

/** Returns the data with which a payment is recorded. A payment by Thai QR has no slips. */
export const instalmentPaymentBody = (
  {quo_num, index, numpay, fine, type_attach}: InstallmentToPay,
  {bankValue, date, billtran, bill_fine}: TransferAnswers,
): InstallmentPayment => ({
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
