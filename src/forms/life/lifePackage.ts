import {icon} from '@/core/theme/icons';
import {birthDate, names, phone, title} from '@/forms/fields/entries';
import {dropdown, file, form, input, next, phonePad, radio, required, requiredForm, row} from '@/forms/fields/fields';
import {photos} from '@/forms/fields/tiles';

// Life insurance: the needs questions, the data that a premium depends on, and the documents of a job.

const ageAndGender = (prefix: string, who: string) =>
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
  ageAndGender('', 'ผู้เอาประกัน'),
  radio(2, 'question1', 'ผู้เอาประกันสูบบุหรี่ หรือไม่ ?', ['ใช่', 'ไม่ใช่']),
  dropdown(3, 'career', 'อาชีพ ผู้เอาประกัน', 'data_career', 'อาชีพ'),
  radio(4, 'question2', 'ชำระเบี้ยด้วยตนเอง หรือไม่', ['ใช่', 'ไม่ใช่']),
);

/** Asked when someone else pays the premium. */
export const subform_life = requiredForm(
  ageAndGender('personal_', 'ผู้ชำระเบี้ย'),
  dropdown(3, 'personal_career', 'อาชีพ ผู้ชำระเบี้ย', 'data_career', 'อาชีพ'),
);

const premiumBasis = (id: number) => [
  birthDate(id),
  dropdown(id + 1, 'gender', 'เพศ ผู้เอาประกัน', 'data_gender', 'เพศ'),
  dropdown(id + 2, 'pay_period', 'งวดการชำระ', 'data_pay_period', 'เลือกงวดชำระ'),
];

export const form_life_package_detail = requiredForm(title(0), names(1, 'tel'), phone(2), ...premiumBasis(3));
export const form_life_package_detail_member = requiredForm(...premiumBasis(0));

export const form_sum_insured = requiredForm(
  input(0, 'sum_insured', 'ทุนประกัน', {placeholder: 'กรอกทุนประกัน', format: 'money', inputProp: phonePad}),
);

/** A tile that takes a PDF document in place of a photo. */
const pdf = (id: string, ref: string, label: string) => file(id, ref, label, {select: 'pdf', ic: icon.file});

const idCard = (id: string, label = 'บัตรประชาชน *') => file(id, 'img_idcard', label);
const bankBook = (id: string) => file(id, 'img_bookbank', 'หน้าบัญชีธนาคาร');
const health = (id: string) => pdf(id, 'img_health', 'ประวัติสุขภาพ');
const annex = (id: string, number: number) => pdf(id, `attach_${number}`, `แนบท้าย${number}`);
const annexes = () => photos(2, [annex('2.1', 1), annex('2.2', 2), annex('2.3', 3)]);

export const form_file_life = form(photos(1, [required(idCard('1.1')), bankBook('1.2'), health('1.3')]), annexes());
export const form_file_life_web = form(
  photos(1, [idCard('1.1', 'บัตรประชาชน'), bankBook('1.2'), health('1.3')]),
  annexes(),
);
export const form_file_life_key = form(
  required(
    photos(1, [pdf('1.1', 'applicant', 'ใบคำขอเอาประกัน *'), pdf('1.2', 'quotation', 'ใบเสนอขาย *'), idCard('1.3')]),
  ),
  photos(2, [bankBook('2.1'), health('2.2'), annex('2.3', 1)]),
  photos(3, [annex('3.1', 2), annex('3.2', 3)]),
);
