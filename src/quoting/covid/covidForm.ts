import {NEW_WORK, TRANSFERRED_WORK} from '@/constants/jobs/workTypes';
import {covidTestFill} from '@/constants/nonmotor/covidTestFill';
import {currentTime} from '@/core/clock';
import {toList} from '@/core/forms/given';
import {birthDate, splitBirthDate} from '@/core/lib/dates/birthDate';
import {calOverWarrantyCovid} from '@/core/lib/dates/coverDates';
import {addDays, addYears, dateText, toDate} from '@/core/lib/dates/dates';
import {percentageOf, roundToSatang} from '@/core/lib/payment/figures';
import {ID_DIGITS, PHONE_DIGITS, POSTCODE_DIGITS, to2Digit} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import type {CovidApplication, CovidDefaults, CovidPlan, SavedCovidSale} from '@/core/records/covid';
import type {FieldOption} from '@/core/types/form';
import {addressLists, addressPatch, type PostalTable} from '@/forms/fields/address';
import {emptyValues} from '@/forms/fields/defaultStates';
import {filterPersonTitles} from '@/forms/fields/holderTypes';
import {checkStateCovid, hasNoBlankAnswers, pickDefinedAnswers} from '@/forms/fields/requiredKeys';
import {hasLength} from '@/forms/fields/typedText';
import {type FieldChange, isSameAnswer} from '@/forms/fields/useFormScreen';
import {applicationKeys, type CovidAnswers, type CovidPatch, otherKeys} from './covidAnswers';

export const COVID = 'ประกันโควิด';

export interface LoadedSale {
  defaults: CovidDefaults;
  /** The available plans, or the plan of a saved sale. */
  plans: readonly CovidPlan[];
  saved?: SavedCovidSale;
}

/** Returns the dates of a one-year cover that starts today, or tomorrow if it is 17:00 or later. */
export function coverDates(now = currentTime()) {
  const start = calOverWarrantyCovid(undefined, now) ? addDays(now, 1) : now;
  return {date_warranty: dateText(start), date_exp: dateText(addYears(start, 1))};
}

/** Returns new dates if it is too late for the cover to start on the selected date, otherwise `undefined`. */
export function postponedCoverPatch({date_warranty}: CovidAnswers, now = currentTime()) {
  const earliest = coverDates(now);
  return date_warranty < earliest.date_warranty ? earliest : undefined;
}

/** Returns the option lists and the initial answers of the application. */
export function initialCovidAnswers(defaults: CovidDefaults, saved?: SavedCovidSale): CovidAnswers {
  const table = toList(defaults.address);
  const restored = saved && savedAnswers(saved);
  return {
    ...emptyValues(...applicationKeys, ...otherKeys),
    ...coverDates(),
    typecovid: COVID,
    isCheck: false,
    pay_type: 'โอนเงิน',
    img_covid_idcard: '',
    img_covid_bill: '',
    data_title: filterPersonTitles(defaults.data_title),
    data_career: toList(defaults.career),
    data_personal: toList(defaults.personal),
    data_day: toList(defaults.data_day),
    data_month: toList(defaults.data_month),
    data_year: toList(defaults.data_year),
    ...restored,
    ...(restored
      ? addressLists(table, restored)
      : {data_amphoes: uniqueKey('amphoe', table), data_districts: uniqueKey('district', table)}),
  };
}

function savedAnswers(saved: SavedCovidSale): Partial<CovidAnswers> {
  const {tel = '', Sex = ''} = saved;
  const restoredKeys = [...applicationKeys, 'show_price', 'quo_num', 'date_warranty', 'date_exp'] as const;
  return {
    ...Object.fromEntries(restoredKeys.filter((key) => saved[key]).map((key) => [key, saved[key]])),
    ...splitBirthDate(saved.birthDate),
    telplan: tel,
    tel,
    sex: Sex,
    isCheck: true,
  };
}

const comparableFacts = (answers: Partial<CovidAnswers>, company?: string, product?: string) =>
  JSON.stringify([company, product, birthDate(answers), ...applicationKeys.map((key) => String(answers[key] ?? ''))]);

/** Whether the plan, the birth date and the answers listed in `applicationKeys` are the same as in a saved sale. */
export function isSameAsSaved(
  answers: CovidAnswers,
  {company, name_product}: PlanWithCommission,
  saved: SavedCovidSale,
) {
  const [plan] = toList(saved.package);
  return (
    comparableFacts(answers, company, name_product) ===
    comparableFacts(savedAnswers(saved), plan?.company, plan?.name_package)
  );
}

/** Returns the insurer, name and premium of a plan, and the commission that the seller earns on it. */
export function planWithCommission(plan: CovidPlan, taxRate: number) {
  const {company, name_package, amount, amount_before_vat, per_com} = plan;
  const combefore = percentageOf(Number(amount_before_vat), Number(per_com));
  const tax = roundToSatang(combefore * taxRate);
  return {
    company,
    name_product: name_package,
    package: `${company} Pakage ${amount}`,
    amount: Number(amount_before_vat),
    amount_pay: amount,
    beanet_price: amount,
    combefore,
    tax,
    comtax: roundToSatang(combefore - tax),
  };
}
export type PlanWithCommission = ReturnType<typeof planWithCommission>;

