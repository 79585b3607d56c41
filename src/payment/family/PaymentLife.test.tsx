import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {act, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import type {ChannelProps} from '../channel/channelProps';
import PaymentLifeScene from './PaymentLifeScene';
import PaymentMemberLifeScene from './PaymentMemberLifeScene';

const DETAIL = '/system/get_detailplan_life_by_quonum';
const CHEER = '/system/get_com_cheer';
const SAVE = '/payment/save-payment-tran-life';
const NEXT = 'ทำรายการต่อ';

jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/core/clock', () => ({
  ...jest.requireActual('@/core/clock'),
  currentTime: () => new Date(2026, 4, 20, 9, 30),
}));
let mockPart: (ChannelProps & {kind: string}) | undefined;
jest.mock('./channelParts', () => {
  const part = (kind: string) => (props: ChannelProps) => {
    mockPart = {...props, kind};
    return null;
  };
  return {channelParts: {transfer: part('transfer'), card: part('card')}};
});

/** A plan that hasn't been paid yet. The commission is 10 % of 10,700 baht, that is 1,070 baht. */
const plan = {
  quo_num: 'L1',
  name: 'สมหญิง รักดี',
  rank_type: '2',
  type_work: 'งานใหม่',
  amount: 10_700,
  percent: 10,
  com_insurance: 1070,
  com_plus_new: 0,
  amount_inc: 12_000,
  amount_inc_prb: '12,000.00',
  pay_period: 'รายปี',
};
const monthly = {pay_period: 'รายเดือน', numpay: 12, premium_per_period: 1050};
const item = {
  quo_num: 'L1',
  fullName: 'สมหญิง รักดี',
  DetailObj: {main: {name_package: 'ออมมั่นคง 20/10', premium: 12_000}, total_premium: 12_000, pay_period: 'รายปี'},
};

async function open(Screen: typeof PaymentLifeScene, more: OpenRecord = {}, params: OpenRecord = {}) {
  const app = await openScreen(Screen, {
    params: {flow: 'LIFE', item, header: 'ชำระเงิน', ...params},
    answers: {
      [DETAIL]: {...plan, ...more},
      [CHEER]: {com_ins: 50, com_one: 100},
      '/default/check_holiday': {text_holiday: {}},
      [SAVE]: {},
    },
  });
  const saved = () => app.requests.filter(({path}) => path === SAVE).map(({body}) => body);
  return {...app, saved};
}

let visits = 0;
beforeEach(() => {
  mockPart = undefined;
  sessionStore.set({cuscode: `user ${++visits}`, isKVX: false, isTele: false, isMember: false});
});

test('saves the payment choices before it opens the payment form', async () => {
  const app = await open(PaymentLifeScene);
  expect(screen.getByText('ออมมั่นคง 20/10', {exact: false})).toBeTruthy();
  expect(screen.getByRole('button', {name: NEXT})).toBeDisabled();
  await app.press('โอนเงิน');
  expect(screen.getByText('โปรดตรวจสอบความถูกต้องวันทำสัญญา', {exact: false})).toBeTruthy();
  await app.type('ส่วนลดเพิ่มเติม', '500');

  app.answers[SAVE] = {success: false, message: 'ใบเสนอราคาหมดอายุ'};
  await app.press(NEXT);
  expect([mockPart, app.messages]).toEqual([undefined, ['ใบเสนอราคาหมดอายุ']]);
  app.answers[SAVE] = {};
  await app.press(NEXT);
  expect(mockPart).toMatchObject({kind: 'transfer', flow: 'LIFE', item, state: {chanel: 'เข้าคูฟ', amount_pay: 11_500}});
  expect(Object.entries(app.saved()[1])).toEqual(
    Object.entries({
      flow: 'LIFE',
      quo_num: 'L1',
      show_discount_ins: '500',
      show_price_ins: '12000',
      cal_com_ins: '1070.00',
      show_com_ins: '1070',
      distax: '30.00',
      show_ems_type: 'nor',
      show_ems_price: 0,
      chanel_main: 'โอนเงิน',
      chanel: 'เข้าคูฟ',
      comcheck: 'wait',
      type_pay: 0,
      percent: 10,
      com_final: 540,
      coupon_addon: 0,
      code_show: '',
      com_plus_new: 0,
      // Without a saved date, the contract date is today.
      date_warranty: '2026-05-20',
      discom: 0,
    }),
  );
});

test('sends a discount and a commission of 0 for sellers without commission', async () => {
  const app = await open(PaymentLifeScene, {rank_type: '0', chanel_main: 'โอนเงิน'});
  await app.type('ส่วนลดเพิ่มเติม', '1000');
  await app.press(NEXT);
  expect(app.messages).toEqual(['ใส่ส่วนลดได้ไม่เกิน 1,000']);
  expect(app.saved()).toMatchObject([
    {show_discount_ins: 0, cal_com_ins: 0, show_com_ins: 0, distax: '0.00', com_final: 0},
  ]);
});

test('offers only payment by instalments for a monthly premium', async () => {
  const app = await open(PaymentLifeScene, {...monthly, chanel_main: 'ตัดบัตรเครดิต', show_ems_type: 'ems'});
  expect(screen.getByRole('radio', {name: /^ผ่อนชำระ.\(รายเดือน\)$/, checked: true})).toBeTruthy();
  expect(screen.queryByRole('radio', {name: /โอนเงิน|ตัดบัตร/})).toBeNull();
  expect(screen.queryByLabelText('ส่วนลดเพิ่มเติม')).toBeNull();
  expect(screen.getByText('จ่ายเข้าประกันไม่สามารถกรอกส่วนลดได้')).toBeTruthy();
  await app.press('เลือกคูปอง');
  expect([app.moves, app.messages]).toEqual([[], ['ผ่อนเข้าประกันไม่สามารถใช้คูปองได้']]);

  await app.press(NEXT);
  expect(mockPart).toMatchObject({kind: 'transfer', state: {...monthly, chanel_main: 'ผ่อนชำระ', chanel: 'ผ่อนโอน'}});
  expect(app.saved()).toMatchObject([{type_pay: 3, chanel: 'เข้าคูฟ', show_ems_price: 30, discom: '1070.00'}]);
});

