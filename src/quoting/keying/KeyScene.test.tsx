/*
 * Fills in the manual quotation form as a user would and checks the requests it sends, the options
 * it offers and the screen it opens next. `open` renders the screen with a faked response for each
 * path, and a test can replace an entry of `app.answers` midway to change what the next request
 * returns. `fill` enters the customer, car and policy details that both quotation tests share, and
 * `body` is the request expected from them. The other tests set only the fields they need. Picks
 * have to follow the order of the form, since the options of one car field are loaded after the
 * previous one is chosen.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {onPickerPicture} from '@/core/device/pictures';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import KeyScene from './KeyScene';

// Replaces the image picker for the whole file, since there is no camera or gallery in a test.
// `read` below supplies the behaviour.
jest.mock('@/core/device/pictures');

/**
 * These paths serve both as keys of the faked responses and as prefixes for finding sent requests,
 * so none of them may be the beginning of another.
 */
const LISTS = '/default/key_scene';
const YEARS = '/car/get_year_key';
const SERIES = '/car/get_series_by_id_year_key';
const SUB_SERIES = '/car/get_subseries_by_id_subseries';
const CONDITIONS = '/default/get_type_installment';
const OCR = '/ocr/idcard-ocr';
const QUOTE = '/quotation/generate_pdf_key';
const QUOTE_PRB = '/quotation/generate_pdf_prb';

const options = (...labels: string[]) => labels.map((label) => ({label, value: label}));
/**
 * Some entries depend on each other. "Caspio" also appears in `special_car`, in capitals, which
 * makes it a brand whose series is typed instead of picked. The prices of compulsory cover are
 * tied to vehicle codes: 110 leads to 645.21. The `type` of a title decides whether it is offered
 * to a person or to a company.
 */
const lists = {
  brands: [
    {brand: 'SIAMA', no: 1},
    {brand: 'Caspio', no: 7},
  ],
  special_car: [{brand: 'CASPIO'}],
  company: [{company_name: 'ภูผาประกันภัย', prb_auto: 1}],
  priceprbs: [
    {label: '645.21', value: '645.21', idcar: '110'},
    {label: '1926.00', value: '1926.00', idcar: '730'},
  ],
  idcar: [
    {label: 'รถเก๋ง', value: '110'},
    {label: 'แท็กซี่', value: '730'},
    {label: 'รถตู้', value: '210'},
    {label: 'จักรยานยนต์', value: '620'},
  ],
  address: [{province: 'น่าน'}],
  type: options('ชั้น 2+ ซ่อมอู่', 'พรบอย่างเดียว'),
  typeWork: options('งานใหม่'),
  channel_buy: options('LINE'),
  choose_prb: [
    {label: 'ซื้อประกัน อย่างเดียว', value: 'no'},
    {label: 'ซื้อพรบ อย่างเดียว', value: 'yeson'},
    {label: 'ซื้อประกัน + พรบ', value: 'yes'},
  ],
  respon1s: options('300,000'),
  history: null,
  allCuscode: options('KV1'),
  data_title: [
    {label: 'นางสาว', value: 'นางสาว', type: 'บุคคลทั่วไป'},
    {label: 'บริษัท', value: 'บริษัท', type: 'นิติบุคคล'},
  ],
};
/** A new record for each call, because the app modifies its options when the number of instalments changes. */
const conditions = () => ({
  data_type_installment: {
    ref: 'condition_install',
    type: 'RADIO',
    label: 'เงื่อนไข',
    data: [
      {label: 'แท็กซี่', value: '250002'},
      {label: 'ซ่อน', value: '208002', hidden: true},
      {label: 'หารเท่ากัน', value: '000002'},
    ],
  },
  type_pay_campaign: 6,
});

/**
 * Gives each test its own access token ("user 1", "user 2" and so on), so that the tests don't
 * share one signed-in user. The code KV1 returns in the expected requests, both as `cuscode` and
 * within `ocr-KV1`.
 */
let visits = 0;
beforeEach(() => sessionStore.set({access_token: `user ${++visits}`, cuscode: 'KV1', isKVX: false}));

/**
 * Answers and parameters given by a test are spread last, so they replace the defaults with the
 * same key.
 */
