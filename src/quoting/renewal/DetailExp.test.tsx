/*
 * Tests the screen that turns an expiring policy into a new quotation. Each test opens it with a
 * renewal record and canned server answers, changes the offer, instalments, discount or class of
 * cover, and then checks the body of the request that the quotation button sends. `open` merges
 * changes into the `car` record, and `quoteAndGetBody` presses the button and returns that body.
 * The session is reset before each test, because an entered discount outlives the screen.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import DetailExp from './DetailExp';

// Replaces the file card with plain text, so a test can find the file names. `Text` is required
// inside the factory because Jest doesn't let a hoisted factory use the imports of the module.
jest.mock('@/components/cards/CardInsurerFiles', () => {
  const {Text} = jest.requireActual('react-native');
  return {CardInsurerFiles: ({files}: {files: string[]}) => <Text>ไฟล์ {files.join(' ')}</Text>};
});

const QUOTE = '/quotation/generate_pdf_key';
const BUTTON = 'ออกใบเสนอราคา';
/**
 * The instalment conditions that the server offers by default. In the tests below, pressing
 * 'หารค่างวดเท่ากันทุกงวด' selects `000002`.
 */
const conditions = ['257502', '000002'].map((value) => ({label: `แบบ ${value}`, value}));
/**
 * The offer of the current insurer. It appears both at the top level of the renewal and as its
 * `data`.
 */
const own = {company: 'ก ประกันภัย', amount_inc_prb: '10,743.00'};
/**
 * Several fields need conversion before they can be sent: `name` repeats the last name,
 * `number_car` includes the province, and `deduct` is a hyphen instead of an amount.
 */
const car = {
  ...own,
  quo_num: 'KV1',
  quo_num_old: 'KV1',
  type_insure: 'ประกันรถ',
  name: 'มานี มีนา',
  lastname: 'มีนา',
  number_car: 'กก999-น่าน',
  amount_prb: '645.21',
  deduct: '-',
  brandplan: 'SIAMA',
  yearplan: '2024',
  no_car: '110',
  type: '2+',
  repair_type: 'ซ่อมอู่',
  assured_insurance_capital1: 400_000,
  respon1: '500000',
  prb: 'no',
  data: own,
  oldDetail: 1,
  type_pay_campaign: 6,
  status: 'wait',
};

/**
 * Both merges are shallow. A test that changes one field of `data` must therefore spread `own`
 * into it, and an answer for an endpoint replaces the default one as a whole.
 */
const open = (item: OpenRecord = {}, answers: OpenRecord = {}) =>
  openScreen(DetailExp, {
    params: {item: {...car, ...item}},
    answers: {
      [QUOTE]: {url: 'UERG', url_img: 'q.png', filename: 'q.pdf'},
      '/default/get_type_installment': {
        data_type_installment: {ref: 'condition_install', type: 'RADIO', data: conditions},
      },
      ...answers,
    },
  });
type App = Awaited<ReturnType<typeof open>>;
/**
 * Relies on the quotation being the last request after the press. With a disabled button this
 * would return the body of an earlier request, so tests of that state check the button instead.
 */
const quoteAndGetBody = async (app: App) => {
  await app.press(BUTTON);
  return app.requests.at(-1)!.body;
};
/**
 * Returns an empty array if nothing is ticked, so tests can also assert that no offer is selected.
 */
const checked = () => screen.queryAllByRole('checkbox', {checked: true}).map((box) => box.props.accessibilityLabel);

beforeEach(() => {
  // Signing in as another user clears what the previous test has stored.
  sessionStore.set({cuscode: 'other'});
  // Sets every session field that a test in this file changes, so that a member or client from one
  // test doesn't carry over to the next.
  sessionStore.set({cuscode: 'KV10001', isMember: false, type_user: ''});
});

