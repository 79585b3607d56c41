import type {PaymentRecord} from '@/core/records/payment';

/** The counts that the online payment page offers. */
const onlineCounts = [3, 6, 10];

/** Whether a card can be charged on the online payment page, besides by the broker's staff. */
export function canChargeCardOnline(
  {type_pay, condition_install, chanel}: Partial<PaymentRecord>,
  flow?: string,
): boolean {
  if (chanel === 'เข้าประกัน') return false;
  const count = Number(type_pay);
  if (!(count >= 3)) return true;
  if (flow) return !onlineCounts.includes(count);
  return onlineCounts.includes(count) && [2, 3, 4, 5].includes(Number(condition_install));
}
