import type {Path} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {catchRefusal} from '@/core/net/sendOnce';
import type {PaymentDetail} from '@/core/records/payment';

/**
 * Fetches the status of a sale and checks it with `isReached`. Resolves to `false` if the server refuses the request,
 * and rejects if there is no response.
 */
export const hasSaleStatus = (payment: Path<PaymentDetail>, isReached: (status: unknown) => boolean) =>
  catchRefusal(async () => {
    const {success, result} = await GET(payment);
    return success && isReached(result?.status);
  });
