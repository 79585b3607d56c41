/*
 * Tests the COVID screen from the outside: the tests press and type as a user would, then check
 * the visible texts, messages, navigation and request bodies. `open` starts a new sale or, with an
 * item, a saved one, and answers requests from a table that tests change midway to simulate a
 * server that recovers or a payment that arrives. The socket, the image picker and the permission
 * check are mocked. Several tests unmount the screen and open it again, because answers,
 * attachments and the state of an order have to survive that.
 */
import {openScreen} from '@test/openScreen';
import {postalTable} from '@test/postalTable';
import {shownOf} from '@test/shownOf';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {AppState} from 'react-native';
import {DisabledButtonArea} from '@/components/buttons/NextButton';
import type {CovidPlan} from '@/core/records/covid';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {choosePicture} from '@/platform/pictures';
import CovidScene from './CovidScene';

/**
 * Filled by `mockSocket.on` when the screen subscribes. A second subscription to the same event
 * replaces the first, so `emit` reaches the latest handler.
 */
const mockHandlers: Record<string, (payload?: OpenRecord) => void> = {};
const mockSocket = {
  io: {opts: {}},
  on: (event: string, handler: (payload?: OpenRecord) => void) => {
    mockHandlers[event] = handler;
  },
  disconnect: jest.fn().mockReturnThis(),
  connect: jest.fn(),
};
// Jest moves `jest.mock` calls above the imports and lets their factories refer to outer variables
// only if the name starts with `mock`. The socket is returned from a function, so it is not read
// before it has been initialised.
jest.mock('@/core/net/socket', () => ({ConnectSocket: () => mockSocket}));
jest.mock('@/platform/pictures', () => ({choosePicture: jest.fn()}));
jest.mock('@/core/device/permissions', () => ({checkPermission: async () => true}));

const PLANS = '/covid/getAllCovidPlan';
const DETAIL = '/system/get_detailplan_covid_by_quonum';
const SAVE = '/covid/saveCovidPlan';
const UPLOAD = '/covid/saveCovidPayment';
const COVER = '/covid/generateCovidPDF';
const FOLLOW = '/covid/getFollowInsurance';
const ORDER = 'สั่งซื้อกรมธรรม์';

/**
 * The expected net commission follows from these numbers: 15% of 372.34 is about 55.85, and 3% tax
 * on that is about 1.68, which leaves the 54.17 found in the requests.
 */
const plan = (company: string, more: Partial<CovidPlan> = {}): CovidPlan => ({
  typecovid: 'ประกันโควิด',
  company,
  name_package: 'เจอ จ่าย จบ',
  amount: 400,
  amount_before_vat: 372.34,
  per_com: 15,
  age: '1-65',
  ...more,
});
const options = (...labels: string[]) => labels.map((label) => ({label, value: label}));
/**
 * Years are in the Buddhist era, 543 ahead of the Gregorian calendar. `data_year` runs from 2569
 * down to 2490, and choosing 2530 means 1987.
 */
const defaults = {
  address: postalTable(['กรุงเทพมหานคร', 'ราชเทวี', 'ทุ่งพญาไท', '10400']),
  per_tax: 0.03,
  data_title: options('นาย', 'นาง'),
  career: options('ค้าขาย'),
  personal: options('บิดา'),
  data_day: options('05'),
  data_month: options('09'),
  data_year: options(...Array.from({length: 80}, (_, age) => String(2569 - age))),
};
/**
 * A sale as the server returns it. Its `amount` is the premium before VAT, whereas the `amount` of a plan includes VAT.
 */
