import {GET_PREMIUM_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifePremiumRequest} from '@/core/records/life';

const saying = <T extends {message: string}>(answer: T, otherwise: string): T => ({
  ...answer,
  message: answer.message || otherwise,
});

/** Asks for a premium. Where the server doesn't say why there is none, the birth date is the likely reason. */
export const askPremium = (asked: LifePremiumRequest) =>
  POST(GET_PREMIUM_LIFE, asked).then(
    (answer) => saying(answer, 'กรุณาระบุวันเดือนปีเกิดอีกครั้ง'),
    (failure) => Promise.reject(saying(failure, 'ดึงข้อมูลไม่สำเร็จ')),
  );
