import {frozen} from '@/core/frozen';
import {options} from '@/forms/fields/fields';

/** How often the premium of a package may be paid. */
export const data_pay_period = frozen(options('รายปี', 'รายเดือน', 'ราย 3 เดือน', 'ราย 6 เดือน'));

/** The same for plans that are keyed in. */
export const data_pay_period_key = frozen(options('รายปี', 'ราย 3 เดือน', 'ราย 6 เดือน'));
