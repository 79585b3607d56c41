/*
 * Checks the choice of badge, then renders `PlanRow` to check that amounts of zero stay hidden
 * even if they arrive as text.
 */
import {render, screen} from '@testing-library/react-native';
import type {MotorPlan} from '@/core/records/plan';
import {PlanRow} from './PlanRow';
import {planBadge} from './planText';

test.each([
  [{recommend: '1', lady_campaign: '0'}, 'แนะนำ'],
  [{recommend: '0', lady_campaign: false, isSpecial: 1}, 'พิเศษ'],
  [{recommend: true, lady_campaign: 1}, 'Lady'],
  [{recommend: '0', lady_campaign: '1', isSpecial: '0'}, undefined],
])('a plan with %j has the badge %s', (marks, label) => {
  expect(planBadge(marks as MotorPlan)?.label).toBe(label);
});

test.each([
  [{deduct: '2000.00', com_sp: '5'}, 2],
  [{deduct: '0.00', com_sp: '0'}, 0],
])('shows a deductible and an extra commission only if they are above 0 (%j)', (figures, count) => {
  const data = {amount_inc: 15_000, text_com: 'คอมพิเศษ', ...figures};
  const press = () => {};
  const item = {company_name: 'A', data} as MotorPlan;
  render(
    <PlanRow item={item} isGovernmentOfficer={false} onPress={press} onPressDiscount={press} onPressCover={press} />,
  );
  // The pattern matches either the commission text or the deductible's label in full, so 2 means
  // that both are shown and 0 that neither is.
  expect(screen.queryAllByText(/^(คอมพิเศษ|ค่าเสียหายส่วนแรก)$/)).toHaveLength(count);
});
