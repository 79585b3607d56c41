import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {convertFormatToStr, ID_DIGITS, PHONE_DIGITS, POSTCODE_DIGITS} from '@/core/lib/text/formats';
import type {FormField, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {flattenRows, isTextField} from './fields';
import {toList} from './given';
import {findOptions} from './pickedOption';

// Functions that find missing answers in a form, and create the messages about them.

type FieldRequirements = Pick<FormField, 'ref' | 'type' | 'format' | 'isRequire' | 'rule' | 'minLength' | 'maxLength'>;

export const isRequired = ({isRequire, rule}: Pick<FieldRequirements, 'isRequire' | 'rule'>) =>
  isRequire === true || rule?.require === true;

/** Whether an answer is missing. Unlike `isEmptyAnswer`, also treats whitespace as missing. */
export const isBlankAnswer = (answer: unknown) =>
  isEmptyAnswer(answer) || (typeof answer === 'string' && answer.trim() === '');

const POSTCODE = /zipcode|postcode/;

/** Returns the number of characters that an answer must have, or a falsy value if its length can vary. */
function getExactLength({ref = '', format, minLength, maxLength, rule}: FieldRequirements) {
  if (typeof minLength === 'number') return undefined;
  return (
    Number(maxLength) ||
    // For most fields, `rule.length` is only the maximum. ID card numbers and tax numbers always have this length.
    (format === 'id_card' && Number(rule?.length)) ||
    (format === 'phone_number' && PHONE_DIGITS) ||
    (POSTCODE.test(ref) && POSTCODE_DIGITS)
  );
}

/** Whether a text is an incomplete ID card number (10 to 12 digits), in a field that also accepts passport numbers. */
const isIncompleteId = (text: string, {format, maxLength}: FieldRequirements) =>
  format === 'passport' && maxLength === ID_DIGITS && /^\d{10,12}$/.test(text);

function isCompleteAnswer(answer: unknown, field: FieldRequirements) {
  const text = convertFormatToStr(answer);
  const exactLength = getExactLength(field);
  return exactLength
    ? text.length === exactLength
    : text.length >= (field.minLength ?? 0) && !isIncompleteId(text, field);
}

/**
 * Whether a required answer is missing or incomplete. With `anyLength`, incomplete answers are accepted. If `minLength`
 * is 0, the answer may be missing.
 */
export function isMissingOrIncomplete(field: FieldRequirements, answer: unknown, anyLength = false) {
  if (!isRequired(field)) return false;
  // `false` is a missing answer, except for radio buttons, where it can mean "no".
  if (answer === false) return field.type !== 'RADIO';
  if (isBlankAnswer(answer)) return field.minLength !== 0;
  return !anyLength && !isCompleteAnswer(answer, field);
}

/**
 * Whether the message about a missing answer should ask for the postcode: for the postcode field itself, and for a
 * province or district field without options, as these usually depend on the postcode.
 */
const needsPostcode = ({ref = '', type}: FormField, options?: readonly unknown[]) =>
  POSTCODE.test(ref) || (!isTextField({type}) && /province|amphoe|district/.test(ref) && !options?.length);

/** Returns a field's label without endings such as "*" and "13 หลัก" (13 digits). Truncates long labels. */
const getShortLabel = ({label, placeholder}: FormField) =>
  (label || placeholder || '').replace(/(\s*\*|\s*\d+ หลัก)$/, '').replace(/^(.{40,}?) .{10,}$/, '$1 …');

/** Returns the message that asks the user for a missing answer. */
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

/** A missing answer in a form. */
export interface Missing {
  /** The field whose answer is missing, or the row that contains the field. */
  entry: FormField;
  /** The message for the user. */
  why: FlashMessage;
}

/** Returns the first field whose answer is missing according to `isAnswerMissing`, and the message for the user. */
export function findMissingFieldAndMessage(
  form: readonly FormField[],
  answers: ValueMap,
  isAnswerMissing: (field: FormField) => unknown,
  anyLength?: boolean,
): Missing | undefined {
  for (const entry of toList(form)) {
    const field = flattenRows([entry]).find(isAnswerMissing);
    if (field) return {entry, why: missingAnswerMessage(field, answers, anyLength)};
  }
  return undefined;
}

/** Returns the first required answer of a form that is missing or incomplete. */
export const findMissingAnswer = (form: readonly FormField[], answers: ValueMap, anyLength?: boolean) =>
  findMissingFieldAndMessage(
    form,
    answers,
    (field) => isMissingOrIncomplete(field, answers[field.ref ?? ''], anyLength),
    anyLength,
  );

/** Returns the first missing answer to a field whose `ref` is in `refs`, even if the field isn't required. */
export const findMissingByKeys = (refs: readonly string[], form: readonly FormField[], answers: ValueMap) =>
  findMissingFieldAndMessage(form, answers, ({ref = ''}) => refs.includes(ref) && isBlankAnswer(answers[ref]), true);