const open = async (answers = {}, params = {}) => {
  const app = await openScreen(KeyScene, {
    params: {flow: 'KEY', header: 'ประกันรถ', type_ins: 'ประกันรถ', ...params},
    answers: {
      [LISTS]: lists,
      [YEARS]: ['2024', '2023'].map((year) => ({year, id_year: year})),
      [SERIES]: [{series: 'ARUNA', id_series: 's1'}],
      [SUB_SERIES]: [{sub_series: '1.5 S', id_sub_series: 'b1'}],
      [CONDITIONS]: conditions,
      ...answers,
    },
  });
  // Picks one after the other in the order in which the keys are written. For the car this
  // matters: picking the series before the year only produces a warning.
  const pickAll = async (picks: Record<string, string>) => {
    for (const [label, option] of Object.entries(picks)) await app.pick(label, option);
  };
  // Compares the beginning of the path, so a request with a query string is found as well.
  const sent = (path: string) => app.requests.filter((request) => request.path.startsWith(path)).map(({body}) => body);
  return {...app, pickAll, sent};
};
type App = Awaited<ReturnType<typeof open>>;

/**
 * The keys are the labels of the fields, listed in the order in which each one unlocks the next.
 */
const car = {ยี่ห้อรถยนต์: 'SIAMA', ปีที่ผลิต: '2024', รุ่นรถยนต์: 'ARUNA', รายละเอียดรุ่นรถ: '1.5 S'};
const policy = {จังหวัดป้ายทะเบียน: 'น่าน', รหัสรถ: 'รถเก๋ง', บริษัทประกัน: 'ภูผาประกันภัย', ประเภทงาน: 'งานใหม่'};
const typeAll = async (app: App, texts: Record<string, string>) => {
  for (const [label, text] of Object.entries(texts)) await app.type(label, text);
};
/**
 * Enters the phone number and the number plate with hyphens on purpose: "081-234-5678" must be
 * sent as 0812345678, and "กก-999" as กก999. The type of insurance and the premium are left to the
 * tests, which need different ones.
 */
const fill = async (app: App) => {
  await app.pickAll({คำนำหน้าชื่อ: 'นางสาว', ...car, ...policy});
  await typeAll(app, {
    ชื่อ: 'มานี',
    นามสกุล: 'มีนา',
    'เบอร์โทรศัพท์ 10 หลัก': '081-234-5678',
    'เลขบัตรประชาชน 13 หลัก': '1100200300405',
    เลขทะเบียนรถ: 'กก-999',
  });
};
/**
 * A button without an accessibility state counts as enabled. A missing button throws, so a wrong
 * name can't pass as "not disabled".
 */
const isClosed = (name: string) => screen.getByRole('button', {name}).props.accessibilityState?.disabled === true;
/**
 * Works for text boxes only. A field that is currently a picker is a button and has no `value`.
 */
const text = (label: string) => screen.getByLabelText(label).props.value;

/**
 * The screen renames two of these on the way to the next screen: `url` becomes `quo_url`, and
 * `url_img` becomes `quo_img`.
 */
const issuedQuotation = {url: 'UERG', url_img: 'https://a.png', filename: 'a.pdf'};
const person = {title: 'นางสาว', name: 'มานี', lastname: 'มีนา', tel: '0812345678', id_card: '1100200300405'};
/**
 * Yields `respon1` to `respon7`, each '0', the value sent for a cover that hasn't been chosen.
 */
const covers = Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((number) => [`respon${number}`, '0']));
/**
 * The request expected after `fill`, voluntary plus compulsory cover and a premium of 10743. The
 * label "ชั้น 2+ ซ่อมอู่" is split into `type` and `repair_car`, and the total is 10,743 + 645.21
 * = 11,388.21. `respon1` has to come after `...covers`, or the spread would set it back to '0'.
 */
