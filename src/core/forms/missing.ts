import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {convertFormatToStr, ID_DIGITS, PHONE_DIGITS, POSTCODE_DIGITS} from '@/core/lib/text/formats';
import type {FormField, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {flattenRows, isTextField} from './fields';
import {toList} from './given';
import {findOptions} from './pickedOption';

// What is missing in a form, and why. The buttons below flat forms and forms in sections ask here, and so do the marks
// of their fields.

type FieldRequirements = Pick<FormField, 'ref' | 'type' | 'format' | 'isRequire' | 'rule' | 'minLength' | 'maxLength'>;

export const isRequired = ({isRequire, rule}: Pick<FieldRequirements, 'isRequire' | 'rule'>) =>
  isRequire === true || rule?.require === true;

/** Whether nothing is said where something has to be. Elsewhere blanks are an answer. */
export const isBlankAnswer = (answer: unknown) =>
  isEmptyAnswer(answer) || (typeof answer === 'string' && answer.trim() === '');

const POSTCODE = /zipcode|postcode/;

/** How long a whole answer is. Nothing where it can be longer or shorter. */
function getExactLength({ref = '', format, minLength, maxLength}: FieldRequirements) {
  if (typeof minLength === 'number') return undefined;
  return Number(maxLength) || (format === 'phone_number' && PHONE_DIGITS) || (POSTCODE.test(ref) && POSTCODE_DIGITS);
}

/** Where the number of an ID card or a passport will do, 10 to 12 digits are an ID number that lacks some. */
const isIncompleteId = (text: string, {format, maxLength}: FieldRequirements) =>
  format === 'passport' && maxLength === ID_DIGITS && /^\d{10,12}$/.test(text);

function isCompleteAnswer(answer: unknown, field: FieldRequirements) {
  const text = convertFormatToStr(answer);
  const whole = getExactLength(field);
  return whole ? text.length === whole : text.length >= (field.minLength ?? 0) && !isIncompleteId(text, field);
}

/** Whether a required answer isn't there or, unless any length will do, isn't whole. */
export function isMissing(field: FieldRequirements, answer: unknown, anyLength = false) {
  if (!isRequired(field)) return false;
  // A "no" may be stored as false.
  if (answer === false) return field.type !== 'RADIO';
  if (isBlankAnswer(answer)) return field.minLength !== 0;
  return !anyLength && !isCompleteAnswer(answer, field);
}

/** What a place can be chosen from goes by the typed postcode. */
const needsPostcode = ({ref = '', type}: FormField, options?: readonly unknown[]) =>
  POSTCODE.test(ref) || (!isTextField({type}) && /province|amphoe|district/.test(ref) && !options?.length);

/** What a field is called, without its star and its digits. Of a long question the first words will do. */
const getShortLabel = ({label, placeholder}: FormField) =>
  (label || placeholder || '').replace(/(\s*\*|\s*\d+ หลัก)$/, '').replace(/^(.{40,}?) .{10,}$/, '$1 …');

/** Tells what to do about a missing answer. */
function missingAnswerMessage(field: FormField, answers: ValueMap, anyLength?: boolean): FlashMessage {
  const {type, format, hint} = field;
  const name = getShortLabel(field);
  const createWarning = (header: string): FlashMessage => {
    const desc = header.includes(name) ? hint : name;
    return {type: 'warn', header, ...(desc && {desc})};
  };
  if (needsPostcode(field, findOptions(field, answers))) return createWarning('กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน');
  const length = !anyLength && getExactLength(field);
  if (length) return createWarning(`กรอก${format === 'phone_number' ? 'เบอร์โทร' : name} ${length} หลัก`);
  if (type === 'FILE') return createWarning('กรุณาแนบเอกสาร');
  return createWarning(isTextField(field) ? 'กรุณากรอกข้อมูล' : 'กรุณาเลือก');
}

/** A missing answer. */
export interface Missing {
  /** The entry of the form that asks for it: its field, or the row of that. */
  entry: FormField;
  /** For the user. */
  why: FlashMessage;
}

/** The first answer that a form lacks by a rule of the screen's own. */
export function findMissingWhere(
  form: readonly FormField[],
  answers: ValueMap,
  isLacking: (field: FormField) => unknown,
  anyLength?: boolean,
): Missing | undefined {
  for (const entry of toList(form)) {
    const field = flattenRows([entry]).find(isLacking);
    if (field) return {entry, why: missingAnswerMessage(field, answers, anyLength)};
  }
  return undefined;
}

/** The first answer that a form still lacks. */
export const findMissingAnswer = (form: readonly FormField[], answers: ValueMap, anyLength?: boolean) =>
  findMissingWhere(form, answers, (field) => isMissing(field, answers[field.ref ?? ''], anyLength), anyLength);

/** The same where the screen knows which answers it needs, not the fields. */
export const findMissingKey = (needed: readonly string[], form: readonly FormField[], answers: ValueMap) =>
  findMissingWhere(form, answers, ({ref = ''}) => needed.includes(ref) && isBlankAnswer(answers[ref]), true);
