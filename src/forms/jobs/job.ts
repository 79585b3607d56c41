import {frozen} from '@/core/frozen';
import {normalize} from '@/core/scaling';
import {type IconName, icon} from '@/core/theme/icons';
import {
  holderTypeField,
  phoneNumberField,
  postcodeRows,
  previewSize,
  requiredBirthDateRow,
  requiredIdNumberField,
  requiredNameRow,
  requiredTitleField,
  textBox,
} from '@/forms/fields/entries';
import {
  dropdown,
  editable,
  file,
  form,
  input,
  next,
  phonePad,
  radio,
  required,
  requiredForm,
  row,
} from '@/forms/fields/fields';
import {photoTileRow, tileRow} from '@/forms/fields/tiles';

// Forms of a job, which the user fills in after the payment: policyholder, addresses, car, drivers, documents and
// photos.

const holderFields = () => [
  holderTypeField(0),
  requiredTitleField(1, 'title', {inputProp: editable}),
  requiredNameRow(2, 'tel'),
  required(phoneNumberField(3, 'tel', next('id_card'))),
];
/** Settings for the ID number field. If the person may be a foreigner, screens use `passportSettings` instead. */
const thaiIdSettings = {
  maxLength: 13,
  inputProp: phonePad,
  hint: 'ชาวต่างชาติ: กรอกชื่อเป็นภาษาอังกฤษก่อน จึงจะกรอกเลขหนังสือเดินทางได้',
};
const birthDateRow = () => requiredBirthDateRow(5, '', ['5.1', '5.2', '5.2']);

export const form_work_1 = form(...holderFields(), requiredIdNumberField(4, 'id_card', thaiIdSettings), birthDateRow());

/** The fields about the policyholder of group insurance. `groupJobCards` leaves out the nationality. */
export const form_work_1_non = form(...holderFields(), required(radio(4, 'p_region', 'สัญชาติ', ['ไทย', 'ต่างประเทศ'])));

// The next three forms contain the ID number field for a Thai person, a company, or a person who may be a foreigner.
export const form_work_1_idcard = form(
  requiredIdNumberField(3, 'id_card', {label: 'เลขบัตรประชาชน 13 หลัก', ...thaiIdSettings}),
);
export const form_work_1_idcard_company = form(
  requiredIdNumberField(3, 'id_card', {
    label: 'เลขประจำตัวผู้เสียภาษี',
    placeholder: 'เลขประจำตัวผู้เสียภาษี',
    maxLength: 13,
    inputProp: phonePad,
  }),
);
/**
 * Settings for the ID number field of a person who may be a foreigner. The field then also accepts passport numbers,
 * which have at least 8 characters.
 */
export const passportSettings = frozen({
  label: 'เลขบัตรประชาชน/หนังสือเดินทาง',
  format: 'passport',
  minLength: 8,
  maxLength: 13,
  inputProp: {},
});
export const form_work_1_passport = form(requiredIdNumberField(3, 'id_card', passportSettings));

export const form_work_1_non2 = form(birthDateRow());

/** The template for the form of a named driver. `driverForm` adds the number of the driver to its keys. */
export const form_work_driver = form(
  required(
    row(0, [
      // A driver has a person's title, even if the policyholder is a company.
      requiredTitleField('0.1', 'driver_title', {data: 'data_person_title', inputProp: editable}),
      dropdown('0.2', 'driver_sex', 'เพศ', 'data_sex', 'เลือกเพศ', {inputProp: editable}),
    ]),
  ),
  requiredNameRow(1, 'driver_idcard', ['driver_name', 'driver_lastname']),
  requiredIdNumberField(2, 'driver_idcard', {...thaiIdSettings, ...next('driver_driverLicense')}),
  required(
    input(3, 'driver_driverLicense', 'เลขใบขับขี่', {
      placeholder: 'กรอกเลขใบขับขี่',
      maxLength: 8,
      inputProp: phonePad,
    }),
  ),
  required(
    row(4, [
      dropdown('4.1', 'driver_birth_day', 'วันเกิด', 'data_day', 'วันเกิด'),
      dropdown('4.2', 'driver_birth_month', 'เดือนเกิด', 'data_month', 'เดือนเกิด'),
      dropdown('4.3', 'driver_birth_year', 'ปีเกิด', 'data_year', 'ปีเกิด'),
    ]),
  ),
  required(
    file(5, 'driver_img_driverLicense', 'ใบขับขี่ *', {
      containerStyle: {height: normalize(150), marginTop: normalize(20)},
      imageStyle: {width: normalize(180), height: normalize(140)},
    }),
  ),
);

/** The fields for the address on the policy, and for selecting whether to send the policy there. */
export const form_work_2 = requiredForm(
  input(0, 'address', 'ที่อยู่', next('zipcode')),
  ...postcodeRows([1, 2], ['2.2', '1.2', '2.1', '1.1'], {maxLength: 5, inputProp: phonePad}),
  radio(undefined, 'sendtype', 'เลือกที่อยู่จัดส่ง', ['ที่อยู่ตามกรมธรรม์', ['ที่อยู่อื่น', 'ที่อยู่ใหม่']]),
);

/** The fields for a separate delivery address. `addressCard` makes all of them required. */
export const form_address_1 = form(
  input(0, 'name_new', 'ชื่อผู้รับ', next('tel_new')),
  input(4, 'tel_new', 'เบอร์โทรผู้รับ', {format: 'phone_number', maxLength: 10, ...next('address_new')}),
  input(1, 'address_new', 'ที่อยู่', next('zipcode_new')),
  ...postcodeRows([2, 3], ['2.2', '2.2', '2.1', '2.1'], {inputProp: {...phonePad, maxLength: 5}}, '_new'),
);

