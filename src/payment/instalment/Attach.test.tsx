/*
 * Drives the instalment payment screen against a simulated server, socket and picture picker, then
 * checks the requests sent, the messages shown and the navigation moves. `open` mounts the screen
 * for one instalment and returns helpers that press buttons, deliver socket events and read what
 * was sent. Its `state.status` feeds the contract answer, and tests replace entries of
 * `part.answers` between presses to turn a failing server into a working one. Payments are
 * remembered by contract between screens, so a test passes an earlier `quo_num` to reopen the same
 * contract and otherwise gets a fresh one.
 */
import {openScreen} from '@test/openScreen';
import {postalTable} from '@test/postalTable';
import {comes} from '@test/socket';
import {fireEvent, screen} from '@testing-library/react-native';
import type {InstallmentToPay} from '@/core/records/installment';
import {sessionStore} from '@/core/session/sessionStore';
import {choosePicture} from '@/platform/pictures';
import Attach from './Attach';

// Jest hoists these calls above the imports, so the factory loads the socket double with `require`
// instead of using the imported binding.
jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/platform/pictures', () => ({choosePicture: jest.fn()}));
jest.mock('@/core/device/permissions', () => ({checkPermission: async () => true}));

/**
 * These paths serve both as keys of the simulated answers and as filters on the requests, so both
 * uses must stay in step.
 */
const RECORD = '/installment/insertTaskInstallment';
const CONTRACT = '/installment/getDetailByQuo';
const ADDRESS = '/system/edit-address-send';
const CONFIRM = 'ยืนยันการชำระเงิน';
const AGAIN = 'บันทึกการชำระเงิน';

const history = {name: 'มานี มีนา', lastname: 'มีนา', tel: '0812345678', telnew: '0812345678', address_new: '9/1'};
const place = {province_new: 'ก', amphoe_new: 'เมือง', district_new: 'ในเมือง', zipcode_new: '10001'};

/** Each test uses its own contract, as the app remembers payments by contract. */
let contracts = 0;

/**
 * Opens instalment 3 of 10 for 1,300 baht unless `params` says otherwise. The counter advances
 * only when no `quo_num` is passed, so a test that passes one doesn't use up a number. `now` sets
 * the time at which the screen opens.
 */
async function open(params: Partial<InstallmentToPay> = {}, answers: Record<string, unknown> = {}, now?: Date) {
  const quo_num = params.quo_num ?? `KV26-${++contracts}`;
  const pay = {quo_num, index: 3, numpay: 10, amount: '1,300', idcar: 'กก 999', status: 'wait', ...params};
  const state = {status: 'wait'};
  const part = await openScreen(Attach, {
    name: 'Attach',
    now,
    params: pay,
    answers: {
      [RECORD]: {},
      [ADDRESS]: {},
      // A function, so that the status is read at each request: a test can change `state.status`
      // after opening and the next load of the contract sees it. The fixed answers come before
      // `...answers`, which lets a test override them.
      [CONTRACT]: () => ({installments: [{index: pay.index, status: state.status}]}),
      '/gen_number_format': {number: '0002', text_day: '31-12-2569'},
      '/system/get_detailhistory_all': [{...history, ...place}],
      '/covid/getDefault': {address: postalTable(['ก', 'เมือง', 'ในเมือง', '10001'])},
      ...answers,
    },
  });
  return {
    ...part,
    quo_num,
    /** The instalment on the server. Tests change its status. */
    state,
    // `getByRole` throws if the button is absent, so `false` means that the button is shown but
    // disabled. Use `queryByRole` to check that it is gone.
    isReady: () => !screen.getByRole('button', {name: CONFIRM}).props.accessibilityState?.disabled,
    bodies: (path: string) => part.requests.filter((request) => request.path === path).map(({body}) => body),
    // Keeps only the two requests that write data, in the order sent. Contract loads are left out,
    // so that tests can compare the order of recording and address without counting reloads.
    sent: () => part.requests.map(({path}) => path).filter((path) => path === RECORD || path === ADDRESS),
    async attach(...slips: string[]) {
      for (const name of slips) for (const press of [name, 'เลือกภาพ']) await part.press(press);
    },
    // Selecting this method shows the QR code, and that matters later: a notification counts
    // without confirmation from the contract only if the code was shown before it.
    showCode: () => part.press('สแกนจ่าย'),
    // The notification names only the contract, not the instalment. Tests that need to act before
    // the screen has settled call `comes` directly instead.
    receiveQrPayment: async () => {
      await comes('ThaiQRnotification', {quo_num});
      await part.settle(3000);
    },
    // Completes everything that a plain transfer needs: the bank, then the slip. The date isn't
    // touched, as the screen fills in the current time. A separately paid fine needs `attach` as
    // well.
    async fill() {
      for (const name of ['เลือกธนาคารที่ต้องการโอน', /^ธนาคารกสิกร/, 'สลิปค่างวด', 'เลือกภาพ']) await part.press(name);
    },
  };
}

