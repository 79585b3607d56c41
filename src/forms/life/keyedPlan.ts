import {frozen} from '@/core/frozen';
import type {FormField} from '@/core/types/form';
import {phoneNumberField, requiredNameRow, textBox} from '@/forms/fields/entries';
import {dropdown, form, input, phonePad, required, requiredForm, row} from '@/forms/fields/fields';

// Forms for life insurance that isn't sold as a package: manually entered plans, and requests to the staff for an
// offer.

const headlineField = (id: number, title: string): FormField => ({id, type: 'Headline', title});

const moneyField = (id: string | number, ref: string, label: string, placeholder?: string) =>
  input(id, ref, label, {placeholder, format: 'money', inputProp: phonePad});

const amountField = (id: string | number, ref: string, label: string) => moneyField(id, ref, label, 'กรอกทุนประกัน');

/** The numbers of the riders that a plan can have. */
export const riderNumbers = frozen([1, 2, 3, 4, 5]);

/** Returns the `ref`s of a rider's fields. */
export const riderRefs = (number: number) =>
  ({
    name: `add_name_package_${number}`,
    sumInsured: `option_${number}`,
    premium: `add_premium_${number}`,
  }) as const;

/** Returns new fields for a rider, which the screen can modify. */
export function riderForm(number: number): [headline: FormField, cover: FormField, premium: FormField] {
  const id = number * 2 + 1;
  const title = `สัญญาเพิ่มเติม ${number}`;
  const refs = riderRefs(number);
  return [
    headlineField(100 + number, title),
    row(id, [
      dropdown(`${id}.1`, refs.name, title, 'additional', 'เลือกประกันเสริม'),
      amountField(`${id}.2`, refs.sumInsured, 'ทุนประกัน'),
    ]),
    amountField(id + 1, refs.premium, 'เบี้ยสัญญาเพิ่มเติม'),
  ];
}

export const form_key_main_life = form(
  headlineField(100, 'ประกันหลัก'),
  required(
    row(0, [
      dropdown('0.1', 'main_name_package', 'ประกันหลัก', 'main', 'เลือกประกันหลัก'),
      amountField('0.2', 'sum_insured', 'ทุนประกัน'),
    ]),
  ),
  required(dropdown(1, 'pay_period', 'งวดการชำระ', 'data_pay_period_key', 'เลือกงวดชำระ')),
  required(amountField(2, 'main_premium', 'เบี้ยประกันหลัก')),
);

const mobileField = (id: number) => required(phoneNumberField(id, 'tel', {label: 'เบอร์โทร'}));

export const form_key_info_life = form(
  headlineField(105, 'ข้อมูลส่วนตัว'),
  required(dropdown(0, 'title', 'คำนำหน้า', 'data_title', 'เลือกคำนำหน้า')),
  requiredNameRow(1),
  mobileField(2),
  required(
    row(3, [
      input('3.1', 'age', 'อายุ', {placeholder: 'กรอกอายุ', inputProp: phonePad}),
      dropdown('3.2', 'sex', 'เพศ', 'gender_data', 'เลือกเพศ'),
    ]),
  ),
);

export const form_foa_life = form(
  ...requiredForm(
    input(0, 'name', 'ชื่อ-นามสกุล', {placeholder: 'กรอกชื่อ-นามสกุล'}),
    input(1, 'career', 'อาชีพ', {placeholder: 'กรอกอาชีพ'}),
    row(2, [
      dropdown('2.1', 'birth_day', 'วัน', 'data_day', 'เลือกวันเกิด'),
      dropdown('2.2', 'birth_month', 'เดือน', 'data_month', 'เลือกเดือนเกิด'),
      dropdown('2.3', 'birth_year', 'ปีเกิด', 'data_year', 'เลือกปีเกิด'),
    ]),
    mobileField(3),
  ),
  input(4, 'email', 'อีเมล์ลูกค้า (ถ้ามี)', {format: 'email'}),
  required(dropdown(5, 'company', 'บริษัทประกันชีวิตที่สนใจ', 'companyList', 'เลือกบริษัท')),
  required(dropdown(6, 'planpackage', 'แบบประกันที่สนใจ', 'plan_list', 'เลือกแบบประกัน')),
  moneyField(7, 'amount', 'เบี้ยที่ต้องการ (ถ้าทราบ)'),
  moneyField(8, 'tunprakan', 'ทุนเอาประกัน (ถ้าทราบ)'),
  required(input(10, 'id_cus', 'รหัสผู้แนะนำ')),
  textBox(11, 'detail', 'รายละเอียดเพิ่มเติม ระบุ', '', 130),
);
