/*
 * Runs the part of the payment screen for transfers and QR payments against prepared answers and
 * socket events. A payment can become known by an uploaded slip, an event, or a look at the plan
 * after a reconnect, a notification, a return to the app or a tap on the disabled button. The
 * tests then check that confirming completes the sale once: it sends a slip or a `qrcode` request
 * only if the plan and the payment history don't show that this is already done. While those are
 * unknown, nothing may be sent.
 */
import {HISTORY, openPaymentPart, PLAN, payment} from '@test/paymentPart';
import {shownOf} from '@test/shownOf';
import {comes, socket} from '@test/socket';
import {act, screen} from '@testing-library/react-native';
import {AppState} from 'react-native';
import {DisabledButtonArea} from '@/components/buttons/NextButton';
import type {PaymentRecord} from '@/core/records/payment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {persistBegunJobs, restorePersistedJobs} from '@/core/session/persistedJobs';
import {sessionStore} from '@/core/session/sessionStore';
import {choosePicture} from '@/platform/pictures';
import type {ChannelProps} from './channelProps';
import {PayTransfer} from './PayTransfer';

jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));
jest.mock('@/platform/pictures', () => ({choosePicture: jest.fn()}));
jest.mock('@/core/device/permissions', () => ({checkPermission: async () => true}));

const SAVE = '/payment/save-final-tran';
const CONTRACT = '/installment/getDetailByQuo';
const CONFIRM = 'ยืนยันการทำรายการ';

/**
 * `answers` maps a path to its response, an error name or a function that is called for the
 * request. Tests change the same object later through `part.answers`.
 */
async function open(given: Partial<ChannelProps> = {}, answers: Record<string, unknown> = {}) {
  const part = await openPaymentPart(PayTransfer, {save: SAVE, confirm: CONFIRM, answers, ...given});
  // The order matters: choosing the slip method reveals the bank list, and the picture comes last.
  const attachSlip = async () => {
    for (const name of ['แนบสลิป', 'เลือกธนาคารที่ต้องการโอน', /ธนาคารกสิกร/, 'สลิปการโอนเงิน', 'เลือกภาพ'])
      await part.press(name);
  };
  return {...part, attachSlip};
}

/**
 * A new user for each test leaves no begun job behind. Q-1 is used throughout, so an unanswered
 * upload in one test would otherwise affect the next.
 */
let visits = 0;
beforeEach(() => {
  sessionStore.set({cuscode: `user ${++visits}`});
  const slip = {uri: 'file:///slip.png', type: 'image/png', name: 'Slip.png', width: 100, height: 200};
  jest.mocked(choosePicture).mockResolvedValue(slip);
});

/**
 * A definite answer from the server that says no, unlike `NETWORK_ERROR` or `SERVER_ERROR`, after
 * which the outcome is unknown.
 */
const refused = (message: string) => ({success: false, result: null, message});

test('requires a bank and a slip for a transfer', async () => {
  // The card data comes from an earlier attempt. It is missing from the state expected by the job
  // form below, while `drivers` must be passed on.
  const part = await open({state: {...payment, drivers: '[{"idx":1}]', credit_card: {id_credit: '4111'}}});
  await part.press('แนบสลิป');
  expect(part.isReady()).toBe(false);
  await part.attachSlip();
  await part.press(CONFIRM);

  expect(part.sent()).toMatchObject([{quo_num: 'Q-1', clickbank: 'ธนาคารกสิกร', bill_tran: 'slip.png'}]);
  // The slip has to be the last field of the body, so a new field must be added before it.
  expect(Object.keys(part.sent()[0]).at(-1)).toBe('bill_tran');
  const params = {item: {type_insure: 'ประกันรถ'}, state: {...payment, drivers: '[{"idx":1}]'}};
  expect(part.moves).toEqual([['route', 'Work1', params]]);
  expect(part.onFinal).toHaveBeenCalledTimes(1);

  // A second press after success opens the job form again but doesn't repeat the upload.
  await part.press(CONFIRM);
  expect(part.sent()).toHaveLength(1);
  expect(part.opened()).toEqual(['Work1', 'Work1']);
});

