import {type LifeStep, nextLifeStep} from './lifeSale';

const agent = {isMember: false, isClient: false};
const member = {isMember: true, isClient: false};
const bothQuestionLists = {questionList: ['Q1'], questionList_payer: ['Q2']};

test.each<[string, typeof agent, Parameters<typeof nextLifeStep>[1], LifeStep[]]>([
  [
    'an agent',
    agent,
    bothQuestionLists,
    ['LifeQuestionScene', 'LifePayerQuestionScene', 'LifeSignScene', 'PaymentLifeScene'],
  ],
  ['an agent without questions', agent, {questionList: []}, ['LifeSignScene', 'PaymentLifeScene']],
  ['only the payer is asked', agent, {questionList_payer: ['Q2']}, ['LifePayerQuestionScene', 'LifeSignScene']],
  ['a member', member, bothQuestionLists, ['LifeQuestionScene', 'LifePayerQuestionScene', 'PaymentMemberLifeScene']],
  ['a member without questions', member, {}, ['LifeSignScene', 'PaymentMemberLifeScene']],
  ['a plan that was keyed in', agent, {...bothQuestionLists, type_status: 'key'}, ['PaymentLifeScene']],
])('the way of a life sale: %s', (_, user, application, steps) => {
  let step: LifeStep = 'LifePersonalInfoScene';
  for (const next of steps) {
    step = nextLifeStep(step, application, user);
    expect(step).toBe(next);
  }
});
