import {openPaymentPart, PLAN, payment} from '@test/paymentPart';
import {comes, socket} from '@test/socket';
import {act, screen} from '@testing-library/react-native';
import {AppState} from 'react-native';
import {choosePicture} from '@/platform/pictures';
import type {ChannelProps} from './channelProps';
import {PayTransfer} from './PayTransfer';

jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/platform/pictures', () => ({choosePicture: jest.fn()}));
jest.mock('@/core/device/permissions', () => ({checkPermission: async () => true}));

const SAVE = '/payment/save-final-tran';
const CONFIRM = 'ยืนยันการทำรายการ';

async function open(given: Partial<ChannelProps> = {}, answers: Record<string, unknown> = {}) {
  const part = await openPaymentPart(PayTransfer, {save: SAVE, confirm: CONFIRM, answers, ...given});
  const attachSlip = async () => {
    for (const name of ['แนบสลิป', 'เลือกธนาคารที่ต้องการโอน', /ธนาคารกสิกร/, 'สลิปการโอนเงิน', 'เลือกภาพ'])
      await part.press(name);
  };
  return {...part, attachSlip};
}

beforeEach(() => {
  const slip = {uri: 'file:///slip.png', type: 'image/png', name: 'Slip.png', width: 100, height: 200};
  jest.mocked(choosePicture).mockResolvedValue(slip);
});

const refused = (message: string) => ({success: false, result: null, message});

test('a transfer needs its bank and slip, and goes on to the job form with the named drivers', async () => {
  const part = await open({drivers: '[{"idx":1}]', state: {...payment, credit_card: {id_credit: '4111'}}});
  await part.press('แนบสลิป');
  expect(part.isReady()).toBe(false);
  await part.attachSlip();
  await part.press(CONFIRM);

  expect(part.sent()).toMatchObject([{quo_num: 'Q-1', clickbank: 'ธนาคารกสิกร', bill_tran: 'slip.png'}]);
  expect(Object.keys(part.sent()[0]).at(-1)).toBe('bill_tran');
  const params = {item: {type_insure: 'ประกันรถ'}, state: payment, drivers: '[{"idx":1}]'};
  expect(part.moves).toEqual([['route', 'Work1', params]]);
  expect(part.onFinal).toHaveBeenCalledTimes(1);

  await part.press(CONFIRM);
  expect(part.sent()).toHaveLength(1);
  expect(part.opened()).toEqual(['Work1', 'Work1']);
});

test('a refused slip pays nothing, and another can follow', async () => {
  const part = await open({}, {[SAVE]: refused('สลิปซ้ำ;ศิริพร;0890000001;https://line.test')});
  await part.attachSlip();
  await part.press(CONFIRM);
  expect(screen.getByText('กรุณาตรวจสอบสลิปใหม่อีกครั้ง')).toBeTruthy();
  expect([part.moves, part.paid.mock.calls, part.onFinal.mock.calls]).toEqual([[], [], []]);

  part.answers[SAVE] = {};
  await part.press('แนบอีกครั้ง');
  await part.press(CONFIRM);
  expect(part.opened()).toEqual(['Work1']);
});

test('a Thai QR payment counts when the server says so of this quotation', async () => {
  const part = await open({}, {[SAVE]: refused('ยังไม่ได้รับการชำระเงิน')});
  await comes('ThaiQRnotification', {quo_num: 'Q-2'});
  await comes('ThaiQRnotification', {});
  await part.settle();
  expect([part.isReady(), part.paid.mock.calls]).toEqual([false, []]);
  expect(part.requests.filter(({path}) => path.startsWith(PLAN))).toHaveLength(1);

  await comes('ThaiQRnotification', {quo_num: 'Q-1'});
  expect(part.paid.mock.calls).toEqual([['Paid!']]);
  expect(screen.getByText(/ยอดชำระ 11,500 บาท/)).toBeTruthy();

  // No slip was sent that could be at fault.
  await part.press(CONFIRM);
  expect(part.sent()).toMatchObject([{clickbank: 'qrcode', bill_tran: ''}]);
  expect(part.messages).toEqual(['ชำระเงินเรียบร้อยแล้ว', 'ยังไม่ได้รับการชำระเงิน']);
  expect(part.moves).toEqual([]);
});

test('a payment of which no word came is noticed when the line is back', async () => {
  const part = await open({}, {[PLAN]: {status: 'tran-succ'}});
  await comes('connect');
  await part.settle();
  expect(part.paid.mock.calls).toEqual([['Paid!']]);
});

