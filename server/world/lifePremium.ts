import type {QuotedCover} from '@/core/records/life';
import type {OpenRecord} from '@/core/types/records';
import {kindOf, periods, premiumOf, riders} from '../seed/lifePackages';

/** Premiums of a package for one person, in the order of its covers. */
export function lifePremium({set_package_name, main, additional = [], age, sex, pay_period}: OpenRecord) {
  const {rate} = kindOf(set_package_name);
  const quoted = (cover: OpenRecord, premium: number) =>
    ({...cover, premium, discount_percent: 0}) as OpenRecord & QuotedCover;
  const quote = {
    main: quoted(main, premiumOf(Number(main.sum_insured), rate, age, sex)),
    additional: (additional as OpenRecord[]).map((rider) => {
      const known = riders.find(({name_package}) => name_package === rider.name_package);
      return quoted(rider, premiumOf(Number(rider.option), known?.rate ?? 0.01, age, sex));
    }),
  };
  const total_premium = quote.additional.reduce((sum, {premium}) => sum + premium, quote.main.premium);
  return {
    ...quote,
    age,
    total_premium,
    total_premium_per_period: Math.ceil(total_premium / (periods[pay_period] ?? 1)),
  };
}
