import type {MissingAnswer} from '@/forms/fields/useScrollToMissing';

const MAX_PLANS = 4;

/**
 * Returns the plan list with the new selection when the user presses a plan. For compulsory cover, only the pressed
 * plan is selected. Otherwise the press selects or deselects the plan, with at most `MAX_PLANS` selected.
 */
export function selectPlan<Plan extends {select?: boolean}>(
  plans: readonly Plan[],
  pressed: number,
  flow?: string,
): Plan[] {
  if (flow === 'PRB') return plans.map((plan, index) => ({...plan, select: index === pressed}));
  const isFull = plans.filter((plan) => plan.select).length >= MAX_PLANS;
  // Unchanged plans stay the same objects, so that their rows don't have to compare them by content.
  return plans.map((plan, index) =>
    index === pressed && (plan.select || !isFull) ? {...plan, select: !plan.select} : plan,
  );
}

/** Key of the plan list in `PartViews`, which contains the views to which a page can scroll. */
export const PLANS_CARD = 'plans';

/**
 * If no plan is selected, returns the key of the plan list and the message to show, otherwise `undefined`. For
 * compulsory cover, the message asks for an insurer instead of a plan.
 */
export function findMissingPlan(plans: readonly {select?: boolean}[], flow?: string): MissingAnswer | undefined {
  if (plans.some(({select}) => select)) return undefined;
  const header = flow === 'PRB' ? 'กรุณาเลือกบริษัทที่ต้องการ' : 'กรุณาเลือกแผนประกันที่ต้องการ';
  return {card: PLANS_CARD, why: {type: 'warn', header}};
}
