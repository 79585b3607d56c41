import type {OpenRecord} from '@/core/types/records';
import {kindOf} from '../seed/lifePackages';
import {lifePremium} from './lifePremium';

/** What a package costs and gives, year by year. */
export function lifeSummary(choice: OpenRecord) {
  const {main, additional, age} = lifePremium(choice);
  const {type, coverage_time, pay_time} = kindOf(choice.set_package_name);
  const years = type === 'ตลอดชีพ' ? coverage_time - age : coverage_time;
  const sum = Number(main.sum_insured);
  const saves = type !== 'ชั่วระยะเวลา';
  return {
    age,
    main: {...main, type, coverage_time, pay_time, pay_type: ''},
    additional,
    table: Array.from({length: years}, (_, year) => {
      const paid = Math.min(year + 1, pay_time);
      return {
        age: age + year,
        premium: year < pay_time ? main.premium : 0,
        total_premium: main.premium * paid,
        payback: saves && year === years - 1 ? sum : 0,
        total_payback: saves && year === years - 1 ? sum : 0,
        death_benefit: Math.max(sum, main.premium * paid),
        cash_surrender: saves ? Math.round(main.premium * paid * 0.7) : 0,
        discount_amount: 0,
        percent_discount: 0,
      };
    }),
  };
}
