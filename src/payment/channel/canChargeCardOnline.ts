import {isInstalmentCount} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';

/** Who charges a card: the broker's staff or the insurer (`BY_BROKER`), or the online payment page (`ONLINE`). */
export const BY_BROKER = 'kuv';
export const ONLINE = '2c2p';

/** Numbers of instalments that can be charged online for motor insurance, but not for other insurance. */
const onlineCounts = [3, 6, 10];

/** Whether a card can be charged on the online payment page, instead of by the broker's staff or the insurer. */
export function canChargeCardOnline(
  {type_pay, condition_install, chanel}: Partial<PaymentRecord>,
  flow?: string,
): boolean {
  if (chanel === 'เข้าประกัน') return false;
  const count = Number(type_pay);
  if (!isInstalmentCount(count)) return true;
  if (flow) return !onlineCounts.includes(count);
  return onlineCounts.includes(count) && [2, 3, 4, 5].includes(Number(condition_install));
}
