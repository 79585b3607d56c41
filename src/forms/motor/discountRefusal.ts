import {baht} from '@/core/lib/payment/figures';

/** Why a quotation can't promise a discount: no payment would grant it. Of several premiums it comes off each. */
export const discountRefusal = (discount: unknown, ...premiums: unknown[]): string | undefined =>
  premiums.some((premium) => baht(premium) && baht(discount) > baht(premium)) ? 'ส่วนลดเกินเบี้ยประกัน' : undefined;
