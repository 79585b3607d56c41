// Numbers as people type and paste them.

/** Thai digits as 0 to 9; anything else stays. */
export const toArabicDigits = (text: string) =>
  text.replace(/[๐-๙]/g, (digit) => String(digit.charCodeAt(0) - '๐'.charCodeAt(0)));

/** A typed number without what only groups its signs. People also do so with blanks: 12 500, กข 1234. */
export const stripSeparators = (typed: string) => toArabicDigits(typed).replace(/[-,\s]/g, '');

/** The amount in a text with its unit, such as 12,500.- บาท or 500.00 บ. */
export const extractAmount = (text: string) =>
  /\d*(\.\d*[1-9]\d*)?/.exec(toArabicDigits(text).replace(/[^\d.]|\.(?!\d)/g, ''))?.[0] ?? '';

/** The digits of a typed number. The number row of a Thai keyboard types letters. */
export const extractDigits = (typed: string) => toArabicDigits(typed).replace(/\D/g, '');

/** The number of a passport: Latin letters and digits. */
export const extractPassportNumber = (typed: string) => toArabicDigits(typed).replace(/[^a-z\d]/gi, '');

/** The digits of a phone number, which is often copied with the code of the country: +66 81 234 5678. */
export const extractPhoneNumber = (typed: string) => extractDigits(typed).replace(/^660?(?=[1-9]\d{7,8}$)/, '0');
