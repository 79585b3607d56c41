import type {ValueMap} from '@/core/types/form';

/** The classes of lorries whose cover shares one sum insured. */
export const truckClasses = [
  'truck_6',
  'truck_6_container',
  'truck_10',
  'truck_10_container',
  'truck_10_cool',
  'truck_tractor',
  'truck_tractor_cool',
  'truck_total',
];

/** Nothing insured yet. */
export const noSums: readonly number[] = truckClasses.map(() => 0);

interface TruckChange {
  /** What is insured for all lorries of each class. */
  sums: readonly number[];
  /** What else changes among the answers. */
  patch?: ValueMap;
  /** The classes together would be insured for more than the policy allows. */
  isTooMuch?: boolean;
}

const withSum = (sums: readonly number[], at: number, sum: number) => sums.map((each, i) => (i === at ? sum : each));

/** What an answer changes in the sums. `values` are the answers before it, with the sums as `sumArr`. */
export function truckChange(ref: string, value: unknown, values: ValueMap, sumInsured: number): TruckChange {
  const sums: readonly number[] = values.sumArr ?? noSums;
  const [, amountOf] = /^(.*)_per_vehicle$/.exec(ref) ?? [];
  const at = truckClasses.indexOf(amountOf ?? ref);
  if (at < 0) return {sums};
  if (!amountOf) {
    if (value !== 'no') return {sums};
    return {sums: withSum(sums, at, 0), patch: {[`${ref}_per_vehicle`]: '0', [`${ref}_detail`]: ''}};
  }
  const changed = withSum(sums, at, (Number(value) || 0) * (Number(values[`${amountOf}_detail`]) || 0));
  if (changed.reduce((total, sum) => total + sum, 0) <= sumInsured) return {sums: changed};
  return {sums: withSum(sums, at, 0), patch: {[ref]: '0'}, isTooMuch: true};
}
