import {RENEWED_WORK, TAKEN_OVER_WORK} from '@/constants/jobs/workTypes';
import type {PaymentRecord} from '@/core/records/payment';

/**
 * The initial answer to the question whether there was insurance before: the answer in the payment record, or else the
 * one that the job type implies.
 */
export const insuredBeforeAnswer = ({quetions1, type_work = ''}: PaymentRecord): string =>
  quetions1 || ([RENEWED_WORK, TAKEN_OVER_WORK].includes(type_work) ? 'เคยทำประกันแล้ว' : 'ไม่เคยทำประกัน');
