import {RENEWED_WORK, TAKEN_OVER_WORK} from '@/constants/jobs/workTypes';
import type {PaymentRecord} from '@/core/records/payment';

/**
 * With what the question begins whether there was insurance before: what was answered earlier, or what the kind of the job
 * tells.
 */
export const insuredBeforeAnswer = ({quetions1, type_work = ''}: PaymentRecord): string =>
  quetions1 || ([RENEWED_WORK, TAKEN_OVER_WORK].includes(type_work) ? 'เคยทำประกันแล้ว' : 'ไม่เคยทำประกัน');
