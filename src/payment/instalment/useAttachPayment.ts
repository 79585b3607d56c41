import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {objToformData} from '@/core/lib/files';
import type {InstallmentToPay} from '@/core/records/installment';
import type {ValueMap} from '@/core/types/form';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import type {AddressConfirm} from './addressConfirm';
import {askRow, paidBefore, recordingOf, sendRecord, useWayToContract} from './attachRecord';
import {isLast, paymentRecord} from './attachRules';
import {useQrPayment} from './useQrPayment';

/**
 * Records the payment of an instalment, once, and leads back to its contract; after the last one by way of the delivery
 * address. `tell` says why a slip wasn't taken.
 */
export function useAttachPayment(
  props: ScreenProps & AddressConfirm,
  pay: InstallmentToPay,
  tell: (message: string) => void,
) {
  const {openLoading, closeLoading, openModal, openFlashMessage, showAlreadyDone} = props;
  const {quo_num, index} = pay;
  const {paidAt, forget, obstacle, ...byQr} = useQrPayment(props, pay, ({status}) => {
    // Another device may have recorded it.
    sending.isSent = status === 'success';
    void record();
  });
  const [sending] = useState(() => recordingOf(quo_num, index));

  const request = useRequest(props);
  const openContract = useWayToContract();
  /** Without a slip it is a payment by Thai QR. */
  const formOf = (slip?: ValueMap) => objToformData(paymentRecord(pay, slip ?? {bankValue: 'qrcode', date: paidAt()}));
  const upload = async (slip?: ValueMap) => {
    const refusal = slip && (await obstacle());
    if (refusal) return refusal;
    // The customer has paid once, whatever screen or device records it.
    if (!slip) sending.isUncertain = true;
    const answer = await sendRecord(sending, formOf(slip), quo_num, index);
    if (!slip && !answer.success && !sending.isUncertain) {
      // What was paid was another one, unless the contract holds to it.
      const row = await askRow(quo_num, index).catch(() => undefined);
      if (row && row.status !== PAID_BY_QR) forget();
    }
    return answer;
  };
  const send = (slip?: ValueMap) =>
    request(() => upload(slip), openContract, {
      loadingText: 'กำลังทำรายการ',
      showFailure(message) {
        if (!slip) openFlashMessage({type: 'warn', header: message.split(';')[0]});
        // What was paid by Thai QR meanwhile needs no slip.
        else if (paidAt()) return;
        else if (sending.isThere) showAlreadyDone(paidBefore(openContract));
        else tell(message);
      },
    });
  const confirmAddress = async (slip?: ValueMap) => {
    openLoading();
    await delay();
    closeLoading();
    // The server itself records the last payment by Thai QR.
    if (slip && !paidAt()) openModal(formOf(slip), 'slip');
    else openModal(undefined, 'qrcode');
  };
  const {run: record} = useBusy(async (slip?: ValueMap) => {
    if (isLast(pay)) return confirmAddress(slip);
    if (slip && (await send(slip))) return;
    if (!slip || paidAt()) await send();
  });

  return {...byQr, record};
}
