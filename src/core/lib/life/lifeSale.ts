import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';

/**
 * Whether the user only confirms a plan: members buy for themselves, and agents with the licence type "N" may not quote
 * life insurance. Everyone else issues a quotation.
 */
export const confirmsPlan = () => sessionStore.isMember || sessionStore.card_ins_type_life === 'N';

/** The screen on which a user pays a life application. General users are customers, too: commissions aren't for them. */
export const lifePaymentScreen = ({
  isMember,
  isClient,
}: Pick<typeof sessionStore, 'isMember' | 'isClient'> = sessionStore) =>
  isMember || isClient ? 'PaymentMemberLifeScene' : 'PaymentLifeScene';

/** What the user is told when the server refuses without a reason. */
export const TRY_AGAIN = 'กรุณาลองอีกครั้ง';

export const orTryAgain = <T>(answer: ResponseEnvelope<T>): ResponseEnvelope<T> => ({
  ...answer,
  message: answer.message || TRY_AGAIN,
});
