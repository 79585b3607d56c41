import {dropdown, input, phonePad, readOnly, row} from '@/forms/fields/fields';
import {ask, choose, renumbered} from './numbered';
import {addressRows, floorAndRoomRow} from './policyAddress';

/** Returns the fields for the address on the policy, and the field for choosing the delivery address. */
export const policyAddressFields = () => [
  ...renumbered(addressRows('บ้้านเลขที่', floorAndRoomRow()), [
    [13, '0.1', '0.2'],
    [14, '14.1', '14.2'],
    [15, '15.1', '15.2', '15.3'],
    [16, '16.1', '16.2'],
    [17, '17.1', '17.2'],
  ]),
  choose(18, 'sendtype', 'เลือกที่อยู่จัดส่ง', ['ที่อยู่ตามกรมธรรม์', ['ที่อยู่อื่น', 'ที่อยู่ใหม่']]),
];

/** Returns the fields for entering a new delivery address. */
export const newAddressFields = () => [
  ask(0, 'name_new', 'ชื่อผู้รับ'),
  ask(4, 'tel_new', 'เบอร์โทรผู้รับ', {format: 'phone_number', maxLength: 10}),
  row(5, [ask('5.1', 'house_no_new', 'เลขที่'), input('5.2', 'moo_no_new', 'หมู่ที่')]),
  row(6, [input('6.1', 'soi_new', 'ซอย'), input('6.2', 'road_new', 'ถนน')]),
  input(7, 'mooban_new', 'หมู่บ้าน', {placeholder: 'กรอกหมู่บ้าน'}),
  row(2, [
    ask('2.2', 'zipcode_new', 'รหัสไปรษณีย์', {maxLength: 5, inputProp: phonePad}),
    dropdown('2.2', 'amphoe_new', 'เขต/อำเภอ', 'data_amphoes_new', 'เลือกเขต/อำเภอ'),
  ]),
  row(3, [
    dropdown('2.1', 'district_new', 'แขวง/ตำบล', 'data_districts_new', 'เลือกแขวง/ตำบล'),
    dropdown('2.1', 'province_new', 'จังหวัด', 'data_province', 'เลือกจังหวัด', {inputProp: readOnly}),
  ]),
];
