import {boldCouponRed} from '@/constants/emphasis';
import {rows} from '@/constants/rows';

/** The customer of a plan that is being paid for or turned into a job. */
export const acc_profile = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
]);

/** The card of a price-check code. */
export const acc_profile_code = rows([
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'number_car', label: 'เลขทะเบียน'},
]);

/** The customer of a motor job. */
export const acc_head_list = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'number_car', label: 'ทะเบียนรถ', format: 'idcar'},
  {ref: 'address', label: 'ที่อยู่หน้ากรมธรรม์'},
  {ref: 'addressnew', label: 'ที่อยู่จัดส่ง'},
]);

export const acc_head_list_non = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'address', label: 'ที่อยู่หน้ากรมธรรม์'},
  {ref: 'addressnew', label: 'ที่อยู่จัดส่ง'},
]);

/** The same cards without addresses. */
export const acc_head_list_noadd = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'number_car', label: 'ทะเบียนรถ', format: 'idcar'},
]);

export const acc_head_list_noadd_non = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
]);

/** The customer of a waiting non-motor quotation. */
export const acc_head_list_nonmotor = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
]);

export const acc_head_list_nonmotor_health = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'age', label: 'อายุ'},
]);

/** The insured of a member's policy. */
export const card_customer_head = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'idcard', label: 'เลขบัตรประชาชน', format: 'id_card'},
  {ref: 'address', label: 'ที่อยู่'},
]);

/** The member's follow card. */
export const heed_follow_member = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา', valueStyle: boldCouponRed},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'idcard', label: 'เลขบัตรประชาชน', format: 'id_card'},
]);

/** The customer of a life payment, application or job. */
export const customer_life_detail = rows([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'fullName', label: 'ชื่อ - นามสกุล'},
  {ref: 'assuredTel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
]);
