import type {FormField, FormGroup} from '@/core/types/form';
import {type Choice, phonePad} from '@/forms/fields/fields';
import {addressRows, floorAndRoomRow} from '../blocks/policyAddress';
import {line, requiredDropdown, requiredRadio, requiredText, text} from '../blocks/words';
import {always, group, is} from '../fields';

/** Returns the field for selecting an address: the one entered above, with the label `firstOption`, or a new one. */
export const sameOrNewAddressChoice = (firstOption: string, label = 'เลือกที่อยู่จัดส่ง') =>
  requiredRadio('sendtype', label, firstOption, ['ที่อยู่อื่น', 'ที่อยู่ใหม่'] as Choice);

/** Returns the group for the address on the policy, with the choice of the delivery address. */
export const policyAddressAndDeliveryChoice = (): FormGroup =>
  group('1', always, [...addressRows('บ้้านเลขที่', floorAndRoomRow()), sameOrNewAddressChoice('ที่อยู่ตามกรมธรรม์')]);

/** Returns the group for the registered or current address. `other` is the field for selecting a different address. */
export const homeAddress = (other: FormField): FormGroup => group('1', always, [...addressRows('เลขที่'), other]);

interface OtherAddress {
  /** Key of the form value that contains the dropdown options for the province. */
  provinces?: string;
  /** Whether to ask for the name and phone number of the recipient. */
  recipient?: boolean;
}

/**
 * Returns the group for entering a new address. It is visible if the user has chosen this option in
 * `sameOrNewAddressChoice`.
 */
export const newAddress = ({provinces = 'data_province', recipient = false}: OtherAddress = {}): FormGroup =>
  group('2', is('sendtype', 'ที่อยู่ใหม่'), [
    ...(recipient
      ? [
          requiredText('name_new', 'ชื่อผู้รับ'),
          requiredText('tel_new', 'เบอร์โทรผู้รับ', {format: 'phone_number', maxLength: 10}),
        ]
      : []),
    ...otherRows((ref) => `${ref}_new`, ['data_amphoes_new', 'data_districts_new', provinces]),
  ]);

export const otherRows = (
  refOf: (ref: string) => string,
  [districts, subDistricts, provinces]: readonly [string, string, string],
): FormField[] => [
  line(requiredText(refOf('house_no'), 'เลขที่'), text(refOf('moo_no'), 'หมู่ที่')),
  line(text(refOf('soi'), 'ซอย'), text(refOf('road'), 'ถนน')),
  text(refOf('mooban'), 'หมู่บ้าน'),
  line(
    requiredText(refOf('zipcode'), 'รหัสไปรษณีย์', {maxLength: 5, inputProp: phonePad}),
    requiredDropdown(refOf('amphoe'), 'เขต/อำเภอ', districts),
  ),
  line(
    requiredDropdown(refOf('district'), 'แขวง/ตำบล', subDistricts),
    requiredDropdown(refOf('province'), 'จังหวัด', provinces),
  ),
];
