/*
 * Runs `pricePatch` on single field changes and compares the returned patch with the expected
 * answers. `keyListsPatch` builds the option lists from a small server response, and these are
 * merged over the initial answers into the shared starting state `start`. The helpers `typed` and
 * `picked` put a case's own answers on top of that state and pass on the change, without or with
 * an option. The table compares whole patches, so an unexpected extra answer fails a case too.
 */
import type {FieldOption, ValueMap} from '@/core/types/form';
import {initialKeyAnswers, keyListsPatch} from './keyForm';
import {pricePatch} from './keyPrices';

/**
 * The order in `choose_prb` matters: the `company` rule drops the last entry, so `both` has to
 * stay at the end.
 */
const insurance = {label: 'ซื้อประกัน อย่างเดียว', value: 'no'};
const compulsory = {label: 'ซื้อพรบ อย่างเดียว', value: 'yeson'};
const both = {label: 'ซื้อประกัน + พรบ', value: 'yes'};
/**
 * Two entries test the lookup by usage code: "110.10" must be found for "110.1", since codes are
 * compared as numbers, and 645.21 belongs to both 110 and 120.
 */
const lists = keyListsPatch(
  {
    priceprbs: [
      {label: '645.21', idcar: '110'},
      {label: '700.00', idcar: '110.10'},
      {label: '1926.00', idcar: '730'},
      {label: '645.21', idcar: '120'},
    ],
    choose_prb: [insurance, compulsory, both],
  } as never,
  initialKeyAnswers(),
);
/**
 * The lists come second so that they replace the empty lists of the initial answers.
 */
const start = {...initialKeyAnswers(), ...lists};
/**
 * Without an option, `pricePatch` skips its check for an unchanged answer, and `amount_inc` is the
 * one field that still gives a patch.
 */
const typed = (ref: string, value: string, values: ValueMap = {}) =>
  pricePatch({ref, value, field: {}}, {...start, ...values});
/**
 * The label is passed as the new value, as the form stores labels. For `amount_prb` the total is
 * therefore calculated from the label: 10743 + 100.00 gives "10,843".
 */
const picked = (ref: string, option: FieldOption, values: ValueMap = {}): ValueMap | undefined =>
  pricePatch({ref, value: option.label, field: {}, option}, {...start, ...values});
/**
 * Label and value differ here because `id_car` stores the label, whereas `no_car` stores the code.
 */
const car = (value: string) => ({label: `รถ ${value}`, value});
const named = (label: string) => ({label, value: label});

/**
 * Written out instead of taken from `HIDDEN_INSTALMENTS`, so a change to that constant fails the
 * cases that expect a reset of the instalments.
 */
const off = {show_ins: 'no', type_pay: 0, condition_install: ''};
/**
 * The total is 10743 + 645.21 = 11,388.21. `amount_inc` has no comma because `premiumPatch` strips
 * the format from it, but not from `amount_before_vat`.
 */
const premium = {amount_inc: '10743', amount_before_vat: '10,000', amount_inc_prb: '11,388.21'};
const insured = {...premium, assured_insurance_capital1: '400000', no_car: '110'};
const nothingPaid = {amount_inc: '0', amount_before_vat: '0', assured_insurance_capital1: '0'};
/**
 * Serves as the expected patch and also as the starting answers of the cases that leave compulsory
 * cover alone. The price 645.21 is the one found for usage code 110.
 */
const onlyCompulsory = {
  type_company: 'พรบอย่างเดียว',
  label_prb: compulsory.label,
  prb: 'yeson',
  ...nothingPaid,
  ...off,
  amount_prb: '645.21',
  amount_inc_prb: '645.21',
};

