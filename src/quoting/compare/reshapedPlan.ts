import {roundToSatang} from '@/core/lib/payment/figures';
import type {OpenRecord} from '@/core/types/records';

/** The covers that can be reshaped, and the plan's fields that show them. */
const covers = {
  TPPD: 'protect3',
  'TPBI/person': 'protect1',
  'TPBI/Accident': 'protect2',
  MV01: 'protect4',
  MV02: 'protect5',
  MV03: 'protect6',
  DEDUCTOD: 'deduct',
} as const;
const keys = Object.keys(covers) as (keyof typeof covers)[];

/** The covers that differ from those of the plan. A number and the same number as text are equal. */
export const tariffOf = (chosen: OpenRecord, plan: OpenRecord): OpenRecord =>
  Object.fromEntries(
    keys.filter((key) => String(chosen[key] ?? '') !== String(plan[key] ?? '')).map((key) => [key, chosen[key]]),
  );

export interface Reshaped {
  /** The chosen covers by key. */
  covers: OpenRecord;
  tariffList: OpenRecord;
  /** What the premium has become less; negative when it has risen. */
  discount: number;
}

/** The parameters with which the price list gets the plan back. */
export function reshapedPlan({state, flow, answer}: OpenRecord, {covers: chosen, tariffList, discount}: Reshaped) {
  const shown = Object.fromEntries(keys.map((key) => [covers[key], chosen[key]]));
  const data = {
    ...state.data,
    ...shown,
    discount,
    amount_inc: roundToSatang(state.data.amount_inc_before_customize - discount),
  };
  return {state: {...state, ...data, ...shown, data}, flow, answer, tariffList, driverList: []};
}
