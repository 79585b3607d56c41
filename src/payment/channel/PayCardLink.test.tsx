/*
 * Opens `PayCardLink` with a prepared server answer and checks both ways of paying: on the payment
 * page, or by a link sent to a phone. The answer for `PATH` can be replaced during a test, so one
 * open screen can go through a refusal, a lost connection and a success. The browser and
 * `saveChoices` are mocks shared by the tests; calls to the browser are cleared before each one.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {Linking} from 'react-native';
import type {PaymentRecord} from '@/core/records/payment';
import {PayCardLink} from './PayCardLink';

const PATH = '/2c2p/sms_credit_card';
const PAGE = 'https://pay.example/card/1';
/**
 * `type_pay` is above 1, so the row with the plan `str` appears. `tel` has nine digits, one too
 * few, which keeps the send button disabled until a test types a complete number.
 */
const payment: PaymentRecord & {str: string} = {
  quo_num: 'KV-1',
  chanel_main: 'ผ่อนบัตรเครดิต',
  type_pay: 6,
  amount_pay: 19_645.21,
  str: '(3,275*6)',
  tel: '081234567',
};
/**
 * `mockClear` in `beforeEach` drops the recorded calls but keeps this resolved value, so no test
 * opens a real browser.
 */
const browser = jest.spyOn(Linking, 'openURL').mockResolvedValue();
beforeEach(() => browser.mockClear());
/**
 * `undefined` means that the choices were saved; a string is the reason why the payment can't
 * continue.
 */
const saveChoices = jest.fn(async (): Promise<string | undefined> => undefined);
const Holder = () => <PayCardLink state={payment} saveChoices={saveChoices} />;

const open = (response: unknown) => openScreen(Holder, {answers: {[PATH]: response}});
const button = () => screen.getByRole('button', {name: 'ส่งลิ้งค์'});

test('opens the payment page outside the app', async () => {
  const {press, settle, requests, messages} = await open({webPaymentUrl: PAGE});
  const texts = ['(3,275*6) บาท', '19,645.21 บาท', 'บัตรเครดิตที่เข้าร่วม'];
  expect(shownOf(...texts)).toEqual(texts);
  await press(/^ตัดบัตรเอง/);
  await settle();
  expect(requests[0].body).toMatchObject({quo_num: 'KV-1', paymentChannel: ['IPP']});
  expect(browser.mock.calls).toEqual([[PAGE]]);
  expect(messages).toEqual([]);
});

// Each row holds the end of the test name, the server's answer and the expected message. The third
// answer does contain a URL, but its `javascript:` scheme must not reach `openURL`.
test.each([
  ['refuses the request', {success: false, message: 'เลขรายการนี้ชำระเงินแล้ว'}, 'เลขรายการนี้ชำระเงินแล้ว'],
  ['does not respond', 'TIMEOUT_ERROR', 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง'],
  ['returns an invalid URL', {webPaymentUrl: 'javascript:alert(1)'}, 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'],
])('shows an error instead of the payment page if the server %s', async (_, response, reason) => {
  const {press, settle, messages} = await open(response);
  await press(/^ตัดบัตรเอง/);
  await settle(2000);
  expect(browser).not.toHaveBeenCalled();
  expect(messages).toEqual([reason]);
  expect(shownOf('กำลังไปสู่การชำระเงิน')).toEqual([]);
});

test('requests no payment page if another device has changed the plan', async () => {
  const {press, requests, messages} = await open({webPaymentUrl: PAGE});
  for (const road of [/^ตัดบัตรเอง/, /^ส่งลิงค์ให้ลูกค้า/]) {
    // The message is queued for one call, so it has to be set again for each of the two ways to
    // pay.
    saveChoices.mockResolvedValueOnce('แผนประกันเปลี่ยนไปแล้ว');
    await press(road);
  }
  expect([requests, messages]).toEqual([[], ['แผนประกันเปลี่ยนไปแล้ว', 'แผนประกันเปลี่ยนไปแล้ว']]);
  // The sheet for the phone number must stay closed too, since it opens only after the choices are
  // saved.
  expect(shownOf('กรุณาระบุเบอร์โทรลูกค้า')).toEqual([]);
});

test('sends the payment link only to a complete phone number', async () => {
  const {press, type, requests, answers, messages} = await open({success: false, message: 'ชำระเงินแล้ว'});
  const PHONE = 'กรุณาระบุเบอร์โทรลูกค้า';
  const FAILED = 'เลขรายการนี้อาจมีการชำระเข้ามาแล้ว';
  await press(/^ส่งลิงค์ให้ลูกค้า/);
  expect(screen.getByLabelText(PHONE)).toHaveProp('value', '081234567');
  expect(button()).toBeDisabled();
  await type(PHONE, '0812345678');
  await press('ส่งลิ้งค์');
  expect([shownOf(FAILED), requests.length, messages]).toEqual([[FAILED], 1, ['ชำระเงินแล้ว']]);
  // Editing the number removes the refusal, which belonged to the previous attempt.
  await type(PHONE, '0812345679');
  expect(shownOf(FAILED)).toEqual([]);
  answers[PATH] = 'NETWORK_ERROR';
  await press('ส่งลิ้งค์');
  const offline = 'เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง';
  // After a lost connection nothing is known about an earlier payment, so the text about one must
  // not appear.
  expect(shownOf(FAILED, offline)).toEqual([offline]);

  answers[PATH] = {webPaymentUrl: PAGE};
  await press('ส่งลิ้งค์');
  // Index 2 is the third attempt, after the refusal and the lost connection.
  expect(requests[2].body).toMatchObject({quo_num: 'KV-1', tel: '0812345679'});
  expect(screen.getByText('ระบบส่งลิงค์ชำระเงินให้ลูกค้าเรียบร้อยแล้ว')).toBeTruthy();
  expect(button()).toBeDisabled();

  // The typed number isn't kept: the sheet starts again from `state.tel`, with its nine digits.
  await press('ปิด');
  await press(/^ส่งลิงค์ให้ลูกค้า/);
  expect(screen.getByLabelText(PHONE)).toHaveProp('value', '081234567');
});
