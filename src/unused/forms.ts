/*
 * Defines forms as data: input fields, rows that display payment amounts, and tiles for uploading
 * images. The definitions are built once, when the module loads, by helpers that take an id, the
 * `ref` that names the value, and usually a label. Where two forms differ in a few words or in one
 * `ref`, a local function or shared rows produce both. Some payment forms also reuse fields from
 * forms of another module, picked by position, so a change of order there has effects here.
 */
import {rowsOf} from '@/constants/rows';
import {frozen} from '@/core/frozen';
import type {PaymentRecord} from '@/core/records/payment';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {FormField} from '@/core/types/form';
import {lifePersonForm} from '@/forms/account/person';
import {copyForm} from '@/forms/fields/copyForm';
import {
  attachmentTile,
  coverDate,
  holderTypeField,
  phoneNumberField,
  previewSize,
  requiredBirthDateRow,
  requiredIdNumberField,
  requiredNameRow,
  requiredTitleField,
} from '@/forms/fields/entries';
import {
  dropdown,
  editable,
  file,
  form,
  input,
  next,
  phonePad,
  radio,
  readOnly,
  required,
  requiredForm,
  row,
} from '@/forms/fields/fields';
import {photoTileRow, tileRow} from '@/forms/fields/tiles';
import {form_change_rank} from '@/forms/jobs/smallForms';
import {form_key_main_life, riderForm, riderNumbers} from '@/forms/life/keyedPlan';
import {agentCodeAndSalesGroupRow, attachmentRows, detailField, insurerField} from '@/forms/motor/codes';
import {workTypeOptions} from '@/forms/nonmotor/covid';
import {form_payment_1_life, form_payment_1_non, type PayeeMap, payeeFields} from '@/forms/payment/payment';

// Non-motor jobs.

const house = [row(0, [input('0.1', 'house_number', 'เลขที่'), input('0.2', 'mooban', 'หมู่บ้าน/อาคาร')])];
/**
 * Starts at row 2 so that `form_work_home` can place its own row 1 between `house` and these rows.
 * Both home forms use these same row objects, so an edit here changes both.
 */
const street = [
  row(2, [input('2.1', 'moo_no', 'หมู่ที่'), input('2.2', 'soi', 'ตรอก/ซอย'), input('2.3', 'road', 'ถนน')]),
  row(3, [input('3.1', 'zipcode', 'รหัสไปรษณีย์', {maxLength: 5}), input('3.2', 'district', 'แขวง/ตำบล')]),
  row(4, [input('4.1', 'amphoe', 'เขต/อำเภอ'), input('4.2', 'province', 'จังหวัด')]),
];
/**
 * Combines the shared rows with the floor and room numbers, giving rows 0, 1, 2, 3 and 4 in order.
 */
export const form_work_home = form(
  ...house,
  row(1, [input('1.1', 'floor_no', 'ชั้นที่', {maxLength: 3}), input('1.2', 'room_no', 'เลขที่ห้อง')]),
  ...street,
);
/**
 * Has no floor or room number, so its row ids go from 0 straight to 2.
 */
export const form_work_home_sme = form(...house, ...street);

export const form_work_non_trans_file = form(
  tileRow(1, [
    file('1.1', 'img_home_regis', 'ทะเบียนบ้าน'),
    file('1.2', 'img_idcard', 'บัตรประชาชน'),
    file('1.3', 'img_old_ins', 'กรมธรรม์เดิม'),
  ]),
);

/**
 * Takes the `ref` as a parameter because the same 13-digit field is stored under 'id_card' in one
 * form and 'p_id_card_1' in another.
 */
const thai = (ref: string) =>
  form(requiredIdNumberField(3, ref, {label: 'เลขบัตรประชาชน 13 หลัก', maxLength: 13, inputProp: phonePad}));
/**
 * Uses the same id, 3, as the field in `thai`, so it can take that field's place; the format is
 * that of a passport, with at most 9 characters.
 */
const foreign = (ref: string) =>
  form(requiredIdNumberField(3, ref, {label: 'หมายเลขหนังสือเดินทาง 9 หลัก', format: 'passport', maxLength: 9}));

/**
 * The forms without a suffix and those ending in `_1` differ just in the key that receives the
 * number, so answers for 'id_card' and 'p_id_card_1' can exist side by side.
 */
