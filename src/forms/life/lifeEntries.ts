import type {FormField} from '@/core/types/form';
import {phoneNumberField, requiredIdNumberField} from '@/forms/fields/entries';
import {dropdown, input, phonePad, radio, required, row} from '@/forms/fields/fields';

// Functions that create fields about the insured person or the payer for the life insurance application. The `ref`s of
// the payer's fields start with `payer_`.

type Id = number;

export const sexField = (id: Id, prefix = '') => radio(id, `${prefix}sex`, 'เพศ', ['ชาย', 'หญิง']);

export const mobileField = (id: Id, prefix = '') =>
  phoneNumberField(id, `${prefix}tel`, {label: 'เบอร์โทรศัพท์มือถือ 10 หลัก'});

export const emailField = (id: Id, prefix = '') =>
  input(id, `${prefix}email`, 'อีเมล', {format: 'email', inputProp: {keyboardType: 'email-address'}});

export const requiredIdCardField = (id: Id, prefix = '') =>
  requiredIdNumberField(id, `${prefix}idcard`, {maxLength: 13, inputProp: {keyboardType: 'phone-pad'}});

export const idCardExpiryRow = (id: Id, prefix = '') =>
  row(id, [
    dropdown(`${id}.1`, `${prefix}exp_day`, 'วันหมดอายุ', 'data_day', 'เลือกวันหมดอายุ'),
    dropdown(`${id}.2`, `${prefix}exp_month`, 'เดือนหมดอายุ', 'data_month', 'เลือกเดือนหมดอายุ'),
    input(`${id}.3`, `${prefix}exp_year`, 'ปีหมดอายุ', {placeholder: 'กรอกปีหมดอายุ', maxLength: 4, inputProp: phonePad}),
  ]);

export const originRow = (id: Id, prefix = '') =>
  row(id, [
    input(`${id}.1`, `${prefix}race`, 'เชื้อชาติ', {placeholder: 'กรอกเชื้อชาติ'}),
    input(`${id}.2`, `${prefix}nationality`, 'สัญชาติ', {placeholder: 'กรอกสัญชาติ'}),
  ]);

export const maritalStatusField = (id: Id, prefix = '') =>
  radio(id, `${prefix}marital_status`, 'สถานภาพ', ['โสด', 'สมรส', 'หม้าย', 'หย่า']);

export const motorcycleField = (id: Id, prefix = '') =>
  radio(id, `${prefix}isuse_motorcycle`, 'ท่านใช้จักรยานยนต์ในการทำงานหรือไม่', ['ไม่ใช้', 'ใช้']);

/**
 * Returns the fields about an occupation. Their ids start at `id`. For a second occupation (`other_`), the income can
 * be any text, such as a range.
 */
export const occupationFields = (id: Id, prefix = '') => [
  input(id, `${prefix}carreer`, 'อาชีพประจำ'),
  input(id + 1, `${prefix}job_position`, 'ตำแหน่ง'),
  input(id + 2, `${prefix}job_description`, 'ลักษณะงานที่ทำ'),
  row(id + 3, [
    input(`${id + 3}.1`, `${prefix}business_description`, 'ลักษณะธุรกิจ'),
    input(`${id + 3}.2`, `${prefix}annual_income`, 'รายได้ต่อปี', {
      format: prefix.endsWith('other_') ? undefined : 'money',
      inputProp: phonePad,
    }),
  ]),
];

export const otherOccupationField = (ref: string) =>
  radio(0, ref, 'อาชีพอื่นๆ', [
    ['มี', true],
    ['ไม่มี', false],
  ]);

export const sameAddressField = (prefix = '') =>
  radio(0, `${prefix}sameAddress`, 'ที่อยู่ปัจจุบันตามทะเบียนบ้าน', [
    ['ใช่', true],
    ['ไม่ใช่', false],
  ]);

/** Required fields of every address. */
const alwaysRequired = ['house_number', 'zipcode', 'district', 'amphoe', 'province'];

interface AddressOptions {
  /** Id of the first row. */
  id?: Id;
  /** The `ref`s of further required fields of this address, without the `prefix` of the address. */
  alsoRequired?: readonly string[];
  /** Whether the dropdowns also show their labels as placeholders. */
  hasPlaceholders?: boolean;
}

/**
 * Returns the four rows of an address. The options for the district (`amphoe`) and the sub-district (`district`) come
 * from `findDistrictOrSubdistrictOptions`.
 */
export function lifeAddressRows(
  prefix: string,
  {id = 0, alsoRequired = [], hasPlaceholders}: AddressOptions = {},
): FormField[] {
  const requireIfNeeded = (ref: string, entry: FormField) =>
    alwaysRequired.includes(ref) || alsoRequired.includes(ref) ? required(entry) : entry;
  const textField = (itemId: string, ref: string, label: string, settings?: FormField) =>
    requireIfNeeded(ref, input(itemId, prefix + ref, label, settings));
  const placeField = (itemId: string, ref: string, label: string, data: string) =>
    requireIfNeeded(ref, dropdown(itemId, prefix + ref, label, data, hasPlaceholders ? label : undefined));

  return [
    row(
      id,
      prefix.endsWith('work_')
        ? [textField(`${id}.1`, 'building_name', 'ชื่ออาคาร'), textField(`${id}.2`, 'house_number', 'เลขที่')]
        : [textField(`${id}.1`, 'house_number', 'บ้้านเลขที่'), textField(`${id}.2`, 'village', 'หมู่บ้าน/อาคาร')],
    ),
    row(id + 1, [
      textField(`${id + 1}.1`, 'moo', 'หมู่ที่'),
      textField(`${id + 1}.2`, 'alley', 'ตรอก/ซอย'),
      textField(`${id + 1}.3`, 'road', 'ถนน'),
    ]),
    row(id + 2, [
      textField(`${id + 2}.1`, 'zipcode', 'รหัสไปรษณีย์', {maxLength: 5, inputProp: phonePad}),
      placeField(`${id + 2}.2`, 'district', 'แขวง/ตำบล', 'data_subDistrict'),
    ]),
    row(id + 3, [
      placeField(`${id + 3}.1`, 'amphoe', 'เขต/อำเภอ', 'data_district'),
      placeField(`${id + 3}.2`, 'province', 'จังหวัด', 'data_province'),
    ]),
  ];
}

export const homePhoneField = (prefix = '') =>
  phoneNumberField(4, `${prefix}home_tel`, {label: 'เบอร์โทรศัพท์บ้าน 10 หลัก'});

export const workPhoneField = (prefix = '') =>
  phoneNumberField(4, `${prefix}work_tel`, {label: 'เบอร์โทรศัพท์ที่ทำงาน 10 หลัก'});

/** Creates the field for the address at which the insured person or the payer is easiest to reach. */
export const requiredContactPlaceField = (prefix = '') =>
  required(
    radio(5, `${prefix}sendtype`, 'สถานที่สะดวกในการติดต่อ', [
      ['ตามทะเบียนบ้าน', 'ที่อยู่ตามทะเบียนบ้าน'],
      'ที่อยู่ปัจจุบัน',
      'สถานที่ทำงาน',
    ]),
  );
