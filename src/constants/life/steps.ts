import {frozen} from '@/core/frozen';

/** A step of a sale. Its id is its number on the whole road, which the life sale shows in windows of three. */
export interface Step {
  id: number;
  label: string;
}

const steps = (list: readonly Step[]) => frozen(list);

/** The road of the motor and non-motor sales, and the default of the step header. */
export const step1 = steps([
  {id: 1, label: 'เช็คเบี้ย'},
  {id: 2, label: 'ชำระเงิน'},
  {id: 3, label: 'แจ้งงาน'},
]);

export const LifeFlow_2 = steps([
  {id: 2, label: 'เลือกแผนประกัน'},
  {id: 3, label: 'ออกใบเสนอ'},
  {id: 4, label: 'กรอกข้อมูล'},
]);

export const LifeFlow_2_member = steps([
  {id: 2, label: 'เลือกแผนประกัน'},
  {id: 3, label: 'ยืนยันข้อมูล'},
  {id: 4, label: 'กรอกข้อมูล'},
]);

export const LifeFlow_3 = steps([
  {id: 3, label: 'ออกใบเสนอ'},
  {id: 4, label: 'กรอกข้อมูล'},
  {id: 5, label: 'แบบสอบถาม'},
]);

export const LifeFlow_3_member = steps([
  {id: 3, label: 'ยืนยันข้อมูล'},
  {id: 4, label: 'กรอกข้อมูล'},
  {id: 5, label: 'แบบสอบถาม'},
]);

export const LifeFlow_4 = steps([
  {id: 4, label: 'กรอกข้อมูล'},
  {id: 5, label: 'แบบสอบถาม'},
  {id: 6, label: 'ลงลายมือชื่อ'},
]);

export const LifeFlow_4_member = steps([
  {id: 4, label: 'กรอกข้อมูล'},
  {id: 5, label: 'แบบสอบถาม'},
  {id: 6, label: 'ชำระเงิน'},
]);

export const LifeFlow_5 = steps([
  {id: 5, label: 'แบบสอบถาม'},
  {id: 6, label: 'ลงลายมือชื่อ'},
  {id: 7, label: 'ชำระเงิน'},
]);
