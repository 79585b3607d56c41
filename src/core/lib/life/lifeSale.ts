import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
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

/** What users are told where the server refuses without a reason. */
export const TRY_AGAIN = 'กรุณาลองอีกครั้ง';

/** The answer with something to tell, also where the server says nothing. */
export const withMessage = <T extends Pick<ResponseEnvelope, 'message'>>(answer: T, otherwise = TRY_AGAIN): T => ({
  ...answer,
  message: answer.message || otherwise,
});
