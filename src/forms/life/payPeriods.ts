import {frozen} from '@/core/frozen';
import {isCustomer, type UserKind} from '@/core/session/who';
import type {FieldOption} from '@/core/types/form';
import {options} from '@/forms/fields/fields';

/** How often the premium of a package may be paid. */
export const data_pay_period = frozen(options('รายปี', 'รายเดือน', 'ราย 3 เดือน', 'ราย 6 เดือน'));

/** The same for plans that are keyed in. */
export const data_pay_period_key = frozen(options('รายปี', 'ราย 3 เดือน', 'ราย 6 เดือน'));

/** The periods out of some that a user can pay by. Customers pay a whole year at once, whatever the insurer offers. */
export const allowedPayPeriods = (user: Pick<UserKind, 'isMember' | 'isClient'>, offered: readonly FieldOption[]) =>
  isCustomer(user) ? data_pay_period.slice(0, 1) : offered;
