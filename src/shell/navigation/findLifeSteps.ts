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
import {canOnlyConfirmPlan} from '@/core/lib/life/lifeSale';
import {sessionStore} from '@/core/session/sessionStore';

type Steps = readonly Step[];

/** The step lists by the step that is reached: for users who quote plans, and for members, who only confirm them. */
const stepLists: Readonly<Record<number, {agent: Steps; member: Steps}>> = {
  3: {agent: LifeFlow_2, member: LifeFlow_2_member},
  4: {agent: LifeFlow_3, member: LifeFlow_3_member},
  5: {agent: LifeFlow_4, member: LifeFlow_4_member},
  6: {agent: LifeFlow_5, member: LifeFlow_5},
  7: {agent: LifeFlow_5, member: LifeFlow_5},
};

/**
 * The step list above a screen of the life sale; other screens have the usual one. Whoever may not sell life insurance
 * confirms plans as a member does, but answers the questions as an agent.
 */
export function findLifeSteps(screenName: string): Steps | undefined {
  const step: number | undefined = lifeStepNumbers[screenName as keyof typeof lifeStepNumbers];
  const isMember = step === 5 ? sessionStore.isMember : canOnlyConfirmPlan();
  return stepLists[step]?.[isMember ? 'member' : 'agent'];
}
