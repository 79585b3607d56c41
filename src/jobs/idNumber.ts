import type {PaymentRecord} from '@/core/records/payment';

/** The number of the customer's ID card or passport. */
export const idNumber = ({idcard, id_passport, id_card_old}: PaymentRecord): string =>
  String(idcard || id_passport || id_card_old || '');

/** That of a passport has letters, or 9 digits where an ID card has 13. */
export const isPassport = (number: string) => /[a-z]|^\d{9}$/i.test(number);

/**
 * Whether a form asks for the number of a passport. Whoever empties one can type another. On the way to the 13 digits of
 * an ID card there are 9, too.
 */
export function asksPassport(record: PaymentRecord, typed: unknown): boolean {
  const known = idNumber(record);
  return !typed || typed === known ? isPassport(known) : /[a-z]/i.test(String(typed));
}
