/*
 * Builds input forms for several kinds of non-motor insurance, together with lists of the keys
 * each kind requires. Local functions supply the fields that many forms share, and each form adds
 * its own between them. The forms with amounts of cover take their labels from display tables,
 * matched by `ref`. The key lists are written separately from the forms, so renaming a field means
 * changing both.
 */
import {form_info_health, form_info_home, form_info_pa, form_info_travel} from '@/constants/nonmotor/sheets';
import type {FormField} from '@/core/types/form';
import type {DisplayRow} from '@/core/types/tables';
import {holderKeys} from '@/forms/fields/defaultStates';
import {
  coverDate,
  holderTypeField,
  phoneNumberField,
  requiredBirthDateRow,
  requiredIdNumberField,
  requiredNameRow,
  requiredTitleField,
} from '@/forms/fields/entries';
import {
  dropdown,
  editable,
  form,
  input,
  numberPad,
  numeric,
  phonePad,
  radio,
  readOnly,
  required,
  requiredForm,
  row,
} from '@/forms/fields/fields';
import {keys} from '@/forms/fields/requiredKeys';

// Earlier forms for manually entered non-motor quotations. The app now loads such forms from the server.

const insurer = (data = 'data_company') =>
  dropdown(1, 'company', 'บริษัทประกัน', data, 'เลือกบริษัทประกัน', {
    labelKey: 'company_name',
    valueKey: 'company_name',
  });
/**
 * A function rather than a constant, so each form gets its own field object.
 */
const work = () => dropdown(2, 'type_work', 'ประเภทงาน', 'data_type_work', 'เลือกประเภทงาน');
/**
 * The fixed id 20, followed by 21 for the premium row, leaves room for a form's own fields after
 * the work type, which has id 2.
 */
const sumInsured = () => numeric(20, 'assured_insurance_capital1', 'ทุนประกัน', {inputProp: {numPlus: 50_000}});
/**
 * The user types the full price in `amount_inc`. The net price in `amount` is read-only, so the
 * surrounding code has to set it.
 */
const premium = () =>
  row(21, [
    input('21.1', 'amount_inc', 'ราคาเต็ม', {
      format: 'money',
      placeholder: 'กรอกราคาเบี้ยเต็ม',
      inputProp: {...numberPad, ...editable},
    }),
    input('21.2', 'amount', 'ราคาเบี้ยสุทธิ', {
      format: 'money',
      placeholder: 'กรอกราคาเบี้ยสุทธิ',
      inputProp: readOnly,
    }),
  ]);
/**
 * Derives the source of the options and the placeholder: `pick(7, 'province', 'จังหวัด')` reads
 * 'data_province' and shows 'เลือกจังหวัด'. Pass `data` when the list has another name, as
 * 'departure' and 'destination' do to share 'data_location'.
 */
const pick = (id: number | string, ref: string, label: string, data = `data_${ref}`) =>
  dropdown(id, ref, label, data, `เลือก${label}`);

/**
 * Returns a form with dropdowns for the amounts of cover. Their labels are those of the table `sheet`. Each item of
 * `lines` is a row of the form: the `ref` of one field, or the refs of two.
 */
const covers = (sheet: readonly DisplayRow[], ...lines: (string | readonly [string, string])[]) => {
  // Finds the label by `ref` in the table. If no line matches, the label is `undefined` and no
  // error is raised, so a mistyped `ref` shows up just as a missing label.
  const cover = (id: number | string, ref: string): FormField =>
    dropdown(id, ref, sheet.find((line) => line.ref === ref)?.label, `data_${ref}`, undefined, {
      addon: true,
      format: 'money',
    });
  // The position of a line becomes its id. In `form_key_home_2` the first pair gets '0.1' and
  // '0.2' inside row 0, and 'damage1', the third line, gets 2. Moving a line therefore changes
  // ids.
  return form(
    ...lines.map((line, id) =>
      typeof line === 'string' ? cover(id, line) : row(id, [cover(`${id}.1`, line[0]), cover(`${id}.2`, line[1])]),
    ),
  );
};

export const form_key_nonmotor_1 = form(
  holderTypeField(0),
  requiredTitleField(1),
  requiredNameRow(2, 'tel'),
  required(phoneNumberField(3)),
  requiredIdNumberField(4, 'id_card', {maxLength: 13, inputProp: phonePad}),
  requiredBirthDateRow(5),
);
/**
 * Asks for the same first four entries as `form_key_nonmotor_1` but leaves out the identity number
 * and birth date, which the travel forms below handle separately.
 */
