import {
  LifeFlow_2,
  LifeFlow_2_member,
  LifeFlow_3,
  LifeFlow_3_member,
  LifeFlow_4,
  LifeFlow_4_member,
  LifeFlow_5,
  lifeStepNumbers,
  type Step,
} from '@/constants/life/steps';
import {confirmsPlan} from '@/core/lib/life/lifeSale';
import {sessionStore} from '@/core/session/sessionStore';

/** The steps that the header shows at each of them: for whoever quotes, and for whoever confirms. */
const shownAt: Readonly<Record<number, readonly [Steps, Steps]>> = {
  3: [LifeFlow_2, LifeFlow_2_member],
  4: [LifeFlow_3, LifeFlow_3_member],
  5: [LifeFlow_4, LifeFlow_4_member],
  6: [LifeFlow_5, LifeFlow_5],
  7: [LifeFlow_5, LifeFlow_5],
};
type Steps = readonly Step[];

/**
 * The step list above a screen of the life sale; other screens have the usual one. Whoever may not sell life insurance
 * confirms plans as a member does, but answers the questions as an agent.
 */
export function lifeSteps(screenName: string): Steps | undefined {
  const step: number | undefined = lifeStepNumbers[screenName as keyof typeof lifeStepNumbers];
  const isMember = step === 5 ? sessionStore.isMember : confirmsPlan();
  return shownAt[step]?.[isMember ? 1 : 0];
}
