/*
 * Checks how the answers of the car form depend on each other, without rendering the form.
 * `answersFor` builds the state after a car is selected, and `choose` applies one more selection
 * the way the form would. The results are then read through `getConfirmFields`, `canRequestPrices`
 * and `motorSearchItem`, so the tests cover the path from an answer to the price request.
 */
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {toChosenCar} from './carChoice';
import {
  type ConfirmAnswers,
  canRequestPrices,
  evaluateCarAnswer,
  getConfirmFields,
  initialConfirmAnswers,
  newCarPatch,
} from './carConfirm';
import {motorSearchItem} from './motorSearchItem';

const option = (value: string, label = value) => ({value, label});
/**
 * Two options share the code 320, so the code alone cannot identify one; the vehicle type has to
 * decide between them.
 */
const defaults = {
  type: [option('T1', 'ชั้น 1 ซ่อมห้าง'), option('PRB', 'พรบอย่างเดียว')],
  idcar: [
    option('320', '320 รถบรรทุก'),
    option('320', '320 กระบะ'),
    option('110', '110 รถเก๋ง'),
    option('730', '730 แท็กซี่'),
  ],
  addon: [option('ตู้ทึบ')],
  noAdd: [option('ไม่มี')],
  addTaxi: [option('แท็กซี่บุคคล')],
  chanel_buy: [option('LINE')],
};
const car = (no_car: string) =>
  toChosenCar([
    {label: 'SIAMA', value: 1, icon: 'logo'},
    {label: '2023', value: '1-2023'},
    {label: 'ARUNA', value: 's'},
    {label: '1.8', value: 'u', no_car},
  ]);
/**
 * For voluntary cover the class stays empty after this, so a test must choose `type` before prices
 * can be requested.
 */
const answersFor = (no_car: string, isMotor = true, details = {price: 450_000, typecar: 'เก๋ง'}): ConfirmAnswers => ({
  ...initialConfirmAnswers('KV1'),
  ...newCarPatch(car(no_car), defaults, details, isMotor),
});
/**
 * `evaluateCarAnswer` receives the answers from before the change. Its patch is spread last, so it
 * wins over the label that was just set.
 */
const choose = (answers: ConfirmAnswers, ref: string, picked: {value: string; label: string}, isMotor = true) => {
  const change: FieldChange = {ref, value: picked.label, field: {ref}, option: picked};
  return {...answers, [ref]: picked.label, ...evaluateCarAnswer(change, answers, {defaults, brand: 1, isMotor}).patch};
};

// Code 110 with a pickup finds no option, because the label of 110 does not contain the word for
// pickup. The code is then dropped and the general add-ons are offered.
test.each([
  ['320', 'กระบะ', '320 กระบะ', defaults.addon],
  ['320', 'เก๋ง', '320 รถบรรทุก', defaults.addon],
  ['110', 'กระบะ', '', defaults.addon],
  ['110', 'เก๋ง', '110 รถเก๋ง', defaults.noAdd],
  ['730', 'เก๋ง', '730 แท็กซี่', defaults.addTaxi],
  ['', 'เก๋ง', '', defaults.addon],
])(
  'for the usage code %j and the vehicle type "%s", preselects the option %j',
  (no_car, typecar, idcar, data_addon) => {
    const answers = answersFor(no_car, true, {price: 1, typecar});
    // `idcar && no_car` expects an empty code whenever no option was preselected, even if the car
    // itself has one.
    expect(answers).toMatchObject({idcar, no_car: idcar && no_car, data_addon});
  },
);

