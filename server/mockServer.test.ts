/*
 * Tests the running mock servers from the outside, over HTTP and sockets. The servers start once,
 * and a reset through the web server's control endpoints precedes each test. A typical test signs
 * in, looks up a suitable job in the seeded lists by its status, changes it through the endpoints
 * that the app uses, and reads it back through others. The control endpoints also move the clock,
 * prepare responses and return the logged requests, and a request to a payment page stands for the
 * customer's payment.
 */
import './environment';
import assert from 'node:assert/strict';
import {after, afterEach, before, beforeEach, describe, test} from 'node:test';
import {io, type Socket} from 'socket.io-client';
import type {OpenRecord} from '@/core/types/records';
import {PASSWORD} from './accounts';
import {day} from './clock';
import {type Ports, startMockServer} from './mockServer';

let ports: Ports;
let close: () => Promise<void>;

before(async () => {
  // Port 0 lets the system choose free ports, so the tests can run next to a mock server that is
  // already started. The actual numbers are only known from `ports`.
  ({ports, close} = await startMockServer({main: 0, chat: 0, web: 0}));
});
after(() => close());
// Tests pay for and submit seeded jobs, move the clock and prepare responses. Without a reset, a
// later test would no longer find the jobs that it looks for. The hook also applies to the tests
// inside `describe`.
beforeEach(() => control('reset'));

const address = (server: keyof Ports) => `http://localhost:${ports[server]}`;
/**
 * Paths in the request log and in prepared responses leave out this base path, as in
 * `/news/get_all`.
 */
const api = () => `${address('main')}/api/v1/insurance`;

/**
 * Sends a request and returns status, headers and body of the response. `FormData` is sent as a multipart form, any
 * other body as JSON.
 */
async function ask(url: string, {token = '', body}: {token?: string; body?: OpenRecord | FormData} = {}) {
  // For a form, `fetch` sets the content type itself, because the header has to contain the
  // boundary between the parts. Setting it here would make the form unreadable for the server.
  const isForm = body instanceof FormData;
  // The presence of a body decides the method. An empty object counts as a body, so `{}` sends a
  // POST request.
  const answer = await fetch(url, {
    method: body ? 'POST' : 'GET',
    headers: {Authorization: token, Origin: 'http://app.test', ...(isForm ? {} : {'Content-Type': 'application/json'})},
    body: isForm ? body : body && JSON.stringify(body),
  });
  // A response that breaks off halfway makes `json` reject, so callers see a lost response as a
  // rejected promise.
  return {status: answer.status, headers: answer.headers, body: (await answer.json()) as OpenRecord};
}

/**
 * Sends a POST request even without arguments, because `body` defaults to an object. Tests that
 * read the log call `ask` or `fetch` themselves to send a GET request.
 */
const control = async (action: string, body: OpenRecord = {}) =>
  (await ask(`${address('web')}/control/${action}`, {body})).body;

/**
 * `email` can be a user code or an email address. Each call opens another session, even for the
 * same user and device.
 */
const signIn = async (email: string) => {
  const {body} = await ask(`${api()}/auth/login`, {
    body: {email, password: PASSWORD, device_id: 'd1', token_noti: 'WEB'},
  });
  return body.result.access_token as string;
};

const form = (fields: Record<string, string | File>) => {
  const data = new FormData();
  for (const [key, value] of Object.entries(fields)) data.append(key, value);
  return data;
};

test('signs in only with the correct password', async () => {
  const refused = await ask(`${api()}/auth/login`, {body: {email: 'KV10001', password: 'wrong'}});
  assert.deepEqual([refused.status, refused.body.success], [401, false]);
  // Refusals need these headers too, or a browser would hide the message from the app. With
  // credentials, the header has to repeat the origin, as browsers don't accept `*` then.
  assert.equal(refused.headers.get('access-control-allow-origin'), 'http://app.test');
  assert.equal(refused.headers.get('access-control-allow-credentials'), 'true');
  const missing = await ask(`${api()}/auth/login`, {body: {email: 'KV10001'}});
  // `serveRoutes` builds this message from the name that the route's `needs` gives to the
  // parameter, before the handler runs.
  assert.deepEqual([missing.status, missing.body.message], [400, 'กรุณาระบุรหัสผ่าน']);

  const {body} = await ask(`${api()}/auth/profile`, {token: await signIn('somchai@example.com')});
  // The email address and the code `KV10001` lead to the same account.
  assert.equal(body.result.cuscode, 'KV10001');
});

test('a session ends on sign-out, or when it expires', async () => {
  const one = await signIn('KV10001');
  const other = await signIn('KV10001');
  // Both sessions have the same `device_id`, so this shows that signing out ends the session of
  // the token, not all those of the device.
  await ask(`${api()}/auth/logout`, {token: one, body: {device_id: 'd1'}});
  assert.equal((await ask(`${api()}/auth/profile`, {token: one})).status, 401);
  assert.equal((await ask(`${api()}/auth/profile`, {token: other})).status, 200);
  // Moves the server's clock 31 days ahead of the real time, which is past the lifetime of a
  // session.
  await control('clock', {now: new Date(Date.now() + 31 * 86_400_000).toISOString()});
  assert.equal((await ask(`${api()}/auth/profile`, {token: other})).status, 401);
});

test('returns an uploaded file unchanged', async () => {
  const token = await signIn('KV10001');
  // The values from 0 to 250 include bytes that aren't valid UTF-8, so any conversion to text
  // would change them. As 251 doesn't divide the usual block sizes, swapped or repeated blocks
  // would show up as well.
  const bytes = Uint8Array.from({length: 70_000}, (_, index) => index % 251);
  const picture = new File([bytes], 'รูป 1.png', {type: 'image/png'});
  await ask(`${api()}/auth/update_profile_img`, {token, body: form({img_profile: picture})});
  const {profile_img} = (await ask(`${api()}/auth/profile`, {token})).body.result;
  // The address has to contain the port that was chosen at the start, which the server inserts
  // into the text of its responses.
  const stored = await fetch(profile_img);
  assert.equal(stored.headers.get('content-type'), 'image/png');
  assert.equal(Buffer.from(await stored.arrayBuffer()).equals(Buffer.from(bytes)), true);

  const {body: requests} = await ask(`${address('web')}/control/requests?path=/auth/update_profile_img`);
  // The log keeps the size of a file instead of its content. The name with Thai letters and a
  // space must arrive unchanged.
  assert.deepEqual(requests[0].files, [{field: 'img_profile', name: 'รูป 1.png', type: 'image/png', size: 70_000}]);
});

