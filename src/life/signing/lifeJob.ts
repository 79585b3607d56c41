import {flattenRows} from '@/core/forms/fields';
import {findMissingAnswer} from '@/core/forms/missing';
import type {FormPart} from '@/core/lib/files';
import type {PaymentRecord} from '@/core/records/payment';
import type {PickedFile} from '@/core/types/files';
import type {FormField, ValueMap} from '@/core/types/form';
import {form_file_life, form_file_life_key, form_file_life_web} from '@/forms/life/lifePackage';

/** Returns the fields for the documents of a paid application. */
export function lifeDocumentTiles({type_status, sign_method}: PaymentRecord): readonly FormField[] {
  if (type_status === 'key') return form_file_life_key;
  return sign_method === 'online' ? form_file_life_web : form_file_life;
}

/** Returns the insured's ID card that the server has stored, or `undefined` if there is none. */
export const storedIdCardFile = ({bill_idcard}: PaymentRecord): PickedFile | undefined =>
  bill_idcard ? {file: 'image', name: 'web_bill_idcard', type: 'image/jpeg', uri: bill_idcard} : undefined;

/** Returns the first required document that is missing, if any. A renewal requires no documents. */
export const missingLifeDocument = (payment: PaymentRecord, answers: ValueMap) =>
  payment.bill_exp ? undefined : findMissingAnswer(lifeDocumentTiles(payment), answers);

/** Returns the form data for submitting a job, without an ID card that the server has already stored. */
export function lifeJobParts(flow: string, payment: PaymentRecord, answers: ValueMap): FormPart[] {
  const paymentParts = (...keys: (keyof PaymentRecord)[]): FormPart[] => keys.map((key) => [key, payment[key] ?? '']);
  const documents = flattenRows(lifeDocumentTiles(payment)).map(({ref = ''}): FormPart => [ref, answers[ref]]);
  return [
    ['flow', flow],
    ...paymentParts('quo_num', 'coupon_addon', 'code_show', 'sendtype', 'chanel_main'),
    ['remark_send', answers.remark_send],
    ...paymentParts('quetions1'),
    ...documents.filter(([, file]) => file && (file as PickedFile).uri !== payment.bill_idcard),
  ];
}
