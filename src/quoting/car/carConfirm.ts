import {toList} from '@/core/forms/given';
import {findAddon} from '@/core/lib/motor/answers';
import {isTaxi} from '@/core/lib/payment/instalments';
import type {CarDetails, MotorDefaults} from '@/core/records/car';
import type {UserKind} from '@/core/session/who';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {required} from '@/forms/fields/fields';
import type {RequiredKeys} from '@/forms/fields/requiredKeys';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {form_auto2, form_auto2_client, form_prb, form_prb_client} from '@/forms/motor/car';
import type {ChosenCar} from './carChoice';
import {
  enteredSumPatch,
  parseSum,
  type SumState,
  sumPatchAfterOption,
  sumPatchFromLastYear,
  sumStep,
} from './sumInsured';

/** The answers of `CarConfirmForm`, and values that they depend on. */
export interface ConfirmAnswers extends ValueMap, SumState {
  camera: string;
  carprovince: string;
  /** Label of the selected car code (`idcar`), and the usage code itself (`no_car`). */
  idcar: string;
  no_car: string;
  addon: string;
  chanel_buy: string;
  cuscode: string;
  year_warranty: string;
}

const PICKUP = 'กระบะ';
const COMPULSORY = 'พรบอย่างเดียว';
const NO_ADDON = 'ไม่มี';
/** `NO_ADDON` for taxis. The trailing space distinguishes it from the option for other cars. */
export const NO_TAXI_ADDON = 'ไม่มี ';

export const initialConfirmAnswers = (cuscode: string | null): ConfirmAnswers => ({
  camera: 'no',
  carprovince: 'กรุงเทพมหานคร',
  assured_insurance_capital1: '',
  accepted_sum: '',
  sums_by_basis: {},
  round_count: 0,
  type: '',
  type_code: '',
  car_price: '',
  idcar: '',
  no_car: '',
  addon: NO_ADDON,
  chanel_buy: '',
  cuscode: cuscode ?? '',
  year_warranty: '',
});

const noAddonLabel = (no_car: string) => (isTaxi(no_car) ? NO_TAXI_ADDON : NO_ADDON);

/**
 * Returns the answers that change when a car has been selected. The add-on is kept if it is available for this car,
 * too. If the user has entered last year's sum insured, the new sum is derived from it again.
 */
export function newCarPatch(
  car: ChosenCar,
  defaults: MotorDefaults,
  details: CarDetails,
  isMotor: boolean,
  {addon = NO_ADDON, assured_insurance_capital1_old: lastYear}: Partial<ConfirmAnswers> = {},
) {
  const isPickup = details.typecar === PICKUP;
  const code = defaults.idcar.find(
    ({value, label = ''}) => String(value) === car.no_car && label.includes(PICKUP) === isPickup,
  );
  const no_car = String(code?.value ?? '');
  const data_addon = code ? findAddon(no_car, defaults) : defaults.addon;
  const worth = {type_code: '', car_price: String(details.price ?? '')};
  return {
    data_type: isMotor ? defaults.type.filter(({label}) => label !== COMPULSORY) : defaults.type,
    data_idcar: defaults.idcar,
    data_addon,
    addon: toList(data_addon).some(({label}) => label === addon) ? addon : noAddonLabel(no_car),
    data_channel: defaults.chanel_buy,
    type: isMotor ? '' : COMPULSORY,
    idcar: code?.label ?? '',
    no_car,
    ...worth,
    ...sumPatchFromLastYear(worth, lastYear, car.brand),
  };
}

/**
 * Returns the answers that follow from a selected option: its code, and for voluntary cover also the add-on of a new
 * car code.
 */
function selectedOptionPatch(ref: string, {value}: FieldOption, isMotor: boolean): Partial<ConfirmAnswers> {
  const code = String(value);
  if (ref === 'type') return {type_code: code};
  if (ref !== 'idcar') return {};
  return isMotor ? {no_car: code, addon: noAddonLabel(code)} : {no_car: code};
}

/** Returns the other answers that change with an answer, or `false` to reject the answer. */
export function answerChangePatch(
  {ref, value, option, isStep}: FieldChange,
  answers: ConfirmAnswers,
  {defaults, brand, isMotor}: {defaults: MotorDefaults; brand: ChosenCar['brand']; isMotor: boolean},
): Partial<ConfirmAnswers> | false {
  if (option) {
    // Selecting the same option again keeps the add-on and the sum.
    if (value === answers[ref]) return {};
    const selected = selectedOptionPatch(ref, option, isMotor);
    const after: ConfirmAnswers = {...answers, ...selected, [ref]: value};
    return {
      ...selected,
      data_addon: findAddon(after.no_car, defaults),
      // An option doesn't change `round_count`. It is included so that the form repeats its warning about five raises
      // in a row.
      round_count: after.round_count,
      ...sumPatchAfterOption(answers, after),
    };
  }

  const text = String(value);
  if (ref === 'assured_insurance_capital1') return isStep ? (enteredSumPatch(answers, text) ?? false) : {};
  if (ref === 'assured_insurance_capital1_old') return {round_count: 0, ...sumPatchFromLastYear(answers, text, brand)};
  return {round_count: 0};
}

/**
 * Options that have to be selected before prices can be requested. Some form definitions don't mark them as required.
 */
const requiredRefs = ['type', 'idcar', 'chanel_buy'];

/** Returns the settings that override a field's definition. Some of them depend on the answers. */
function getFieldSettings(
  {ref = '', inputProp, placeholder}: FormField,
  {no_car, type_code}: Pick<ConfirmAnswers, 'no_car' | 'type_code'>,
): FormField {
  if (ref === 'assured_insurance_capital1') return {inputProp: {numPlus: sumStep(type_code)}};
  if (ref === 'assured_insurance_capital1_old') return {inputProp: {...inputProp, placeholder}};
  if (ref === 'addon' && isTaxi(no_car)) return {label: 'ประเภทรถแท็กซี่', placeholder: 'เลือกประเภทรถแท็กซี่'};
  return {};
}

/** Returns the fields of the form. Only tele-sales users have the field for the sales channel. */
export function getConfirmFields(
  isMotor: boolean,
  {isClient, isKVX}: Pick<UserKind, 'isClient' | 'isKVX'>,
  answers: Pick<ConfirmAnswers, 'no_car' | 'type_code'>,
): FormField[] {
  const sellerForm = isMotor ? form_auto2 : form_prb;
  const clientForm = isMotor ? form_auto2_client : form_prb_client;
  return (isClient ? clientForm : sellerForm)
    .filter(({ref}) => isKVX || ref !== 'chanel_buy')
    .map((field) => ({...field, ...getFieldSettings(field, answers)}))
    .map((field) => (requiredRefs.includes(field.ref ?? '') ? required(field) : field));
}

const neededAnswers: RequiredKeys = ['cuscode', 'addon', 'carprovince', 'camera', 'no_car', 'type'];

/** Whether the answers are complete, so that prices can be requested. */
export const canRequestPrices = (answers: ConfirmAnswers, isKVX: boolean) =>
  neededAnswers.every((key) => answers[key]) &&
  (!isKVX || answers.chanel_buy !== '') &&
  parseSum(answers.assured_insurance_capital1) > 0;