test('returns the responses that a test has prepared, and status 501 for unknown paths', async () => {
  const token = await signIn('KV10001');
  // Responses prepared for the same path are used up in the order in which they were added. The
  // first request gets status 500, the second loses its connection, and the third reaches the real
  // handler.
  await control('answer', {path: '/news/get_all', status: 500, answer: {success: false, message: 'ล่ม'}});
  await control('answer', {path: '/news/get_all', drop: true});
  assert.equal((await ask(`${api()}/news/get_all`, {token})).body.message, 'ล่ม');
  await assert.rejects(ask(`${api()}/news/get_all`, {token}));
  assert.equal((await ask(`${api()}/news/get_all`, {token})).status, 200);

  // The empty body makes this a POST request. Unknown paths get status 501, with the path in the
  // message to show which endpoint is needed.
  const unknown = await ask(`${api()}/no/such_path`, {token, body: {}});
  assert.deepEqual([unknown.status, unknown.body.success], [501, false]);
  assert.ok(unknown.body.message.includes('/no/such_path'));
});

describe('sockets', () => {
  const open: Socket[] = [];
  afterEach(() => {
    // `splice(0)` empties the list while returning its sockets, so the next test doesn't close
    // them again. Sockets left open would keep trying to reconnect after the servers have closed.
    for (const socket of open.splice(0)) socket.close();
  });

  const connect = (namespace: string, token = '') => {
    // Without `forceNew`, sockets for the same address can share a connection, and with it the
    // `Authorization` header of whoever connected first. The tests need separate users at the same
    // time.
    const socket = io(address('chat') + namespace, {forceNew: true, extraHeaders: {Authorization: token}});
    open.push(socket);
    return socket;
  };
  // Starts to listen when it is called, so it has to be called before the action that triggers the
  // event. The promise never rejects; if the event doesn't arrive, the test keeps waiting.
  const next = (socket: Socket, event: string) =>
    new Promise<OpenRecord>((resolve) => socket.once(event, (payload: OpenRecord) => resolve(payload)));

  test('a socket connection without a token is rejected', async () => {
    const token = await signIn('KV10001');
    // The payload of `connect_error` is an `Error`, whose message is the reason given by the
    // server.
    const refusal = await next(connect('/groupChat'), 'connect_error');
    assert.ok(refusal.message.includes('เข้าสู่ระบบ'));
    await next(connect('/groupChat', token), 'connect');
    await next(connect('/payment', token), 'connect');
  });

  test('a chat message is delivered to every member of the group', async () => {
    const sender = await signIn('KV10001');
    const reader = await signIn('KVX30001');
    const [from, to] = [sender, reader].map((token) => connect('/groupChat', token));
    await Promise.all([next(from, 'connect'), next(to, 'connect')]);
    const unread = async () =>
      (await ask(`${address('chat')}/chat/getUnreadMessageCount`, {token: reader, body: {room_id: '102'}})).body.result;
    // The seeded room may already contain unread messages, so the test compares with this count
    // instead of expecting 1.
    const {count} = await unread();

    // Listens on both sockets before sending. The sender gets its own message back as well,
    // through the same event as the other members.
    const arrived = [next(from, 'RecieveMeassage'), next(to, 'RecieveMeassage')];
    from.emit('SendMessage', {roomId: '102', message: 'สวัสดี', type: 'message'});
    for (const {message, roomId} of await Promise.all(arrived))
      assert.deepEqual([roomId, message.message, message.sendby], ['102', 'สวัสดี', 'KV10001']);
    // The reader's socket has received the message, but this doesn't mark it as read.
    assert.equal((await unread()).count, count + 1);
  });

  test('the seller is notified when the customer has paid by Thai QR', async () => {
    const token = await signIn('KV10001');
    const {result: waiting} = (await ask(`${api()}/system/get_wait_all`, {token})).body;
    // Looks for an unpaid job with a single plan, so that no plan has to be selected before the
    // payment.
    const {quo_num} = waiting.find(({status, plans}: OpenRecord) => status === 'wait-key' && plans.length === 1);
    const final = () =>
      ask(`${api()}/payment/save-final-tran`, {
        token,
        body: form({quo_num, clickbank: 'qrcode', chanel_main: 'โอนเงิน'}),
      });
    // A payment by QR code comes without a slip, so the server can only accept it once it knows of
    // the payment itself. The same request succeeds after the customer has paid.
    assert.equal((await final()).body.success, false);

    const payments = connect('/payment', token);
    await next(payments, 'connect');
    // Must come before the payment, as the event is sent only once.
    const paid = next(payments, 'ThaiQRnotification');
    // The payment reference is the job's number followed by `0100`. The notification contains the
    // number without this suffix.
    await ask(`${api()}/gen_number_format`, {token, body: {quo_num: `${quo_num}0100`, amount: '1,000.00'}});
    await fetch(`${address('web')}/pay/${quo_num}0100`, {method: 'POST'});
    assert.equal((await paid).quo_num, quo_num);
    assert.equal((await final()).body.success, true);
  });

  test('the seller is notified when the customer has paid by card', async () => {
    const token = await signIn('KV10001');
    const {result: waiting} = (await ask(`${api()}/system/get_wait_all`, {token})).body;
    const {quo_num} = waiting.find(({status, plans}: OpenRecord) => status === 'wait-key' && plans.length === 1);
    // Without `tel`, the field is left out of the JSON body, since `JSON.stringify` drops
    // undefined values.
    const link = (tel?: string) =>
      ask(`${api()}/2c2p/sms_credit_card`, {
        token,
        body: {quo_num, invoiceNo: `${quo_num}0601`.replace('-', ''), amount: 12_000, tel},
      });
    const status = async () =>
      (await ask(`${api()}/system/get_detailplan_by_quonum?quo_num=${quo_num}`, {token})).body.result.status;

    const payments = connect('/payment', token);
    await next(payments, 'connect');
    // Creating the link already triggers an event, `CreditCard`, and moves the job to `wait-pay`.
    // `CreditCardSuccess` follows only after the payment.
    const sent = next(payments, 'CreditCard');
    const {webPaymentUrl} = (await link('0812345678')).body.result;
    assert.equal((await sent).quo_num, quo_num);
    assert.equal(await status(), 'wait-pay');
    // The control endpoint returns the text messages that the server would have sent. The message
    // has to end with the same link that the seller received.
    const [{tel, text}] = await (await fetch(`${address('web')}/control/texts`)).json();
    assert.deepEqual([tel, text.endsWith(webPaymentUrl)], ['0812345678', true]);

    const paid = next(payments, 'CreditCardSuccess');
    const page = await (await fetch(webPaymentUrl)).text();
    // Submits the form of the payment page like a browser. The address in `action` may be
    // relative, so it is resolved against the address of the page.
    await fetch(new URL(page.match(/action="([^"]+)"/)![1], webPaymentUrl), {method: 'POST'});
    // Unlike the other payment events, this one doesn't say which job was paid, so the status has
    // to be read separately.
    assert.deepEqual(await paid, {});
    assert.equal(await status(), 'tran-succ');
    // A paid job can't get another payment link.
    assert.equal((await link()).body.success, false);
  });
});

test("before the payment, the plan can be changed, but the job can't be submitted", async () => {
  const token = await signIn('KV10001');
  const car = {idcar: '110', type: '1', repair_type: 'ซ่อมอู่', assured_insurance_capital1: '450000'};
  const {items} = (await ask(`${api()}/pricelist/get_price_auto`, {token, body: car})).body.result;
  // Describes each of the first two plans as one comma-separated text. The position alone
  // identifies a value, so the order must stay as it is. The quotation and the saved job use the
  // same texts.
  const texts = items
    .slice(0, 2)
    .map(({company_name, data}: OpenRecord) =>
      [data.no, company_name, data.assured_insurance_capital1, data.amount_inc, data.de_com, data.coverage_id].join(
        ',',
      ),
    );
  const quotation = await ask(`${api()}/quotation/generate_pdf_campaign`, {token, body: {no: texts, name: 'มานี'}});
  // The PDF arrives as base64 text, not as a link. Its first five bytes identify the format.
  assert.equal(Buffer.from(quotation.body.result.url, 'base64').subarray(0, 5).toString(), '%PDF-');

  const [, plan] = items;
  const buyer = {name: 'มานี', lastname: 'มีนา', selectprb: 'yes', no_car: '110', idcar: 'กข1'};
  // The second plan has a discount for the answers about the driver.
  const package_chosse = [{...plan.data, company_name: plan.company_name, discount_customize: 290}];
  const saved = await ask(`${api()}/system/save-plan-auto`, {token, body: {...buyer, plans: texts, package_chosse}});
  const {quo_num} = saved.body.result;
  // After choosing one plan, the customer can still change to the other.
  for (const [{data, company_name}, discount] of [
    [items[0], 0],
    [plan, 290],
  ]) {
    // A plan is selected by its number together with the name of the insurer.
    await ask(`${api()}/system/select-plan`, {token, body: {quo_num, cusnop: data.no, company: company_name}});
    const detail = await ask(`${api()}/system/get_detailplan_by_quonum?quo_num=${quo_num}`, {token});
    const {name, company, amount_inc_prb} = detail.body.result;
    // The total is the price less the discount plus 645.21, as text with two decimals. A price of
    // 10,000 with the discount of 290 would give `10355.21`. The first plan must not inherit the
    // discount of the second.
    assert.deepEqual(
      [name, company, amount_inc_prb],
      ['มานี มีนา', company_name, (data.amount_inc - discount + 645.21).toFixed(2)],
    );
  }
  const early = await ask(`${api()}/system/save-task-final`, {token, body: form({quo_num, name: 'มานี', tel: '1'})});
  assert.equal(early.body.message, 'กรุณาชำระเงินก่อนแจ้งงาน');
  const stranger = await ask(`${api()}/system/get_detailplan_by_quonum?quo_num=${quo_num}`, {
    token: await signIn('KVX30001'),
  });
  // For other users, the job appears not to exist, so the status is 404 and not one for a lack of
  // permission.
  assert.equal(stranger.status, 404);
});

describe('payments', () => {
  // `fields` come last, so a test can replace the defaults, for example with an empty `clickbank`.
  const uploads = (fields: Record<string, string | File>) => (token: string) =>
    ask(`${api()}/payment/save-final-tran`, {
      token,
      body: form({chanel_main: 'โอนเงิน', clickbank: 'ธนาคารกสิกร', ...fields}),
    });
  // Returns the numbers of unpaid jobs with a single plan. Some tests take two of them, so the
  // seeded data of this user needs at least two.
  const unpaid = async (token: string): Promise<string[]> =>
    (await ask(`${api()}/system/get_wait_all`, {token})).body.result
      .filter(({status, plans}: OpenRecord) => status === 'wait-key' && plans.length === 1)
      .map(({quo_num}: OpenRecord) => quo_num);
  const detailOf = async (token: string, quo_num: string) =>
    (await ask(`${api()}/system/get_detailplan_by_quonum?quo_num=${quo_num}`, {token})).body.result;
  const statusOf = async (token: string, quo_num: string) => (await detailOf(token, quo_num)).status;

  test('a payment is refused without a slip, or with the slip of another payment', async () => {
    const token = await signIn('KV10001');
    const [one, other] = await unpaid(token);
    const bill_tran = new File(['slip'], 'slip.png', {type: 'image/png'});
    // The message of a refused slip consists of four parts separated by semicolons: the reason, a
    // name, a phone number with ten digits and a link.
    const [reason, name, tel, link] = (await uploads({quo_num: one})(token)).body.message.split(';');
    assert.deepEqual([reason, /^\d{10}$/.test(tel), Boolean(name && link)], ['อ่านสลิปไม่ได้', true, true]);

    assert.equal((await uploads({quo_num: one, bill_tran})(token)).body.success, true);
    // Sending the same slip again for the same job succeeds, which lets the app repeat a request
    // whose response was lost. Only its use for a different job counts as a duplicate.
    assert.equal((await uploads({quo_num: one, bill_tran})(token)).body.success, true);
    const again = await uploads({quo_num: other, bill_tran})(token);
    assert.deepEqual([again.body.success, again.body.message.split(';')[0]], [false, 'สลิปซ้ำ']);
    assert.notEqual(await statusOf(token, other), 'tran-succ');
  });

  test('an online card payment covers all instalments at once', async () => {
    const token = await signIn('KV10001');
    const [quo_num] = await unpaid(token);
    const invoiceNo = `${quo_num}0301`.replaceAll('-', '');
    await ask(`${api()}/2c2p/sms_credit_card`, {token, body: {quo_num, invoiceNo, amount: 5_695}});
    await fetch(`${address('web')}/pay/${invoiceNo}`, {method: 'POST'});

    // Submits the contract, then returns how many instalments are paid and whether a date for the
    // next one is set.
    const paidWith = async (card: Record<string, string>) => {
      const contract = {quo_num, chanel_main: 'ผ่อนบัตรเครดิต', numpay: '3', amount_pay: '5695', ...card};
      await ask(`${api()}/payment/save-final-creinstall`, {token, body: form(contract)});
      const {result} = (await ask(`${api()}/installment/getDetailByQuo?quo_num=${quo_num}`, {token})).body;
      return [result.numandcurrent, result.next_date !== ''];
    };
    // The customer has paid online, so all three instalments are settled and no next date remains.
    // With card details taken by the seller, the same job counts only the first instalment as
    // paid.
    assert.deepEqual(await paidWith({clickbank: 'CreditCard'}), ['3/3 งวด', false]);
    assert.deepEqual(await paidWith({clickbank: '', name_credit: 'MANEE MEENA'}), ['1/3 งวด', true]);
  });

  test('no card details are returned for an online card payment', async () => {
    const token = await signIn('KV10001');
    const [byStaff, online] = await unpaid(token);
    await fetch(`${address('web')}/pay/${online}0100`, {method: 'POST'});
    const card = {name_credit: 'MANEE MEENA', id_credit: '4111111111111111'};
    await uploads({quo_num: byStaff, clickbank: '', ...card})(token);
    await uploads({quo_num: online, clickbank: 'CreditCard'})(token);
    const known = async (quo_num: string) => (await detailOf(token, quo_num)).credit_card;
    // Of the card that the seller entered, the name comes back but not the number. For the online
    // payment there are no card details at all, hence `null`.
    assert.deepEqual([await known(byStaff), await known(online)], [{name_credit: 'MANEE MEENA'}, null]);
  });

  test('a payment is recorded even if the response is lost', async () => {
    const token = await signIn('KV10001');
    const [quo_num] = await unpaid(token);
    // `lose` lets the handler run and breaks off its response, whereas `drop` closes the
    // connection before the handler. The request therefore fails for the caller although the
    // payment is recorded.
    await control('answer', {path: '/payment/save-final-tran', lose: true});
    await assert.rejects(uploads({quo_num, bill_tran: new File(['slip'], 'slip.png', {type: 'image/png'})})(token));
    assert.equal(await statusOf(token, quo_num), 'tran-succ');
  });
});

test('an instalment can be paid only once', async () => {
  const token = await signIn('KV10001');
  const contracts = async () =>
    (await ask(`${api()}/installment/getInstallmentsAll`, {token, body: {filter: 'ประกันรถ'}})).body.result.filter(
      ({count, numpay}: OpenRecord) => count < numpay,
    );
  // The next instalment is the number of paid ones plus one, so after two payments it is `3`. It
  // is text because form fields are sent as strings.
  const [one, other] = (await contracts()).map(({quo_num, count}: OpenRecord) => ({quo_num, count: `${count + 1}`}));
  const date_pay = '2026-12-15 10:15:00';
  // Reduces the response to `taken` or the reason, which is the part of the message before the
  // first semicolon.
  const record = async (fields: Record<string, string | File>) => {
    const {body} = await ask(`${api()}/installment/insertTaskInstallment`, {token, body: form({date_pay, ...fields})});
    return body.success ? 'taken' : body.message.split(';')[0];
  };
  const slip = {clickbank: 'ธนาคารกสิกร', bill_inst: new File(['slip'], 'slip.png', {type: 'image/png'})};
  const byQr = {...other, clickbank: 'qrcode'};

  assert.equal(await record({...one, ...slip}), 'taken');
  // The check for a paid instalment comes before the one for a used slip, so repeating the request
  // names the instalment as the reason. The same slip for another contract gets the other message.
  assert.equal(await record({...one, ...slip}), 'งวดนี้ชำระเงินแล้ว');
  assert.equal(await record({...other, ...slip}), 'สลิปซ้ำ');
  assert.equal(await record(byQr), 'ยังไม่ได้รับการชำระเงิน');
  // The number of the instalment is padded to two digits, so the third one gives a reference that
  // ends in `0603`.
  const reference = `${other.quo_num}06${other.count.padStart(2, '0')}`;
  await ask(`${api()}/gen_number_format`, {token, body: {quo_num: reference, amount: '1,000'}});
  await fetch(`${address('web')}/pay/${reference}`, {method: 'POST'});
  assert.equal(await record(byQr), 'taken');
  // A payment by QR code covers one instalment once, even though the server still knows of the
  // payment.
  assert.equal(await record(byQr), 'งวดนี้ชำระเงินแล้ว');
});

test('the request log contains no secrets', async () => {
  const token = await signIn('KV10001');
  const card = {id_credit: '4111111111111111', name_credit: 'MANEE MEENA', mm_credit: '04', yy_credit: '2030'};
  // A form field can itself contain JSON, so the log has to mask values inside such text as well.
  const drivers = JSON.stringify([{idx: 1, idcard: '1101700000001', name: 'มานี'}]);
  // `profile` begins like JSON but can't be parsed. The log has to keep it as it is instead of
  // failing.
  const holder = {id_card: '1101700000002', quo_num: 'KV-1', driversAll: drivers, profile: '[ไม่ใช่ JSON'};
  await ask(`${api()}/payment/save-final-credit?citizenId=1101700000003`, {token, body: form({...card, ...holder})});

  const {body: requests} = await ask(`${address('web')}/control/requests`);
  const list = JSON.stringify(requests);
  // The quotation mark before each value limits the search to strings that begin with it.
  // Otherwise a short value such as `04` would also match inside times and numbers. `11017000` is
  // the common beginning of the three identity numbers in the form, the nested JSON and the query.
  for (const secret of [token, PASSWORD, ...Object.values(card), '11017000'])
    assert.equal(list.includes(`"${secret}`), false, secret);
  // The payment is the last entry, because requests to the control endpoints aren't logged.
  const [{body}] = requests.slice(-1);
  // A masked value keeps its length, here 13 characters, so the log still shows whether a number
  // was complete.
  assert.deepEqual([body.quo_num, body.id_card.length, body.profile], ['KV-1', 13, holder.profile]);
  // Masking must leave the nested text valid as JSON, and fields such as the name readable.
  assert.equal(JSON.parse(body.driversAll)[0].name, 'มานี');
});

test('a submitted job can be tracked until it is completed', async () => {
  const token = await signIn('KV10001');
  const call = async (path: string, body?: OpenRecord | FormData) =>
    (await ask(`${api()}/system/${path}`, {token, body})).body;
  const {result: waiting} = await call('get_wait_all');
  const {quo_num} = waiting.find(({status, flow}: OpenRecord) => status === 'tran-succ' && flow === 'AUTO');
  // Searches for the number in lower case, so the search has to ignore case.
  const follow = async () =>
    (await call('get_follow_all', {filter: 'ประกันรถ', keyword: quo_num.toLowerCase(), offset: 0})).result;
  const stages = async () =>
    (await call(`get_detail_follow?quo_num=${quo_num}`)).result.timeline.map(({title}: OpenRecord) => title);
  // A paid job only appears in the list for tracking after it has been submitted.
  assert.deepEqual(await follow(), []);

  await call('save-task-final', form({quo_num, name: 'มานี', tel: '0812345678'}));
  // Contains the fields of all four endpoints below, so that each gets as far as the check of the
  // job's state and not just a message about a missing parameter.
  const choice = {quo_num, company: 'ก', chanel_main: 'โอนเงิน', invoiceNo: 'A', amount: 1000};
  for (const path of [
    'system/select-plan',
    'payment/save-payment-tran',
    'payment/save-final-tran',
    '2c2p/sms_credit_card',
  ])
    assert.equal((await ask(`${api()}/${path}`, {token, body: choice})).body.message, 'งานนี้ถูกแจ้งเข้าระบบแล้ว');
  const code = {quo_num: `${quo_num}0100`, amount: 1000};
  // A new QR code would allow another payment, so it is refused for a submitted job too.
  assert.equal((await ask(`${api()}/gen_number_format`, {token, body: code})).body.success, false);
  assert.deepEqual([(await follow())[0].status, await stages()], ['verify', ['รับงานเข้าระบบ']]);
  // An hour is enough for the job to pass from `verify` to `success`. The timeline grows with the
  // clock, without any further request.
  await control('clock', {now: new Date(Date.now() + 3_600_000).toISOString()});
  const [{status, event}] = await follow();
  assert.deepEqual([status, event, (await stages()).at(-1)], ['success', 'ทำรายการเสร็จสิ้น', 'ทำรายการเสร็จสิ้น']);

  const request = {quo_num, reply_reject_back: 'บ้านเลขที่ 99/1-2'};
  assert.deepEqual((await call(`get-endorse-log?quo_num=${quo_num}`)).result, []);
  // While the first request for a change is open, a second one is refused and isn't stored, as the
  // list below still has one entry.
  assert.deepEqual(
    [(await call('save-endorse', request)).success, (await call('save-endorse', request)).success],
    [true, false],
  );
  const {item_endorse} = (await call(`get_impediment?quo_num=${quo_num}`)).result;
  assert.deepEqual([item_endorse.length, item_endorse[0].reply_reject_back], [1, 'บ้านเลขที่ 99/1-2']);
  const chase = async () => (await call(`follow-endorse?quo_num=${quo_num}`)).success;
  // A reminder can be sent once a day. The clock stands at the same day for both calls, and
  // `todayClick` reports the first one.
  assert.deepEqual([await chase(), await chase()], [true, false]);
  assert.equal((await call(`get_today_click_endorse?quo_num=${quo_num}`)).result.todayClick, true);
});

test('a saved quotation states its discount and whether it is new business, a renewal or a code transfer', async () => {
  const token = await signIn('KV10001');
  const saved = async (path: string, body: OpenRecord) => {
    const {result} = (await ask(`${api()}/system/${path}`, {token, body: {company: 'ก', name: 'มานี', ...body}})).body;
    const detail = `${api()}/system/get_detailplan_by_quonum?quo_num=${result.quo_num}`;
    const {show_discount_ins, type_work} = (await ask(detail, {token})).body.result;
    return [show_discount_ins, type_work];
  };
  const renewed = {quo_num_old: 'KV1', type_work: 'งานใหม่'};
  const keyed = {type_work: 'งานโอนโค้ด'};
  // The discount is sent as text with a thousands separator and comes back as the number 1300.
  // Empty or absent discounts count as 0.
  assert.deepEqual(await saved('save-plan-key', {...keyed, discount: '1,300'}), [1300, 'งานโอนโค้ด']);
  assert.deepEqual(await saved('save-plan-key', {type_status: 'code', discount: ''}), [0, 'งานโอนโค้ด']);
  assert.deepEqual(await saved('save-plan-key', {type_status: 'new'}), [0, 'งานใหม่']);
  // The number of the old policy decides: the job becomes a renewal although the request calls it
  // new business.
  assert.deepEqual(await saved('save-plan-key-non', {...renewed, flow: 'HOME', discount: '50'}), [50, 'งานต่ออายุ']);
});

test('a quotation without a selected plan is not saved', async () => {
  const token = await signIn('KV10001');
  const save = async (path: string, plans: unknown) =>
    (await ask(`${api()}/system/${path}`, {token, body: {plans, company: null, name: 'มานี'}})).body.message;
  // Covers both an absent list and an empty one, since either can reach the server when nothing is
  // selected.
  for (const plans of [null, []])
    for (const path of ['save-plan-auto', 'save-plan-home', 'save-plan-key'])
      assert.equal(await save(path, plans), 'กรุณาเลือกแผนประกันอย่างน้อย 1 แผน');
});

test('a policy can be renewed only once', async () => {
  const token = await signIn('KV10001');
  const call = async (path: string, body?: OpenRecord) => (await ask(`${api()}/${path}`, {token, body})).body;
  // In the month of this date, a home policy and a motor policy expire.
  const date_filter = day(-3).slice(0, 7);
  // Without `type`, the report returns totals such as `total_success`; with `wait`, it returns the
  // policies that are still to be renewed.
  const report = async (type?: string) =>
    (await call('report/get_dashboard_exp', {filter: '', date_filter, type})).result;
  const waiting: OpenRecord[] = await report('wait');
  const {total_success} = await report();
  for (const [path, flow, type_insure] of [
    ['save-plan-key', 'AUTO', 'ประกันรถ'],
    ['save-plan-key-non', 'HOME', 'ประกันบ้าน'],
  ]) {
    const {quo_num: quo_num_old, company, date_exp} = waiting.find((row) => row.type_insure === type_insure)!;
    const save = () => call(`system/${path}`, {quo_num_old, company, flow, name: 'มานี'});
    const {quo_num} = (await save()).result;
    // Saving a renewal isn't enough to take the old policy off the list. It counts as renewed only
    // after the payment, and until then `save` could be repeated.
    assert.ok((await report('wait')).some((row: OpenRecord) => row.quo_num === quo_num_old));
    // The new job takes over the expiry date of the old policy.
    assert.equal((await call(`system/get_detailplan_by_quonum?quo_num=${quo_num}`)).result.date_exp, date_exp);
    await call('gen_number_format', {quo_num: `${quo_num}0100`, amount: 1_000});
    await fetch(`${address('web')}/pay/${quo_num}0100`, {method: 'POST'});
    assert.equal((await save()).message, 'กรมธรรม์นี้ต่ออายุแล้ว');
  }
  // Both policies were renewed in the loop, so the total rises by two and the waiting list shrinks
  // by two.
  assert.equal((await report()).total_success, total_success + 2);
  assert.equal((await report('wait')).length, waiting.length - 2);
});

test('a submitted job can be corrected until the staff have checked it', async () => {
  const token = await signIn('KV10001');
  const call = async (path: string, body?: OpenRecord | FormData) =>
    (await ask(`${api()}/${path}`, {token, body})).body;
  const {result: waiting} = await call('system/get_wait_all');
  const {quo_num} = waiting.find(({status, flow}: OpenRecord) => status === 'tran-succ' && flow === 'AUTO');
  const detail = async () => (await call(`payment/get_detail_edit?quo_num=${quo_num}`)).result;
  // Each file contains its own name as text, so a download shows which of them was stored.
  const [one, other] = ['one', 'other'].map((name) => new File([name], `${name}.png`, {type: 'image/png'}));
  const bytesOf = async (url: string) => (await fetch(url)).text();

  const company = {quo_num, title: 'บริษัท', name: 'บริษัท ก จำกัด', lastname: '', tel: '0812345678'};
  await call(
    'system/save-task-final',
    form({...company, id_card: '0105500000017', img_idcard: one, img_copy_car: one}),
  );
  const {img_idcard, img_copy_car, ...told} = await detail();
  // A company has no last name, and the empty value must stay empty.
  assert.deepEqual([told.name, told.lastname, told.id_card, told.flow], ['บริษัท ก จำกัด', '', '0105500000017', 'AUTO']);
  assert.deepEqual([await bytesOf(img_idcard), await bytesOf(img_copy_car)], ['one', 'one']);

  const delivery = {sendtype: 'ที่อยู่ใหม่', nameaddressnew: 'มานี', addressnew: '99/1-2', zipcodenew: '10400'};
  // An empty file field keeps the document that is already stored, while a new file replaces it.
  // Afterwards the two downloads therefore differ.
  const corrected = form({...company, ...delivery, birthDate: '1990-02-05', img_idcard: '', img_copy_car: other});
  assert.equal((await call('system/edit-task-final', corrected)).success, true);
  const after = await detail();
  assert.deepEqual([after.name_new, after.address_new, after.zipcode_new], ['มานี', '99/1-2', '10400']);
  // The date is split into parts for the form. The day and month keep their leading zeros, and the
  // year becomes 1990 + 543 = 2533.
  assert.deepEqual([after.birth_day, after.birth_month, after.birth_year], ['05', '02', '2533']);
  assert.deepEqual([await bytesOf(after.img_idcard), await bytesOf(after.img_copy_car)], ['one', 'other']);

  // An hour later the job has been checked, so the same kind of correction is refused.
  await control('clock', {now: new Date(Date.now() + 3_600_000).toISOString()});
  assert.equal((await call('system/edit-task-final', form(company))).success, false);
});

test('a non-motor job is refused without the required signature or application form', async () => {
  const token = await signIn('KV10001');
  const {result: waiting} = (await ask(`${api()}/system/get_wait_all`, {token})).body;
  const {quo_num} = waiting.find(({status, flow}: OpenRecord) => status === 'tran-succ' && flow === 'TRAVEL');
  // Returns `true` or the reason for the refusal. `files` come last, so a picture replaces the
  // empty signature.
  const handIn = async (files: Record<string, File>, number = quo_num) => {
    const body = form({
      quo_num: number,
      name: 'มานี',
      tel: '0812345678',
      address: 'เลขที่ 1',
      sign_beneficiary: '',
      ...files,
    });
    const {success, message} = (await ask(`${api()}/system/save-task-nonmotor-final`, {token, body})).body;
    return success || message;
  };
  const picture = new File(['png'], 'a.png', {type: 'image/png'});
  const both = {img_idcard: picture, sign_beneficiary: picture};
  assert.equal(await handIn({img_idcard: picture}), 'กรุณาแนบลายมือชื่อผู้เอาประกันภัย');
  assert.equal(await handIn(both), true);

  // Health insurance only requires the insurer's application form for individuals.
  for (const [type_insure, reason] of [
    ['ประกันสุขภาพ', 'กรุณาแนบใบคำขอ'],
    ['ประกันสุขภาพกลุ่ม', 'กรุณาชำระเงินก่อนแจ้งงาน'],
  ]) {
    // Creates an unpaid job for each type. The individual policy fails because of its missing
    // application form, while the group policy gets past the documents and fails at the payment.
    // Documents are thus checked before the payment.
    const body = {flow: 'HEALTH', company: 'สยามมั่นคงประกันภัย', type_insure};
    const {result} = (await ask(`${api()}/system/save-plan-key-non`, {token, body})).body;
    assert.equal(await handIn(both, result.quo_num), reason);
  }
});

test('users only see their own team and the teams below it', async () => {
  const agent = await signIn('KV10001');
  const referrer = await signIn('KV40001');
  // Asks for the list and the count of a team. Both endpoints have to agree on whether the user
  // may see it, and `false` stands for a refusal.
  const read = async (token: string, id_cus: string) => {
    const list = (await ask(`${api()}/rank/get_all_member`, {token, body: {id_cus, limit_f: 0}})).body;
    const counts = (await ask(`${api()}/rank/get_total_member?id_cus=${id_cus}`, {token})).body;
    assert.equal(list.success, counts.success);
    return list.success && [list.result.length, counts.result.s_member];
  };
  // The length of the list and `s_member` are compared separately, as they can differ: 8 and 9 for
  // this team.
  assert.deepEqual(await read(agent, 'KV12300'), [8, 9]);
  assert.deepEqual(await read(referrer, 'KV40001'), [3, 3]);
  for (const code of ['KV10001', 'KV12300', 'KV50001']) assert.equal(await read(referrer, code), false);
});

test('a life application can be completed only after everybody has signed', async () => {
  const token = await signIn('KV10001');
  const {result: waiting} = (await ask(`${api()}/system/get_wait_all`, {token})).body;
  const numberOf = (insured: string) => waiting.find(({name}: OpenRecord) => name.startsWith(insured)).quo_num;
  const call = async (path: string, body: OpenRecord | FormData) =>
    (await ask(`${api()}/life/${path}`, {token, body})).body;
  const picture = await (await fetch(`${address('web')}/public/example_idcard2.jpg`)).blob();

  const quo_num = numberOf('ณัฐธิดา');
  // `part` is the name of the form field and decides whose signature is handed in, the insured
  // person's or the payer's.
  const sign = async (part: string, drawn: Blob | string) =>
    (await call('sign-applicant', form({quo_num, location: 'บ้าน', [part]: new File([drawn], 'a.png')}))).success;
  const state = async () => (await call('get-life-applicant', {quo_num})).result;
  // The size of the application's PDF serves as evidence that a signature was drawn into it.
  const size = async () => (await (await fetch((await state()).applicant)).arrayBuffer()).byteLength;
  // The signature is refused at first, because the method for signing hasn't been set to `offline`
  // yet.
  assert.deepEqual([(await state()).require_payer, await sign('img_sign', picture)], [true, false]);
  await call('update-sign-method', {quo_num, sign_method: 'offline'});
  const unsigned = await size();
  // A file that can't be read as a picture is refused despite its name, which is why the test uses
  // a real picture from the web site.
  assert.deepEqual([await sign('img_sign', 'no picture'), await sign('img_sign', picture)], [false, true]);
  assert.ok((await size()) > unsigned);
  // This job needs a payer, so the insured person's signature alone doesn't complete it.
  assert.deepEqual([(await state()).is_sign, (await call('save-sign-applicant', {quo_num})).success], [false, false]);
  assert.equal(await sign('img_sign_payer', picture), true);
  assert.deepEqual([(await state()).is_sign, (await call('save-sign-applicant', {quo_num})).success], [true, true]);

  const online = {quo_num: numberOf('อดิศร')};
  assert.equal((await call('save-sign-applicant', online)).success, false);
  // A request to the address for signing stands for the customer who signs online. It settles the
  // signatures at once, including the payer's.
  await fetch((await call('get-sign-url', online)).result.url, {method: 'POST'});
  const {status, is_payer_sign} = (await call('get-life-applicant', online)).result;
  assert.deepEqual([status, is_payer_sign], ['sign-succ', true]);
  assert.equal((await call('save-sign-applicant', online)).success, true);

  const paper = {quo_num: numberOf('พิมพ์ชนก')};
  await call('update-sign-method', {...paper, sign_method: 'offline'});
  // An empty `img_sign` is accepted for this job, but the place of signing is required.
  assert.equal((await call('sign-applicant', form({...paper, location: '', img_sign: ''}))).success, false);
  assert.equal((await call('sign-applicant', form({...paper, location: 'บ้าน', img_sign: ''}))).success, true);
  assert.equal((await call('save-sign-applicant', paper)).success, true);
});

test('a life insurance job is refused if a required document is missing or unreadable', async () => {
  const token = await signIn('KV10001');
  const {result: waiting} = (await ask(`${api()}/system/get_wait_all`, {token})).body;
  const handIn = async (insured: string, files: Record<string, File> = {}) => {
    const {quo_num} = waiting.find(({name}: OpenRecord) => name.startsWith(insured));
    const body = form({flow: 'LIFE', quo_num, ...files});
    const {success, message} = (await ask(`${api()}/system/save-task-final-life`, {token, body})).body;
    return success || message;
  };
  const img_idcard = new File(['png'], 'a.png', {type: 'image/png'});
  // The type and name claim a PDF in each case, so only the content tells whether the server can
  // open it.
  const pdf = (text: string) => new File([text], 'a.pdf', {type: 'application/pdf'});
  assert.equal(await handIn('ปกรณ์'), 'กรุณาแนบบัตรประชาชน');
  // These two jobs are complete without any uploads, so the required documents depend on the job.
  assert.deepEqual([await handIn('วราภรณ์'), await handIn('กิตติศักดิ์')], [true, true]);
  // All missing documents are listed in one message, not one per attempt.
  assert.equal(await handIn('สุภาวดี', {img_idcard}), 'กรุณาแนบใบคำขอเอาประกัน, ใบเสนอขาย');
  const papers = {img_idcard, applicant: pdf('%PDF-1.4')};
  assert.equal(await handIn('สุภาวดี', {...papers, quotation: pdf('text')}), 'เปิดไฟล์ a.pdf ไม่ได้');
  assert.equal(await handIn('สุภาวดี', {...papers, quotation: pdf('%PDF-1.4')}), true);
});

test('lists the coupons that apply to a payment separately from those that do not', async () => {
  const token = await signIn('KV10001');
  const check = async (body: OpenRecord) => {
    const {result, message} = (await ask(`${api()}/coupon/check_condition`, {token, body})).body;
    // Puts the message first, followed by the codes of each group. The first group applies to the
    // payment, the second doesn't.
    return [message, ...result.map(({coupons}: OpenRecord) => coupons.map(({code_show}: OpenRecord) => code_show))];
  };
  const payment = {amount_inc_prb: '15,000.00'};
  assert.deepEqual(await check(payment), ['สำเร็จ', ['KUV100', 'QR50', 'TSHFILM'], ['BIG500']]);
  assert.deepEqual(await check({...payment, code_key: 'ABC'}), ['คุณไม่มีคูปอง']);
  // Codes match regardless of case. `KUV300` doesn't appear in the list above and is found only
  // when it is entered.
  assert.deepEqual(await check({...payment, code_key: 'kuv300'}), ['สำเร็จ', ['KUV300']]);
});

test('insurers answer a price check after two minutes', async () => {
  const token = await signIn('KV10001');
  const call = async (path: string, body?: OpenRecord) => (await ask(`${api()}/code/${path}`, {token, body})).body;
  const statusOf = async (number: string) =>
    (await call('getCheckprice')).result.code_tran.find(({order_run}: OpenRecord) => order_run === number)?.status;
  // Counts from the real time, not from the server's, so the calls don't add up: `pass(6)` after
  // `pass(3)` moves the clock on by about three minutes.
  const pass = (minutes: number) => control('clock', {now: new Date(Date.now() + minutes * 60_000).toISOString()});
  const {order_num} = (await call('getOrdernum')).result;
  const send = async (file?: File) => {
    const request = {ordernumber_final: order_num, gobalcurrent_cuscode: 'KV10001', company1: 'ภูผาประกันภัย'};
    const body = form({...request, ...(file && {filUpload1: file})});
    // This form goes to the web server and without a token; the user's code is one of its fields.
    return (await ask(`${address('web')}/api-system/api-saveformtranfer.php`, {body})).body.status;
  };
  // A request without a file is refused and leaves no entry behind, so its status is `undefined`.
  assert.deepEqual([await send(), await statusOf(order_num)], ['error', undefined]);
  assert.deepEqual([await send(new File(['png'], 'a.png')), await statusOf(order_num)], ['success', 'wait']);
  await pass(3);
  const slow = 'CODE00005';
  // After three minutes the new request is answered, but the seeded one is still waiting. It is
  // answered only after a reminder and another two minutes.
  assert.deepEqual([await statusOf(order_num), await statusOf(slow)], ['active-code', 'wait']);
  await call('sendMail', {order_run: slow});
  await pass(6);
  assert.equal(await statusOf(slow), 'active-code');
});

test('accepts only complete life applications', async () => {
  const token = await signIn('KV10001');
  const {result: waiting} = (await ask(`${api()}/system/get_wait_all`, {token})).body;
  const jobOf = (type_status: string, title: string) =>
    waiting.find((job: OpenRecord) => job.flow === 'LIFE' && job.type_status === type_status && job.title === title);
  const known = async ({quo_num}: OpenRecord) =>
    (await ask(`${api()}/system/get_information_life_by_quonum?quo_num=${quo_num}`, {token})).body.result;
  const save = async (body: OpenRecord) => {
    const {success, message} = (await ask(`${api()}/system/save-information-life`, {token, body})).body;
    return success || message;
  };
  // Adds the remaining required fields to what the server already knows. They come after `about`
  // and replace empty values in it.
  const whole = (about: OpenRecord) => ({
    ...about,
    email: 'a@b.co',
    idcard: '1100200300405',
    house_number: '1',
    zipcode: '10330',
    payback_method: 'เช็ค',
    FATCA: {},
  });

  const minor = await known(jobOf('auto', 'เด็กหญิง'));
  assert.deepEqual([minor.isAdult, minor.sex, minor.questionList_payer], [false, 'F', ['Q4', 'Q7']]);
  const parents = {father_name: 'ก', mother_name: 'ข'};
  assert.equal(await save(whole({...minor, ...parents})), 'กรุณาระบุผู้ชำระเบี้ย');
  const payer = {payer_birthDate: '1980-01-01', payer_name: 'ก', payer_idcard: '1', payer_zipcode: '10330'};
  // Answers for the insured child alone aren't enough, as Q4 and Q7 are also put to the payer. The
  // refusal disappears once `question_payer` is added.
  const question = {Q10: {answer: 'ใช่'}, Q17: {answer: 'ไม่เคย'}};
  assert.equal(await save(whole({...minor, ...parents, ...payer, question})), 'กรุณาตอบแบบสอบถามให้ครบ');
  const question_payer = {Q4: {answer: 'ไม่เคย'}, Q7: {height: '170'}};
  assert.equal(await save(whole({...minor, ...parents, ...payer, question, question_payer})), true);
  // This application goes on to signing, while the one keyed in by hand below goes straight to
  // `wait-key` and has no health questions.
  assert.equal((await known(minor)).status, 'sign');

  const keyed = await known(jobOf('key', 'นาย'));
  assert.deepEqual([keyed.birthDate, keyed.age, keyed.questionList], ['', 34, []]);
  const adult = {birthDate: '1990-05-17', carreer: 'ครู', annual_income: '1', work_zipcode: '10330'};
  // A beneficiary with nothing but a first name is incomplete. The same application is accepted
  // without this entry.
  assert.equal(await save(whole({...keyed, ...adult, beneficiary: [{name: 'ก'}]})), 'กรุณาระบุชื่อผู้รับผลประโยชน์ให้ครบ');
  assert.equal(await save(whole({...keyed, ...adult})), true);
  const {birthDate, status} = await known(keyed);
  assert.deepEqual([birthDate, status], ['1990-05-17', 'wait-key']);

  const edited = await ask(`${api()}/payment/get_detail_edit_non?quo_num=${keyed.quo_num}`, {token});
  const {id_card, birth_year, sendtype} = edited.body.result;
  assert.deepEqual([id_card, birth_year, sendtype], ['1100200300405', '2533', 'ที่อยู่ตามกรมธรรม์']);
});

test('a member can pay for a life plan right after the health questions', async () => {
  const token = await signIn('KV50001');
  const {result: waiting} = (await ask(`${api()}/system/get_wait_all`, {token})).body;
  const answers = {
    email: 'a@b.co',
    idcard: '1100200300405',
    house_number: '1',
    zipcode: '10330',
    payback_method: 'เช็ค',
    FATCA: {},
    birthDate: '1990-05-17',
    carreer: 'ครู',
    annual_income: '1',
    work_zipcode: '10330',
    question: {Q1: {}, Q4: {}, Q7: {}, Q12: {}},
  };
  // Before the payment, saving the answers moves the job on to `wait-key`. A job that is already
  // paid must keep its status, or the member would be asked to pay again.
  for (const [before, after] of [
    ['wait-info', 'wait-key'],
    ['tran-succ', 'tran-succ'],
  ]) {
    const {quo_num} = waiting.find(({flow, status}: OpenRecord) => flow === 'LIFE' && status === before);
    const path = `${api()}/system/get_information_life_by_quonum?quo_num=${quo_num}`;
    const {result: known} = (await ask(path, {token})).body;
    assert.equal(
      (await ask(`${api()}/system/save-information-life`, {token, body: {...known, ...answers}})).status,
      200,
    );
    assert.equal((await ask(path, {token})).body.result.status, after);
  }
});

test('the policies of members and general users are in their own names', async () => {
  for (const cuscode of ['KV50001', 'KV60001']) {
    const token = await signIn(cuscode);
    const {name, idcard, postcode} = (await ask(`${api()}/auth/profile`, {token})).body.result;
    const {result: waiting} = (await ask(`${api()}/system/get_wait_all`, {token})).body;
    const {result: policies} = (await ask(`${api()}/report/get_dashboard_exp`, {token, body: {type: 'all'}})).body;
    // Without any jobs or policies, the loop below would check nothing and still pass.
    assert.ok(waiting.length && policies.length);
    for (const job of [...waiting, ...policies])
      assert.deepEqual(
        [`${job.firstname} ${job.lastname}`, job.name, job.idcard, job.zipcode],
        [name, name, idcard, postcode],
      );
  }
});

test("an agent's renewal report contains both expired policies and policies that will expire soon", async () => {
  for (const cuscode of ['KV10001', 'KVX30001']) {
    const token = await signIn(cuscode);
    const {result} = (await ask(`${api()}/report/get_dashboard_exp`, {token, body: {type: 'wait'}})).body;
    const days: string[] = result.map(({date_exp}: OpenRecord) => date_exp);
    // The dates compare correctly as text, since the year comes first and all parts have a fixed
    // length.
    const near = days.filter((date) => date > day(-14) && date < day(14));
    // The set contains both values only if at least one policy has expired and another hasn't. The
    // number and order of policies don't matter.
    assert.deepEqual(new Set(near.map((date) => date < day())), new Set([true, false]), cuscode);
  }
});

test('the content of a campaign file matches its file extension', async () => {
  const company = encodeURIComponent('สยามมั่นคงประกันภัย');
  const {body} = await ask(`${api()}/company/getFileCampaign?company=${company}`, {token: await signIn('KV10001')});
  for (const {file1} of body.result) {
    // In `latin1`, each byte becomes one character, so the first byte of a PNG file, 0x89,
    // survives. UTF-8 would replace it.
    const start = Buffer.from(await (await fetch(file1)).arrayBuffer()).toString('latin1', 0, 4);
    assert.equal(start, file1.endsWith('.png') ? '\x89PNG' : '%PDF', file1);
  }
});

test('a paid commission states its payment date, two weeks after the sale', async () => {
  const token = await signIn('KV60001');
  // The sale was 120 days ago, which can fall into the previous year, so the year is taken from
  // that date.
  const year = day(-120).slice(0, 4);
  const {result} = (await ask(`${api()}/report/get_week?year=${year}`, {token})).body;
  const week = result.data_weeks[0].value;
  const paid = (await ask(`${api()}/report/get_com_paid`, {token, body: {year, week}})).body.result.items;
  assert.deepEqual(
    paid.map(({date_pay}: OpenRecord) => date_pay),
    [day(-106)],
  );
});

test('tele-sales staff see the same monthly sales on their profile and in the report', async () => {
  const token = await signIn('KVX30001');
  const {result: months} = (await ask(`${api()}/rank/get_filter_kvx`, {token})).body;
  const {result: report} = (
    await ask(`${api()}/rank/get_total_sales_kvx`, {token, body: {monthOf: months[0].value, filter: 'ทั้งหมด'}})
  ).body;
  const {kvx_com} = (await ask(`${api()}/rank/dashboard_kvx`, {token})).body.result;
  // The list behind the report has to match the profile in length too, not just in the amount.
  assert.deepEqual([kvx_com.sale, kvx_com.total_sale_list], [report.sale_s, report.data_sale.length]);
});

test('users only get notifications about screens that they can open', async () => {
  const screens = async (cuscode: string) => {
    const answer = await ask(`${api()}/notification/getAll`, {
      token: await signIn(cuscode),
      body: {offset: 0},
    });
    return answer.body.result.map(({route_name}: OpenRecord) => route_name);
  };
  // An empty `route_name` belongs to a notification that opens no screen.
  assert.deepEqual(await screens('KV40001'), ['']);
  assert.ok((await screens('KV10001')).includes('FollowCovidScene'));
  assert.ok(!(await screens('KV60001')).includes('FollowCovidScene'));
});
