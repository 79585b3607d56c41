import {toList} from '@/core/forms/given';
import {scannedAnswersPatch} from '@/core/forms/scannedAnswersPatch';
import {findBrandKey} from '@/core/lib/motor/answers';
import {addAmount, amountBeforeVat} from '@/core/lib/payment/money';
import {convertFormatToStr, convertStrToFormat, moneyText} from '@/core/lib/text/formats';
import type {KeyDefaults} from '@/core/records/car';
import {size} from '@/core/theme/fonts';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {defaultStateKey} from '@/forms/fields/defaultStates';
import {numberPad, readOnly} from '@/forms/fields/fields';
import {filterTitles, juristicPerson, naturalPerson} from '@/forms/fields/holder';
import {overrideFields} from '@/forms/fields/overrideFields';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {form_key_2, form_key_3, form_key_4} from '@/forms/motor/motorKey';
import {data_installments} from '@/forms/payment/payment';
import {HIDDEN_INSTALMENTS} from '@/forms/payment/useInstalmentTable';
import {compulsoryPrices, isClassThree, ONLY_COMPULSORY, ONLY_INSURANCE} from './keyPrices';

/** The answers before anything has been loaded. */
export const startOfKeyForm = (): ValueMap => ({
  ...defaultStateKey,
  type_holder: naturalPerson,
  id_car: '',
  type_company: '',
  label_prb: '',
  cuscode: '',
  chanel_buy: '',
  discount: '',
  data_install: data_installments,
  ...HIDDEN_INSTALMENTS,
});

const covers = [1, 2, 3, 4, 5, 6, 7].map((number) => `respon${number}` as const);

/** What the fields call the loaded lists. */
const lists: Readonly<Record<string, Exclude<keyof KeyDefaults, 'enable_auto_check' | 'per_install'>>> = {
  data_brands: 'brands',
  data_brands_sprcial: 'special_car',
  data_companies: 'company',
  priceprbs: 'priceprbs',
  data_no_car: 'idcar',
  data_province_car: 'address',
  data_type_company: 'type',
  data_type_work: 'typeWork',
  data_channel: 'channel_buy',
  data_deductibles: 'deductibles',
  ...Object.fromEntries(covers.map((ref) => [`data_${ref}s`, `${ref}s` as const])),
  data_choose_prb: 'choose_prb',
  choose_prb: 'choose_prb',
  data_history: 'history',
  data_choose_cuscode: 'allCuscode',
  titles: 'data_title',
};

/**
 * What the answers take over of the loaded lists. `priceprbs`, `choose_prb` and `titles` stay whole, whatever is offered
 * of them.
 */
export function withDefaults(defaults: KeyDefaults, {type_holder}: ValueMap): ValueMap {
  const loaded = Object.fromEntries(
    Object.entries(lists).map(([key, name]) => [key, toList<FieldOption>(defaults[name])]),
  );
  return {
    ...loaded,
    data_price_prb: compulsoryPrices(loaded.priceprbs),
    data_title: filterTitles(loaded.titles, type_holder),
  };
}

/** The answers that a car with a known price brings along. Its usage code is still to be chosen. */
export const startOfCar = (item: OpenRecord): ValueMap => ({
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
  ...Object.fromEntries(covers.map((ref) => [ref, moneyText(item[ref])])),
});

/** What else changes with an answer about the customer. */
export function customerChange({ref, value}: FieldChange, {type_holder, titles}: ValueMap): ValueMap | undefined {
  if (ref !== 'type_holder' || value === type_holder) return undefined;
  return {title: '', lastname: '', id_card: '', data_title: filterTitles(titles, String(value))};
}

/** What the picture of an ID card changes. It is that of whoever signs for the company. */
export const cardChange = (read: OpenRecord, values: ValueMap): ValueMap =>
  values.type_holder === juristicPerson
    ? {}
    : {...scannedAnswersPatch(read, values), card: scannedAnswersPatch(read, {})};

/** What has to be chosen before a part of the car, whose list depends on it. */
export const partBefore: Readonly<Record<string, string>> = {
  year: 'ยี่ห้อรถยนต์',
  series: 'ปีที่ผลิต',
  sub_series: 'รุ่นรถยนต์',
};

const typed = (placeholder: string): FormField => ({type: 'INPUT', placeholder});

/** Which parts of a car are typed in, as there is no list of them. */
export function typedParts({brand, data_brands_sprcial, data_series, series, data_sub_series}: ValueMap) {
  const isSeriesTyped = findBrandKey(brand, data_brands_sprcial) || data_series?.length === 0;
  // Without a list nobody could go on.
  return {isSeriesTyped, isSubSeriesTyped: isSeriesTyped || (series !== '' && data_sub_series?.length === 0)};
}

export const carForm = (isSeriesTyped: boolean, isSubSeriesTyped: boolean) =>
  overrideFields(form_key_2, {
    series: isSeriesTyped && typed('กรอกรุ่นรถยนต์'),
    sub_series: isSubSeriesTyped && typed('กรอกรายละเอียดรุ่นรถ'),
  });

/** The insurer of the compulsory cover is none of the questions: it is that of the insurance. */
export const policyForm = (hasSeveralCodes: boolean) =>
  overrideFields(
    form_key_3.filter(({ref}) => ref !== 'company_prb'),
    {
      // Its longest option fits into half a line.
      label_prb: {fontStyle: {fontSize: size.s18}},
      cuscode: {inputProp: {editable: hasSeveralCodes}},
    },
  );

export const coverForm = (type_company: string, label_prb: string) =>
  overrideFields(form_key_4, {
    amount_inc: {inputProp: type_company === ONLY_COMPULSORY.type_company ? readOnly : numberPad},
    amount_prb: {inputProp: {editable: label_prb !== ONLY_INSURANCE}},
    // Left empty it is 0.
    assured_insurance_capital1: {isRequire: !isClassThree(type_company), minLength: 0},
  });
