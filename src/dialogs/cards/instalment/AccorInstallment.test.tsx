/*
 * Tests the instalment card through its buttons, from the press to the request, navigation or
 * sheet that follows. Each test calls `open`, which renders the card collapsed with an adapted
 * contract and then expands it. Due dates are relative to today, so that the number of days an
 * instalment is late doesn't depend on when the tests run.
 */
import {useRoute} from '@react-navigation/native';
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {addDays, dateText} from '@/core/lib/dates/dates';
import {getParams} from '@/core/navigation/navigate';
import type {InstallmentContract, InstallmentRow} from '@/core/records/installment';
import {shareLink} from '@/platform/shareLink';
import {AccorInstallment} from './AccorInstallment';

// Resolving to false stands for a share that needs no confirmation, so the card shows no message.
jest.mock('@/platform/shareLink', () => ({shareLink: jest.fn().mockResolvedValue(false)}));

const SMS = '/installment/sms_installment';
/**
 * Returns the date that lies this many days in the past; a negative number gives a future date.
 */
const late = (days: number) => dateText(addDays(new Date(), -days));
/**
 * Instalments are 30 days apart: the first was due 5 days ago (35 - 30), the second is due in 25
 * days and the third in 55, unless `more` sets another date.
 */
const rowOf = (index: number, status: string, more: Partial<InstallmentRow> = {}): InstallmentRow => ({
  index,
  amount: 2500,
  date: late(35 - index * 30),
  status,
  ...more,
});
/**
 * The second instalment is the one most tests act on. Its date is overridden so that it is unpaid
 * and 5 days late.
 */
const contract: InstallmentContract = {
  quo_num: 'KV-1',
  chanel_main: 'ผ่อนโอน',
  idcar: 'กก1',
  number_car: 'กก1 เชียงใหม่',
  tel: '082-000-0001',
  numpay: 3,
  count: 1,
  count_day: 5,
  installments: [
    rowOf(1, 'success', {date_pay: '2026-01-05 10:15:00', bill_url: 'slip.png'}),
    rowOf(2, 'wait', {date: late(5), is_campaign: true, sms_status: true}),
    rowOf(3, 'wait'),
  ],
};

/** Renders the card as in a customer's history. */
const Card = () => <AccorInstallment item={getParams({route: useRoute()}).item} value={[]} showContract={false} />;

/**
 * Changes in `more` replace whole fields of the contract, so a test that changes one instalment
 * must pass the full list.
 */
const open = async (more: Partial<InstallmentContract> = {}, answers = {}) => {
  const app = await openScreen(Card, {params: {item: {...contract, ...more}}, answers});
  // The empty `value` starts the card collapsed, so no instalment may be visible before the header
  // is pressed.
  expect(screen.queryByText('งวดที่ 1')).toBeNull();
  await app.press('ข้อมูลการจ่ายเงิน');
  return app;
};

test('reminds the customer by text message or through the share sheet', async () => {
  const app = await open({}, {[SMS]: {success: false, message: 'เบอร์นี้รับข้อความไม่ได้'}});
  expect(shownOf('โหลดสัญญาผ่อน')).toEqual([]);
  await app.press('ใบแจ้งหนี้ งวดที่ 2');
  await app.press('ข้อความแจ้งเตือน');
  // The shared text is kept, as the text message sent below must contain exactly the same one.
  const [[{message}]] = jest.mocked(shareLink).mock.calls;
  expect(message).toMatch(/^แจ้งเกินกำหนดรอบชำระค่าประกันรถ\nทะเบียน กก1\nงวดที่ 2\nจำนวน 2500 บาท และค่าปรับ 200 บาท\n/);

  await app.press('ใบแจ้งหนี้ งวดที่ 2');
  await app.press('sms แจ้งเตือน');
  const phone = 'กรุณาระบุเบอร์โทรลูกค้า';
  expect(screen.getByLabelText(phone)).toHaveProp('value', '082-000-0001');
  // A letter in the number must block sending, whereas the hyphen and space typed next are
  // accepted and removed: "082-000 0002" is sent as "0820000002".
  await app.type(phone, '082000000x');
  expect(screen.getByRole('button', {name: 'ส่งข้อความ'})).toBeDisabled();
  await app.type(phone, '082-000 0002');
  await app.press('ส่งข้อความ');
  // The failure must appear in the sheet itself and leave `app.messages` empty.
  expect([shownOf('เบอร์นี้รับข้อความไม่ได้'), app.messages]).toEqual([['เบอร์นี้รับข้อความไม่ได้'], []]);
  app.answers[SMS] = {};
  await app.press('ส่งข้อความ');
  expect(screen.getByText('ระบบส่งข้อความแจ้งเตือนให้ลูกค้าเรียบร้อยแล้ว')).toBeTruthy();
  // After a success the button stays disabled, so the same reminder can't be sent twice by
  // accident.
  expect(screen.getByRole('button', {name: 'ส่งข้อความ'})).toBeDisabled();
  const body = {tel: '0820000002', money: 2500, date_pay: late(5), current_count: 2, numpay: 3, msg: message};
  expect(app.requests.at(-1)).toEqual({
    path: SMS,
    body: expect.objectContaining({...body, quo_num: 'KV-1', number_car: 'กก1 เชียงใหม่'}),
  });
});

