import {roundToSatang} from '@/core/lib/payment/figures';
import type {Routes} from '@/core/navigation/routes';
import type {CoverAmounts, MotorPlan} from '@/core/records/plan';
import {premiumBeforeCustomizing} from './driverDiscount';

/** Codes of the covers, and the keys under which a plan stores their amounts. `DEDUCTOD` is the deductible. */
const coverFields: Readonly<Record<string, keyof MotorPlan['data']>> = {
  TPPD: 'protect3',
  'TPBI/person': 'protect1',
  'TPBI/Accident': 'protect2',
  MV01: 'protect4',
  MV02: 'protect5',
  MV03: 'protect6',
  DEDUCTOD: 'deduct',
};

/** Returns the covers whose amounts the user has changed. */
export const findChangedCovers = (chosen: CoverAmounts, plan: CoverAmounts): CoverAmounts =>
  Object.fromEntries(
    Object.keys(coverFields)
      .filter((key) => String(chosen[key] ?? '') !== String(plan[key] ?? ''))
      .map((key) => [key, chosen[key]]),
  );

interface Customization {
  /** The amounts that the user has selected, keyed by the code of the cover, such as `TPPD`. */
  covers: CoverAmounts;
  tariffList: CoverAmounts;
  /** Reduction of the premium in baht; negative if the premium has increased. */
  discount: number;
}

/** Returns the route parameters that pass the customised plan back to the price comparison. */
export function customizedPlanParams(
  {state, flow, answer}: Routes['Customize'],
  {covers: chosen, tariffList, discount}: Customization,
): Partial<Routes['CompareAuto']> {
  // Covers without a selected amount keep the plan's.
  const amounts = Object.fromEntries(
    Object.entries(coverFields).map(([key, field]) => [field, chosen[key] ?? state.data[field]]),
  );
  const premium = premiumBeforeCustomizing(state.data);
  const data: MotorPlan['data'] = {
    ...state.data,
    ...amounts,
    discount,
    amount_inc_before_customize: premium,
    amount_inc: roundToSatang(premium - discount),
  };
  return {state: {...state, ...data, data}, flow, answer, tariffList, driverList: []};
}
