import type {PaymentRecord} from '@/core/records/payment';

/** The number of the customer's ID card or passport. */
export const idNumber = ({idcard, id_passport, id_card_old}: PaymentRecord): string =>
  String(idcard || id_passport || id_card_old || '');

/** Only the numbers of passports have letters. */
export const isPassport = (number: unknown) => /[a-z]/i.test(String(number ?? ''));