test('issues a quotation that renews the motor policy', async () => {
  const app = await open({bill_exp: 'notice.pdf'});
  expect(screen.getByText('ไฟล์ notice.pdf')).toBeTruthy();
  const body = await quoteAndGetBody(app);
  // The compulsory cover is included at first, although the record says `prb: 'no'`: 10,743.00 +
  // 645.21 = 11,388.21. `amount_inc` stays at the price without it. The last name is cut from
  // `name`, the plate is split at its hyphen, and the deductible `-` becomes `null`.
  expect(body).toMatchObject({
    name: 'มานี',
    lastname: 'มีนา',
    number_car: 'กก999',
    carprovince: 'น่าน',
    cuscode: 'KV10001',
    brand: 'SIAMA',
    year: '2024',
    type: '2+',
    repair_car: 'ซ่อมอู่',
    respon1: '500000',
    deductible: null,
    assured_flood: 400_000,
    prb: 'yes',
    amount_prb: '645.21',
    amount_inc_prb: '11,388.21',
    amount_inc: '10,743.00',
    amount_before_vat: '10,000',
    show_ins: 'no',
    type_pay: 0,
    condition_install: '',
    flow: 'KEY',
    quo_num_old: 'KV1',
    confirm_kpi: false,
  });
  // `toMatchObject` ignores extra fields, so the fields that must not be copied from the old
  // record are checked separately.
  expect([body.quo_num, body.status, body.data]).toEqual([undefined, undefined, undefined]);
  // The next screen gets the request body joined with the answer, whose `url` and `url_img` become
  // `quo_url` and `quo_img`.
  const item = {...body, quo_url: 'UERG', quo_img: 'q.png', filename: 'q.pdf'};
  expect(app.moves).toEqual([['route', 'Quotation', {header: '', item, files: ['UERG']}]]);

  await app.press('ซื้อประกันอย่างเดียว');
  // Without the compulsory cover its price is sent as `0`, and the total falls back to 10,743.00.
  expect(await quoteAndGetBody(app)).toMatchObject({prb: 'no', amount_prb: '0', amount_inc_prb: '10,743.00'});
});

// A last name is removed only where that leaves a name. A company name keeps its spaces, a full
// name without a separate last name stays whole, and a name equal to the last name isn't emptied.
test.each([
  [{name: 'บริษัท รุ่งเรือง จำกัด', lastname: ''}, 'บริษัท รุ่งเรือง จำกัด'],
  [{name: 'มานี มีนา', lastname: undefined}, 'มานี มีนา'],
  [{name: 'มานี', lastname: 'มานี'}, 'มานี'],
  [{name: null}, ''],
])('for the policyholder %j, sends the name "%s"', async (holder, name) => {
  expect((await quoteAndGetBody(await open(holder))).name).toBe(name);
});

test('requests a quotation for the selected alternative offer', async () => {
  const app = await open({
    kpi_status: 'yes',
    data_kpi: {company: 'ข ประกันภัย', amount_inc_prb: '9,000', deduct: '2,000'},
    current_transfer_company: own.company,
    transfer_company: {
      thaisri: {company: 'ไทยศรีประกันภัย', amount_inc_prb: '11,000', repair_type: 'ซ่อมห้าง'},
      muangthai: {company: 'เมืองไทยประกันภัย', amount_inc_prb: '12,000'},
    },
  });
  // In this setup the instalment choice is missing while the renewal's own offer is active. It can
  // be opened further down, once another insurer is selected.
  expect(screen.queryByText('เลือกแสดงงวดผ่อน')).toBeNull();
  await app.press(/กรุงไทยพาณิชย์/);
  expect(await quoteAndGetBody(app)).toMatchObject({company: 'ข ประกันภัย', deductible: '2,000', confirm_kpi: true});
  await app.press('เมืองไทยประกันภัย');
  // Selecting an offer replaces the previous one, so a single box is ticked.
  expect(checked()).toEqual(['เมืองไทยประกันภัย']);
  await app.press('ไทยศรีประกันภัย');
  expect([checked(), shownOf('เมืองไทยประกันภัย')]).toEqual([['ไทยศรีประกันภัย'], []]);
  const {company, amount_inc, deductible, confirm_kpi} = await quoteAndGetBody(app);
  // This offer has no `deduct`, so the 2,000 of the offer selected earlier must not remain.
  // `confirm_kpi` is true only for the offer from `data_kpi`.
  expect([company, amount_inc, deductible, confirm_kpi]).toEqual(['ไทยศรีประกันภัย', '11,000', null, false]);

  // Deselecting the offer also hides its instalments, even if their conditions are still being requested.
  await app.press('แสดง');
  await app.press('หารค่างวดเท่ากันทุกงวด');
  // Pressing the selected offer again deselects it, and the request returns to the insurer and
  // price of the renewal itself.
  await app.press('ไทยศรีประกันภัย');
  const hidden = {...own, show_ins: 'no', type_pay: 0, condition_install: '', amount_inc_prb: '11,388.21'};
  expect(await quoteAndGetBody(app)).toMatchObject(hidden);
  await app.press('ไทยศรีประกันภัย');
  const {'/default/get_type_installment': conditionsOf} = app.answers;
  // Delays the answer by five seconds, which leaves time to deselect the offer while the request
  // is pending.
  app.answers['/default/get_type_installment'] = () =>
    new Promise((resolve) => setTimeout(() => resolve(conditionsOf), 5000));
  await app.press('แสดง');
  // Proves that the conditions are still loading at the moment the offer is deselected.
  expect(shownOf('กรุณารอสักครู่')).toHaveLength(1);
  await app.press('ไทยศรีประกันภัย');
  // Waits past the five seconds, so the late answer has arrived before the check that it didn't
  // bring the instalments back.
  await app.settle(6000);
  expect(await quoteAndGetBody(app)).toMatchObject(hidden);
});

