import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {objToformData} from '@/core/lib/files';
import {isSubmittedStatus, PAID} from '@/core/lib/jobs/status';
import {isByInstalments} from '@/core/lib/payment/channels';
import {getFailureMessage, isPermanentErrorPage, isResponseLost, UPLOAD} from '@/core/net/request';
import {catchFailure, unwrapResponse} from '@/core/net/response';
import {catchRefusal, markPossiblySent, sendOnce} from '@/core/net/sendOnce';
import type {PaymentDetail, PaymentRecord} from '@/core/records/payment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {PAID_ALREADY} from '../fetchPaymentDetail';
import {wasCardLinkRequested} from '../rememberedPayments';
import type {ChannelProps} from './channelProps';
import type {FinalRequest} from './finalRequest';
import {hasFinalRequestProof, wasCardChargedOffline} from './finalRequestProof';
import {openJobForm} from './jobRoute';
import {showPaymentFailure} from './showSlipFailure';
import {type SelfPayment, usePaymentArrival} from './usePaymentArrival';

/** Returns the status of a sale's final request: not sent, possibly sent or sent. */
function restoreSending(quo_num: string, isPaid: boolean) {
  const {payment} = getOrCreateBegunJob(quo_num);
  // An unpaid sale needs a new request even if one was sent before, as the staff may have rejected that payment.
  if (!isPaid) payment.isSent = false;
  // Makes `sendOnce` ask the server first, as the final request may have been sent on another day or device.
  else if (!payment.isSent && !payment.isUncertain) markPossiblySent(payment);
  return payment;
}

interface PaidSale {
  /** The values on the payment screen. */
  state: PaymentRecord;
  isByCard: boolean;
  /** Whether the customer may have paid without the final request, for instance by QR code. */
  isPaidOtherwise: boolean;
  /** Whether the customer seems to have paid on the online payment page. */
  isPaidOnPage: boolean;
}

/** Whether the payment details show that the server has received the final request; `undefined` if that is unclear. */
function hasRequestInDetail(
  detail: PaymentDetail,
  {state, isByCard, isPaidOtherwise, isPaidOnPage}: PaidSale,
): boolean | undefined {
  if (!isPaidOtherwise) return true;
  // With a transfer, card data is ignored, as it is left over from an earlier attempt to pay by card.
  const isCharged = isByCard && wasCardChargedOffline(detail);
  if (!isPaidOnPage) return isCharged ? true : undefined;
  // Card data that the server already had when the quotation was loaded is left over from an earlier attempt, too.
  const isNewCard = JSON.stringify(detail.credit_card) !== JSON.stringify(state.credit_card);
  if (isCharged && isNewCard) return true;
  return isByInstalments(state.chanel_main) ? undefined : false;
}

const refused = (message: string) => ({success: false, result: undefined, message});
const alreadySent = (found?: 'paid' | 'submitted') => ({success: true, result: found, message: ''});

/**
 * Returns the status of a payment, and functions for checking and completing it. Completing a payment sends the final
 * request once, and opens the job form. Used by all payment methods.
 *
 * By QR code or online, customers can pay before the final request is sent. Several flags describe the progress:
 * - `status` (set by the server): "tran-succ" if a payment had been recorded when the sale was loaded.
 * - `confirmPayment` (payment screen): the user has confirmed the choices. Doesn't prove any payment.
 * - `hasArrived` (`usePaymentArrival`): an event or the server's status has shown that the sale is paid.
 * - `detectedPayment` (`usePaymentArrival`): how the customer paid by QR code or online, as far as the app knows.
 * - `isPay` (`usePaymentArrival`): the result: "Paid!", "wait-pay" while an online payment is pending, or empty.
 * - `isSent` (`sendOnce`): the server has the final request. `false` may also mean that this is unknown.
 * - `isFinal` (payment screen): the final request is done, so the confirm button only opens the job form.
 */