test('the user can send a slip again after the server has refused it', async () => {
  // The message has four parts separated by semicolons and leads to the dialog about slips. A
  // plain message, as in a later test, is just shown as text.
  const part = await open({}, {[SAVE]: refused('สลิปซ้ำ;ศิริพร;0890000001;https://line.test')});
  await part.attachSlip();
  await part.press(CONFIRM);
  expect(screen.getByText('กรุณาตรวจสอบสลิปใหม่อีกครั้ง')).toBeTruthy();
  expect([part.moves, part.onPaidStateChange.mock.calls, part.onFinal.mock.calls]).toEqual([[], [], []]);

  part.answers[SAVE] = {};
  // A refusal is final for that upload, so the next one goes out at once, without the wait that
  // follows a lost response.
  await part.press('แนบอีกครั้ง');
  await part.press(CONFIRM);
  expect(part.opened()).toEqual(['Work1']);
});

test('shows the sale as paid after a QR payment', async () => {
  const part = await open({}, {[SAVE]: refused('ยังไม่ได้รับการชำระเงิน')});
  await comes('ThaiQRnotification', {quo_num: 'Q-2'});
  await comes('ThaiQRnotification', {});
  await part.settle();
  expect([part.isReady(), part.onPaidStateChange.mock.calls]).toEqual([false, []]);
  // The event for Q-2 is ignored. The one without a number leads to a single look at the plan,
  // which doesn't show a payment.
  expect(part.requests.filter(({path}) => path.startsWith(PLAN))).toHaveLength(1);

  await comes('ThaiQRnotification', {quo_num: 'Q-1'});
  expect(part.onPaidStateChange.mock.calls).toEqual([['Paid!']]);
  expect(screen.getByText(/ยอดชำระ 11,500 บาท/)).toBeTruthy();

  // Without a slip, the refusal is shown as a message instead of in the dialog about slips.
  await part.press(CONFIRM);
  // A QR payment is completed through the same path as a slip, but with `qrcode` as the source and
  // an empty `bill_tran`.
  expect(part.sent()).toMatchObject([{clickbank: 'qrcode', bill_tran: ''}]);
  expect(part.messages).toEqual(['ชำระเงินเรียบร้อยแล้ว', 'ยังไม่ได้รับการชำระเงิน']);
  expect(part.moves).toEqual([]);
});

test.each(['the connection is restored', 'the user opens a notification about the sale'])(
  'detects a payment whose server event was lost when %s',
  async (when) => {
    const part = await open({}, {[PLAN]: {status: 'tran-succ'}});
    // Neither trigger carries any news about the payment itself; both make the screen look at the
    // plan.
    await (when === 'the connection is restored' ? comes('connect') : part.hearNews());
    await part.settle();
    expect(part.onPaidStateChange.mock.calls).toEqual([['Paid!']]);
  },
);

test('detects a payment made in another app when the user returns', async () => {
  // The spy must exist before the screen opens, so that the listener registered by the screen can
  // be called by hand.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const part = await open({}, {[PLAN]: {status: 'tran-succ'}});
  const [, change] = listen.mock.calls.at(-1)!;
  // The app has to leave the foreground first, so that `active` counts as a return.
  act(() => change('background'));
  act(() => change('active'));
  await part.settle();
  expect(part.onPaidStateChange.mock.calls).toEqual([['Paid!']]);

  // Kept in a variable because `socket()` returns null after unmounting, and the test still has to
  // see that the old socket has no handlers left.
  const last = socket();
  expect(last.namespace).toBe('/payment');
  part.unmount();
  expect([last.handlers, socket()]).toEqual([[], null]);
  expect(listen.mock.results.at(-1)!.value.remove).toHaveBeenCalled();
});

test('a double press uploads the slip only once', async () => {
  // Replaced by the promise's `resolve` when the request is made. The upload thus stays open
  // during both presses and is answered afterwards.
  let respond = (_: unknown) => {};
  const part = await open({}, {[SAVE]: () => new Promise((resolve) => (respond = resolve))});
  await part.attachSlip();
  await part.press(CONFIRM);
  await part.press(CONFIRM);
  respond({});
  await part.settle();
  expect([part.sent().length, part.opened()]).toEqual([1, ['Work1']]);
});

