/*
 * Builds the field lists for the premium payer once, when the module loads; answers are not kept
 * here. Most builders get `payerPrefix`, while the other occupation, the current address and the
 * work address get longer prefixes. This keeps a repeated group, such as an address, under its own
 * keys.
 */
import {requiredBirthDateRow, requiredNameRow, requiredTitleField} from '@/forms/fields/entries';
import {dropdown, form, input, radio, requiredForm} from '@/forms/fields/fields';
import {
  emailField,
  homePhoneField,
  idCardExpiryRow,
  lifeAddressRows,
  maritalStatusField,
  mobileField,
  motorcycleField,
  occupationFields,
  originRow,
  otherOccupationField,
  requiredContactPlaceField,
  requiredIdCardField,
  sameAddressField,
  sexField,
  workPhoneField,
} from './lifeEntries';

// Life insurance application: forms about the person who pays the premium, if that isn't the insured person.

const payerPrefix = 'payer_';

/**
 * The choices are the strings 'true' and 'false', not booleans. Compare the text, because 'false'
 * is a non-empty string and counts as true in a plain condition.
 */
export const form_life_check_payer = requiredForm(
  radio(0, 'is_have_payer', 'มีผู้ชำระเบี้ยหรือไม่', [
    ['มี', 'true'],
    ['ไม่มี', 'false'],
  ]),
);

/**
 * The title and name builders take complete keys, the others take the prefix.
 */
export const form_paymentInfo_payer_life = requiredForm(
  requiredTitleField(0, 'payer_title'),
  requiredNameRow(1, undefined, ['payer_name', 'payer_lastname']),
  sexField(2, payerPrefix),
  dropdown(3, 'payer_relation', 'ความเกี่ยวข้องกับผู้ทำประกัน', 'data_personal', 'ความเกี่ยวข้อง'),
  mobileField(4, payerPrefix),
  emailField(5, payerPrefix),
  requiredBirthDateRow(6, payerPrefix),
  requiredIdCardField(7, payerPrefix),
  idCardExpiryRow(8, payerPrefix),
  originRow(9, payerPrefix),
  maritalStatusField(10, payerPrefix),
);

export const form_paymentInfo_payer_life_1 = requiredForm(input(1, 'payer_couple_name', 'ชื่อ-นามสกุล คู่สมรส'));
/**
 * The ids 8 and 9 also occur in `form_paymentInfo_payer_life`, so an id identifies a field only
 * within one form.
 */
export const form_paymentInfo_payer_life_2 = requiredForm(
  motorcycleField(8, payerPrefix),
  ...occupationFields(9, payerPrefix),
);
export const form_paymentOtherCareer_payer_life = requiredForm(otherOccupationField('payer_carreer_choice'));
export const form_paymentOtherCareerForm_payer_life = requiredForm(...occupationFields(0, 'payer_other_'));

export const form_paymentAddress_payer_life = form(...lifeAddressRows(payerPrefix), homePhoneField(payerPrefix));
export const form_paymentCurrentSame_payer_life = requiredForm(sameAddressField(payerPrefix));
export const form_paymentCurrentAddress_payer_life = form(...lifeAddressRows('payer_current_'));
/**
 * Only the address rows get `payer_work_`; the phone and contact place get `payer_`.
 */
export const form_paymentWorkAddress_payer_life = form(
  ...lifeAddressRows('payer_work_'),
  workPhoneField(payerPrefix),
  requiredContactPlaceField(payerPrefix),
);
