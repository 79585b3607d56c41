import {NEW_WORK} from '@/constants/jobs/workTypes';
import type {QrRow} from '@/constants/payment/qrRows';
import {frozen} from '@/core/frozen';
import type {CovidOrder} from '@/core/records/covid';
import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {form_file_covid} from '@/forms/nonmotor/covid';
import type {CovidAnswers, CovidPatch} from './covidAnswers';
import {applicationBody, isNewPolicy, isTransferredPolicy, type PlanWithCommission} from './covidForm';

/**
 * Returns the answers that change when the customer has paid by Thai QR code. Turns a transferred policy into a new one
 * and removes its refund receipt, as only new policies are paid for.
 * @param isPay "Paid!" after a notification of the payment, "Pay!" if the app has fetched the sale and found it paid
 */
export const paidByQrPatch = (isPay: 'Paid!' | 'Pay!', answers: CovidAnswers): CovidPatch => ({
  ...(isTransferredPolicy(answers) && {img_covid_bill: ''}),
  isPay,
  pay_type: 'QRCode',
  typeworkcovid: NEW_WORK,
});

/**
 * Returns the tiles for the images to attach: the ID card and, unless the customer pays by Thai QR code, a payment slip
 * or a refund receipt.
 */
export function covidAttachmentTiles(answers: Pick<CovidAnswers, 'pay_type' | 'typeworkcovid'>): FormField[] {
  const [row] = copyForm(form_file_covid);
  const [idCard, proof] = row.rowitems ?? [];
  if (answers.pay_type === 'QRCode') return [{...row, rowitems: [idCard]}];
  return [{...row, rowitems: [idCard, isNewPolicy(answers) ? proof : {...proof, label: 'แนบใบรับเบี้ยคืน *'}]}];
}

/** Rows that are shown below the Thai QR code. */
export const getData_to_QR: readonly QrRow[] = frozen([
  {label: 'แผนประกัน', value: 'package'},
  {label: 'ชื่อ-นามสกุล', value: 'name', subvalue: 'lastname'},
  {label: 'เบอร์โทร', value: 'telplan', format: 'phone_number'},
]);

/** Returns the request body for ordering the policy, including the attached images. */
export function orderBody(answers: CovidAnswers, figures: PlanWithCommission): CovidOrder {
  const {quo_num, img_covid_idcard, img_covid_bill, pay_type} = answers;
  const isByQr = pay_type === 'QRCode';
  return {
    ...applicationBody(answers, figures),
    quo_num,
    img_covid_idcard,
    img_covid_bill,
    clickbank: isByQr ? 'qrcode' : 'ธนาคาร',
    chanel_main: isByQr ? 'QRCode' : 'โอนเงิน',
  };
}
