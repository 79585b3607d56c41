import {icon} from '@/core/theme/icons';
import {phoneNumberField, requiredBirthDateRow, requiredNameRow, requiredTitleField} from '@/forms/fields/entries';
import {dropdown, file, form, input, next, phonePad, radio, required, requiredForm, row} from '@/forms/fields/fields';
import {photoTileRow} from '@/forms/fields/tiles';

// Forms for life insurance: the questions before packages are suggested, the data that determines a package's premium,
// and the documents of the job.

const ageAndGenderRow = (prefix: string, who: string) =>
  row(1, [
    input('1.1', `${prefix}age`, `อายุ ${who}`, {
      minLength: 1,
      maxLength: 2,
      inputProp: phonePad,
      ...next(`${prefix}gender`),
    }),
    dropdown('1.2', `${prefix}gender`, `เพศ ${who}`, 'data_gender', 'เพศ'),
  ]);

export const form_life = requiredForm(
  ageAndGenderRow('', 'ผู้เอาประกัน'),
  radio(2, 'question1', 'ผู้เอาประกันสูบบุหรี่ หรือไม่ ?', ['ใช่', 'ไม่ใช่']),
  dropdown(3, 'career', 'อาชีพ ผู้เอาประกัน', 'data_career', 'อาชีพ'),
  radio(4, 'question2', 'ชำระเบี้ยด้วยตนเอง หรือไม่', ['ใช่', 'ไม่ใช่']),
);

/** The questions about the person who pays the premium, if that isn't the insured person. */
export const subform_life = requiredForm(
  ageAndGenderRow('personal_', 'ผู้ชำระเบี้ย'),
  dropdown(3, 'personal_career', 'อาชีพ ผู้ชำระเบี้ย', 'data_career', 'อาชีพ'),
);

const premiumBasisFields = (id: number) => [
  requiredBirthDateRow(id),
  dropdown(id + 1, 'gender', 'เพศ ผู้เอาประกัน', 'data_gender', 'เพศ'),
  dropdown(id + 2, 'pay_period', 'งวดการชำระ', 'data_pay_period', 'เลือกงวดชำระ'),
];

export const form_life_package_detail = requiredForm(
  requiredTitleField(0),
  requiredNameRow(1, 'tel'),
  phoneNumberField(2),
  ...premiumBasisFields(3),
);
export const form_life_package_detail_member = requiredForm(...premiumBasisFields(0));

export const form_sum_insured = requiredForm(
  input(0, 'sum_insured', 'ทุนประกัน', {placeholder: 'กรอกทุนประกัน', format: 'money', inputProp: phonePad}),
);

/** Creates a tile for attaching a PDF instead of a photo. */
const pdfTile = (id: string, ref: string, label: string) => file(id, ref, label, {select: 'pdf', ic: icon.file});

const idCardTile = (id: string, label = 'บัตรประชาชน *') => file(id, 'img_idcard', label);
const bankBookTile = (id: string) => file(id, 'img_bookbank', 'หน้าบัญชีธนาคาร');
const healthRecordTile = (id: string) => pdfTile(id, 'img_health', 'ประวัติสุขภาพ');
const annexTile = (id: string, number: number) => pdfTile(id, `attach_${number}`, `แนบท้าย${number}`);
const annexRow = () => photoTileRow(2, [annexTile('2.1', 1), annexTile('2.2', 2), annexTile('2.3', 3)]);

export const form_file_life = form(
  photoTileRow(1, [required(idCardTile('1.1')), bankBookTile('1.2'), healthRecordTile('1.3')]),
  annexRow(),
);
export const form_file_life_web = form(
  photoTileRow(1, [idCardTile('1.1', 'บัตรประชาชน'), bankBookTile('1.2'), healthRecordTile('1.3')]),
  annexRow(),
);
export const form_file_life_key = form(
  required(
    photoTileRow(1, [
      pdfTile('1.1', 'applicant', 'ใบคำขอเอาประกัน *'),
      pdfTile('1.2', 'quotation', 'ใบเสนอขาย *'),
      idCardTile('1.3'),
    ]),
  ),
  photoTileRow(2, [bankBookTile('2.1'), healthRecordTile('2.2'), annexTile('2.3', 1)]),
  photoTileRow(3, [annexTile('3.1', 2), annexTile('3.2', 3)]),
);
