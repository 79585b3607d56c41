import {addAmount, amountBeforeVat} from '@/core/lib/payment/money';
import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import type {FieldOption} from '@/core/types/form';
import type {ServerFlag} from '@/core/types/records';
import {type FieldChange, isSameAnswer} from '@/forms/fields/useFormScreen';
import {ONLY_COMPULSORY_CLASS} from '@/forms/motor/offerQuotationBody';
import {HIDDEN_INSTALMENTS} from '@/forms/payment/useInstalmentTable';
import type {KeyAnswers} from './keyAnswers';

// Rules for manually entered quotations: how the class of cover, the compulsory cover and the prices affect each other.

/**
 * The labels of the option "compulsory cover alone", which two fields offer. Selecting it in one field selects it in
 * both.
 */
export const ONLY_COMPULSORY = {type_company: ONLY_COMPULSORY_CLASS, label_prb: 'ซื้อพรบ อย่างเดียว'} as const;
export const ONLY_INSURANCE = 'ซื้อประกัน อย่างเดียว';
export const WITH_COMPULSORY = 'ซื้อประกัน + พรบ';

/** Whether the class of cover is 3 (but not 3+). Its policies need no sum insured. */
export const isClassThree = (type_company: string) => type_company.includes('ชั้น 3 ');

/** Parses a formatted amount. Returns 0 if it is empty, and `NaN` if it isn't a number. */
export const parseAmount = (amount: unknown) => Number(convertFormatToStr(amount));

const emptyIfZero = (amount: string) => (parseAmount(amount) ? amount : '');

/**
 * Returns the options for the price of the compulsory cover. They include 0 for sales without it. Prices that several
 * usage codes share are listed once.
 */
export const compulsoryPriceOptions = (priceprbs: readonly FieldOption[]): FieldOption[] =>
  uniqueKey('label', [{label: '0.00', value: '0.00'}, ...priceprbs]);

/** Returns the price of the compulsory cover for the car's usage code, or an empty string if the price isn't known. */
const findCompulsoryPrice = ({priceprbs, no_car}: KeyAnswers): string =>
  (no_car && priceprbs.find(({idcar}) => Number(idcar) === Number(no_car))?.label) || '';

const onlyCompulsoryPatch = (values: KeyAnswers): Partial<KeyAnswers> => ({
  ...ONLY_COMPULSORY,
  ...HIDDEN_INSTALMENTS,
  prb: 'yeson',
  amount_inc: '0',
  amount_before_vat: '0',
  amount_prb: findCompulsoryPrice(values),
  assured_insurance_capital1: '0',
});

/** Returns the premium of the voluntary cover. Clears a premium of 0, which was set for compulsory cover alone. */
const premiumPatch = ({amount_inc, amount_before_vat}: KeyAnswers): Partial<KeyAnswers> => ({
  amount_inc: convertFormatToStr(emptyIfZero(amount_inc)),
  amount_before_vat: emptyIfZero(amount_before_vat),
});

/** A selected option. In `FieldOption`, the type of `value` is unknown. */
export interface KeyOption extends FieldOption {
  value: string;
  /** Whether an insurer sells voluntary and compulsory cover together; `null` if unknown. */
  prb_auto?: ServerFlag;
}

const optionPatches: Readonly<Record<string, (option: KeyOption, values: KeyAnswers) => Partial<KeyAnswers>>> = {
  amount_prb: () => ({}),

  id_car({value: no_car}, values) {
    const {label_prb, amount_prb} = values;
    // If the customer buys no compulsory cover, its price doesn't change with the usage code.
    const price = label_prb === ONLY_INSURANCE ? amount_prb : findCompulsoryPrice({...values, no_car});
    return {...HIDDEN_INSTALMENTS, no_car, amount_prb: price};
  },

  /** Removes the option for voluntary and compulsory cover together (the last one) if the insurer doesn't offer it. */
  company({prb_auto}, {choose_prb}) {
    if (prb_auto === null || Number(prb_auto) !== 0) return {data_choose_prb: choose_prb};
    return {data_choose_prb: choose_prb.slice(0, -1), label_prb: ''};
  },

  type_company({label: type_company}, values) {
    if (type_company === ONLY_COMPULSORY.type_company) return onlyCompulsoryPatch(values);
    const {type_company: previousClass, label_prb, assured_insurance_capital1} = values;
    return {
      ...HIDDEN_INSTALMENTS,
      ...premiumPatch(values),
      label_prb: label_prb === ONLY_COMPULSORY.label_prb ? '' : label_prb,
      // Clears a sum insured that was entered for another class of cover.
      assured_insurance_capital1: previousClass ? '' : assured_insurance_capital1,
    };
  },

  label_prb({label: label_prb, value: prb}, values) {
    if (label_prb === ONLY_COMPULSORY.label_prb) return onlyCompulsoryPatch(values);
    const {type_company, amount_prb, assured_insurance_capital1} = values;
    return {
      ...premiumPatch(values),
      prb,
      type_company: type_company === ONLY_COMPULSORY.type_company ? '' : type_company,
      amount_prb: label_prb === ONLY_INSURANCE ? '0.00' : emptyIfZero(amount_prb) || findCompulsoryPrice(values),
      assured_insurance_capital1: emptyIfZero(assured_insurance_capital1),
    };
  },
};

/** Returns the answers that change with a new premium or option, except for the total premium (`amount_inc_prb`). */
function patchWithoutTotal({ref, value, option}: FieldChange, values: KeyAnswers): Partial<KeyAnswers> | undefined {
  if (ref === 'amount_inc') return {amount_before_vat: convertStrToFormat(amountBeforeVat(String(value)), 'money')};
  return option && Object.hasOwn(optionPatches, ref) ? optionPatches[ref](option as KeyOption, values) : undefined;
}

/**
 * Returns the other answers that change when the user enters a premium or selects an option that affects the prices;
 * `undefined` if none do.
 */
export function pricePatch(changed: FieldChange, values: KeyAnswers): Partial<KeyAnswers> | undefined {
  const {ref, value, option} = changed;
  // Selecting the same option again changes nothing, unless it is a usage code whose `no_car` is still missing.
  if (option && isSameAnswer(changed, values) && (ref !== 'id_car' || values.no_car)) return undefined;
  const change = patchWithoutTotal(changed, values);
  if (!change) return undefined;
  const {amount_inc, amount_prb}: KeyAnswers = {...values, [ref]: value, ...change};
  return {...change, amount_inc_prb: addAmount(amount_inc, amount_prb)};
}
