import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import type {LifeSummary} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import LifeSummaryScene from './LifeSummaryScene';

let mockTablet = false;
jest.mock('@/core/scaling', () =>
  Object.defineProperty({...jest.requireActual('@/core/scaling')}, 'isTablet', {get: () => mockTablet}),
);

const PATH = '/life/detail_summary';
const rider = {name_package: 'ชดเชยรายวัน', option: 1000, premium: 300, coverage: [{coverage: 'ค่าห้อง', value: '4,000'}]};
/** A plan for the ages 30 to 39, with a cash-back at 33 and 36. */
const summary: LifeSummary = {
  age: 30,
  main: {name_package: 'ออมมั่นคง', type: 'ชั่วระยะเวลา', coverage_time: 10, pay_time: 10, tax_allowance: 'yes'},
  table: Array.from({length: 10}, (_, year) => ({
    age: 30 + year,
    premium: 12_000 + year,
    total_premium: 12_000 * (year + 1),
    payback: year === 3 || year === 6 ? 5_000 : 0,
    total_payback: 5_000 * Math.floor(year / 3),
    discount_amount: 1_000,
    premium_with_discount: 11_000,
  })),
  additional: [{...rider, table: [{age: 30, premium: 300, percent_discount: 10}]}],
};
const item = {fullName: 'สมหญิง รักดี', summaryObj: {set_package_name: 'ออมมั่นคง 1', age: 30, sex: 'F'}, DetailObj: {}};
const open = (answer: unknown = summary) =>
  openScreen(LifeSummaryScene, {params: {flow: 'LIFE', item, header: 'สรุปผล'}, answers: {[PATH]: answer}});

beforeEach(() => {
  mockTablet = false;
  sessionStore.set({isMember: false, card_ins_type_life: 'A'});
});

test('moving the age slider updates the premium figures', async () => {
  const app = await open();
  expect(app.requests).toEqual([{path: PATH, body: item.summaryObj}]);
  const slider = screen.getByRole('slider');
  fireEvent(slider, 'layout', {nativeEvent: {layout: {height: 102}}});
  const drag = async (from: number, to: number) => {
    const keepsFromScrolling = fireEvent(slider, 'responderGrant', {nativeEvent: {pageY: from}});
    expect(keepsFromScrolling).toBe(true);
    fireEvent(slider, 'responderMove', {nativeEvent: {pageY: to}});
    await app.settle();
  };

  await drag(200, 204);
  expect(shownOf('สรุปยอดชำระปีที่ 1', '12,300 บาท')).toEqual(['สรุปยอดชำระปีที่ 1', '12,300 บาท']);
  await drag(204, 206);
  expect(shownOf('สรุปยอดชำระปีที่ 2', '12,001')).toEqual(['สรุปยอดชำระปีที่ 2', '12,001']);
  await drag(206, 900);
  expect(shownOf('สรุปยอดชำระปีที่ 10', '120,000')).toEqual(['สรุปยอดชำระปีที่ 10', '120,000']);
});

test('accepts a typed age', async () => {
  const app = await open();
  await app.type('อายุ', '35');
  expect(shownOf('สรุปยอดชำระปีที่ 6')).toEqual(['สรุปยอดชำระปีที่ 6']);
  await app.type('อายุ', '3x');
  await app.type('อายุ', '77');
  expect(shownOf('สรุปยอดชำระปีที่ 6')).toEqual(['สรุปยอดชำระปีที่ 6']);
  fireEvent(screen.getByLabelText('อายุ'), 'blur');
  expect(screen.getByLabelText('อายุ').props.value).toBe('35');
});

test('shows riders on a separate tab', async () => {
  const app = await open();
  await app.press('สัญญาเพิ่มเติม');
  await app.press('ดูรายละเอียด ชดเชยรายวัน');
  expect(shownOf('ค่าห้อง', '4,000 บาท')).toEqual(['ค่าห้อง', '4,000 บาท']);
});

test.each([
  ['an agent', {}, 'ออกใบเสนอราคา'],
  ['an agent without the licence', {card_ins_type_life: 'N'}, 'ยืนยันข้อมูล'],
  ['a member', {isMember: true}, 'ยืนยันข้อมูล'],
])('only agents with a licence can issue a quotation from the summary (%s)', async (_, user, header) => {
  sessionStore.set(user);
  const app = await open();
  await app.press(header);
  expect(app.moves).toEqual([['route', 'LifeDetailScene', {flow: 'LIFE', item, header}]]);
});

test('offers a retry if the summary fails to load', async () => {
  const app = await open({success: false, message: 'ไม่พบแพ็กเกจ'});
  expect(shownOf('ไม่พบแพ็กเกจ')).toEqual(['ไม่พบแพ็กเกจ']);
  app.answers[PATH] = summary;
  await app.press('ลองอีกครั้ง');
  expect(shownOf('สรุปยอดชำระปีที่ 1')).toEqual(['สรุปยอดชำระปีที่ 1']);
});

describe('on a tablet', () => {
  beforeEach(() => {
    mockTablet = true;
  });
  const openChart = async () => {
    const app = await open();
    fireEvent(screen.getByLabelText('แผนภาพแสดงเบี้ยประกันที่ต้องชำระ'), 'layout', {nativeEvent: {layout: {width: 700}}});
    return app;
  };

  test('pressing a point of the chart shows the figures of its year', async () => {
    const app = await openChart();
    expect(screen.getAllByLabelText(/^เงินจ่ายคืน อายุ/)).toHaveLength(2);
    await app.press('เงินจ่ายคืน อายุ 33');
    expect(shownOf('อายุ 33 ปี', 'เหลือที่ต้องได้รับอีกทั้งหมด', '10,000 บาท')).toEqual([
      'อายุ 33 ปี',
      'เหลือที่ต้องได้รับอีกทั้งหมด',
      '10,000 บาท',
    ]);
    await app.press('ปิด');

    await app.type('อายุ', '38');
    await app.press('เบี้ยประกัน อายุ 38');
    expect(shownOf('อายุ 38 ปี', '108,000 บาท', '12,000 บาท')).toEqual(['อายุ 38 ปี', '108,000 บาท', '12,000 บาท']);
  });

  test('shows the discount only to members', async () => {
    await openChart();
    expect(screen.queryByText(/ส่วนลดสมาชิก/)).toBeNull();
    expect(shownOf('12,300 บาท')).toEqual(['12,300 บาท']);
    screen.unmount();

    sessionStore.set({isMember: true});
    await openChart();
    expect(shownOf('1,030 บาท', '11,270 บาท')).toEqual(['1,030 บาท', '11,270 บาท']);
  });
});