// Picking a picture always succeeds with this slip. Request bodies are expected to show it as
// `slip.png`, although `name` has a capital letter.
beforeEach(() => {
  const slip = {uri: 'file:///slip.png', type: 'image/png', name: 'Slip.png', width: 100, height: 200};
  jest.mocked(choosePicture).mockResolvedValue(slip);
});

/**
 * An answer from a server that was reached but said no. The string `'NETWORK_ERROR'` is used
 * instead where the outcome of the request stays unknown, and the screen must then check the
 * contract before it sends a slip again.
 */
const refused = (message: string) => ({success: false, result: null, message});
/** Navigation that returns to the contract, from which the payment was opened. */
const toContract = ['goBack'];

// The amount due is 1,300 + 200 = 1,500, but it is paid in two transfers, so the QR method is
// refused and the transfer form stays. After `fill` only the instalment slip is attached, hence
// the button is still disabled until the slip for the fine follows.
test('requires two slips if the customer pays the fine separately', async () => {
  const part = await open({type_attach: 'แยกโอน', fine: 200});
  expect(screen.getByText('1,500 บาท')).toBeTruthy();
  await part.press('สแกนจ่าย');
  expect(part.messages).toEqual(['ไม่รองรับการจ่ายผ่าน QR Code']);
  await part.fill();
  expect(part.isReady()).toBe(false);
  await part.attach('สลิปค่าปรับ');
  await part.press(CONFIRM);

  // `toEqual` covers the whole body, so an extra field with a value fails the test. Numbers are
  // sent as strings: index 3 becomes `count: '3'`.
  expect(part.bodies(RECORD)).toEqual([
    {
      clickbank: 'ธนาคารกสิกร',
      quo_num: part.quo_num,
      date_pay: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
      count: '3',
      bill_inst: 'slip.png',
      numpay: '10',
      fine: '200',
      type_attach: 'แยกโอน',
      bill_fine: 'slip.png',
    },
  ]);
  expect(part.moves).toEqual([toContract]);
});

// The months of `Date` start at 0, so the screen opens on 30 January 2027. The calendar shows
// Buddhist years: 2027 + 543 = 2570.
test('accepts today as the payment date on a screen that was opened yesterday', async () => {
  const part = await open({}, {}, new Date(2027, 0, 30, 20, 15));
  await part.fill();
  // Moves the clock past midnight while the screen stays open. If the calendar took its latest day
  // from the time of opening, 31 January couldn't be chosen.
  jest.setSystemTime(new Date(2027, 0, 31, 9, 30));
  await part.press('วันที่ชำระเงิน');
  // The calendar is loaded on demand.
  await part.settle();
  for (const name of ['31 มกราคม 2570', CONFIRM]) await part.press(name);
  expect(part.bodies(RECORD)).toMatchObject([{date_pay: '2027-01-31 09:30:00'}]);
});

// The code must carry the combined sum, 1,300 + 200 = 1,500, because `รวมยอด` means one payment
// for both. The reference is the contract number followed by a suffix for the instalment.
test('includes the fine in the QR code for an instalment', async () => {
  const part = await open({type_attach: 'รวมยอด', fine: 200, date_exp_qr: '2099-12-31', tel: '0812345678'});
  expect(screen.getByText('สลิปค่างวดรวมค่าปรับ')).toBeTruthy();
  await part.press('สแกนจ่าย');
  expect(part.bodies('/gen_number_format')).toEqual([
    {quo_num: `${part.quo_num}1003`, amount: '1,500', tel: '0812345678', date_exp_qr: '2099-12-31'},
  ]);
});

