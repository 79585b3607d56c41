import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {objToformData} from '@/core/lib/files';
import {isSubmittedStatus, PAID} from '@/core/lib/jobs/status';
import {isByInstalments} from '@/core/lib/payment/channels';
import {getFailureMessage, isErrorPage, isResponseLost, UPLOAD} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {isThere, markPossiblySent, sendOnce} from '@/core/net/sendOnce';
import type {PaymentDetail} from '@/core/records/payment';
import {getBegunJob} from '@/core/session/begunJob';
import {PAID_ALREADY} from '../fetchPaymentDetail';
import {wasCardLinkRequested} from '../rememberedPayments';
import type {ChannelProps} from './channelProps';
import type {FinalRequest} from './finalRequest';
import {hasFinalRequestProof, isChargedByBroker} from './finalRequestProof';
import {openJobForm} from './jobRoute';
import {type SelfPayment, usePaymentArrival} from './usePaymentArrival';

/** Returns how far the final request for a sale has got, corrected by whether the server says that the sale is paid. */
function restoreSending(quo_num: string, isPaid: boolean) {
  const {payment} = getBegunJob(quo_num);
  // The staff may have rejected the payment since then, so it has to be made again.
  if (!isPaid) payment.isSent = false;
  // The final request may have been sent on another day or device.
  else if (!payment.isSent && !payment.isUncertain) markPossiblySent(payment);
  return payment;
}

const refused = (message: string) => ({success: false, result: {}, message});
const alreadySent = {success: true, result: {}, message: ''};

/**
 * Completes a payment with one final request, and then opens the job form. All payment methods use this. The final
 * request is sent after the money has arrived, or contains the slip or the card details for the payment.
 */
export function useChannelPayment(props: ChannelProps & ScreenProps, selfPayment: SelfPayment) {
  const {state, onAlreadySubmitted, saveChoices, isFinal, onFinal} = props;
  const {selfPayMethod} = selfPayment;
  const {isPay, getProgress, findMismatch, fetchPlan, checkPayment} = usePaymentArrival(props, selfPayment);
  const isPaid = isPay === 'Paid!';
  const [sending] = useState(() => restoreSending(state.quo_num, isPaid));
  const request = useRequest(props);
  /** Whether the last final request from this screen contained a card or slip, as no money had arrived before. */
  const hasSentProof = useRef(false);
  /** Status of the sale, if the server was queried about the current final request. */
  const lastStatus = useRef<string>(undefined);

  /** Whether the sale is paid because of its final request, and not because the customer has paid on their own. */
  const isPaidByRequest = async (plan: PaymentDetail) => {
    const {noticed, hasArrived} = getProgress();
    if (!isPaid && !noticed) return true;
    // For a transfer, card data is left over from an earlier attempt.
    const isCharged = selfPayMethod === 'card' && isChargedByBroker(plan);
    const isPaidOnPage =
      hasArrived && !hasSentProof.current && selfPayMethod && wasCardLinkRequested(selfPayMethod, state.quo_num);
    if (!isPaidOnPage) return isCharged || hasFinalRequestProof(state);
    // Card data and its document also prove nothing if they existed before the customer was led to the payment page.
    const isNewCard = JSON.stringify(plan.credit_card) !== JSON.stringify(state.credit_card);
    return (isCharged && isNewCard) || (isByInstalments(state.chanel_main) && hasFinalRequestProof(state));
  };

  /**
   * Whether the server has received the final request. Throws if the plan can't be loaded, so that nothing is sent
   * again.
   */
  const hasFinalRequest = async () => {
    const plan = await catchFailure(fetchPlan());
    if (!plan.success)
      // Removes the HTTP status, so that an error page is treated as a lost response.
      throw isResponseLost(plan) ? {...plan, httpStatus: undefined} : {success: false, message: 'SERVER_ERROR'};
    const {status} = plan.result;
    lastStatus.current = status;
    return isSubmittedStatus(status) || (status === PAID && isPaidByRequest(plan.result));
  };

  /**
   * Returns a response if the final request must not be sent: somebody else has already sent the card or slip, or the
   * server can't be asked. Returns `undefined` if the request has to be sent.
   */
  const responseIfAlreadySent = async () => {
    try {
      return (await isThere(hasFinalRequest)) ? alreadySent : undefined;
    } catch (failure) {
      if (!isErrorPage(failure)) return refused(getFailureMessage(failure));
      // The server can't say how the money arrived. If customers can't pay on their own, it can only have been by a
      // slip.
      return selfPayMethod ? undefined : alreadySent;
    }
  };

  const upload = async ({path, body}: FinalRequest) => {
    hasSentProof.current = !isPaid;
    const message = await saveChoices();
    if (message) return refused(message);

    const {hasArrived, noticed} = getProgress();
    // No card or slip is sent if the sale has been paid in the meantime.
    if (findMismatch() || (!isPaid && hasArrived)) return refused(PAID_ALREADY);
    const isKnownFromPlanOnly = hasArrived && !noticed;
    const earlierResponse = isKnownFromPlanOnly ? await responseIfAlreadySent() : undefined;
    return earlierResponse ?? UPLOAD(path, objToformData(body));
  };

  const finish = () => {
    if (isSubmittedStatus(lastStatus.current)) return onAlreadySubmitted();
    if (findMismatch()) return;
    onFinal();
    openJobForm(props);
  };

  /**
   * Sends the final request and opens the job form. If the final request has already succeeded, only opens the form.
   */
  const {run: confirm} = useBusy(async (final: FinalRequest, showFailure?: (message: string) => void) => {
    if (isFinal) return openJobForm(props);
    lastStatus.current = undefined;
    const send = () => sendOnce(sending, () => upload(final), hasFinalRequest);
    await request(send, finish, {loadingText: 'กำลังทำรายการ', showFailure});
  });

  return {isPay, confirm, checkPayment, mismatch: findMismatch()};
}
