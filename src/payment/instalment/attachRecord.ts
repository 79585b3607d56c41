import {delay} from '@/core/clock';
import {listOf} from '@/core/forms/given';
import {dispatch} from '@/core/navigation/navigate';
import {GET_DETAIL_INSTALLMENT, INSERT_SLIP} from '@/core/net/endpoints';
import {GET, UPLOAD} from '@/core/net/request';
import {type Sending, sendOnce} from '@/core/net/sendOnce';

/** How an instalment was paid: by a transfer that its slip proves, or by Thai QR. */
export type PaidBy = 'slip' | 'qrcode';

/** An instalment of a contract. */
export interface InstalmentId {
  quo_num: string;
  index: number;
}

/** Whether the contract says of an instalment that it is paid; of a slip it is enough that the office checks it. */
export async function isRecorded({quo_num, index}: InstalmentId, from: PaidBy): Promise<boolean> {
  const {success, result} = await GET(GET_DETAIL_INSTALLMENT(quo_num));
  const own = listOf(success ? result.installments : []).find((row) => Number(row.index) === Number(index));
  return own !== undefined && (from === 'qrcode' ? own.status === 'success' : own.status !== 'wait');
}

/** Records the payment of an instalment once, also when an answer gets lost. */
export const sendRecord = (past: Sending, form: FormData, instalment: InstalmentId, from: PaidBy) =>
  sendOnce(
    past,
    () => UPLOAD(INSERT_SLIP, form),
    () => isRecorded(instalment, from),
  );

/** Leads to the contract, once the server has taken in what was sent. */
export async function openContract(quo_num: string) {
  await delay();
  dispatch('DetailInstallment', {item: {quo_num}}, true);
}
