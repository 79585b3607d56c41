/*
 * Checks which badge wins if a plan has several marks, which may be text, numbers or booleans.
 */
import type {MotorPlan} from '@/core/records/plan';
import {planBadge} from './planText';

test.each([
  [{recommend: '1', lady_campaign: '0'}, 'แนะนำ'],
  [{recommend: '0', lady_campaign: false, isSpecial: 1}, 'พิเศษ'],
  [{recommend: true, lady_campaign: 1}, 'Lady'],
  [{recommend: '0', lady_campaign: '1', isSpecial: '0'}, undefined],
])('a plan with %j has the badge %s', (marks, label) => {
  expect(planBadge(marks as MotorPlan)?.label).toBe(label);
});
