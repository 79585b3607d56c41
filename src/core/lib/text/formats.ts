import {addYears, BUDDHIST_ERA, dateText, toDate} from '@/core/lib/dates/dates';
import type {FormField} from '@/core/types/form';
import {
  extractAmount,
  extractDigits,
  extractPassportNumber,
  extractPhoneNumber,
  stripSeparators,
  toArabicDigits,
} from './digits';
import {returnStr} from './text';

/** The text without the separators with which it was shown. */
export const convertFormatToStr = (value: unknown): string => (value ? String(value).replace(/[-,]/g, '') : '');

/** An answer as text, a day as YYYY-MM-DD; the empty text for none. */
export const answerText = (value: unknown): string => {
  if (value instanceof Date) return dateText(value);
  return value ? String(value) : '';
};

/** Answers in which dashes and commas mean something, whatever the keyboard of their field, beside addresses. */
const keptAsTyped = new Set([
  'chanel_trans',
  'date_warranty',
  'source_other_income',
  'other_income',
  'id_expire_date',
  'remark_send',
  'detail',
]);

/** A part of any address, such as "occupation_soi", "road_new" or "p_house_no2": 99/1-2 is another house than 99/12. */
const addressRefs = /(^|_)(address|house_no|house_number|room_no|floor_no|moo|moo_no|mooban|soi|road)(_new|_?\d+)?$/;

/** An e-mail address, and the number of an engine or a chassis: both may be pasted with blanks inside. */
const spacelessRefs = /email|^(id_motor[12]|machine_no|(tractor_)?tank_no)$/;

/** Of a postcode, a bank account and a driving licence only the digits count. */
const digitsOnlyRefs = /zipcode|postcode|numbookbank|driverLicense/;

/** An income may lead from one amount to another, and is then a text: 15,000-20,000. Nothing is worked out from it. */
const cleanIncome = (typed: string) => (/[\d๐-๙]\s*-\s*([\d๐-๙]|$)/.test(typed) ? typed : extractAmount(typed));

/** What is done to a typed number, by its format. */
const cleanersByFormat = new Map([
  ['phone_number', extractPhoneNumber],
  ['id_card', extractDigits],
  ['passport', extractPassportNumber],
  ['credit', stripSeparators],
  ['idcar', stripSeparators],
  ['money', extractAmount],
  ['money_digit', extractAmount],
]);

const numberKeyboards: readonly unknown[] = ['phone-pad', 'numeric', 'number-pad'];

type TypedField = Pick<FormField, 'format' | 'type' | 'inputProp'>;

/** The same for a field. Nothing for one that takes any text. */
function findCleaner(ref: string, {format = '', type, inputProp}: TypedField) {
  if (spacelessRefs.test(ref)) return (typed: string) => typed.replace(/\s/g, '');
  if (ref === 'salary') return cleanIncome;
  if (cleanersByFormat.has(format)) return cleanersByFormat.get(format);
  if (type?.toUpperCase() === 'NUMERIC') return extractAmount;
  if (digitsOnlyRefs.test(ref)) return extractDigits;
  if (type === '') return stripSeparators;
  // There may be a word with the number, or a second one: 5-10 ปี.
  const withWords = (typed: string) => toArabicDigits(typed).replaceAll(',', '');
  return numberKeyboards.includes(inputProp?.keyboardType) ? withWords : undefined;
}

/** The answer to store for a typed value: a text as it stands, a number without what only groups its digits. */
export function textCheckFormat<T>(ref: string, value: T, field: TypedField = {}): T | string {
  if (keptAsTyped.has(ref) || addressRefs.test(ref)) return value;
  const text = value ? String(value) : '';
  return findCleaner(ref, field)?.(text) ?? text;
}

// How many digits they have in Thailand.
export const PHONE_DIGITS = 10;
export const ID_DIGITS = 13;
export const POSTCODE_DIGITS = 5;

/** A number with exactly two decimals; nothing for 0. */
export const to2Digit = (value: number | string = ''): string => (Number(value) ? Number(value).toFixed(2) : '');

/** The number that a text's digits and decimal point form. */
function parseNumber(text: string): number {
  const amount = Number.parseFloat(extractAmount(text)) || 0;
  return /^\s*-/.test(text) ? -amount : amount;
}

/** Whether a text leads from one amount to another, such as an income. */
export const isRange = (text: string) => /[\d๐-๙]\s*-\s*[\d๐-๙]/.test(text);

