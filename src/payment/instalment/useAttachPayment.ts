import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {useReturnToApp} from '@/components/screen/useReturnToApp';
import {currentTime, delay} from '@/core/clock';
import {toDate} from '@/core/lib/dates/dates';
import {objToformData} from '@/core/lib/files';
import {GET_DETAIL_INSTALLMENT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {InstallmentContract, InstallmentToPay} from '@/core/records/installment';
import type {ValueMap} from '@/core/types/form';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import type {AddressConfirm} from './addressConfirm';
import {openContract, rowOf, sendRecord} from './attachRecord';
import {paymentRecord} from './attachRules';

/** When instalments were paid by Thai QR. It outlives the screen, which may be left before the record is sent. */
const paid = new Map<string, Date>();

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
  const isLast = Number(index) === Number(numpay);
  const instalment = `${quo_num} ${index}`;
  const paidAt = () => paid.get(instalment);
  const [isPaid, setPaid] = useState(paid.has(instalment));
  const [sending] = useState({isUncertain: isPaid, isSent: false});

  const request = useRequest(props);
  /** Without a slip it is a payment by Thai QR. */
  const formOf = (slip?: ValueMap) => objToformData(paymentRecord(pay, slip ?? {bankValue: 'qrcode', date: paidAt()}));
  const send = (slip?: ValueMap) =>
    request(
      () => sendRecord(sending, formOf(slip), quo_num, index),
      () => openContract(quo_num, onRefresh),
      {
        loading: 'กำลังทำรายการ',
        tell(message) {
          if (!slip) openFlashMessage({type: 'warn', header: message.split(';')[0]});
          // What was paid by Thai QR meanwhile needs no slip.
          else if (!paidAt()) tell(message);
        },
      },
    );
  const confirmAddress = async (slip?: ValueMap) => {
    openLoading();
    await delay();
    closeLoading();
    // The server itself records the last payment by Thai QR.
    if (slip && !paidAt()) openModal(formOf(slip), 'slip');
    else openModal(undefined, 'qrcode');
  };
  const {run: record} = useBusy(async (slip?: ValueMap) => {
    if (isLast) return confirmAddress(slip);
    if (slip && (await send(slip))) return;
    if (!slip || paidAt()) await send();
  });

  const hear = (date = currentTime()) => {
    if (paidAt()) return;
    paid.set(instalment, date);
    setPaid(true);
    openFlashMessage({type: 'success', header: 'ชำระเงินเรียบร้อยแล้ว'});
    void record();
  };
  const look = useRequest();
  const take = (contract: InstallmentContract) => {
    const {status, date_pay} = rowOf(contract, index) ?? {};
    if (status === PAID_BY_QR || (isLast && status === 'success')) hear(toDate(date_pay) ?? undefined);
  };
  /** An app that sleeps or is offline hears no notice. The contract tells as much. */
  const readContract = () => look(() => GET(GET_DETAIL_INSTALLMENT(quo_num)), take, {refused: '', failed: ''});
  useReturnToApp(readContract);
  usePaymentSocket({
    connect: readContract,
    ThaiQRnotification: (event) => {
      if (event?.quo_num === quo_num) hear();
    },
  });

  return {isPaid, record};
}