// The bank list is built from the insurer's account in the parameters. The option shows name and
// number, but only the name is sent as `clickbank`.
test('offers only a transfer to the insurer for a life premium', async () => {
  const part = await open({flow: 'LIFE', idcar: '', name: 'มานี', na_bank: 'ธนาคารกรุงไทย', no_bank: '000-1'});
  expect(screen.queryByRole('radio', {name: 'สแกนจ่าย'})).toBeNull();
  expect(screen.getByText('รอบงวด')).toBeTruthy();
  await part.press('เลือกธนาคารที่ต้องการโอน');
  await part.press('ธนาคารกรุงไทย 000-1');
  await part.attach('สลิปค่างวด');
  await part.press(CONFIRM);
  expect(part.bodies(RECORD)).toMatchObject([{clickbank: 'ธนาคารกรุงไทย'}]);
  part.unmount();

  // Without `na_bank` and `no_bank` there is no account to choose. The notice replaces the bank
  // field, and a slip alone is enough to confirm, with an empty `clickbank`. The check for
  // `undefined` catches missing parameters that leak into the text.
  const unknown = await open({flow: 'LIFE'});
  expect(screen.getByText(/^ไม่พบบัญชีของบริษัทประกัน/)).toBeTruthy();
  expect([screen.queryByText(/undefined/), unknown.isReady()]).toEqual([null, false]);
  await unknown.attach('สลิปค่างวด');
  await unknown.press(CONFIRM);
  expect(unknown.bodies(RECORD)).toMatchObject([{clickbank: '', bill_inst: 'slip.png'}]);
});

// After the refusal the test confirms again without picking a picture, which works only if the
// form has kept its slip and bank.
test('keeps a slip attached if the server refuses it', async () => {
  const part = await open({}, {[RECORD]: refused('สลิปซ้ำ;ศิริพร;0890000001;https://line.test')});
  await part.fill();
  await part.press(CONFIRM);
  expect(screen.getByText('กรุณาตรวจสอบสลิปใหม่อีกครั้ง')).toBeTruthy();
  expect(part.moves).toEqual([]);
  part.answers[RECORD] = {};
  await part.press('แนบอีกครั้ง');
  await part.press(CONFIRM);
  expect(part.moves).toEqual([toContract]);
});

// For the last instalment, `more` holds the extra press that confirms the delivery address, as 3
// of 3 opens that dialog first.
test.each([
  ['an instalment', {}, []],
  ['the last instalment', {index: 3, numpay: 3}, ['ยืนยัน']],
])('records no slip for %s if the instalment has already been paid from another device', async (_, pay, more) => {
  // The status changes to `verify` only after the form is filled. The slip is still sent once, and
  // it is the server's refusal that reveals the earlier payment. The address isn't sent, and the
  // screen stays until the user chooses to view the instalments.
  const part = await open(pay, {[RECORD]: refused('งวดนี้ชำระเงินแล้ว')});
  await part.fill();
  part.state.status = 'verify';
  for (const name of [CONFIRM, ...more]) await part.press(name);
  expect(screen.getByText(/ไม่ได้บันทึกสลิป/)).toBeTruthy();
  expect([part.sent(), part.moves]).toEqual([[RECORD], []]);
  // The slip stays attached after the dialog has closed.
  await part.press('ปิด');
  expect(part.isReady()).toBe(true);
  for (const name of [CONFIRM, ...more, 'ดูค่างวด']) await part.press(name);
  expect([part.sent(), part.moves]).toEqual([[RECORD, RECORD], [toContract]]);
});

