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
import type {CovidDefaults, CovidPlan, SavedCovidSale} from '@/core/records/covid';
import type {FieldOption, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {addressLists, addressPatch, type PostalTable} from '@/forms/fields/address';
import {filterPersonTitles} from '@/forms/fields/holderTypes';
import {checkStateCovid, isComplete, pickRequiredAnswers} from '@/forms/fields/requiredKeys';
import {hasLength} from '@/forms/fields/typedText';
import type {FieldChange} from '@/forms/fields/useFormScreen';

export const COVID = 'ประกันโควิด';

export interface OpenedSale {
  defaults: CovidDefaults;
  /** The plans to choose from; of a saved sale the chosen one. */
  plans: readonly CovidPlan[];
  saved?: SavedCovidSale;
}

/** The answers as the server gets them and gives them back. */
const applicationKeys = [
  'typecovid',
  'title',
  'name',
  'lastname',
  'idcard',
  'email',
  'telplan',
  'sex',
  'career',
  'personal',
  'title_2',
  'personal_name',
  'personal_lastname',
  'address',
  'zipcode',
  'amphoe',
  'district',
  'province',
  'choice1',
  'choice2',
  'choice3',
  'detailchoice',
  'typeworkcovid',
];
/** Answers that travel in another form, by other ways or not at all. */
const otherKeys = ['birth_day', 'birth_month', 'birth_year', 'tel', 'show_price', 'quo_num', 'isPay'];

/** A cover lasts a year. From 17:00 on it starts tomorrow. */
export function coverDates(now = currentTime()) {
  const start = calOverWarrantyCovid(undefined, now) ? addDays(now, 1) : now;
  return {date_warranty: dateText(start), date_exp: dateText(addYears(start, 1))};
}

/** The dates of a cover whose first day has passed since it was chosen. No policy covers the days before it is ordered. */
export function movedCover({date_warranty}: ValueMap, now = currentTime()) {
  const earliest = coverDates(now);
  return String(date_warranty) < earliest.date_warranty ? earliest : undefined;
}

/** What the application begins with, and the lists from which it is answered. */
export function startOfCovidForm(defaults: CovidDefaults, saved?: SavedCovidSale): ValueMap {
  const table = toList(defaults.address);
  const answers = {
    ...Object.fromEntries([...applicationKeys, ...otherKeys].map((key) => [key, ''])),
    ...coverDates(),
    typecovid: COVID,
    isCheck: false,
    pay_type: 'โอนเงิน',
    img_covid_idcard: '',
    img_covid_bill: '',
    ...(saved && savedAnswers(saved)),
  };
  return {
    ...answers,
    data_title: filterPersonTitles(defaults.data_title),
    data_career: toList(defaults.career),
    data_personal: toList(defaults.personal),
    data_day: toList(defaults.data_day),
    data_month: toList(defaults.data_month),
    data_year: toList(defaults.data_year),
    ...(saved
      ? addressLists(table, answers)
      : {data_amphoes: uniqueKey('amphoe', table), data_districts: uniqueKey('district', table)}),
  };
}

function savedAnswers(saved: SavedCovidSale): ValueMap {
  const {tel = '', Sex = ''} = saved;
  const kept = [...applicationKeys, 'show_price', 'quo_num', 'date_warranty', 'date_exp'];
  return {
    ...Object.fromEntries(kept.filter((key) => saved[key]).map((key) => [key, saved[key]])),
    ...splitBirthDate(saved.birthDate),
    telplan: tel,
    tel,
    sex: Sex,
    isCheck: true,
  };
}

const factsOf = (answers: ValueMap, company?: string, product?: string) =>
  JSON.stringify([company, product, birthDate(answers), ...applicationKeys.map((key) => String(answers[key] ?? ''))]);

/** Whether this is what the server holds. */
export function isSavedAs(answers: ValueMap, {company, name_product}: PlanFigures, saved: SavedCovidSale) {
  const [plan] = toList(saved.package);
  return factsOf(answers, company, name_product) === factsOf(savedAnswers(saved), plan?.company, plan?.name_package);
}

/** What a plan costs and what its seller earns. */
export function planFigures(plan: CovidPlan, taxRate: number) {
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
export type PlanFigures = ReturnType<typeof planFigures>;

const agesOf = ({age}: CovidPlan) => String(age).split('-').map(Number);

/** The birth years that a plan takes. `years` holds at each position the year in which people of that age were born. */
export const yearsFor = (plan: CovidPlan, years: readonly FieldOption[]) => years.slice(...agesOf(plan));

/** Whether someone is too old or too young for a plan. */
export function isOutsideAges(plan: CovidPlan, years: readonly FieldOption[], birthYear: unknown): boolean {
  const [youngest, oldest] = agesOf(plan).map((age) => Number(years[age]?.value));
  const year = Number(birthYear);
  return year > 0 && (year < oldest || year > youngest);
}

/** What else a new answer changes. */
export function covidFormChange(change: FieldChange, answers: ValueMap, table: PostalTable): ValueMap {
  const {ref, value, option} = change;
  const filled = option ? null : covidTestFill(String(answers.name));
  return {...filled, [ref]: value, ...followingAnswers(change, answers, table)};
}

function followingAnswers(change: FieldChange, answers: ValueMap, table: PostalTable): ValueMap | undefined {
  const {ref, value} = change;
  // A second tap on the same answer clears nothing.
  if (value === answers[ref]) return undefined;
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
      const place = addressPatch(table, change, answers);
      if (!place || ref === 'zipcode' || hasLength(answers.zipcode, POSTCODE_DIGITS)) return place;
      // Districts of one name lie in several provinces. Only a postcode tells which one is meant.
      const {province: _, zipcode: __, ...rest} = place;
      return rest;
    }
  }
}