const body = {
  ...person,
  brand: 'SIAMA',
  year: '2024',
  series: 'ARUNA',
  sub_series: '1.5 S',
  number_car: 'กก999',
  carprovince: 'น่าน',
  no_car: '110',
  camera: 'no',
  detail_car: 'ไม่มี',
  type_work: 'งานใหม่',
  company: 'ภูผาประกันภัย',
  company_prb: 'ภูผาประกันภัย',
  prb: 'yes',
  type: '2+',
  repair_car: 'ซ่อมอู่',
  amount_inc: '10743',
  amount_before_vat: '10,000',
  amount_prb: '645.21',
  amount_inc_prb: '11,388.21',
  assured_insurance_capital1: 0,
  assured_catch_fire: 0,
  assured_flood: 0,
  deductible: '0',
  ...covers,
  respon1: '300,000',
  id_motor_1: '',
  id_motor_2: '',
  type_pay: 0,
  show_ins: 'no',
  condition_install: '',
  discount: '',
  chanel_buy: '',
  cuscode: 'KV1',
  discount_kuv: 0,
  show_price: '0',
  status_work_transfer: '',
};

test('issues only one quotation after a double press', async () => {
  const app = await open({[QUOTE]: {success: false, message: 'สร้างใบเสนอราคาไม่ได้'}});
  await fill(app);
  await app.pickAll({
    ประเภทประกันภัย: 'ชั้น 2+ ซ่อมอู่',
    'เลือก พรบ.': 'ซื้อประกัน + พรบ',
    'ความเสียหายต่อชีวิต ร่างกาย หรืออนามัย (คน)': '300,000',
  });
  // Everything but the premium has been answered here, so the missing premium is what keeps the
  // button disabled.
  expect(isClosed('ยืนยัน')).toBe(true);
  // The sum insured is given in words to show that the field drops anything but digits. It stays
  // empty, the button is enabled nonetheless, and the request carries 0.
  await typeAll(app, {ราคาเบี้ยเต็ม: '10743', ทุนประกัน: 'สี่แสน'});
  expect(text('ทุนประกัน')).toBe('');
  expect(isClosed('ยืนยัน')).toBe(false);

  await app.press('ยืนยัน');
  // After a refusal the user stays on the form with the answers intact, which is why the next
  // attempt sends an identical body.
  expect([app.messages, app.moves]).toEqual([['สร้างใบเสนอราคาไม่ได้'], []]);
  app.answers[QUOTE] = issuedQuotation;
  // Fires both presses without waiting in between, so that the second one arrives while the first
  // request is still running.
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  await app.settle();
  // Two bodies in total: one from the refused attempt and one from the double press. A third would
  // mean that the second press got through.
  expect(app.sent(QUOTE)).toEqual([body, body]);
  const item = {...body, quo_url: 'UERG', quo_img: 'https://a.png', filename: 'a.pdf', flow: 'KEY'};
  expect(app.moves).toEqual([['route', 'Quotation', {header: 'งานคีย์มือ', item}]]);
});

test('requests a quotation for compulsory cover alone', async () => {
  const app = await open({[QUOTE_PRB]: issuedQuotation});
  await fill(app);
  // Enters a premium and opens the instalments first, so that the test can show both being
  // withdrawn when the user switches to compulsory cover alone.
  await app.type('ราคาเบี้ยเต็ม', '10743');
  await app.press('แสดง');
  expect(screen.getByText('รูปแบบการจ่าย / งวด')).toBeTruthy();
  await app.pick('ประเภทประกันภัย', 'พรบอย่างเดียว');
  expect(screen.queryByText('ใบเสนอราคา')).toBeNull();
  // The premium entered above must be reset and locked, or it would end up in the total.
  expect(screen.getByLabelText('ราคาเบี้ยเต็ม').props).toMatchObject({editable: false, value: '0'});
  await app.press('ยืนยัน');

  // Starts from the ordinary body and overrides what differs. `...covers` is spread again to set
  // `respon1` back to '0'. With a premium of 0 the total is just the 645.21 of the compulsory
  // cover. The three `assured_` amounts are strings here but numbers in the ordinary request, and
  // `toEqual` tells them apart.
  const request = {
    ...body,
    ...covers,
    company_prb: '',
    prb: 'yeson',
    type: 'พรบ',
    repair_car: 'พรบ',
    amount_inc: '0',
    amount_before_vat: '0',
    amount_inc_prb: '645.21',
    brands: 'SIAMA',
    assured_insurance_capital1: '0',
    assured_catch_fire: '0',
    assured_flood: '0',
    no: [{company_name: 'ภูผาประกันภัย', data: {amount_prb: '645.21'}}],
  };
  expect(app.sent(QUOTE_PRB)).toEqual([request]);
  expect(app.moves[0][2]).toMatchObject({header: 'พรบ', item: {flow: 'PRB_KEY'}});
});

