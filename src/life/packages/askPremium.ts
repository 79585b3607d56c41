import {withMessage} from '@/core/lib/life/lifeSale';
import {GET_PREMIUM_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifePremiumRequest} from '@/core/records/life';

/** Asks for a premium. Where the server doesn't say why there is none, the birth date is the likely reason. */
export const askPremium = (asked: LifePremiumRequest) =>
  POST(GET_PREMIUM_LIFE, asked).then(
    (answer) => withMessage(answer, 'กรุณาระบุวันเดือนปีเกิดอีกครั้ง'),
    (failure) => Promise.reject(withMessage(failure, 'ดึงข้อมูลไม่สำเร็จ')),
  );
