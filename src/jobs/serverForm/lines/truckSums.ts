import {convertFormatToStr} from '@/core/lib/text/formats';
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

/** Nothing insured. */
export const noSums: readonly number[] = truckClasses.map(() => 0);

interface TruckChange {
  /** What is insured for all lorries of each class. */
  sums: readonly number[];
  /** What else changes among the answers. */
  patch?: ValueMap;
  /** The classes together would be insured for more than the policy allows. */
  isTooMuch?: boolean;
}

const numberIn = (answer: unknown) => Number(convertFormatToStr(answer)) || 0;

const sumsOf = (answers: ValueMap) =>
  truckClasses.map((truck) =>
    answers[truck] === 'no' ? 0 : numberIn(answers[`${truck}_per_vehicle`]) * numberIn(answers[`${truck}_detail`]),
  );

/** What an answer changes: whether there are lorries of a class, how many, and for how much each is insured. */
export function truckChange(ref: string, value: unknown, values: ValueMap, sumInsured: number): TruckChange {
  const answers = {...values, [ref]: value};
  const truck = ref.replace(/_(detail|per_vehicle)$/, '');
  const sums = sumsOf(answers);
  if (!truckClasses.includes(truck)) return {sums};
  const [amount, number] = [`${truck}_per_vehicle`, `${truck}_detail`];
  if (answers[truck] === 'no') return {sums, patch: {[amount]: '0', [number]: ''}};
  // The text "0" counts as an answer. As soon as there are lorries, the amount is asked for again, and also when it is
  // too much.
  if (sums.reduce((total, sum) => total + sum, 0) <= sumInsured)
    return {sums, ...(ref === number && answers[amount] === '0' && {patch: {[amount]: ''}})};
  const patch = {[amount]: ''};
  return {sums: sumsOf({...answers, ...patch}), patch, isTooMuch: true};
}