export const form_work_1_pa_idcard = thai('id_card');
export const form_work_1_pa_passport = foreign('id_card');
export const form_work_1_pa_no_id_2 = form(requiredBirthDateRow(5));
export const form_work_1_pa_idcard_1 = thai('p_id_card_1');
export const form_work_1_pa_passport_1 = foreign('p_id_card_1');

// Policyholders and banks.

const contact = () => required(phoneNumberField(3, 'tel', next('id_card')));

/**
 * Asks for one company name in field 2, where the form for a person has a row for the name. The
 * phone field is given 'id_card' as the next field, though that field belongs to a different form.
 */
export const form_work_1_non_company = form(
  holderTypeField(0),
  requiredTitleField(1, 'title', {inputProp: editable}),
  required(input(2, 'name', 'ชื่อบริษัท', {placeholder: 'ชื่อบริษัท', typeNext: 'next'})),
  contact(),
);
/**
 * Collects two phone numbers under separate keys, 'phone_no' and 'tel'. The email is the one field
 * here that is not built with a `required` helper.
 */
export const form_work_non1_home = form(
  required(holderTypeField(0)),
  requiredTitleField(1, 'title', {inputProp: editable}),
  requiredNameRow(2, 'tel'),
  required(phoneNumberField(3, 'phone_no')),
  required(input(4, 'tel', 'เบอร์โทรศัพท์บ้าน/มือถือ ที่ติดต่อได้', {format: 'phone_number', maxLength: 10, inputProp: phonePad})),
  input(5, 'email', 'อีเมล', {placeholder: 'กรอกอีเมล'}),
  requiredIdNumberField(6, 'id_card', {label: 'เลขบัตรประชาชน/หนังสือเดินทาง'}),
  requiredBirthDateRow(7),
);
/**
 * The options are not listed here: the dropdown names 'data_bank' as their source, so that list
 * has to be supplied under this key.
 */
export const bank_pay = form(dropdown(0, 'bank', 'เลือกธนาคารที่ต้องการโอน', 'data_bank', 'เลือกธนาคารที่ต้องการโอน'));

// Life insurance.

/** The fields of the main plan and all its riders. */
export const form_key_ins_life = form(...form_key_main_life, ...riderNumbers.flatMap(riderForm));

export const form_payer_life = lifePersonForm('payer');

/**
 * Builds the payment form for both variants. The parameter changes just the label of the second
 * payment type, and its value stays 1, so code that reads `type_pay` can treat both alike. An
 * option given as a pair is a label followed by its value: 'ตัดบัตร(จ่ายเต็ม)' is shown, but
 * 'ตัดบัตรเครดิต' is stored.
 */
const lifePayment = (fromEarnings: string) =>
  form(
    radio(0, 'chanel_main', 'เลือกช่องทางชำระเงิน', ['โอนเงิน', ['ตัดบัตร(จ่ายเต็ม)', 'ตัดบัตรเครดิต']]),
    radio(1, 'type_pay', 'รูปแบบการจ่าย', [
      ['จ่ายเต็ม', 0],
      [fromEarnings, 1],
    ]),
    radio(2, 'chanel_trans', 'ช่องทางจัดส่ง', ['ปกติ', 'EMS', 'Kerry']),
    coverDate(3),
  );
/**
 * This variant speaks of deducting earnings, and the `_rank1` variant of deducting a discount.
 */
export const form_payment_life1 = lifePayment('จ่ายหักผลตอบแทน');
export const form_payment_life1_rank1 = lifePayment('จ่ายหักส่วนลด');

/**
 * Lists three amounts of a payment record, with the labels of the first and last supplied by the
 * caller. The last row reads its total from `com_inc_prb`; nothing is added up here.
 */
const earnings = (life: string, all: string) =>
  rowsOf<PaymentRecord>([
    {ref: 'force_com_insurance', label: life, format: 'money'},
    {ref: 'amount_trans', label: 'ค่าจัดส่ง', format: 'money'},
    {
      ref: 'com_inc_prb',
      label: all,
      format: 'money',
      valueStyle: {fontFamily: fontType.bold, color: color.black, textDecorationLine: 'underline'},
    },
  ]);