test('a payment made in another app is noticed on the way back, and nothing listens once the part has gone', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const part = await open({}, {[PLAN]: {status: 'tran-succ'}});
  const [, change] = listen.mock.calls.at(-1)!;
  act(() => change('background'));
  act(() => change('active'));
  await part.settle();
  expect(part.paid.mock.calls).toEqual([['Paid!']]);

  const last = socket();
  expect(last.namespace).toBe('/payment');
  part.unmount();
  expect([last.handlers, socket()]).toEqual([[], null]);
  expect(listen.mock.results.at(-1)!.value.remove).toHaveBeenCalled();
});

test('two quick presses send one upload', async () => {
  let answer = (_: unknown) => {};
  const part = await open({}, {[SAVE]: () => new Promise((resolve) => (answer = resolve))});
  await part.attachSlip();
  await part.press(CONFIRM);
  await part.press(CONFIRM);
  answer({});
  await part.settle();
  expect([part.sent().length, part.opened()]).toEqual([1, ['Work1']]);
});

describe('an upload without an answer', () => {
  test('goes on when the plan says that it has arrived', async () => {
    const part = await open({}, {[SAVE]: 'NETWORK_ERROR', [PLAN]: {status: 'tran-succ'}});
    await part.attachSlip();
    await part.press(CONFIRM);
    expect([part.onFinal.mock.calls.length, part.opened(), part.messages]).toEqual([1, ['Work1'], []]);
  });

  test('is sent again only when the plan is known not to hold it', async () => {
    const part = await open({}, {[SAVE]: 'NETWORK_ERROR', [PLAN]: 'NETWORK_ERROR'});
    await part.attachSlip();
    await part.press(CONFIRM);
    await part.press(CONFIRM);
    expect([part.sent().length, part.messages.length, part.moves]).toEqual([1, 2, []]);

    Object.assign(part.answers, {[SAVE]: {}, [PLAN]: {status: 'wait-key'}});
    await part.press(CONFIRM);
    expect([part.sent().length, part.opened()]).toEqual([2, ['Work1']]);
  });
});

test('choices that could not be saved stop a payment, but not one that has been made', async () => {
  const onUpdate = async () => 'วันหยุด';
  const unpaid = await open({onUpdate});
  await unpaid.attachSlip();
  await unpaid.press(CONFIRM);
  expect([unpaid.sent(), unpaid.messages]).toEqual([[], ['วันหยุด']]);
  unpaid.unmount();

  const paid = await open({onUpdate, state: {...payment, status: 'tran-succ'}});
  await paid.press(CONFIRM);
  expect(paid.opened()).toEqual(['Work1']);
});

test('a payment that was ended before only opens the job form again', async () => {
  const part = await open({isFinal: true, flow: 'HOME'});
  await part.press(CONFIRM);
  expect([part.sent(), part.opened()]).toEqual([[], ['Work1Home']]);
});

test('an insurer is paid by transfer only, without a coupon for QR payments', async () => {
  const account = {namebookbank: 'บริษัท ภูผาประกันภัย จำกัด', no_bank1: '000-0-00099-0', na_bank1: 'ธนาคารกรุงไทย'};
  const part = await open({state: {...payment, ...account, chanel: 'เข้าประกัน', code_show: 'QR100'}});
  expect(part.messages).toEqual(['บริการนี้สำหรับคูฟเท่านั้น']);
  expect(part.clearCoupon.mock.calls).toEqual([['โอนเงิน']]);
  expect(screen.getByText('000-0-00099-0')).toBeTruthy();
  expect(screen.queryByRole('button', {name: 'เลือกธนาคารที่ต้องการโอน'})).toBeNull();
});

test('a life premium by instalments begins with its slip', async () => {
  await open({flow: 'LIFE', state: {...payment, chanel_main: 'ผ่อนชำระ', chanel: 'ผ่อนโอน', pay_period: 'รายเดือน'}});
  expect(screen.getByRole('button', {name: 'สลิปการโอนเงิน'})).toBeTruthy();
  expect(screen.queryByRole('radio', {name: 'สแกนจ่าย'})).toBeNull();
});

test('a member pays all of such a premium to the broker', async () => {
  await open({flow: 'LIFE', state: {...payment, pay_period: 'รายเดือน'}});
  expect(screen.getByRole('radio', {name: 'สแกนจ่าย', checked: true})).toBeTruthy();
});

test('a coupon for QR payments is given up for a slip only when the user says so', async () => {
  const part = await open({state: {...payment, code_show: 'QR100'}});
  await part.press('แนบสลิป');
  await part.press('ยืนยัน');
  expect([part.clearCoupon.mock.calls, screen.queryByText('ชื่อบัญชี')]).toEqual([[], null]);
  await part.press('แนบสลิป');
  await part.press('ยกเลิก');
  expect(part.clearCoupon.mock.calls).toEqual([['โอนเงิน']]);
  expect(screen.getByText('ชื่อบัญชี')).toBeTruthy();
});
