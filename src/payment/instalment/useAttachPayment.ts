import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {useReturnToApp} from '@/components/screen/useReturnToApp';
import {currentTime, delay} from '@/core/clock';
import {objToformData} from '@/core/lib/files';
import {GET_DETAIL_INSTALLMENT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {InstallmentContract, InstallmentToPay} from '@/core/records/installment';
import type {ValueMap} from '@/core/types/form';
import {usePaymentSocket} from '../channel/usePaymentSocket';
import type {AddressConfirm} from './addressConfirm';
import {openContract, PAID, sendRecord, stateOf} from './attachRecord';
import {paymentRecord} from './attachRules';

/** Payments by Thai QR of which word came, with the time, and whose record isn't sent yet. They outlive the screen. */
const unrecorded = new Map<string, Date>();

/**
 * Records the payment of an instalment, once, and leads back to its contract; after the last one by way of the delivery
 * address. `tell` says why a slip wasn't taken.
 */
export function useAttachPayment(
  props: ScreenProps & AddressConfirm,
  pay: InstallmentToPay,
  tell: (message: string) => void,
) {
  const {openLoading, closeLoading, openModal, openFlashMessage} = props;
  const {quo_num, index, numpay, onRefresh} = pay;
  const instalment = `${quo_num} ${index}`;
  const isLast = Number(index) === Number(numpay);
  const paidAt = () => unrecorded.get(instalment);
  const [isPaid, setPaid] = useState(paidAt() !== undefined);
  const [sending] = useState({isUncertain: isPaid, isSent: false});

  const formOf = (slip?: ValueMap) => objToformData(paymentRecord(pay, slip ?? {bankValue: 'qrcode', date: paidAt()}));
  const goOn = async () => {
    await openContract(quo_num);
    onRefresh?.();
  };
  const request = useRequest(props);
  const send = (slip?: ValueMap) =>
    request(
      async () => {
        const answer = await sendRecord(sending, formOf(slip), quo_num, index);
        if (answer.success) unrecorded.delete(instalment);
        return answer;
      },
      goOn,
      {
        loading: 'กำลังทำรายการ',
        tell(message) {
          if (!slip) openFlashMessage({type: 'warn', header: message});
          // What was paid by Thai QR meanwhile needs no slip.
          else if (!paidAt()) tell(message);
        },
      },
    );
  const confirmAddress = async (slip?: ValueMap) => {
    openLoading();
    await delay();
    closeLoading();
    if (slip && !paidAt()) return openModal(formOf(slip), 'slip');
    openModal(formOf(), 'qrcode');
    // The server itself records the last payment by Thai QR.
    unrecorded.delete(instalment);
  };
  const {run} = useBusy((work: () => Promise<unknown>) => work());
  /** Without a slip it is a payment by Thai QR. */
  const record = (slip?: ValueMap) =>
    run(async () => {
      if (sending.isSent) return;
      if (isLast) return confirmAddress(slip);
      const isDone = slip && (await send(slip));
      if (!isDone && paidAt()) await send();
    });

  const tellPaid = () => openFlashMessage({type: 'success', header: 'ชำระเงินเรียบร้อยแล้ว'});
  const hear = () => {
    // The address is being confirmed already.
    if (sending.isSent || (isLast && isPaid)) return;
    if (!isPaid) tellPaid();
    setPaid(true);
    if (!paidAt()) unrecorded.set(instalment, currentTime());
    void record();
  };
  const look = useRequest();
  /** An app that sleeps or is offline hears no notice. The contract tells as much. */
  const readContract = async () => {
    const take = (contract: InstallmentContract) => {
      const state = stateOf(contract, index);
      if (state === 'wait' || sending.isSent) return;
      if (state === PAID || isLast) return hear();
      // It was recorded elsewhere, or what is being sent has just arrived.
      void run(async () => {
        sending.isSent = true;
        unrecorded.delete(instalment);
        tellPaid();
        await goOn();
      });
    };
    await look(() => GET(GET_DETAIL_INSTALLMENT(quo_num)), take, {refused: '', failed: ''});
  };
  useReturnToApp(readContract);
  usePaymentSocket({
    connect: readContract,
    ThaiQRnotification: (event) => {
      if (event?.quo_num === quo_num) hear();
    },
  });

  return {isPaid, record};
}
