/*
 * Renders the cards for comparing and for saved non-motor plans, and checks that each line of
 * business shows its own figures. It also checks that opening a plan's details doesn't select the
 * plan.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import type {NonMotorPlan} from '@/core/records/nonMotor';
import {CardCompareNonmotor} from './CardCompareNonmotor';
import {CardSelectNonmotor} from './CardSelectNonmotor';

const data = {amount_inc: 2350.5, tunprakun: 500000, min_age: 15, max_age: 65, protect_2: '2 ล้าน', protect_9: 900};
/**
 * `more` is merged into `data` last, so it overrides the defaults but can't change the insurer.
 */
const plan = (more: object = {}): NonMotorPlan => ({company_name: 'เมืองไทย', data: {...data, ...more}});

// For HEALTH, a `protect_11` of '0' is shown as "-" and makes the cover IPD, whereas 1500 makes it
// IPD+OPD.
test.each<[flow: string, more: object, shown: string[], hidden: string[]]>([
  ['PA', {}, ['ทุนประกัน', '500,000 บาท', '15 - 65 ปี'], ['ผู้ป่วยนอก', 'ค่าคอม']],
  ['HEALTH', {protect_11: '0', com_sp: 18}, ['ความคุ้มครองแบบ IPD', 'คุ้มครองสูงสุด', '-', 'ค่าคอม 18%'], ['ช่วงอายุ']],
  ['HEALTH', {protect_11: 1500}, ['ความคุ้มครองแบบ IPD+OPD', '1,500'], []],
  ['TRAVEL', {}, ['การรักษาพยาบาล', '2 ล้าน', '900'], ['ทุนประกัน']],
  ['MISCELL', {}, ['2,350.50 บาท'], ['ทุนประกัน', 'การรักษาพยาบาล']],
])('shows only the figures that matter for the line of business %s (data: %j)', (flow, more, shown, hidden) => {
  render(<CardCompareNonmotor items={[plan(more)]} flow={flow} />);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  // A regular expression also finds the text inside a longer one, so 'ค่าคอม' rules out 'ค่าคอม
  // 18%' too.
  for (const text of hidden) expect(screen.queryByText(new RegExp(text))).toBeNull();
});

test('selects a plan when the user presses its checkbox', () => {
  const onPress = jest.fn();
  const detail = [{label: 'ชดเชยรายได้', value: '1,000 บาท'}];
  render(
    <CardCompareNonmotor
      items={[plan(), plan({detail, special_condition: 'คุ้มครองบุตร', protect_19: 5000})]}
      flow="MISCELL"
      onPress={onPress}
    />,
  );
  // Index 1 is the second plan, the one with the extra details.
  fireEvent.press(screen.getAllByRole('button', {name: /ดูความคุ้มครอง/})[1]);
  expect(onPress).not.toHaveBeenCalled();
  for (const text of ['ชดเชยรายได้', '1,000 บาท', 'ค่ารักษาพยาบาล อุบัติเหตุแต่ละครั้ง', '5,000'])
    expect(screen.getByText(text)).toBeTruthy();
  fireEvent.press(screen.getAllByRole('checkbox')[1]);
  // The handler receives the position of the plan in `items`, not the plan.
  expect(onPress).toHaveBeenCalledWith(1);
});

test('shows the rows that fit the line of business of a saved plan', () => {
  // Only 'yes' counts as a yes, so `med` becomes 'ไม่คุ้มครอง' and `hap` becomes 'มี'.
  const saved = {company: 'เมืองไทย', amount_inc: 900, med: 'no', hap: 'yes', funeral_fee: ''};
  const {rerender} = render(<CardSelectNonmotor item={{...saved, flow: 'PA'}} />);
  for (const text of ['900', 'ไม่คุ้มครอง', 'มี', 'ไม่มี']) expect(screen.getByText(text)).toBeTruthy();
  rerender(<CardSelectNonmotor item={{...saved, flow: 'MISCELL'}} />);
  expect(screen.getByText('900')).toBeTruthy();
  // GROUP has no entry in the table of card rows, so the card still names the insurer but lists no
  // amount.
  rerender(<CardSelectNonmotor item={{...saved, flow: 'GROUP'}} />);
  expect(screen.getByText(/เมืองไทย/)).toBeTruthy();
  expect(screen.queryByText('900')).toBeNull();
});
