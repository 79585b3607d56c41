import type {SavedLifeInformation} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer, type Who} from '@/core/session/who';
import type {ResponseEnvelope} from '@/core/types/records';

/**
 * Whether the user only confirms a plan: members buy for themselves, and agents with the licence type "N" may not quote
 * life insurance. Everyone else issues a quotation.
 */
export const confirmsPlan = () => sessionStore.isMember || sessionStore.card_ins_type_life === 'N';

/** What the screen is called on which the insured is named. */
export const lifeDetailHeader = () => (confirmsPlan() ? 'ยืนยันข้อมูล' : 'ออกใบเสนอราคา');

/** The screen on which a user pays a life application. */
export const lifePaymentScreen = (user: Parameters<typeof isCustomer>[0] = sessionStore) =>
  isCustomer(user) ? 'PaymentMemberLifeScene' : 'PaymentLifeScene';

/** The screens of a life sale from the application on, with their headers. */
export const lifeHeaders = {
  LifePersonalInfoScene: 'กรอกรายละเอียด',
  LifeQuestionScene: 'แบบสอบถาม',
  LifePayerQuestionScene: 'แบบสอบถามของผู้ชำระเบี้ย',
  LifeSignScene: 'ลงลายมือชื่อ',
  PaymentLifeScene: 'ชำระเงิน',
  PaymentMemberLifeScene: 'ชำระเงิน',
} as const;
export type LifeStep = keyof typeof lifeHeaders;

/**
 * Where a life sale goes on after one of its screens. A plan that was keyed in is only paid. Members who have answered
 * questions sign nothing.
 */
export function nextLifeStep(
  after: Exclude<LifeStep, ReturnType<typeof lifePaymentScreen>>,
  {
    type_status,
    questionList,
    questionList_payer,
  }: Pick<SavedLifeInformation, 'type_status' | 'questionList' | 'questionList_payer'>,
  user: Pick<Who, 'isMember' | 'isClient'>,
): LifeStep {
  const isAsked = Boolean(questionList?.length);
  const isPayerAsked = Boolean(questionList_payer?.length);
  const left: [LifeStep, boolean][] = [
    ['LifePersonalInfoScene', true],
    ['LifeQuestionScene', isAsked],
    ['LifePayerQuestionScene', isPayerAsked],
    ['LifeSignScene', !(user.isMember && (isAsked || isPayerAsked))],
  ];
  const done = left.findIndex(([step]) => step === after);
  const next = type_status !== 'key' && left.slice(done + 1).find(([, isNeeded]) => isNeeded);
  return next ? next[0] : lifePaymentScreen(user);
}

/** What users are told where the server refuses without a reason. */
export const TRY_AGAIN = 'กรุณาลองอีกครั้ง';

/** The answer with something to tell, also where the server says nothing. */
export const withMessage = <T extends Pick<ResponseEnvelope, 'message'>>(answer: T, otherwise = TRY_AGAIN): T => ({
  ...answer,
  message: answer.message || otherwise,
});
