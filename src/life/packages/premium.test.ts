/*
 * Tests the path from the user's answers to the data for the summary and the quotation:
 * premiumRequest builds the request, quotedPackage adds the server's premiums and packageChoice
 * adds the person. All tests share one package, one set of answers and one server response.
 */
import type {LifePackageSet, LifePremium} from '@/core/records/life';
import {packageChoice, premiumRequest, quotedPackage} from './premium';

const set: LifePackageSet = {
  set_package_name: 'สุขภาพยืนยาว',
  set_type: 'สุขภาพ',
  main: {company: 'ก', logo_path: 'logo', name_package: 'หลัก', sum_insured: 300_000},
  additional: [
    {name_package: 'รักษา', option: 1_000_000},
    {name_package: 'ชดเชย', option: 1_000},
  ],
  min_age: 15,
  max_age: 65,
  total_premium: 1,
};
const chosen = {birth_day: '5', birth_month: '1', birth_year: '2533', gender: 'หญิง', pay_period: 'รายปี'};
/**
 * One premium is text, as the amounts must be parsed before they are added.
 */
const told: LifePremium = {
  main: {name_package: 'หลัก', premium: 10_000, discount_percent: 10},
  additional: [
    {name_package: 'รักษา', premium: '2000.00' as unknown as number},
    {name_package: 'ชดเชย', premium: 500.5, discount_percent: 5},
  ],
  age: 36,
  total_premium_per_period: 12_500.5,
};

test('creates a premium request once all required answers are given', () => {
  expect(premiumRequest(set, {...chosen, gender: ''})).toBeUndefined();
  // Missing riders become an empty list, and the Buddhist year 2533 becomes 1990 (2533 - 543).
  expect(premiumRequest({...set, additional: undefined}, chosen)).toEqual({
    set_package_name: 'สุขภาพยืนยาว',
    company: 'ก',
    main: set.main,
    additional: [],
    birthDate: '1990-1-5',
    sex: 'F',
    pay_period: 'รายปี',
  });
  // The month is passed on as given, so "01" keeps its zero.
  expect(premiumRequest(set, {...chosen, birth_month: '01', gender: 'ชาย'})).toMatchObject({
    birthDate: '1990-01-5',
    sex: 'M',
    additional: set.additional,
  });
});

/**
 * Runs all three steps. The extra data_gender must not reach the result.
 */
const choice = (isMember: boolean, typed = {}) => {
  // The answers are numbers if the server's option lists contain numbers.
  const answers = {...chosen, birth_day: 5, birth_month: 1, birth_year: 2533, ...typed, data_gender: []};
  return packageChoice(quotedPackage(premiumRequest(set, answers)!, told, isMember), answers, isMember);
};
/**
 * The total is the sum of the covers, 10,000 + 2,000 + 500.50, not the package's own total_premium
 * of 1.
 */
const plan = {
  set_package_name: 'สุขภาพยืนยาว',
  company: 'ก',
  age: 36,
  sex: 'F',
  pay_period: 'รายปี',
  total_premium: '12,500.50',
};
const birth = {birth_day: '5', birth_month: '1', birth_year: '2533'};

test('for an agent, the selected package contains the full premiums', () => {
  const typed = {title: 'นาง', name: 'มานี', lastname: 'มีนา', tel: '0812345678'};
  const priced = {
    ...plan,
    main: {...set.main, premium: 10_000, premium_after_discount: 10_000},
    additional: [
      {name_package: 'รักษา', option: 1_000_000, premium: 2_000, premium_after_discount: 2_000},
      {name_package: 'ชดเชย', option: 1_000, premium: 500.5, premium_after_discount: 500.5},
    ],
  };
  // Without membership the discounts in the response are ignored and no discount totals are added.
  // Only DetailObj has the premium per period.
  expect(choice(false, typed)).toEqual({
    fullName: 'มานี มีนา',
    summaryObj: priced,
    DetailObj: {...typed, ...birth, ...priced, total_premium_per_period: 12_500.5},
  });
});

test("calculates a member's discount on each cover", () => {
  const {fullName, summaryObj, DetailObj} = choice(true);
  // Both names are missing, which leaves just the space between them.
  expect(fullName).toBe(' ');
  // 10% off 10,000 gives 9,000, and 5% off 500.50 gives 475.475, rounded to 475.48. The second
  // cover has no discount.
  expect([summaryObj.main, ...summaryObj.additional!].map((cover) => cover?.premium_after_discount)).toEqual([
    9_000, 2_000, 475.48,
  ]);
  // Together the two totals make up the full 12,500.50.
  const totals = {total_premium_after_discount: 11_475.48, total_discount: 1_025.02};
  expect(summaryObj).toMatchObject({...plan, ...totals});
  expect(DetailObj).toEqual({...birth, ...summaryObj, total_premium_per_period: 12_500.5});
});