describe('Thai QR payments', () => {
  // Contract 0 is never opened, since the counter is incremented before use, so its notification
  // must be ignored. Three notifications then arrive before the screen settles and one after it,
  // yet only one request may go out. It has no `bill_inst`, as a QR payment has no slip.
  test('records a Thai QR payment only once, even after several notifications', async () => {
    const part = await open();
    await part.showCode();
    await comes('ThaiQRnotification', {quo_num: 'KV26-0'});
    expect(part.messages).toEqual([]);
    for (let notice = 0; notice < 3; notice++) await comes('ThaiQRnotification', {quo_num: part.quo_num});
    await part.settle(3000);
    await part.receiveQrPayment();
    expect(part.bodies(RECORD)).toMatchObject([{clickbank: 'qrcode', count: '3'}]);
    expect(part.bodies(RECORD)[0]).not.toHaveProperty('bill_inst');
    expect([part.messages, part.moves]).toEqual([['ชำระเงินเรียบร้อยแล้ว'], [toContract]]);
  });

  // The columns are the contract status, whether the screen reports the payment and returns, and
  // how many records it sends. `success` returns without a record, because the payment is already
  // recorded.
  test.each([
    ['unpaid', 'wait', false, 0],
    ['the staff are checking a slip', 'verify', false, 0],
    ['paid', 'tran-succ', true, 1],
    ['already recorded by another device', 'success', true, 0],
  ])(
    'if no QR code was shown, records a payment only if the contract confirms it (%s)',
    async (_, status, counts, records) => {
      const part = await open();
      part.state.status = status;
      await part.receiveQrPayment();
      expect(part.messages).toEqual(counts ? ['ชำระเงินเรียบร้อยแล้ว'] : []);
      expect([part.moves.length, part.bodies(RECORD).length]).toEqual([counts ? 1 : 0, records]);
    },
  );

  // The code was shown, so the notification alone triggers a record although the status is still
  // `wait`, and the server has the last word. The form is filled before the switch to the QR code,
  // so the later confirmation also proves that its answers survive a change of method.
  test('lets the user attach a slip if the server refuses a Thai QR payment for another instalment', async () => {
    const part = await open({}, {[RECORD]: refused('ยังไม่ได้รับการชำระเงิน')});
    await part.fill();
    await part.showCode();
    await part.receiveQrPayment();
    expect(part.messages.at(-1)).toBe('ยังไม่ได้รับการชำระเงิน');
    expect(screen.getByRole('img', {name: /QR Code/})).toBeTruthy();
    part.answers[RECORD] = {};
    await part.press('แนบสลิป');
    await part.press(CONFIRM);
    expect(part.bodies(RECORD).map(({clickbank}) => clickbank)).toEqual(['qrcode', 'ธนาคารกสิกร']);
    expect(part.moves).toEqual([toContract]);
  });

  // Only the part of the message before the first semicolon is shown. The contract says
  // `tran-succ`, so the screen offers to record the payment again instead of asking for a slip.
  test('lets the user retry if the server refuses to record a Thai QR payment', async () => {
    const part = await open({}, {[RECORD]: refused('ระบบปิดปรับปรุง;;;')});
    part.state.status = 'tran-succ';
    await part.receiveQrPayment();
    expect([part.messages.at(-1), part.moves]).toEqual(['ระบบปิดปรับปรุง', []]);
    part.answers[RECORD] = {};
    await part.press(AGAIN);
    expect(part.moves).toEqual([toContract]);
  });

  // The reopened screen gets a contract that still says `wait`, so the button can come only from
  // the remembered payment.
  test('lets the user record a Thai QR payment after reopening the screen if the first attempt failed', async () => {
    const part = await open({}, {[RECORD]: 'NETWORK_ERROR'});
    await part.showCode();
    await part.receiveQrPayment();
    expect(part.moves).toEqual([]);
    part.unmount();

    // The memory also depends on the customer: `KV2` doesn't see the payment, and it reappears
    // once `cuscode` is back to `null`, its value when the payment came in.
    sessionStore.set({cuscode: 'KV2'});
    const other = await open({quo_num: part.quo_num});
    expect(screen.queryByRole('button', {name: AGAIN})).toBeNull();
    other.unmount();
    sessionStore.set({cuscode: null});
    const again = await open({quo_num: part.quo_num});
    await again.press(AGAIN);
    expect(again.bodies(RECORD)).toMatchObject([{clickbank: 'qrcode'}]);
    expect(again.moves).toEqual([toContract]);
  });

  // Both screens learn of the same payment, but one request must cover them. Its result is unknown
  // because of the network error. When the user presses the button, the contract says `verify`, so
  // the screen returns without sending a second record.
  test('records a Thai QR payment only once if two screens show the same instalment', async () => {
    const above = await open();
    const part = await open({quo_num: above.quo_num}, {[RECORD]: 'NETWORK_ERROR'});
    part.state.status = 'tran-succ';
    above.comeBack();
    await above.settle(3000);
    above.unmount();

    part.comeBack();
    part.state.status = 'verify';
    await part.press(AGAIN);
    expect([part.bodies(RECORD).length, part.moves]).toEqual([1, [toContract]]);
  });

  // The code was shown for 1,300 + 200 = 1,500. By the time the screen reopens, its parameters
  // have no fine, which would give 1,300, but the customer has paid the sum in the code.
  test('records a Thai QR payment with the fine that applied when the QR code was shown', async () => {
    const part = await open({type_attach: 'รวมยอด', fine: 200});
    await part.showCode();
    part.unmount();

    // The contract already says `tran-succ`, so no notification is needed. Recording is refused to
    // keep the screen open, so that the amount can be read.
    const again = await open(
      {quo_num: part.quo_num, fine: 0, status: 'tran-succ'},
      {[CONTRACT]: {installments: [{index: 3, status: 'tran-succ'}]}, [RECORD]: refused('ปิดปรับปรุง')},
    );
    await again.settle(3000);
    expect(screen.getByText(/ยอดชำระ 1,500/)).toBeTruthy();
    expect(again.bodies(RECORD)).toMatchObject([{fine: '200', type_attach: 'รวมยอด'}]);
  });

  test.each([
    ['shown', ['สแกนจ่าย'], 1],
    ['not shown', [], 0],
  ])(
    'when the contract loads late, records a payment only if its QR code was shown before (%s)',
    async (_, before, records) => {
      // The contract becomes unreachable after opening. A failed reload caused by `connect` stays
      // silent, as the user didn't ask for it.
      const part = await open();
      const contract = part.answers[CONTRACT];
      part.answers[CONTRACT] = 'NETWORK_ERROR';
      await comes('connect');
      await part.settle();
      expect(part.messages).toEqual([]);
      for (const way of before) await part.press(way);
      await part.receiveQrPayment();
      // Both cases show the code after the notification too. That mustn't count, or the second
      // case would record a payment that may belong to another instalment.
      await part.showCode();
      await part.press('ลองอีกครั้ง');
      expect(part.messages).toEqual(Array(2).fill('เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'));
      expect(part.bodies(RECORD)).toEqual([]);
      let respond = (_: unknown) => {};
      // Holds the response back, so that the test can look at the notice while the load is
      // pending. The response later says `wait`, so a record in the first case rests on the code
      // shown earlier, not on the status.
      part.answers[CONTRACT] = () => new Promise((resolve) => (respond = resolve));
      await part.press('ลองอีกครั้ง');
      // The payment isn't forgotten while the response is pending.
      expect(screen.getByText('ได้รับแจ้งการชำระเงินแล้ว แต่ยังโหลดข้อมูลไม่สำเร็จ')).toBeTruthy();
      part.answers[CONTRACT] = contract;
      respond((contract as () => unknown)());
      await part.settle();
      expect(part.bodies(RECORD)).toHaveLength(records);
      expect(screen.queryByRole('button', {name: 'ลองอีกครั้ง'})).toBeNull();
    },
  );

  test.each([
    ['accepted', {}, 1],
    ['refused', refused('สลิปซ้ำ;;;'), 2],
  ])(
    'records a Thai QR payment that arrives while a slip is uploading only if the slip is refused (%s)',
    async (_, response, uploads) => {
      // The upload stays pending until `respond` is called. The answer for later requests is
      // replaced before that, so a QR record that follows a refused slip is accepted.
      let respond = (_: unknown) => {};
      const part = await open({}, {[RECORD]: () => new Promise((resolve) => (respond = resolve))});
      await part.showCode();
      await part.press('แนบสลิป');
      await part.fill();
      await part.press(CONFIRM);
      await comes('ThaiQRnotification', {quo_num: part.quo_num});
      part.answers[RECORD] = {};
      respond(response);
      await part.settle(3000);
      // An accepted slip already covers the instalment, so `slice(0, 1)` leaves only the bank. A
      // refused one is followed by the QR record, so both entries are expected, in that order.
      expect(part.bodies(RECORD).map(({clickbank}) => clickbank)).toEqual(['ธนาคารกสิกร', 'qrcode'].slice(0, uploads));
      expect(part.moves).toEqual([toContract]);
      expect(screen.queryByText('แนบอีกครั้ง')).toBeNull();
    },
  );

  // Connecting to the socket makes the screen reload the contract. This covers notifications sent
  // while it was offline, and `tran-succ` is enough even though no code was shown.
  test('detects a Thai QR payment in the contract if its notification was missed', async () => {
    const part = await open();
    part.state.status = 'tran-succ';
    await comes('connect');
    await part.settle(3000);
    expect(part.bodies(RECORD)).toMatchObject([{clickbank: 'qrcode'}]);
    expect(part.moves).toEqual([toContract]);
  });

  // The contract is checked before a slip is uploaded. If it can't be loaded, nothing is sent and
  // the user sees one message. Once it shows `tran-succ`, the payment is recorded as `qrcode` and
  // the attached slip is not used.
  test('uploads no slip if the contract already contains a Thai QR payment', async () => {
    const part = await open();
    await part.fill();
    const contract = part.answers[CONTRACT];
    part.answers[CONTRACT] = 'NETWORK_ERROR';
    await part.press(CONFIRM);
    expect([part.sent(), part.messages.length]).toEqual([[], 1]);
    part.answers[CONTRACT] = contract;
    part.state.status = 'tran-succ';
    await part.press(CONFIRM);
    expect(part.bodies(RECORD)).toMatchObject([{clickbank: 'qrcode'}]);
    expect([part.messages.at(-1), part.moves]).toEqual(['งวดนี้ชำระเงินแล้ว', [toContract]]);
  });

  // `wait` and `verify` each produce a message but leave the screen open and record nothing.
  test('lets the user check whether a Thai QR payment has arrived', async () => {
    const part = await open();
    await part.showCode();
    await part.press('ตรวจสอบการชำระเงิน');
    expect([part.messages, part.sent()]).toEqual([['ยังไม่ได้รับการชำระเงินผ่าน QR Code'], []]);
    part.state.status = 'verify';
    await part.press('ตรวจสอบการชำระเงิน');
    expect([part.messages.slice(1), part.sent(), part.moves]).toEqual([['งวดนี้แนบสลิปแล้ว'], [], []]);
    part.state.status = 'tran-succ';
    // `fireEvent` doesn't wait for the check to finish, so the notification arrives while it may
    // still be running. The total of three messages and one move shows that the payment is
    // reported once.
    fireEvent.press(screen.getByRole('button', {name: 'ตรวจสอบการชำระเงิน'}));
    await part.receiveQrPayment();
    expect([part.messages.length, part.moves]).toEqual([3, [toContract]]);
  });
});

