/*
 * Lists the rows that describe the insured car, each `ref` naming the field of `PolicyFacts` to
 * display.
 */
import {rowsOf} from '@/constants/rows';
import type {PolicyFacts} from '@/core/records/policy';

export const acc_car = rowsOf<PolicyFacts>([
  {ref: 'brandcar', label: 'ยี่ห้อรถยนต์'},
  {ref: 'model_car', label: 'รายละเอียดรุ่นรถ'},
  {ref: 'id_motor1', label: 'เลขเครื่องยนต์'},
  {ref: 'id_motor2', label: 'เลขตัวถัง'},
  {ref: 'number_car', label: 'เลขทะเบียน'},
  {ref: 'camera', label: 'กล้องหน้ารถ', format: 'yes_no'},
]);

/**
 * Shows the chassis number (`id_motor2`) before the engine number (`id_motor1`), the reverse of
 * `acc_car`.
 */
export const card_car_detail = rowsOf<PolicyFacts>([
  {ref: 'brandcar', label: 'ยี่ห้อรถยนต์'},
  {ref: 'model_car', label: 'รายละเอียดรุ่นรถ'},
  {ref: 'id_motor2', label: 'เลขตัวถัง'},
  {ref: 'id_motor1', label: 'เลขเครื่องยนต์'},
]);

/**
 * Reads the registration number from `idcar`, whereas `acc_car` reads it from `number_car`.
 */
export const card_car_detail_follow = rowsOf<PolicyFacts>([
  {ref: 'sub_seriesplan', label: 'รุ่นย่อย'},
  {ref: 'yearplan', label: 'ปีรถ'},
  {ref: 'idcar', label: 'ทะเบียน'},
  {ref: 'carprovince', label: 'จังหวัดทะเบียน'},
]);
