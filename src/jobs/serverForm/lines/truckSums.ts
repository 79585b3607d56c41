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
  exceedsSumInsured?: boolean;
}

const numberIn = (answer: unknown) => Number(convertFormatToStr(answer)) || 0;

const sumsOf = (answers: ValueMap) =>
  truckClasses.map((truck) =>
    answers[truck] === 'no' ? 0 : numberIn(answers[`${truck}_per_vehicle`]) * numberIn(answers[`${truck}_detail`]),
  );

/** What an answer changes: whether there are lorries of a class, how many, and for how much each is insured. */
export function evaluateTruckAnswer(ref: string, value: unknown, values: ValueMap, sumInsured: number): TruckChange {
  const answers = {...values, [ref]: value};
  const sums = sumsOf(answers);
  const truck = ref.replace(/_(detail|per_vehicle)$/, '');
  if (!truckClasses.includes(truck)) return {sums};

  const amountKey = `${truck}_per_vehicle`;
  const countKey = `${truck}_detail`;
  if (answers[truck] === 'no') return {sums, patch: {[amountKey]: '0', [countKey]: ''}};

  const total = sums.reduce((sum, each) => sum + each, 0);
  if (total > sumInsured) {
    const patch = {[amountKey]: ''};
    return {sums: sumsOf({...answers, ...patch}), patch, exceedsSumInsured: true};
  }
  // The form takes the "0" of a class without lorries for an answer. Clear it, so that the amount is asked for.
  if (ref === countKey && answers[amountKey] === '0') return {sums, patch: {[amountKey]: ''}};
  return {sums};
}
