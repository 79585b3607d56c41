import {SOMPO} from '@/constants/insurers';
import {currentTime} from '@/core/clock';
import {addDays, dateText} from '@/core/lib/dates/dates';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {readOnly} from '@/forms/fields/fields';
import type {PaymentUser} from './paymentSettings';

// Preset values for tele-sales staff who sell non-motor policies of one insurer: payment by card, and for accident
// insurance also the first day of cover and the delivery method.

const isFromSompo = ({company}: PaymentRecord) => company === SOMPO;

export const isSompoAccidentInsurance = (values: PaymentRecord) => values.flow === 'PA' && isFromSompo(values);

const SUNDAY = 0;

/** Returns the first day of the accident insurance: today, or tomorrow on Sundays and after 16:30. */
const teleDay = (now: Date) =>
  dateText(dateText(now, 'HH:mm') <= '16:30' && now.getDay() !== SUNDAY ? now : addDays(now, 1));

/** Returns the preset values, which override the saved choices. */
export function teleStartPatch(
  values: PaymentRecord,
  {isKVX, isTele}: PaymentUser,
  now = currentTime(),
): Partial<PaymentRecord> {
  const patch: Partial<PaymentRecord> = {};
  if (isKVX && isFromSompo(values)) patch.chanel_main = 'ตัดบัตรเครดิต';
  if (isTele && isSompoAccidentInsurance(values)) {
    patch.date_warranty = teleDay(now);
    patch.chanel_trans = 'ปกติ';
  }
  return patch;
}

/** Makes the first day of cover read-only, and removes the field for the delivery method, as both are preset. */
export const lockDayAndHideDelivery = (form: readonly FormField[]): readonly FormField[] =>
  form
    .filter(({ref}) => ref !== 'chanel_trans')
    .map((field) => (field.ref === 'date_warranty' ? {...field, inputProp: readOnly} : field));
