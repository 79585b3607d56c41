import type {PolicyFacts} from '@/core/records/policy';
import {lineOfBusinessName} from './flows';

const toWords = (answer: unknown, yes: string, no: string) => (answer === 'yes' ? yes : no);

type Answers = Pick<PolicyFacts, 'med' | 'hap' | 'funeral_fee'>;

/** Returns a copy of a personal accident record in which the three yes/no answers are replaced by Thai words. */
export const withAnswersInWords = <T extends Answers>(record: T) => ({
  ...record,
  med: toWords(record.med, 'คุ้มครอง', 'ไม่คุ้มครอง'),
  hap: toWords(record.hap, 'มี', 'ไม่มี'),
  funeral_fee: toWords(record.funeral_fee, 'มี', 'ไม่มี'),
});

/** Returns a personal accident policy with Thai words for its yes/no answers, and any other policy unchanged. */
export const translateAccidentAnswers = <T extends PolicyFacts>(policy: T) =>
  lineOfBusinessName(policy.type_insure ?? '') === 'ประกันอุบัติเหตุส่วนบุคคล' ? withAnswersInWords(policy) : policy;
