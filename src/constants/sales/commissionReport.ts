/*
 * Defines the rows of the commission report: one list for unpaid commissions, one for paid ones
 * and one for the totals. The first two read the same `CommissionRow` and show the same key,
 * `show_price_com_count`, as the commission awaited or received. In each list, `id` counts from 0
 * in display order, so inserting a row means renumbering those after it.
 */
import {bigRed, boldBig, boldBigRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {CommissionRow, CommissionSummary} from '@/core/records/commission';

/** Rows for unpaid commissions in the commission report. */
export const form_nopaid = rowsOf<CommissionRow>([
  {id: 0, ref: 'name', label: 'ชื่อ-นามสกุล'},
  {id: 1, ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {id: 2, ref: 'weeknum', label: 'ประมาณการ Week ที่ได้รับ'},
  {id: 3, ref: 'next_count', label: 'รอยจ่ายปัจจุบัน', isEmpty: true},
  {id: 4, ref: 'pay_period', label: 'ประเภทการจ่าย', isEmpty: true},
  {id: 5, ref: 'show_price_com_count', label: 'ค่าคอมรอจ่าย', format: 'money', valueStyle: boldBigRed},
]);

/**
 * Shows the licence plate, which the unpaid list lacks, and leaves out the expected week and the
 * payment round.
 */
export const form_paid = rowsOf<CommissionRow>([
  {id: 0, ref: 'name', label: 'ชื่อ-นามสกุล'},
  {id: 1, ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {id: 2, ref: 'number_car', label: 'ทะเบียน', isEmpty: true},
  {id: 3, ref: 'pay_period', label: 'ประเภทการจ่าย', isEmpty: true},
  {id: 4, ref: 'show_price_com_count', label: 'ค่าคอมที่ได้รับ', format: 'money', valueStyle: boldBigRed},
]);

/** Totals at the top of the commission report. */
export const form_com_all = rowsOf<CommissionSummary>([
  {id: 0, ref: 'amount_com', label: 'ค่าคอมทั้งหมด', valueStyle: boldBig},
  {id: 1, ref: 'amount_paid', label: 'ค่าคอมที่ได้รับแล้ว', valueStyle: bigRed},
  {id: 2, ref: 'amount_nopaid', label: 'ค่าคอมที่ยังไม่ได้รับ', valueStyle: boldBig},
]);
