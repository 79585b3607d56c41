import {roundToSatang} from '@/core/lib/payment/figures';
import type {DiscountedPrice, DriverAnswers, MotorPlan} from '@/core/records/plan';
import type {KpiQuestion} from '@/forms/motor/driverQuestions';

/**
 * The insurer whose premiums change as soon as the user has answered the questions about the driver. For other
 * insurers, the user customises the covers next.
 */
export const THANACHART = 'ธนชาตประกันภัย';

const answerKeys: Partial<Record<KpiQuestion['ref'], keyof DriverAnswers>> = {
  kpiQ2: 'experience',
  kpiQ3: 'mileage',
  kpiQ4: 'purpose',
  kpiQ5: 'province',
};

/** Converts the answers about the driver to the format of the requests that calculate premiums. */
export const toDriverAnswers = (answered: readonly KpiQuestion[]): DriverAnswers =>
  Object.assign(
    {},
    ...answered.map(({ref, answer}) => {
      const [gender, marital] = answer?.split(' / ') ?? [];
      return ref === 'kpiQ1' ? {gender, marital} : {[answerKeys[ref] ?? ref]: answer};
    }),
  );

/** Returns the premium of a plan before it was customised. */
export const premiumBeforeCustomizing = ({amount_inc_before_customize, amount_inc}: MotorPlan['data']): number =>
  amount_inc_before_customize ?? amount_inc;

export const driverDiscount = ({data}: MotorPlan, {amount_inc}: DiscountedPrice): number =>
  roundToSatang(premiumBeforeCustomizing(data) - amount_inc);

const withDriverDiscount = (plan: MotorPlan, answer: DriverAnswers, price: DiscountedPrice): MotorPlan => ({
  ...plan,
  tanachart_customize: {answer, discountPercent: price.percent},
  data: {...plan.data, discount_customize: driverDiscount(plan, price)},
});

/** Adds the discount for the answers about the driver to all plans that have a new price. */
export const withDriverDiscounts = (
  plans: readonly MotorPlan[],
  answer: DriverAnswers,
  prices: ReadonlyMap<MotorPlan, DiscountedPrice | undefined>,
): MotorPlan[] =>
  plans.map((plan) => {
    const price = prices.get(plan);
    return price ? withDriverDiscount(plan, answer, price) : plan;
  });

/**
 * Updates the plan that the user has customised: the one with the same `plan_uuid`, or else the first one that can be
 * customised.
 * @param reshaped the answers about the driver, and the changed covers
 */
export function withCustomizedPlan(
  plans: readonly MotorPlan[],
  {plan_uuid, data}: MotorPlan,
  reshaped: MotorPlan['reshaped'],
): MotorPlan[] {
  const ownIndex = plans.findIndex((plan) => plan_uuid && plan.plan_uuid === plan_uuid);
  const planIndex = ownIndex < 0 ? plans.findIndex(({planType}) => planType === 'customize_kpi') : ownIndex;
  return plans.map((plan, index): MotorPlan => (index === planIndex ? {...plan, data, reshaped} : plan));
}
