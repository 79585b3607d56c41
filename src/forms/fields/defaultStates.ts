import {currentTime} from '@/core/clock';
import {frozen} from '@/core/frozen';
import {calOverWarrantyCovid} from '@/core/lib/dates/coverDates';
import {dateText} from '@/core/lib/dates/dates';
import type {PaymentRecord} from '@/core/records/payment';
import type {IssuedItem} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import {shiftDate} from '@/kit/base/dateLimits';
import {withGetters} from './copyForm';

/**
 * The initial answers of a form, keyed by `ref`. `requestBody` only returns answers with these keys, in the same order.
 */
export type DefaultState = Readonly<Record<string, string | number>>;

/**
 * Returns the answers that a request sends: only those with the given keys, in the given order. Nested objects also
 * keep only these keys.
 */
export const requestBody = <State extends OpenRecord>(state: State, keys: DefaultState): Partial<State> =>
  JSON.parse(JSON.stringify(state, Object.keys(keys)));

const sumInsured = 'assured_insurance_capital1';
/** Returns the keys of covered amounts, such as "damage1". Their initial value is "0". */
const coverKeys = (name: 'damage' | 'protect_', count: number) =>
  Array.from({length: count}, (_, index) => name + (index + 1));

function initialValue(key: string) {
  if (key === sumInsured) return 50_000;
  return /^(damage|protect_)\d+$/.test(key) ? '0' : '';
}

/** Returns an empty string for each key. `Object.fromEntries` loses the names of the keys, hence the assertion. */
export const emptyValues = <Key extends string>(...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, ''])) as Record<Key, string>;
const initialValues = (...keys: string[]) => Object.fromEntries(keys.map((key) => [key, initialValue(key)]));

// The initial answers of manually entered quotations, by line of business. Many of them share the following keys.

const name = ['title', 'name', 'lastname', 'tel'];
const birth = ['birth_day', 'birth_month', 'birth_year'];
const person = [...name, 'id_card', ...birth, 'type_work'];
export const holderKeys = frozen([...person, 'company']);
const premium = [sumInsured, 'amount_inc', 'amount'];

export const defaultStateKeyNon: DefaultState = frozen(
  initialValues(sumInsured, ...coverKeys('damage', 15), ...coverKeys('protect_', 18)),
);

export const defaultStateKeyHome: DefaultState = frozen(
  initialValues(
    ...holderKeys,
    'waranty',
    'material_type',
    'type',
    'detail_type',
    'area',
    ...premium,
    ...coverKeys('damage', 15),
    'province',
    'amphoe',
    'district',
    'zipcode',
    'type_insure',
  ),
);

export const defaultStateKeyPA: DefaultState = frozen(
  initialValues(
    ...holderKeys,
    'personal',
    'type_personal',
    ...premium,
    'med',
    'hap',
    'carreer',
    'region',
    'funeral_fee',
    ...coverKeys('protect_', 18),
    'type_insure',
  ),
);

export const defaultStateKeyTrans: DefaultState = frozen(
  initialValues(
    ...holderKeys,
    ...premium,
    'typecar',
    'number_car_trans',
    'trans_type',
    'departure',
    'destination',
    'distance',
    'groupproduct',
    'responsibility',
    'protect_other',
    'type_insure',
  ),
);

export const defaultStateKeyTravel: DefaultState = frozen(
  withGetters(
    {
      ...initialValues(
        ...name,
        'nationality',
        'id_card',
        'id_passport',
        ...birth,
        'type_work',
        'departure',
        'destination',
        'start_date',
        'end_date',
        'traveler',
        'travel_time',
        'flight',
        'vehicle',
        'traveler_type',
        'travel_type_detail',
        'travel_type',
        'detail_type',
        'company',
        ...premium,
        ...coverKeys('protect_', 12),
        'type_insure',
      ),
      nationality: 'Thai',
    },
    {
      get start_date() {
        const now = currentTime();
        return dateText(calOverWarrantyCovid() ? shiftDate(now, 1) : now);
      },
      get end_date() {
        return dateText(shiftDate(currentTime(), 3));
      },
    },
  ),
);

export const defaultStateKeyHealth: DefaultState = frozen(
  initialValues(...holderKeys, ...premium, 'carreer', ...coverKeys('protect_', 11), 'type_insure'),
);

export const defaultStateKeyDisease: DefaultState = frozen(
  initialValues(...holderKeys, ...premium, 'protection', 'type_insure'),
);

export const defaultStateKeyMiscell: DefaultState = frozen(
  initialValues(...person, 'type_ins', 'company', ...premium, 'protection', 'cuscode', 'type_insure'),
);

export const defaultStateKeyGroup: DefaultState = frozen(
  initialValues(...holderKeys, ...premium, 'cuscode', 'type_insure'),
);

/** The answers about a manually entered motor quotation. `history` is the claims history. */
type MotorAnswers = IssuedItem & Pick<PaymentRecord, 'type_work' | 'detail_car'> & {history: string};

/**
 * The initial answers of a manually entered motor quotation. Its keys for the engine and chassis numbers, `id_motor_1`
 * and `id_motor_2`, differ from those of a job, `id_motor1` and `id_motor2`.
 */
export const defaultStateKey = frozen({
  title: '',
  name: '',
  lastname: '',
  tel: '',
  id_card: '',
  brand: '',
  year: '',
  series: '',
  sub_series: '',
  prb: '',
  id_motor_1: '',
  id_motor_2: '',
  amount_prb: '645.21',
  amount_inc: '',
  camera: 'no',
  number_car: '',
  carprovince: '',
  no_car: '',
  company: '',
  company_prb: '',
  type_work: '',
  type: '',
  repair_car: '',
  amount_before_vat: '',
  amount_inc_prb: '645.21',
  history: 'ไม่เคยเคลม',
  deductible: '0',
  assured_insurance_capital1: '',
  respon1: '0',
  respon2: '0',
  respon3: '0',
  respon4: '0',
  respon5: '0',
  respon6: '0',
  respon7: '0',
  detail_car: 'ไม่มี',
} satisfies MotorAnswers);

/**
 * The initial payment options and calculated amounts of the commission calculator. Also used to reset them, for example
 * when the user selects another insurer.
 */
export const clearStateCalCom = frozen({
  amount_inc_prb: '',
  force_com_insurance: '',
  com_prb: '',
  com_plus_new: '',
  discount_com: '',
  amount_trans: 0,
  com_inc_prb: '',
  amount_sum: '',
  com_sum: '',
  discount: '',
  amount_pay: '',
  type_pay: 0,
  chanel_main: 'โอนเงิน',
  chanel_trans: 'ปกติ',
} satisfies Partial<PaymentRecord>);