function formatMoney(value: unknown, keepsZeros = false): string {
  if (typeof value === 'string' && isRange(value)) return value;
  const amount = typeof value === 'number' ? value : parseNumber(String(value));
  // Shifting the point in the text rounds what the reader sees: 1.005 is held as a little less.
  const rounded = Math.round(Number(`${Math.abs(amount)}e2`) || 0) / 100;
  const [whole, decimals] = rounded.toFixed(2).split('.');
  const sign = amount < 0 && rounded > 0 ? '-' : '';
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return sign + grouped + (decimals === '00' && !keepsZeros ? '' : `.${decimals}`);
}

/** A car plate with a dash before its number part. */
function formatPlate(value: string): string {
  const text = value.replaceAll('-', '');
  const letter = text.search(/[A-Za-zก-ฮ]/);
  const digit = letter < 0 ? -1 : text.slice(letter).search(/\d/);
  return digit < 0 ? text : `${text.slice(0, letter + digit)}-${text.slice(letter + digit)}`;
}

const dateFormatter = (write: (date: Date) => string) => (value: unknown) => {
  const date = toDate(value);
  return date ? write(date) : String(value);
};

const formatThaiDate = dateFormatter((date) => `${dateText(date, 'DD-MM')}-${date.getFullYear() + BUDDHIST_ERA}`);

/** Works on the text: 29 February of a Buddhist-era year is no day of the calendar as long as the year isn't changed. */
function toCommonEraBirthday(value: unknown): string {
  const text = value instanceof Date ? dateText(value) : String(value);
  return text.replace(/^(\d{4})(-\d{2}-\d{2}).*/, (_, year, day) => `${Number(year) - BUDDHIST_ERA}${day}`);
}

const formats: Record<string, (value: unknown) => string> = {
  money: (value) => formatMoney(value),
  money_digit: (value) => formatMoney(value, true),
  phone_number: (value) => String(value).replace(/(\d{3})(\d{3})(\d{4})/, '$1-$2-$3'),
  id_card: (value) => String(value).replace(/(\d)(\d{4})(\d{5})(\d{2})(\d)/, '$1-$2-$3-$4-$5'),
  passport: (value) => String(value).replace(/([A-Za-z]{2})(\d{7})/, '$1-$2'),
  credit: (value) => String(value).replace(/(\d{4})(\d{4})(\d{4})(\d{4})/, '$1-$2-$3-$4'),
  idcar: (value) => formatPlate(String(value)),
  date: formatThaiDate,
  date_war: formatThaiDate,
  date_or: dateFormatter((date) => dateText(date, 'DD-MM-YYYY')),
  datetime: dateFormatter((date) => dateText(addYears(date, BUDDHIST_ERA), 'DD-MM-YYYY HH:mm:ss')),
  birthday: toCommonEraBirthday,
  yes_no: (value) => (value === 'yes' ? 'มี' : 'ไม่มี'),
  pay_method: (value) => (value === 'success' ? 'จ่ายหักผลตอบแทน' : 'จ่ายยอดเต็ม'),
  bank: (value) => (value === 'qrcode' ? 'QR-Code' : String(value)),
  instalments: (value) => `${value} งวด`,
  return_str: (value) => returnStr(String(value)),
};

/** The text that is shown for a stored value. An empty value, 0 included, shows nothing. */
export function convertStrToFormat(value: unknown, format?: string): string {
  if (!value) return '';
  const write = format && Object.hasOwn(formats, format) ? formats[format] : String;
  return write(value);
}

/** An amount in thousands while it is typed. Its decimals stay as they are, or nobody could type or delete them. */
export function formatTypedMoney(text: string): string {
  const [whole, ...decimals] = text.split('.');
  return [convertStrToFormat(whole, 'money'), ...decimals].join('.');
}

/** A phone number to call. Those of offices have a digit less than mobile ones, and in Bangkok a shorter area code. */
export const phoneText = (tel: unknown): string =>
  convertStrToFormat(tel, 'phone_number').replace(/^(02(?=\d{7}$)|0[3-57]\d(?=\d{6}$))(\d{3})/, '$1-$2-');

/** An amount of money in thousands; "0" for none. */
export const moneyText = (amount: unknown) => convertStrToFormat(amount, 'money') || '0';

/** The same with its unit. */
export const bahtText = (amount: unknown) => `${moneyText(amount)} บาท`;

/** A share of 0.03 reads "3%". */
export const percentText = (share: number) => `${Number((share * 100).toFixed(2))}%`;
