import {SOMPO} from '@/constants/insurers';
import {currentTime} from '@/core/clock';
import {addDays, dateText} from '@/core/lib/dates/dates';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {readOnly} from '@/forms/fields/fields';
import type {PaymentUser} from './paymentSettings';

// One insurer is paid by card when its insurance is sold by telephone. The cover of its accident insurance starts at once.

const isTeleInsurer = ({company}: PaymentRecord) => company === SOMPO;

export const isTeleAccident = (values: PaymentRecord) => values.flow === 'PA' && isTeleInsurer(values);

const SUNDAY = 0;

/** The first day of its cover: today until 16:30, but for Sundays. */
const teleDay = (now: Date) =>
  dateText(dateText(now, 'HH:mm') <= '16:30' && now.getDay() !== SUNDAY ? now : addDays(now, 1));

/** What a payment starts with there, whatever was chosen earlier. */
export const teleStartPatch = (
  values: PaymentRecord,
  {isKVX, isTele}: PaymentUser,
  now = currentTime(),
): Partial<PaymentRecord> => ({
  ...(isKVX && isTeleInsurer(values) && {chanel_main: 'ตัดบัตรเครดิต'}),
  ...(isTele && isTeleAccident(values) && {date_warranty: teleDay(now), chanel_trans: 'ปกติ'}),
});

/** The day can't be changed, and the insurer delivers the policy. */
export const teleChoiceFields = (form: readonly FormField[]): readonly FormField[] =>
  form
    .filter(({ref}) => ref !== 'chanel_trans')
    .map((field) => (field.ref === 'date_warranty' ? {...field, inputProp: readOnly} : field));
