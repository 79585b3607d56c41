import {boldSoftRed} from '@/constants/emphasis';
import {rows} from '@/constants/rows';

// What a quotation or policy covers, by line of insurance. The cards show these rows beside the insurer.

const sumInsured = {ref: 'assured_insurance_capital1', label: 'ทุนประกัน'};

export const form_detail_home = rows([
  {ref: 'waranty', label: 'ระยะเวลาคุ้มครอง'},
  {ref: 'type', label: 'ประเภท'},
  {ref: 'material_type', label: 'สิ่งปลูกสร้าง'},
  {ref: 'area', label: 'พื้นที่'},
]);
export const form_detail_pa = rows([
  {ref: 'personal', label: 'จำนวนผู้รับความคุ้มครอง'},
  {ref: 'med', label: 'ค่ารักษาพยาบาล'},
  {ref: 'hap', label: 'ชดเชยรายวัน'},
  {ref: 'funeral_fee', label: 'ค่าปลงศพ'},
]);
export const form_detail_trans = rows([{ref: 'groupproduct', label: 'กลุ่มสินค้า'}, sumInsured]);
export const form_detail_health = rows([sumInsured, {ref: 'age', label: 'อายุ'}]);
export const form_detail_miscell = rows([{ref: 'type_ins', label: 'ประเภทประกัน'}, sumInsured]);
export const form_detail_group = rows([sumInsured]);
export const form_detail_disease = rows([sumInsured]);
export const form_detail_covid = rows([
  {ref: 'cusnop', label: 'แผนประกัน'},
  {ref: 'typecovid', label: 'ประเภท'},
  {ref: 'personal', label: 'ผู้รับผลประโยชน์'},
]);
export const form_detail_travel = rows([
  {ref: 'travel_type', label: 'การเดินทาง'},
  {ref: 'detail_type', label: 'ประเภท'},
  {ref: 'departure', label: 'ต้นทาง'},
  {ref: 'destination', label: 'ปลายทาง'},
  {ref: 'start_date', label: 'วันที่เดินทาง'},
  {ref: 'end_date', label: 'วันเดินทางกลับ'},
]);
export const form_detail_life = rows([{ref: 'name_package', label: 'แพ็กเกจ'}]);
/** For motor insurance, and for what only the server knows. */
export const form_detail_auto = rows([
  {ref: 'company', label: 'บริษัท'},
  {ref: 't_repair', label: 'ประเภท', valueStyle: boldSoftRed},
  {ref: 'prb_text', label: 'ประเภทการซื้อ', valueStyle: boldSoftRed},
]);