test('refuses a discount that exceeds the premium', async () => {
  const app = await open({kpi_status: 'yes', data_kpi: {company: 'ข ประกันภัย', amount_inc_prb: '9,000'}});
  // A missing `disabled` state counts as enabled. `getByRole` throws if the button is gone, so a
  // hidden button can't pass as a disabled one.
  const isOffered = () => !screen.getByRole('button', {name: BUTTON}).props.accessibilityState?.disabled;
  await app.type('ส่วนลดเพิ่มเติม', '10,744');
  expect(isOffered()).toBe(false);
  await app.type('ส่วนลดเพิ่มเติม', '10,000');
  expect(isOffered()).toBe(true);
  // The discount of 10,000 was valid for the premium of 10,743.00 but exceeds the 9,000 of this
  // offer. The limit must be checked again when the offer changes, not only while typing.
  await app.press(/กรุงไทยพาณิชย์/);
  expect(isOffered()).toBe(false);
});

// Zero is a real price and adds nothing, while `null` and an empty string mean that no price is
// given. In those cases the sum is 9,000 + 645.21 = 9,645.21.
test.each([
  ["the offer's price", {amount_prb: '967.28'}, '9,967.28'],
  ['nothing', {amount_prb: 0}, '9,000'],
  ["the renewal's price if the offer has none", {amount_prb: null}, '9,645.21'],
  ["the renewal's price if the offer's price is empty", {amount_prb: ''}, '9,645.21'],
])('for the compulsory cover of an alternative offer, charges %s', async (_, offer, sum) => {
  const data_kpi = {company: 'ข ประกันภัย', amount_inc_prb: '9,000', ...offer};
  // The two prices of the renewal differ on purpose: the expected sums show that the fallback is
  // the 645.21 in `data`, not the 600 at the top level.
  const app = await open({kpi_status: 'yes', data_kpi, amount_prb: '600', data: {...own, amount_prb: '645.21'}});
  await app.press(/กรุงไทยพาณิชย์/);
  expect((await quoteAndGetBody(app)).amount_inc_prb).toBe(sum);
});

test('limits the number of instalments to the maximum of the campaign', async () => {
  const app = await open();
  await app.press('แสดง');
  // Once the instalments are shown, a quotation needs a payment condition, so the button waits for
  // one.
  expect(screen.getByRole('button', {name: BUTTON})).toBeDisabled();
  await app.press('หารค่างวดเท่ากันทุกงวด');
  await app.press('รูปแบบการจ่าย / งวด');
  // The campaign of `car` allows 6 instalments. Choosing 10 shows the limit and sets the number to
  // 6 rather than keeping the old one.
  await app.press('10 งวด');
  expect(app.messages).toEqual(['ผ่อนได้สูงสุด 6 งวด']);
  expect(await quoteAndGetBody(app)).toMatchObject({type_pay: 6, condition_install: '000002'});
  await app.press('งวดแรก25%');
  await app.press('รูปแบบการจ่าย / งวด');
  await app.press('4 งวด');
  // The condition was chosen for 6 instalments. It doesn't carry over to 4, so the button is
  // disabled again.
  expect(screen.getByRole('button', {name: BUTTON})).toBeDisabled();
});

