import {rowsOf} from '@/constants/rows';
import type {JobFigures} from '@/core/records/policy';

/** The last rows of `arr_commission` and `arr_commission_non`. The commission card inserts a coupon row before them. */
export const commissionTail = rowsOf<JobFigures>([
  {ref: 'show_discount_ins', label: 'ส่วนลดนายหน้า', format: 'money'},
  {ref: 'show_ems_price', label: 'หักค่าส่ง', format: 'money'},
  {ref: 'distax', label: 'หัก ณ ที่จ่าย', format: 'money'},
  {ref: 'show_price_com_count', label: 'ค่าคอมสุทธิ', format: 'money'},
  {ref: 'comcheck', label: 'สถานะค่าคอม', format: 'status_com'},
]);

export const arr_commission = rowsOf<JobFigures>([
  {ref: 'show_com_ins', label: 'ค่าคอมประกันภัย', format: 'money'},
  {ref: 'show_com_prb', label: 'ค่าคอมพรบ', format: 'money'},
  {ref: 'com_plus_new', label: 'โบนัสสมาชิกใหม่ 2%', format: 'money'},
  {ref: 'com_cheer', label: 'ค่าเชียร์ขาย', format: 'money'},
  {ref: 'discom', label: 'หักค่าคอมผ่อน', format: 'money'},
  ...commissionTail,
]);

/** Rows for the commission in all lines of business except motor, transport and life insurance. */
export const arr_commission_non = rowsOf<JobFigures>([
  {ref: 'show_com_ins', label: 'ค่าคอมประกันภัย', format: 'money'},
  {ref: 'com_plus_new', label: 'โบนัสสมาชิกใหม่ 2%', format: 'money'},
  {ref: 'com_cheer', label: 'ค่าเชียร์ขาย', format: 'money'},
  ...commissionTail,
]);