test('requires payment in full if a monthly premium is too low for instalments', async () => {
  const app = await open(PaymentLifeScene, {...monthly, amount_inc: 5_999, amount_inc_prb: '5,999.00'});
  expect(app.messages).toEqual(['เบี้ยผ่อนได้ตั้งแต่ 6,000 บาทขึ้นไป']);
  await app.press(NEXT);
  expect(mockPart).toMatchObject({kind: 'transfer', state: {chanel_main: 'โอนเงิน', chanel: 'เข้าประกัน', type_pay: 0}});
  expect(screen.queryByRole('radio', {name: 'โอนเข้าบริษัทคูฟ'})).toBeNull();
});

test('applies a coupon from the list', async () => {
  const app = await open(PaymentLifeScene, {chanel_main: 'โอนเงิน'});
  await app.press('เลือกคูปอง');
  expect(app.moves).toEqual([['route', 'SelectCoupon', expect.objectContaining({coupon_route: 'PaymentLifeScene'})]]);
  app.comeBack({coupon_addon: 0, select_coupon: 'ฟิล์มฟรี', code_show: 'TSHFILM'});
  await app.settle();
  expect([app.messages, shownOf('ฟิล์มฟรี')]).toEqual([['คูปองที่คุณเลือกไว้ ไม่เข้าเงื่อนไข'], []]);

  app.comeBack({coupon_addon: 200, select_coupon: 'คืน 200 บาท', code_show: 'C2'});
  await app.settle();
  await app.press(NEXT);
  expect(app.saved()).toMatchObject([{coupon_addon: 200, code_show: 'C2', com_final: 1234}]);
  expect(mockPart?.state.amount_pay).toBe(12_000);
});

test('lets the user select another payment method while a payment is pending', async () => {
  const coupon = {coupon_addon: 200, condition_map: {label: 'คืน 200 บาท'}};
  const choices = {chanel_main: 'ตัดบัตรเครดิต', chanel: 'เข้าคูฟ', date_warranty: '2026-05-21'};
  const paid = await open(PaymentLifeScene, {status: 'tran-succ', ...choices, ...coupon});
  expect(mockPart).toMatchObject({kind: 'card', state: {isPay: 'Paid!', coupon_addon: 200}});
  expect(screen.getByText('คืน 200 บาท')).toBeTruthy();
  expect([screen.queryByRole('radio'), shownOf('เลือกคูปอง')]).toEqual([null, []]);
  paid.unmount();
  mockPart = undefined;

  const awaited = await open(PaymentLifeScene, {status: 'wait-pay', ...choices});
  expect(mockPart).toBeUndefined();
  await awaited.press('โอนเงิน');
  await awaited.press(NEXT);
  expect(mockPart).toMatchObject({kind: 'transfer', state: {isPay: ''}});
});

test('detects a job that another device has submitted', async () => {
  const app = await open(PaymentLifeScene, {chanel_main: 'โอนเงิน'});
  await app.press(NEXT);
  app.answers[DETAIL] = {...plan, status: 'success'};
  expect(await act(async () => mockPart?.saveChoices())).toBe('ใบเสนอราคานี้แจ้งงานแล้ว');
  await app.settle();
  await app.press('ติดตามงาน');
  expect(app.moves).toEqual([['dispatch', 'FollowScene', {flow: 'ประกันชีวิต'}]]);
});

test('the back key opens the home screen after the user has signed the application', async () => {
  const signed = await open(PaymentLifeScene, {}, {backTo: 'Home'});
  signed.pressBack();
  expect(signed.moves).toEqual([['route', 'Home', {}]]);
  signed.unmount();
  const app = await open(PaymentLifeScene);
  app.pressBack();
  expect(app.moves).toEqual([['goBack']]);
});

test('lets a member choose the contract date and pay the full premium', async () => {
  sessionStore.set({isMember: true});
  const app = await open(PaymentMemberLifeScene, {chanel_main: 'โอนเงิน', show_discount_ins: 100});
  expect(screen.getByText('กรุณาเลือกวันทำสัญญาเพื่อทำรายการต่อ', {exact: false})).toBeTruthy();
  expect(screen.getByRole('button', {name: NEXT})).toBeDisabled();
  for (const text of ['เลือกคูปอง', 'ผลตอบแทนทั้งหมด', 'ส่วนลดเพิ่มเติม']) expect(screen.queryByText(text)).toBeNull();

  await app.press('ตัดบัตร(จ่ายเต็ม)');
  await app.press('วันทำสัญญา');
  await act(async () => app.press('ตกลง'));
  expect(screen.getByText('กรุณาเลือกช่องทางจัดส่งเพื่อทำรายการต่อ', {exact: false})).toBeTruthy();
  expect(screen.getByRole('button', {name: NEXT})).toBeDisabled();
  await app.press('EMS');
  await app.press(NEXT);
  expect(app.saved()).toMatchObject([
    {comcheck: 'wait', show_ems_type: 'ems', show_ems_price: 35, show_discount_ins: '100'},
  ]);
  expect(mockPart).toMatchObject({kind: 'card', flow: 'LIFE', state: {amount_pay: 12_000}});
});
