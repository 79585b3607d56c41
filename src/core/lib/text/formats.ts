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

/** Removes the dashes and commas from a formatted value. */
export const convertFormatToStr = (value: unknown): string => (value ? String(value).replace(/[-,]/g, '') : '');

/** Converts an answer to a string. A date becomes "YYYY-MM-DD", and a missing answer an empty string. */
export const answerText = (value: unknown): string => {
  if (value instanceof Date) return dateText(value);
  return value ? String(value) : '';
};

/** Fields whose answers `textCheckFormat` returns unchanged, as dashes and commas can be significant in them. */
const keptAsTyped = new Set([
  'chanel_trans',
  'date_warranty',
  'source_other_income',
  'other_income',
  'id_expire_date',
  'remark_send',
  'detail',
]);

/**
 * Fields of an address, such as "occupation_soi", "road_new" or "p_house_no2". Dashes are significant in them: 99/1-2
 * and 99/12 are different houses.
 */
const addressRefs = /(^|_)(address|house_no|house_number|room_no|floor_no|moo|moo_no|mooban|soi|road)(_new|_?\d+)?$/;

/** Fields for e-mail addresses, engine numbers and chassis numbers. Spaces that users type or paste are removed. */
const spacelessRefs = /email|^(id_motor[12]|machine_no|(tractor_)?tank_no)$/;

/** Fields for postcodes, bank account numbers and driving licence numbers. Only the digits are stored. */
const digitsOnlyRefs = /zipcode|postcode|numbookbank|driverLicense/;

/** Whether a field stores only digits because of its `ref`. Doesn't check the field's format. */
export const storesOnlyDigits = (ref: string) => digitsOnlyRefs.test(ref);

/** Extracts the amount from a typed income. A range such as 15,000-20,000 stays as typed, as no calculation uses it. */
const cleanIncome = (typed: string) => (/[\d๐-๙]\s*-\s*([\d๐-๙]|$)/.test(typed) ? typed : extractAmount(typed));

/** Functions that clean a typed number, keyed by the format of its field. */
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

/** Returns the function that cleans what the user types into a field, or `undefined` if the field accepts any text. */
function findCleaner(ref: string, {format = '', type, inputProp}: TypedField) {
  if (spacelessRefs.test(ref)) return (typed: string) => typed.replace(/\s/g, '');
  if (ref === 'salary') return cleanIncome;
  if (cleanersByFormat.has(format)) return cleanersByFormat.get(format);
  if (type?.toUpperCase() === 'NUMERIC') return extractAmount;
  if (storesOnlyDigits(ref)) return extractDigits;
  if (type === '') return stripSeparators;
  // Keeps dashes and words, as the text may contain a range or a unit: 5-10 ปี.
  const withWords = (typed: string) => toArabicDigits(typed).replaceAll(',', '');
  return numberKeyboards.includes(inputProp?.keyboardType) ? withWords : undefined;
}

/** Returns a typed value as the app stores it, for example an amount without thousands separators. */
export function textCheckFormat<T>(ref: string, value: T, field: TypedField = {}): T | string {
  if (keptAsTyped.has(ref) || addressRefs.test(ref)) return value;
  const text = value ? String(value) : '';
  return findCleaner(ref, field)?.(text) ?? text;
}

// Numbers of digits in Thai mobile phone numbers, ID card numbers and postcodes.
export const PHONE_DIGITS = 10;
export const ID_DIGITS = 13;
export const POSTCODE_DIGITS = 5;

/** Formats a number with two decimals. Returns an empty string for 0 and for invalid numbers. */
export const to2Digit = (value: number | string = ''): string => (Number(value) ? Number(value).toFixed(2) : '');

/**
 * Parses the number in a text, and ignores all characters except digits and the decimal point. The result is negative
 * if the text starts with a minus sign.
 */
function parseNumber(text: string): number {
  const amount = Number.parseFloat(extractAmount(text)) || 0;
  return /^\s*-/.test(text) ? -amount : amount;
}

/** Whether a text contains a range of two amounts, such as an income of 15,000-20,000. */
export const isRange = (text: string) => /[\d๐-๙]\s*-\s*[\d๐-๙]/.test(text);

function formatMoney(value: unknown, keepsZeros = false): string {
  if (typeof value === 'string' && isRange(value)) return value;
  const amount = typeof value === 'number' ? value : parseNumber(String(value));
  // Appending "e2" to the string multiplies by 100 without a floating-point error: 1.005 is rounded to 1.01, not to 1.
  const rounded = Math.round(Number(`${Math.abs(amount)}e2`) || 0) / 100;
  const [whole, decimals] = rounded.toFixed(2).split('.');
  const sign = amount < 0 && rounded > 0 ? '-' : '';
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return sign + grouped + (decimals === '00' && !keepsZeros ? '' : `.${decimals}`);
}

/** Formats a licence plate with a dash between its letters and its number: "1กข1234" becomes "1กข-1234". */
function formatPlate(value: string): string {
  const text = value.replaceAll('-', '');
  const letter = text.search(/[A-Za-zก-ฮ]/);
  const digit = letter < 0 ? -1 : text.slice(letter).search(/\d/);
  return digit < 0 ? text : `${text.slice(0, letter + digit)}-${text.slice(letter + digit)}`;
}

const dateFormatter = (formatter: (date: Date) => string) => (value: unknown) => {
  const date = toDate(value);
  return date ? formatter(date) : String(value);
};

const formatThaiDate = dateFormatter((date) => `${dateText(date, 'DD-MM')}-${date.getFullYear() + BUDDHIST_ERA}`);

/**
 * Converts the year of a birthday from the Buddhist to the common era. Replaces the year in the string instead of
 * parsing the date, as 29 February may not exist in the unconverted year.
 */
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

/** Formats a stored value for display. Returns an empty string for a missing value and for the number 0. */
export function convertStrToFormat(value: unknown, format?: string): string {
  if (!value) return '';
  const formatter = format && Object.hasOwn(formats, format) ? formats[format] : String;
  return formatter(value);
}

/**
 * Adds thousands separators to an amount that the user is typing. The decimals stay as typed, because formatting them
 * would keep the user from typing or deleting them.
 */
export function formatTypedMoney(text: string): string {
  const [whole, ...decimals] = text.split('.');
  return [convertStrToFormat(whole, 'money'), ...decimals].join('.');
}

/**
 * Formats a phone number for display: 081-234-5678 for a mobile phone, 02-123-4567 for a landline in Bangkok, and
 * 038-123-456 for other landlines.
 */
export const phoneText = (tel: unknown): string =>
  convertStrToFormat(tel, 'phone_number').replace(/^(02(?=\d{7}$)|0[3-57]\d(?=\d{6}$))(\d{3})/, '$1-$2-');

/** Formats an amount with thousands separators. Returns "0" for a missing amount. */
export const moneyText = (amount: unknown) => convertStrToFormat(amount, 'money') || '0';

/** Formats an amount like `moneyText`, followed by the currency. */
export const bahtText = (amount: unknown) => `${moneyText(amount)} บาท`;

/** Formats a share as a percentage: 0.03 becomes "3%". */
export const fractionToPercentText = (share: number) => `${Number((share * 100).toFixed(2))}%`;
