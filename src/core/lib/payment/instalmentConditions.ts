import {isSet} from '@/core/forms/given';
import {sessionStore} from '@/core/session/sessionStore';
import type {FieldOption, FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {isTaxi} from './instalments';

// The code of an instalment condition consists of two-digit numbers. "257502" means that the first instalment is 25 %
// of the premium, that the others share 75 %, and that the seller's commission is paid with the second instalment.
// Longer codes contain the percentages of several instalments. For taxis, the code starts with amounts in hundreds of
// baht instead of percentages.

const QUARTER_FIRST = {label: 'งวดแรก25%', value: '257502'};
const TAXI_FIRST = {...QUARTER_FIRST, label: 'งวดแรก 2,500 บาท'};
const LATE_COMMISSION = {sub_title: 'จ่ายคอมงวด 4', value: '000004'};

/** Message for a user who selects too many instalments for a large car. */
export const TEN_INSTALMENTS_REFUSED = 'รถใหญ่ ไม่สามารถผ่อน 10 งวดได้';

// Classes of vehicles, as in the server's records (`detail`).
const TAXI = 'T';
const MOTORCYCLE = 'M';
const LARGE_VEHICLE = 'B';

/** Whether a car's premium has to be split equally if it is paid in `count` instalments. */
export function allowsOnlyEqualParts(vehicleClass: string | undefined, count: number, isMember: boolean): boolean {
  if (vehicleClass === TAXI) return false;
  if (count === 3) return true;
  if (isMember) return false;
  return count === 4 || count === 11 || (count === 8 && vehicleClass === LARGE_VEHICLE);
}

/**
 * Returns the field for selecting the instalment condition of a car's premium, such as a first instalment of 25 %. Also
 * modifies the server's options in `record.data_type_installment`, which affects later calls with another `count`.
 */
export function changeDataInstallment(
  record: OpenRecord,
  count: number | string,
  isKVX = sessionStore.isKVX,
): FormField {
  const {data_type_installment: field, status_vip, detail: vehicleClass, no_car} = record;
  const [first, second, third]: FieldOption[] = field.data;
  const times = Number(count);
  const updateOption = (option: FieldOption | undefined, values: FieldOption) =>
    option && Object.assign(option, values);

  if (vehicleClass !== TAXI || times === 10) updateOption(first, isTaxi(no_car) ? TAXI_FIRST : QUARTER_FIRST);
  if (isSet(status_vip) && [6, 7, 8, 10].includes(times)) updateOption(third, LATE_COMMISSION);
  const isOrdinary = vehicleClass !== TAXI && vehicleClass !== MOTORCYCLE && !isKVX;
  if (times === 8 || ([6, 7].includes(times) && isOrdinary)) updateOption(second, {hidden: false});
  return {...field, data: field.data.map((option: FieldOption) => ({...option}))};
}
