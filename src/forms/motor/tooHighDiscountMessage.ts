import {parseBaht} from '@/core/lib/payment/figures';

/**
 * Returns a warning if a discount is at least as high as one of the premiums, otherwise `undefined`. Ignores premiums
 * that are missing or 0.
 */
export const tooHighDiscountMessage = (discount: unknown, ...premiums: unknown[]): string | undefined =>
  premiums.some((premium) => parseBaht(premium) && parseBaht(discount) >= parseBaht(premium))
    ? 'ส่วนลดต้องน้อยกว่าเบี้ยประกัน'
    : undefined;