describe('an upload without a response', () => {
  test('a slip upload whose response was lost succeeds if the server shows the plan as paid', async () => {
    const part = await open({}, {[SAVE]: 'NETWORK_ERROR', [PLAN]: {status: 'tran-succ'}});
    await part.attachSlip();
    await part.press(CONFIRM);
    // The paid plan stands in for the lost response: the payment becomes final and no error is
    // shown.
    expect([part.onFinal.mock.calls.length, part.opened(), part.messages]).toEqual([1, ['Work1'], []]);
  });

  // The plan can be unknown in two ways: the request fails, or the server answers with a refusal.
  // Both must block a second upload.
  test.each(['NETWORK_ERROR', refused('ระบบปิดปรับปรุง')])(
    'does not upload a slip again while the payment status is unknown (%j)',
    async (unknown) => {
      const part = await open({}, {[SAVE]: 'NETWORK_ERROR', [PLAN]: unknown});
      await part.attachSlip();
      await part.press(CONFIRM);
      await part.press(CONFIRM);
      // Two presses give two messages but one upload, because the second press can only ask for
      // the plan again.
      expect([part.sent().length, part.messages.length, part.moves]).toEqual([1, 2, []]);

      // The plan is now known and unpaid, so a new upload is allowed in principle.
      Object.assign(part.answers, {[SAVE]: {}, [PLAN]: {status: 'wait-key'}});
      await part.press(CONFIRM);
      // Still one: the first upload could be on its way, so the next one is held back for a while
      // and goes out during `settle(15_000)`.
      expect(part.sent()).toHaveLength(1);
      await part.settle(15_000);
      expect([part.sent().length, part.opened()]).toEqual([2, ['Work1']]);
    },
  );

  test('does not upload a slip again if the server has received it', async () => {
    const part = await open({}, {[SAVE]: 'NETWORK_ERROR', [PLAN]: 'NETWORK_ERROR'});
    await part.attachSlip();
    await part.press(CONFIRM);
    // The paid status shows that money has arrived, and `bill_tran` in the history shows that it
    // was reported with a slip. Together they make another upload unnecessary.
    Object.assign(part.answers, {[PLAN]: {status: 'tran-succ'}, [HISTORY]: {bill_tran: 'https://a/slip.png'}});
    await comes('connect');
    await part.settle();
    expect(screen.getByText(/ยอดชำระ 11,500 บาท/)).toBeTruthy();
    await part.press(CONFIRM);
    expect([part.sent().length, part.opened()]).toEqual([1, ['Work1']]);
  });

  test('does not upload a slip again if the reopened sale is already paid', async () => {
    const before = await open({}, {[SAVE]: 'SERVER_ERROR'});
    await before.attachSlip();
    await before.press(CONFIRM);
    await before.settle(15_000);
    // The begun job outlives the screen as long as the user stays the same, so the reopened sale
    // still knows about the unanswered upload.
    before.unmount();
    const part = await open({}, {[PLAN]: {status: 'tran-succ'}});
    await part.attachSlip();
    await part.press(CONFIRM);
    expect([part.sent(), part.opened()]).toEqual([[], ['Work1']]);
  });

  test('completes a QR payment with a second request if the first request has failed', async () => {
    // The plan is paid through the QR code, but that doesn't prove that the completing request has
    // arrived. The empty `bill_tran` says that it hasn't, so a second request is needed.
    const part = await open({}, {[SAVE]: 'SERVER_ERROR', [PLAN]: {status: 'tran-succ'}, [HISTORY]: {bill_tran: ''}});
    await comes('ThaiQRnotification', {quo_num: 'Q-1'});
    await part.press(CONFIRM);
    await part.settle(15_000);
    expect([part.messages.at(-1), part.moves]).toEqual(['ระบบขัดข้อง กรุณาลองใหม่อีกครั้ง', []]);
    part.answers[SAVE] = {};
    await part.press(CONFIRM);
    expect([part.sent().length, part.opened()]).toEqual([2, ['Work1']]);
  });
});

test('shows the refusal of a slip even if the sale is paid', async () => {
  // The refusal takes precedence over the paid plan. Only a missing response may be replaced by a
  // look at the plan.
  const part = await open({}, {[SAVE]: refused('สลิปซ้ำ'), [PLAN]: {status: 'tran-succ'}});
  await part.attachSlip();
  await part.press(CONFIRM);
  expect([part.messages, part.moves]).toEqual([['สลิปซ้ำ'], []]);
});

/**
 * A function, so that the rejected promise is created when the request is made and not while the
 * tests are being loaded. It differs from `refused` by its HTTP status.
 */
