import {bigRed, boldCouponRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {EndorseReportRow, PolicyChaseRow} from '@/core/records/followup';
import type {FollowItem} from '@/core/records/job';
import type {Covers, SoldPolicy} from '@/core/records/policy';
import type {RewardHistoryReply} from '@/core/records/reward';

/** Rows for the motor cover of a price check or a renewal. */
export const arr_code_detail = rowsOf<Covers>([
  {ref: 'deduct', label: 'ค่าเสียหายส่วนแรก', format: 'money'},
  {ref: 'respon1', label: 'ความเสียหายต่อชีวิต-คน', format: 'money'},
  {ref: 'respon2', label: 'ความเสียหายต่อชีวิต-ครั้ง', format: 'money'},
  {ref: 'respon3', label: 'ความเสียหายต่อทรัพย์สิน', format: 'money'},
  {ref: 'respon4', label: 'รย.01 ก.ผู้ขับขี่ 1 คน', format: 'money'},
  {ref: 'respon5', label: 'รย.01 ข.ผู้โดยสาร 6 คน', format: 'money'},
  {ref: 'respon6', label: 'รย.02 ค่ารักษาพยาบาล', format: 'money'},
  {ref: 'respon7', label: 'รย.03 การประกันตัวผู้ขับขี่', format: 'money'},
]);

/** Rows shown above the files of a tracked job. */
export const arr_detail_follow = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกันภัย'},
  {ref: 't_repair', label: 'ประเภทประกัน'},
  {ref: 'date_warranty', label: 'วันที่เริ่มคุ้มครอง', format: 'date'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'amount_inc', label: 'เบี้ยประกัน', format: 'money', valueStyle: bigRed},
  {ref: 'prb_name', label: 'พรบ'},
]);

/** Rows shown above the files of an endorsement. */
export const arr_detail_endorse = rowsOf<EndorseReportRow>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'number_car', label: 'ทะเบียนรถ'},
  {ref: 'name', label: 'ชื่อ-สกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'status', label: 'สถานะ'},
]);

/** Rows shown above the reminders that were sent to the insurer of a policy. */
export const detail_follow_ins = rowsOf<PolicyChaseRow>([
  {ref: 'quo_num', label: 'เลขที่ใบเสนอราคา'},
  {ref: 'name', label: 'ชื่อ-นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
]);

/** Rows for the delivery address of prizes. */
export const address_reward = rowsOf<RewardHistoryReply>([
  {ref: 'address', label: 'ที่อยุ่'},
  {ref: 'district', label: 'แขวง/ตำบล'},
  {ref: 'city', label: 'เขต/อำเภอ'},
  {ref: 'province', label: 'จังหวัด'},
  {ref: 'postcode', label: 'รหัสไปรษณีย์'},
]);

/** Rows of a policy card on a member's profile screen. */
export const acc_my_ins = rowsOf<FollowItem>([
  {ref: 'amount_inc_prb', label: 'ราคาเบี้ย', format: 'money', unit: 'บาท', valueStyle: boldCouponRed},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money', unit: 'บาท', valueStyle: boldCouponRed},
  {ref: 'date_warranty', label: 'เริ่มคุ้มครอง', format: 'date', valueStyle: boldCouponRed},
  {ref: 'date_exp', label: 'สิ้นสุด', format: 'date', valueStyle: boldCouponRed},
]);
