import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {JobRecord} from '@/core/records/job';
import {copyForm} from '@/forms/fields/copyForm';
import type {FormCard} from '@/forms/fields/FormCards';
import {required} from '@/forms/fields/fields';
import {overrideFields} from '@/forms/fields/overrideFields';
import {form_address_1, form_work_2} from '@/forms/jobs/job';
import {anotherAddress} from '../address/deliveryAddress';

/**
 * The form of a separate delivery address. All fields are required. The phone number may be short, as the recipient may
 * have a landline.
 */
const delivery = {
  title: 'กรอกที่อยู่ใหม่',
  form: overrideFields(copyForm(form_address_1).map(required), {tel_new: {minLength: 1}}),
};

export const addressCard = (
  {sendtype}: Partial<JobRecord>,
  card: FormCard = {title: 'ที่อยู่หน้ากรมธรรม์', form: form_work_2},
): FormCard => ({
  ...card,
  secondForm: sendtype === anotherAddress ? delivery : undefined,
});

/** Tells the user to enter the postcode first, as it determines which districts are offered. */
export const warnOfMissingPostcode = () => openFlashMessage({type: 'warn', header: 'กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน'});