export const form_key_nonmotor_travel_1 = form(
  holderTypeField(0),
  requiredTitleField(1),
  requiredNameRow(2, 'tel'),
  required(phoneNumberField(3)),
);
export const form_key_nonmotor_travel_2 = requiredForm(pick(4, 'nationality', 'สัญชาติ'));
/**
 * Takes the id as a parameter because the field is number 6 after the Thai identity number and
 * number 5 when it stands alone.
 */
const passport = (id: number) =>
  input(id, 'id_passport', 'หมายเลขหนังสือเดินทาง 9 หลัก', {format: 'passport', maxLength: 9});
/**
 * The identity number is required here, while the passport is added without a `required` helper.
 * In `form_key_nonmotor_travel_3_inter` the passport is the required field.
 */
export const form_key_nonmotor_travel_3_thai = form(
  requiredIdNumberField(5, 'id_card', {maxLength: 13, inputProp: phonePad}),
  passport(6),
);
export const form_key_nonmotor_travel_3_inter = requiredForm(passport(5));
export const form_key_nonmotor_travel_4 = form(requiredBirthDateRow(7));

/**
 * Reads the insurers from 'data_companies' instead of the default 'data_company'. The postcode is
 * read-only and has to be set by the code that uses the form.
 */
export const form_key_home_1 = requiredForm(
  insurer('data_companies'),
  work(),
  row(3, [pick('3.1', 'waranty', 'ระยะเวลาคุ้มครอง'), pick('3.2', 'material_type', 'ลักษณะสิ่งปลูกสร้าง')]),
  pick(4, 'detail_type', 'รายละเอียดของอสังหาริมทรัพย์'),
  pick(5, 'type', 'ประเภทของอสังหาริมทรัพย์'),
  pick(6, 'area', 'ขนาดของพื้นที่ (ตารางเมตร)'),
  pick(7, 'province', 'จังหวัด'),
  pick(8, 'amphoe', 'เขต/อำเภอ'),
  pick(9, 'district', 'แขวง/ตำบล'),
  input(10, 'zipcode', 'รหัสไปรษณีย์', {inputProp: readOnly}),
  sumInsured(),
  premium(),
);
/**
 * The order of these lines is the order on the screen, which differs from the numbering of the
 * refs.
 */
export const form_key_home_2 = covers(
  form_info_home,
  ['damage3', 'damage7'],
  ['damage8', 'damage9'],
  'damage1',
  'damage4',
  'damage5',
  'damage12',
  'damage2',
  'damage13',
  'damage6',
  'damage10',
  'damage11',
  'damage14',
  'damage15',
);

/**
 * The lists for the number and type of insured persons are named explicitly, since 'personal_no'
 * and 'filter_type' do not follow the `data_` pattern. The three radio questions store 'yes' or
 * 'no' as strings.
 */
export const form_key_pa_1 = requiredForm(
  insurer(),
  work(),
  pick(3, 'personal', 'จำนวนผู้เอาประกัน', 'personal_no'),
  pick(4, 'type_personal', 'ประเภทผู้เอาประกัน', 'filter_type'),
  pick(5, 'carreer', 'อาชีพ'),
  radio(6, 'med', 'คุ้มครองค่ารักษาพยาบาล', [
    ['คุ้มครอง', 'yes'],
    ['ไม่คุ้มครอง', 'no'],
  ]),
  radio(7, 'hap', 'ชดเชยรายวันขณะรักษาตัว', [
    ['มี', 'yes'],
    ['ไม่มี', 'no'],
  ]),
  radio(8, 'funeral_fee', 'ค่าปลงศพและค่าใช้จ่ายงานศพ', [
    ['มี', 'yes'],
    ['ไม่มี', 'no'],
  ]),
  sumInsured(),
  premium(),
);
export const form_key_pa_2 = covers(
  form_info_pa,
  ['protect_17', 'protect_16'],
  ['protect_18', 'protect_10'],
  'protect_1',
  'protect_2',
  'protect_3',
  'protect_4',
  'protect_9',
  'protect_8',
  'protect_14',
  'protect_15',
);

/**
 * Consists entirely of the shared fields; the choices specific to health insurance are the covers
 * in `form_key_health_2`.
 */
export const form_key_health_1 = requiredForm(insurer(), work(), sumInsured(), premium());
export const form_key_health_2 = covers(
  form_info_health,
  ['protect_1', 'protect_2'],
  ['protect_6', 'protect_4'],
  'protect_5',
  'protect_3',
  'protect_7',
  'protect_8',
  'protect_9',
  'protect_10',
  'protect_11',
);

