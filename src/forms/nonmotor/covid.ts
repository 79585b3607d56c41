import {NEW_WORK, TRANSFERRED_WORK, TRANSFERRED_WORK_LABEL} from '@/constants/jobs/workTypes';
import {rowsOf} from '@/constants/rows';
import {frozen} from '@/core/frozen';
import type {CovidSaleFigures} from '@/core/records/covid';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {
  attachmentTile,
  coverDate,
  phoneNumberField,
  postcodeRows,
  requiredBirthDateRow,
  requiredIdNumberField,
  requiredNameRow,
  requiredTitleField,
  textBox,
} from '@/forms/fields/entries';
import {
  dropdown,
  form,
  input,
  next,
  phonePad,
  radio,
  readOnly,
  required,
  requiredForm,
  row,
} from '@/forms/fields/fields';
import {photoTileRow} from '@/forms/fields/tiles';
import {headline} from '@/forms/payment/paymentRows';

// Forms for the sale of COVID and vaccine allergy cover.

const phoneKeyboard = {keyboardType: 'phone-pad'} as const;

export const form_key_covid = form(
  requiredTitleField(0),
  requiredNameRow(1, 'idcard'),
  requiredIdNumberField(2, 'idcard', {maxLength: 13, inputProp: phoneKeyboard, ...next('email')}),
  required(
    input(3, 'email', 'อีเมลสำหรับรับกรมธรรม์', {
      format: 'email',
      inputProp: {keyboardType: 'email-address'},
      ...next('telplan'),
    }),
  ),
  required(phoneNumberField(4, 'telplan', {label: 'เบอร์มือถือ', inputProp: phoneKeyboard})),
  requiredBirthDateRow(5),
  row(6, [
    coverDate('6.1', 'date_warranty', 'วันที่เริ่มคุ้มครอง', {inputProp: readOnly}),
    coverDate('6.2', 'date_exp', 'วันที่หมดความคุ้มครอง', {inputProp: readOnly, isRequire: false}),
  ]),
  required(
    radio(10, 'sex', 'เพศ ผู้เอาประกัน', [
      ['ชาย', 'M'],
      ['หญิง', 'F'],
    ]),
  ),
  required(dropdown(11, 'career', 'อาชีพ ผู้เอาประกัน', 'data_career', 'เลือกอาชีพ')),
  required(dropdown(7, 'personal', 'ผู้รับผลประโยชน์', 'data_personal', 'เลือกผู้รับผลประโยชน์', next('personal_name'))),
  requiredTitleField(8, 'title_2'),
  required(
    row(9, [
      input('9.1', 'personal_name', 'ชื่อ ผู้รับผลประโยชน์', {placeholder: 'ชื่อ'}),
      input('9.2', 'personal_lastname', 'นามสกุล ผู้รับผลประโยชน์', {placeholder: 'นามสกุล'}),
    ]),
  ),
);

/** The fields for the customer's contact address, or for the delivery address of a policy. */
export const form_address_covid = requiredForm(
  requiredNameRow(1, 'tel'),
  phoneNumberField(2),
  input(3, 'address', 'ที่อยู่'),
  ...postcodeRows([4, 5], ['4.1', '4.2', '5.1', '5.2'], {inputProp: {...phoneKeyboard, maxLength: 5}}),
);

const healthQuestion = (id: number, text: string) =>
  radio(id, `choice${id + 1}`, `${id + 1}. ${text}*`, [
    ['ไม่ใช่', 'no'],
    ['ใช่', 'yes'],
  ]);

export const form_question = form(
  healthQuestion(
    0,
    'ท่านเคยถูกปฎิเสธการขอเอาประกันภัยอุบัติเหตุส่วนบุคคล หรือการขอเอาประกันชีวิต หรือถูกปฏิเสธการต่ออายุสัญญาประกันภัย หรือถูกเรียกเก็บเบี้ยประกันเพิ่มสำหรับการประกันภัยดังกล่าวหรือไม่',
  ),
  healthQuestion(1, 'ท่านได้มีการเดินทางไปต่างประเทศในช่วง 14 วันก่อนหน้านี้หรือไม่'),
  healthQuestion(2, 'ท่านมีโรคประจำตัวหรือกินยาอะไรเป็นประจำหรือไม่?'),
  textBox(3, 'detailchoice', 'รายละเอียดเพิ่มเติม', 'รายละเอียด', 100),
);

type CovidSums = Pick<CovidSaleFigures, 'combefore' | 'tax' | 'comtax'> & {package: string; amount_pay: unknown};

export const com_covid = rowsOf<CovidSums>([
  {
    ref: 'package',
    label: 'แผนประกันที่เลือก',
    valueStyle: {fontFamily: fontType.medium, fontSize: size.s20, color: color.red_main},
  },
  {ref: 'combefore', label: 'ค่าคอม', format: 'money_digit'},
  {ref: 'tax', label: 'หัก ณ ที่จ่าย', format: 'money_digit'},
  {ref: 'comtax', label: 'ค่าคอมสุทธิ', format: 'money_digit'},
]);

export const amount_pay_covid = rowsOf<CovidSums>([
  {ref: 'amount_pay', label: 'จำนวนเงินที่ต้องจ่าย', format: 'money', valueStyle: headline},
]);

const redTint = {tintColor: color.red_main};

export const form_file_covid = form(
  photoTileRow(
    1,
    [
      required(attachmentTile('1.1', 'img_covid_idcard', 'สำเนาบัตรประชาชน *', redTint)),
      attachmentTile('1.2', 'img_covid_bill', 'สลิปโอนเงิน *', redTint),
    ],
    150,
  ),
);

/** The job types: the transfer of an existing policy, or a new policy. */
export const workTypeOptions = frozen([[TRANSFERRED_WORK_LABEL, TRANSFERRED_WORK], NEW_WORK]);

export const data_trans_covid = requiredForm(radio(0, 'typeworkcovid', 'กรุณาระบุประเภทงาน', workTypeOptions));

/** The field for the refunded premium of a transferred policy. */
export const form_price_trans = requiredForm(
  input(1, 'show_price', 'กรอกจำนวนเงินเบี้ยคืน', {
    format: 'money',
    placeholder: 'กรอกจำนวนเงินเบี้ยคืน',
    inputProp: phonePad,
  }),
);
