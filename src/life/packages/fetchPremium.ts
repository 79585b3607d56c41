import {withFallbackMessage} from '@/core/lib/life/lifeSale';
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
  asked: LifePremiumRequest,
  answer: ResponseEnvelope<LifePremium>,
): ResponseEnvelope<LifePremium> {
  const refusal =
    answer.success && isPaidByPeriod(asked, 'LIFE') && findTooLowPremiumMessage(yearlyPremium(answer.result));
  return refusal ? {...answer, success: false, message: refusal} : answer;
}

/** Requests a premium. If the server gives no reason for a failure, adds a message for the user. */
export const fetchPremium = (asked: LifePremiumRequest) =>
  POST(GET_PREMIUM_LIFE, asked).then(
    (answer) => withFallbackMessage(refuseLowInstalments(asked, answer), 'กรุณาระบุวันเดือนปีเกิดอีกครั้ง'),
    (failure) => Promise.reject(withFallbackMessage(failure, 'ดึงข้อมูลไม่สำเร็จ')),
  );
