/*
 * Tests the QR payment card against a fake server: what it requests, what it shows, and how it
 * behaves when the amount changes or a request fails. `open` stores the sale and the amount in
 * `holder`, mounts `Holder`, and returns the screen's helpers with a `change` function for the
 * amount. Answers repeat the requested amount, so the text on screen tells which request it
 * belongs to.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {act, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {QR_CAR} from '@/constants/payment/qrRows';
import {delay} from '@/core/clock';
import type {MoneyValue, ThaiQrRecord} from '@/core/records/payment';
import type {OpenRecord} from '@/core/types/records';
import {CardThaiQR} from './CardThaiQR';
import {thaiQrRequest} from './qrRequest';

const PATH = '/gen_number_format';
const sale: ThaiQrRecord = {quo_num: 'KV-1', tel: '0812345678', idcar: 'กก1', priceprb: 0, date_exp_qr: '2099-12-24'};
/**
 * The default answer. For an amount of "1,000" it yields "ราคา 1,000", which the tests look for.
 */
const codeOf = ({amount}: OpenRecord) => ({number: `PAY ${amount}`, is_validate: false, text_day: `ราคา ${amount}`});

/**
 * Links the tests to the mounted component: `state` and `amount` go in, and `change` comes out as
 * the setter of its state.
 */
const holder: {state: ThaiQrRecord; amount: MoneyValue; change: (amount: MoneyValue) => void} = {
  state: sale,
  amount: 0,
  // Placeholder until `Holder` has rendered for the first time.
  change: () => {},
};
function Holder() {
  const [amount, setAmount] = useState(holder.amount);
  // Exposes the setter, so a test can change the amount without remounting the card.
  holder.change = setAmount;
  return <CardThaiQR title="บริษัท คูฟ" state={holder.state} data={QR_CAR} amount={amount} />;
}

async function open(state: Partial<ThaiQrRecord> = {}, answer: unknown = codeOf, amount: MoneyValue = '1,000') {
  // Must happen before the screen opens, because `useState` reads the starting amount only on
  // mount. Spreading `sale` anew keeps one case's fields out of the next.
  Object.assign(holder, {state: {...sale, ...state}, amount});
  const app = await openScreen(Holder, {answers: {[PATH]: answer}});
  // Wrapped in `act` so that the new amount is rendered before the test goes on.
  return {...app, change: (next: MoneyValue) => act(() => holder.change(next))};
}

// Columns: case name, changes to the sale, expected request fields, texts that must appear, texts
// that must not. The requested number is the quotation number plus a four-digit payment type:
// "KV-1" and "0301" give "KV-10301", and a type of 0 gives "KV-10100".
test.each<[string, Partial<ThaiQrRecord>, object, string[], string[]]>([
  [
    'a payment in full',
    {type_pay: 0, priceprb: '0.00'},
    {quo_num: 'KV-10100'},
    ['กก1', 'ยอดเงินที่ต้องจ่าย ', '1,000 บาท'],
    ['แผนการผ่อน', 'ราคา พรบ.', 'ค่าปรับ'],
  ],
  ['a payment net of the commission', {type_pay: '0101'}, {quo_num: 'KV-10101'}, ['ยอดเงินที่ต้องจ่าย '], ['แผนการผ่อน']],
  [
    'the first instalment',
    {type_pay: '0301', str: '(1,000*3)'},
    {quo_num: 'KV-10301'},
    ['(1,000*3) บาท', 'ยอดเงินที่ต้องจ่าย งวดที่ 1/3'],
    [],
  ],
  [
    'a late instalment',
    {type_pay: '0302', index: 2, type_attach: 'รวมยอด', amount: 800, fine: 200},
    {quo_num: 'KV-10302'},
    ['800 บาท', '200 บาท', 'ยอดเงินที่ต้องจ่าย '],
    ['แผนการผ่อน'],
  ],
])('shows the QR code for %s', async (_, state, request, texts, missing) => {
  const {requests} = await open(state);
  // A payment in full has type 0, which is falsy, so no expiry date is expected in its request.
  const dated = state.type_pay ? {date_exp_qr: '2099-12-24'} : {};
  expect(requests).toEqual([{path: PATH, body: {...request, amount: '1,000', tel: '0812345678', ...dated}}]);
  // Asks for wanted and unwanted texts together. Equality with the wanted ones proves both that
  // they are shown and that the others aren't.
  expect(shownOf(...texts, ...missing)).toEqual(texts);
  expect(screen.getByRole('img', {name: /QR Code/})).toBeOnTheScreen();
  expect(shownOf('ราคา 1,000')).toEqual(['ราคา 1,000']);
});

