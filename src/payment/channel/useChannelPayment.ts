import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {objToformData} from '@/core/lib/files';
import {isHandedIn, PAID} from '@/core/lib/jobs/status';
import {isByInstalments} from '@/core/lib/payment/channels';
import {isAnswerLost, isErrorPage, messageOf, UPLOAD} from '@/core/net/request';
import {isThere, mayBeSent, sendOnce} from '@/core/net/sendOnce';
import {begunJob} from '@/core/session/begunJob';
import {PAID_ALREADY} from '../askPlan';
import {isCardAsked} from '../noticedPayment';
import type {ChannelProps} from './channelProps';
import {isChargedByBroker, isEndedBefore} from './endedBefore';
import type {FinalRequest} from './finalRequest';
import {openJobForm} from './jobRoute';
import {type OwnPayment, useArrival} from './useArrival';

/** How the last upload has gone, as far as what the server says of the sale leaves that standing. */
function pastOf(quo_num: string, isPaid: boolean) {
  const {payment} = begunJob(quo_num);
  // It may have been made on another day. One that was turned down since is made anew.
  if (!isPaid) payment.isSent = false;
  else if (!payment.isSent && !payment.isUncertain) mayBeSent(payment);
  return payment;
}

const refused = (message: string) => ({success: false, result: {}, message});
const ended = {success: true, result: {}, message: ''};

/**
 * What the parts that take a payment share: once the money has arrived, or with the card or slip that brings it, they end
 * the payment with one upload, after which the job form opens.
 */
export function useChannelPayment(props: ChannelProps & ScreenProps, own: OwnPayment) {
  const {state, onHandedIn, onUpdate, isFinal, onFinal} = props;
  const {ownWay} = own;
  const {isPay, heard, paidOtherwise, ask, check} = useArrival(props, own);
  const isPaid = isPay === 'Paid!';
  const [past] = useState(() => pastOf(state.quo_num, isPaid));
  const request = useRequest(props);
  /** The last upload from here brings a card or slip, as no money had come by then. */
  const hasBrought = useRef(false);

  /** Ends the payment and opens the job form; once that is done it only opens the form. */
  const {run: confirm} = useBusy(async ({path, body}: FinalRequest, showFailure?: (message: string) => void) => {
    if (isFinal) return openJobForm(props);
    /** The payment was ended elsewhere, and the job handed in. */
    let isOver = false;
    const upload = async () => {
      hasBrought.current = !isPaid;
      const message = await onUpdate();
      if (message) return refused(message);
      // Neither a card nor a slip goes out for what has been paid since.
      if (paidOtherwise() || (!isPaid && heard.hasCome)) return refused(PAID_ALREADY);
      // Where the plan alone has told of the money, somebody else may have sent the card or slip that brought it.
      try {
        if (heard.hasCome && !heard.noticed && (await isThere(hasArrived))) return ended;
      } catch (failure) {
        if (!isErrorPage(failure)) return refused(messageOf(failure));
        // It doesn't tell how the money came. Where customers can't pay by themselves, only a slip can have brought it.
        if (!ownWay) return ended;
      }
      return UPLOAD(path, objToformData(body));
    };
    const hasArrived = async () => {
      const plan = await ask().catch((failure) => failure);
      // Whatever keeps the plan from being read, an error page, too, nothing is sent again.
      if (!plan.success)
        throw isAnswerLost(plan) ? {...plan, httpStatus: undefined} : {success: false, message: 'SERVER_ERROR'};
      const {status} = plan.result;
      isOver = isHandedIn(status);
      if (isOver) return true;
      if (status !== PAID) return false;
      if (!isPaid && !heard.noticed) return true;
      // The money may have come by itself, and not by the upload whose answer was missed. Beside a transfer, card data is of
      // an earlier try.
      const isCharged = ownWay === 'card' && isChargedByBroker(plan.result);
      const isOnPage = heard.hasCome && !hasBrought.current && ownWay && isCardAsked(ownWay, state.quo_num);
      if (!isOnPage) return isCharged || isEndedBefore(state);
      // So is what was there before the customer could pay on the page to which they were led, and so is its document.
      const isNew = JSON.stringify(plan.result.credit_card) !== JSON.stringify(state.credit_card);
      return (isCharged && isNew) || (isByInstalments(state.chanel_main) && isEndedBefore(state));
    };
    const take = () => {
      if (isOver) return onHandedIn();
      if (paidOtherwise()) return;
      onFinal();
      openJobForm(props);
    };
    await request(() => sendOnce(past, upload, hasArrived), take, {loadingText: 'กำลังทำรายการ', showFailure});
  });

  return {isPay, confirm, check, paidOtherwise: paidOtherwise()};
}