export const form_payment_life3 = earnings('ค่าคอมประกัน', 'ค่าคอมทั้งหมด');
/**
 * Reads the same record fields as `form_payment_life3` but calls the amounts refunds instead of
 * commission.
 */
export const form_payment_life3_rank1 = earnings('เงินคืนประกันภัย', 'เงินคืนทั้งหมด');

/**
 * Picks fields by position, so `form_payment_1_non` must keep the order channel, payment pattern,
 * delivery, date. Reordering it would put the wrong fields into the forms below, without
 * necessarily causing a type error.
 */
const [anyChannel, pattern, delivery, date] = copyForm(form_payment_1_non);
/**
 * Takes just the first field, the payment channel.
 */
const [lifeChannel] = copyForm(form_payment_1_life);

/**
 * Leaves out the payment pattern and goes from the channel to delivery and the start date. Besides
 * transfer and card, it offers instalments as a channel.
 */
export const form_payment_1_rank1 = form(
  radio(0, 'chanel_main', 'เลือกช่องทางชำระเงิน', ['โอนเงิน', ['ตัดบัตร(จ่ายเต็ม)', 'ตัดบัตรเครดิต'], 'ผ่อนชำระ']),
  delivery,
  coverDate(3),
);

/**
 * The form has a single question, and its radio field is given no id.
 */
export const form_quetions_home = requiredForm(
  radio(undefined, 'quetions1', 'สถานที่ตั้งนี้เคยทำประกันมาก่อนหรือไม่', ['ไม่เคยทำประกัน', 'เคยทำประกันแล้ว']),
);

/**
 * The payment form for travel insurance. The cover can start between three days (`travelStart`) and three months
 * (`travelEnd3month`) from now.
 */
export const form_payment_1_non_travel = form(
  {...anyChannel, data: [anyChannel.data?.[0], anyChannel.data?.[2]] as FormField['data']},
  pattern,
  delivery,
  {...date, firstDate: 'travelStart', lastDate: 'travelEnd3month'},
);
/**
 * Passing `undefined` keeps the default `ref` of `coverDate`, so the date is stored under the same
 * key as with `coverDate(3)` while the label asks for the contract date.
 */
export const form_payment_1_rank1_life = form(
  lifeChannel,
  radio(1, 'type_pay', 'รูปแบบการจ่าย / งวด', [
    ['จ่ายเต็ม', 0],
    ['จ่ายหักส่วนลด', 1],
  ]),
  delivery,
  coverDate(3, undefined, 'วันทำสัญญา'),
);

/** The fields for paying the partner broker Zorrin, by payment method. */
export const form_payment_6_p = frozen<PayeeMap>({
  โอนเงิน: payeeFields(['โอนเข้าบริษัทซอร์ริน', 'เข้าซอร์ริน']),
  ตัดบัตรเครดิต: payeeFields(['ตัดบัตรเข้าบริษัทซอร์ริน', 'เข้าซอร์ริน']),
  ผ่อนชำระ: payeeFields(['ผ่อนแบบโอนเงิน', 'ผ่อนโอน'], ['ผ่อนแบบบัตร', 'ผ่อนบัตร']),
});

/**
 * Shared by the two discount rows below, so that both amounts appear in the same red.
 */
const red = {color: color.red_main};
export const form_payment_transfer = rowsOf<PaymentRecord>([
  {ref: 'show_price_transfer', label: 'ส่วนลดเบี้ยคืนกรมธรรม์rarezัe', format: 'money', valueStyle: red},
]);
export const form_discount_customer = rowsOf<PaymentRecord>([
  {ref: 'show_price_customer', label: 'ส่วนลดลูกค้า', format: 'money', valueStyle: red},
]);

export const form_date_installment = form(coverDate(1));

// Images and documents.

export const form_file_ins_contract = form(
  photoTileRow(
    1,
    [1, 2, 3].map((number) => file(`1.${number}`, `img_car${number}`, `รูปรถ ${number}`, {ic: icon.img_car})),
  ),
);
/**
 * Stores its file under 'filecheck', the same key as `file_change_rank_card`, so the two forms
 * need separate state if their files are to be kept apart.
 */
export const file_change_rank_sale = form(
  attachmentTile('1', 'filecheck', 'เอกสารเพิ่มเติม (ถ้ามี)', {imageStyle: previewSize(150)}),
);
export const file_change_rank_card = form(attachmentTile('1', 'filecheck', 'บัตรนายหน้า *'));

