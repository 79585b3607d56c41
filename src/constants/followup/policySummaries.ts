/*
 * Declares which facts of a policy a card lists, as one array of rows for each line of business.
 * In a row, `ref` names the property of `PolicyFacts` and `label` is the Thai text beside it. The
 * order in the array is the order of the rows. `sumInsured` is one object shared by several lists,
 * so a change to it affects the transport, health, group and disease rows together.
 */
import {boldSoftRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {PolicyFacts} from '@/core/records/policy';

// Rows with the cover of a quotation or policy, by line of business. Cards show them next to the insurer's logo.

const sumInsured = {ref: 'assured_insurance_capital1', label: 'ทุนประกัน'} as const;

export const form_detail_home = rowsOf<PolicyFacts>([
  {ref: 'waranty', label: 'ระยะเวลาคุ้มครอง'},
  {ref: 'type', label: 'ประเภท'},
  {ref: 'material_type', label: 'สิ่งปลูกสร้าง'},
  {ref: 'area', label: 'พื้นที่'},
]);
export const form_detail_pa = rowsOf<PolicyFacts>([
  {ref: 'personal', label: 'จำนวนผู้รับความคุ้มครอง'},
  {ref: 'med', label: 'ค่ารักษาพยาบาล'},
  {ref: 'hap', label: 'ชดเชยรายวัน'},
  {ref: 'funeral_fee', label: 'ค่าปลงศพ'},
]);
export const form_detail_trans = rowsOf<PolicyFacts>([{ref: 'groupproduct', label: 'กลุ่มสินค้า'}, sumInsured]);
export const form_detail_health = rowsOf<PolicyFacts>([sumInsured, {ref: 'age', label: 'อายุ'}]);
/**
 * Has the same single row as the disease list, but in an array of its own, so a row added to one
 * doesn't appear in the other.
 */
export const form_detail_group = rowsOf<PolicyFacts>([sumInsured]);
export const form_detail_disease = rowsOf<PolicyFacts>([sumInsured]);
/**
 * `personal` is labelled as the beneficiary here, but as the number of insured persons in
 * `form_detail_pa`. The label therefore can't be derived from the `ref`.
 */
export const form_detail_covid = rowsOf<PolicyFacts>([
  {ref: 'cusnop', label: 'แผนประกัน'},
  {ref: 'typecovid', label: 'ประเภท'},
  {ref: 'personal', label: 'ผู้รับผลประโยชน์'},
]);
/**
 * The two travel dates are the only rows in these lists with a `format`.
 */
export const form_detail_travel = rowsOf<PolicyFacts>([
  {ref: 'travel_type', label: 'การเดินทาง'},
  {ref: 'traveler_type', label: 'ประเภทผู้เดินทาง'},
  {ref: 'detail_type', label: 'ประเภท'},
  {ref: 'departure', label: 'ต้นทาง'},
  {ref: 'destination', label: 'ปลายทาง'},
  {ref: 'start_date', label: 'วันที่เดินทาง', format: 'date'},
  {ref: 'end_date', label: 'วันเดินทางกลับ', format: 'date'},
]);
export const form_detail_life = rowsOf<PolicyFacts>([{ref: 'name_package', label: 'แพ็กเกจ'}]);
/** Rows for motor insurance, and for lines of business that the app doesn't know. */
export const form_detail_auto = rowsOf<PolicyFacts>([
  {ref: 'company', label: 'บริษัท'},
  {ref: 't_repair', label: 'ประเภท', valueStyle: boldSoftRed},
  {ref: 'prb_text', label: 'ประเภทการซื้อ', valueStyle: boldSoftRed},
]);
