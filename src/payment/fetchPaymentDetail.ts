import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {isPaidStatus} from '@/core/lib/jobs/status';
import {findChannelPart, isByInstalments, isChannel} from '@/core/lib/payment/channels';
import {parseBaht} from '@/core/lib/payment/figures';
import {GET} from '@/core/net/request';
import type {PaidState, PaymentDetail, PaymentRecord} from '@/core/records/payment';

export const PAID_ALREADY = 'ใบเสนอราคานี้ชำระเงินแล้ว';

/** How far a payment has come, by the status of its plan. That moves on when the job is handed in. */
export function parsePaidState(status: unknown): PaidState {
  if (isPaidStatus(status)) return 'Paid!';
  return status === 'wait-pay' ? status : '';
}

/**
 * What the server holds of a quotation's payment. A success without it is none: nobody would know what is to be paid.
 * @param flow line of insurance; motor when missing
 */
export async function fetchPaymentDetail(quo_num: string, flow?: string, type_insure?: string) {
  const plan = await GET(getServiceURL('payment', flow ?? 'AUTO', quo_num, type_insure) ?? '');
  return plan.success && !plan.result ? {...plan, success: false, message: ''} : plan;
}

type Plan = Pick<PaymentDetail, 'company' | 'plan' | 'amount_inc_prb'>;

/** Whether a payment was loaded for another plan, or at another price, than the server holds now. */
export const hasPlanOrPriceChanged = (loaded: Plan, held: Plan) =>
  (['company', 'plan'] as const).some((key) => (loaded[key] ?? '') !== (held[key] ?? '')) ||
  parseBaht(loaded.amount_inc_prb) !== parseBaht(held.amount_inc_prb);

/** Whether the server holds another way to pay, or another number of instalments, than a payment shows. It may hold none. */
export const hasPayTermsChanged = (shown: PaymentRecord, {chanel_main, type_pay}: PaymentDetail) =>
  isChannel(chanel_main) &&
  (findChannelPart({chanel_main}) !== findChannelPart({chanel_main: shown.chanel_main}) ||
    isByInstalments(chanel_main) !== isByInstalments(shown.chanel_main) ||
    parseBaht(type_pay ?? shown.type_pay) !== parseBaht(shown.type_pay));