const saved = {
  quo_num: 'KV1',
  status: 'wait-key',
  typecovid: 'ประกันโควิด',
  typeworkcovid: 'งานใหม่',
  amount: 372.34,
  title: 'นาย',
  name: 'สมชาย',
  lastname: 'ใจดี',
  idcard: '1100200300405',
  email: 'a@b.co',
  career: 'ค้าขาย',
  tel: '0812345678',
  Sex: 'M',
  birthDate: '1990-09-05',
  date_warranty: '2020-01-01',
  date_exp: '2021-01-01',
  personal: 'บิดา',
  title_2: 'นาย',
  personal_name: 'สมบูรณ์',
  personal_lastname: 'ใจดี',
  address: '99/1-2',
  zipcode: '10400',
  amphoe: 'ราชเทวี',
  district: 'ทุ่งพญาไท',
  province: 'กรุงเทพมหานคร',
  choice1: 'no',
  choice2: 'no',
  choice3: 'no',
  detailchoice: null,
  package: [plan('ภูผาประกันภัย')],
};
/**
 * An answer in which the server rejects the request. `NETWORK_ERROR` stands for the other kind of
 * failure, where it remains unknown whether the server has processed the request.
 */
const refused = (message: string) => ({success: false, result: null, message});

/**
 * The given answers are spread last and replace the defaults for the same path. Without `item` the
 * screen starts a new sale.
 */
async function open(answers: OpenRecord = {}, item?: OpenRecord) {
  const app = await openScreen(CovidScene, {
    params: {flow: 'COVID', header: 'ประกันโควิด', item},
    answers: {
      [PLANS]: [plan('ภูผาประกันภัย'), plan('ธารารักษ์ประกันภัย', {age: '1-5'}), plan('A', {typecovid: 'ประกันแพ้วัคซีน'})],
      '/covid/getDefault': defaults,
      [DETAIL]: saved,
      [SAVE]: {quo_num: 'KV1'},
      [UPLOAD]: {},
      [COVER]: {},
      [FOLLOW]: [],
      '/gen_number_format': {number: 'PAY'},
      '/default/check_holiday': {},
      ...answers,
    },
  });
  return {
    ...app,
    // The bodies of the requests to one path. The list starts empty with each `open`, so requests
    // from before a reopening are not counted.
    sent: (path: string) => app.requests.filter((request) => request.path === path).map(({body}) => body),
    // The name has to be escaped because labels such as "สลิปโอนเงิน *" contain an asterisk, which
    // a regular expression would read as a quantifier.
    attach: async (name: string) => {
      // The tile's name changes once an image is attached.
      await app.press(new RegExp(`^${RegExp.escape(name)}( แนบแล้ว)?$`));
      await app.press('เลือกภาพ');
    },
    // The handler runs inside `act` so that React applies its state updates before `settle` waits
    // for the work that follows. It fails if the screen hasn't subscribed to the event.
    emit: async (event: string, payload?: OpenRecord) => {
      await act(async () => mockHandlers[event](payload));
      await app.settle();
    },
  };
}
const reopen = (answers?: OpenRecord) => open(answers, {quo_num: 'KV1', flow: 'COVID'});
/**
 * `getByRole` throws if the button is absent, so `false` means that the button is there but
 * disabled.
 */
const isReady = (name: string) => !screen.getByRole('button', {name}).props.accessibilityState?.disabled;

let visits = 0;
beforeEach(() => {
  // Tests share the quotation KV1, and stored answers outlive an unmount. A new user for each test
  // keeps them apart. The default user is a seller, who sees the commission.
  sessionStore.set({cuscode: `user ${++visits}`, isMember: false});
  const picture = {uri: 'file:///1.png', type: 'image/png', name: 'Photo.png', width: 100, height: 200};
  jest.mocked(choosePicture).mockResolvedValue(picture);
});

