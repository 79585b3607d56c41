import {homeSale} from '@test/nonMotorSale';
import {openScreen} from '@test/openScreen';
import {pickDay} from '@test/pickDay';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {currentTime} from '@/core/clock';
import {sessionStore} from '@/core/session/sessionStore';
import {AppTheme} from '@/core/theme/appTheme';
import type {OpenRecord} from '@/core/types/records';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import type {ChannelProps} from '../channel/channelProps';
import PaymentMemNon from './PaymentMemNon';
import PaymentNon from './PaymentNon';

const CHEER = '/system/get_com_cheer';
const HOLIDAY = '/default/check_holiday';
const SAVE = '/payment/save-payment-tran-nonmotor';
const SOMPO = 'ซมโปะประกันภัย';

jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/core/clock', () => ({
  ...jest.requireActual('@/core/clock'),
  currentTime: jest.fn(() => new Date(2026, 4, 20, 9, 30)),
}));
let mockPart: ChannelProps | undefined;
jest.mock('./channelParts', () => {
  const part = (props: ChannelProps) => {
    mockPart = props;
    return null;
  };
  return {channelParts: {transfer: part, card: part}};
});

/** Opens a payment screen. The line of business is a route parameter, and by default also a property of `item`. */
async function open(
  Screen: ComponentType,
  {flow = 'HOME', ...more}: OpenRecord = {},
  item: OpenRecord = {flow},
  text_holiday: OpenRecord = {},
  cheer: unknown = {com_ins: 50, com_one: 100},
) {
  const detail = {...homeSale, com_insurance: 1200, com_plus_new: 0, chanel_main: 'โอนเงิน', show_ems_type: 'nor'};
  const path = `/system/get_detailplan_${flow.toLowerCase()}_by_quonum`;
  const Themed = () => (
    <KuvProvider theme={AppTheme}>
      <Screen />
    </KuvProvider>
  );
  const app = await openScreen(Themed, {
    params: {item: {quo_num: 'Q1', type_insure: 'ประกันบ้าน', ...item}, flow},
    answers: {
      [path]: {...detail, date_warranty: '2026-05-21', date_exp: '2026-09-01', flow, ...more},
      [CHEER]: cheer,
      [HOLIDAY]: {text_holiday},
      [SAVE]: {},
    },
  });
  const saved = () => app.requests.filter((request) => request.path === SAVE).map(({body}) => body);
  return {...app, saved};
}

/** Accident insurance sold by telephone, without a saved first day of cover or delivery method. */
const teleAccident = {flow: 'PA', company: SOMPO, date_warranty: null, show_ems_type: ''};

let visits = 0;
beforeEach(() => {
  jest.mocked(currentTime).mockReturnValue(new Date(2026, 4, 20, 9, 30));
  mockPart = undefined;
  sessionStore.set({cuscode: `user ${++visits}`, isKVX: false, isTele: false, isMember: false});
});

test('saves the payment choices before it opens the payment form', async () => {
  const app = await open(PaymentNon);
  expect(app.requests[0].path).toBe(
    `/system/get_detailplan_home_by_quonum?quo_num=Q1&type_insure=${encodeURIComponent('ประกันบ้าน')}`,
  );
  // The lists for the job form are preloaded. Both requests fail here, which shows no message.
  const fetched = app.requests.map(({path}) => path);
  expect(fetched).toEqual(expect.arrayContaining(['/default/work1?company=', '/covid/getDefault']));
  expect(app.messages).toEqual([]);
  await app.type('ส่วนลดเพิ่มเติม', '300');
  await app.press(/^ผ่อนชำระ/);
  app.answers[SAVE] = {success: false, message: 'ใบเสนอราคาหมดอายุ'};
  await app.press('ทำรายการต่อ');
  expect([mockPart, app.messages.at(-1)]).toEqual([undefined, 'ใบเสนอราคาหมดอายุ']);

  app.answers[SAVE] = {};
  await app.press('ทำรายการต่อ');
  expect(mockPart).toMatchObject({flow: 'HOME', state: {chanel: 'ผ่อนโอน', type_pay: 3, amount_pay: 10_443}});
  const body = app.saved()[1];
  expect(Object.keys(body).join(' ')).toBe(
    'flow quo_num show_discount_ins show_price_ins cal_com_ins show_com_ins distax show_ems_type show_ems_price ' +
      'chanel_main chanel comcheck type_pay percent com_final coupon_addon code_show com_plus_new date_warranty ' +
      'type_insure discom',
  );
  expect(body).toMatchObject({flow: 'HOME', comcheck: 'wait', discom: '900.00', type_insure: 'ประกันบ้าน'});
});

