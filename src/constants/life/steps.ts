import {frozen} from '@/core/frozen';
import type {LifeStep} from '@/core/lib/life/lifeSale';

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

/** The road of the life sale. Its first step is the choice of the product, which has no step header. */
const road: readonly Step[] = [
  {id: 2, label: 'เลือกแผนประกัน'},
  {id: 3, label: 'ออกใบเสนอ'},
  {id: 4, label: 'กรอกข้อมูล'},
  {id: 5, label: 'แบบสอบถาม'},
  {id: 6, label: 'ลงลายมือชื่อ'},
  {id: 7, label: 'ชำระเงิน'},
];
/** Members confirm a plan, and sign nothing. */
const memberRoad = road.map((step) => ({...step, label: {3: 'ยืนยันข้อมูล', 6: 'ชำระเงิน'}[step.id] ?? step.label}));

/** The three steps of a road that the header shows, from the first of them on. */
const part = (steps: readonly Step[], first: number) => frozen(steps.filter(({id}) => id >= first && id < first + 3));

export const LifeFlow_2 = part(road, 2);
export const LifeFlow_2_member = part(memberRoad, 2);
export const LifeFlow_3 = part(road, 3);
export const LifeFlow_3_member = part(memberRoad, 3);
export const LifeFlow_4 = part(road, 4);
export const LifeFlow_4_member = part(memberRoad, 4);
export const LifeFlow_5 = part(road, 5);

/** At which step each screen stands. */
export const lifeStepNumbers = frozen({
  LifeDetailScene: 3,
  LifePersonalInfoScene: 4,
  LifeQuestionScene: 5,
  LifePayerQuestionScene: 5,
  LifeSignScene: 6,
  PaymentLifeScene: 7,
  PaymentMemberLifeScene: 7,
} satisfies Record<LifeStep | 'LifeDetailScene', number>);