test("saves a new sale only once, even if the server's response is lost", async () => {
  // What the server has stored if the save got through although its response was lost. It has to
  // agree with what the test enters: the year 2530 is 1987, and the beneficiary's last name is
  // never filled in.
  const held = {...saved, birthDate: '1987-09-05', personal_lastname: null};
  // The waiting list already has a sale with the same phone number, but its email differs at
  // first. After the refused save it must not be taken for the user's own sale, so the attachments
  // stay hidden.
  const app = await open({
    [SAVE]: refused('เลขบัตรไม่ถูกต้อง'),
    '/system/get_wait_all': [{quo_num: 'KV1', flow: 'COVID', tel: saved.tel}],
    [DETAIL]: {...held, email: 'other@b.co'},
  });
  const {press, type, sent, messages, answers} = app;
  // Plan A covers vaccine allergy and is left out, as a new sale starts with COVID cover.
  expect(shownOf('A')).toEqual([]);
  await press(/^ภูผาประกันภัย/);
  // Pressing a second plan doesn't replace the selected one. The user has to deselect the first
  // plan before choosing another.
  await press(/^ธารารักษ์ประกันภัย/);
  expect(screen.getByRole('checkbox', {name: /^ธารารักษ์ประกันภัย/})).not.toBeChecked();
  expect(shownOf('ข้อมูลแจ้งเปิดกรมธรรม์')).toEqual([]);
  await press('ข้าพเจ้าได้อ่านและยอมรับเงื่อนไข');

  const texts = {เลขบัตรประชาชน: saved.idcard, อีเมลสำหรับรับกรมธรรม์: saved.email, เบอร์มือถือ: saved.tel};
  for (const [label, text] of Object.entries(texts)) await type(label, text);
  // The insured person and the beneficiary have similar labels. The insured person's input comes
  // first on the page.
  fireEvent.changeText(screen.getAllByLabelText('ชื่อ')[0], 'สมชาย');
  fireEvent.changeText(screen.getAllByLabelText('นามสกุล')[0], 'ใจดี');
  const choices = {วันเกิด: '05', เดือนเกิด: '09', ปีเกิด: '2530', 'อาชีพ ผู้เอาประกัน': 'ค้าขาย', ผู้รับผลประโยชน์: 'บิดา'};
  for (const [field, choice] of Object.entries(choices)) {
    await press(field);
    await press(choice);
  }
  for (const field of screen.getAllByRole('button', {name: 'คำนำหน้าชื่อ'})) {
    fireEvent.press(field);
    await press('นาย');
  }
  await type('ชื่อ ผู้รับผลประโยชน์', 'สมบูรณ์');
  for (const [label, text] of Object.entries({'เบอร์โทรศัพท์ 10 หลัก': saved.tel, ที่อยู่: '99/1-2', รหัสไปรษณีย์: '10400'}))
    await type(label, text);
  await press('ชาย');
  for (const no of screen.getAllByRole('radio', {name: 'ไม่ใช่'})) fireEvent.press(no);
  // The work type is the last missing answer, so the button must still be disabled here and become
  // usable after the next press.
  expect(isReady('ยืนยันข้อมูล')).toBe(false);
  await press('งานใหม่');

  await press('ยืนยันข้อมูล');
  expect([messages, shownOf('แนบเอกสารที่จำเป็น')]).toEqual([['เลขบัตรไม่ถูกต้อง'], []]);
  // The response never arrives, but the waiting list contains the sale.
  Object.assign(answers, {[SAVE]: 'NETWORK_ERROR', [DETAIL]: held});
  const save = screen.getByRole('button', {name: 'ยืนยันข้อมูล'});
  // Two presses in a row, the first without waiting. Together with the refused attempt they may
  // lead to two requests in total, not three.
  fireEvent.press(save);
  await press('ยืนยันข้อมูล');
  expect(sent(SAVE)).toHaveLength(2);
  // The number of fields is fixed so that one added or dropped by accident is noticed, which
  // `toMatchObject` alone would miss for additions.
  expect(Object.keys(sent(SAVE)[1])).toHaveLength(34);
  expect(sent(SAVE)[1]).toMatchObject({name: 'สมชาย', beanet_price: 400, amount: 372.34, comtax: '54.17', sex: 'M'});

  // Once the sale is saved, neither the plan nor the cover type can be changed. The two messages
  // differ by a space.
  await press(/^ภูผาประกันภัย/);
  await press('ประกันแพ้วัคซีน');
  expect(messages.slice(1)).toEqual(['เมื่อบันทึกไม่สามารถเปลี่ยนกรมธรรม์ได้', 'เมื่อบันทึก ไม่สามารถเปลี่ยนกรมธรรม์ได้']);
  expect(shownOf('แนบเอกสารที่จำเป็น')).toEqual(['แนบเอกสารที่จำเป็น']);

  await type('อีเมลสำหรับรับกรมธรรม์', 'new@b.co');
  for (const name of ['สำเนาบัตรประชาชน *', 'สลิปโอนเงิน *']) await app.attach(name);
  app.unmount();
  // The user's own changes are restored. All other answers come from the server.
  const again = await reopen({[DETAIL]: {...saved, name: 'สมศักดิ์'}});
  // The upload combines three sources: the name from the server, the email typed before the
  // unmount and the restored attachments. The array also requires exactly one upload.
  await again.press(ORDER);
  expect(again.sent(UPLOAD)).toMatchObject([{name: 'สมศักดิ์', email: 'new@b.co', img_covid_bill: 'photo.png'}]);
});

