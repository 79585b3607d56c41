import type {PaymentRecord} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';

type KnownNumbers = Pick<PaymentRecord, 'idcard' | 'id_passport' | 'id_card_old'>;

/** The number of the customer's ID card or passport. */
export const idNumber = ({idcard, id_passport, id_card_old}: KnownNumbers): string =>
  String(idcard || id_passport || id_card_old || '');

/** That of a passport has letters, or 9 digits where an ID card has 13. */
export const isPassport = (number: string) => /[a-z]|^\d{9}$/i.test(number);

/** Whether a first name is written as in a passport. */
export const isLatin = (name: unknown) => /^[^ก-๙]*[a-z]/i.test(String(name ?? ''));

/**
 * Whether a form takes the number of a passport, too. It does so of foreigners, whatever is known or typed: the known
 * number may be somebody else's. Whoever empties a passport's number can type another. On the way to the 13 digits of an
 * ID card there are 9, too.
 */
export function shouldAcceptPassport(record: KnownNumbers, {name, id_card}: ValueMap): boolean {
  if (isLatin(name)) return true;
  const known = idNumber(record);
  return !id_card || id_card === known ? isPassport(known) : /[a-z]/i.test(String(id_card));
}
