import {rowsOf} from '@/constants/rows';
import type {SavedPlan} from '@/core/records/quotation';

// Rows for the cards on which the user selects a plan of a saved quotation. They differ between lines of business.

export const card_select = rowsOf<SavedPlan>([
  {ref: 'type', label: 'ประเภทประกัน'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'amount_inc', label: 'เบี้ยประกัน', format: 'money'},
  {ref: 'amount_prb', label: 'พรบ', format: 'money'},
  {ref: 'amount_inc_prb', label: 'เบี้ยประกันสุทธิ', format: 'money'},
  {ref: 'deductible', label: 'ค่าเสียหายส่วนแรก', format: 'money'},
]);

export const card_home_select = rowsOf<SavedPlan>([
  {ref: 'type', label: 'ประเภทของอสังหาริมทรัพย์'},
  {ref: 'material_type', label: 'ลักษณะสิ่งปลูกสร้าง'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'amount_inc', label: 'เบี้ยประกันสุทธิ', format: 'money'},
]);

export const card_pa_select = rowsOf<SavedPlan>([
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'amount_inc', label: 'เบี้ยประกันสุทธิ', format: 'money'},
  {ref: 'personal', label: 'จำนวนผู้รับความคุ้มครอง'},
  {ref: 'med', label: 'คุ้มครองค่ารักษาพยาบาล'},
  {ref: 'hap', label: 'ชดเชยรายวันขณะรักษาตัว'},
  {ref: 'funeral_fee', label: 'ค่าปลงศพและค่าใช้จ่ายจัดงานศพ'},
]);

export const card_health_select = rowsOf<SavedPlan>([
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'amount_inc', label: 'เบี้ยประกันสุทธิ', format: 'money'},
  {ref: 'protect_11', label: 'ผู้ป่วยนอก'},
]);

export const card_trans_select = rowsOf<SavedPlan>([
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'amount_inc', label: 'เบี้ยประกันสุทธิ', format: 'money'},
]);

export const card_miscell_select = rowsOf<SavedPlan>([{ref: 'amount_inc', label: 'เบี้ยประกันสุทธิ', format: 'money'}]);

export const card_travel_select = rowsOf<SavedPlan>([
  {ref: 'amount_inc', label: 'เบี้ยประกันสุทธิ', format: 'money'},
  {ref: 'protect_2', label: 'การรักษาพยาบาล'},
  {ref: 'protect_9', label: 'การสูญหายของสินทรัพย์'},
  {ref: 'protect_5', label: 'ความล่าช้าในการเดินทาง'},
  {ref: 'protect_1', label: 'เสียชีวิต สูญเสียอวัยวะ สายตา '},
]);