test('disables the price field of the compulsory cover if only voluntary cover is bought', async () => {
  const app = await open();
  const lock = async (choice: string) => {
    await app.pick('เลือก พรบ.', choice);
    return isClosed('ราคา พรบ');
  };
  // The order matters: the field is locked first, so the second value shows that it is unlocked
  // again.
  expect([await lock('ซื้อประกัน อย่างเดียว'), await lock('ซื้อประกัน + พรบ')]).toEqual([true, false]);
});

describe('selecting a car', () => {
  test('after each selection, loads the options for the next field of the car', async () => {
    const app = await open();
    await app.press('รุ่นรถยนต์');
    expect(app.messages).toEqual(['กรุณาเลือกปีที่ผลิตก่อน']);
    await app.pickAll(car);
    // One request is enough for the series, and it needs both the year and the brand.
    expect(app.sent(SERIES)).toEqual([{year: '2024', brand: 'SIAMA'}]);
    expect(app.requests.at(-1)?.path).toBe(`${SUB_SERIES}?id_series=s1&power=`);
    // Selecting the same parts again changes nothing.
    await app.pickAll({ยี่ห้อรถยนต์: 'SIAMA', ปีที่ผลิต: '2024', รุ่นรถยนต์: 'ARUNA'});
    // Looks for all four parts, including the sub-series, which a repeated pick of an earlier part
    // would have cleared if it counted as a change.
    for (const part of Object.values(car)) expect(screen.getByText(part)).toBeTruthy();
    // Typing the name of a listed series also loads its sub-series.
    await app.press('รุ่นรถยนต์');
    // The text is in lower case while the list has "ARUNA". It must still be matched to `s1`, so
    // that the sub-series can be requested by its id.
    await app.type('ค้นหา', 'aruna');
    await app.press('เพิ่ม aruna');
    expect(app.requests.at(-1)?.path).toBe(`${SUB_SERIES}?id_series=s1&power=`);
    await app.pick('รายละเอียดรุ่นรถ', '1.5 S');

    // Without listed series, both fields turn into text boxes. Picking a vehicle code afterwards
    // must not erase what was typed.
    app.answers[SERIES] = [];
    await app.pick('ปีที่ผลิต', '2023');
    await typeAll(app, {รุ่นรถยนต์: 'RARE', รายละเอียดรุ่นรถ: 'ONE'});
    await app.pick('รหัสรถ', 'รถเก๋ง');
    expect([text('รุ่นรถยนต์'), text('รายละเอียดรุ่นรถ')]).toEqual(['RARE', 'ONE']);

    // A new brand invalidates the typed series. Going back to a brand outside `special_car` also
    // turns the field from a text box into a picker again.
    await app.pick('ยี่ห้อรถยนต์', 'Caspio');
    expect(text('รุ่นรถยนต์')).toBe('');
    await app.pick('ยี่ห้อรถยนต์', 'SIAMA');
    expect(screen.getByRole('button', {name: 'รุ่นรถยนต์'})).toBeTruthy();
  });

  test('shows a text box for the sub-series if the server lists none', async () => {
    const app = await open({[SUB_SERIES]: []});
    // Drops the sub-series from the picks, as it has to be typed in this test.
    const {รายละเอียดรุ่นรถ: _, ...parts} = car;
    await app.pickAll(parts);
    await app.type('รายละเอียดรุ่นรถ', '1.8');
    expect(text('รายละเอียดรุ่นรถ')).toBe('1.8');
  });

  test("doesn't request the series of a brand whose series have to be typed", async () => {
    // The faked refusal acts as an alarm: if the series were requested for this brand, its message
    // would appear in `app.messages`, which is expected to be empty.
    const app = await open({[SERIES]: {success: false, message: 'ไม่พบรุ่นรถ'}});
    await app.pickAll({ยี่ห้อรถยนต์: 'Caspio', ปีที่ผลิต: '2024'});
    expect([app.messages, shownOf('2024')]).toEqual([[], ['2024']]);
    await typeAll(app, {รุ่นรถยนต์: 'RARE', รายละเอียดรุ่นรถ: 'ONE'});
    expect([text('รุ่นรถยนต์'), text('รายละเอียดรุ่นรถ')]).toEqual(['RARE', 'ONE']);
  });

  test.each([
    ['is refused', {success: false, message: 'ไม่พบปี'}, 'ไม่พบปี'],
    ['fails', 'NETWORK_ERROR', expect.any(String)],
  ])('keeps the selected car if the request for the years of another brand %s', async (_, answer, message) => {
    const app = await open();
    await app.pickAll(car);
    app.answers[YEARS] = answer;
    // The new brand may take effect only once its years have arrived. Otherwise a failed request
    // would leave the user with a new brand and the series of the old one. The loop below
    // therefore expects SIAMA too.
    await app.pick('ยี่ห้อรถยนต์', 'Caspio');
    expect(app.messages).toEqual([message]);
    for (const part of Object.values(car)) expect(screen.getByText(part)).toBeTruthy();
  });
});

