import {toList} from '@/core/forms/given';
import {findAddon} from '@/core/lib/motor/answers';
import {isTaxi} from '@/core/lib/payment/instalments';
import type {CarDetails, MotorDefaults} from '@/core/records/car';
import type {UserKind} from '@/core/session/who';
import type {FieldOption, FormField} from '@/core/types/form';
import {required} from '@/forms/fields/fields';
import {type FieldChange, isSameAnswer} from '@/forms/fields/useFormScreen';
import {form_auto2, form_auto2_client, form_prb, form_prb_client} from '@/forms/motor/car';
import {ONLY_COMPULSORY_CLASS} from '@/forms/motor/offerQuotationBody';
import type {ChosenCar} from './carChoice';
import {
  enteredSumPatch,
  manyRaisesWarning,
  parseSum,
  type SumState,
  settledSumPatch,
  sumPatchAfterOption,
  sumPatchFromLastYear,
  sumStep,
} from './sumInsured';

/** The answers of `CarConfirmForm`, and values that they depend on. */
export interface ConfirmAnswers extends SumState {
  camera: string;
  carprovince: string;
  /** The usage code: `idcar` is the label of the selected option, and `no_car` the code itself. */
  idcar: string;
  no_car: string;
  addon: string;
  chanel_buy: string;
  cuscode: string;
  year_warranty: string;
  /** Last year's sum insured. */
  assured_insurance_capital1_old?: string;

  data_type?: readonly FieldOption[];
  data_idcar?: readonly FieldOption[];
  data_addon?: readonly FieldOption[];
  data_channel?: readonly FieldOption[];
}

const PICKUP = 'กระบะ';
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
 * Returns the answers that change when the user selects a car. The add-on stays if it is available for this car. The
 * sum insured is based on last year's, if the user has entered it, or on the car's price.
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
  const sumDefaults = {type_code: '', car_price: String(details.price ?? '')};
  return {
    data_type: isMotor ? defaults.type.filter(({label}) => label !== ONLY_COMPULSORY_CLASS) : defaults.type,
    data_idcar: defaults.idcar,
    data_addon,
    addon: toList(data_addon).some(({label}) => label === addon) ? addon : noAddonLabel(no_car),
    data_channel: defaults.chanel_buy,
    type: isMotor ? '' : ONLY_COMPULSORY_CLASS,
    idcar: code?.label ?? '',
    no_car,
    ...sumDefaults,
    ...sumPatchFromLastYear(sumDefaults, lastYear, car.brand),
  };
}

/**
 * Returns the code that belongs to a selected option: `type_code` for the class of cover, or `no_car` for the usage
 * code. For voluntary cover, a new usage code also resets the add-on.
 */
function selectedOptionPatch(ref: string, {value}: FieldOption, isMotor: boolean): Partial<ConfirmAnswers> {
  const code = String(value);
  if (ref === 'type') return {type_code: code};
  if (ref !== 'idcar') return {};
  return isMotor ? {no_car: code, addon: noAddonLabel(code)} : {no_car: code};
}

/** The effect of a new answer on the form. */
interface AnswerEffect {
  /** The other answers that change, or `false` to reject the new answer. */
  patch: Partial<ConfirmAnswers> | false;
  warning?: string;
}

interface CarContext {
  defaults: MotorDefaults;
  brand: ChosenCar['brand'];
  isMotor: boolean;
}

/** Returns the effect of selecting another option in a field. */
function evaluateSelectedOption(
  {ref, value}: FieldChange,
  option: FieldOption,
  answers: ConfirmAnswers,
  {defaults, isMotor}: CarContext,
): AnswerEffect {
  // Checks a typed sum insured, as its text box may still have the focus.
  const before: ConfirmAnswers = {...answers, ...settledSumPatch(answers)};
  const selected = selectedOptionPatch(ref, option, isMotor);
  const after: ConfirmAnswers = {...before, ...selected, [ref]: value};
  const patch = {
    ...selected,
    data_addon: findAddon(after.no_car, defaults),
    round_count: after.round_count,
    ...sumPatchAfterOption(before, after),
  };
  return {patch, warning: manyRaisesWarning(after)};
}

/** Returns how a new answer changes the other answers, and a warning if needed. */
export function evaluateCarAnswer(change: FieldChange, answers: ConfirmAnswers, context: CarContext): AnswerEffect {
  const {ref, value, option, isStep} = change;
  if (option) {
    // Selecting the same option again changes nothing.
    return isSameAnswer(change, answers) ? {patch: {}} : evaluateSelectedOption(change, option, answers, context);
  }

  const text = String(value);
  if (ref === 'assured_insurance_capital1') {
    // A typed sum is checked when the user leaves the text box.
    if (!isStep) return {patch: {}};
    const patch = enteredSumPatch(answers, text);
    return patch ? {patch, warning: manyRaisesWarning(patch)} : {patch: false};
  }
  if (ref === 'assured_insurance_capital1_old')
    return {patch: {round_count: 0, ...sumPatchFromLastYear(answers, text, context.brand)}};
  return {patch: {round_count: 0}};
}

/** Fields that are always required, although some form definitions don't mark them as such. */
const requiredRefs = ['type', 'idcar', 'chanel_buy'];

/** Returns the settings that override the definition of a field, depending on the answers. */
function getFieldSettings(
  {ref = '', inputProp, placeholder}: FormField,
  {no_car, type_code}: Pick<ConfirmAnswers, 'no_car' | 'type_code'>,
): FormField {
  if (ref === 'assured_insurance_capital1') return {inputProp: {numPlus: sumStep(type_code)}};
  if (ref === 'assured_insurance_capital1_old') return {inputProp: {...inputProp, placeholder}};
  if (ref === 'addon' && isTaxi(no_car)) return {label: 'ประเภทรถแท็กซี่', placeholder: 'เลือกประเภทรถแท็กซี่'};
  return {};
}

/** Returns the fields of `CarConfirmForm`. Only tele-sales users have the field for the sales channel. */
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

const neededAnswers = ['cuscode', 'addon', 'carprovince', 'camera', 'no_car', 'type'] as const;

/** Whether the answers are complete, so that prices can be requested. */
export const canRequestPrices = (answers: ConfirmAnswers, isKVX: boolean) =>
  neededAnswers.every((key) => answers[key]) &&
  (!isKVX || answers.chanel_buy !== '') &&
  parseSum(answers.assured_insurance_capital1) > 0;
