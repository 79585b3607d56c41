import type {Path} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {isThere} from '@/core/net/sendOnce';
import type {PaymentDetail} from '@/core/records/payment';

/** Whether a sale has come as far as `is` asks. Of one without a payment or a chosen plan the server may refuse to tell. */
export const hasSaleStatus = (payment: Path<PaymentDetail>, isReached: (status: unknown) => boolean) =>
  isThere(async () => {
    const {success, result} = await GET(payment);
    return success && isReached(result?.status);
  });