describe('instalments', () => {
  test('offers only equal instalments if the customer pays in 3 instalments', async () => {
    const app = await open();
    await app.pickAll({ประเภทประกันภัย: 'ชั้น 2+ ซ่อมอู่', รหัสรถ: 'รถเก๋ง'});
    await app.press('แสดง');
    // Opening the instalments sends the type and the vehicle code, as the conditions depend on
    // both.
    expect(app.sent(CONDITIONS)).toEqual([{type: '2+', no_car: '110'}]);
    await app.press(/^หารค่างวดเท่ากันทุกงวด/);
    // Selecting the same number again changes nothing.
    await app.pick('รูปแบบการจ่าย / งวด', '3 งวด');
    expect(screen.getByText('3 งวด')).toBeTruthy();
    // The faked campaign allows 6 instalments, so a choice of 10 is lowered to 6 and the user is
    // told.
    await app.pick('รูปแบบการจ่าย / งวด', '10 งวด');
    expect(app.messages).toEqual(['ผ่อนได้สูงสุด 6 งวด']);
    expect(screen.getByText('6 งวด')).toBeTruthy();
    // The selected condition is kept if it is still offered. Paying 25 % first isn't offered for 3 instalments.
    expect(screen.getByRole('radio', {name: /^หารเท่ากัน/, checked: true})).toBeTruthy();
    // Selects a condition that 3 instalments don't have. After the switch, the remaining condition
    // must be offered but not selected on the user's behalf.
    await app.press(/^งวดแรก25%/);
    await app.pick('รูปแบบการจ่าย / งวด', '3 งวด');
    expect(screen.getByRole('radio', {name: /^หารค่างวดเท่ากันทุกงวด/, checked: false})).toBeTruthy();

    // The loaded conditions belong to the previous vehicle code, so changing the code hides them
    // until the user asks again.
    await app.pick('รหัสรถ', 'แท็กซี่');
    expect(screen.queryByText('รูปแบบการจ่าย / งวด')).toBeNull();
  });

  const alone = 'หารค่างวดเท่ากันทุกงวด';
  // The columns are the vehicle, the `detail` in the server's response, the number picked, the
  // number that remains and the conditions offered for it. For the van, 8 is kept, but 10 and 11
  // both fall back to 3. For the motorcycle, 3 leaves one condition and 6 leaves two.
  test.each([
    ['รถตู้', 'B', '8 งวด', '8 งวด', [alone]],
    ['รถตู้', 'B', '10 งวด', '3 งวด', [alone]],
    ['รถตู้', 'B', '11 งวด', '3 งวด', [alone]],
    ['จักรยานยนต์', 'M', '3 งวด', '3 งวด', [alone]],
    ['จักรยานยนต์', 'M', '6 งวด', '6 งวด', ['งวดแรก25%', 'หารเท่ากัน']],
  ])(
    'offers only instalments that the payment screen accepts (vehicle "%s", type %s, "%s")',
    async (vehicle, detail, asked, count, offered) => {
      // Removes the campaign limit of 6, which would otherwise lower the 8 before the rule for the
      // vehicle could be seen.
      const app = await open({[CONDITIONS]: {...conditions(), type_pay_campaign: null, detail}});
      await app.pick('รหัสรถ', vehicle);
      await app.press('แสดง');
      await app.pick('รูปแบบการจ่าย / งวด', asked);
      // A message is expected exactly in the rows where the picked number was changed.
      expect(app.messages).toEqual(asked === count ? [] : ['รถใหญ่ ไม่สามารถผ่อน 10 งวดได้']);
      expect(shownOf(count)).toEqual([count]);
      expect(shownOf(alone, 'งวดแรก25%', 'หารเท่ากัน')).toEqual(offered);
    },
  );

  test('offers a taxi no instalments if the server returns no conditions', async () => {
    const app = await open({[CONDITIONS]: {}});
    await app.pick('รหัสรถ', 'แท็กซี่');
    await app.press('แสดง');
    expect(screen.queryByText('รูปแบบการจ่าย / งวด')).toBeNull();
    app.answers[CONDITIONS] = {...conditions(), detail: 'T'};
    // An empty response must not be final: pressing the button again sends a new request, and this
    // time the taxi gets its condition.
    await app.press('แสดง');
    expect(screen.getByRole('radio', {name: /^แท็กซี่/})).toBeTruthy();
  });

  test.each([
    ['missing', {success: true, message: '', result: null}],
    ['null', {data_type_installment: null}],
    ['an empty list', {data_type_installment: {...conditions().data_type_installment, data: []}}],
  ])("offers an ordinary car equal instalments if the server's conditions are %s", async (_, answer) => {
    // Loads the taxi's conditions first, with their limit of 6. An ordinary car without conditions
    // must inherit neither: 10 instalments are then accepted without a message.
    const app = await open();
    await app.pick('รหัสรถ', 'แท็กซี่');
    await app.press('แสดง');
    app.answers[CONDITIONS] = answer;
    await app.pick('รหัสรถ', 'รถเก๋ง');
    await app.press('แสดง');
    await app.pick('รูปแบบการจ่าย / งวด', '10 งวด');
    expect([app.messages, shownOf('10 งวด')]).toEqual([[], ['10 งวด']]);
    await app.press(/^หารค่างวดเท่ากันทุกงวด/);

    // The fallback to equal instalments is for ordinary cars. A taxi with the same empty
    // conditions gets no instalments at all.
    await app.pick('รหัสรถ', 'แท็กซี่');
    await app.press('แสดง');
    expect(screen.queryByText('รูปแบบการจ่าย / งวด')).toBeNull();
  });
});

