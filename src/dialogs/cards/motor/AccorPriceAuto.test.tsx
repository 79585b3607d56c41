/*
 * Tests the plan card through what a user sees and presses: price, discount, key figures, cover
 * and the two buttons. `show` renders a plan of the given flow and returns the press mock, while
 * `texts` lists the shown texts in order, so a value can be found by its position after a caption.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {NonMotorPlan} from '@/core/records/nonMotor';
import {AccorPriceAuto} from './AccorPriceAuto';

/**
 * The children of a text may be one string or nested pieces, such as a number and a unit, so they
 * are flattened and joined before comparing.
 */
const texts = () => screen.getAllByText(/./).map(({props}) => [props.children].flat(9).join(''));
const show = (flow: string, data: NonMotorPlan['data']) => {
  const onPress = jest.fn();
  render(<AccorPriceAuto item={{company_name: 'ก', data}} flow={flow} value={[1]} onPress={onPress} />);
  return onPress;
};

test('a motor plan shows its discounted price and its cover, and can be saved or bought', () => {
  jest.useFakeTimers();
  // `protect4` is expected twice below, for the driver and for the passengers.
  const riders = {protect4: 50_000, protect5: 60_000, protect6: 300_000};
  const onPress = show('AUTO', {amount_inc: '10,000.00', discount: '1,300.00', com_sp: 13, ...riders});
  // 10,000.00 less 1,300.00. The 13 in `com_sp` is just the percentage on display and takes no
  // part in the sum.
  expect(screen.getByText('8,700 บาท')).toBeTruthy();
  // The cover must stay out of sight until the card is expanded.
  expect(screen.queryByText('รย.02 ค่ารักษาพยาบาล')).toBeNull();
  fireEvent.press(screen.getByRole('button', {name: 'ดูรายละเอียดเพิ่มเติม'}));
  act(() => jest.runAllTimers());
  const shown = texts();
  // Relies on each value being rendered directly after its caption.
  const under = (caption: string) => shown[shown.indexOf(caption) + 1];
  expect(['รย.01 ก.ผู้ขับขี่ 1 คน', 'รย.01 ข.ผู้โดยสาร 6 คน', 'รย.02 ค่ารักษาพยาบาล', 'รย.03 ประกันตัวผู้ขับขี่'].map(under)).toEqual([
    '50,000  บาท/คน',
    '50,000  บาท/คน',
    '60,000  บาท/คน',
    '300,000  บาท/ครั้ง',
  ]);

  fireEvent.press(screen.getByRole('button', {name: 'เก็บแผนของ ก ไว้ก่อน'}));
  fireEvent.press(screen.getByRole('button', {name: 'ซื้อเลย ก'}));
  // The second argument alone tells saving from buying: "cart" or nothing.
  expect(onPress.mock.calls.map(([, type]) => type)).toEqual(['cart', undefined]);
});

// Covers come from the plan's own `detail` list or from single fields such as `protect_2`. With a
// null `detail` there is nothing to expand, so the button must be absent.
test.each([
  ['MISCELL', {detail: [{label: 'ชดเชยรายได้ต่อวัน', value: '1,000 บาท'}]}, ['ชดเชยรายได้ต่อวัน', '1,000 บาท']],
  ['TRAVEL', {protect_2: 2_000}, ['การรักษาพยาบาล', '2,000']],
  ['MISCELL', {detail: null}, null],
])('the card of a %s plan with %j expands to show %j (null: it cannot be expanded)', (flow, data, covers) => {
  jest.useFakeTimers();
  show(flow, {amount_inc: 1_000, ...data});
  const more = screen.queryByRole('button', {name: 'ดูรายละเอียดเพิ่มเติม'});
  expect(more !== null).toBe(covers !== null);
  if (!more || !covers) return;
  fireEvent.press(more);
  act(() => jest.runAllTimers());
  const shown = texts();
  expect(shown).toContain('ข้อมูลความคุ้มครอง');
  // Caption and value must be neighbours, in this order.
  expect(shown.slice(shown.indexOf(covers[0])).slice(0, 2)).toEqual(covers);
});

test('a plan without a discount shows only its price', () => {
  // Zero as a number and zero as text must both count as no discount.
  show('AUTO', {amount_inc: 10_000, discount: 0, com_sp: '0'});
  expect(screen.getByText('10,000 บาท')).toBeTruthy();
  for (const text of [/ส่วนลด/, 'ข้อเสนอพิเศษ', 'จาก ']) expect(screen.queryByText(text)).toBeNull();
});

// Words such as "ไม่มี" stand without a unit, while numbers are grouped and followed by two spaces
// and the unit.
test.each([
  ['TRANS', {tunprakun: 500_000, responsibility: 'ไม่มี'}, ['500,000  บาท', 'ไม่มี']],
  ['TRANS', {tunprakun: 500_000, responsibility: 2_000}, ['500,000  บาท', '2,000  บาท']],
  ['MISCELL', {}, []],
])('the card of a %s plan with %j shows the key figures %j', (flow, data, lines) => {
  show(flow, {amount_inc: 1_000, ...data});
  // The price of 1,000 doesn't match the pattern, so the count covers the key figures alone and
  // would reveal an extra one.
  const shown = screen.queryAllByText(/^(500,000|ไม่มี|2,000)/);
  expect(shown).toHaveLength(lines.length);
  for (const line of lines) expect(screen.getByText(line)).toBeTruthy();
});
