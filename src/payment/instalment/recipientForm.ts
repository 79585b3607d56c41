import {convertFormatToStr} from '@/core/lib/text/formats';
import {withoutLastName} from '@/core/lib/text/text';
import type {JobHistoryRecord, RecipientChange} from '@/core/records/job';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormField} from '@/core/types/form';
import {addressLists, type PostalTable} from '@/forms/fields/address';
import {overrideFields} from '@/forms/fields/overrideFields';
import {form_address_covid} from '@/forms/nonmotor/covid';

export const emptyRecipient = {
  name: '',
  lastname: '',
  tel: '',
  address: '',
  zipcode: '',
  amphoe: '',
  district: '',
  province: '',
};

/** The recipient and address of a policy. The form values also contain the option lists for the address. */
export type Recipient = typeof emptyRecipient;

/**
 * Returns the name of a policy's recipient, who is recognised by the phone number: the customer or the user. The name
 * of anybody else is empty, as the job history doesn't contain it.
 */
function recipientName({name, lastname, tel, telnew}: Partial<JobHistoryRecord>) {
  const phone = convertFormatToStr(telnew);
  if (!phone || phone === convertFormatToStr(tel))
    return {name: withoutLastName(name, lastname), lastname: lastname ?? ''};
  if (phone !== convertFormatToStr(sessionStore.tel)) return {name: '', lastname: ''};
  const [first, ...last] = (sessionStore.fullname ?? '').trim().split(/\s+/);
  return {name: first, lastname: last.join(' ')};
}

/** Returns the recipient and address of a sold policy from its job history, with the option lists for the address. */
export function initialRecipientAnswers(job: Partial<JobHistoryRecord>, table: PostalTable): Recipient {
  const recipient: Recipient = {
    ...recipientName(job),
    tel: convertFormatToStr(job.telnew),
    address: job.address_new ?? '',
    zipcode: String(job.zipcode_new ?? ''),
    amphoe: job.amphoe_new ?? '',
    district: job.district_new ?? '',
    province: job.province_new ?? '',
  };
  return {...recipient, ...addressLists(table, recipient)};
}

/**
 * Returns the fields for the recipient of a policy. The last name is optional for companies, whose jobs have none. The
 * phone number may be a landline.
 */
export const recipientForm = (job?: Partial<JobHistoryRecord>): FormField[] =>
  overrideFields(form_address_covid, {lastname: {isRequire: !job || Boolean(job.lastname)}, tel: {minLength: 1}});

export const addressBody = (quo_num: string, answers: Recipient): RecipientChange => ({
  quo_num,
  name: answers.name,
  lastname: answers.lastname,
  tel: answers.tel,
  province_new: answers.province,
  district_new: answers.district,
  amphoe_new: answers.amphoe,
  zipcode_new: answers.zipcode,
  address_new: answers.address,
});
