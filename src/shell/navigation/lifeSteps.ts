import {
  LifeFlow_2,
  LifeFlow_2_member,
  LifeFlow_3,
  LifeFlow_3_member,
  LifeFlow_4,
  LifeFlow_4_member,
  LifeFlow_5,
} from '@/constants/life/steps';
import {confirmsPlan} from '@/core/lib/life/lifeSale';
import {sessionStore} from '@/core/session/sessionStore';

/**
 * The step list above a screen of the life sale; other screens have the usual one. The two last conditions
 * differ on purpose: whoever may not sell life insurance still answers the questions as an agent.
 */
export function lifeSteps(screenName: string) {
  switch (screenName) {
    case 'LifeDetailScene':
      return confirmsPlan() ? LifeFlow_2_member : LifeFlow_2;
    case 'LifePersonalInfoScene':
      return confirmsPlan() ? LifeFlow_3_member : LifeFlow_3;
    case 'LifeQuestionScene':
    case 'LifePayerQuestionScene':
      return sessionStore.isMember ? LifeFlow_4_member : LifeFlow_4;
    case 'LifeSignScene':
    case 'PaymentLifeScene':
    case 'PaymentMemberLifeScene':
      return LifeFlow_5;
    default:
      return undefined;
  }
}