export const isTransferred = ({typeworkcovid}: ValueMap) => typeworkcovid === TRANSFERRED_WORK;
export const isNewWork = ({typeworkcovid}: ValueMap) => typeworkcovid === NEW_WORK;

/** Numbers that are typed, but not whole. */
export const brokenNumbers = ({telplan, tel, idcard}: ValueMap) => ({
  phone: [telplan, tel].some((number) => number && !hasLength(number, PHONE_DIGITS)),
  idcard: Boolean(idcard) && !hasLength(idcard, ID_DIGITS),
});

const questions = checkStateCovid.filter((key) => !key.startsWith('img_'));

function hasAnswers(answers: ValueMap, more: readonly string[]) {
  const {phone, idcard} = brokenNumbers(answers);
  return !phone && !idcard && isComplete(pickRequiredAnswers(answers, [...questions, ...more]));
}

/** Whether the application can be saved. */
export const canSave = (answers: ValueMap) => hasAnswers(answers, isTransferred(answers) ? ['show_price'] : []);

/** Whether the policy can be ordered: with a copy of the ID card, and the money or its proof. */
export const canOrder = (answers: ValueMap) =>
  hasAnswers(answers, ['img_covid_idcard', answers.pay_type === 'QRCode' ? 'isPay' : 'img_covid_bill']);

/** The application as it is saved, and sent again with the order. */
export function application(answers: ValueMap, figures: PlanFigures): OpenRecord {
  const {date_warranty, date_exp, show_price} = answers;
  const {beanet_price, name_product, company, amount, combefore, comtax, tax} = figures;
  const isMoved = isTransferred(answers);
  // The broker pays no commission on a policy that only changes hands.
  const earned = (sum: number) => (isMoved ? '0' : to2Digit(sum));
  return {
    date_warranty,
    date_exp,
    beanet_price,
    name_product,
    company,
    amount,
    ...Object.fromEntries(applicationKeys.map((key) => [key, answers[key]])),
    date_birthday: birthDate(answers),
    show_price: isMoved ? show_price : '',
    combefore: earned(combefore),
    comtax: earned(comtax),
    tax: earned(tax),
  };
}