test.each([
  [false, ['แผนประกันที่เลือก', 'ค่าคอม', 'ค่าคอมสุทธิ']],
  [true, ['แผนประกันที่เลือก']],
])('shows the commission to sellers but not to members (isMember: %s)', async (isMember, shown) => {
  sessionStore.set({isMember});
  await reopen();
  expect(shownOf('แผนประกันที่เลือก', 'ค่าคอม', 'ค่าคอมสุทธิ')).toEqual(shown);
});

test('shows a message if no insurer offers the selected type of cover', async () => {
  const app = await open();
  expect(shownOf('ไม่พบแพ็คเกจ')).toEqual([]);
  app.unmount();
  await open({[PLANS]: [plan('A', {typecovid: 'ประกันแพ้วัคซีน'})]});
  expect(shownOf('ไม่พบแพ็คเกจ')).toEqual(['ไม่พบแพ็คเกจ']);
});

test('asks for another birth year if the customer is too old for the plan', async () => {
  const {press, messages} = await open();
  // The second press on the first plan deselects it. The other plan accepts ages 1 to 5, so a
  // customer born in 2530 (1987) has to enter a new birth year.
  for (const name of [/^ภูผาประกันภัย/, 'ข้าพเจ้าได้อ่านและยอมรับเงื่อนไข', 'ปีเกิด', '2530', /^ภูผาประกันภัย/, /^ธารารักษ์ประกันภัย/])
    await press(name);
  expect(messages).toEqual(['กรุณาระบุปีเกิดใหม่']);
});

test('does not upload an order again after the server has accepted it', async () => {
  const {attach, press, sent, messages, moves, answers} = await reopen({[UPLOAD]: refused('สลิปซ้ำ')});
  expect([shownOf('เลือกได้สูงสุด 1 รายการ', 'ยืนยันข้อมูล'), isReady(ORDER)]).toEqual([[], false]);
  await attach('สำเนาบัตรประชาชน *');
  await attach('สลิปโอนเงิน *');
  await press(ORDER);
  // A rejected upload must neither request the cover note nor leave the page, so that the user can
  // correct the order and send it again.
  expect([messages, sent(COVER), moves]).toEqual([['สลิปซ้ำ'], [], []]);

  Object.assign(answers, {[UPLOAD]: {}, [COVER]: refused('ออกเอกสารไม่ได้')});
  fireEvent.press(screen.getByRole('button', {name: ORDER}));
  await press(ORDER);
  // One rejected and one accepted upload make two, although the button was pressed twice in a row.
  // The missing cover note is reported in a dialog, so the number of messages stays at one.
  expect([sent(UPLOAD).length, messages.length, moves]).toEqual([2, 1, []]);
  expect(shownOf('สั่งซื้อกรมธรรม์แล้ว แต่ยังไม่ได้หนังสือคุ้มครอง')).toHaveLength(1);
  expect(screen.getByText(/^ออกเอกสารไม่ได้/)).toBeTruthy();
  await press('ปิด');
  expect(sent(UPLOAD)[1]).toMatchObject({
    quo_num: 'KV1',
    beanet_price: '400',
    clickbank: 'ธนาคาร',
    chanel_main: 'โอนเงิน',
    date_birthday: '1990-09-05',
    img_covid_idcard: 'photo.png',
    img_covid_bill: 'photo.png',
  });
  // The saved start, 2020-01-01, has passed and was moved forward. Comparing strings works because
  // ISO dates sort in chronological order.
  expect(sent(UPLOAD)[1].date_warranty > '2021').toBe(true);

  answers[COVER] = {};
  await press(ORDER);
  await press(ORDER);
  // The first press requests just the cover note, as the upload was already accepted. The second
  // press does nothing, because the order is complete.
  expect([sent(UPLOAD).length, sent(COVER).length, messages[1]]).toEqual([2, 2, 'ซื้อประกันสำเร็จ']);
  expect(moves).toEqual([['dispatch', 'FollowScene', {flow: 'ประกันโควิด'}]]);
});

