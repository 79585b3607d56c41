/*
 * These tests drive the contract screen through rendered labels, recorded requests and navigation
 * moves, with the server's answers replaced in `app.answers` between steps. A new answer takes
 * effect only when something loads again, so tests change it first and then press retry or call
 * `comeBack`. They check which contract data is shown while a load is pending, has failed or
 * follows a payment, and what the invoice and upload requests contain. Waiting with `settle`
 * matters, because some expectations deliberately look at the screen before the reload has
 * finished.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {act, screen} from '@testing-library/react-native';
import {Linking} from 'react-native';
import {addDays, dateText} from '@/core/lib/dates/dates';
import type {InstallmentContract, InstallmentRow} from '@/core/records/installment';
import {sessionStore} from '@/core/session/sessionStore';
import {AccorInstallment} from '@/dialogs/cards/instalment/AccorInstallment';
import DetailInstallment from './DetailInstallment';
import {restoreInstalmentSending} from './recordInstalmentPayment';

// The picker answers at once with a fixed file and hands back the `info` it was given. The upload
// depends on that second argument, since it carries the `ref` and `file_name` of the page.
jest.mock('@/core/device/pictures', () => ({
  onPickerPicture: (info: object, onPicked: (file: object, info: object) => void) =>
    onPicked({name: 'page.png', type: 'image/png', uri: 'file:///page.png'}, info),
}));

const DETAIL = '/installment/getDetailByQuo';
const BILL = '/quotation/generate_pdf_invoice';
const UPLOAD = '/installment/upload_doc_installment';

/**
 * Dates are relative to today, 30 days apart: index 1 was due 30 days ago, index 2 is due today
 * and index 3 in 30 days. Row 2 is therefore not overdue unless a test overrides its date.
 */
const rowOf = (index: number, status: string, more: Partial<InstallmentRow> = {}): InstallmentRow => ({
  index,
  amount: '2500.50',
  date: dateText(addDays(new Date(), (index - 2) * 30)),
  status,
  ...more,
});
const contract: InstallmentContract = {
  quo_num: 'KV-1',
  chanel_main: 'ผ่อนโอน',
  idcar: 'กก1',
  carprovince: 'เชียงใหม่',
  tel: '0812345678',
  numpay: 3,
  count: 1,
  con_ins2: 'https://files.example/page2.png',
  installments: [rowOf(1, 'success'), rowOf(2, 'wait', {sms_status: true, fine: null}), rowOf(3, 'wait')],
};
/**
 * Keeps links from leaving the test. `mockClear` forgets the recorded calls before each test but
 * keeps the resolved answer.
 */
const browser = jest.spyOn(Linking, 'openURL').mockResolvedValue();
beforeEach(() => browser.mockClear());

const open = (answers: object = {}, item: object = {}) =>
  openScreen(DetailInstallment, {
    params: {item: {quo_num: 'KV-1', ...item}},
    answers: {[DETAIL]: contract, ...answers},
  });

test('reloads the contract whenever the screen regains focus', async () => {
  // The first load fails, so only the list item's data can be shown: the summary 1/3 appears, but
  // no row for instalment 2, because the merged contract starts with no instalments.
  const app = await open({[DETAIL]: 'NETWORK_ERROR'}, {chanel_main: 'ผ่อนโอน', numandcurrent: '1/3 งวด'});
  expect(shownOf('1/3 งวด', 'งวดที่ 2')).toEqual(['1/3 งวด']);
  app.answers[DETAIL] = contract;
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText('งวดที่ 2')).toBeTruthy();
  expect(screen.queryByText('แก้ไขที่อยู่จัดส่ง')).toBeNull();

  // The count arrives as a string here. `Number('3') === 3` still makes this the last instalment,
  // which is what brings up the button for changing the address.
  app.answers[DETAIL] = {...contract, count: '3'};
  app.comeBack();
  await app.settle();
  expect(screen.getByText('แก้ไขที่อยู่จัดส่ง')).toBeTruthy();
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  // A successful answer without a contract has to count as a failed load. The earlier contract
  // stays visible, together with the retry button.
  app.answers[DETAIL] = {success: true, result: null};
  app.comeBack();
  await app.settle();
  expect(shownOf('งวดที่ 2', 'ลองอีกครั้ง')).toEqual(['งวดที่ 2', 'ลองอีกครั้ง']);
  await app.press('แก้ไขที่อยู่จัดส่ง');
  expect(screen.getByText('กรุณายืนยันที่อยู่')).toBeTruthy();
});

test('hides the outdated contract after a payment until the contract has reloaded', async () => {
  // A quotation number of its own keeps the payment marked as sent below away from the tests that
  // use KV-1.
  const app = await open({}, {quo_num: 'KV-2', chanel_main: 'ผ่อนโอน', numandcurrent: '1/3 งวด'});
  // Simulates a payment on a screen above this one.
  restoreInstalmentSending('KV-2', 2).isSent = true;
  app.answers[DETAIL] = 'NETWORK_ERROR';
  // Checked before `settle`: the old data must disappear as soon as the screen is back, not only
  // once the reload has ended.
  app.comeBack();
  expect(shownOf('1/3 งวด', 'งวดที่ 2')).toEqual([]);
  await app.settle();
  expect(shownOf('1/3 งวด', 'งวดที่ 2', 'ลองอีกครั้ง')).toEqual(['ลองอีกครั้ง']);
  app.answers[DETAIL] = {...contract, installments: [rowOf(1, 'success'), rowOf(2, 'verify')]};
  await app.press('ลองอีกครั้ง');
  expect(shownOf('งวดที่ 2', 'รอตรวจสอบ')).toEqual(['งวดที่ 2', 'รอตรวจสอบ']);
});

