/*
 * Tests which cards the job screen shows, depending on which of its requests succeed. Opening the
 * screen sends three requests, for the progress, the stored record and the endorsements. The
 * payment method in the stored record then decides whether a fourth goes to the payment or the
 * instalment endpoint. Each test overrides some of the shared answers, and most retry tests
 * restore them afterwards. Sent instalments are kept in a session store outside the screen, which
 * one test changes directly.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {newSending} from '@/core/net/sendOnce';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import CustomerInfo from './CustomerInfo';

const FOLLOW = '/system/get_detail_follow';
const HISTORY = '/system/get_detailhistory_all';
const ENDORSE = '/system/get_impediment';
const PAYMENT = '/payment/history-payment';
const CONTRACT = '/installment/getDetailByQuo';

const item = {quo_num: 'KV1', type_insure: 'ประกันรถ'};
// `amount` and `status` are also fields of an instalment, with other values.
const stored = {...item, name: 'สมหญิง', chanel_main: 'โอนเงิน', amount: 15_000, status: 'success', show_com_ins: 900};
const refusal = {success: false, message: 'ไม่พบข้อมูล'};
/**
 * A date in 2999 stays in the future whenever the tests run.
 */
const rows = [{index: 1, amount: 2500, date: '2999-01-05', status: 'wait'}];
/**
 * The customer's name differs between the progress and the stored record, so a test can tell which
 * of them a value came from.
 */
const answers = {
  [FOLLOW]: {name: 'สมหญิง รักดี', info: {prb: 'no', chanel_main: 'โอนเงิน'}, timeline: []},
  [HISTORY]: [stored],
  [ENDORSE]: {item_problem: null, item_endorse: [{quo_num: 'KV1', type: 'แจ้งสลักหลัง'}]},
  [PAYMENT]: {
    ch: 'ชำระแล้ว',
    clickbank: 'qrcode',
    name_credit: 'SOMYING',
    bill_tran: 'slip.png',
    bill_credit1: 'card.png',
  },
  [CONTRACT]: {ch: 'ชำระแล้ว', clickbank: 'กสิกรไทย', numandcurrent: '0/6 งวด', count: 0, numpay: 6, installments: rows},
};
const open = (more: object = {}) => openScreen(CustomerInfo, {params: {item}, answers: {...answers, ...more}});

const cards = ['ลูกค้า', 'รถยนต์', 'ประกันภัย', 'ค่าคอม', 'สถานะ', 'การจ่ายเงิน', 'แก้ไขงาน'];
/** Returns the names of the visible cards, without the common prefix "ข้อมูล". */
const shown = () => cards.filter((name) => screen.queryByRole('button', {name: `ข้อมูล${name}`}));

test.each([
  ['โอนเงิน', PAYMENT, ['QR-Code'], 'slip.png'],
  ['ตัดบัตรเครดิต', PAYMENT, ['SOMYING'], 'card.png'],
  ['ผ่อนโอน', CONTRACT, ['กสิกรไทย', '0/6 งวด', 'งวดที่ 1'], undefined],
  ['ผ่อนบัตร', CONTRACT, ['0/6 งวด', 'งวดที่ 1'], undefined],
])('the payment card of a job paid by %s shows data from %s: %j', async (chanel_main, path, texts, picture) => {
  const app = await open({[HISTORY]: [{...stored, chanel_main}]});
  // The first three requests are the same for every job, so `slice(3)` leaves only the one chosen
  // by the payment method.
  expect([shown(), app.requests.map((request) => request.path).slice(3)]).toEqual([cards, [`${path}?quo_num=KV1`]]);
  await app.press('ข้อมูลการจ่ายเงิน');
  // The bank name is in the contract answer for both instalment methods but is expected only for
  // transfers. Likewise, the QR label is expected only for the first method, although both payment
  // cases get the same answer.
  expect(shownOf('QR-Code', 'กสิกรไทย', 'SOMYING', '0/6 งวด', 'งวดที่ 1', 'โหลดสัญญาผ่อน')).toEqual(texts);
  expect(screen.queryByLabelText('หลักฐานการชำระเงิน')?.props.source?.uri).toBe(picture);
});

test('shows no car details for home insurance', async () => {
  const app = await open({[HISTORY]: [{...stored, type_insure: 'ประกันบ้าน', chanel_main: 'QRCode'}]});
  expect(shown()).toEqual(['ลูกค้า', 'ประกันภัย', 'ค่าคอม', 'สถานะ', 'แก้ไขงาน']);
  // This combination needs no payment data, so no fourth request is sent.
  expect(app.requests).toHaveLength(3);
});

