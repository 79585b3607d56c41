import {convertStrToFormat} from '@/core/lib/text/formats';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';

/** What stands at the right end of a card's row. */
export type RowText = (row: DisplayRow, item: OpenRecord) => string;

/** The value in the row's format; nothing for an empty value or zero. */
export const valueText: RowText = ({ref = '', format}, item) => convertStrToFormat(item[ref], format);

/** Whether a row has anything to tell. An empty text reads as zero, too. */
export const hasValue = (item: OpenRecord) => (row: DisplayRow) => Number(valueText(row, item)) !== 0;

export const textWithUnit: RowText = (row, item) => valueText(row, item) + (row.unit ? ` ${row.unit}` : '');

export const textOrDash: RowText = (row, item) => valueText(row, item) || '-';

/** The value with what the row adds: "35 ปี / ชาย". */
export const decoratedText: RowText = (row, item) =>
  [
    row.format ? valueText(row, item) : (item[row.ref ?? ''] ?? ''),
    row.subfix,
    row.decolator,
    row.ref_2 && item[row.ref_2],
  ]
    .filter((part, i) => i === 0 || part)
    .join(' ');

/**
 * An amount of a record with its currency, where the card says so even without an amount. That a price has to be asked
 * for is told in words.
 */
export const priceText = (amount: unknown) =>
  typeof amount === 'string' && /^\D+$/.test(amount) ? amount : `${convertStrToFormat(amount, 'money')} บาท`;

/** Whether there is one to tell. It may come as "0.00", or as words. */
export const hasPrice = (amount: unknown) => Number(amount ?? 0) !== 0;

/** A car's model, year and variant; nothing when one of them is missing. */
export const carText = (...parts: unknown[]) => (parts.every(Boolean) ? parts.join(' / ') : '');