// The last column is the code sent after choosing `000002`: agents send `000004` instead, and
// members send it unchanged.
test.each([
  ['agents', {}, '000004'],
  // Members get the conditions as the server sent them.
  ['members', {isMember: true}, '000002'],
])('with `status_vip`, offers %s the same instalment conditions as the payment screen', async (_, user, equal) => {
  sessionStore.set(user);
  const data = ['250002', '208002', '000002'].map((value) => ({label: `แบบ ${value}`, value}));
  const data_type_installment = {ref: 'condition_install', type: 'RADIO', data};
  const app = await open({}, {'/default/get_type_installment': {data_type_installment, detail: 'A', status_vip: true}});
  await app.press('แสดง');
  await app.pick('รูปแบบการจ่าย / งวด', '6 งวด');
  await app.press(/^แบบ 000002/);
  expect(await quoteAndGetBody(app)).toMatchObject({type_pay: 6, condition_install: equal});
});

// `offer` overrides the alternative offer and `rules` the answer with the conditions, which holds
// the car's limit. The lower of the two limits applies, so 10 and 4 give 4. A limit of `null` or
// `'0'` in the offer is replaced by the renewal's 6.
test.each([
  ["the offer's limit", {type_pay_campaign: 10}, {type_pay_campaign: null}, 10],
  ["the offer's limit, even if the car allows more", {type_pay_campaign: 3}, {type_pay_campaign: 6}, 3],
  ["the renewal's limit if the offer has none", {type_pay_campaign: null}, {}, 6],
  ["the renewal's limit if the offer's limit is 0", {type_pay_campaign: '0'}, {}, 6],
  ["the car's limit if it is lower", {type_pay_campaign: 10}, {type_pay_campaign: 4}, 4],
])('limits the instalments of an alternative offer to %s', async (_, offer, rules, most) => {
  const data_type_installment = {ref: 'condition_install', type: 'RADIO', data: conditions};
  const app = await open(
    {kpi_status: 'yes', data_kpi: {company: 'ข ประกันภัย', ...offer}},
    {'/default/get_type_installment': {data_type_installment, ...rules}},
  );
  await app.press('แสดง');
  await app.press(/กรุงไทยพาณิชย์/);
  await app.press('รูปแบบการจ่าย / งวด');
  // Exceeds the highest limit in the table, which is 10, so every row triggers the message.
  await app.press('11 งวด');
  expect(app.messages).toEqual([`ผ่อนได้สูงสุด ${most} งวด`]);
  expect(screen.getByText(`${most} งวด`)).toBeTruthy();
});

test('lowers the number of instalments if the new offer allows fewer', async () => {
  const app = await open({kpi_status: 'yes', data_kpi: {company: 'ข ประกันภัย', type_pay_campaign: 3}});
  await app.press('แสดง');
  await app.press('รูปแบบการจ่าย / งวด');
  await app.press('4 งวด');
  await app.press('หารค่างวดเท่ากันทุกงวด');
  // The limit also applies to a number chosen earlier: 4 becomes 3 when this offer is selected,
  // and the payment condition is kept.
  await app.press(/กรุงไทยพาณิชย์/);
  expect(app.messages).toEqual(['ผ่อนได้สูงสุด 3 งวด']);
  expect(await quoteAndGetBody(app)).toMatchObject({company: 'ข ประกันภัย', type_pay: 3, condition_install: '000002'});
});

test('restores the entered discount if the renewal offer has not changed', async () => {
  const app = await open();
  await app.type('ส่วนลดเพิ่มเติม', '250');
  app.unmount();
  // The order matters. The changed price comes first and must show an empty field; the second row
  // then shows that opening the changed offer didn't erase the stored discount.
  for (const [item, discount] of [
    [{amount_prb: '700.00'}, ''],
    // On the next day, and after a reminder to the customer, the offer is still the same.
    [{date_diff: 'เหลือ 4 วัน', sms_today: 0}, '250'],
  ] as const) {
    const {unmount} = await open(item);
    expect(screen.getByLabelText('ส่วนลดเพิ่มเติม').props.value).toBe(discount);
    unmount();
  }
});

