import {parseBaht} from '@/core/lib/payment/figures';

/**
 * Returns a warning if a discount leaves nothing to pay, otherwise `undefined`. With several premiums, the discount is
 * subtracted from each of them.
 */
export const tooHighDiscountMessage = (discount: unknown, ...premiums: unknown[]): string | undefined =>
  premiums.some((premium) => parseBaht(premium) && parseBaht(discount) >= parseBaht(premium))
    ? 'ส่วนลดต้องน้อยกว่าเบี้ยประกัน'
    : undefined;
