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