// The same mounted screen receives new parameters. The status goes back to `wait` first, so that
// the new contract is unpaid. The disabled button shows that the slip and bank of the old one are
// gone.
test('resets the screen when another contract opens', async () => {
  const part = await open();
  await part.fill();
  part.state.status = 'tran-succ';
  await part.receiveQrPayment();
  expect(screen.queryByRole('button', {name: CONFIRM})).toBeNull();
  part.state.status = 'wait';
  part.comeBack({quo_num: `KV26-${++contracts}`});
  await part.settle();
  expect(part.isReady()).toBe(false);
});

test('after a failed upload, sends the slip again only if the contract lacks the payment', async () => {
  const part = await open();
  const contract = part.answers[CONTRACT];
  // The upload fails and takes the contract down with it, so the screen can't tell whether the
  // slip arrived. The second press therefore sends nothing: one request, two messages.
  part.answers[RECORD] = () => {
    part.answers[CONTRACT] = 'NETWORK_ERROR';
    return 'NETWORK_ERROR';
  };
  await part.fill();
  await part.press(CONFIRM);
  await part.press(CONFIRM);
  expect([part.sent().length, part.messages.length, part.moves]).toEqual([1, 2, []]);

  part.answers[CONTRACT] = contract;
  part.answers[RECORD] = 'NETWORK_ERROR';
  await part.press(CONFIRM);
  // Waiting alone must not repeat the upload. The count of 2 comes from the press above, when the
  // contract was readable and still said `wait`.
  await part.settle(30_000);
  expect([part.sent().length, part.moves]).toEqual([2, []]);
  part.state.status = 'verify';
  await part.press(CONFIRM);
  expect([part.sent().length, part.moves]).toEqual([2, [toContract]]);
});

