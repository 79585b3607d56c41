import type {LifeCover, LifeSummaryRequest} from '@/core/records/life';
import {kindOf, memberDiscounts, periods, premiumOf, riders} from '../seed/lifePackages';
import {baht} from './money';

/** Divides a yearly premium by the number of payments a year. Rounds up to whole baht if there are several payments. */
export function perPeriod(yearly: number, pay_period: unknown): number {
  const count = periods[String(pay_period)] ?? 1;
  return count === 1 ? baht(yearly) : Math.ceil(yearly / count);
}

/** Returns a package's covers with their premiums for one person, and the total premium. */
export function lifePremium(choice: LifeSummaryRequest & {isMember?: boolean}) {
  const {set_package_name, main, additional, age, sex, pay_period, isMember} = choice;
  const discounts = isMember ? memberDiscounts(set_package_name) : [];
  const quoted = (cover: LifeCover, amount: unknown, rate: number, index: number) => ({
    name_package: '',
    ...cover,
    premium: premiumOf(Number(amount), rate, age, sex),
    discount_percent: discounts[index] ?? 0,
  });
  const quote = {
    main: quoted(main, main.sum_insured, kindOf(set_package_name).rate, 0),
    additional: additional.map((rider, at) => {
      const listed = riders.find(({name_package}) => name_package === rider.name_package);
      return quoted(rider, rider.option, listed?.rate ?? 0.01, at + 1);
    }),
  };
  const total_premium = quote.additional.reduce((sum, {premium}) => sum + premium, quote.main.premium);
  return {...quote, age, total_premium, total_premium_per_period: perPeriod(total_premium, pay_period)};
}