test.each([
  ['with a cover note', {}, ['ใบเสนอราคานี้แจ้งงานแล้ว']],
  ['without a cover note', refused('ออกเอกสารไม่ได้'), [ORDER]],
])('uploads an order again after the staff have returned it (%s)', async (_, cover, shown) => {
  // The first round sends the order and the second sends it again after the sale is back at
  // `wait-key`. In between, the sale is opened as `verify`: the order button remains only if the
  // cover note is missing.
  for (const answer of [cover, {}]) {
    const app = await reopen({[COVER]: answer});
    await app.attach('สำเนาบัตรประชาชน *');
    await app.attach('สลิปโอนเงิน *');
    await app.press(ORDER);
    expect(app.sent(UPLOAD)).toHaveLength(1);
    app.unmount();
    // Compares object identity, not content. The `{}` of the second round is a different object
    // from an equally empty `cover`, so the loop ends after the second upload in both cases.
    if (answer !== cover) return;
    const ordered = await reopen({[DETAIL]: {...saved, status: 'verify'}});
    expect(shownOf('ใบเสนอราคานี้แจ้งงานแล้ว', ORDER)).toEqual(shown);
    ordered.unmount();
  }
});

test('postpones the start of cover to the next day if the user orders at 17:00 or later', async () => {
  const {attach, press, sent, messages, moves, answers} = await reopen({[COVER]: refused('ออกเอกสารไม่ได้')});
  await attach('สำเนาบัตรประชาชน *');
  await attach('สลิปโอนเงิน *');
  const orderAt = async (time: string) => {
    jest.setSystemTime(new Date(time));
    await press(ORDER);
  };
  await orderAt('2099-03-05T10:00');
  await orderAt('2099-03-05T17:00');
  const moved = 'วันที่เริ่มคุ้มครองเปลี่ยนเป็น';
  // Each change of date stops the order, so that the user sees the new start before confirming. At
  // 10:00 cover can still start on the same day, but at 17:00 it moves to the 6th. The messages
  // show 2099 as 2642.
  expect([messages, sent(UPLOAD)]).toEqual([[`${moved} 05-03-2642`, `${moved} 06-03-2642`], []]);
  await orderAt('2099-03-05T17:01');
  expect(sent(UPLOAD)).toMatchObject([{date_warranty: '2099-03-06', date_exp: '2100-03-06'}]);

  // The server has accepted the order. Only the cover note is missing.
  answers[COVER] = {};
  // By now the start on the 6th has passed, but an accepted order keeps its dates: there is no
  // message about a new date and no second upload.
  await orderAt('2099-03-08T10:00');
  expect([sent(UPLOAD).length, messages.slice(2), moves.length]).toEqual([1, ['ซื้อประกันสำเร็จ'], 1]);
});

test('keeps the saved start of cover if it is in the future', async () => {
  const {attach, press, sent} = await reopen({[DETAIL]: {...saved, date_warranty: '2099-03-07'}});
  await attach('สำเนาบัตรประชาชน *');
  await attach('สลิปโอนเงิน *');
  await press(ORDER);
  expect(sent(UPLOAD)).toMatchObject([{date_warranty: '2099-03-07'}]);
});

