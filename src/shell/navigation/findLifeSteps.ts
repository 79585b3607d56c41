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
import {shouldHideLifeQuotation} from '@/core/lib/life/lifeSale';
import {sessionStore} from '@/core/session/sessionStore';

type Steps = readonly Step[];

/**
 * The steps that the header shows during a sale of life insurance, keyed by the number of the current step. `agent` is
 * for users who issue quotations, `member` for users who only confirm a plan.
 */
const stepLists: Readonly<Record<number, {agent: Steps; member: Steps}>> = {
  3: {agent: LifeFlow_2, member: LifeFlow_2_member},
  4: {agent: LifeFlow_3, member: LifeFlow_3_member},
  5: {agent: LifeFlow_4, member: LifeFlow_4_member},
  6: {agent: LifeFlow_5, member: LifeFlow_5},
  7: {agent: LifeFlow_5, member: LifeFlow_5},
};

/**
 * Returns the steps to show above a screen of the life sale; `undefined` for other screens, which show the default
 * steps. Before the questionnaire, agents who may not quote life insurance see the steps of members.
 */
export function findLifeSteps(screenName: string): Steps | undefined {
  const step: number | undefined = lifeStepNumbers[screenName as keyof typeof lifeStepNumbers];
  if (!step) return undefined;
  const isMember = step < lifeStepNumbers.LifeQuestionScene ? shouldHideLifeQuotation() : sessionStore.isMember;
  return stepLists[step][isMember ? 'member' : 'agent'];
}
