import {color} from '@/core/theme/color';

export interface StatusLabel {
  color: string;
  label: string;
}

/** Status of a quotation whose payment has been recorded. */
export const PAID = 'tran-succ';

/** The statuses of a submitted job. Only paid jobs can be submitted. */
const submittedStatuses: readonly unknown[] = [
  'verify',
  'success-waitinstall',
  'success',
  'wait-endorse',
  'success-endorse',
  'un-active',
];

export const isSubmittedStatus = (status: unknown) => submittedStatuses.includes(status);

/** Whether the payment has been recorded. Also true for later statuses, such as that of a submitted job. */
export const isPaidStatus = (status: unknown) => status === PAID || isSubmittedStatus(status);

/** Whether the customer has selected a plan. The payment may still be pending. */
export const hasChosenPlan = (status: unknown) => status === 'wait-pay' || isPaidStatus(status);

const red = (label: string): StatusLabel => ({color: 'red', label});
const green = (label: string): StatusLabel => ({color: 'green', label});
const orange = (label: string): StatusLabel => ({color: 'orange', label});
const unknownStatus: StatusLabel = {color: '#000', label: '-'};

/** Labels by status code. Don't convert codes between strings and numbers, as "0" and 0 have different labels. */
const jobLabels = new Map<unknown, StatusLabel>([
  ['wait-endorse', red('กำลังดำเนินการ')],
  ['success-endorse', green('ดำเนินการเรียบร้อย')],
  ['sending', green('ส่งแล้ว')],
  ['waiting', red('รอส่ง')],
  ['un-active', red('ยกเลิก')],
  ['verify-code', orange('รอประกันตอบกลับ')],
  ['0', orange('รอประกันตอบกลับ')],
  ['verify', orange('กำลังดำเนินการ')],
  [0, orange('กำลังดำเนินการ')],
  [1, {color: color.red_main, label: 'ไม่ผ่าน'}],
  [2, green('สำเร็จ')],
  ['success-waitinstall', green('ตรวจสอบแล้ว')],
  ['success', green('ตรวจสอบแล้ว')],
  [8, green('เสร็จเรียบร้อย')],
  ['active-code', green('ประกันตอบกลับแล้ว')],
  ['wait', orange('รอข้อมูลจากประกัน')],
  ['reject', red('ไม่เสนอราคา')],
  ['wait-key', orange('รอแจ้งงาน')],
  ['sendpay', orange('รอแจ้งงาน')],
  [PAID, green('ชำระเงินสำเร็จ รอแจ้งงาน')],
  ['sign', orange('รอลงลายมือชื่อ')],
  ['wait-pay', {color: color.red_solf, label: 'รอชำระเงิน'}],
  ['wait-info', orange('รอกรอกข้อมูลเพิ่มเติม')],
  ['sign-succ', green('เสร็จขั้นตอนออนไลน์ รอยืนยัน')],
]);

const commissionLabels = new Map<unknown, StatusLabel>([
  ['wait', orange('รอจ่าย')],
  ['hold', orange('พักการจ่าย')],
  ['waitcheck', orange('รอยืนยัน')],
  ['success', green('รับแล้ว')],
  ['successcon', green('รับแล้ว')],
]);

/** Returns the label and colour for a status. Use `returnStatusCom` for the status of a commission. */
export const returnStatus = (code: unknown): StatusLabel => jobLabels.get(code) ?? unknownStatus;

/** Returns the label and colour for the status of a commission. */
export const returnStatusCom = (code: unknown): StatusLabel => commissionLabels.get(code) ?? unknownStatus;
