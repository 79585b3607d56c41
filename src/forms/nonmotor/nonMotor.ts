import {postcodeRows, requiredBirthDateRow} from '@/forms/fields/entries';
import {dropdown, file, form, input, numeric, phonePad, radio, requiredForm, row} from '@/forms/fields/fields';
import {photoTileRow} from '@/forms/fields/tiles';

// Forms of the filter panels for home, accident and transport plans.

const highestCoverField = (id: number, ref: string) =>
  numeric(id, ref, 'วงเงินคุ้มครองสูงสุด', {inputProp: {numPlus: 100_000}});

export const form_home = requiredForm(
  row(2, [
    dropdown('2.1', 'waranty', 'ระยะเวลาคุ้มครอง', 'data_waranty', 'เลือกระยะเวลาคุ้มครอง'),
    dropdown('2.2', 'material_type', 'ลักษณะสิ่งปลูกสร้าง', 'data_material_type', 'เลือกลักษณะสิ่งปลูกสร้าง'),
  ]),
  dropdown(5, 'detail_type', 'รายละเอียดของอสังหาริมทรัพย์', 'data_detail_type', 'เลือกรายละเอียด'),
  dropdown(4, 'type', 'ประเภทของอสังหาริมทรัพย์', 'data_type', 'เลือกประเภท'),
  dropdown(6, 'area', 'ขนาดของพื้นที่ (ตารางเมตร)', 'data_area', 'เลือกขนาดของพื้นที่'),
  highestCoverField(8, 'assured_insurance_capital1'),
);

export const form_pa = requiredForm(
  dropdown(1, 'personal', 'จำนวนผู้เอาประกัน', 'personal_no', 'เลือกจำนวนผู้เอาประกัน'),
  dropdown(2, 'type_personal', 'ประเภทผู้เอาประกัน', 'filter_type', 'เลือกประเภทผู้เอาประกัน'),
  requiredBirthDateRow(3),
  dropdown(4, 'carreer', 'อาชีพ', 'data_carreer', 'เลือกอาชีพ'),
  radio(5, 'med', 'คุ้มครองค่ารักษาพยาบาล', [
    ['คุ้มครอง', 'yes'],
    ['ไม่คุ้มครอง', 'no'],
  ]),
  radio(6, 'hap', 'ชดเชยรายวันขณะรักษาตัว', [
    ['มี', 'yes'],
    ['ไม่มี', 'no'],
  ]),
  radio(7, 'funeral_fee', 'ค่าปลงศพและค่าใช้จ่ายงานศพ', [
    ['มี', 'yes'],
    ['ไม่มี', 'no'],
  ]),
  highestCoverField(8, 'tunprakun'),
);

export const form_trans = requiredForm(highestCoverField(2, 'tunprakun'));

// Forms of a job: address and documents.

/** The fields for the insured building's address and the delivery option, for correcting a submitted job. */
export const form_work_2non = requiredForm(
  input(0, 'address', 'ที่อยู่'),
  ...postcodeRows([1, 2], ['2.2', '1.2', '2.1', '1.1'], {inputProp: {...phonePad, maxLength: 5}}),
  radio(3, 'sendtype', 'เลือกที่อยู่จัดส่ง', ['ที่อยู่ตามสถานที่ตั้ง', ['ที่อยู่อื่น', 'ที่อยู่ใหม่']]),
);

export const form_work_non_file = form(
  photoTileRow(1, [
    file('1.1', 'img_idcard', 'บัตรประชาชน *'),
    file('1.2', 'img_request1', 'ใบคำขอ1 *'),
    file('1.3', 'img_request2', 'ใบคำขอ2'),
  ]),
  photoTileRow(2, [
    file('1.1', 'img_request3', 'ใบคำขอ3'),
    file('1.2', 'img_request4', 'ใบคำขอ4'),
    file('1.3', 'img_other', 'เอกสารอื่นๆ'),
  ]),
);

/** An invisible tile that fills up a row, so that the other tiles keep their width. */
const emptyTile = {id: 99, type: 'FILE'};

const documentsForm = (first: [ref: string, label: string], second: [ref: string, label: string]) =>
  form(
    photoTileRow(1, [file('1.1', ...first), file('1.2', ...second), file('1.2', 'img_request1', 'ใบคำขอ1 *')]),
    photoTileRow(2, [
      file('1.1', 'img_request2', 'ใบคำขอ2'),
      file('1.2', 'img_request3', 'ใบคำขอ3'),
      file('1.3', 'img_request4', 'ใบคำขอ4'),
    ]),
    photoTileRow(3, [file('1.1', 'img_other', 'เอกสารอื่นๆ'), emptyTile, emptyTile]),
  );

export const form_work_non_home = documentsForm(['img_home_regis', 'ทะเบียนบ้าน *'], ['img_idcard', 'บัตรประชาชน *']);
export const form_work_non_trans = documentsForm(
  ['img_idcard', 'บัตรประชาชน *'],
  ['img_trans_regis', 'รายการจดทะเบียนรถ *'],
);
