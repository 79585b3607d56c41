import {convertFormatToStr} from '@/core/lib/text/formats';
import type {ValueMap} from '@/core/types/form';

/** The classes of lorries among which the user divides the sum insured. `truck_total` means lorries with a trailer. */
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

/** A sum of 0 for each class. */
export const noSums: readonly number[] = truckClasses.map(() => 0);

interface TruckChange {
  /** The sum insured for all lorries of each class, in the order of `truckClasses`. */
  sums: readonly number[];
  /** The answers that change with the new one. They may override the new answer itself. */
  patch?: ValueMap;
  /** Whether the new answer makes the total of all classes exceed the sum insured of the policy. */
  exceedsSumInsured?: boolean;
}

const toNumber = (answer: unknown) => Number(convertFormatToStr(answer)) || 0;

const calculateSums = (answers: ValueMap) =>
  truckClasses.map((truck) =>
    answers[truck] === 'no' ? 0 : toNumber(answers[`${truck}_per_vehicle`]) * toNumber(answers[`${truck}_detail`]),
  );

/** Returns how a new answer changes the sums insured for lorries, and which other answers change with it. */
export function evaluateTruckAnswer(ref: string, value: unknown, values: ValueMap, sumInsured: number): TruckChange {
  const answers = {...values, [ref]: value};
  const sums = calculateSums(answers);
  const truck = ref.replace(/_(detail|per_vehicle)$/, '');
  if (!truckClasses.includes(truck)) return {sums};

  const amountKey = `${truck}_per_vehicle`;
  const countKey = `${truck}_detail`;
  if (answers[truck] === 'no') return {sums, patch: {[amountKey]: '0', [countKey]: ''}};

  const total = sums.reduce((sum, each) => sum + each, 0);
  if (total > sumInsured) {
    const patch = {[amountKey]: ''};
    return {sums: calculateSums({...answers, ...patch}), patch, exceedsSumInsured: true};
  }
  // Once a class has lorries, clears its amount "0", so that the user has to enter an amount.
  if (ref === countKey && answers[amountKey] === '0') return {sums, patch: {[amountKey]: ''}};
  return {sums};
}
