import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {PAID} from '@/core/lib/jobs/status';
import {GET} from '@/core/net/request';
import type {PaidState} from '@/core/records/payment';

/** How far a payment has come, by the status of its plan. */
export const paidStates: Readonly<Partial<Record<string, PaidState>>> = {[PAID]: 'Paid!', 'wait-pay': 'wait-pay'};

/**
 * What the server holds of a quotation's payment.
 * @param flow line of insurance; motor when missing
 */
export const askPlan = (quo_num: string, flow?: string, type_insure?: string) =>
  GET(getServiceURL('payment', flow ?? 'AUTO', quo_num, type_insure) ?? '');