// Forms for code transfers and quotations, and for a car's chassis number.

export const form_code_tranfer_nonmotor = form(
  required(
    dropdown(0, 'type_insure', 'เลือกประเภทประกัน', 'data_insure', 'เลือกประเภทประกัน', {
      labelKey: 'insure_name',
      valueKey: 'insure_name',
    }),
  ),
  required(insurerField(1, 'company', 'เลือกบริษัทประกันที่ต้องการ')),
  requiredNameRow(2, undefined, undefined, ['1.1', '1.2']),
  agentCodeAndSalesGroupRow(4),
  detailField(5),
  ...attachmentRows(6),
);

/**
 * The postcode is required but read-only, so the code that uses this form has to fill it in, for
 * example after a subdistrict is chosen. The dropdowns for district and subdistrict read their
 * labels from the keys 'amphoe' and 'district' of the items.
 */
export const form_campaign_nonmotor_home = requiredForm(
  dropdown(2, 'province', 'จังหวัด สถานที่เอาประกัน', 'data_province', 'เลือกจังหวัด'),
  dropdown(3, 'amphoe', 'เขต/อำเภอ สถานที่เอาประกัน', 'data_amphoes', 'เลือกเขต/อำเภอ', {labelKey: 'amphoe'}),
  dropdown(4, 'district', 'แขวง/ตำบล', 'data_districts', 'เลือกแขวง/ตำบล', {labelKey: 'district'}),
  input('2.2', 'zipcode', 'รหัสไปรษณีย์', {inputProp: readOnly}),
);
export const form_campaign_nonmotor2 = requiredForm(
  input(1, 'name', 'ชื่อ', {placeholder: 'กรอกชื่อ', nextRef: 'lastname'}),
  phoneNumberField(2),
);
export const form_id_motor = requiredForm(input(1, 'id_motor2', 'กรุณากรอกข้อมูลเลขตัวถัง'));

// Health insurance of the insurer BKI: contact details and beneficiaries.

export const HEALTH_BKI_1 = form(
  phoneNumberField(1, 'phone', {label: 'เบอร์โทรศัพท์บ้าน'}),
  required(input(2, 'email', 'อีเมล', {placeholder: 'กรอกอีเมล'})),
  required(
    radio(3, 'benefit_type', 'ผู้รับผลประโยชน์', [
      ['ระบุชื่อ', 'name'],
      ['ทายาทตามกฎหมาย', 'statutory'],
    ]),
  ),
);
/**
 * Describes one beneficiary by title, name and relationship. `HEALTH_BKI_1` asks whether a
 * beneficiary is named at all or the statutory heirs apply. `next` supplies the options that lead
 * from the first name to the last name.
 */
export const HEALTH_BKI_2 = requiredForm(
  dropdown(1, 'benefit_title', 'คำนำหน้าชื่อ', 'data_title_default', 'เลือกคำนำหน้าชื่อ'),
  row(2, [
    input('2.1', 'benefit_name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...next('benefit_lastname')}),
    input('2.2', 'benefit_lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล'}),
  ]),
  dropdown(3, 'benefit_personal', 'ความเกี่ยวข้อง', 'data_role', 'เลือกความเกี่ยวข้อง'),
);

// Small forms.

export const form_change_rank_sale = form_change_rank;
/**
 * The answer to whether instalments are shown is stored as the string 'yes' or 'no', not as a
 * boolean, so a plain truth test would accept both.
 */
export const form_key_5 = form(
  row(13, [
    radio(21, 'show_ins', '', [
      ['แสดงงวดผ่อนชำระ', 'yes'],
      ['ไม่แสดงงวดผ่อนชำระ', 'no'],
    ]),
  ]),
);
export const form_input_chat = form(input(1, 'inputChatMessage'));
export const form_type_exp = form(radio(0, 'filter', undefined, ['ตัวเอง', 'ลูกทีมติดตัว'], {btnStyle: {marginLeft: 0}}));
/**
 * The options come from the Covid form module, so a change to `workTypeOptions` there also changes
 * this question.
 */
export const data_trans_form = requiredForm(radio(0, 'status_work_transfer', 'กรุณาระบุประเภทงาน', workTypeOptions));
