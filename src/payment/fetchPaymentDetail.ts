import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {isPaidStatus} from '@/core/lib/jobs/status';
import {isByInstalments, paymentMethodKind} from '@/core/lib/payment/channels';
import {parseBaht} from '@/core/lib/payment/figures';
import {GET} from '@/core/net/request';
import {toFailureIfIncomplete} from '@/core/net/response';
import type {PaidState, PaymentDetail, PaymentRecord} from '@/core/records/payment';

export const PAID_ALREADY = 'ใบเสนอราคานี้ชำระเงินแล้ว';

/** Returns whether a sale is paid or a payment is pending, based on its status. Sales with a submitted job are paid. */
export function parsePaidState(status: unknown): PaidState {
  if (isPaidStatus(status)) return 'Paid!';
  return status === 'wait-pay' ? status : '';
}

/**
 * Fetches the payment details of a quotation. A response without them is treated as a failure, as the amount to pay
 * would be unknown.
 * @param flow line of business; motor if missing
 */
export async function fetchPaymentDetail(quo_num: string, flow?: string, type_insure?: string | null) {
  return toFailureIfIncomplete(await GET(getServiceURL('payment', flow ?? 'AUTO', quo_num, type_insure) ?? ''));
}

type Plan = Pick<PaymentDetail, 'company' | 'plan' | 'amount_inc_prb'>;

/** Whether the plan or its price has changed on the server since the payment was loaded. */
export const hasPlanOrPriceChanged = (loaded: Plan, current: Plan) =>
  (['company', 'plan'] as const).some((key) => (loaded[key] ?? '') !== (current[key] ?? '')) ||
  parseBaht(loaded.amount_inc_prb) !== parseBaht(current.amount_inc_prb);

/**
 * Whether the payment method or `type_pay` on the server differs from the one on the screen. `false` if the server has
 * no payment method.
 */
export const hasPaymentMethodChanged = (shown: PaymentRecord, {chanel_main, type_pay}: PaymentDetail) =>
  Boolean(chanel_main) &&
  (paymentMethodKind({chanel_main}) !== paymentMethodKind({chanel_main: shown.chanel_main}) ||
    isByInstalments(chanel_main) !== isByInstalments(shown.chanel_main) ||
    parseBaht(type_pay ?? shown.type_pay) !== parseBaht(shown.type_pay));
