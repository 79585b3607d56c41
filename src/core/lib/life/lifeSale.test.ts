/*
 * Walks through a life insurance sale screen by screen and checks that screens without a purpose
 * for this user or application are skipped.
 */
import {type LifeStep, nextLifeStep} from './lifeSale';

const agent = {isMember: false, isClient: false};
const member = {isMember: true, isClient: false};
const bothQuestionLists = {questionList: ['Q1'], questionList_payer: ['Q2']};

// The expected steps start after the personal data screen. The case with questions for the payer
// only stops at the signature, before the payment.
test.each<[string, typeof agent, Parameters<typeof nextLifeStep>[1], LifeStep[]]>([
  [
    'an agent',
    agent,
    bothQuestionLists,
    ['LifeQuestionScene', 'LifePayerQuestionScene', 'LifeSignScene', 'PaymentLifeScene'],
  ],
  ['an agent without health questions', agent, {questionList: []}, ['LifeSignScene', 'PaymentLifeScene']],
  [
    'an agent with questions for the payer only',
    agent,
    {questionList_payer: ['Q2']},
    ['LifePayerQuestionScene', 'LifeSignScene'],
  ],
  ['a member', member, bothQuestionLists, ['LifeQuestionScene', 'LifePayerQuestionScene', 'PaymentMemberLifeScene']],
  ['a member without health questions', member, {}, ['LifeSignScene', 'PaymentMemberLifeScene']],
  ['a manually entered plan', agent, {...bothQuestionLists, type_status: 'key'}, ['PaymentLifeScene']],
])('opens the screens of a life insurance sale in the right order for %s', (_, user, application, steps) => {
  let step: LifeStep = 'LifePersonalInfoScene';
  for (const next of steps) {
    // Each result is the starting point of the next call, so one wrong step also derails the
    // following ones.
    step = nextLifeStep(step, application, user);
    expect(step).toBe(next);
  }
});
