import type {HolderAnswers} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';

type KnownNumbers = Pick<PaymentRecord, 'idcard' | 'id_passport' | 'id_card_old'>;

/** Returns the number of the customer's ID card or passport, or an empty string if it is unknown. */
export const idNumber = ({idcard, id_passport, id_card_old}: KnownNumbers): string =>
  String(idcard || id_passport || id_card_old || '');

/** Whether a number is a passport number: it contains letters, or has 9 digits instead of the 13 of an ID card. */
export const isPassport = (number: string) => /[a-z]|^\d{9}$/i.test(number);

/** Whether a first name is in Latin letters, as in a passport. */
export const isLatin = (name: unknown) => /^[^ก-๙]*[a-z]/i.test(String(name ?? ''));

/**
 * Whether the ID number field also accepts a passport number. It does if the name is in Latin letters, or if the
 * current number is that of a passport. 9 typed digits aren't enough, as they may be the start of an ID card number.
 */
export function shouldAcceptPassport(record: KnownNumbers, {name, id_card}: HolderAnswers): boolean {
  if (isLatin(name)) return true;
  const knownNumber = idNumber(record);
  return !id_card || id_card === knownNumber ? isPassport(knownNumber) : /[a-z]/i.test(id_card);
}