test('offers separate add-ons for taxis', () => {
  const taxi = choose(choose(answersFor('110'), 'idcar', defaults.idcar[3]), 'type', defaults.type[0]);
  // The add-on here ends with a space, which marks the "none" option for taxis. `motorSearchItem`
  // removes the space again.
  expect(taxi).toMatchObject({no_car: '730', addon: 'ไม่มี ', data_addon: defaults.addTaxi});
  const labels = (answers: ConfirmAnswers) =>
    getConfirmFields(true, {isClient: false, isKVX: false}, answers).map(({label}) => label);
  expect(labels(taxi)).toContain('ประเภทรถแท็กซี่');
  // The car carries code 110 but the request must contain 730, as the user's answer takes
  // precedence.
  expect(motorSearchItem(car('110'), taxi)).toMatchObject({
    addon: 'ไม่มี',
    idcar: '730',
    type: '1',
    repair_type: 'ซ่อมห้าง',
  });

  const truck = choose(taxi, 'idcar', defaults.idcar[0]);
  expect(truck).toMatchObject({addon: 'ไม่มี', data_addon: defaults.addon});
  expect(labels(truck)).toContain('อุปกรณ์เพิ่มเติม');
  const [closed] = defaults.addon;
  // Selecting 320 a second time must not reset the add-on, although a change to another code
  // would.
  expect(choose(choose(truck, 'addon', closed), 'idcar', defaults.idcar[0]).addon).toBe(closed.label);
});

// The old usage code appears only in the test name. The result depends on the old add-on and the
// new code: an add-on survives if the new list contains it, otherwise the "none" label that fits
// the new code is set.
test.each([
  ['730', 'แท็กซี่บุคคล', '110', 'ไม่มี'],
  ['730', 'แท็กซี่บุคคล', '730', 'แท็กซี่บุคคล'],
  ['730', 'ไม่มี ', '320', 'ไม่มี'],
  ['110', 'ไม่มี', '730', 'ไม่มี '],
  ['320', 'ตู้ทึบ', '', 'ตู้ทึบ'],
])('changing the usage code from %j (add-on "%s") to %j sets the add-on "%s"', (_, before, no_car, addon) => {
  expect(newCarPatch(car(no_car), defaults, {price: 1, typecar: 'เก๋ง'}, true, {addon: before}).addon).toBe(addon);
});

test('requires only a usage code to request prices for compulsory cover', () => {
  const answers = answersFor('', false);
  expect(canRequestPrices(answers, false)).toBe(false);
  const chosen = choose(answers, 'idcar', defaults.idcar[2], false);
  expect(canRequestPrices(chosen, false)).toBe(true);
  const item = motorSearchItem(car(''), chosen);
  // The class has no space in it, so splitting yields no repair type. The sum 450000 is the car's
  // price.
  expect(item).toMatchObject({type: 'พรบอย่างเดียว', idcar: '110', assured_insurance_capital1: '450000', brand: 'SIAMA'});
  expect(item.repair_type).toBeUndefined();
});

test.each([
  ['an agent', true, {}, ['assured_insurance_capital1', 'type', 'idcar']],
  ['tele-sales', true, {isKVX: true}, ['assured_insurance_capital1', 'type', 'idcar', 'chanel_buy']],
  ['a general user', true, {isClient: true}, ['type', 'idcar']],
  ['tele-sales, for compulsory cover', false, {isKVX: true}, ['idcar', 'chanel_buy']],
])('marks the required fields for %s', (_, isMotor, who, refs) => {
  // The initial answers are enough, as the fields depend only on the usage code and the class of
  // cover.
  const fields = getConfirmFields(isMotor, {isClient: false, isKVX: false, ...who}, initialConfirmAnswers('KV1'));
  expect(fields.filter(({isRequire}) => isRequire).map(({ref}) => ref)).toEqual(refs);
});

test('shows and requires the sales channel only for tele-sales users', () => {
  const answers = choose(answersFor('110'), 'type', defaults.type[0]);
  const refs = (isKVX: boolean) => getConfirmFields(true, {isClient: false, isKVX}, answers).map(({ref}) => ref);
  expect([refs(false), refs(true)].map((list) => list.includes('chanel_buy'))).toEqual([false, true]);
  expect([canRequestPrices(answers, false), canRequestPrices(answers, true)]).toEqual([true, false]);
  expect(canRequestPrices(choose(answers, 'chanel_buy', defaults.chanel_buy[0]), true)).toBe(true);
  // An empty sum blocks the request even when every other answer is given.
  expect(canRequestPrices({...answers, assured_insurance_capital1: ''}, false)).toBe(false);
});
