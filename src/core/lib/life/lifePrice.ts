import {parseBaht} from '@/core/lib/payment/figures';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {LifeCover, LifePlan} from '@/core/records/life';

const formatAmount = (amount?: number | string | null) =>
  typeof amount === 'string' ? amount : convertStrToFormat(String(amount ?? 0), 'money');

const isDiscounted = ({premium, percent_discount}: LifeCover) =>
  parseBaht(premium) > 0 && parseBaht(percent_discount) > 0;

/**
 * Returns the price of a life insurance plan as text. For members, `isReduced` tells whether they get a discount. For
 * other users, `period` is the premium for each payment period, unless the premium is paid yearly.
 */
export function describeLifePrice(plan: LifePlan, isMember: boolean) {
  const {main, additional, total_premium, total_discount, total_premium_per_period, pay_period} = plan;
  const price = `ราคา ${formatAmount(total_premium)} บาท`;
  if (isMember)
    return {price, isReduced: parseBaht(total_discount) > 0 || [main ?? {}, ...(additional ?? [])].some(isDiscounted)};
  const isYearly = (pay_period ?? 'รายปี') === 'รายปี';
  return {
    price,
    isReduced: false,
    premiumPerPeriod: isYearly ? undefined : `${formatAmount(total_premium_per_period)} (${pay_period})`,
  };
}
