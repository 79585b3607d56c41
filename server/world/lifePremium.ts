import type {QuotedCover} from '@/core/records/life';
import type {OpenRecord} from '@/core/types/records';
import {kindOf, periods, premiumOf, riders} from '../seed/lifePackages';

/** What members are let off, in percent. */
const MEMBER_DISCOUNT = {main: 10, ชดเชยรายวัน: 5} as Record<string, number>;

export const perPeriod = (yearly: number, pay_period: unknown) =>
  Math.ceil(yearly / (periods[String(pay_period)] ?? 1));

/** Premiums of a package for one person, in the order of its covers. */
export function lifePremium({set_package_name, main, additional = [], age, sex, pay_period, isMember}: OpenRecord) {
  const {rate} = kindOf(set_package_name);
  const quoted = (cover: OpenRecord, premium: number, name = cover.name_package) =>
    ({...cover, premium, discount_percent: (isMember && MEMBER_DISCOUNT[name]) || 0}) as OpenRecord & QuotedCover;
  const quote = {
    main: quoted(main, premiumOf(Number(main.sum_insured), rate, age, sex), 'main'),
    additional: (additional as OpenRecord[]).map((rider) => {
      const known = riders.find(({name_package}) => name_package === rider.name_package);
      return quoted(rider, premiumOf(Number(rider.option), known?.rate ?? 0.01, age, sex));
    }),
  };
  const total_premium = quote.additional.reduce((sum, {premium}) => sum + premium, quote.main.premium);
  return {...quote, age, total_premium, total_premium_per_period: perPeriod(total_premium, pay_period)};
}
