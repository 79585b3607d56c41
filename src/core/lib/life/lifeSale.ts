import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';

/**
 * Whether the user only confirms a plan: members buy for themselves, and agents with the licence type "N" may not quote
 * life insurance. Everyone else issues a quotation.
 */
export const confirmsPlan = () => sessionStore.isMember || sessionStore.card_ins_type_life === 'N';

/** What the screen is called on which the insured is named. */
export const lifeDetailHeader = () => (confirmsPlan() ? 'ยืนยันข้อมูล' : 'ออกใบเสนอราคา');

/** The screen on which a user pays a life application. General users are customers, too: commissions aren't for them. */
export const lifePaymentScreen = ({
  isMember,
  isClient,
}: Pick<typeof sessionStore, 'isMember' | 'isClient'> = sessionStore) =>
  isMember || isClient ? 'PaymentMemberLifeScene' : 'PaymentLifeScene';

/** What users are told where the server refuses without a reason. */
export const TRY_AGAIN = 'กรุณาลองอีกครั้ง';

/** The answer with something to tell, also where the server says nothing. */
export const withMessage = <T extends Pick<ResponseEnvelope, 'message'>>(answer: T, otherwise = TRY_AGAIN): T => ({
  ...answer,
  message: answer.message || otherwise,
});
