import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import {convertStrToFormat} from './formats';

// Functions that format the values of display rows. Don't simplify their conditions: 0, "0" and "" aren't equivalent.

/** Returns a copy of a row, with its `value` read from the record. */
export const withValue = (row: DisplayRow, record: OpenRecord): DisplayRow => ({...row, value: record[row.ref ?? '']});

/** Like `withValue`, but for amounts. Removes the emphasis (`valueStyle`) if the amount is missing or the number 0. */
export const withAmount = (row: DisplayRow, record: OpenRecord): DisplayRow =>
  record[row.ref ?? ''] ? withValue(row, record) : {...withValue(row, record), valueStyle: undefined};

/** Returns the text of a value that is rendered next to its label, or `null` if the row has to be omitted. */
export function rowValueOrDash({value, format, isEmpty}: DisplayRow): string | null {
  if (isEmpty && value !== undefined && Number(value) === 0) return null;
  return value || value === 0 ? convertStrToFormat(String(value), format) : '-';
}

/**
 * Returns the text of a value that is rendered below its label, in a layout with two columns. Returns `null` if the
 * cell has to be omitted.
 */
export function cellValueOrDash({value, format}: DisplayRow): string | null {
  if (!value) return '-';
  const text = Number.isNaN(Number(value)) ? String(value) : convertStrToFormat(String(value), format);
  return text === '0' ? null : text;
}
