import {frozen} from '@/core/frozen';
import {isCustomer, type UserKind} from '@/core/session/who';
import type {FieldOption} from '@/core/types/form';
import {options} from '@/forms/fields/fields';

/** Payment intervals for life insurance premiums. Only the first one is used: it is the only option for customers. */
export const data_pay_period = frozen(options('รายปี', 'รายเดือน', 'ราย 3 เดือน', 'ราย 6 เดือน'));

/** Payment intervals for the premium of a manually entered plan. */
export const data_pay_period_key = frozen(options('รายปี', 'ราย 3 เดือน', 'ราย 6 เดือน'));

/** Returns the payment intervals that a user can select. Customers can only pay yearly, whatever the insurer offers. */
export const allowedPayPeriods = (user: Pick<UserKind, 'isMember' | 'isClient'>, offered: readonly FieldOption[]) =>
  isCustomer(user) ? data_pay_period.slice(0, 1) : offered;