const errorPage = () => Promise.reject({success: false, message: 'CLIENT_ERROR', httpStatus: 404});
const toInsurer = {chanel: 'เข้าประกัน', namebookbank: 'ภูผา', na_bank1: 'ธนาคารกรุงไทย'} as const;

// The columns are the end of the test name, the payment history, the expected `clickbank` values
// and changes to the state. An empty list means that the sale was already completed. With an error
// page for a history, a sale paid to the broker is completed as `qrcode`, while a transfer to the
// insurer sends nothing.
test.each<[string, unknown, string[], Partial<PaymentRecord>?]>([
  ['a slip from another device', {bill_tran: 'https://a/slip.png'}, []],
  ['a QR payment whose server event was lost', {bill_tran: ''}, ['qrcode']],
  ['a QR payment after a declined card with a document', {bill_credit1: 'https://a/card.png'}, ['qrcode']],
  ['a QR payment without a payment history', () => Promise.reject(refused('ไม่พบข้อมูล')), ['qrcode']],
  ['a QR payment with an error page instead of the payment history', errorPage, ['qrcode']],
  ['a transfer to the insurer with an error page instead of the payment history', errorPage, [], toInsurer],
])('completes the payment only once after %s', async (_, history, sent, more = {}) => {
  const saveChoices = jest.fn(async (): Promise<string | undefined> => undefined);
  // A card was declined before.
  const plan = {status: 'tran-succ', credit_card: {id_credit: '4111'}};
  // The history is out of reach at first, so the screen knows that the sale is paid but not how.
  const part = await open({saveChoices, state: {...payment, ...more}}, {[PLAN]: plan, [HISTORY]: 'NETWORK_ERROR'});
  await comes('connect');
  await part.settle();
  // Empties the array in place, so that the count below covers just the two presses that follow.
  part.messages.length = 0;
  await part.press(CONFIRM);
  // Now the other half is missing: the history answers, but the plan doesn't. Each half alone must
  // not be enough to complete the sale.
  Object.assign(part.answers, {[PLAN]: errorPage, [HISTORY]: history});
  await part.press(CONFIRM);
  expect([part.sent(), part.messages.length, part.moves]).toEqual([[], 2, []]);

  part.answers[PLAN] = plan;
  // Another device may have changed the plan as well.
  saveChoices.mockResolvedValueOnce('แผนเปลี่ยนไปแล้ว');
  // Plan and history are both known now, yet the changed choices still stop the payment. The
  // message is queued for one call, so the next press gets through.
  await part.press(CONFIRM);
  expect([part.messages.at(-1), part.moves]).toEqual(['แผนเปลี่ยนไปแล้ว', []]);
  await part.press(CONFIRM);
  expect([part.sent().map(({clickbank}) => clickbank), part.opened()]).toEqual([sent, ['Work1']]);
});

describe('a sale that was paid on another day', () => {
  // Paid from the start, so no event or upload of this session tells how the money came in.
  const whole: PaymentRecord = {...payment, status: 'tran-succ', isPay: 'Paid!'};
  const spread: PaymentRecord = {...whole, chanel_main: 'ผ่อนชำระ', chanel: 'ผ่อนโอน', type_pay: 3};
  // For instalments, the contract takes the place of the payment history: its first instalment
  // shows whether a slip was handed in. The status `verify` is enough for that.
  const contract = (status: string) => ({installments: [{index: 1, status}]});

  test.each([
    ['by a slip', whole, {[HISTORY]: {bill_tran: 'https://a/slip.png'}}, []],
    ['by Thai QR', whole, {[HISTORY]: {bill_tran: ''}}, ['qrcode']],
    ['by a slip for the first instalment', spread, {[CONTRACT]: contract('verify')}, []],
    ['by Thai QR without a contract', spread, {[CONTRACT]: refused('ไม่พบข้อมูล')}, ['qrcode']],
  ])('completes a sale only once if it was paid on another day %s', async (_, state, answers, sent) => {
    // Full payments and instalments are saved under different paths. Both are counted, so that a
    // request to either one shows up.
    const paths = [SAVE, '/payment/save-final-traninstall'];
    const part = await open({state}, {[PLAN]: {status: 'tran-succ'}, [paths[1]]: {}, ...answers});
    await part.press(CONFIRM);
    const bodies = part.requests.filter(({path}) => paths.includes(path)).map(({body}) => body.clickbank);
    expect([bodies, part.opened()]).toEqual([sent, ['Work1']]);
  });

  test('completes a sale that was paid on another day even after the OS has ended the app', async () => {
    const answers = {[PLAN]: {status: 'tran-succ'}, [HISTORY]: {bill_tran: ''}};
    // Read before the user changes, because the persisted jobs are restored for the same user
    // later.
    const {cuscode} = sessionStore;
    (await open({state: whole}, answers)).unmount();
    // Has to happen before the user changes, while the jobs are still in memory.
    await persistBegunJobs();
    // Changing the user clears the jobs in memory.
    for (const user of ['nobody', cuscode]) sessionStore.set({cuscode: user});
    await restorePersistedJobs();
    const part = await open({state: whole}, answers);
    await part.press(CONFIRM);
    // The restored job must not pass for a completed one: the QR payment still needs its single
    // request.
    expect([part.sent().length, part.opened()]).toEqual([1, ['Work1']]);
  });

  test.each([whole, spread])(
    'does not complete a paid sale while it is unknown how it was paid ($chanel_main)',
    async (state) => {
      const part = await open({state}, {[PLAN]: {status: 'tran-succ'}, [HISTORY]: 'SERVER_ERROR'});
      await part.press(CONFIRM);
      // An upload would raise the number of requests above two, so this also shows that nothing
      // was sent.
      expect([part.requests.length, part.moves]).toEqual([2, []]);
      // Compares just the end of the message, the request to try again; the beginning is left
      // open.
      expect(part.messages).toEqual([expect.stringMatching(/กรุณาลองใหม่อีกครั้ง$/)]);
    },
  );
});

