import {BROKER} from '@/constants/payment/broker';
import {isByInstalments} from '@/core/lib/payment/channels';
import {isPaidByPeriod} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';

/** The recipient of a bank transfer. */
export interface PayeeAccount {
  /** Name of the account holder, or a message if the insurer's account is unknown. */
  name: string;
  /** The insurer's account. Missing for the broker, who has several accounts to choose from. */
  account?: {number: string; bank: string};
}

export const NO_ACCOUNT = 'ไม่พบบัญชีธนาคารกรุณาโอนเข้าคูฟแทน';

export function findPayeeAccount(state: PaymentRecord, flow?: string): PayeeAccount {
  const isPeriod = isPaidByPeriod(state, flow) && isByInstalments(state.chanel_main);
  if (state.chanel !== 'เข้าประกัน' && !isPeriod) return {name: BROKER};
  return {
    name: state.namebookbank || NO_ACCOUNT,
    account: {number: state.no_bank1 || '-', bank: state.na_bank1 || ''},
  };
}
