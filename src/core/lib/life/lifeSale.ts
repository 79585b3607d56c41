import type {ApplicationQuestions} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer, type UserKind} from '@/core/session/who';
import type {ResponseEnvelope} from '@/core/types/records';

/**
 * Whether the user confirms a plan without seeing a quotation. This applies to members, who buy for themselves, and to
 * agents without a life insurance licence ("N").
 */
export const shouldHideLifeQuotation = () => sessionStore.isMember || sessionStore.card_ins_type_life === 'N';

/** Returns the title of `LifeDetailScene`, which is also the label of some buttons that open it. */
export const lifeDetailHeader = () => (shouldHideLifeQuotation() ? 'ยืนยันข้อมูล' : 'ออกใบเสนอราคา');

/** Returns the route of the payment screen for a life insurance application. */
export const lifePaymentRoute = (user: Parameters<typeof isCustomer>[0] = sessionStore) =>
  isCustomer(user) ? 'PaymentMemberLifeScene' : 'PaymentLifeScene';

/** The screens of a life insurance sale and their titles. `nextLifeStep` relies on their order. */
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

/** Returns the route that follows the given screen of a life insurance sale. */
export function nextLifeStep(
  after: LifeStep,
  application: ApplicationQuestions,
  user: Pick<UserKind, 'isMember' | 'isClient'>,
): LifeStep {
  const {type_status, questionList, questionList_payer} = application;
  const payment = lifePaymentRoute(user);
  // For a manually entered plan, the payment is the next and last step.
  if (type_status === 'key') return payment;
  const hasInsuredQuestions = !!questionList?.length;
  const hasPayerQuestions = !!questionList_payer?.length;
  const isNeeded: Record<LifeStep, boolean> = {
    LifePersonalInfoScene: true,
    LifeQuestionScene: hasInsuredQuestions,
    LifePayerQuestionScene: hasPayerQuestions,
    // Members who have answered health questions don't have to sign.
    LifeSignScene: !(user.isMember && (hasInsuredQuestions || hasPayerQuestions)),
    PaymentLifeScene: payment === 'PaymentLifeScene',
    PaymentMemberLifeScene: payment === 'PaymentMemberLifeScene',
  };
  return lifeSteps.find((step, index) => index > lifeSteps.indexOf(after) && isNeeded[step]) ?? payment;
}

/** Message for the user if the server refuses a request without giving a reason. */
export const TRY_AGAIN = 'กรุณาลองอีกครั้ง';

/** Returns a copy of the response, with `fallback` as its message if the server sent none. */
export const addMessageIfMissing = <T extends Pick<ResponseEnvelope, 'message'>>(
  response: T,
  fallback = TRY_AGAIN,
): T => ({
  ...response,
  message: response.message || fallback,
});
