import {roundToSatang} from '@/core/lib/payment/figures';
import type {OpenRecord} from '@/core/types/records';

/** The covers that can be reshaped, and the plan's fields that show them. */
const coverFields = {
  TPPD: 'protect3',
  'TPBI/person': 'protect1',
  'TPBI/Accident': 'protect2',
  MV01: 'protect4',
  MV02: 'protect5',
  MV03: 'protect6',
  DEDUCTOD: 'deduct',
} as const;
const coverKeys = Object.keys(coverFields) as (keyof typeof coverFields)[];

/** The covers that differ from those of the plan. A number and the same number as text are equal. */
export const findChangedCovers = (chosen: OpenRecord, plan: OpenRecord): OpenRecord =>
  Object.fromEntries(
    coverKeys.filter((key) => String(chosen[key] ?? '') !== String(plan[key] ?? '')).map((key) => [key, chosen[key]]),
  );

export interface Customization {
  /** The chosen covers by key. */
  covers: OpenRecord;
  tariffList: OpenRecord;
  /** What the premium has become less; negative when it has risen. */
  discount: number;
}

/** The parameters with which the price list gets the plan back. */
export function customizedPlanParams(
  {state, flow, answer}: OpenRecord,
  {covers: chosen, tariffList, discount}: Customization,
) {
  const shown = Object.fromEntries(coverKeys.map((key) => [coverFields[key], chosen[key]]));
  const data = {
    ...state.data,
    ...shown,
    discount,
    amount_inc: roundToSatang(state.data.amount_inc_before_customize - discount),
  };
  return {state: {...state, ...data, ...shown, data}, flow, answer, tariffList, driverList: []};
}
