/*
 * Builds constant field lists, in which each field names the key of its answer and each dropdown
 * also names its list of options. The lists hold no answers and load no options. Ids are partly
 * numbers and partly strings; fields inside a row written here have dotted ids that start with the
 * row's id, such as 3.1 and 3.2 in row 3.
 */
import {requiredNameRow, requiredTitleField} from '@/forms/fields/entries';
import {dropdown, form, input, phonePad, radio, readOnly, required, requiredForm, row} from '@/forms/fields/fields';
import {lifeAddressRows} from './lifeEntries';

// Forms of the life insurance application: payment interval, payouts, tax, beneficiary, and ties to the United States.

export const form_paymentOption_life = requiredForm(
  dropdown('0', 'pay_period', 'งวดการชำระเบี้ยประกันภัย', 'data_payOption', undefined, {inputProp: readOnly}),
  dropdown('1', 'payback_method', 'ช่องทางรับเงินปันผล / เงินคืนตามสัญญา', 'data_divindOption'),
);

export const form_paymentBank_life = requiredForm(
  row(3, [input('3.1', 'bank_name', 'ชื่อบัญชี'), input('3.2', 'bank', 'ชื่อธนาคาร')]),
  row(4, [input('4.1', 'bank_branch', 'สาขา'), input('4.2', 'bank_number', 'เลขที่บัญชี', {inputProp: phonePad})]),
);

/**
 * Yes/no answers are not coded alike across the life forms: here they are 'yes' and 'no', for the
 * beneficiary '1' and '0', for the payer 'true' and 'false'.
 */
export const tax_purpose_q = requiredForm(
  radio(1, 'tax_purpose', 'ขอใช้สิทธิยกเว้นภาษีเงินได้ตามกฎหมายภาษีอากร', [
    ['ใช่', 'yes'],
    ['ไม่', 'no'],
  ]),
);

/**
 * The limit of 13 and the format match those of `inherit_idcard` below.
 */
export const tax_purpose_id_form = requiredForm(
  input(1, 'tax_purpose_id', 'โปรดกรอกเลขประจำตัวผู้เสียภาษี', {
    format: 'id_card',
    maxLength: 13,
    inputProp: {keyboardType: 'phone-pad'},
  }),
);

/**
 * Compare with '1' or '0' as text: the string '0' counts as true in a plain condition.
 */
export const form_life_check_beneficiary = requiredForm(
  radio(0, 'is_have_beneficiary', 'มีผู้รับผลประโยชน์หรือไม่', [
    ['มี', '1'],
    ['ไม่มี', '0'],
  ]),
);

/**
 * Required fields are marked one by one here, so age, ID card and percentage carry no mark. The
 * address rows start at id 4 and the percentage has id 8, which leaves 4 to 7 for the address. A
 * length of 3 has room for the largest share, 100.
 */
export const form_paymentInherit_life = form(
  requiredTitleField(0, 'inheritTitle'),
  requiredNameRow(1, undefined, ['inheritName', 'inheritLastname']),
  row(2, [
    input('2.1', 'inherit_age', 'อายุ', {maxLength: 2, inputProp: phonePad}),
    required(dropdown('2.2', 'inheritRelationship', 'ความเกี่ยวข้อง', 'data_personal', 'ความเกี่ยวข้อง')),
  ]),
  input(3, 'inherit_idcard', 'เลขบัตรประชาชน', {
    placeholder: 'กรอกเลขบัตรประชาชน',
    format: 'id_card',
    maxLength: 13,
    inputProp: {keyboardType: 'phone-pad'},
  }),
  ...lifeAddressRows('inherit_', {id: 4, hasPlaceholders: true}),
  input(8, 'inherit_percent', 'เปอร์เซ็นต์แบ่ง (1-100)', {placeholder: '10', format: 'money', maxLength: 3}),
);

/**
 * The last two dropdowns share the list `data_yesNo`, so a change to its options affects both
 * questions.
 */
export const form_payment_confirmStatus_life = requiredForm(
  dropdown('0', 'us_status', 'ผู้ขอเอาประกันภัยมีสัญชาติ ประเทศที่เกิด ที่เกี่ยวข้องกับประเทศสหรัฐอเมริกาหรือไม่', 'data_us_status'),
  dropdown(
    '1',
    'us_greencard',
    'ผู้ขอเอาประกันภัยเป็นหรือเคยเป็นผู้ถือบัตรประจำตัวผู้มีถิ่นที่อยู่ถาวรอย่างถูกกฎหมายในประเทศสหรัฐอเมริกา (Green card) หรือไม่',
    'data_us_greencard',
  ),
  dropdown('2', 'us_tax_payer', 'ผู้ขอเอาประกันภัยมีหน้าที่เสียภาษีให้แก่กรมสรรพากรสหรัฐอเมริกาหรือไม่', 'data_yesNo'),
  input('3', 'us_tin', 'โปรดระบุหมายเลขประจำตัวผู้เสียภาษี (US TIN)'),
  dropdown(
    '4',
    'us_tax',
    'ผู้ขอเอาประกันภัยมีสถานะเป็นผู้มีถิ่นที่อยู่ในประเทศสหรัฐอเมริกาเพื่อวัตถประสงค์ในการเก็บภาษีอากรของประเทศสหรัฐอเมริกาใช่หรือไม่ (เช่น มีถิ่นที่อยู่ในประเทศสหรัฐอเมริกาอย่างน้อย 183 วันในปีปฎิทินที่ผ่านมา)',
    'data_yesNo',
  ),
);