const engineNumberField = (id: number) => required(input(id, 'id_motor1', 'เลขเครื่องยนต์', next('id_motor2')));
const chassisNumberField = (id: number) => required(input(id, 'id_motor2', 'เลขตัวถัง'));

export const form_work_3 = form(
  required(
    row(1, [
      input('1.1', 'idcar', 'เลขทะเบียนรถ', {format: 'idcar', ...next('id_motor1')}),
      dropdown('1.2', 'carprovince', 'จังหวัดป้ายทะเบียน', 'data_provinces', 'เลือกจังหวัด', {
        labelKey: 'province',
        valueKey: 'province_code',
      }),
    ]),
  ),
  engineNumberField(2),
  chassisNumberField(3),
);

// Forms for correcting a submitted job.

export const form_edit_work1 = form(
  requiredTitleField(0),
  requiredNameRow(1, 'tel'),
  required(phoneNumberField(2, 'tel', next('id_card'))),
  // In a motor job, the return key moves to the licence plate, the first field of the next card.
  requiredIdNumberField(3, 'id_card', {
    label: 'เลขบัตรประชาชน 13 หลัก',
    ...thaiIdSettings,
    inputProp: {returnKeyType: 'done'},
    ...next('number_car'),
  }),
  requiredBirthDateRow(4, '', ['4.1', '4.2', '4.2']),
);

export const form_edit_work2 = form(
  required(
    input(0, 'number_car', 'เลขทะเบียนรถ', {format: 'idcar', placeholder: 'กรอกเลขทะเบียน', ...next('id_motor1')}),
  ),
  engineNumberField(1),
  chassisNumberField(2),
);

// Forms for attaching documents and photos. A document is uploaded under the `ref` of its tile.

const idCardTile = () => file('1.1', 'img_idcard', 'บัตรประชาชน *');
const carCopyTile = () => file('1.2', 'img_copy_car', 'สำเนารถ *');
const oldPolicyTile = () => file('1.3', 'img_old_ins', 'กรมธรรม์เดิม');
const otherDocumentsLabel = 'อื่น ๆ หรือ\nเอกสาร PDPA';

export const form_work_4 = form(
  tileRow(1, [idCardTile(), carCopyTile(), oldPolicyTile()]),
  tileRow(2, [
    file('2.1', 'img_work', 'ใบแจ้งงาน'),
    file('2.2', 'img_agent', 'โอนตัวแทน'),
    file('2.3', 'img_camera', 'ส่วนลดกล้อง'),
  ]),
  tileRow(3, [
    file('3.1', 'img_quo', 'ใบเสนอราคา'),
    file('3.2', 'img_quo_kuv', 'ใบเสนอราคาคูฟ'),
    file('3.3', 'img_other', otherDocumentsLabel),
  ]),
);

export const form_eidit_work_file = form(
  photoTileRow(1, [idCardTile(), carCopyTile(), oldPolicyTile()]),
  photoTileRow(2, [file('2.1', 'img_camera', 'ส่วนลดกล้อง'), file('2.2', 'img_other', otherDocumentsLabel)]),
);

/** Creates a tile for a photo of the car, usually with an icon that shows what to photograph. */
const carPhotoTile = (id: string, number: number, label: string, name: IconName = 'img_car', ic_size?: number) =>
  file(id, `img_car${number}`, label, {ic: icon[name], ic_size});

export const form_work_5 = form(
  photoTileRow(1, [
    carPhotoTile('1.1', 1, 'หน้าตรง', 'car1'),
    carPhotoTile('1.2', 2, 'หลังตรง', 'car2'),
    carPhotoTile('1.3', 3, 'ข้างซ้าย', 'car3', 45),
  ]),
  photoTileRow(2, [
    carPhotoTile('2.1', 4, 'ข้างขวา', 'car4', 45),
    carPhotoTile('2.2', 5, 'หน้าขวา45องศา', 'car5', 45),
    carPhotoTile('2.3', 6, 'หน้าซ้าย45องศา', 'car6', 45),
  ]),
  photoTileRow(3, [
    carPhotoTile('3.1', 7, 'หลังขวา45องศา', 'car7', 45),
    carPhotoTile('3.2', 8, 'หลังซ้าย45องศา', 'car8', 45),
    carPhotoTile('3.3', 9, 'เลขไมล์', 'car9'),
  ]),
  photoTileRow(4, [
    carPhotoTile('4.1', 10, 'รูปเพิ่มเติม'),
    carPhotoTile('4.2', 11, 'รูปเพิ่มเติม'),
    carPhotoTile('4.3', 12, 'รูปเพิ่มเติม'),
  ]),
);

export const form_work_old = form(tileRow(1, [file('1.1', 'img_other', 'เอกสารเพิ่มเติม (ถ้ามี)')]));
export const form_work_gpf = form(tileRow(1, [file('1.1', 'img_government_officer_card', 'บัตรข้าราชการ *')]));
export const form_file_car_research = form(
  file(1, 'bill_car_research', 'แนบใบตรวจสภาพรถ (ถ้ามี)', {ic: icon.camera, imageStyle: previewSize(150)}),
);

export const form_remark = form(textBox(1, 'remark_send', undefined, 'ข้อความถึงบริษัทประกัน', 120, 2));
/** The field in which the user describes the requested endorsement. */
export const text_detail = form(textBox(1, 'reply_reject_back', undefined, 'รายละเอียด', 130));
