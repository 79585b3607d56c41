import {parseBaht} from '@/core/lib/payment/figures';

/** Why nobody can give a discount: it leaves nothing to pay. Of several premiums it comes off each. */
export const tooHighDiscountMessage = (discount: unknown, ...premiums: unknown[]): string | undefined =>
  premiums.some((premium) => parseBaht(premium) && parseBaht(discount) >= parseBaht(premium))
    ? 'ส่วนลดต้องน้อยกว่าเบี้ยประกัน'
    : undefined;