// The upload is still pending when the user leaves. On return, `verify` means that the slip
// arrived, so no record is sent, whereas `wait` leads to a new one. Each pair in `visits` holds
// the records sent and the moves made.
test('if the user left during an upload, sends the slip again only if the contract lacks the payment', async () => {
  sessionStore.set({cuscode: 'KV1'});
  let respond = (_: unknown) => {};
  const left = await open({}, {[RECORD]: () => new Promise((resolve) => (respond = resolve))});
  await left.fill();
  await left.press(CONFIRM);
  left.unmount();
  const visits = [];
  for (const status of ['verify', 'wait']) {
    const part = await open({quo_num: left.quo_num});
    part.state.status = status;
    await part.fill();
    await part.press(CONFIRM);
    // Lets the abandoned upload finish late, during the first visit. It must not cause a second
    // move. On the second visit the promise is already resolved, so the call has no effect.
    respond({success: true, result: {}});
    await part.settle();
    visits.push([part.bodies(RECORD).length, part.moves.length]);
    part.unmount();
  }
  expect(visits).toEqual([
    [0, 1],
    [1, 1],
  ]);
});

describe('the last instalment', () => {
  // `numpay` is a string here and `index` a number, so the test for the last instalment must not
  // depend on equal types.
  const last = {index: 3, numpay: '3'};

  // Confirming the slip only opens the address dialog, hence no request yet. The refused record
  // stops the sequence before the address is sent, and the retry continues with the edited
  // address.
  test('records the last instalment before it sends the delivery address', async () => {
    const part = await open(last, {[RECORD]: refused('สลิปซ้ำ;ศิริพร;0890000001;https://line.test')});
    await part.fill();
    await part.press(CONFIRM);
    expect(part.sent()).toEqual([]);
    await part.type('ที่อยู่', '9/2');
    await part.press('ยืนยัน');
    expect(screen.getByText('กรุณาตรวจสอบสลิปใหม่อีกครั้ง')).toBeTruthy();

    // The dialog has closed, so that another slip can be attached, and has kept the address.
    await part.press('แนบอีกครั้ง');
    expect(screen.queryByText('กรุณายืนยันที่อยู่')).toBeNull();
    part.answers[RECORD] = {};
    await part.press(CONFIRM);
    await part.press('ยืนยัน');
    expect(part.sent()).toEqual([RECORD, RECORD, ADDRESS]);
    expect(part.bodies(ADDRESS)).toMatchObject([{address_new: '9/2'}]);
    expect(part.moves).toEqual([toContract]);
  });

  // The record succeeds and only the address is refused. Both buttons must then leave the screen
  // without a second record; confirming tries the address again, while closing gives up on it.
  test.each(['ยืนยัน', 'ปิด'])(
    'does not record the last instalment again if the user presses "%s" after a refused address',
    async (button) => {
      const part = await open(last, {[ADDRESS]: refused('ปิดปรับปรุง')});
      await part.fill();
      for (const name of [CONFIRM, 'ยืนยัน']) await part.press(name);
      expect([part.messages, part.moves]).toEqual([['ปิดปรับปรุง'], []]);
      part.answers[ADDRESS] = {};
      await part.press(button);
      expect(part.bodies(RECORD)).toHaveLength(1);
      expect(part.moves).toEqual([toContract]);
    },
  );

  // With `success` in the contract, the reload goes straight to the address dialog. The
  // notification that arrives after the dialog is answered must add neither a record nor another
  // move.
  test.each([
    ['ยืนยัน', [ADDRESS]],
    ['ปิด', []],
  ])(
    'after a Thai QR payment, does not record the last instalment again if the user presses "%s"',
    async (button, sent) => {
      const part = await open(last);
      // The server has already recorded the payment.
      part.state.status = 'success';
      await comes('connect');
      await part.settle();
      await part.press(button);
      await comes('ThaiQRnotification', {quo_num: part.quo_num});
      await part.settle(3000);
      expect([part.sent(), part.moves]).toEqual([sent, [toContract]]);
    },
  );

  // For the last instalment the QR payment waits for the address, so there is no message yet.
  // Confirming a slip in the meantime must not upload it. As the server has recorded the payment
  // itself by the end, only the address is sent.
  test('uploads no slip for the last instalment after a Thai QR payment', async () => {
    const part = await open(last);
    await part.showCode();
    await part.receiveQrPayment();
    expect(part.messages).toEqual([]);
    await part.press('แนบสลิป');
    await part.fill();
    await part.press(CONFIRM);
    part.state.status = 'success';
    await part.receiveQrPayment();
    await part.press('ยืนยัน');
    expect([part.sent(), part.moves]).toEqual([[ADDRESS], [toContract]]);
  });
});
