import {bold, boldSoftRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {EndorseReportRow, PolicyChaseRow} from '@/core/records/followup';
import type {PriceCheckRequest} from '@/core/records/priceCheck';
import type {RenewalItem} from '@/core/records/renewal';

/** Rows of a card in the list of price checks. */
export const form_code = rowsOf<PriceCheckRequest>([
  {id: 0, ref: 'company', label: 'บริษัทประกันภัย'},
  {id: 1, ref: 'number_car', label: 'เลขทะเบียน', valueStyle: bold},
  {id: 2, ref: 'datekey', label: 'วันที่', format: 'date'},
  {id: 3, ref: 'status', label: 'สถานะ'},
]);

/** Rows for motor policies in the renewal list. */
export const form_renewal = rowsOf<RenewalItem>([
  {id: 1, ref: 'idcar', label: 'เลขทะเบียน', valueStyle: bold},
  {id: 2, ref: 'name', label: 'ชื่อ-นามสกุล'},
  {id: 4, ref: 'date_diff', label: 'ครบกำหนด'},
]);

/** Additional rows of an expanded item in the renewal list. */
export const form_renewal_2 = rowsOf<RenewalItem>([
  {id: 3, ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number', isEmpty: true},
  {id: 7, ref: 'amount_inc_prb', label: 'เบี้ยปีต่อ', format: 'money', unit: 'บาท', valueStyle: boldSoftRed},
]);

/** Rows for non-motor policies in the renewal list. */
export const form_renewal_nonmotor = rowsOf<RenewalItem>([
  {id: 0, ref: 'type_insure', label: 'ประเภทประกัน'},
  {id: 2, ref: 'name', label: 'ชื่อ-นามสกุล'},
  {id: 4, ref: 'date_diff', label: 'หมดอายุวันที่'},
]);

export const form_renewal_nonmotor_2 = form_renewal_2;

/** Rows of a job whose insurer can be reminded to send the policy. */
export const form_follow_insurance = rowsOf<PolicyChaseRow>([
  {id: 0, ref: 'number_car', label: 'เลขทะเบียน', valueStyle: bold},
  {id: 1, ref: 'name', label: 'ชื่อ-นามสกุล'},
  {id: 2, ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {id: 3, ref: 'count_ins_com', label: 'จำนวนครั้งที่ตาม'},
]);

/** Rows of a card in the endorsement report. */
export const form_follow_endorse = rowsOf<EndorseReportRow>([
  {id: 0, ref: 'number_car', label: 'เลขทะเบียน', valueStyle: bold},
  {id: 1, ref: 'name', label: 'ชื่อ-นามสกุล'},
  {id: 2, ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {id: 3, ref: 'status', label: 'สถานะ'},
]);