test('sends nothing if `saveChoices` returns a message', async () => {
  // A message from `saveChoices`, here about a holiday, stops the upload even though bank and slip
  // are complete.
  const part = await open({saveChoices: async () => 'วันหยุด'});
  await part.attachSlip();
  await part.press(CONFIRM);
  expect([part.sent(), part.messages]).toEqual([[], ['วันหยุด']]);
});

describe('a payment that differs from the selected choices', () => {
  // The columns are the end of the test name, changes to the state, the event and the title of the
  // notice. In the second row the method would fit, but a QR payment goes to the broker while the
  // insurer was selected.
  test.each<[string, Partial<PaymentRecord>, string, string]>([
    ['by card instead of QR code', {}, 'CreditCardSuccess', 'ได้รับเงินทางบัตรเครดิตแล้ว'],
    ['to the broker instead of the insurer', toInsurer, 'ThaiQRnotification', 'ได้รับเงินทาง QR Code แล้ว'],
  ])('refers the user to the staff if the customer has paid %s', async (_, more, notice, text) => {
    const part = await open({state: {...payment, ...more}});
    await comes(notice, {quo_num: 'Q-1'});
    await part.settle();
    // The mismatch doesn't hide that money has arrived: the parent still learns that the sale is
    // paid.
    expect(part.onPaidStateChange.mock.calls).toEqual([['Paid!']]);
    for (const shown of [text, 'Q-1', '11,500 บาท', 'ติดต่อเจ้าหน้าที่คูฟ']) expect(screen.getByText(shown)).toBeTruthy();
    expect(screen.queryByRole('button', {name: CONFIRM})).toBeNull();
  });

  // The sale costs 11,500 baht. 12,000 is a mismatch that names the method. The right amount with
  // `isUnsure` is also a mismatch, but its title names no method. The number 11,500 matches the
  // text '11,500', so the type of the amount doesn't matter.
  test.each([
    ['12,000', 'ได้รับเงินทาง QR Code แล้ว', false],
    ['11,500', 'ได้รับเงินแล้ว', true],
    [11_500, 'ชำระเงินเรียบร้อยแล้ว', false],
  ])('after a QR payment of %s baht, shows the message "%s"', async (asked, text, isUnsure) => {
    await open({state: {...payment, status: 'tran-succ', detectedPayment: {way: 'qr', asked, isUnsure}}});
    expect(shownOf('ได้รับเงินทาง QR Code แล้ว', 'ได้รับเงินแล้ว', 'ชำระเงินเรียบร้อยแล้ว')).toEqual([text]);
  });

  test('still refers the user to the staff if a QR payment follows an unexpected card payment', async () => {
    const part = await open();
    // The later QR payment would fit the selection, but it must not cover up the card payment,
    // which the staff still have to look into.
    for (const notice of ['CreditCardSuccess', 'ThaiQRnotification']) await comes(notice, {quo_num: 'Q-1'});
    await part.settle();
    expect(shownOf('ได้รับเงินทางบัตรเครดิตแล้ว', 'ชำระเงินเรียบร้อยแล้ว')).toEqual(['ได้รับเงินทางบัตรเครดิตแล้ว']);
  });

  // The plan is paid, but no link was requested in this job, so the card event is taken to be
  // about another sale. The payment counts as a QR payment.
  test('does not assume a card payment if no link was requested and the event has no quotation number', async () => {
    const part = await open({}, {[PLAN]: {status: 'tran-succ'}});
    await comes('CreditCardSuccess', {});
    await part.press(CONFIRM);
    expect(part.sent()).toMatchObject([{clickbank: 'qrcode'}]);
  });

  // Here a link was requested, so an event without a number may belong to this sale. The plan
  // decides, unless an earlier QR payment already explains its paid status, as in the third row.
  test.each([
    ['this sale', 'tran-succ', [], ['ได้รับเงินทางบัตรเครดิตแล้ว']],
    ['another sale', 'wait-key', [], []],
    [
      'another sale (this sale was already paid by QR code)',
      'tran-succ',
      ['ThaiQRnotification'],
      ['ชำระเงินเรียบร้อยแล้ว'],
    ],
  ])(
    'attributes a card payment event without a quotation number to %s (plan status "%s")',
    async (_, status, before, shown) => {
      // This entry makes the difference from the test above, where the same event with the same
      // plan status isn't seen as a card payment.
      getOrCreateBegunJob('Q-1').payment.asked.card = '11,500';
      const part = await open({}, {[PLAN]: {status}});
      for (const notice of before) await comes(notice, {quo_num: 'Q-1'});
      await comes('CreditCardSuccess', {});
      await part.settle();
      expect(shownOf('ได้รับเงินทางบัตรเครดิตแล้ว', 'ชำระเงินเรียบร้อยแล้ว')).toEqual(shown);
    },
  );
});

