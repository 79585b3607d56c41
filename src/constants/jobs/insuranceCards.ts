import {rowsOf} from '@/constants/rows';
import type {SoldPolicy} from '@/core/records/policy';

// Rows of the card that shows the policy of a submitted job, by line of business.

const paymentTail = rowsOf<SoldPolicy>([
  {ref: 'ch_main', label: 'วิธีจ่ายเงิน'},
  {ref: 'show_discount_ins', label: 'ส่วนลดนายหน้า', format: 'money'},
  {ref: 'show_price_ins_count', label: 'ราคาเบี้ยสุทธิ', format: 'money'},
  {ref: 'show_price_payment', label: 'ราคาสุทธิที่นายหน้าต้องโอน', format: 'money'},
  {ref: 'show_ems_price', label: 'ค่าจัดส่ง', format: 'money'},
  {ref: 'date_warranty', label: 'วันเริ่มคุ้มครอง', format: 'date'},
  {ref: 'date_exp', label: 'วันสิ้นสุดคุ้มครอง', format: 'date'},
]);

export const acc_insurance = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'type', label: 'ประเภทประกันภัย'},
  {ref: 'repair_type', label: 'ซ่อมห้าง'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'deductible', label: 'ค่าเสียหายส่วนแรก', format: 'money'},
  {ref: 'show_price_ins', label: 'ราคาเบี้ยประกัน', format: 'money'},
  {ref: 'show_price_prb', label: 'ราคาพรบ', format: 'money'},
  {ref: 'show_discount_ins', label: 'ส่วนลดนายหน้า', format: 'money'},
  {ref: 'show_price_transfer', label: 'ส่วนลดเบี้ยคืนกรมธรรม์rarezัe', format: 'money'},
  {ref: 'show_price_ins_count', label: 'ราคาเบี้ยสุทธิ', format: 'money'},
  {ref: 'ch_main', label: 'วิธีจ่ายเงิน'},
  {ref: 'show_price_payment', label: 'ราคาสุทธิที่นายหน้าต้องโอน', format: 'money'},
  {ref: 'show_ems_price', label: 'ค่าจัดส่ง', format: 'money'},
  {ref: 'date_warranty', label: 'วันเริ่มคุ้มครอง', format: 'date'},
  {ref: 'date_exp', label: 'วันสิ้นสุดคุ้มครอง', format: 'date'},
]);

export const acc_insurance_home = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'waranty', label: 'ระยะเวลาคุ้มครอง'},
  {ref: 'type_n', label: 'ประเภทของอสังหาริมทรัพย์'},
  {ref: 'detail_type', label: 'รายละเอียดของอสังหาริมทรัพย์'},
  {ref: 'material_type', label: 'ลักษณะสิ่งปลูกสร้าง'},
  {ref: 'area', label: 'ขนาดของพื้นที่'},
  {ref: 'show_discount_ins', label: 'ส่วนลดนายหน้า', format: 'money'},
  {ref: 'show_price_ins_count', label: 'ราคาเบี้ยสุทธิ', format: 'money'},
  {ref: 'ch_main', label: 'วิธีจ่ายเงิน'},
  {ref: 'show_price_payment', label: 'ราคาสุทธิที่นายหน้าต้องโอน', format: 'money'},
  {ref: 'show_ems_price', label: 'ค่าจัดส่ง', format: 'money'},
  {ref: 'date_warranty', label: 'วันเริ่มคุ้มครอง', format: 'date'},
  {ref: 'date_exp', label: 'วันสิ้นสุดคุ้มครอง', format: 'date'},
]);

export const acc_insurance_covid_follow = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'typecovid', label: 'ประเภท'},
  {ref: 'cusnop', label: 'แผนประกัน'},
  {ref: 'personal', label: 'ผู้รับผลประโยชน์'},
  {ref: 'datestart', label: 'วันที่ทำรายการ'},
  {ref: 'date_warranty', label: 'วันเริ่มคุ้มครอง'},
  {ref: 'date_exp', label: 'วันหมดความคุ้มครอง'},
]);

