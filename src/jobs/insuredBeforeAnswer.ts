import {RENEWED_WORK, TAKEN_OVER_WORK} from '@/constants/jobs/workTypes';
import type {PaymentRecord} from '@/core/records/payment';

/** Returns the initial answer to the question "Insured before?": from the payment record, or else from the job type. */
export const insuredBeforeAnswer = ({quetions1, type_work = ''}: PaymentRecord): string =>
  quetions1 || ([RENEWED_WORK, TAKEN_OVER_WORK].includes(type_work) ? 'เคยทำประกันแล้ว' : 'ไม่เคยทำประกัน');
