import {toList} from '@/core/forms/given';
import {findAddon} from '@/core/lib/motor/answers';
import {isTaxi} from '@/core/lib/payment/instalments';
import type {CarDetails, MotorDefaults} from '@/core/records/car';
import type {UserKind} from '@/core/session/who';
import type {FormField, ValueMap} from '@/core/types/form';
import {required} from '@/forms/fields/fields';
import type {RequiredKeys} from '@/forms/fields/requiredKeys';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {form_auto2, form_auto2_client, form_prb, form_prb_client} from '@/forms/motor/car';
import type {ChosenCar} from './carChoice';
import {amountOf, enterSum, type SumState, sumAfterChoice, sumAfterLastYear, sumStep} from './sumInsured';

/** The answers of the confirmation, with what they go by. */
export interface CarConfirm extends ValueMap, SumState {
  camera: string;
  carprovince: string;
  /** The chosen car code, as it is shown, and the usage code that it stands for. */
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
/** The same for taxis. The blank tells it from the choice of other cars. */
export const NO_TAXI_ADDON = 'ไม่มี ';

export const confirmStart = (cuscode: string | null): CarConfirm => ({
  camera: 'no',
  carprovince: 'กรุงเทพมหานคร',
  assured_insurance_capital1: '',
  accepted_sum: '',
  left_sums: {},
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

const noAddon = (no_car: string) => (isTaxi(no_car) ? NO_TAXI_ADDON : NO_ADDON);

/**
 * What a newly chosen car changes in the answers. The add-on stays as long as this car can have it, too, and last year's
 * sum counts for it.
 */
export function confirmCar(
  car: ChosenCar,
  defaults: MotorDefaults,
  details: CarDetails,
  isMotor: boolean,
  {addon = NO_ADDON, assured_insurance_capital1_old: lastYear}: Partial<CarConfirm> = {},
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
    addon: toList(data_addon).some(({label}) => label === addon) ? addon : noAddon(no_car),
    data_channel: defaults.chanel_buy,
    type: isMotor ? '' : COMPULSORY,
    idcar: code?.label ?? '',
    no_car,
    ...worth,
    ...sumAfterLastYear(worth, lastYear, car.brand),
  };
}

/** What an answer changes in the others. `false` refuses it. */
export function confirmChange(
  {ref, value, option, isStep}: FieldChange,
  answers: CarConfirm,
  {defaults, brand, isMotor}: {defaults: MotorDefaults; brand: ChosenCar['brand']; isMotor: boolean},
): Partial<CarConfirm> | false {
  // The chosen option once more keeps the add-on and the sum.
  if (option && value === answers[ref]) return {};
  if (option) {
    const chosen: Partial<CarConfirm> = {};
    if (ref === 'type') chosen.type_code = String(option.value);
    if (ref === 'idcar') {
      chosen.no_car = String(option.value);
      if (isMotor) chosen.addon = noAddon(chosen.no_car);
    }
    const after: CarConfirm = {...answers, ...chosen, [ref]: value};
    // The count stays; naming it lets the warning of the fifth raise come again.
    const {no_car, round_count} = after;
    return {...chosen, data_addon: findAddon(no_car, defaults), round_count, ...sumAfterChoice(answers, after)};
  }
  const text = String(value);
  if (ref === 'assured_insurance_capital1') return isStep ? (enterSum(answers, text) ?? false) : {};
  if (ref === 'assured_insurance_capital1_old') return {round_count: 0, ...sumAfterLastYear(answers, text, brand)};
  return {round_count: 0};
}

/** The choices that the prices wait for. Not every form marks them. */
const asked = ['type', 'idcar', 'chanel_buy'];

/** The fields to answer. Two of them follow the answers. Tele-sales staff say through which channel they sell. */
export function confirmFields(
  isMotor: boolean,
  {isClient, isKVX}: Pick<UserKind, 'isClient' | 'isKVX'>,
  {no_car, type_code}: Pick<CarConfirm, 'no_car' | 'type_code'>,
): FormField[] {
  const forms = isMotor ? [form_auto2, form_auto2_client] : [form_prb, form_prb_client];
  return forms[isClient ? 1 : 0]
    .filter(({ref}) => isKVX || ref !== 'chanel_buy')
    .map((field) => (asked.includes(field.ref ?? '') ? required({...field}) : field))
    .map((field) => {
      if (field.ref === 'assured_insurance_capital1') return {...field, inputProp: {numPlus: sumStep(type_code)}};
      if (field.ref === 'assured_insurance_capital1_old')
        return {...field, inputProp: {...field.inputProp, placeholder: field.placeholder}};
      if (field.ref === 'addon' && isTaxi(no_car))
        return {...field, label: 'ประเภทรถแท็กซี่', placeholder: 'เลือกประเภทรถแท็กซี่'};
      return field;
    });
}

const needed: RequiredKeys = ['cuscode', 'addon', 'carprovince', 'camera', 'no_car', 'type'];

/** Whether nothing is missing to ask for the prices. */
export const isCheckable = (answers: CarConfirm, isKVX: boolean) =>
  needed.every((key) => answers[key]) &&
  (!isKVX || answers.chanel_buy !== '') &&
  amountOf(answers.assured_insurance_capital1) > 0;