export const form_key_trans_1 = requiredForm(
  insurer(),
  work(),
  pick(3, 'typecar', 'ประเภทรถ'),
  input(4, 'number_car_trans', 'เลขทะเบียนรถ', {format: 'idcar'}),
  radio(5, 'trans_type', 'เส้นทางขนส่ง', ['ในประเทศ', 'ข้ามเขตแดน']),
  pick(6, 'departure', 'ต้นทาง', 'data_location'),
  pick(7, 'destination', 'ปลายทาง', 'data_location'),
  pick(8, 'groupproduct', 'กลุ่มสินค้า'),
  pick(9, 'responsibility', 'ความรับผิดชอบส่วนแรก'),
  pick(10, 'protect_other', 'ความคุ้มครองเพิ่มเติม'),
);
/**
 * Holds the amounts apart from `form_key_trans_1`, whereas forms such as `form_key_pa_1` include
 * them.
 */
export const form_key_trans_2 = requiredForm(sumInsured(), premium());

export const form_key_miscell_1 = requiredForm(
  insurer(),
  work(),
  input(3, 'type_ins', 'ประเภทประกัน'),
  sumInsured(),
  premium(),
);
/**
 * Id 22 continues after the sum insured (20) and the premium (21) of `form_key_miscell_1`.
 */
export const form_key_miscell_2 = requiredForm(pick(22, 'cuscode', 'รหัสนายหน้า'));

/**
 * Has a premium but no sum insured. The two dates pass their own `ref` and label to `coverDate`,
 * so departure and return are stored separately.
 */
export const form_key_travel_1 = requiredForm(
  insurer(),
  work(),
  radio(3, 'travel_type', 'ประเภทการเดินทาง', ['ในประเทศ', 'ต่างประเทศ']),
  pick(4, 'traveler_type', 'ประเภทผู้เดินทาง'),
  pick(5, 'detail_type', 'รายละเอียดเพิ่มเติม'),
  pick(6, 'departure', 'ต้นทาง', 'data_location'),
  pick(7, 'destination', 'ปลายทาง', 'data_location'),
  pick(8, 'traveler', 'จำนวนผู้เดินทาง'),
  coverDate(9, 'start_date', 'วันที่เดินทาง'),
  coverDate(10, 'end_date', 'วันที่เดินทางกลับ'),
  premium(),
);
export const form_key_travel_2 = covers(
  form_info_travel,
  ['protect_7', 'protect_2'],
  ['protect_6', 'protect_4'],
  'protect_5',
  'protect_3',
  'protect_1',
  'protect_8',
  'protect_9',
  'protect_10',
  'protect_11',
  'protect_12',
);

export const form_key_disease_1 = requiredForm(
  insurer(),
  work(),
  pick(3, 'protection', 'ความคุ้มครอง'),
  sumInsured(),
  premium(),
);
export const form_key_group_1 = requiredForm(insurer(), work(), sumInsured(), premium());

/**
 * These are the refs set in `sumInsured` and `premium`; they must stay the same in both places.
 */
const premiums = ['assured_insurance_capital1', 'amount_inc', 'amount'];

export const checkKeyHome = keys(...holderKeys, 'waranty', 'material_type', 'type', 'detail_type', 'area', ...premiums);
export const checkKeyPA = keys(
  ...holderKeys,
  'personal',
  'type_personal',
  'med',
  'hap',
  'funeral_fee',
  ...premiums,
  'carreer',
);
export const checkKeyTrans = keys(
  ...holderKeys,
  ...premiums,
  'typecar',
  'departure',
  'destination',
  'distance',
  'groupproduct',
  'trans_type',
  'number_car_trans',
);
/**
 * Spells out the holder's keys instead of spreading `holderKeys`. The birth date counts as three
 * keys, so day, month and year are each required.
 */
export const checkKeyTravel = keys(
  'title',
  'name',
  'lastname',
  'tel',
  'nationality',
  'id_card',
  'travel_type_detail',
  'travel_time',
  'birth_day',
  'birth_month',
  'birth_year',
  'type_work',
  'company',
  'departure',
  'destination',
  'vehicle',
  'start_date',
  'end_date',
  'traveler',
  'travel_type',
  'detail_type',
  ...premiums,
);
export const checkKeyHealth = keys(...holderKeys, ...premiums, 'carreer');
export const checkKeyDisease = keys(...holderKeys, 'assured_insurance_capital1', 'amount_inc', 'protection', 'amount');
/**
 * Covers both miscellaneous forms: 'type_ins' comes from the first and 'cuscode' from the second.
 */
export const checkKeyMiscell = keys(
  ...holderKeys,
  'assured_insurance_capital1',
  'type_ins',
  'amount_inc',
  'amount',
  'cuscode',
);