test.each([
  ['refused', {success: false, message: 'ไม่พบข้อมูล'}],
  ['empty', {success: true, message: '', result: null}],
  ['lost', 'NETWORK_ERROR'],
])('lets the user pay even if the response about the sales bonus is %s', async (_, cheer) => {
  const app = await open(PaymentNon, {}, undefined, undefined, cheer);
  // Discounts that only exist for motor insurance aren't listed.
  expect(shownOf('ราคาเบี้ยสุทธิ (หักส่วนลด)', 'ส่วนลดลูกค้า')).toEqual(['ราคาเบี้ยสุทธิ (หักส่วนลด)']);
  await app.press('ทำรายการต่อ');
  expect(app.saved()).toHaveLength(1);
});

test('reduces the price for members by the commission that an agent would earn', async () => {
  sessionStore.set({isMember: true});
  const app = await open(PaymentMemNon, {flow: 'HEALTH'}, {});
  expect(screen.getByText('9,579 บาท')).toBeTruthy();
  expect(screen.queryByLabelText('ส่วนลดเพิ่มเติม')).toBeNull();
  await app.press(/^ตัดบัตรเครดิต \(ผ่อน/);
  await app.press('6 งวด');
  await app.press('ทำรายการต่อ');
  expect(app.saved()).toMatchObject([{flow: 'HEALTH', comcheck: 'success', type_pay: 6, discom: '450.00'}]);
  expect(mockPart).toMatchObject({flow: 'HEALTH', state: {amount_pay: 10306.5, chanel: 'ผ่อนบัตร'}});
});

test('preselects the first day of cover from the quotation', async () => {
  const app = await open(PaymentNon, {flow: 'TRAVEL', start_date: '2026-06-15'});
  await app.press('ทำรายการต่อ');
  expect(app.saved()).toMatchObject([{date_warranty: '2026-05-21'}]);
  app.unmount();
  await open(PaymentNon, {date_warranty: null});
  expect(screen.getByRole('button', {name: 'ทำรายการต่อ'})).toBeDisabled();
});

test.each([
  ['the start of the journey', {flow: 'TRAVEL', start_date: '2026-06-15'}, {}, '15-06-2569', []],
  [
    'the start of the journey even if the server sends "0000-00-00"',
    {flow: 'TRAVEL', start_date: '2026-06-15', date_warranty: '0000-00-00'},
    {},
    '15-06-2569',
    [],
  ],
  [
    'no day if no cover can start with the journey',
    {flow: 'TRAVEL', start_date: '2026-06-14'},
    {type: 'sunday'},
    '',
    ['* ไม่สามารถเลือกวันที่ (14-06-2026)'],
  ],
  ['no day if the journey is too far in the future', {flow: 'TRAVEL', start_date: '2026-08-21'}, {}, '', []],
  [
    "the end of the last policy for a renewal, not the start of last year's journey",
    {flow: 'TRAVEL', start_date: '2025-06-15', quo_num_old: 'Q0', date_exp: '2026-06-15'},
    {},
    '15-06-2569',
    [],
  ],
  [
    'no day if no cover can start at the end of the last policy',
    {quo_num_old: 'Q0', date_exp: '2026-06-14'},
    {type: 'sunday'},
    '',
    ['* ไม่สามารถเลือกวันที่ (14-06-2026)'],
  ],
])('if the quotation has no first day of cover, preselects %s', async (_, sale, text_holiday, day, messages) => {
  const app = await open(PaymentNon, {date_warranty: null, ...sale}, undefined, text_holiday);
  const field = screen.getByRole('button', {name: /วันที่เริ่มคุ้มครอง/});
  expect(field.props.accessibilityValue.text).toBe(day);
  expect(app.messages).toEqual(messages);
  expect(screen.queryByText(/^2026-/)).toBeNull();
  // If no cover can start on the proposed day, the calendar still opens in the month of that day.
  await app.press(/^วันที่เริ่มคุ้มครอง/);
  expect(shownOf('มิถุนายน 2026')).toHaveLength(day || messages.length ? 1 : 0);
});

test.each([
  ['the day on which the last policy ends', {date_warranty: null, quo_num_old: 'Q0', date_exp: '2026-05-20'}],
  ['a day that the user selected this morning', {date_warranty: '2026-05-20'}],
])('before the payment, rejects %s if cover can no longer start on that day', async (_, sale) => {
  const app = await open(PaymentNon, sale);
  app.answers[HOLIDAY] = {text_holiday: {type: 'over18', time: '18:00'}};
  await app.press('ทำรายการต่อ');
  expect([app.messages, app.saved()]).toEqual([['* ไม่สามารถเลือกวันที่ (20-05-2026)'], []]);
});

test('warns the user if the journey starts before the first day of cover', async () => {
  const app = await open(PaymentNon, {flow: 'TRAVEL', start_date: '2026-05-26'});
  await pickDay(app, 26);
  expect(app.messages).toEqual([]);
  await pickDay(app, 28);
  expect(app.messages).toEqual(['ความคุ้มครองเริ่มหลังวันเดินทาง']);
  await app.press('ทำรายการต่อ');
  expect(app.saved()).toMatchObject([{date_warranty: '2026-05-28'}]);
});

test.each([
  ['today if it is sold by 16:30', new Date(2026, 4, 20, 16, 30), '2026-05-20'],
  ['tomorrow if it is sold later', new Date(2026, 4, 20, 16, 31), '2026-05-21'],
  ['tomorrow if it is sold on a Sunday', new Date(2026, 4, 24, 9), '2026-05-25'],
])('accident insurance sold by telephone starts %s', async (_, now, day) => {
  jest.mocked(currentTime).mockReturnValue(now);
  sessionStore.set({isKVX: true, isTele: true});
  const app = await open(PaymentNon, teleAccident, undefined, {type: 'holiday'});
  expect(app.messages).toEqual([]);
  expect(screen.getByRole('radio', {name: /^ตัดบัตรเครดิต \(เต็ม/, checked: true})).toBeTruthy();
  expect(screen.queryByRole('radio', {name: 'EMS'})).toBeNull();
  expect(screen.getByRole('button', {name: /วันที่เริ่มคุ้มครอง/})).toBeDisabled();
  await app.press('ทำรายการต่อ');
  expect(app.saved()).toMatchObject([{chanel_main: 'ตัดบัตรเครดิต', date_warranty: day, show_ems_price: 0}]);
});

test('moves a preset first day of cover to the next day if the user pays after 16:30', async () => {
  // Some tele-sales staff are only recognised by their user code, not by their profile.
  sessionStore.set({isTele: true});
  const confirm = async (status: string) => {
    jest.mocked(currentTime).mockReturnValue(new Date(2026, 4, 20, 9, 30));
    const app = await open(PaymentNon, teleAccident, undefined, {type: 'holiday'});
    jest.mocked(currentTime).mockReturnValue(new Date(2026, 4, 20, 16, 31));
    Object.assign(app.answers['/system/get_detailplan_pa_by_quonum'] as OpenRecord, {status});
    await app.press('ทำรายการต่อ');
    app.unmount();
    return [app.messages, app.saved().map(({date_warranty}) => date_warranty)];
  };
  expect(await confirm('wait-key')).toEqual([['วันที่เริ่มคุ้มครองเปลี่ยนเป็น 21-05-2569'], ['2026-05-21']]);
  expect(await confirm('tran-succ')).toEqual([['ใบเสนอราคานี้ชำระเงินแล้ว'], []]);
});

test('accepts the first day of cover from the quotation until that day has passed', async () => {
  const app = await open(PaymentNon, {flow: 'TRAVEL'});
  const closed = {text_holiday: {type: 'holiday'}};
  app.answers[HOLIDAY] = closed;
  await app.press('ทำรายการต่อ');
  expect([app.messages, app.saved().length]).toEqual([[], 1]);

  await app.press(/^ผ่อนชำระ/);
  app.answers[HOLIDAY] = {text_holiday: {}};
  await pickDay(app, 25);
  app.answers[HOLIDAY] = closed;
  await app.press('ทำรายการต่อ');
  expect(app.messages.splice(0)).toEqual(['* ไม่สามารถเลือกวันที่ (25-05-2026)']);
  app.unmount();

  const late = await open(PaymentNon, {flow: 'TRAVEL'});
  jest.mocked(currentTime).mockReturnValue(new Date(2026, 4, 22, 9));
  await late.press('ทำรายการต่อ');
  expect([late.messages, late.saved()]).toEqual([['* ไม่สามารถเลือกวันที่ (21-05-2026)'], []]);
});

test('refers the user to the staff if saving the first day of cover fails after the payment', async () => {
  const app = await open(PaymentNon, {status: 'tran-succ', date_warranty: '2026-05-19'});
  app.answers[SAVE] = {success: false, message: 'ใบเสนอราคานี้ชำระเงินแล้ว'};
  await pickDay(app, 25);
  expect(app.messages).toEqual(['กรุณาแจ้งวันที่เริ่มคุ้มครองกับเจ้าหน้าที่คูฟ']);
});

test('preselects card payment for home insurance sold by telephone', async () => {
  sessionStore.set({isKVX: true, isTele: true});
  const app = await open(PaymentNon, {company: SOMPO});
  await app.press('ทำรายการต่อ');
  expect(app.saved()).toMatchObject([{chanel_main: 'ตัดบัตรเครดิต', date_warranty: '2026-05-21'}]);
});

test('lets tele-sales staff without a tele-sales user code select any first day of cover', async () => {
  sessionStore.set({isKVX: true});
  const app = await open(PaymentNon, {flow: 'PA', company: SOMPO});
  await pickDay(app, 25, () => {
    app.answers[HOLIDAY] = {text_holiday: {type: 'holiday'}};
  });
  await app.press('ทำรายการต่อ');
  expect(app.saved()).toMatchObject([{date_warranty: '2026-05-25'}]);
});