// The patches are calculated while this table is built, so an exception in `pricePatch` stops the
// whole file from loading instead of failing one case. An empty or unknown price counts as 0 in
// the total: code 999 leaves 10743 + 0, while code 730 gives 10743 + 1926 = 12,669.
test.each<[string, ValueMap | undefined, ValueMap]>([
  ['a new premium', typed('amount_inc', '10743'), {amount_before_vat: '10,000', amount_inc_prb: '11,388.21'}],
  ['an empty premium', typed('amount_inc', ''), {amount_before_vat: '', amount_inc_prb: '645.21'}],
  ['another price of the compulsory cover', picked('amount_prb', named('100.00'), insured), {amount_inc_prb: '10,843'}],
  [
    'another car',
    picked('id_car', car('730'), {...insured, show_ins: 'yes', type_pay: 6, condition_install: '257502'}),
    {...off, no_car: '730', amount_prb: '1926.00', amount_inc_prb: '12,669'},
  ],
  [
    'a usage code with a decimal point',
    picked('id_car', car('110.1')),
    {...off, no_car: '110.1', amount_prb: '700.00', amount_inc_prb: '700'},
  ],
  [
    'a car whose compulsory cover has no known price',
    picked('id_car', car('999'), insured),
    {...off, no_car: '999', amount_prb: '', amount_inc_prb: '10,743'},
  ],
  [
    'another car without compulsory cover',
    picked('id_car', car('730'), {...insured, label_prb: insurance.label, amount_prb: '0.00'}),
    {...off, no_car: '730', amount_prb: '0.00', amount_inc_prb: '10,743'},
  ],
  ['the class "compulsory cover alone"', picked('type_company', named('พรบอย่างเดียว'), insured), onlyCompulsory],
  ['the option "compulsory cover alone"', picked('label_prb', compulsory, insured), onlyCompulsory],
  [
    'another class from compulsory cover alone',
    picked('type_company', named('ชั้น 1 ซ่อมอู่'), onlyCompulsory),
    {
      ...off,
      label_prb: '',
      amount_inc: '',
      amount_before_vat: '',
      assured_insurance_capital1: '',
      amount_inc_prb: '645.21',
    },
  ],
  [
    'another class',
    picked('type_company', named('ชั้น 3 ซ่อมอู่'), {...insured, type_company: 'ชั้น 1 ซ่อมอู่', label_prb: both.label}),
    {...off, ...premium, label_prb: both.label, assured_insurance_capital1: ''},
  ],
  [
    'the first selected class',
    picked('type_company', named('ชั้น 1 ซ่อมอู่'), insured),
    {...off, ...premium, label_prb: '', assured_insurance_capital1: '400000'},
  ],
  [
    'voluntary cover alone',
    picked('label_prb', insurance, {...insured, type_company: 'ชั้น 1 ซ่อมอู่'}),
    {
      ...premium,
      prb: 'no',
      type_company: 'ชั้น 1 ซ่อมอู่',
      amount_prb: '0.00',
      amount_inc_prb: '10,743',
      assured_insurance_capital1: '400000',
    },
  ],
  [
    'both covers from voluntary cover alone',
    picked('label_prb', both, {...insured, type_company: 'ชั้น 1 ซ่อมอู่', amount_prb: '0.00'}),
    {...premium, prb: 'yes', type_company: 'ชั้น 1 ซ่อมอู่', amount_prb: '645.21', assured_insurance_capital1: '400000'},
  ],
  [
    'both covers from compulsory cover alone',
    picked('label_prb', both, {...onlyCompulsory, no_car: '110'}),
    {
      prb: 'yes',
      type_company: '',
      amount_inc: '',
      amount_before_vat: '',
      assured_insurance_capital1: '',
      amount_prb: '645.21',
      amount_inc_prb: '645.21',
    },
  ],
])('updates the prices and dependent options after a change to %s', (_, changed, expected) =>
  expect(changed).toEqual(expected),
);

test('changes nothing when the user selects the same usage code or insurer again, unless `no_car` is missing', () => {
  // With `prb_auto` 0, a real change of insurer would clear `label_prb`, so `undefined` shows that
  // the rule wasn't applied.
  const insurer = {...named('ภูผาประกันภัย'), prb_auto: 0};
  const values = {...insured, id_car: car('110').label, company: insurer.label, label_prb: insurance.label};
  expect([picked('id_car', car('110'), values), picked('company', insurer, values)]).toEqual([undefined, undefined]);
  // This is the state after a priced car was passed to the screen: the label is filled in but the
  // code isn't, so selecting the same label must still set it.
  expect(picked('id_car', car('110'), {...values, no_car: ''})).toMatchObject({no_car: '110'});
});

test('lists a price only once if several usage codes share it', () => {
  // The first of the equal prices keeps its place, and the added "0.00" leads the list.
  expect(start.data_price_prb.map(({label}: FieldOption) => label)).toEqual(['0.00', '645.21', '700.00', '1926.00']);
  // The price is looked up in the complete `priceprbs`. The shortened list has lost the entry for
  // 120, so a lookup there would find nothing.
  expect(picked('id_car', car('120'))).toMatchObject({amount_prb: '645.21'});
});

test('changes nothing when the user selects the same insurance class again', () => {
  // If this counted as a change, the sum insured of 400000 would be cleared, because a previous
  // class is set.
  const type_company = 'ชั้น 1 ซ่อมอู่';
  expect(picked('type_company', named(type_company), {...insured, type_company})).toBeUndefined();
});

test("removes the option to buy both kinds of cover if the insurer doesn't sell them together", () => {
  const offered = (prb_auto: unknown, values = {}) => {
    // An `undefined` label means that the patch leaves the selected option as it is.
    const {data_choose_prb, label_prb} = picked('company', {label: 'ก', prb_auto}, {label_prb: both.label, ...values})!;
    return [data_choose_prb.length, label_prb];
  };
  expect(offered(0)).toEqual([2, '']);
  // The list is cut from the complete `choose_prb`, not from the current one, so choosing a second
  // such insurer leaves two options rather than one.
  expect(offered('0', {data_choose_prb: [insurance, compulsory]})).toEqual([2, '']);
  // An empty string converts to 0 and so counts as "not sold together", unlike `null`.
  expect(offered('')).toEqual([2, '']);
  // With `null`, it isn't known whether the insurer sells compulsory and voluntary cover together, so all options stay.
  expect(offered(null)).toEqual([3, undefined]);
  // The third option returns after an insurer that lacked it.
  expect(offered(1, {data_choose_prb: [insurance, compulsory]})).toEqual([3, undefined]);
});