test.each([{isMember: true}, {type_user: 'client'}])('shows no discount field to customers (%j)', async (user) => {
  sessionStore.set(user);
  await open();
  expect(screen.getByRole('button', {name: BUTTON})).toBeEnabled();
  // The field gives `null` if it is missing, and the spread adds an entry for each text that is
  // shown. A single `null` therefore means that both are absent.
  expect([screen.queryByLabelText('ส่วนลดเพิ่มเติม'), ...shownOf('ส่วนลดลูกค้า')]).toEqual([null]);
});

test('sends the class of cover that the user has selected', async () => {
  // `slice(5)` drops the leading 'ชั้น ' from the label, so 'ชั้น 1 ซ่อมห้าง' is shown as '1
  // ซ่อมห้าง'. The full value is what gets split into `type` and `repair_type`.
  const data_type_company = ['ชั้น 1 ซ่อมห้าง', 'ชั้น 3+ ซ่อมอู่'].map((value) => ({label: value.slice(5), value}));
  const app = await open({oldDetail: '0', type: '', repair_type: '', data_type_company});
  await app.press('ประเภทประกันภัย');
  await app.press('1 ซ่อมห้าง');
  expect(await quoteAndGetBody(app)).toMatchObject({type: '1', repair_type: 'ซ่อมห้าง', repair_car: 'ซ่อมห้าง'});
});

// An insurer with `null` or an empty object has made no offer. The heading for transfers
// disappears as well if no insurer is left.
test.each([
  [{thaisri: null, muangthai: {company: 'เมืองไทยประกันภัย'}}, ['เมืองไทยประกันภัย', /โอนย้ายไป/]],
  [{thaisri: {company: 'ไทยศรีประกันภัย'}, muangthai: {}}, ['ไทยศรีประกันภัย', /โอนย้ายไป/]],
  [null, []],
])('only lists insurers that have made an offer (%j)', async (transfer_company, texts) => {
  await open({current_transfer_company: own.company, transfer_company});
  expect(shownOf(/ไม่สามารถผ่อนได้/, 'ไทยศรีประกันภัย', 'เมืองไทยประกันภัย', /โอนย้ายไป/)).toEqual([/ไม่สามารถผ่อนได้/, ...texts]);
});

test('keeps the selected class of cover if an offer has none', async () => {
  const dealer = 'ชั้น 1 ซ่อมห้าง';
  const garage = 'ชั้น 2+ ซ่อมอู่';
  const app = await open({
    oldDetail: null,
    type: '',
    repair_type: '',
    data_type_company: [dealer, garage].map((label) => ({label, value: label})),
    kpi_status: 'yes',
    data_kpi: {company: 'ข ประกันภัย'},
    current_transfer_company: own.company,
    transfer_company: {
      thaisri: {company: 'ไทยศรีประกันภัย', type: '3', repair_type: 'ซ่อมอู่'},
      muangthai: {company: 'เมืองไทยประกันภัย'},
    },
  });
  // Issues a quotation and joins the insurer and class of cover from its body, so one string shows
  // which offer and which class were sent.
  const outcome = async () => {
    const {company, type, repair_type} = await quoteAndGetBody(app);
    return [company, type, repair_type].join(' ');
  };
  await app.pick('ประเภทประกันภัย', garage);
  await app.press(/กรุงไทยพาณิชย์/);
  // This offer has no class of its own, so the selected '2+ ซ่อมอู่' is sent with it.
  expect(await outcome()).toBe('ข ประกันภัย 2+ ซ่อมอู่');
  await app.press('เมืองไทยประกันภัย');
  expect(await outcome()).toBe('เมืองไทยประกันภัย 2+ ซ่อมอู่');
  await app.pick('ประเภทประกันภัย', dealer);
  // Selecting another class deselects the offer, so the request goes back to the renewal's own
  // insurer.
  expect([await outcome(), checked()]).toEqual([`${own.company} 1 ซ่อมห้าง`, []]);
  await app.press('ไทยศรีประกันภัย');
  // An offer with its own class overrides the selection, here '1 ซ่อมห้าง'.
  expect(await outcome()).toBe('ไทยศรีประกันภัย 3 ซ่อมอู่');
});

