// Functions that clean numbers which users type or paste. All of them also convert Thai digits to Arabic digits.

/** Converts Thai digits to Arabic digits, and leaves all other characters unchanged. */
export const toArabicDigits = (text: string) =>
  text.replace(/[๐-๙]/g, (digit) => String(digit.charCodeAt(0) - '๐'.charCodeAt(0)));

/**
 * Removes the separators from a typed number or licence plate: dashes, commas and spaces, as in "12 500" or "กข 1234".
 */
export const stripSeparators = (typed: string) => toArabicDigits(typed).replace(/[-,\s]/g, '');

/**
 * Extracts the amount from a text that may contain its unit, such as "12,500.- บาท" or "500.00 บ.". Decimals are
 * dropped if all of them are 0.
 */
export const extractAmount = (text: string) =>
  /\d*(\.\d*[1-9]\d*)?/.exec(toArabicDigits(text).replace(/[^\d.]|\.(?!\d)/g, ''))?.[0] ?? '';

/**
 * Extracts the digits from a typed number. Users may add letters by mistake, as the number row of a Thai keyboard also
 * types letters.
 */
export const extractDigits = (typed: string) => toArabicDigits(typed).replace(/\D/g, '');

/** Extracts the Latin letters and the digits from a typed passport number. */
export const extractPassportNumber = (typed: string) => toArabicDigits(typed).replace(/[^a-z\d]/gi, '');

/**
 * Extracts the digits from a phone number, and replaces the country code: "+66 81 234 5678" becomes "0812345678".
 * Numbers are often copied with their country code.
 */
export const extractPhoneNumber = (typed: string) => extractDigits(typed).replace(/^660?(?=[1-9]\d{7,8}$)/, '0');
