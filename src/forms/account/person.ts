import type {FormField} from '@/core/types/form';
import {phoneNumberField, postcodeRows, requiredNameRow, requiredTitleField} from '@/forms/fields/entries';
import {dropdown, editable, form, input, phonePad, readOnly, requiredForm, row} from '@/forms/fields/fields';

/** Settings that turn off autofill, so that the device doesn't offer to save the details of a customer's card. */
const noAutofill = {autoComplete: 'off', importantForAutofill: 'no'} as const;

const cardFields = (): FormField[] => [
  input(0, 'card_number', 'หมายเลขบัตร', {
    format: 'credit',
    maxLength: 16,
    inputProp: {keyboardType: 'number-pad', returnKeyType: 'done', ...noAutofill},
  }),
  input(1, 'name_card', 'ชื่อผู้ถือบัตร', {inputProp: noAutofill}),
  row(2, [
    dropdown('2.1', 'month_exp', 'เดือน', 'data_months', 'เลือกเดือน'),
    dropdown('2.2', 'year_exp', 'ปี', 'data_years', 'เลือกปี'),
  ]),
];

export const form_credit = form(...cardFields());

/** The form for a payment card that the insurer charges. It also asks for the issuing bank and the card type. */
export const form_credit_sompo = form(
  ...cardFields(),
  row(3, [
    dropdown('3.2', 'bank_code', 'ธนาคารออกบัตร', 'data_bank_sompo', 'เลือกธนาคาร', {
      labelKey: 'bank_name',
      valueKey: 'bank_code',
    }),
    dropdown('3.1', 'card_type', 'ประเภทบัตร', 'data_card_sompo', 'เลือกประเภทบัตร', {
      labelKey: 'card_type_name',
      valueKey: 'card_type_code',
    }),
  ]),
);

export const form_edit_bank = form(
  row(1, [
    input('1.1', 'numbookbank', 'เลขที่บัญชี', {inputProp: phonePad}),
    dropdown('1.2', 'bank', 'บัญชีธนาคาร', 'data_bank', 'เลือกธนาคาร', {addon: true}),
  ]),
);

export const form_edit_profile = form(
  input(9, 'email', 'อีเมล', {format: 'email'}),
  input(10, 'name', 'ชื่อ-นามสกุล', {inputProp: readOnly}),
  input(11, 'tel', 'เบอร์โทรศัพท์', {format: 'phone_number', maxLength: 10, inputProp: editable}),
  input(0, 'address', 'ที่อยู่'),
  ...postcodeRows([1, 2], ['2.2', '1.2', '2.1', '1.1'], {inputProp: {...phonePad, maxLength: 5}}),
);

const underlined = {...readOnly, styleType: 'underline'} as const;

/** The fields of the identity check, which are read-only here. `identityForm` makes them editable. */
export const form_verify_identity = requiredForm(
  input(9, 'citizenId', 'หมายเลขบัตรประชาชน', {
    format: 'id_card',
    inputProp: {...underlined, keyboardType: 'numeric'},
    inputStyle: {borderWidth: 0, borderBottomWidth: 1},
  }),
  dropdown('1', 'titles', 'คำนำหน้า', 'data_title', 'เลือกคำนำหน้า', {
    labelKey: 'title',
    valueKey: 'title_code',
    inputProp: underlined,
  }),
  input(10, 'firstName', 'ชื่อ', {inputProp: underlined}),
  input(12, 'lastName', 'นามสกุล', {inputProp: underlined}),
  {id: '6.1', ref: 'dateOfBirth', type: 'DATE_V3', label: 'วัน เดือน ปีเกิด', format: 'date', inputProp: readOnly},
  input(11, 'tel', 'เบอร์โทรศัพท์', {
    format: 'phone_number',
    maxLength: 10,
    inputProp: {...underlined, keyboardType: 'numeric'},
  }),
);

export const form_register = form(
  input(1, 'name', 'ชื่อ-นามสกุล'),
  input(2, 'tel', 'เบอร์โทรศัพท์', {format: 'phone_number', inputProp: {maxLength: 10}}),
  input(4, 'email', 'อีเมลผู้ใช้งาน'),
  input(5, 'password', 'รหัสผ่าน', {inputProp: {secureTextEntry: true}}),
  input(6, 'confirm_password', 'ยืนยันรหัสผ่าน', {inputProp: {secureTextEntry: true}}),
);

/** Returns the form for the insured person or the payer of a life insurance quotation. */
export const lifePersonForm = (who: 'assured' | 'payer') =>
  requiredForm(
    requiredTitleField(0, `${who}Title`),
    requiredNameRow(1, `${who}Tel`, [`${who}Name`, `${who}Lastname`]),
    phoneNumberField(2, `${who}Tel`),
  );

export const form_assured_life = lifePersonForm('assured');
