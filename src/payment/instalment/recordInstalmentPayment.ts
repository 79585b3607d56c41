import type {AlreadyDone} from '@/components/screen/AlreadyDoneDialog';
import {delay} from '@/core/clock';
import {toList} from '@/core/forms/given';
import {goBack} from '@/core/navigation/navigate';
import {GET_DETAIL_INSTALLMENT, INSERT_SLIP} from '@/core/net/endpoints';
import {GET, UPLOAD} from '@/core/net/request';
import {markPossiblySent, newSending, type Sending, sendOnce} from '@/core/net/sendOnce';
import type {InstallmentContract, InstallmentToPay} from '@/core/records/installment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {useWaitForFocus} from '@/kit/base/useInView';

/** How an instalment was paid: by transfer with a slip, or by Thai QR. */
export type PaidBy = 'slip' | 'qrcode';

/** Returns an instalment of a contract by its number. */
export const findInstalment = (contract: InstallmentContract | undefined, index: number) =>
  toList(contract?.installments).find((row) => Number(row.index) === Number(index));

/** Fetches an instalment by its number. Resolves to `undefined` if the server doesn't return it. */
export async function fetchInstalment(quo_num: string, index: number) {
  const {success, result} = await GET(GET_DETAIL_INSTALLMENT(quo_num));
  return success ? findInstalment(result, index) : undefined;
}

/**
 * Returns the state of the upload that records an instalment's payment. An earlier screen may have started this upload.
 * If it succeeded, the next attempt first checks the contract, as the staff may have rejected the payment since.
 */
export function restoreInstalmentSending(quo_num: string, index: number): Sending {
  const {instalments} = getOrCreateBegunJob(quo_num);
  const sending = instalments[index] ?? newSending();
  instalments[index] = sending;
  if (sending.isSent) markPossiblySent(sending);
  return sending;
}

interface RecordOptions {
  /** Whether to look for the payment in the contract first, as another screen or device may have recorded it. */
  asksServerFirst?: boolean;
}

/**
 * Records the payment of an instalment only once. If an earlier upload may have arrived, looks for the payment in the
 * contract first.
 */
export function recordInstalmentPayment(
  sending: Sending,
  form: FormData,
  {quo_num, index}: Pick<InstallmentToPay, 'quo_num' | 'index'>,
  {asksServerFirst}: RecordOptions = {},
) {
  if (asksServerFirst) sending.isUncertain = true;
  return sendOnce(
    sending,
    () => UPLOAD(INSERT_SLIP, form),
    async () => ['verify', 'success'].includes((await fetchInstalment(quo_num, index))?.status ?? ''),
    {isShared: true},
  );
}

/** Returns the content of the dialog for a slip that was refused because the instalment is already paid. */
export const alreadyPaidNotice = (openDestination: () => void, unrecordedLabel = 'สลิปที่แนบ'): AlreadyDone => ({
  title: 'งวดนี้ชำระเงินแล้ว',
  text: `ระบบไม่ได้บันทึก${unrecordedLabel}ครั้งนี้\nหากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ`,
  destinationLabel: 'ดูค่างวด',
  openDestination,
});

/**
 * Returns a function that goes back to the contract. It waits a moment first, so that the server has processed the
 * payment when the contract reloads.
 */
export function useReturnToContract() {
  const waitForFocus = useWaitForFocus();
  return async () => {
    await delay();
    if (await waitForFocus()) goBack();
  };
}