test('calculates the fine from the current contract, not from the outdated list', async () => {
  // The contract's `count_day` of null has to beat the 5 in the list item. Dropping nulls while
  // merging would leave the 5, so the expected fine of 0 shows that the contract's own value is
  // used.
  const installments = [rowOf(1, 'success'), rowOf(2, 'wait', {is_campaign: true})];
  // The overdue instalment has been paid since the list was loaded.
  const app = await open({[DETAIL]: {...contract, installments, count_day: null}}, {count_day: 5});
  await app.press('แนบสลิป งวดที่ 2');
  expect(app.moves).toEqual([['route', 'Attach', expect.objectContaining({index: 2, fine: 0})]]);
  // With 4 overdue days in the contract itself, the same button asks a question instead of
  // navigating, so the number of moves stays at 1.
  app.answers[DETAIL] = {...contract, installments, count_day: 4};
  await app.comeBackTomorrow();
  await app.press('แนบสลิป งวดที่ 2');
  expect([shownOf('โอนสลิปเดียวกัน'), app.moves.length]).toEqual([['โอนสลิปเดียวกัน'], 1]);
});

test('uses the line of business from the list of contracts if the contract itself has none', async () => {
  const app = await open({[DETAIL]: {...contract, flow: null}}, {flow: 'LIFE'});
  await app.press('แนบสลิป งวดที่ 2');
  expect(app.moves).toEqual([['route', 'Attach', expect.objectContaining({flow: 'LIFE'})]]);
});

test('opens the printable contract and its signed pages', async () => {
  sessionStore.set({cuscode: 'KV10001'});
  const app = await open();
  await app.press('โหลดสัญญาผ่อน');
  // The customer code from the session fills both `dn` and `nl`; `orn` is the quotation number.
  expect(browser.mock.calls).toEqual([[expect.stringMatching(/\/gen_exam\.php\?orn=KV-1&dn=KV10001&nl=KV10001&$/)]]);
  // The fixture has a link for page 2 only, so the button for page 1 is disabled while page 2 can
  // be previewed.
  expect(screen.getByRole('button', {name: 'แนบไฟล์ 1'})).toBeDisabled();
  await app.press('ดูสัญญาผ่อน 2');
  expect(screen.getByLabelText('สัญญาผ่อน')).toHaveProp('source', {uri: contract.con_ins2});
});

test('creates and opens the invoice for an instalment', async () => {
  const app = await open({[BILL]: {success: false, message: 'ออกใบแจ้งหนี้ไม่ได้'}});
  const ask = async () => {
    await app.press('ใบแจ้งหนี้ งวดที่ 2');
    await app.press('ใบแจ้งหนี้');
    await app.settle(2000);
  };
  await ask();
  expect([browser.mock.calls, app.messages]).toEqual([[], ['ออกใบแจ้งหนี้ไม่ได้']]);
  app.answers[BILL] = {url: 'https://files.example/bill.pdf'};
  await ask();
  expect(browser.mock.calls).toEqual([['https://files.example/bill.pdf']]);
  // `toEqual` treats an undefined property as absent, so this also proves that an instalment due
  // today is billed without a fine.
  expect(app.requests.at(-1)).toEqual({
    path: BILL,
    body: {
      quo_num: 'KV-1',
      number_car: 'กก1 เชียงใหม่',
      numpay: 3,
      money: '2500.50',
      date_pay: contract.installments[1].date,
      current_count: 2,
    },
  });
  // The invoice for a late instalment includes the fine.
  const late = rowOf(2, 'wait', {is_campaign: true, date: dateText(addDays(new Date(), -5))});
  // The row was due five days ago, and the screen must reload before the invoice can use it. The
  // fine is expected to be 200.
  app.answers[DETAIL] = {...contract, installments: [rowOf(1, 'success'), late]};
  app.comeBack();
  await app.settle();
  await ask();
  expect(app.requests.at(-1)).toMatchObject({path: BILL, body: {date_pay: late.date, fine: 200}});
});

test('uploads an image of a signed page', async () => {
  const app = await open({[UPLOAD]: {}});
  const request = {type: 'file', ref: 'bill_doc_installment_c', file_name: 'install-cen'};
  // Calls the card's handler directly with a file request, inside `act` because it opens the
  // picker and so changes state.
  act(() => screen.UNSAFE_getByType(AccorInstallment).props.onPress?.(request as never));
  await app.press('เลือกภาพ');
  expect(app.messages).toEqual(['แนบสัญญาสำเร็จ']);
  const {ref, file_name} = request;
  // The value of `ref` is also the name of the field that holds the file: `bill_doc_installment_c`
  // appears once as a value and once as a key. The last request shows that the contract is loaded
  // again after the upload.
  expect(app.requests.slice(-2)).toEqual([
    {path: UPLOAD, body: {quo_num: 'KV-1', file_name, ref, [ref]: 'page.png'}},
    {path: `${DETAIL}?quo_num=KV-1`, body: {}},
  ]);
});
