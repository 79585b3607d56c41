import type {SavedLifeInformation} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer, type UserKind} from '@/core/session/who';
import type {ResponseEnvelope} from '@/core/types/records';

/**
 * Whether the user only confirms a plan: members buy for themselves, and agents with the licence type "N" may not quote
 * life insurance. Everyone else issues a quotation.
 */
export const canOnlyConfirmPlan = () => sessionStore.isMember || sessionStore.card_ins_type_life === 'N';

/** What the screen is called on which the insured is named. */
export const lifeDetailHeader = () => (canOnlyConfirmPlan() ? 'ยืนยันข้อมูล' : 'ออกใบเสนอราคา');

/** The screen on which a user pays a life application. */
export const lifePaymentScreen = (user: Parameters<typeof isCustomer>[0] = sessionStore) =>
  isCustomer(user) ? 'PaymentMemberLifeScene' : 'PaymentLifeScene';

/** The screens of a life sale from the application on, in their order, with their headers. */
export const lifeHeaders = {
  LifePersonalInfoScene: 'กรอกรายละเอียด',
  LifeQuestionScene: 'แบบสอบถาม',
  LifePayerQuestionScene: 'แบบสอบถามของผู้ชำระเบี้ย',
  LifeSignScene: 'ลงลายมือชื่อ',
  PaymentLifeScene: 'ชำระเงิน',
  PaymentMemberLifeScene: 'ชำระเงิน',
} as const;
export type LifeStep = keyof typeof lifeHeaders;
const lifeSteps = Object.keys(lifeHeaders) as LifeStep[];

type ApplicationQuestions = Pick<SavedLifeInformation, 'type_status' | 'questionList' | 'questionList_payer'>;

/** Where a life sale goes on after one of its screens. */
export function nextLifeStep(
  after: LifeStep,
  application: ApplicationQuestions,
  user: Pick<UserKind, 'isMember' | 'isClient'>,
): LifeStep {
  const {type_status, questionList, questionList_payer} = application;
  // A plan that was keyed in is only paid.
  const isKeyed = type_status === 'key';
  const payment = lifePaymentScreen(user);
  const isNeeded: Record<LifeStep, boolean> = {
    LifePersonalInfoScene: true,
    LifeQuestionScene: !isKeyed && !!questionList?.length,
    LifePayerQuestionScene: !isKeyed && !!questionList_payer?.length,
    // Members who have answered questions sign nothing.
    LifeSignScene: !isKeyed && !(user.isMember && after !== 'LifePersonalInfoScene'),
    PaymentLifeScene: payment === 'PaymentLifeScene',
    PaymentMemberLifeScene: payment === 'PaymentMemberLifeScene',
  };
  return lifeSteps.find((step, place) => place > lifeSteps.indexOf(after) && isNeeded[step]) ?? payment;
}

/** What users are told where the server refuses without a reason. */
export const TRY_AGAIN = 'กรุณาลองอีกครั้ง';

/** The answer with something to tell, also where the server says nothing. */
export const withFallbackMessage = <T extends Pick<ResponseEnvelope, 'message'>>(
  response: T,
  fallback = TRY_AGAIN,
): T => ({
  ...response,
  message: response.message || fallback,
});
