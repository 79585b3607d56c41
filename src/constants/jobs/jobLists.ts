import {bold, boldRed, egg} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {InstallmentListItem} from '@/core/records/installment';
import type {FollowCovidItem, FollowItem} from '@/core/records/job';
import type {WaitItem} from '@/core/records/quotation';

/** Rows for motor and group insurance jobs in the tracking list and the customer history. */
export const form_follow = rowsOf<FollowItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'number_car', label: 'เลขทะเบียน', valueStyle: bold},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'status', label: 'สถานะ'},
  {ref: 'event', label: 'สถานะงาน'},
]);

/** Rows for motor and group insurance jobs in a member's policy list. */
export const form_follow_member = rowsOf<FollowItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'number_car', label: 'เลขทะเบียน', valueStyle: bold},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
]);

/** Rows for life insurance jobs and most non-motor jobs in the tracking list and the customer history. */
export const form_follow_non = rowsOf<FollowItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'status', label: 'สถานะ'},
  {ref: 'event', label: 'สถานะงาน'},
]);

export const form_follow_non_member = rowsOf<FollowItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'idcard', label: 'เลขบัตรประชาชน', format: 'id_card'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
]);

/** Rows for transport jobs in the tracking list and the customer history. */
export const form_follow_non_trans = rowsOf<FollowItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'number_car_trans', label: 'เลขทะเบียน', valueStyle: bold},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'status', label: 'สถานะ'},
  {ref: 'event', label: 'สถานะงาน'},
]);

export const form_follow_non_trans_member = rowsOf<FollowItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'number_car_trans', label: 'เลขทะเบียน', valueStyle: bold},
  {ref: 'idcard', label: 'เลขบัตรประชาชน', format: 'id_card'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
]);

export const form_follow_covid = rowsOf<FollowCovidItem>([
  {ref: 'nameplan', label: 'ชื่อ-นามสกุล'},
  {ref: 'company', label: 'บริษัทประกัน', valueStyle: bold},
  {ref: 'name_product', label: 'แผนประกัน', valueStyle: bold},
  {ref: 'beanet_price', label: 'ราคาเบี้ย', format: 'money'},
  {ref: 'com_tax', label: 'ค่าคอม', format: 'money'},
  {ref: 'status_com', label: 'สถานะคอม'},
]);

/** Rows for motor and group insurance quotations in the waiting list. */
export const form_wait = rowsOf<WaitItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'number_car', label: 'เลขทะเบียน', valueStyle: bold},
  {ref: 'status', label: 'สถานะ'},
  {ref: 'type_status', label: 'ประเภท', format: 'return_str', valueStyle: egg},
  {ref: 'datestart', label: 'วันที่ออกใบเสนอราคา', format: 'date'},
]);

/** Rows for quotations in the waiting list that are neither motor nor group insurance. */
export const form_wait_non = rowsOf<WaitItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'status', label: 'สถานะ'},
  {ref: 'type_status', label: 'ประเภท', format: 'return_str', valueStyle: egg},
  {ref: 'datestart', label: 'วันที่ออกใบเสนอราคา', format: 'date'},
]);

/** Rows for motor insurance in the lists of instalment contracts. */
export const form_installment = rowsOf<InstallmentListItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'number_car', label: 'เลขทะเบียน', valueStyle: bold},
  {ref: 'numandcurrent', label: 'จำนวนงวดผ่อน'},
  {ref: 'next_date', label: 'วันที่ชำระงวดถัดไป', format: 'date'},
  {ref: 'count_day', label: 'เกินกำหนด', unit: 'วัน', isEmpty: true, valueStyle: boldRed},
  {ref: 'cancel_date', label: 'วันที่ยกเลิก', format: 'date', isEmpty: true, valueStyle: boldRed},
  {ref: 'status_detail', label: 'ข้อความยกเลิก', isEmpty: true},
]);

export const form_installment_non_motor = rowsOf<InstallmentListItem>([
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทร', valueStyle: bold},
  {ref: 'numandcurrent', label: 'จำนวนงวดผ่อน'},
  {ref: 'next_date', label: 'วันที่ชำระงวดถัดไป', format: 'date'},
]);

/** Returns the rows for a contract in the instalment lists. `kind` is the contract's `flow`. */
export const getInstallmentform = (kind?: string) => (kind === 'CAR' ? form_installment : form_installment_non_motor);
