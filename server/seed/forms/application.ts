import type {FormDefinition, FormSection} from '@/core/types/form';
import {options} from '../options';
import {choice, digits, group, input, row, section} from './fields';

export const holder = section('ข้อมูลผู้เอาประกัน', [
  group([
    input('type_holder', 'ประเภทผู้ถือประกัน', {type: 'RADIO', data: options('บุคคลทั่วไป', 'นิติบุคคล')}),
    choice('title', 'คำนำหน้าชื่อ', 'data_title'),
  ]),
  group(
    [row(input('name', 'ชื่อ'), input('lastname', 'นามสกุล'))],
    [{ref: 'type_holder', value: 'NOT_EQUAL', condition: 'นิติบุคคล'}],
  ),
  group([input('name', 'ชื่อบริษัท')], [{ref: 'type_holder', value: 'นิติบุคคล'}]),
  group([
    input('tel', 'เบอร์โทรศัพท์', {format: 'phone_number', maxLength: 10, inputProp: digits}),
    input('id_card', 'เลขบัตรประชาชน', {format: 'id_card', maxLength: 13, inputProp: digits}),
    row(
      choice('birth_day', 'วันเกิด', undefined, {dataName: 'data_day'}),
      choice('birth_month', 'เดือนเกิด', undefined, {dataName: 'data_month'}),
      choice('birth_year', 'ปีเกิด', undefined, {dataName: 'data_year'}),
    ),
  ]),
]);

const address = section('ที่อยู่หน้ากรมธรรม์', [
  group([
    input('address', 'ที่อยู่'),
    row(
      input('zipcode', 'รหัสไปรษณีย์', {inputProp: digits, maxLength: 5}),
      choice('amphoe', 'เขต/อำเภอ', 'data_amphoes', {labelKey: 'amphoe', valueKey: 'amphoe_code'}),
    ),
    row(
      choice('district', 'แขวง/ตำบล', 'data_districts', {labelKey: 'district', valueKey: 'district_code'}),
      input('province', 'จังหวัด', {rule: {require: true, editable: false}}),
    ),
    input('sendtype', 'ที่อยู่จัดส่ง', {
      type: 'RADIO',
      data: [
        {label: 'ที่อยู่ตามกรมธรรม์', value: 'ที่อยู่ตามกรมธรรม์'},
        {label: 'ที่อยู่อื่น', value: 'ที่อยู่ใหม่'},
      ],
    }),
  ]),
  group(
    [
      input('name_new', 'ชื่อผู้รับ'),
      input('tel_new', 'เบอร์โทรผู้รับ', {format: 'phone_number', maxLength: 10}),
      input('address_new', 'ที่อยู่จัดส่ง'),
    ],
    [{ref: 'sendtype', value: 'ที่อยู่ใหม่'}],
    'กรอกที่อยู่ใหม่',
  ),
]);

const yesNo = options('ไม่มี', 'มี');

const health = section('คำถามสุขภาพ', [
  group([input('disease', 'ท่านมีโรคประจำตัวหรือไม่', {type: 'RADIO', data: yesNo})]),
  group([input('disease_detail', 'โปรดระบุ', {type: 'INPUT_CUSTOM'})], [{ref: 'disease', value: 'มี'}]),
  group([
    row(
      input('weight', 'น้ำหนัก (กก.)', {type: 'NUMERIC', inputProp: {numPlus: 1}}),
      input('height', 'ส่วนสูง (ซม.)', {type: 'NUMERIC', inputProp: {numPlus: 1}}),
    ),
  ]),
]);

/** The insured property's sum is shared: what isn't typed gets the rest in equal parts. */
const property = section('ทรัพย์สินที่เอาประกัน', [
  group([
    input('cover_building', 'สิ่งปลูกสร้าง', {format: 'money', calIns: true, inputProp: {...digits, editable: true}}),
    input('cover_furniture', 'เฟอร์นิเจอร์', {format: 'money', calIns: true, inputProp: {...digits, editable: true}}),
    input('cover_other', 'ทรัพย์สินอื่น', {format: 'money', calIns: true, isRequire: false, inputProp: {editable: false}}),
  ]),
]);

const beneficiary = section(
  'ผู้รับผลประโยชน์',
  [
    group([
      input('beneficiary', 'ผู้รับผลประโยชน์', {type: 'RADIO_LIST', data: options('ทายาทโดยธรรม', 'ระบุบุคคล')}),
      input('date_warranty', 'วันเริ่มคุ้มครอง', {type: 'DATE_V2', format: 'date', holidayMode: true}),
    ]),
    group(
      [row(input('beneficiary_name', 'ชื่อ-นามสกุล'), choice('beneficiary_relation', 'ความสัมพันธ์', 'data_role'))],
      [{ref: 'beneficiary', value: 'ระบุบุคคล'}],
    ),
    group(
      [input('tax_consent', 'ใช้สิทธิ์ลดหย่อนภาษี', {type: 'RADIO', data: options('ไม่ใช้สิทธิ์', 'ใช้สิทธิ์')})],
      [{ref: 'id_card', value: 'NOT_NULL'}],
    ),
  ],
  {
    section_rule: [{ref: 'type_holder', value: 'NOT_EQUAL', condition: 'นิติบุคคล'}],
    section_container: {marginBottom: 16},
  },
);

const special: Record<string, FormSection[]> = {
  HEALTH: [health],
  DISEASE: [health],
  HOME: [property],
  RISK: [property],
};

/** The application form of a line of insurance. */
export const applicationForm = (flow: string, company: string): FormDefinition => [
  {id: '1', company, status: 'active', section: [holder, address, ...(special[flow] ?? []), beneficiary]},
];

/** Runs in the app on every change of a field: fills the address from the postcode and clears what no longer fits. */
export const changeHandler = `function (call) {
  var patch = Object.assign({}, call.obj);
  if (call.ref === 'type_holder') {
    patch.title = '';
    patch.lastname = '';
  }
  if (call.ref === 'zipcode') {
    var rows = call.postlist.filter(function (row) { return row.zipcode === call.text; });
    var first = rows[0] || {};
    var seen = {};
    patch.data_amphoes = rows.filter(function (row) {
      var isNew = !seen[row.amphoe];
      seen[row.amphoe] = true;
      return isNew;
    });
    patch.data_districts = rows.filter(function (row) { return row.amphoe_code === first.amphoe_code; });
    patch.province = first.province || '';
    patch.amphoe = first.amphoe || '';
    patch.district = first.district || '';
  }
  return patch;
}`;

/** Runs on every pick from a list. */
export const selectHandler = `function (ref, obj, postlist, label, value, state) {
  var patch = Object.assign({}, obj);
  if (ref === 'amphoe') {
    patch.data_districts = postlist.filter(function (row) { return row.amphoe_code === value; });
    patch.district = patch.data_districts.length ? patch.data_districts[0].district : '';
  }
  return patch;
}`;