const parseAgeRange = ({age}: CovidPlan) => String(age).split('-').map(Number);

/** Returns the birth years for a plan's age range, except for the highest age. The indexes of `years` are ages. */
export const allowedBirthYearsForPlan = (plan: CovidPlan, years: readonly FieldOption[]) =>
  years.slice(...parseAgeRange(plan));

/** Whether someone born in `birthYear` is too old or too young for a plan. `false` if the year is empty. */
export function isOutsideAges(plan: CovidPlan, years: readonly FieldOption[], birthYear: unknown): boolean {
  const [youngest, oldest] = parseAgeRange(plan).map((age) => Number(years[age]?.value));
  const year = Number(birthYear);
  return year > 0 && (year < oldest || year > youngest);
}

/** Returns all answers that change when the user enters a new one, including the new answer itself. */
export function covidFormPatch(change: FieldChange, answers: CovidAnswers, table: PostalTable): CovidPatch {
  const {ref, value, option} = change;
  const filled = option ? null : covidTestFill(answers.name);
  return {...filled, [ref]: value, ...dependentAnswersPatch(change, answers, table)};
}

function dependentAnswersPatch(change: FieldChange, answers: CovidAnswers, table: PostalTable): CovidPatch | undefined {
  const {ref, value} = change;
  // Selecting the same option again must not clear the answers that depend on it.
  if (isSameAnswer(change, answers)) return undefined;
  switch (ref) {
    case 'personal':
      return {personal_name: ''};
    case 'typeworkcovid':
      return {img_covid_bill: '', pay_type: 'โอนเงิน'};
    case 'date_warranty': {
      const start = toDate(value) ?? currentTime();
      return {date_warranty: dateText(start), date_exp: dateText(addYears(start, 1))};
    }
    default: {
      const patch = addressPatch(table, change, answers);
      if (!patch || ref === 'zipcode' || hasLength(answers.zipcode, POSTCODE_DIGITS)) return patch;
      // Without a complete postcode, leaves the province and the postcode as they are, because several provinces have
      // districts of the same name.
      const {province: _, zipcode: __, ...rest} = patch;
      return rest;
    }
  }
}

export const isTransferredPolicy = ({typeworkcovid}: Partial<CovidAnswers>) => typeworkcovid === TRANSFERRED_WORK;
export const isNewPolicy = ({typeworkcovid}: Partial<CovidAnswers>) => typeworkcovid === NEW_WORK;

/** Returns which numbers are incomplete: a phone number or the ID card number. Empty numbers are ignored. */
export const findIncompleteNumbers = ({telplan, tel, idcard}: Partial<CovidAnswers>) => ({
  phone: [telplan, tel].some((number) => number && !hasLength(number, PHONE_DIGITS)),
  idcard: Boolean(idcard) && !hasLength(idcard, ID_DIGITS),
});

const questions = checkStateCovid.filter((key) => !key.startsWith('img_'));

function hasRequiredAnswers(answers: Partial<CovidAnswers>, extraKeys: readonly (keyof CovidAnswers)[]) {
  const {phone, idcard} = findIncompleteNumbers(answers);
  return !phone && !idcard && hasNoBlankAnswers(pickDefinedAnswers(answers, [...questions, ...extraKeys]));
}

/** Whether all required answers are given. After the application has been saved, this includes the images to attach. */
export function isApplicationComplete(answers: CovidAnswers): boolean {
  if (!answers.quo_num) return canSave(answers);
  const isByQr = answers.pay_type === 'QRCode';
  return hasRequiredAnswers(answers, isByQr ? ['img_covid_idcard'] : ['img_covid_idcard', 'img_covid_bill']);
}

export const canSave = (answers: Partial<CovidAnswers>) =>
  hasRequiredAnswers(answers, isTransferredPolicy(answers) ? ['show_price'] : []);

/**
 * Whether the policy can be ordered. Besides the answers, this requires an image of the ID card, and either a Thai QR
 * payment or the image of a payment slip or refund receipt.
 */
export const canOrder = (answers: CovidAnswers) =>
  hasRequiredAnswers(answers, ['img_covid_idcard', answers.pay_type === 'QRCode' ? 'isPay' : 'img_covid_bill']);

/** Returns the request body for saving the application. The order contains the same data. */
export function applicationBody(answers: CovidAnswers, figures: PlanWithCommission): CovidApplication {
  const {date_warranty, date_exp, show_price} = answers;
  const {beanet_price, name_product, company, amount, combefore, comtax, tax} = figures;
  const isTransfer = isTransferredPolicy(answers);
  // The broker pays no commission on a transferred policy.
  const formatCommission = (sum: number) => (isTransfer ? '0' : to2Digit(sum));
  return {
    date_warranty,
    date_exp,
    beanet_price,
    name_product,
    company,
    amount,
    ...Object.fromEntries(applicationKeys.map((key) => [key, answers[key]])),
    date_birthday: birthDate(answers),
    show_price: isTransfer ? show_price : '',
    combefore: formatCommission(combefore),
    comtax: formatCommission(comtax),
    tax: formatCommission(tax),
  };
}