test('checks whether the server has received an order before it resends the order', async () => {
  const {attach, press, sent, moves, answers} = await reopen({[UPLOAD]: 'NETWORK_ERROR', [FOLLOW]: 'NETWORK_ERROR'});
  await attach('สำเนาบัตรประชาชน *');
  await attach('สลิปโอนเงิน *');
  await press(ORDER);
  await press(ORDER);
  // The second press must not upload again, because the check for the order failed too and the
  // first upload may have arrived.
  expect([sent(UPLOAD).length, sent(COVER).length]).toEqual([1, 0]);
  answers[FOLLOW] = [{quo_num: 'KV1'}];
  await press(ORDER);
  await press(ORDER);
  // Now the follow-up list contains KV1, so the order counts as received. The cover note is
  // requested once and the last press has no effect.
  expect([sent(UPLOAD).length, sent(COVER).length, moves.length]).toEqual([1, 1, 1]);
});

test('shows a message if another device has already sent the order', async () => {
  const refusal = refused('รายการนี้สั่งซื้อกรมธรรม์แล้ว');
  // In contrast to a lost response, the server's refusal shows that the order wasn't placed by
  // this request. The user is offered the way to the follow-up page, and no cover note is
  // requested.
  const {attach, press, sent, messages, moves} = await reopen({[UPLOAD]: refusal, [FOLLOW]: [{quo_num: 'KV1'}]});
  await attach('สำเนาบัตรประชาชน *');
  await attach('สลิปโอนเงิน *');
  await press(ORDER);
  expect([shownOf('รายการนี้สั่งซื้อกรมธรรม์แล้ว').length, messages, sent(COVER), moves]).toEqual([1, [], [], []]);
  await press('ติดตามงาน');
  expect(moves).toEqual([['dispatch', 'FollowScene', {flow: 'ประกันโควิด'}]]);
});

test('keeps answers and attachments when the user reopens the sale', async () => {
  const before = await reopen();
  await before.type('อีเมลสำหรับรับกรมธรรม์', 'new@b.co');
  await before.attach('สำเนาบัตรประชาชน *');
  await before.attach('สลิปโอนเงิน *');
  await before.press('งานใหม่');
  expect(isReady(ORDER)).toBe(true);
  before.unmount();
  const {press, sent} = await reopen();
  await press(ORDER);
  expect(sent(UPLOAD)).toMatchObject([{email: 'new@b.co', img_covid_bill: 'photo.png'}]);
});

test('accepts a Thai QR payment when the server reports it', async () => {
  const {attach, press, emit, sent, messages} = await reopen();
  await press('สแกนจ่าย');
  expect(sent('/gen_number_format')).toEqual([{quo_num: 'KV10100', amount: 400, tel: '0812345678'}]);
  await attach('สำเนาบัตรประชาชน *');
  await emit('ThaiQRnotification', {quo_num: 'KV2'});
  // A notification for another quotation must not mark this sale as paid.
  expect([messages, isReady(ORDER)]).toEqual([[], false]);
  // The customer pays after the user has selected another payment method.
  await press('แนบสลิป');
  await emit('ThaiQRnotification', {quo_num: 'KV1'});
  expect([messages, isReady(ORDER)]).toEqual([['ชำระเงินเรียบร้อยแล้ว'], true]);
  await press(ORDER);
  // The payment counts as a QR payment although the slip method was selected when it arrived, and
  // the order is ready without a slip.
  expect(sent(UPLOAD)).toMatchObject([{clickbank: 'qrcode', chanel_main: 'QRCode', img_covid_bill: ''}]);
});

