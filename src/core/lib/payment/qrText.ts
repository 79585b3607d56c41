import type {QrRow} from '@/constants/payment/qrRows';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {ThaiQrRecord} from '@/core/records/payment';

/** Returns the formatted amount of a row, or the number 0 if `flag` is falsy. */
export const zeroEdit = (flag: unknown, {value}: QrRow, record: Partial<ThaiQrRecord>): string | 0 =>
  flag ? convertStrToFormat(record[value], 'money') : 0;

/** Returns the text of a row with a payment detail, such as "1,500 บาท" or "งวดที่ 2 / 6". */
export function getDetailRender(row: QrRow, record: Partial<ThaiQrRecord>): string {
  const {prefix, unit, decorator, subvalue, format} = row;
  const value = record[row.value];
  const parts = [
    prefix,
    unit ? zeroEdit(value, row, record) : convertStrToFormat(value, format) || '-',
    decorator,
    subvalue && (record[subvalue] || '-'),
    unit,
  ];
  return parts.filter((part) => part || part === 0).join(' ');
}
