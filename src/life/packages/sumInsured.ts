import {parseBaht} from '@/core/lib/payment/figures';
import {convertStrToFormat, moneyText} from '@/core/lib/text/formats';
import type {LifeCover, LifePackageSet} from '@/core/records/life';

type Bounds = Pick<LifeCover, 'minimum_sum_insured' | 'maximum_sum_insured'>;

/** Whether the buyer has to choose the sum insured. */
export const needsSumInsured = ({main: {sum_insured}}: LifePackageSet) => !parseBaht(sum_insured);

/** Whether the typed text can still become a valid sum: it only has digits and doesn't exceed the maximum. */
export const canBecomeSum = (typed: string, {maximum_sum_insured}: Bounds) =>
  /^\d*$/.test(typed) && Number(typed) <= (parseBaht(maximum_sum_insured) || Infinity);

export const isSumWithinBounds = (typed: string, bounds: Bounds) =>
  typed !== '' && canBecomeSum(typed, bounds) && Number(typed) >= parseBaht(bounds.minimum_sum_insured);

/** Returns the maximum and the minimum sum insured as formatted strings. */
export const formatBounds = ({maximum_sum_insured, minimum_sum_insured}: Bounds) =>
  [convertStrToFormat(maximum_sum_insured, 'money'), moneyText(minimum_sum_insured)] as const;

export const withSum = (item: LifePackageSet, sum_insured: string): LifePackageSet => ({
  ...item,
  main: {...item.main, sum_insured},
});

/** Returns the package with the given sum insured, or `undefined` if it isn't sold with that sum. */
export function packageWithSum(item: LifePackageSet, sum: string): LifePackageSet | undefined {
  if (!needsSumInsured(item)) return parseBaht(item.main.sum_insured) === Number(sum) ? item : undefined;
  return isSumWithinBounds(sum, item.main) ? withSum(item, sum) : undefined;
}
