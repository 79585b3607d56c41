import {frozen} from '@/core/frozen';
import type {PaymentRecord, ThaiQrRecord} from '@/core/records/payment';
import type {DisplayRow} from '@/core/types/tables';

/** A row with a payment detail, e.g. below a Thai QR code. `value` is the detail's key in the payment record. */
export interface QrRow extends DisplayRow {
  value: keyof ThaiQrRecord;
  subvalue?: keyof ThaiQrRecord;
}

const qrRows = (list: readonly QrRow[]) => frozen(list);

/** Rows for the payment of a motor premium. */
export const QR_CAR = qrRows([
  {value: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {value: 'idcar', label: 'เลขทะเบียน'},
  {value: 'amount_inc', label: 'ราคาเบี้ย', unit: 'บาท'},
  {value: 'priceprb', label: 'ราคา พรบ.', unit: 'บาท'},
  {value: 'discount_government', label: 'ส่วนลด กบข.', unit: 'บาท'},
  {value: 'discount', label: 'ส่วนลด', unit: 'บาท'},
  {value: 'discount_special', label: 'ส่วนลดพิเศษ', unit: 'บาท'},
]);

export const QR_NON = qrRows([
  {value: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {value: 'name', label: 'ชื่อ-นามสกุล'},
  {value: 'amount_inc', label: 'ราคาเบี้ย', unit: 'บาท'},
  {value: 'discount', label: 'ส่วนลด', unit: 'บาท'},
]);

/** Rows for an instalment of a motor premium. */
export const QR_IN_CAR = qrRows([
  {value: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {value: 'idcar', label: 'เลขทะเบียน'},
  {value: 'index', label: 'รอบการผ่อน', prefix: 'งวดที่', decorator: '/', subvalue: 'numpay'},
]);

export const QR_IN_NON = qrRows([
  {value: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {value: 'name', label: 'ชื่อ-นามสกุล'},
  {value: 'index', label: 'รอบการผ่อน', prefix: 'งวดที่', decorator: '/', subvalue: 'numpay'},
]);

/** The licence plate and the usage code. Only motor insurance has them. */
type CarCodes = Pick<PaymentRecord, 'idcar' | 'no_car'>;

const memberDiscount: QrRow = {value: 'com_sum', label: 'ส่วนลด', unit: 'บาท'};

/**
 * Returns the rows for a payment. Members see other discounts than agents:
 * - motor insurance: their member discount, and the discounts that agents see
 * - life insurance: none
 * - other lines of business: only their member discount
 */
export function paymentQrRows({idcar, no_car}: CarCodes, isMember: boolean, flow?: string): readonly QrRow[] {
  const table = idcar || no_car ? QR_CAR : QR_NON;
  if (!isMember) return table;
  if (table === QR_CAR) return [...table.slice(0, 4), memberDiscount, ...table.slice(4)];
  return [...table.slice(0, 3), ...(flow === 'LIFE' ? [] : [memberDiscount])];
}

export const instalmentQrRows = ({idcar}: CarCodes): readonly QrRow[] => (idcar ? QR_IN_CAR : QR_IN_NON);

/**
 * Returns the rows for paying an instalment by bank transfer. In life contracts, the instalment number has a different
 * label.
 */
export const instalmentTransferRows = (record: CarCodes, isLife: boolean): readonly QrRow[] =>
  instalmentQrRows(record).map((row) => (isLife && row.value === 'index' ? {...row, label: 'รอบงวด'} : row));