test('shows a notice if the ID number has the wrong length', async () => {
  const app = await open();
  const told = [];
  // These have 12, 13 and 14 digits, so the notice has to disappear at the right length and come
  // back beyond it.
  for (const number of ['110020030040', '1100200300405', '11002003004051']) {
    await app.type('เลขบัตรประชาชน 13 หลัก', number);
    told.push(screen.queryByText(/กรอกเลขบัตรประชาชน 13 หลัก/) !== null);
  }
  expect(told).toEqual([true, false, true]);
});

describe('scanning an ID card', () => {
  const image = {name: 'a.jpg', file: 'image', type: 'image/jpeg', uri: 'file:///a.jpg'} as const;
  const read = async (app: App) => {
    // Hands over the image at once, together with the `info` that the screen passed in, as if the
    // user had picked a file.
    jest.mocked(onPickerPicture).mockImplementation(async (info, onPicked) => onPicked?.(image, info as never));
    await app.pick('สแกนหรืออัพโหลดบัตรประชาชน', 'เลือกภาพ');
  };
  // The surname is empty, as if it couldn't be read, and the ID number contains spaces.
  const found = {name: 'มานี', lastname: '', id_card: '1 1002 00300 40 5', province: 'น่าน'};

  test('fills in the values that could be read from an ID card', async () => {
    const app = await open({[OCR]: found});
    // Typed before the scan, to show that an empty value from the scan doesn't overwrite an
    // existing answer.
    await app.type('นามสกุล', 'มีนา');
    await read(app);
    expect(app.sent(OCR)).toEqual([{quo_num: 'ocr-KV1', img_idcard: 'a.jpg', ocr_type: 'idcard'}]);
    expect([text('ชื่อ'), text('นามสกุล')]).toEqual(['มานี', 'มีนา']);
    // The spaces are replaced by the form's own grouping with hyphens. The 13 digits count as
    // complete, so the notice about the length stays away.
    expect(text('เลขบัตรประชาชน 13 หลัก')).toBe('1-1002-00300-40-5');
    expect(screen.queryByText(/กรอกเลขบัตรประชาชน/)).toBeNull();
    expect(screen.getByText('*กรุณาตรวจสอบความถูกต้องของข้อมูลทุกครั้ง')).toBeTruthy();
  });

  test('keeps the name of a company when the user scans an ID card', async () => {
    const app = await open({[OCR]: found});
    await app.type('ชื่อ', 'สุขใจ');
    await app.press('นิติบุคคล');
    await read(app);
    // The scan found the name "มานี", but a card identifies a person, so the company's name has to
    // stay.
    expect(text('ชื่อบริษัท')).toBe('สุขใจ');
    await app.press('คำนำหน้าชื่อ');
    expect(shownOf('นางสาว', 'บริษัท')).toEqual(['บริษัท']);
  });

  // The cases separate two causes. A refusal without a message and a server error are both
  // reported as an unclear image, whereas a lost connection gets its own text, since another photo
  // wouldn't help.
  test.each([
    [{success: false, message: ''}, 'ภาพบัตรประชาชนไม่ชัดเจน!'],
    ['SERVER_ERROR', 'ภาพบัตรประชาชนไม่ชัดเจน!'],
    ['NETWORK_ERROR', 'เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'],
  ])('shows a warning if the scan of an ID card returns %j', async (answer, message) => {
    const app = await open({[OCR]: answer});
    await read(app);
    expect(app.messages).toEqual([message]);
  });
});

