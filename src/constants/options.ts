import {currentTime} from '@/core/clock';
import {settings} from '@/core/config';
import {frozen} from '@/core/frozen';
import type {FieldOption, FormField} from '@/core/types/form';

const createOption = (text: string) => ({label: text, value: text});
const options = (...texts: string[]): readonly FieldOption[] => frozen(texts.map(createOption));

export const sexOption: readonly FieldOption[] = frozen([
  {label: 'ชาย', value: 'M'},
  {label: 'หญิง', value: 'F'},
]);
export const data_gender = options('ชาย', 'หญิง');

// Options of the life insurance application form.
export const data_payOption = options('รายปี');
export const data_divindOption = options(
  'โอนเข้าบัญชีธนาคาร',
  'ขอรับเป็นเช็ค',
  'นำไปชำระเบี้ยประกันภัย',
  'คงไว้กับบริษัทฯ เพื่อการสะสม',
);
export const data_us_status = options(
  'ไม่มี',
  'ถือสัญชาติอเมริกัน',
  'เกิดในประเทศสหรัฐอเมริกา',
  'ถือสัญชาติอเมิรกันและเกิดในประเทศอเมริกา',
);
export const data_us_greencard = options('ไม่เป็น', 'เป็น', 'เคยเป็นและสิ้นผลบังคับ');
export const data_yesNo = options('ไม่มี', 'มี');

/** Returns the options for the expiry month of a payment card. */
export const data_months = (): FieldOption[] =>
  Array.from({length: 12}, (_, month) => createOption(String(month + 1).padStart(2, '0')));

/** Returns the options for the expiry year of a payment card: this year and the next ten. */
export const data_years2 = (now: Date = currentTime()): FieldOption[] =>
  Array.from({length: 11}, (_, years) => createOption(String(now.getFullYear() + years)));

const createAccountOption = (bank: string, number: string) => ({label: `${bank} ${number}`, value: bank});

/**
 * Field for selecting the broker's account to which the customer transfers the money. The value is the name of the
 * bank.
 */
export const banks = frozen<FormField>({
  id: 0,
  ref: 'bank',
  label: 'เลือกธนาคารที่ต้องการโอน',
  placeholder: 'เลือกธนาคารที่ต้องการโอน',
  type: 'DROPDOWN',
  data: [
    createAccountOption('ธนาคารกสิกร', settings.accountKasikorn),
    createAccountOption('ธนาคารไทยพาณิชย์', settings.accountSiamCommercial),
    createAccountOption('ธนาคารกรุงศรี', settings.accountKrungsri),
  ],
});

/** Units in the labels of health questions. A question whose label contains one of them expects a number. */
export const NumbericCheckText = frozen([
  '(บาท)',
  '(บาทต่อวัน)',
  '(ครั้ง)',
  '(ครั้ง/สัปดาห์)',
  '(ปี)',
  '(ขวด/ครั้ง)',
  '(มวน/วัน)',
  '(ซ.ม.)',
  '(ก.ก.)',
]);
