import {addMessageIfMissing} from '@/core/lib/life/lifeSale';
import {findTooLowPremiumMessage, isPaidByPeriod} from '@/core/lib/payment/figures';
import {GET_PREMIUM_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifePremium, LifePremiumRequest} from '@/core/records/life';
import type {ResponseEnvelope} from '@/core/types/records';
import {yearlyPremium} from './premium';

/**
 * Rejects payment by instalments if the yearly premium is too low for it, as the payment screen would then demand the
 * full amount.
 */
function refuseLowInstalments(
  request: LifePremiumRequest,
  response: ResponseEnvelope<LifePremium>,
): ResponseEnvelope<LifePremium> {
  const refusal =
    response.success && isPaidByPeriod(request, 'LIFE') && findTooLowPremiumMessage(yearlyPremium(response.result));
  return refusal ? {...response, success: false, message: refusal} : response;
}

/** Requests a premium. If the server gives no reason for a failure, adds a message for the user. */
export const fetchPremium = (request: LifePremiumRequest) =>
  POST(GET_PREMIUM_LIFE, request).then(
    (response) => addMessageIfMissing(refuseLowInstalments(request, response), 'กรุณาระบุวันเดือนปีเกิดอีกครั้ง'),
    (failure) => Promise.reject(addMessageIfMissing(failure, 'ดึงข้อมูลไม่สำเร็จ')),
  );
