import {softRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {PolicyFacts} from '@/core/records/policy';

// Rows for the search criteria above a non-motor price comparison. They include details such as the date of birth, so
// that agents notice if they are still looking at the previous customer's prices.

export const acc_home = rowsOf<PolicyFacts>([
  {ref: 'province', label: 'จังหวัด'},
  {ref: 'amphoe', label: 'เขต/อำเภอ'},
  {ref: 'district', label: 'แขวง/ตำบล'},
  {ref: 'waranty', label: 'ระยะเวลาคุ้มครอง'},
  {ref: 'material_type', label: 'ลักษณะสิ่งปลูกสร้าง'},
  {ref: 'type', label: 'ประเภท'},
]);

const birthday = {ref: 'birthdate', label: 'วันเกิด', format: 'date'} as const;

export const acc_health = rowsOf<PolicyFacts>([
  birthday,
  {ref: 'age', label: 'อายุ'},
  {ref: 'tunprakun', label: 'คุ้มครองสูงสุด', format: 'money'},
]);

export const acc_trans = rowsOf<PolicyFacts>([{ref: 'tunprakun', label: 'ทุนประกัน', format: 'money'}]);

export const acc_travel = rowsOf<PolicyFacts>([
  {ref: 'traveler_type', label: 'ประเภทผู้เดินทาง'},
  {ref: 'departure', label: 'ต้นทาง'},
  {ref: 'destination', label: 'ปลายทาง'},
  {ref: 'start_date', label: 'วันที่เดินทาง', format: 'date'},
  {ref: 'end_date', label: 'วันที่เดินทางกลับ', format: 'date'},
  {ref: 'duration', label: 'จำนวนวันที่เดินทาง'},
]);

export const acc_miscell = rowsOf<PolicyFacts>([{ref: 'type_insure', label: 'ประเภทประกัน'}]);

export const acc_pa = rowsOf<PolicyFacts>([
  birthday,
  {ref: 'personal', label: 'จำนวนผู้รับความคุ้มครอง'},
  {ref: 'med', label: 'ค่ารักษาพยาบาล', valueStyle: softRed},
  {ref: 'hap', label: 'ชดเชยรายวัน', valueStyle: softRed},
  {ref: 'funeral_fee', label: 'ค่าปลงศพ', valueStyle: softRed},
  {ref: 'carreer', label: 'อาชีพ', valueStyle: softRed},
]);
