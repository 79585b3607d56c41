import {toDate} from '@/core/lib/dates/dates';
import {isSubmittedStatus, PAID} from '@/core/lib/jobs/status';
import {GET_COM_CHEER} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {waitForSending} from '@/core/net/sendOnce';
import type {PaymentDetail, PaymentRecord, QuotationToPay} from '@/core/records/payment';
import {forgetSubmission, getOrCreateBegunJob} from '@/core/session/begunJob';
import type {ResponseEnvelope} from '@/core/types/records';
import {fetchPaymentDetail} from '../fetchPaymentDetail';
import {rememberedPayments} from '../rememberedPayments';
import {
  type Choice,
  discountLimitAfterChoice,
  type PaymentState,
  recalculatePayment,
  withChoice,
} from './changePayment';
import {fetchClosedDayReason, impliedCoverDay} from './coverDay';
import {
  droppedOfferWarnings,
  initialPaymentValues,
  parseQuotedFigures,
  savedChoices,
  selectableDelivery,
} from './initialPaymentValues';
import type {PaymentSettings, PaymentUser} from './paymentSettings';

interface QuotedPayment extends PaymentState {
  /** Messages about saved choices that were corrected or have to be made again. */
  warnings: readonly string[];
}

/**
 * Fetches the payment details and the sales bonus from the server, and reads from the device how the customer has paid.
 * Throws if data that is needed to calculate the amounts can't be loaded.
 */
async function fetchSale({quo_num, type_insure}: QuotationToPay, flow?: string) {
  const [payment, cheer, detectedPayment] = await Promise.all([
    fetchPaymentDetail(quo_num, flow, type_insure),
    catchFailure(POST(GET_COM_CHEER, {quo_num, chanel_main: 'โอนเงิน'})),
    rememberedPayments.read(quo_num),
  ]);
  if (!payment.success) throw payment;
  // Motor payments need the sales bonus (`cheer`), as it is part of the earnings.
  if (!flow && !cheer.success) throw cheer;
  return {paymentDetail: payment.result, cheer: cheer.result ?? {}, detectedPayment};
}

/**
 * Proposes a first day of cover if none was quoted, and checks it. With `rechecksSavedDay`, also checks a saved day.
 * Clears the day if cover can't start on it, so that the user selects another.
 */
async function checkFirstDay(
  settings: PaymentSettings,
  values: PaymentRecord,
  detail: PaymentDetail,
  user: PaymentUser,
): Promise<Pick<QuotedPayment, 'values' | 'warnings'>> {
  const isProposed = !values.isPay && !toDate(detail.date_warranty);
  const day = isProposed ? values.date_warranty || impliedCoverDay(values, detail.date_exp) : values.date_warranty;
  // Once the sale is paid, its first day of cover is kept.
  const canBeClosed = isProposed || (settings.rechecksSavedDay && values.isPay !== 'Paid!');
  const needsCheck = day && canBeClosed && !settings.isAnyDayOpen?.(values, user);
  const refusal = needsCheck ? await fetchClosedDayReason(day) : undefined;
  if (!refusal) return {values: {...values, date_warranty: day}, warnings: []};
  return {values: {...values, closed_day: day, date_warranty: ''}, warnings: refusal.split('\n')};
}

/** Calculates the amounts after a choice. */
async function applyChoice(settings: PaymentSettings, opened: QuotedPayment, choice: Choice, user: PaymentUser) {
  const {calPayment, hasTeleLimit} = settings;
  const highestDiscount =
    user.isKVX && hasTeleLimit ? await discountLimitAfterChoice(calPayment, opened, choice, user) : undefined;
  const {values, warnings} = recalculatePayment(calPayment, opened, {...choice, highestDiscount}, user);
  return {...opened, values, warnings: [...opened.warnings, ...warnings]};
}

const succeed = (opened: QuotedPayment): ResponseEnvelope<QuotedPayment> => ({
  success: true,
  message: '',
  result: {...opened, warnings: [...new Set(opened.warnings)]},
});

/** Loads a quotation, restores the saved payment choices, and calculates the amounts. */
export async function loadQuotedPayment(
  settings: PaymentSettings,
  item: QuotationToPay,
  flow: string | undefined,
  user: PaymentUser,
): Promise<ResponseEnvelope<QuotedPayment>> {
  const {payment, submission} = getOrCreateBegunJob(item.quo_num);
  // An earlier visit to this screen may still be saving choices or completing the payment.
  await waitForSending(payment);
  const wasSubmitted = submission.isSent;
  const {paymentDetail, cheer, detectedPayment} = await fetchSale(item, flow);
  // The staff have returned the job, so the user can submit it again.
  if (wasSubmitted && !isSubmittedStatus(paymentDetail.status)) forgetSubmission(item.quo_num);

  const detail = {...paymentDetail, ...settings.defaults?.(paymentDetail)};
  const values = initialPaymentValues(detail, item, flow);
  if (!values.isPay) {
    Object.assign(values, settings.startPatch?.(values, user));
    values.chanel_trans = selectableDelivery(values, settings.choiceFields(values, user));
  }
  if (detectedPayment && detail.status === PAID) values.detectedPayment = detectedPayment;
  // The detected payment is only needed while the sale is paid and its job hasn't been submitted.
  else if (detectedPayment) void rememberedPayments.forget(item.quo_num);
  const quotedFigures = parseQuotedFigures(detail, cheer);
  // The choices and amounts of a submitted job aren't shown.
  if (isSubmittedStatus(values.status)) return succeed({values, quotedFigures, warnings: []});

  let opened: QuotedPayment = {quotedFigures, ...(await checkFirstDay(settings, values, detail, user))};
  // Once the sale is paid or a payment is pending, its choices are kept, and only the amounts are calculated.
  if (opened.values.isPay)
    return succeed(await applyChoice(settings, opened, {key: 'coupon_addon', candidate: opened.values}, user));

  for (const [key, value] of savedChoices(opened.values)) {
    const candidate = withChoice(opened.values, key, value) ?? opened.values;
    opened = await applyChoice(settings, opened, {key, candidate}, user);
  }
  const {ref} = settings.offerRow(opened.values, user) ?? {};
  return succeed({...opened, warnings: [...opened.warnings, ...droppedOfferWarnings(detail, ref, flow)]});
}