export const acc_insurance_pa_follow = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'personal', label: 'จำนวนผู้ได้รับการคุ้มครอง'},
  {ref: 'med', label: 'ค่ารักษาพยาบาล'},
  {ref: 'hap', label: 'ค่าชดเชยรายวันขณะรักษาตัว'},
  {ref: 'funeral_fee', label: 'ค่าปลงศพและค่าใช้จ่ายงานศพ'},
  {ref: 'type_personal', label: 'ประเภทการคุ้มครอง'},
  {ref: 'ch_main', label: 'วิธีจ่ายเงิน'},
  {ref: 'show_discount_ins', label: 'ส่วนลดนายหน้า', format: 'money'},
  {ref: 'show_price_ins_count', label: 'ราคาเบี้ยสุทธิ', format: 'money'},
  {ref: 'show_price_payment', label: 'ราคาสุทธิที่นายหน้าต้องโอน', format: 'money'},
  {ref: 'show_ems_price', label: 'ค่าจัดส่ง', format: 'money'},
  {ref: 'date_warranty', label: 'วันเริ่มคุ้มครอง', format: 'date'},
  {ref: 'date_exp', label: 'วันสิ้นสุดคุ้มครอง', format: 'date'},
]);

export const acc_insurance_trans_follow = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'number_car_trans', label: 'เลขทะเบียนรถ'},
  {ref: 'trans_type', label: 'เส้นทางขนส่ง'},
  {ref: 'departure', label: 'ต้นทาง'},
  {ref: 'destination', label: 'ปลายทาง'},
  {ref: 'distance', label: 'ระยะทางข้ามเขตแดน'},
  {ref: 'groupproduct', label: 'กลุ่มสินค้า'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  ...paymentTail,
]);

export const acc_insurance_health_follow = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'carreer', label: 'อาชีพผู้เอาประกัน'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  ...paymentTail,
]);

export const acc_insurance_travel_follow = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'travel_type', label: 'ประเภทการเดินทาง'},
  {ref: 'detail_type', label: 'รายละเอียด'},
  {ref: 'departure', label: 'ต้นทาง'},
  {ref: 'destination', label: 'ปลายทาง'},
  {ref: 'start_date', label: 'วันที่เดินทาง', format: 'date'},
  {ref: 'end_date', label: 'วันเดินทางกลับ', format: 'date'},
  {ref: 'traveler', label: 'จำนวนผู้เดินทาง'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  ...paymentTail,
]);

export const acc_insurance_disease_follow = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'protection', label: 'ประเภทความคุ้มคลอง'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  ...paymentTail,
]);

export const acc_insurance_miscell_follow = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'type_ins', label: 'ประเภทประกัน'},
  ...paymentTail,
]);

export const acc_insurance_life = rowsOf<SoldPolicy>([
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'name_package', label: 'แพ็กเกจ'},
  {ref: 'cusnop', label: 'แผนประกันภัย'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน', format: 'money'},
  {ref: 'show_price_ins', label: 'ราคาเบี้ยประกัน', format: 'money'},
  {ref: 'show_discount_ins', label: 'ส่วนลดนายหน้า', format: 'money'},
  {ref: 'show_price_ins_count', label: 'ราคาเบี้ยสุทธิ', format: 'money'},
  {ref: 'ch_main', label: 'วิธีจ่ายเงิน'},
  {ref: 'show_price_payment', label: 'ราคาสุทธิที่นายหน้าต้องโอน', format: 'money'},
  {ref: 'show_ems_price', label: 'ค่าจัดส่ง', format: 'money'},
  {ref: 'date_warranty', label: 'วันเริ่มคุ้มครอง', format: 'date'},
  {ref: 'date_exp', label: 'วันสิ้นสุดคุ้มครอง', format: 'date'},
]);
