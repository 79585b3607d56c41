import {boldCouponRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {LifeCustomer} from '@/core/records/life';
import type {SoldPolicy} from '@/core/records/policy';
import type {PriceCheckAnswer} from '@/core/records/priceCheck';

/** Rows about the customer of a sale or a renewal. */
export const acc_profile = rowsOf<Pick<SoldPolicy, 'quo_num' | 'name'>>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
]);

/** Rows about the customer of a price check. */
export const acc_profile_code = rowsOf<Partial<PriceCheckAnswer>>([
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'number_car', label: 'เลขทะเบียน'},
]);

/** Rows about the customer of a motor job. */
export const acc_head_list = rowsOf<SoldPolicy>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'number_car', label: 'ทะเบียนรถ', format: 'idcar'},
  {ref: 'address', label: 'ที่อยู่หน้ากรมธรรม์'},
  {ref: 'addressnew', label: 'ที่อยู่จัดส่ง'},
]);

export const acc_head_list_non = rowsOf<SoldPolicy>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'address', label: 'ที่อยู่หน้ากรมธรรม์'},
  {ref: 'addressnew', label: 'ที่อยู่จัดส่ง'},
]);

/** The rows of `acc_head_list` without the addresses. */
export const acc_head_list_noadd = rowsOf<SoldPolicy>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'number_car', label: 'ทะเบียนรถ', format: 'idcar'},
]);

export const acc_head_list_noadd_non = rowsOf<SoldPolicy>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
]);

/** Rows about the customer of a non-motor quotation in the waiting list. */
export const acc_head_list_nonmotor = rowsOf<SoldPolicy>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
]);

export const acc_head_list_nonmotor_health = rowsOf<SoldPolicy>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'age', label: 'อายุ'},
]);

/** Rows about the insured person of a member's policy. */
export const card_customer_head = rowsOf<SoldPolicy>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'idcard', label: 'เลขบัตรประชาชน', format: 'id_card'},
  {ref: 'address', label: 'ที่อยู่'},
]);

/** Rows about the customer of a tracked job, as shown to members. */
export const heed_follow_member = rowsOf<SoldPolicy>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา', valueStyle: boldCouponRed},
  {ref: 'name', label: 'ชื่อ - นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'idcard', label: 'เลขบัตรประชาชน', format: 'id_card'},
]);

/** Rows about the customer of a life insurance sale. */
export const customer_life_detail = rowsOf<LifeCustomer>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'fullName', label: 'ชื่อ - นามสกุล'},
  {ref: 'assuredTel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
]);
