import {boldBig, boldBigRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {DisplayRow} from '@/core/types/tables';

/** Keys of the totals at the top of the sales report. */
export type SalesTotal = 'amount_total' | 'amount_self' | 'amount_team';
type Month = '1' | '2' | '3' | '4' | '5' | '6' | '7' | '8' | '9' | '10' | '11' | '12';

const total: DisplayRow<SalesTotal> = {
  id: 0,
  ref: 'amount_total',
  label: 'ยอดขายทั้งหมด',
  labelStyle: boldBig,
  valueStyle: boldBigRed,
};
const partText = {fontFamily: fontType.medium, fontSize: size.s20};
const partStyles = {labelStyle: partText, valueStyle: {...partText, color: color.gray_2}};

/** Totals at the top of the sales report. */
export const form_sales = rowsOf<Record<SalesTotal, unknown>>([
  total,
  {id: 1, ref: 'amount_self', label: 'ยอดตัวเอง', ...partStyles},
  {id: 2, ref: 'amount_team', label: 'ยอดทีม', ...partStyles},
]);

/** The total at the top of the sales report of tele-sales staff, who have no team. */
export const form_sales_kvx = rowsOf<Record<SalesTotal, unknown>>([total]);

export const sale_month = rowsOf<Record<Month, unknown>>([
  {ref: '1', label: 'มกราคม', format: 'money'},
  {ref: '2', label: 'กุมภาพันธ์', format: 'money'},
  {ref: '3', label: 'มีนาคม', format: 'money'},
  {ref: '4', label: 'เมษายน', format: 'money'},
  {ref: '5', label: 'พฤษภาคม', format: 'money'},
  {ref: '6', label: 'มิถุนายน', format: 'money'},
  {ref: '7', label: 'กรกฎาคม', format: 'money'},
  {ref: '8', label: 'สิงหาคม', format: 'money'},
  {ref: '9', label: 'กันยายน', format: 'money'},
  {ref: '10', label: 'ตุลาคม', format: 'money'},
  {ref: '11', label: 'พฤศจิกายน', format: 'money'},
  {ref: '12', label: 'ธันวาคม', format: 'money'},
]);
