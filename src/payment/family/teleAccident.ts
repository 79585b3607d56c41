import {currentTime} from '@/core/clock';
import {addDays, dateText} from '@/core/lib/dates/dates';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {readOnly} from '@/forms/fields/fields';
import type {PaymentUser} from './paymentSettings';

// One insurer has its accident insurance sold by telephone. It charges the card itself, and its cover starts at once.

export const isTeleAccident = ({flow, company}: PaymentRecord) => flow === 'PA' && company === 'ซมโปะประกันภัย';

const SUNDAY = 0;

/** The first day of its cover: today until 16:30, but for Sundays. */
export const teleDay = (now: Date) =>
  dateText(dateText(now, 'HH:mm') <= '16:30' && now.getDay() !== SUNDAY ? now : addDays(now, 1));

/** What a payment starts with there, whatever was chosen earlier. */
export const teleStart = (values: PaymentRecord, {isKVX, isTele}: PaymentUser, now = currentTime()) =>
  isTeleAccident(values) && {
    ...(isKVX && {chanel_main: 'ตัดบัตรเครดิต'}),
    ...(isTele && {date_warranty: teleDay(now)}),
  };

/** The day can't be changed, and the insurer delivers the policy. */
export const teleForm = (form: readonly FormField[]): readonly FormField[] =>
  form
    .filter(({ref}) => ref !== 'chanel_trans')
    .map((field) => (field.ref === 'date_warranty' ? {...field, inputProp: readOnly} : field));
