/*
 * Pairs keys of a plan's record with Thai labels, one short list per line of business. `rowsOf`
 * checks the keys against `PolicyFacts` at compile time and freezes each list. A key has no fixed
 * meaning across lists: `protect_1` is accident cover in `arr_haed_pa` but inpatient treatment in
 * `acc_head_health`, so a list must be used with plans of its own line.
 */
import {rowsOf} from '@/constants/rows';
import type {PolicyFacts} from '@/core/records/policy';

// Key figures of a plan on the price card for members.

export const arr_haed_car = rowsOf<PolicyFacts>([
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน'},
  {ref: 'protect5', label: 'ค่ารักษาพยาบาล'},
  {ref: 'protect6', label: 'ประกันตัวผู้ขับขี่'},
]);

export const arr_haed_pa = rowsOf<PolicyFacts>([
  {ref: 'tunprakun', label: 'ทุนประกัน'},
  {ref: 'protect_1', label: 'คุ้มครองอุบัติเหตุทั่วไป'},
  {ref: 'protect_2', label: 'คุ้มครองถูกฆาตกรรม'},
]);

export const arr_haed_home = rowsOf<PolicyFacts>([
  {ref: 'tunprakun', label: 'ทุนประกัน'},
  {ref: 'damage1', label: 'ไฟไหม้/ฟ้าผ่า/ระเบิด'},
  {ref: 'damage4', label: 'ค่าเช่าชั่วคราว/วัน'},
]);

export const arr_haed_trans = rowsOf<PolicyFacts>([
  {ref: 'tunprakun', label: 'ทุนประกัน'},
  {ref: 'responsibility', label: 'ความรับผิดชอบส่วนแรก', igUnit: true},
]);

export const acc_head_health = rowsOf<PolicyFacts>([
  {ref: 'tunprakun', label: 'คุ้มครองสูงสุด', format: 'money'},
  {ref: 'protect_1', label: 'ค่ารักษาผู้ป่วยใน', format: 'money'},
  {ref: 'protect_11', label: 'ค่ารักษาผู้ป่วยนอก', format: 'money'},
]);

/**
 * Unlike the other lists, this one has no row for the sum insured or maximum cover.
 */
export const acc_head_travel = rowsOf<PolicyFacts>([
  {ref: 'protect_2', label: 'ค่ารักษาพยาบาล'},
  {ref: 'protect_5', label: 'ความล่าช้าในการเดินทาง'},
]);
