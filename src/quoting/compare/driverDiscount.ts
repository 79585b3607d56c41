import {roundToSatang} from '@/core/lib/payment/figures';
import type {AnsweredPrice, MotorPlan} from '@/core/records/plan';
import type {OpenRecord} from '@/core/types/records';
import type {KpiQuestion} from '@/forms/motor/driverQuestions';

/** The insurer that works out the discount by itself; with the others the cover is reshaped. */
export const THANACHART = 'ธนชาตประกันภัย';

const answerKeys: Partial<Record<KpiQuestion['ref'], string>> = {
  kpiQ2: 'experience',
  kpiQ3: 'mileage',
  kpiQ4: 'purpose',
  kpiQ5: 'province',
};

/** The answers about the driver as the insurers' calculations take them. */
export const toDriverAnswers = (answered: readonly KpiQuestion[]): OpenRecord =>
  Object.assign(
    {},
    ...answered.map(({ref, answer}) => {
      const [gender, marital] = answer?.split(' / ') ?? [];
      return ref === 'kpiQ1' ? {gender, marital} : {[answerKeys[ref] ?? ref]: answer};
    }),
  );

export const driverDiscount = ({data}: MotorPlan, {amount_inc}: AnsweredPrice): number =>
  roundToSatang((data.amount_inc_before_customize ?? data.amount_inc) - amount_inc);

/** A plan with the discount that the answers have won. */
export const withDriverDiscount = (plan: MotorPlan, answer: OpenRecord, price: AnsweredPrice): MotorPlan => ({
  ...plan,
  tanachart_customize: {answer, discountPercent: price.percent},
  data: {...plan.data, discount_customize: driverDiscount(plan, price)},
});

/** The list with the figures of the plan that was reshaped, and by what it was. */
export function withCustomizedPlan(
  plans: readonly MotorPlan[],
  {plan_uuid, data}: OpenRecord,
  reshaped: MotorPlan['reshaped'],
): MotorPlan[] {
  const ownIndex = plans.findIndex((plan) => plan_uuid && plan.plan_uuid === plan_uuid);
  const planIndex = ownIndex < 0 ? plans.findIndex(({planType}) => planType === 'customize_kpi') : ownIndex;
  return plans.map((plan, index) => (index === planIndex ? {...plan, data, reshaped} : plan));
}
