import {toList, withoutNulls} from '@/core/forms/given';
import {scannedAnswersPatch} from '@/core/forms/scannedAnswersPatch';
import {findBrandKey} from '@/core/lib/motor/answers';
import {addAmount, amountBeforeVat} from '@/core/lib/payment/money';
import {convertFormatToStr, convertStrToFormat, moneyText} from '@/core/lib/text/formats';
import type {ScannedDocument} from '@/core/records/account';
import type {KeyDefaults} from '@/core/records/car';
import type {PricedCar} from '@/core/records/priceCheck';
import {size} from '@/core/theme/fonts';
import type {FieldOption, FormField} from '@/core/types/form';
import {defaultStateKey} from '@/forms/fields/defaultStates';
import {numberPad, readOnly} from '@/forms/fields/fields';
import {filterTitles, juristicPerson, naturalPerson} from '@/forms/fields/holder';
import {overrideFields} from '@/forms/fields/overrideFields';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {form_key_2, form_key_3, form_key_4} from '@/forms/motor/motorKey';
import {data_installments} from '@/forms/payment/payment';
import {HIDDEN_INSTALMENTS} from '@/forms/payment/useInstalmentTable';
import type {KeyAnswers} from './keyAnswers';
import {compulsoryPriceOptions, isClassThree, ONLY_COMPULSORY, ONLY_INSURANCE} from './keyPrices';

/** Returns the initial answers, before the option lists have been loaded. */
export const initialKeyAnswers = (): KeyAnswers => ({
  ...defaultStateKey,
  type_holder: naturalPerson,
  id_car: '',
  type_company: '',
  label_prb: '',
  cuscode: '',
  chanel_buy: '',
  discount: '',
  data_install: data_installments,
  priceprbs: [],
  choose_prb: [],
  data_choose_prb: [],
  titles: [],
  data_title: [],
  data_choose_cuscode: [],
  data_brands_sprcial: [],
  ...HIDDEN_INSTALMENTS,
});

const coverRefs = ([1, 2, 3, 4, 5, 6, 7] as const).map((number) => `respon${number}` as const);

/** Keys of the option lists in the form values, each with the list's key in the server's response. */
const loadedListNames: Readonly<Record<string, Exclude<keyof KeyDefaults, 'enable_auto_check' | 'per_install'>>> = {
  data_brands: 'brands',
  data_companies: 'company',
  data_no_car: 'idcar',
  data_province_car: 'address',
  data_type_company: 'type',
  data_type_work: 'typeWork',
  data_channel: 'channel_buy',
  data_deductibles: 'deductibles',
  ...Object.fromEntries(coverRefs.map((ref) => [`data_${ref}s`, `${ref}s` as const])),
  data_history: 'history',
  data_choose_cuscode: 'allCuscode',
};

/**
 * Returns the loaded option lists, to be merged into the answers. `priceprbs`, `choose_prb` and `titles` are complete
 * lists, from which the options of the fields are derived.
 */
export function keyListsPatch(defaults: KeyDefaults, {type_holder}: KeyAnswers) {
  const loaded = Object.fromEntries(
    Object.entries(loadedListNames).map(([key, name]) => [key, toList<FieldOption>(defaults[name])]),
  );
  const priceprbs = toList(defaults.priceprbs);
  const choose_prb = toList(defaults.choose_prb);
  const titles = toList(defaults.data_title);
  return {
    ...loaded,
    data_brands_sprcial: toList(defaults.special_car),
    priceprbs,
    data_price_prb: compulsoryPriceOptions(priceprbs),
    choose_prb,
    data_choose_prb: choose_prb,
    titles,
    data_title: filterTitles(titles, type_holder),
  };
}

/**
 * Returns the answers for a car that was passed to the screen with its price. They don't include `no_car`, so the user
 * has to select the usage code again.
 */
export const pricedCarAnswers = (item: PricedCar): Partial<KeyAnswers> => ({
  company: item.company ?? '',
  brand: item.brand ?? '',
  year: item.yearcar ?? '',
  series: item.model ?? '',
  sub_series: item.submodel ?? '',
  id_car: item.nocar ?? '',
  number_car: item.number_car ?? '',
  amount_inc: convertStrToFormat(item.price_inc, 'money'),
  amount_before_vat: convertStrToFormat(amountBeforeVat(convertFormatToStr(item.price_inc)), 'money'),
  amount_inc_prb: addAmount(item.price_inc, defaultStateKey.amount_prb),
  assured_insurance_capital1: convertStrToFormat(item.tunprakan, 'money'),
  deductible: moneyText(item.deduct),
  ...Object.fromEntries(coverRefs.map((ref) => [ref, moneyText(item[ref])])),
});

/** Returns the answers that change with the policyholder's type (person or company); `undefined` for other changes. */
export function manualMotorHolderTypePatch(
  {ref, value}: FieldChange,
  {type_holder, titles}: KeyAnswers,
): Partial<KeyAnswers> | undefined {
  if (ref !== 'type_holder' || value === type_holder) return undefined;
  return {title: '', lastname: '', id_card: '', data_title: filterTitles(titles, String(value))};
}

/**
 * Returns the answers that change when an ID card has been scanned. For companies there are none, because the card
 * belongs to the person who signs for the company.
 */
export const idCardPatch = (scanned: ScannedDocument, values: KeyAnswers): Partial<KeyAnswers> =>
  values.type_holder === juristicPerson
    ? {}
    : {...scannedAnswersPatch(scanned, values), card: scannedAnswersPatch(withoutNulls(scanned), {})};

/** Labels of the fields that have to be filled in before the year, the series or the sub-series of a car. */
export const previousPartLabels: Readonly<Record<string, string>> = {
  year: 'ยี่ห้อรถยนต์',
  series: 'ปีที่ผลิต',
  sub_series: 'รุ่นรถยนต์',
};

const textField = (placeholder: string): FormField => ({type: 'INPUT', placeholder});

/** Returns whether the car's series and sub-series are entered as text because there are no options for them. */
export function findTypedParts({brand, data_brands_sprcial, data_series, series, data_sub_series}: KeyAnswers) {
  const isSeriesTyped = findBrandKey(brand, data_brands_sprcial) || data_series?.length === 0;
  // Without listed sub-series, users need a text box to continue.
  return {isSeriesTyped, isSubSeriesTyped: isSeriesTyped || (series !== '' && data_sub_series?.length === 0)};
}

export const carForm = (isSeriesTyped: boolean, isSubSeriesTyped: boolean) =>
  overrideFields(form_key_2, {
    series: isSeriesTyped && textField('กรอกรุ่นรถยนต์'),
    sub_series: isSubSeriesTyped && textField('กรอกรายละเอียดรุ่นรถ'),
  });

/**
 * Returns the policy form without the field for the insurer of the compulsory cover, as one insurer provides both
 * covers.
 */
export const policyForm = (hasSeveralCodes: boolean) =>
  overrideFields(
    form_key_3.filter(({ref}) => ref !== 'company_prb'),
    {
      // At this size, the longest option fits into half a row.
      label_prb: {fontStyle: {fontSize: size.s18}},
      cuscode: {inputProp: {editable: hasSeveralCodes}},
    },
  );

export const coverForm = (type_company: string, label_prb: string) =>
  overrideFields(form_key_4, {
    amount_inc: {inputProp: type_company === ONLY_COMPULSORY.type_company ? readOnly : numberPad},
    amount_prb: {inputProp: {editable: label_prb !== ONLY_INSURANCE}},
    // An empty sum insured is accepted, and sent as 0.
    assured_insurance_capital1: {isRequire: !isClassThree(type_company), minLength: 0},
  });