test('fills in the form with the car and the premium from the route parameters', async () => {
  // The item has its own field names, such as `yearcar` and `model`, and holds amounts as numbers.
  // The form has to translate both.
  const item: OpenRecord = {
    company: 'ภูผาประกันภัย',
    brand: 'SIAMA',
    yearcar: '2024',
    model: 'ARUNA',
    submodel: '1.5 S',
    nocar: '110',
    number_car: 'กก999',
    price_inc: 10743,
    tunprakan: 400000,
    deduct: '',
    respon2: 10000000,
  };
  const app = await open({}, {item});
  // The net premium and the total aren't part of the item. They are derived on opening: 10,743
  // gives 10,000 net, and 10,743 + 645.21 gives 11,388.21.
  expect([text('ราคาเบี้ยเต็ม'), text('ราคาเบี้ยสุทธิ'), text('เบี้ยเต็ม รวม พรบ'), text('ทุนประกัน')]).toEqual([
    '10,743',
    '10,000',
    '11,388.21',
    '400,000',
  ]);
  expect(screen.getByText('10,000,000')).toBeTruthy();
  // The vehicle code 110 isn't adopted from the item. The user is asked to select it again, and
  // until then the conditions are requested with an empty code.
  expect(screen.getByText(' - เลือกรหัสรถอีกครั้ง')).toBeTruthy();
  await app.press('แสดง');
  expect(app.sent(CONDITIONS)).toEqual([{no_car: ''}]);
});

test('reloads the option lists after a failure', async () => {
  const app = await open({[LISTS]: 'NETWORK_ERROR'});
  expect(screen.queryByText('ยืนยัน')).toBeNull();
  // Adds KV2 to the second response, so that being able to pick it proves that the form uses the
  // reloaded lists.
  app.answers[LISTS] = {...lists, allCuscode: options('KV1', 'KV2')};
  await app.press('ลองอีกครั้ง');
  await app.pick('รหัสนายหน้า', 'KV2');
  expect(screen.getByText('KV2')).toBeTruthy();
});