test.each([
  [{success: false, message: 'ราคาหมดอายุแล้ว', result: null}, 'ราคาหมดอายุแล้ว'],
  ['NETWORK_ERROR', 'เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'],
])('stays on the screen and shows a message if the response is %j', async (answer, message) => {
  const app = await open({}, {[QUOTE]: answer});
  await app.press(BUTTON);
  expect([app.messages, app.moves]).toEqual([[message], []]);
  // The button must be usable again after a failure, so that the user can retry.
  expect(screen.getByRole('button', {name: BUTTON})).toBeEnabled();
});

// A missing `type_insure` counts as motor insurance, and group health insurance goes to the health
// endpoint, not the group one. The price must be a positive amount: a phone number or `0.00` hides
// the button, while '12,500 บาท' is accepted despite the unit.
test.each<[OpenRecord, string | undefined]>([
  [{type_insure: undefined}, QUOTE],
  [{type_insure: null, oldDetail: null, data_type_company: null}, QUOTE],
  [{type_insure: 'ประกันบ้าน'}, '/quotation/generate_pdf_home_key'],
  [{type_insure: 'ประกันกลุ่ม'}, '/quotation/generate_pdf_group_key'],
  [{type_insure: 'ประกันอัคคีภัยSME'}, '/quotation/generate_pdf_home_key'],
  [{type_insure: 'ประกันสุขภาพกลุ่ม'}, '/quotation/generate_pdf_health_key'],
  [{type_insure: 'ประกันโควิด'}, undefined],
  [{status: 'reject'}, undefined],
  [{data: {...own, amount_inc_prb: 'ติดต่อเจ้าหน้าที่'}}, undefined],
  [{data: {...own, amount_inc_prb: 'ติดต่อ 02-123-4567'}}, undefined],
  [{data: {...own, amount_inc_prb: '02-123-4567'}}, undefined],
  [{data: {...own, amount_inc_prb: '0.00'}}, undefined],
  [{data: {...own, amount_inc_prb: '12,500 บาท'}}, QUOTE],
])('shows the quotation button only if the app can issue a quotation for the renewal (%j)', async (item, path) => {
  const app = await open(item, {[path ?? '']: {url: 'UERG'}});
  expect(screen.queryByText(BUTTON) !== null).toBe(!!path);
  // Without a quotation, the user is told to contact the staff, unless the renewal was rejected.
  expect(screen.queryByText(/^กรุณาติดต่อเจ้าหน้าที่/) !== null).toBe(!path && !item.status);
  if (!path) return;
  await app.press(BUTTON);
  expect([app.requests.at(-1)?.path, app.moves.length]).toEqual([path, 1]);
});

test('issues a quotation for a non-motor renewal', async () => {
  const home = {type_insure: 'ประกันบ้าน', tunprakan: '1,000,000', birthDate: '1990-05-07', material_type: 'ตึก'};
  // Here `type` is the type of building. It must be sent unchanged, even though the record also
  // lists classes of cover.
  const building = {type: 'บ้านเดี่ยว 2 ชั้น', oldDetail: null, data_type_company: [{label: '1', value: 'ชั้น 1'}]};
  const app = await open({...home, ...building}, {'/quotation/generate_pdf_home_key': {url: 'UERG'}});
  await app.type('ส่วนลดเพิ่มเติม', '250');
  // The stray letter must not reach the request, which still carries `250`.
  await app.type('ส่วนลดเพิ่มเติม', '250x');
  // The birth date is split and its year converted to the Buddhist era: 1990 + 543 = 2533. The
  // insured sum comes from `tunprakan` and takes the place of the 400,000 in `car`. The discount
  // is sent in its own field, and `amount_inc` stays at the full price.
  expect(await quoteAndGetBody(app)).toMatchObject({
    name: 'มานี',
    birth_day: '07',
    birth_month: '05',
    birth_year: '2533',
    material_type: 'ตึก',
    type: 'บ้านเดี่ยว 2 ชั้น',
    discount: '250',
    flow: 'HOME',
    jobType: 'KEY',
    quo_num_old: 'KV1',
    assured_insurance_capital1: '1,000,000',
    amount_inc: '10,743.00',
    amount: '10,000',
    company: own.company,
    cuscode: 'KV10001',
  });
});