test.each([
  ['CreditCardSuccess', []],
  ['ThaiQRnotification', ['qrcode']],
])('uploads no slip if the payment event %s arrives before the upload', async (notice, sent) => {
  // Holds the first `saveChoices` call open, so that the event arrives between the press and the
  // upload. Later calls resolve at once.
  let saved = (_?: string) => {};
  const saveChoices = jest.fn(async (): Promise<string | undefined> => undefined);
  saveChoices.mockReturnValueOnce(new Promise((done) => (saved = done)));
  const part = await open({saveChoices});
  await part.attachSlip();
  await part.press(CONFIRM);
  await comes(notice, {quo_num: 'Q-1'});
  saved();
  await part.settle();
  // The slip was ready, but the press is dropped because the payment has changed in the meantime.
  expect([part.sent(), part.opened()]).toEqual([[], []]);
  // After the card event the button is gone, as the notice about the mismatch is shown. After the
  // QR event it remains, and a new press completes the payment as `qrcode` without the slip.
  if (screen.queryByRole('button', {name: CONFIRM})) await part.press(CONFIRM);
  expect(part.sent().map(({clickbank}) => clickbank)).toEqual(sent);
});

describe('the disabled button', () => {
  // Calls the handler of the area that stands for the disabled button directly, instead of
  // pressing the button by its name.
  const tap = () => act(async () => screen.UNSAFE_getByType(DisabledButtonArea).props.onPress());

  // The last two columns count the calls of `onPaidStateChange` and `reopen`. An unpaid plan gives
  // a message, a paid one reports the payment, and `verify` means that the job was already
  // submitted, so the sale is reopened.
  test.each([
    ['wait-key', ['ยังไม่ได้รับการชำระเงินผ่าน QR Code'], 0, 0],
    ['tran-succ', [], 1, 0],
    ['verify', [], 0, 1],
  ])('a tap on the disabled button checks for a QR payment (status "%s")', async (status, messages, paid, handedIn) => {
    const part = await open({}, {[PLAN]: {status}});
    await tap();
    await part.settle();
    expect(part.messages).toEqual(messages);
    expect([part.onPaidStateChange, part.reopen].map(({mock}) => mock.calls.length)).toEqual([paid, handedIn]);
  });

  test('a tap on the disabled button shows a message if the server is unreachable', async () => {
    const part = await open({}, {[PLAN]: 'NETWORK_ERROR'});
    await tap();
    await part.settle();
    expect(part.messages).toEqual(['เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง']);
  });
});

