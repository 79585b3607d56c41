import {frozen} from '@/core/frozen';
import type {LifeStep} from '@/core/lib/life/lifeSale';

/** A step of a sale. `id` is its number, counted from the start of the sale. */
export interface Step {
  id: number;
  label: string;
}

const steps = (list: readonly Step[]) => frozen(list);

/** Steps of motor and non-motor sales. `HeaderStep` shows them by default. */
export const step1 = steps([
  {id: 1, label: 'เช็คเบี้ย'},
  {id: 2, label: 'ชำระเงิน'},
  {id: 3, label: 'แจ้งงาน'},
]);

/** Steps of a life sale for agents. Step 1, choosing the product, isn't listed, as no header shows it. */
const agentSteps: readonly Step[] = [
  {id: 2, label: 'เลือกแผนประกัน'},
  {id: 3, label: 'ออกใบเสนอ'},
  {id: 4, label: 'กรอกข้อมูล'},
  {id: 5, label: 'แบบสอบถาม'},
  {id: 6, label: 'ลงลายมือชื่อ'},
  {id: 7, label: 'ชำระเงิน'},
];
/**
 * Steps of a life sale for members, who confirm a plan instead of issuing a quotation, and pay right after the
 * questionnaire.
 */
const memberSteps = agentSteps.map((step) => ({...step, label: {3: 'ยืนยันข้อมูล', 6: 'ชำระเงิน'}[step.id] ?? step.label}));

/** Returns the three steps to show in the header, starting with the step number `first`. */
const pickThreeSteps = (steps: readonly Step[], first: number) =>
  frozen(steps.filter(({id}) => id >= first && id < first + 3));

export const LifeFlow_2 = pickThreeSteps(agentSteps, 2);
export const LifeFlow_2_member = pickThreeSteps(memberSteps, 2);
export const LifeFlow_3 = pickThreeSteps(agentSteps, 3);
export const LifeFlow_3_member = pickThreeSteps(memberSteps, 3);
export const LifeFlow_4 = pickThreeSteps(agentSteps, 4);
export const LifeFlow_4_member = pickThreeSteps(memberSteps, 4);
export const LifeFlow_5 = pickThreeSteps(agentSteps, 5);

/** The step number of each screen whose header shows the steps of a life sale. */
export const lifeStepNumbers = frozen({
  LifeDetailScene: 3,
  LifePersonalInfoScene: 4,
  LifeQuestionScene: 5,
  LifePayerQuestionScene: 5,
  LifeSignScene: 6,
  PaymentLifeScene: 7,
  PaymentMemberLifeScene: 7,
} satisfies Record<LifeStep | 'LifeDetailScene', number>);
