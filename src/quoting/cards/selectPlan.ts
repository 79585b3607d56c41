import type {MissingAnswer} from '@/forms/fields/useScrollToMissing';

const MOST_PLANS = 4;

/** The list after a press on a plan. Compulsory cover is bought from one insurer; of the others a few are compared. */
export function selectPlan<Plan extends {select?: boolean}>(
  plans: readonly Plan[],
  pressed: number,
  flow?: string,
): Plan[] {
  if (flow === 'PRB') return plans.map((plan, index) => ({...plan, select: index === pressed}));
  const isFull = plans.filter((plan) => plan.select).length >= MOST_PLANS;
  // A plan that stays as it is stays the same object, so that its row isn't redrawn.
  return plans.map((plan, index) =>
    index === pressed && (plan.select || !isFull) ? {...plan, select: !plan.select} : plan,
  );
}

/** What the list of plans is known by among a page's places. */
export const PLANS = 'plans';

/** Without a plan there is no quotation. Compulsory cover is the same from every insurer. */
export function missingPlan(plans: readonly {select?: boolean}[], flow?: string): MissingAnswer | undefined {
  if (plans.some(({select}) => select)) return undefined;
  const header = flow === 'PRB' ? 'กรุณาเลือกบริษัทที่ต้องการ' : 'กรุณาเลือกแผนประกันที่ต้องการ';
  return {card: PLANS, why: {type: 'warn', header}};
}
