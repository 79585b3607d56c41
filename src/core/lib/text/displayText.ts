import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import {convertStrToFormat} from './formats';

// What the drawers show of a row. They treat 0, "0" and the empty text differently on purpose.

/** A row with what the record holds for it. */
export const withValue = (row: DisplayRow, record: OpenRecord): DisplayRow => ({...row, value: record[row.ref ?? '']});

/** The same for a list of amounts. A dash in place of one isn't emphasised. */
export const withAmount = (row: DisplayRow, record: OpenRecord): DisplayRow =>
  record[row.ref ?? ''] ? withValue(row, record) : {...withValue(row, record), valueStyle: undefined};

/** The value on one line with its caption; nothing when the row is to be left out. */
export function rowText({value, format, isEmpty}: DisplayRow): string | null {
  if (isEmpty && value !== undefined && Number(value) === 0) return null;
  return value || value === 0 ? convertStrToFormat(String(value), format) : '-';
}

/** The value under its caption in a sheet of two columns; nothing when the cell is to be left out. */
export function cellText({value, format}: DisplayRow): string | null {
  if (!value) return '-';
  const text = Number.isNaN(Number(value)) ? String(value) : convertStrToFormat(String(value), format);
  return text === '0' ? null : text;
}
