import {currentTime} from '@/core/clock';
import {calOverWarrantyNew} from '@/core/lib/dates/coverDates';
import {normalize} from '@/core/scaling';
import {icon} from '@/core/theme/icons';
import type {FormField} from '@/core/types/form';
import {shiftDate} from '@/kit/base/dateLimits';
import {withGetters} from './copyForm';
import {dropdown, file, input, next, phonePad, radio, readOnly, required, row} from './fields';

// Functions that create fields and rows for many forms.

type Id = number | string;

export const holderTypeField = (id: Id) => radio(id, 'type_holder', 'ประเภทผู้ถือประกัน', ['บุคคลทั่วไป', 'นิติบุคคล']);

export const requiredTitleField = (id: Id, ref = 'title', settings?: FormField) =>
  required(dropdown(id, ref, 'คำนำหน้าชื่อ', 'data_title', 'เลือกคำนำหน้าชื่อ', settings));

/**
 * Creates the fields for the first and last name, side by side. If there is a `nextRef`, the return key moves the focus
 * from the first name to the last name, and from there to the field `nextRef`.
 */
export const requiredNameRow = (
  id: Id,
  nextRef?: string,
  [first, last] = ['name', 'lastname'],
  itemIds = [`${id}.1`, `${id}.2`],
) =>
  required(
    row(id, [
      input(itemIds[0], first, 'ชื่อ', {placeholder: 'กรอกชื่อ', ...(nextRef && next(last))}),
      input(itemIds[1], last, 'นามสกุล', {placeholder: 'กรอกนามสกุล', ...(nextRef && next(nextRef))}),
    ]),
  );

export const phoneNumberField = (id: Id, ref = 'tel', settings?: FormField): FormField =>
  input(id, ref, 'เบอร์โทรศัพท์ 10 หลัก', {
    placeholder: 'กรอกเบอร์โทร',
    format: 'phone_number',
    maxLength: 10,
    inputProp: phonePad,
    ...settings,
  });

export const requiredIdNumberField = (id: Id, ref: string, settings?: FormField) =>
  required(input(id, ref, 'เลขบัตรประชาชน', {format: 'id_card', placeholder: 'กรอกเลขบัตรประชาชน', ...settings}));

/** Creates dropdowns for the day, month and year of birth, side by side. */
export const requiredBirthDateRow = (
  id: Id,
  prefix = '',
  itemIds = [`${id}.1`, `${id}.2`, `${id}.3`],
  settings?: FormField,
) =>
  required(
    row(id, [
      dropdown(itemIds[0], `${prefix}birth_day`, 'วันเกิด', 'data_day', 'เลือกวันเกิด', settings),
      dropdown(itemIds[1], `${prefix}birth_month`, 'เดือนเกิด', 'data_month', 'เลือกเดือนเกิด', settings),
      dropdown(itemIds[2], `${prefix}birth_year`, 'ปีเกิด', 'data_year', 'เลือกปีเกิด', settings),
    ]),
  );

/** Creates the dropdown for the province, the district (`amphoe`) or the sub-district (`district`) of an address. */
const placeDropdown = (
  id: Id,
  name: 'amphoe' | 'district' | 'province',
  label: string,
  suffix: string,
  settings?: FormField,
) =>
  dropdown(id, name + suffix, label, `data_${name}s${suffix}`, `เลือก${label}`, {
    labelKey: name,
    valueKey: `${name}_code`,
    ...settings,
  });

/**
 * Creates two rows: postcode and district, then sub-district and province. The province is read-only, as it is filled
 * in when the user enters the postcode or selects the district.
 */
export const postcodeRows = (
  ids: readonly [Id, Id],
  itemIds: readonly [Id, Id, Id, Id],
  zipcode: FormField,
  suffix = '',
): [FormField, FormField] => [
  row(ids[0], [
    required(input(itemIds[0], `zipcode${suffix}`, 'รหัสไปรษณีย์', zipcode)),
    placeDropdown(itemIds[1], 'amphoe', 'เขต/อำเภอ', suffix),
  ]),
  row(ids[1], [
    placeDropdown(itemIds[2], 'district', 'แขวง/ตำบล', suffix),
    placeDropdown(itemIds[3], 'province', 'จังหวัด', suffix, {inputProp: readOnly}),
  ]),
];

/** Creates a tile for attaching an image. It shows a camera icon until an image is attached. */
export const attachmentTile = (id: Id, ref: string, label: string, settings?: FormField) =>
  file(id, ref, label, {ic: icon.camera, imageStyle: previewSize(120), ...settings});

export const previewSize = (side: number) => ({width: normalize(side), height: normalize(side)});

/** Creates a multiline text field. */
export const textBox = (
  id: Id,
  ref: string,
  label: string | undefined,
  placeholder: string | undefined,
  height: number,
  lines = 4,
) =>
  input(id, ref, label, {
    placeholder,
    inputProp: {editable: true, multiline: true, numberOfLines: lines},
    inputStyle: {height: normalize(height), textAlignVertical: 'top'},
  });

/**
 * Creates a date field, by default for the start of the cover. The first and last selectable day are calculated each
 * time a screen copies the form definition, as the app may stay open for days.
 */
export const coverDate = (id: Id, ref = 'date_warranty', label = 'วันที่เริ่มคุ้มครอง', settings?: FormField): FormField =>
  withGetters(
    {id, ref, type: 'DATE_V2', label, isRequire: true, format: 'date', type_calendar: 'between', ...settings},
    {
      get firstDate() {
        return calOverWarrantyNew();
      },
      get lastDate() {
        return shiftDate(currentTime(), 3, 'month');
      },
    },
  );
