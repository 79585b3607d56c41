import {toList} from '@/core/forms/given';
import {birthDate, calculateAge} from '@/core/lib/dates/birthDate';
import {isTitleValidFor, sexCode} from '@/core/lib/life/sex';
import {parseBaht, percentageOf, roundToSatang} from '@/core/lib/payment/figures';
import {moneyText} from '@/core/lib/text/formats';
import type {
  LifeCover,
  LifePackageChoice,
  LifePackageSet,
  LifePlan,
  LifePremium,
  LifePremiumRequest,
  LifeSummaryRequest,
} from '@/core/records/life';

/** The price of a package for one person, with the request for which it was calculated. */
export interface QuotedPackage {
  request: LifePremiumRequest;
  plan: PricedPlan;
}

export type PricedPlan = LifeSummaryRequest & {total_premium_per_period: number; additional: readonly LifeCover[]};

/** The answers about the person to be insured. Members don't enter the title, name and phone number. */
export interface InsuredAnswers {
  title?: string;
  name?: string;
  lastname?: string;
  tel?: string;
  birth_day?: number | string;
  birth_month?: number | string;
  /** In the Buddhist era. */
  birth_year?: number | string;
  gender?: string;
  pay_period?: string;
}

/** The answers that affect the premium of a package. */
const premiumFactors = ['birth_day', 'birth_month', 'birth_year', 'gender', 'pay_period'];
export const affectsPremium = (ref: string) => premiumFactors.includes(ref);

/**
 * Clears the date of birth and the sex if the title doesn't match them, as the title may then belong to another person.
 */
export const clearBirthdayUnlessTitleFits = (answers: InsuredAnswers): InsuredAnswers =>
  isTitleValidFor(answers.title, answers.gender, calculateAge(birthDate(answers)))
    ? answers
    : {...answers, birth_day: '', birth_month: '', birth_year: '', gender: ''};

/** Returns the request for a premium, or `undefined` while an answer that affects the premium is missing. */
export function premiumRequest(lifePackage: LifePackageSet, answers: InsuredAnswers): LifePremiumRequest | undefined {
  const {gender, pay_period} = answers;
  const born = birthDate(answers);
  if (!born || !gender || !pay_period) return undefined;
  const {set_package_name, main, additional} = lifePackage;
  return {
    set_package_name,
    company: main.company,
    main,
    additional: toList(additional),
    birthDate: born,
    sex: sexCode(gender),
    pay_period,
  };
}

/** Whether two requests have the same date of birth, sex and pay period. */
export const hasSamePersonAndPayPeriod = (one: LifePremiumRequest, other: LifePremiumRequest | undefined) =>
  one.birthDate === other?.birthDate && one.sex === other.sex && one.pay_period === other.pay_period;

const sumAmounts = (amounts: readonly number[]) => roundToSatang(amounts.reduce((total, amount) => total + amount, 0));

const parseCovers = ({main, additional}: LifePremium) =>
  [main, ...toList(additional)].map((cover) => ({...cover, premium: parseBaht(cover.premium)}));

/** Returns the yearly price of the package, including riders. */
export const yearlyPremium = (response: LifePremium) => sumAmounts(parseCovers(response).map(({premium}) => premium));

/** Returns the package with the premiums that the server has calculated. Only members get the discounts. */
export function quotedPackage(request: LifePremiumRequest, response: LifePremium, isMember: boolean): QuotedPackage {
  const quoted = parseCovers(response);
  const discounts = quoted.map(({premium, discount_percent}) =>
    isMember ? percentageOf(premium, parseBaht(discount_percent)) : 0,
  );
  const discountedPremiums = quoted.map(({premium}, index) => roundToSatang(premium - discounts[index]));
  // The server returns the covers in the order of the request.
  const covers = [request.main, ...request.additional].map(
    (cover, index): LifeCover => ({
      ...cover,
      premium: quoted[index].premium,
      premium_after_discount: discountedPremiums[index],
    }),
  );
  const memberTotals: Pick<LifePlan, 'total_premium_after_discount' | 'total_discount'> = {
    total_premium_after_discount: sumAmounts(discountedPremiums),
    total_discount: sumAmounts(discounts),
  };

  const [main, ...additional] = covers;
  const {set_package_name, company, sex, pay_period} = request;
  const plan: PricedPlan = {
    set_package_name,
    company,
    main,
    additional,
    age: Math.trunc(response.age),
    sex,
    pay_period,
    total_premium: moneyText(yearlyPremium(response)),
    ...(isMember && memberTotals),
    total_premium_per_period: response.total_premium_per_period,
  };
  return {request, plan};
}

/** Returns the priced package with the data of the insured, for the summary and the quotation. */
export function packageChoice({plan}: QuotedPackage, answers: InsuredAnswers, isMember: boolean): LifePackageChoice {
  const {total_premium_per_period, ...summaryObj} = plan;
  const {name = '', lastname = '', title, tel} = answers;
  const customer: Partial<LifePackageChoice['DetailObj']> = isMember ? {} : {title, name, lastname, tel};
  return {
    fullName: `${name} ${lastname}`,
    summaryObj,
    DetailObj: {
      ...customer,
      birth_day: String(answers.birth_day),
      birth_month: String(answers.birth_month),
      birth_year: String(answers.birth_year),
      ...plan,
    },
  };
}
