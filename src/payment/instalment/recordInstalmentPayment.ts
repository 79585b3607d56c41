import type {AlreadyDone} from '@/components/screen/AlreadyDoneDialog';
import {delay} from '@/core/clock';
import {toList} from '@/core/forms/given';
import {goBack} from '@/core/navigation/navigate';
import {GET_DETAIL_INSTALLMENT, INSERT_SLIP} from '@/core/net/endpoints';
import {GET, UPLOAD} from '@/core/net/request';
import {markPossiblySent, newSending, type Sending, sendOnce} from '@/core/net/sendOnce';
import type {InstallmentContract} from '@/core/records/installment';
import {getBegunJob} from '@/core/session/begunJob';
import {useWaitForFocus} from '@/kit/base/useInView';

/** How an instalment was paid: by a transfer that its slip proves, or by Thai QR. */
export type PaidBy = 'slip' | 'qrcode';

/** What a contract says of one of its instalments. */
export const findInstalment = (contract: InstallmentContract | undefined, index: number) =>
  toList(contract?.installments).find((row) => Number(row.index) === Number(index));

/** The same, asked of the server now. */
export async function fetchInstalment(quo_num: string, index: number) {
  const {success, result} = await GET(GET_DETAIL_INSTALLMENT(quo_num));
  return success ? findInstalment(result, index) : undefined;
}

/**
 * How recording an instalment has gone so far. The screen that began it may have been left with the slip on its way. One
 * that was turned down since is made anew: the contract tells.
 */
export function restoreInstalmentSending(quo_num: string, index: number): Sending {
  const {instalments} = getBegunJob(quo_num);
  const sending = instalments[index] ?? newSending();
  instalments[index] = sending;
  if (sending.isSent) markPossiblySent(sending);
  return sending;
}

/** Records the payment of an instalment once: the contract tells whether it holds one. */
export const recordInstalmentPayment = (sending: Sending, form: FormData, quo_num: string, index: number) =>
  sendOnce(
    sending,
    () => UPLOAD(INSERT_SLIP, form),
    async () => ['verify', 'success'].includes((await fetchInstalment(quo_num, index))?.status ?? ''),
    {isShared: true},
  );

/** What is told of a slip that was refused as the contract holds a payment already. It may prove a second transfer. */
export const alreadyPaidNotice = (openDestination: () => void, sent = 'สลิปที่แนบ'): AlreadyDone => ({
  title: 'งวดนี้ชำระเงินแล้ว',
  text: `ระบบไม่ได้บันทึก${sent}ครั้งนี้\nหากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ`,
  destinationLabel: 'ดูค่างวด',
  openDestination,
});

/** Leads back to the screen that shows the contract and loads it anew, once the server has taken in what was sent. */
export function useReturnToContract() {
  const waitForFocus = useWaitForFocus();
  return async () => {
    await delay();
    if (await waitForFocus()) goBack();
  };
}