test('offers no text message if `sms_status` is 0', async () => {
  const rows = contract.installments.map((row) => ({...row, sms_status: 0}));
  const app = await open({installments: rows});
  // The card is rendered without `genBill`, so opening the sheet must not add another invoice
  // button to those already on the rows.
  const invoices = () => screen.getAllByText('ใบแจ้งหนี้').length;
  const before = invoices();
  await app.press('ใบแจ้งหนี้ งวดที่ 2');
  expect([shownOf('ข้อความแจ้งเตือน', 'sms แจ้งเตือน'), invoices()]).toEqual([['ข้อความแจ้งเตือน'], before]);
});

test.each([
  ['with a separate slip for the fine', {}, 'โอนแยก2สลิป', {type_attach: 'แยกโอน', fine: 200}],
  [
    'including the fine that the server has set',
    {installments: [contract.installments[0], {...contract.installments[1], fine: 150}]},
    'โอนสลิปเดียวกัน',
    {type_attach: 'รวมยอด', fine: 150},
  ],
  ['without a fine', {count_day: 3}, undefined, {fine: 0, date_exp_qr: late(5)}],
])('the customer can pay a late instalment %s', async (_, more, way, expected) => {
  const app = await open(more);
  await app.press('แนบสลิป งวดที่ 2');
  // A late instalment with a fine must wait for the user's choice of transfer; without a fine, the
  // press navigates at once.
  expect(app.moves).toHaveLength(way ? 0 : 1);
  if (way) {
    expect(screen.getByText(`ท่านต้องชำระค่าปรับเพิ่ม ${expected.fine} บาท`)).toBeTruthy();
    await app.press(way);
  }
  const payment = {...expected, index: 2, amount: 2500, quo_num: 'KV-1', count: 1};
  expect(app.moves).toEqual([['route', 'Attach', expect.objectContaining(payment)]]);
});

// With a due date 20 days ago, 3 days means paid 17 days ago and costs nothing, while 4 days means
// paid 16 days ago and adds the fine of 200.
test.each([
  ['on time', 3, {fine: 0}],
  ['late, including the fine', 4, {fine: 200, type_attach: 'รวมยอด'}],
])('the user can record an instalment that was paid by Thai QR %s', async (_, days, fine) => {
  const [paid, ...rest] = contract.installments;
  const row = {
    ...paid,
    status: 'tran-succ',
    is_campaign: true,
    date: late(20),
    date_pay: `${late(20 - days)} 10:15:00`,
  };
  const app = await open({installments: [row, ...rest]});
  await app.press('บันทึกชำระ งวดที่ 1');
  expect(app.moves).toEqual([['route', 'Attach', expect.objectContaining({index: 1, quo_num: 'KV-1', ...fine})]]);
});

// The date is shown with the Buddhist year: 2026 + 543 = 2569.
test.each([
  ['success', 'ดูสลิป', 'ตรวจสอบแล้ว', true],
  ['verify', 'รอตรวจสอบ', 'กำลังดำเนินการ', false],
])('shows the slip of an instalment with the status "%s"', async (status, button, told, isPaid) => {
  const [paid, ...rest] = contract.installments;
  const app = await open({installments: [{...paid, status}, ...rest]});
  await app.press(`${button} งวดที่ 1`);
  const texts = ['หลักฐานการชำระเงิน งวดที่ 1', '05-01-2569', told];
  expect(shownOf(...texts)).toEqual(texts);
  expect(shownOf('ดูใบเสร็จ', 'ยังไม่มีใบเสร็จ')).toEqual(isPaid ? ['ดูใบเสร็จ'] : []);
  if (!isPaid) return;
  await app.press('ดูใบเสร็จ');
  // The row has a `bill_url` but no `bill_slip`, so the receipt page opens with its placeholder.
  expect(shownOf('ยังไม่มีใบเสร็จ')).toEqual(['ยังไม่มีใบเสร็จ']);
});