export function useChannelPayment(props: ChannelProps & ScreenProps, selfPayment: SelfPayment) {
  const {state, reopen, saveChoices, isFinal, onFinal} = props;
  const {selfPayMethod} = selfPayment;
  const {isPay, getProgress, findMismatch, fetchDetail, checkPayment} = usePaymentArrival(props, selfPayment);
  const isPaid = isPay === 'Paid!';
  const [sending] = useState(() => restoreSending(state.quo_num, isPaid));
  const request = useRequest(props);
  /** Whether the last attempt to complete the payment included card details or a slip. */
  const hasSentProof = useRef(false);

  /**
   * Returns "submitted" for a submitted job, "paid" if the server is known to have received the final request, and
   * `undefined` otherwise.
   */
  const findFinalRequest = async (detail: PaymentDetail) => {
    if (isSubmittedStatus(detail.status)) return 'submitted';
    if (detail.status !== PAID) return undefined;
    const {detectedPayment, hasArrived} = getProgress();
    const isByCard = selfPayMethod === 'card';
    const isLinkRequested = isByCard && wasCardLinkRequested('card', state.quo_num);
    const isPaidOnPage = isLinkRequested && Boolean(hasArrived) && !hasSentProof.current;
    const isPaidOtherwise = isPaid || Boolean(detectedPayment);
    const isInDetail = hasRequestInDetail(detail, {state, isByCard, isPaidOtherwise, isPaidOnPage});
    const isReceived = isInDetail ?? (await hasFinalRequestProof(state));
    return isReceived ? 'paid' : undefined;
  };

  /**
   * Fetches the payment details. Treats a refusal by the server as a lost response, as `sendOnce` would otherwise send
   * the final request again.
   */
  const fetchDetailForCheck = async () => {
    const response = await catchFailure(fetchDetail());
    if (response.success || isResponseLost(response)) return response;
    return {...response, success: false, message: 'SERVER_ERROR'};
  };
  const checkServer = async () => findFinalRequest(await unwrapResponse(fetchDetailForCheck()));

  /**
   * Returns a success if the server already has the final request, a failure if this can't be checked, and `undefined`
   * if the request still has to be sent.
   */
  const responseIfAlreadySent = async () => {
    const response = await fetchDetailForCheck();
    if (!response.success) return refused(getFailureMessage(response));
    try {
      const found = await catchRefusal(() => findFinalRequest(response.result));
      return found ? alreadySent(found) : undefined;
    } catch (failure) {
      if (!isPermanentErrorPage(failure)) return refused(getFailureMessage(failure));
      // The server can't say whether it has the final request. But without a `selfPayMethod`, the sale can only have
      // been paid with a slip, which is sent in that request.
      return selfPayMethod ? undefined : alreadySent();
    }
  };

  const upload = async ({path, body}: FinalRequest) => {
    hasSentProof.current = !isPaid;
    const message = await saveChoices();
    if (message) return refused(message);

    const {hasArrived, detectedPayment} = getProgress();
    // If the customer has paid since the confirm button was pressed, no card details or slip are sent.
    if (findMismatch() || (!isPaid && hasArrived)) return refused(PAID_ALREADY);
    const isKnownFromStatusOnly = hasArrived && !detectedPayment;
    const earlierResponse = isKnownFromStatusOnly ? await responseIfAlreadySent() : undefined;
    return earlierResponse ?? UPLOAD(path, objToformData(body));
  };

  const finish = (found: unknown) => {
    if (found === 'submitted') return reopen();
    if (findMismatch()) return;
    onFinal();
    openJobForm(props);
  };

  /** Sends the final request, and opens the job form. If the request has already succeeded, only opens the form. */
  const {run: confirm} = useBusy(async (final: FinalRequest, showFailure?: (message: string) => void) => {
    if (isFinal) return openJobForm(props);
    const send = () => sendOnce(sending, () => upload(final), checkServer);
    await request(send, finish, {loadingText: 'กำลังทำรายการ', showFailure: showFailure ?? showPaymentFailure});
  });

  return {isPay, confirm, checkPayment, mismatch: findMismatch()};
}
