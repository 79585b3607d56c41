import type {FormField} from '@/core/types/form';
import {next} from '@/forms/fields/fields';
import {line, requiredDropdown, requiredText, text} from './words';

/**
 * Returns the fields for an address, in rows. Unlike in `postcodeTableAddressFields`, the dropdown options are plain
 * place names.
 */
export const addressRows = (house: string, ...floor: FormField[]) => [
  line(
    requiredText('house_no', house, next('mooban')),
    text('mooban', 'หมู่บ้าน/อาคาร', next(floor.length ? 'floor_no' : 'moo_no')),
  ),
  ...floor,
  line(text('moo_no', 'หมู่ที่', next('soi')), text('soi', 'ตรอก/ซอย', next('road')), text('road', 'ถนน', next('zipcode'))),
  line(
    requiredText('zipcode', 'รหัสไปรษณีย์', {placeholder: 'เลือกรหัสไปรษณีย์', maxLength: 5, ...next('district')}),
    requiredDropdown('district', 'แขวง/ตำบล', 'data_sub_district', undefined, next('amphoe')),
  ),
  line(
    requiredDropdown('amphoe', 'เขต/อำเภอ', 'data_district', undefined, next('province')),
    requiredDropdown('province', 'จังหวัด', 'data_province', undefined, {typeNext: 'next'}),
  ),
];

/** Returns the fields for floor and room number, in a row that can be passed to `addressRows`. */
export const floorAndRoomRow = () =>
  line(text('floor_no', 'ชั้นที่', {maxLength: 3, ...next('room_no')}), text('room_no', 'เลขที่ห้อง', next('moo_no')));

/**
 * Returns the fields for the address of the workplace, all of them optional. With `isLinked`, the return key moves the
 * focus to the next field.
 */
export const workRows = (isLinked = false): FormField[] => {
  const atWork = ({isRequire, nextRef, typeNext, ...field}: FormField): FormField => ({
    ...field,
    id: `occupation_${field.ref}`,
    ref: `occupation_${field.ref}`,
    ...(typeof field.data === 'string' && field.data.endsWith('district') && {data: `${field.data}_occ`}),
    ...(isLinked && {typeNext, ...(nextRef && {nextRef: `occupation_${nextRef}`})}),
  });
  return addressRows('เลขที่').map((row) => ({...row, rowitems: row.rowitems!.map(atWork)}));
};
