import {toDate} from '@/core/lib/dates/dates';
import {isHandedIn, PAID} from '@/core/lib/jobs/status';
import {GET_COM_CHEER} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {whenFree} from '@/core/net/sendOnce';
import type {ExtraCommission} from '@/core/records/payment';
import {begunJob, forgetSubmission} from '@/core/session/begunJob';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {askPlan} from '../askPlan';
import {noticedPayments} from '../noticedPayment';
import {limitAfter, type PaymentState, recomputed, withChoice} from './changePayment';
import {closedDay, impliedDay} from './coverDay';
import {droppedOffer, figuresOf, savedChoices, startValues} from './loadPayment';
import type {PaymentSettings, PaymentUser} from './paymentSettings';

export interface OpenedPayment extends PaymentState {
  /** What the user has to know about the choices that were saved. */
  warnings: readonly string[];
}

/** Loads a quotation, and chooses again what was chosen for it earlier. */
export async function openPayment(
  settings: PaymentSettings,
  item: OpenRecord & {quo_num: string},
  flow: string | undefined,
  user: PaymentUser,
): Promise<ResponseEnvelope<OpenedPayment>> {
  const {calPayment, checksSavedDay, hasTeleLimit, defaults, startsWith} = settings;
  // What is being paid on an earlier visit can't be changed.
  const {payment, submission} = begunJob(item.quo_num);
  await whenFree(payment);
  const wasSent = submission.isSent;
  const [plan, cheer, noticed] = await Promise.all([
    askPlan(item.quo_num, flow, item.type_insure),
    POST(GET_COM_CHEER, {quo_num: item.quo_num, chanel_main: 'โอนเงิน'}).catch(
      (failure: ResponseEnvelope<ExtraCommission>) => failure,
    ),
    noticedPayments.read(item.quo_num),
  ]);
  // Only the amounts of a car depend on the extra commission.
  const refused = (flow ? [plan] : [plan, cheer]).find(({success}) => !success);
  if (refused) throw refused;

  // The staff have set it back before the user was told that it had been handed in.
  if (wasSent && !isHandedIn(plan.result.status)) forgetSubmission(item.quo_num);
  const detail = {...plan.result, ...defaults?.(plan.result)};
  const values = startValues(detail, item, flow);
  if (!values.isPay) Object.assign(values, startsWith?.(values, user));
  if (noticed && detail.status === PAID) values.noticed = noticed;
  // The money was given back, or the staff have settled it.
  else if (noticed) void noticedPayments.forget(item.quo_num);
  const state: PaymentState = {values, loaded: figuresOf(detail, cheer.result ?? {})};
  // Nothing is chosen or worked out any more.
  if (isHandedIn(values.status)) return {success: true, message: '', result: {...state, warnings: []}};
  const warnings = new Set<string>();

  const isProposed = !values.isPay && !toDate(detail.date_warranty);
  if (isProposed) values.date_warranty ||= impliedDay(values, detail.date_exp);
  // The day that was paid for stands.
  const isDayAsked =
    (isProposed || (checksSavedDay && values.isPay !== 'Paid!')) && !settings.isAnyDayOpen?.(values, user);
  const closed = isDayAsked && values.date_warranty && (await closedDay(values.date_warranty));
  if (closed) {
    Object.assign(values, {closed_day: values.date_warranty, date_warranty: ''});
    for (const line of closed.split('\n')) warnings.add(line);
  }

  const compute = async (key: string, candidate = state.values) => {
    const choice = {candidate, key};
    const limit = user.isKVX && hasTeleLimit ? await limitAfter(calPayment, state, choice, user) : undefined;
    const next = recomputed(calPayment, state, {...choice, highestDiscount: limit}, user);
    for (const warning of next.warnings) warnings.add(warning);
    state.values = next.values;
  };
  if (values.isPay) {
    // Once the payment has been made, its choices stand, and only the amounts are worked out.
    await compute('coupon_addon');
  } else {
    for (const [key, value] of savedChoices(values)) await compute(key, withChoice(state.values, key, value));
    const {ref} = settings.offer(state.values, user) ?? {};
    for (const line of droppedOffer(detail, ref, flow)) warnings.add(line);
  }

  return {success: true, message: '', result: {...state, warnings: [...warnings]}};
}
