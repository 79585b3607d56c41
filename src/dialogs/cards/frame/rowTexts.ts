import {convertStrToFormat} from '@/core/lib/text/formats';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';

/** A function that returns the text on the right of a card row. */
export type RowText = (row: DisplayRow, item: OpenRecord) => string;

/** Returns the record's value in the row's format; an empty string if the value is empty or the number 0. */
export const valueText: RowText = ({ref = '', format}, item) => convertStrToFormat(item[ref], format);

/** Returns a function that tells whether the item has a value for a row. 0 is treated as no value. */
export const hasValue = (item: OpenRecord) => (row: DisplayRow) => Number(valueText(row, item)) !== 0;

export const textWithUnit: RowText = (row, item) => valueText(row, item) + (row.unit ? ` ${row.unit}` : '');

export const textOrDash: RowText = (row, item) => valueText(row, item) || '-';

/** Returns the value with the suffix, separator and second value that the row defines, e.g. "35 ปี / ชาย". */
export const decoratedText: RowText = (row, item) =>
  [
    row.format ? valueText(row, item) : (item[row.ref ?? ''] ?? ''),
    row.subfix,
    row.decolator,
    row.ref_2 && item[row.ref_2],
  ]
    .filter((part, i) => i === 0 || part)
    .join(' ');

/** Returns an amount with its currency. A text without digits, such as "ask for the price", is returned unchanged. */
export const priceText = (amount: unknown) =>
  typeof amount === 'string' && /^\D+$/.test(amount) ? amount : `${convertStrToFormat(amount, 'money')} บาท`;

/** Whether there is an amount to show. A text such as "ask for the price" is also treated as an amount. */
export const hasAmount = (amount: unknown) => Number(amount ?? 0) !== 0;

/** Returns a car's model, year and variant; an empty string if one of them is missing. */
export const carText = (...parts: unknown[]) => (parts.every(Boolean) ? parts.join(' / ') : '');
