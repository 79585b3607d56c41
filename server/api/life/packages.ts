/*
 * Answers package queries from the seed lists and leaves the amounts to `lifePremium` and
 * `lifeSummary`. The premium route works out the age from the birth date and holds it against the
 * package's limits, while the summary route takes the age from the request.
 */
import {toDate} from '@/core/lib/dates/dates';
import {
  GET_BEST_SELLER_LIFE,
  GET_COMPANIES_LIFE,
  GET_PACKAGES_SET_LIFE,
  GET_PREMIUM_LIFE,
  GET_SUMMARY_LIFE,
} from '@/core/net/endpoints';
import {notFound, Refusal} from '../../http/refusal';
import {get, post, type Route} from '../../http/routes';
import {lifePackages, packageInsurers} from '../../seed/lifePackages';
import {ageOf} from '../../world/age';
import {lifePremium} from '../../world/lifePremium';
import {lifeSummary} from '../../world/lifeSummary';

/** Endpoints for packages, their premiums and their year-by-year summaries. */
export const packages: Route[] = [
  get(GET_COMPANIES_LIFE, () => packageInsurers),
  post(GET_PACKAGES_SET_LIFE, ({body}) =>
    lifePackages.filter(({set_type, main}) =>
      body.company ? main.company === body.company : set_type === body.set_type,
    ),
  ),
  get(GET_BEST_SELLER_LIFE, () => [...lifePackages].sort((one, other) => other.count! - one.count!).slice(0, 8)),
  post(
    GET_PREMIUM_LIFE,
    ({body, user}) => {
      const lifePackage = lifePackages.find(({set_package_name}) => set_package_name === body.set_package_name);
      if (!lifePackage) throw notFound('แพ็กเกจ');
      // Comparisons with NaN are false, so an unreadable date has to be stopped before the age
      // limits are tested.
      if (!toDate(body.birthDate)) throw new Refusal('กรุณาระบุวันเดือนปีเกิดอีกครั้ง');
      const age = ageOf(body.birthDate);
      // Both limits are inclusive, so someone exactly at `max_age` is still accepted.
      if (age < lifePackage.min_age || age > lifePackage.max_age)
        throw new Refusal(`แพ็กเกจนี้สำหรับอายุ ${lifePackage.min_age} - ${lifePackage.max_age} ปี`);
      // Age and membership follow the spread, so the computed age and the user's profile win over
      // fields of the same name in the request.
      return lifePremium({...body, age, isMember: user.profile.type_agent === 'buy'});
    },
    {set_package_name: 'แพ็กเกจ', main: 'แผนหลัก', birthDate: 'วันเกิด', sex: 'เพศ', pay_period: 'งวดการชำระ'},
  ),
  post(GET_SUMMARY_LIFE, ({body}) => lifeSummary({...body, age: Number(body.age)}), {main: 'แผนหลัก', age: 'อายุ'}),
];
