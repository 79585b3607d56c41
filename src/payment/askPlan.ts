import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {GET} from '@/core/net/request';

export {PAID} from '@/core/lib/jobs/status';

/**
 * What the server holds of a quotation's payment.
 * @param flow line of insurance; motor when missing
 */
export const askPlan = (quo_num: string, flow?: string, type_insure?: string) =>
  GET(getServiceURL('payment', flow ?? 'AUTO', quo_num, type_insure) ?? '');
