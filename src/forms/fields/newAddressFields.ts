import {dropdown, input, phonePad, readOnly, required, row} from './fields';

/** Returns the fields for a new delivery address, for forms that the server sends. */
export const newAddressFields = () => [
  required(input(0, 'name_new', 'ชื่อผู้รับ')),
  required(input(4, 'tel_new', 'เบอร์โทรผู้รับ', {format: 'phone_number', maxLength: 10})),
  row(5, [required(input('5.1', 'house_no_new', 'เลขที่')), input('5.2', 'moo_no_new', 'หมู่ที่')]),
  row(6, [input('6.1', 'soi_new', 'ซอย'), input('6.2', 'road_new', 'ถนน')]),
  input(7, 'mooban_new', 'หมู่บ้าน', {placeholder: 'กรอกหมู่บ้าน'}),
  row(2, [
    required(input('2.2', 'zipcode_new', 'รหัสไปรษณีย์', {maxLength: 5, inputProp: phonePad})),
    dropdown('2.2', 'amphoe_new', 'เขต/อำเภอ', 'data_amphoes_new', 'เลือกเขต/อำเภอ'),
  ]),
  row(3, [
    dropdown('2.1', 'district_new', 'แขวง/ตำบล', 'data_districts_new', 'เลือกแขวง/ตำบล'),
    dropdown('2.1', 'province_new', 'จังหวัด', 'data_province', 'เลือกจังหวัด', {inputProp: readOnly}),
  ]),
];