test.each([
  ['while the sale is open', false],
  ['while the sale is closed', true],
])('treats a transferred policy as new business if a payment arrives %s', async (_, isClosed) => {
  let app = await reopen();
  await app.press('สแกนจ่าย');
  await app.press('งานโอนกรมเดิม(rarezัe)');
  for (const name of ['สำเนาบัตรประชาชน *', 'แนบใบรับเบี้ยคืน *']) await app.attach(name);
  if (isClosed) {
    app.unmount();
    app = await reopen({[DETAIL]: {...saved, status: 'tran-succ'}});
  } else await app.emit('ThaiQRnotification', {quo_num: 'KV1'});
  // The net commission is hidden for a transferred policy. Its return shows that the sale now
  // counts as new business.
  expect(shownOf('ค่าคอมสุทธิ', 'ขอบคุณที่ใช้บริการ')).toEqual(['ค่าคอมสุทธิ', 'ขอบคุณที่ใช้บริการ']);
  await app.press(ORDER);
  const sale = {typeworkcovid: 'งานใหม่', comtax: '54.17', chanel_main: 'QRCode', img_covid_bill: ''};
  expect(app.sent(UPLOAD)).toMatchObject([sale]);
});

test.each([
  ['wait-key', ['ยังไม่ได้รับการชำระเงินผ่าน QR Code'], false],
  ['tran-succ', [], true],
  ['verify', [], undefined],
])(
  'checks whether the payment has arrived when the user taps the disabled order button (status: %s)',
  async (status, told, ready) => {
    const app = await reopen();
    await app.press('สแกนจ่าย');
    await app.attach('สำเนาบัตรประชาชน *');
    app.answers[DETAIL] = {...saved, status};
    // The press goes to the area that takes taps while a button is disabled. It is found by
    // component type, and the last one on the page belongs to the order button.
    await act(async () => screen.UNSAFE_getAllByType(DisabledButtonArea).at(-1)?.props.onPress());
    await app.settle();
    expect(app.messages).toEqual(told);
    // `undefined` stands for a sale that has already been submitted. The order button is gone
    // then, and `isReady` would throw.
    if (ready === undefined) expect(shownOf('ใบเสนอราคานี้แจ้งงานแล้ว', ORDER)).toEqual(['ใบเสนอราคานี้แจ้งงานแล้ว']);
    else expect(isReady(ORDER)).toBe(ready);
  },
);

test('detects a payment that was made while the app was in the background', async () => {
  // The spy has to be in place before the screen opens, so that it records the listeners that are
  // called below with the new app states.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const {answers, settle, unmount} = await reopen();
  expect(shownOf('ขอบคุณที่ใช้บริการ')).toEqual([]);
  // The user has signed in again in another browser window. The socket reconnects with the new access token.
  act(() => sessionStore.set({access_token: 'T2'}));
  expect(mockSocket.io.opts).toEqual({extraHeaders: {Authorization: 'T2'}});
  expect(mockSocket.connect).toHaveBeenCalledTimes(1);
  answers[DETAIL] = {...saved, status: 'tran-succ'};
  for (const state of ['background', 'active'] as const)
    for (const [, listener] of listen.mock.calls) act(() => listener(state));
  await settle();
  expect(shownOf('ขอบคุณที่ใช้บริการ', 'กรุณาระบุประเภทงาน')).toEqual(['ขอบคุณที่ใช้บริการ']);
  // Forgets the earlier calls, so that the last check can be met only by the unmount.
  mockSocket.disconnect.mockClear();
  unmount();
  expect(mockSocket.disconnect).toHaveBeenCalled();
});

test.each([
  ['plans', undefined, PLANS],
  ['saved sale', {quo_num: 'KV1'}, DETAIL],
])('lets the user reload the %s after a failure', async (_, item, path) => {
  // The same path fails on opening and works on retry. Without an item this is the plan list, with
  // one it is the saved sale, and both end with the plan on screen.
  const {answers, press} = await open({[path]: refused('ปิดปรับปรุงระบบ')}, item);
  expect(shownOf('ปิดปรับปรุงระบบ')).toEqual(['ปิดปรับปรุงระบบ']);
  answers[path] = item ? saved : [plan('ภูผาประกันภัย')];
  await press('ลองอีกครั้ง');
  expect(shownOf('ภูผาประกันภัย')).toEqual(['ภูผาประกันภัย']);
});