// The day ends at midnight in Thailand, which is 17:00 UTC. One second earlier the date is still
// sent; from that moment on it is left out.
test.each([
  ['2026-12-24T16:59:59Z', {date_exp_qr: '2026-12-24'}],
  ['2026-12-24T17:00:00Z', {}],
])('requests a QR code with its expiry date only until that day is over (at %s: %j)', (now, dated) => {
  const late = {quo_num: 'KV-1', type_pay: '0302', date_exp_qr: '2026-12-24'};
  expect(thaiQrRequest(late, 100, new Date(now))).toEqual({quo_num: 'KV-10302', amount: 100, ...dated});
});

test('hides the QR code when the amount changes', async () => {
  // Makes answers overtake each other: the one for 2000 takes 5 seconds, the others 3. The amount
  // changes to 2000 and then at once to 3000, so the newer answer arrives first.
  const slowAtFirst = async (body: OpenRecord) => {
    await delay(body.amount === 2000 ? 5000 : 3000);
    return codeOf(body);
  };
  const {change, settle, requests} = await open({}, slowAtFirst);
  await settle(3000);
  expect(shownOf('ราคา 1,000')).toEqual(['ราคา 1,000']);
  change(2000);
  // The old code must be gone immediately, before any new answer, so that nobody can save or scan
  // a code for the wrong amount.
  expect(shownOf(/^ราคา 1/)).toEqual([]);
  expect(screen.queryByRole('button', {name: 'บันทึกภาพ'})).toBeNull();
  change(3000);
  await settle(3000);
  expect(shownOf('ราคา 3000')).toEqual(['ราคา 3000']);
  // Long enough for the slow answer for 2000 to come due. It must not replace the newer code.
  await settle(5000);
  expect(shownOf('ราคา 3000', 'ราคา 2000')).toEqual(['ราคา 3000']);
  // One request for each of the three amounts, with no repeats.
  expect(requests).toHaveLength(3);
});

test.each<[string, unknown, string]>([
  ['refused', {success: false, message: 'ใบเสนอราคาหมดอายุ'}, 'ใบเสนอราคาหมดอายุ'],
  ['lost', 'NETWORK_ERROR', 'เชื่อมต่อระบบไม่\u2060ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'],
  ['missing', {}, 'กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'],
])('shows a retry button if the QR code is %s', async (_, answer, reason) => {
  const {answers, press} = await open({}, answer);
  expect(shownOf(reason)).toEqual([reason]);
  // Swaps the answer on the mounted screen, so the retry succeeds where the first request failed.
  answers[PATH] = codeOf;
  await press('ลองอีกครั้ง');
  expect(shownOf(reason, 'ราคา 1,000')).toEqual(['ราคา 1,000']);
});

test('requests no QR code for a paid sale or an amount of 0', async () => {
  expect((await open({status: 'tran-succ'})).requests).toEqual([]);
  const {requests, change, settle} = await open({}, codeOf, 0);
  // With nothing to pay, neither a request nor a retry button may appear, as this isn't a failure.
  expect([requests.length, shownOf('ลองอีกครั้ง')]).toEqual([0, []]);
  // Leaving 0 must start the request without a remount.
  change(500);
  await settle();
  expect(shownOf('ราคา 500')).toEqual(['ราคา 500']);
});
