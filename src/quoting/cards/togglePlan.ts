import type {MissingAnswer} from '@/forms/fields/useScrollToMissing';

const MAX_PLANS = 4;

/**
 * Selects or deselects the pressed plan, and returns all plans. At most `MAX_PLANS` can be selected. For compulsory
 * cover, the pressed plan becomes the only selected one.
 */
export function togglePlan<Plan extends {select?: boolean}>(
  plans: readonly Plan[],
  pressed: number,
  flow?: string,
): Plan[] {
  if (flow === 'PRB') return plans.map((plan, index) => ({...plan, select: index === pressed}));
  const isFull = plans.filter((plan) => plan.select).length >= MAX_PLANS;
  // Doesn't copy the other plans, so that their rows can skip re-rendering without a deep comparison.
  return plans.map((plan, index) =>
    index === pressed && (plan.select || !isFull) ? {...plan, select: !plan.select} : plan,
  );
}

/** Key of the plan list in `partViews`, used to scroll to the list if no plan is selected. */
export const PLANS_CARD = 'plans';

/** If no plan is selected, returns a message for the user and the card to scroll to. */
export function findMissingPlan(plans: readonly {select?: boolean}[], flow?: string): MissingAnswer | undefined {
  if (plans.some(({select}) => select)) return undefined;
  const header = flow === 'PRB' ? 'กรุณาเลือกบริษัทที่ต้องการ' : 'กรุณาเลือกแผนประกันที่ต้องการ';
  return {card: PLANS_CARD, why: {type: 'warn', header}};
}