test('does not complete the payment if another device has already submitted the job', async () => {
  // The state passed in is out of date: it says paid, while the plan has moved on to `verify`.
  // Confirming looks at the plan first and therefore sends nothing.
  const part = await open({state: {...payment, status: 'tran-succ', isPay: 'Paid!'}}, {[PLAN]: {status: 'verify'}});
  await part.press(CONFIRM);
  expect([part.sent(), part.opened(), part.reopen.mock.calls.length]).toEqual([[], [], 1]);
});

test('opens the job form without completing the payment a second time', async () => {
  // With `isFinal` the completing request has already been sent, so just the navigation is left.
  // The flow decides which job form opens.
  const part = await open({isFinal: true, flow: 'HOME'});
  await part.press(CONFIRM);
  expect([part.sent(), part.opened()]).toEqual([[], ['Work1Home']]);
});

test('removes a coupon for QR payments if the insurer accepts only transfers', async () => {
  const account = {namebookbank: 'บริษัท ภูผาประกันภัย จำกัด', no_bank1: '000-0-00099-0', na_bank1: 'ธนาคารกรุงไทย'};
  const part = await open({state: {...payment, ...account, chanel: 'เข้าประกัน', code_show: 'QR100'}});
  expect(part.messages).toEqual(['บริการนี้สำหรับคูฟเท่านั้น']);
  // The coupon goes without a question here, since this sale offers no QR payment to keep it for.
  // The argument is the payment method that replaces it.
  expect(part.clearCoupon.mock.calls).toEqual([['โอนเงิน']]);
  expect(screen.getByText('000-0-00099-0')).toBeTruthy();
  // The account comes from the record, so there is no bank to choose.
  expect(screen.queryByRole('button', {name: 'เลือกธนาคารที่ต้องการโอน'})).toBeNull();
});

test('requires a slip for a life premium by instalments', async () => {
  // Instalments rule out the QR code for this life premium. With the same `pay_period` but payment
  // in full, the next test but one expects it to be offered and selected.
  await open({flow: 'LIFE', state: {...payment, chanel_main: 'ผ่อนชำระ', chanel: 'ผ่อนโอน', pay_period: 'รายเดือน'}});
  expect(screen.getByRole('button', {name: 'สลิปการโอนเงิน'})).toBeTruthy();
  expect(screen.queryByRole('radio', {name: 'สแกนจ่าย'})).toBeNull();
  // The insurer's bank isn't known.
  expect(screen.getByText(/^ธนาคาร : /)).toHaveTextContent('ธนาคาร : ไม่พบ');
});

// The wording depends on the line of business: a contract date for life, a start of cover for
// home.
test.each([
  ['LIFE', 'กรุณาเลือกวันทำสัญญา'],
  ['HOME', 'กรุณาเลือกวันเริ่มคุ้มครอง'],
])('for the line of business %s, asks for the missing start date with the message "%s"', async (flow, notice) => {
  await open({flow, state: {...payment, date_warranty: ''}});
  expect(screen.getByText(notice)).toBeTruthy();
});

test('offers a QR code for a life premium that is paid in full to the broker', async () => {
  await open({flow: 'LIFE', state: {...payment, pay_period: 'รายเดือน'}});
  expect(screen.getByRole('radio', {name: 'สแกนจ่าย', checked: true})).toBeTruthy();
});

test('asks the user before removing a coupon for QR payments', async () => {
  const part = await open({state: {...payment, code_show: 'QR100'}});
  await part.press('แนบสลิป');
  // Confirming the dialog keeps the coupon: the QR method stays selected and the account for
  // transfers remains hidden.
  await part.press('ยืนยัน');
  expect([part.clearCoupon.mock.calls, shownOf('ชื่อบัญชี')]).toEqual([[], []]);
  await part.press('แนบสลิป');
  // Cancelling is the answer that gives up the coupon and switches to the transfer. Swapping the
  // two buttons would reverse both outcomes.
  await part.press('ยกเลิก');
  expect(part.clearCoupon.mock.calls).toEqual([['โอนเงิน']]);
  expect(screen.getByText('ชื่อบัญชี')).toBeTruthy();
});
