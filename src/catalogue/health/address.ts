import type {FormField, FormGroup} from '@/core/types/form';
import {type Choice, phonePad} from '@/forms/fields/fields';
import {addressRows, floorRow} from '../blocks/policyAddress';
import {choose, line, neededText, pick, text} from '../blocks/words';
import {always, group, is} from '../fields';

/**
 * Returns the field for choosing between the address entered above and a different one. `here` is the label of the
 * first option.
 */
export const sendTo = (here: string, label = 'เลือกที่อยู่จัดส่ง') =>
  choose('sendtype', label, here, ['ที่อยู่อื่น', 'ที่อยู่ใหม่'] as Choice);

/** Returns the group for the address on the policy. */
export const policyAddress = (): FormGroup =>
  group('1', always, [...addressRows('บ้้านเลขที่', floorRow()), sendTo('ที่อยู่ตามกรมธรรม์')]);

/**
 * Returns the group for the registered or current address. `other` is the form's field for choosing a different
 * address.
 */
export const homeAddress = (other: FormField): FormGroup => group('1', always, [...addressRows('เลขที่'), other]);

interface OtherAddress {
  /** Key of the form value that contains the dropdown options for the province. */
  provinces?: string;
  /** Whether to ask for the name and phone number of the recipient. */
  recipient?: boolean;
}

/**
 * Returns the group for a different address: the delivery address of the policy or documents, or the current address.
 */
export const newAddress = ({provinces = 'data_province', recipient = false}: OtherAddress = {}): FormGroup =>
  group('2', is('sendtype', 'ที่อยู่ใหม่'), [
    ...(recipient
      ? [neededText('name_new', 'ชื่อผู้รับ'), neededText('tel_new', 'เบอร์โทรผู้รับ', {format: 'phone_number', maxLength: 10})]
      : []),
    ...otherRows((ref) => `${ref}_new`, ['data_amphoes_new', 'data_districts_new', provinces]),
  ]);

export const otherRows = (
  named: (ref: string) => string,
  [districts, subDistricts, provinces]: readonly [string, string, string],
): FormField[] => [
  line(neededText(named('house_no'), 'เลขที่'), text(named('moo_no'), 'หมู่ที่')),
  line(text(named('soi'), 'ซอย'), text(named('road'), 'ถนน')),
  text(named('mooban'), 'หมู่บ้าน'),
  line(
    neededText(named('zipcode'), 'รหัสไปรษณีย์', {maxLength: 5, inputProp: phonePad}),
    pick(named('amphoe'), 'เขต/อำเภอ', districts),
  ),
  line(pick(named('district'), 'แขวง/ตำบล', subDistricts), pick(named('province'), 'จังหวัด', provinces)),
];