test('opens the payment of an instalment with the amount of the instalment, not of the job', async () => {
  const job = {...stored, type_insure: 'ประกันชีวิต', chanel_main: 'ผ่อนโอน'};
  // Another instalment was paid before the job was opened. This doesn't expand the payment card.
  getOrCreateBegunJob('KV1').instalments[2] = {...newSending(), isSent: true};
  // The contract's null name and flow must not replace those of the job in the route parameters
  // checked below.
  const app = await open({[HISTORY]: [job], [CONTRACT]: {...answers[CONTRACT], name: null, flow: null}});
  await app.press('ข้อมูลการจ่ายเงิน');
  await app.press('แนบสลิป งวดที่ 1');
  // Amount and status come from the instalment row: 2500 and wait, where the stored job has 15,000
  // and success. The flow is derived from the job's insurance type.
  const payment = {quo_num: 'KV1', name: 'สมหญิง', flow: 'LIFE', index: 1, amount: 2500, status: 'wait'};
  expect(app.moves).toEqual([['route', 'Attach', expect.objectContaining(payment)]]);
  // The instalment is paid on the screen that was opened.
  getOrCreateBegunJob('KV1').instalments[1] = {...newSending(), isSent: true};
  const steps = {name: 'สมหญิง ใหม่', info: answers[FOLLOW].info, timeline: []};
  // On return the contract request fails while the other two bring a new name, so the test can see
  // each part update on its own.
  Object.assign(app.answers, {[CONTRACT]: 'NETWORK_ERROR', [FOLLOW]: steps, [HISTORY]: [{...job, name: 'สมหญิง ใหม่'}]});
  app.comeBack();
  await app.settle(2000);
  // The old contract must not stay in view after the payment: its 0/6 count is gone and a retry is
  // offered.
  expect(shownOf('สมหญิง ใหม่', '0/6 งวด', 'ลองอีกครั้ง')).toEqual(['สมหญิง ใหม่', 'ลองอีกครั้ง']);
  app.answers[CONTRACT] = {...answers[CONTRACT], installments: [{...rows[0], status: 'tran-succ'}]};
  await app.press('ลองอีกครั้ง');
  expect(shownOf('บันทึกชำระ')).toEqual(['บันทึกชำระ']);
});

test.each([
  [{[HISTORY]: refusal}, ['ลูกค้า', 'รถยนต์', 'ประกันภัย', 'สถานะ', 'แก้ไขงาน']],
  [{[FOLLOW]: 'NETWORK_ERROR'}, cards.filter((name) => name !== 'สถานะ')],
  [{[ENDORSE]: refusal}, cards.slice(0, -1)],
  [{[ENDORSE]: 'NETWORK_ERROR'}, cards.slice(0, -1)],
  [{[FOLLOW]: 'NETWORK_ERROR', [HISTORY]: refusal}, []],
])('shows only the cards whose data has loaded (responses %j, cards %j)', async (failing, left) => {
  // Without the stored record, the commission and payment cards are missing. If the progress fails
  // too, no cards are left, although the endorsements have loaded.
  const app = await open(failing);
  expect(shown()).toEqual(left);
  Object.assign(app.answers, answers);
  await app.press('ลองอีกครั้ง');
  // One press of retry must bring back every card, also where two requests had failed.
  expect([shown(), shownOf('ลองอีกครั้ง')]).toEqual([cards, []]);
});

test('shows an error if neither the progress nor the stored record of a job can be loaded', async () => {
  await open({[FOLLOW]: refusal, [HISTORY]: refusal});
  expect(shownOf('ไม่พบข้อมูล')).toEqual(['ไม่พบข้อมูล']);
});

test('omits the commission and payment cards if the server has no stored record of the job', async () => {
  // An empty list is a successful answer, so unlike a refused request it offers no retry.
  await open({[HISTORY]: []});
  expect([shown(), shownOf('ลองอีกครั้ง')]).toEqual([['ลูกค้า', 'รถยนต์', 'ประกันภัย', 'สถานะ', 'แก้ไขงาน'], []]);
});

// The last case reports success but has no result, and must count as a failure too.
test.each([refusal, 'NETWORK_ERROR', {success: true, result: null}])(
  'if the payment request returns %j, shows an error instead of the payment card',
  async (answer) => {
    const app = await open({[PAYMENT]: answer});
    expect([shown(), shownOf('โหลดข้อมูลการจ่ายเงินไม่สำเร็จ')]).toEqual([
      cards.filter((name) => name !== 'การจ่ายเงิน'),
      ['โหลดข้อมูลการจ่ายเงินไม่สำเร็จ'],
    ]);
    app.answers[PAYMENT] = answers[PAYMENT];
    await app.press('ลองอีกครั้ง');
    // Three requests on opening, the failed payment request and its retry make five, so the retry
    // doesn't load the other data again.
    expect([shown(), app.requests.length]).toEqual([cards, 5]);
  },
);
