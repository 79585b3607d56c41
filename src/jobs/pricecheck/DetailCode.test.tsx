import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import DetailCode from './DetailCode';

jest.mock('@/components/cards/CardInsurerFiles', () => {
  const {Text} = jest.requireActual('react-native');
  return {CardInsurerFiles: ({files}: {files: string[]}) => <Text>ไฟล์ {files.join(' ')}</Text>};
});

const QUOTE = '/quotation/generate_pdf_key';
const BUTTON = 'ออกใบเสนอราคา';
const answerOf = (company: string, type_ins: string, price_inc: string, more: OpenRecord = {}) => ({
  order_run: 'O1',
  company,
  type_ins,
  price_inc,
  type: 'x',
  status: 'active-code',
  comment: 'ยืนราคา 15 วัน',
  name: 'มานี มีนา',
  number_car: 'กก999-น่าน',
  nocar: '110',
  brand: 'SIAMA',
  model: 'ARUNA',
  yearcar: '2024',
  amount_prb: '645.21',
  prb: 'yes',
  tunprakan: 400_000,
  deduct: '-',
  respon1: `${company} 1`,
  files: [`${company}.pdf`],
  ...more,
});
const answers = [
  answerOf('ก', 'ชั้น 1 ซ่อมอู่', '10,743'),
  answerOf('ข', 'ชั้น 2+ ซ่อมห้าง', '9,000', {deduct: '2,000'}),
  answerOf('ค', 'ชั้น 3', '5,000', {prb: 'no'}),
];
const refusal = {success: false, message: 'ราคาหมดอายุ', result: null};
const options = (...labels: string[]) => labels.map((label) => ({label, value: label}));
const conditions = options('257502', '000002');

const open = (flow = 'NEW', given: OpenRecord = {}) =>
  openScreen(DetailCode, {
    params: {item: {order_run: 'O1'}, flow},
    answers: {
      '/code/getDetailByOrder': answers,
      '/default/detail_code': {type: options('ชั้น 1 ซ่อมห้าง', 'ชั้น 3 ซ่อมอู่'), channel_buy: options('โทรศัพท์')},
      '/default/get_type_installment': {
        data_type_installment: {ref: 'condition_install', type: 'RADIO', data: conditions},
      },
      [QUOTE]: ({company}: OpenRecord) => ({url: `${company} url`, url_img: `${company}.png`, order_run: 'O1'}),
      ...given,
    },
  });
type App = Awaited<ReturnType<typeof open>>;
const sent = ({requests}: App) => requests.filter(({path}) => path === QUOTE).map(({body}) => body);
const quoted = async (app: App) => {
  await app.press(BUTTON);
  return sent(app).at(-1)!;
};

beforeEach(() => {
  // Changing the user deletes the answers that the previous test has stored.
  sessionStore.set({cuscode: 'other'});
  sessionStore.set({isKVX: false, cuscode: 'KV10001'});
});

test('issues a quotation for each insurer', async () => {
  const app = await open();
  expect(screen.getByText('ไฟล์ ก.pdf ข.pdf ค.pdf')).toBeTruthy();
  expect(screen.getByText('ยืนราคา 15 วัน')).toBeTruthy();
  expect(screen.queryByText('ประเภทประกันภัย')).toBeNull();
  // The first insurer's quotation arrives last, the second one is refused.
  app.answers[QUOTE] = async ({company}: OpenRecord) => {
    if (company === 'ก') await new Promise((resolve) => setTimeout(resolve, 500));
    if (company === 'ข') return refusal;
    return {url: `${company} url`, url_img: `${company}.png`, filename: 'q.pdf', order_run: 'O1'};
  };
  await app.type('ส่วนลดเพิ่มเติม', '100');
  await app.press(BUTTON);

  const common = {discount: '100', cuscode: 'KV10001', flow: 'NEW', carprovince: 'น่าน', series: 'ARUNA', camera: 'no'};
  const [one, , three] = sent(app);
  expect(sent(app)).toMatchObject([
    {...common, company: 'ก', type: '1', repair_car: 'ซ่อมอู่', respon1: 'ก 1', amount_inc_prb: '11,388.21'},
    {...common, company: 'ข', type: '2+', repair_type: 'ซ่อมห้าง', respon1: 'ข 1', deductible: '2,000'},
    {...common, company: 'ค', type: '3', repair_car: '', amount_prb: '0', amount_inc_prb: '5,000', prb: 'no'},
  ]);
  const made = ({order_run: _, ...body}: OpenRecord) => ({
    ...body,
    flow_shared: 'CODE/NEW',
    filename: 'q.pdf',
    quo_url: `${body.company} url`,
    quo_img_s: `${body.company}.png`,
  });
  const all_quo = [made(one), made(three)];
  const params = {header: '', item: all_quo[0], all_quo, files: ['ก url', 'ค url']};
  expect(app.moves).toEqual([['route', 'Quotation', params]]);
  expect(app.messages).toEqual(['ออกใบเสนอราคาไม่ได้: ข']);
});

test.each([
  ['the refusal of a quotation', refusal, 'ราคาหมดอายุ'],
  ['a response with status 400', () => Promise.reject({...refusal, httpStatus: 400}), 'ราคาหมดอายุ'],
  ['no response', 'TIMEOUT_ERROR', 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง'],
  ['a response without a file', {success: true, message: 'สำเร็จ', result: null}, 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'],
])('if one quotation cannot be issued, still opens the others (%s)', async (_, answer, desc) => {
  const app = await open();
  const issue = app.answers[QUOTE] as (body: OpenRecord) => unknown;
  const told = jest.fn();
  dropDownHolder.setDropDown(told);
  app.answers[QUOTE] = (body: OpenRecord) => {
    if (body.company !== 'ค') return issue(body);
    return typeof answer === 'function' ? answer() : answer;
  };
  await app.press(BUTTON);
  expect(app.moves).toMatchObject([['route', 'Quotation', {files: ['ก url', 'ข url']}]]);
  expect(told.mock.calls).toEqual([[{type: 'warn', header: 'ออกใบเสนอราคาไม่ได้: ค', desc}]]);

  app.answers[QUOTE] = answer;
  await app.press(BUTTON);
  expect(app.moves).toHaveLength(1);
  expect(told).toHaveBeenLastCalledWith({type: 'warn', header: 'ออกใบเสนอราคาไม่ได้: ก, ข, ค', desc});
  expect(screen.getByRole('button', {name: BUTTON})).toBeEnabled();
});

test('uses the selected class of cover for the quotation', async () => {
  const app = await open('CODE', {'/code/getDetailByOrder': [answers[0]]});
  await app.press('แสดง');
  await app.press('หารค่างวดเท่ากันทุกงวด');
  expect(app.requests.at(-1)).toMatchObject({body: {type: '1', no_car: '110'}});
  // Four instalments can only be equal. For six, the server's conditions apply.
  await app.pick('รูปแบบการจ่าย / งวด', '4 งวด');
  expect(shownOf('257502', 'หารค่างวดเท่ากันทุกงวด')).toEqual(['หารค่างวดเท่ากันทุกงวด']);
  await app.pick('รูปแบบการจ่าย / งวด', '6 งวด');
  await app.press('งวดแรก25%');
  expect(await quoted(app)).toMatchObject({type: '1', show_ins: 'yes', type_pay: 6, condition_install: '257502'});
  await app.press('ประเภทประกันภัย');
  await app.press('ชั้น 3 ซ่อมอู่');
  expect(await quoted(app)).toMatchObject({type: '3', show_ins: 'no', type_pay: 0, condition_install: ''});
});

test.each([
  ['พรบอย่างเดียว', 'NEW', 'พรบอย่างเดียวผ่อนชำระไม่ได้'],
  ['พรบอย่างเดียว', 'CODE', 'พรบอย่างเดียวผ่อนชำระไม่ได้'],
  ['', 'NEW', 'ไม่ทราบประเภทประกันภัย จึงแสดงงวดผ่อนไม่ได้ กรุณาติดต่อเจ้าหน้าที่คูฟ'],
  ['', 'CODE', 'กรุณาเลือกประเภทประกันภัยก่อน จึงจะเลือกงวดผ่อนได้'],
])('tells the user why there are no instalments for the class of cover "%s" (%s)', async (type_ins, flow, message) => {
  const app = await open(flow, {'/code/getDetailByOrder': [{...answers[0], type_ins}]});
  await app.press('แสดง');
  expect([app.messages, (await quoted(app)).show_ins]).toEqual([[message], 'no']);
});

test('requires tele-sales staff to select the sales channel', async () => {
  sessionStore.set({isKVX: true});
  const app = await open();
  await app.press('แสดง');
  await app.press('หารค่างวดเท่ากันทุกงวด');
  expect(screen.getByRole('button', {name: BUTTON})).toBeDisabled();
  await app.press('ระบุช่องทางการขาย');
  await app.press('โทรศัพท์');
  expect(await quoted(app)).toMatchObject({chanel_buy: 'โทรศัพท์', type_pay: 3, condition_install: '000002'});
});

test.each([
  ['first', {status: 'reject', price_inc: null}],
  ['last', {price_inc: '0'}],
])('if the %s insurer refuses the car, still issues the quotations of the others', async (place, more) => {
  const refused = answerOf('ง', '', '', {comment: 'ไม่รับรถอายุเกิน 15 ปี', prb: 'no', ...more});
  const all = place === 'first' ? [refused, ...answers] : [...answers, refused];
  const app = await open('NEW', {'/code/getDetailByOrder': all});
  expect(screen.getByText('ราคาเบี้ย 10,743 บาท')).toBeTruthy();
  expect(screen.getByText('ก, ข, ค: ยืนราคา 15 วัน\nง: ไม่รับรถอายุเกิน 15 ปี')).toBeTruthy();
  await app.press('แสดง');
  await app.press('หารค่างวดเท่ากันทุกงวด');
  await app.press(BUTTON);
  expect(sent(app)).toMatchObject([{company: 'ก', prb: 'yes', type_pay: 3}, {company: 'ข'}, {company: 'ค'}]);
});

test('restores the quotation form when the user returns to the price check', async () => {
  const app = await open('CODE', {'/code/getDetailByOrder': [answers[0]]});
  await app.type('ส่วนลดเพิ่มเติม', '250');
  await app.press('ซื้อประกันอย่างเดียว');
  await app.press('แสดง');
  await app.press('หารค่างวดเท่ากันทุกงวด');
  screen.unmount();
  const again = await open('CODE', {'/code/getDetailByOrder': [answers[0]]});
  expect(await quoted(again)).toMatchObject({discount: '250', prb: 'no', type_pay: 3, condition_install: '000002'});
  screen.unmount();
  const corrected = await open('CODE', {'/code/getDetailByOrder': [answers[1]]});
  expect(screen.getByRole('button', {name: 'ประเภทประกันภัย'})).toHaveAccessibilityValue({text: answers[1].type_ins});
  // The instalments are hidden, as they belonged to the previous class of cover.
  const hidden = {show_ins: 'no', type_pay: 0, condition_install: ''};
  expect(await quoted(corrected)).toMatchObject({discount: '250', prb: 'no', ...hidden});
  // A selected class is kept as long as an insurer still offers the class that it replaced.
  await corrected.pick('ประเภทประกันภัย', 'ชั้น 3 ซ่อมอู่');
  for (const [answer, type] of [
    [answers[1], '3'],
    [answers[0], '1'],
  ] as const) {
    screen.unmount();
    const later = await open('CODE', {'/code/getDetailByOrder': [answer]});
    expect(await quoted(later)).toMatchObject({discount: '250', type});
  }
});

test('hides the quotation form if the insurers have refused the price check', async () => {
  const refused = {...answers[0], status: 'reject', comment: 'ไม่รับรถรุ่นนี้'};
  await open('CODE', {
    '/code/getDetailByOrder': [
      {...refused, files: null},
      {...refused, files: ''},
    ],
  });
  expect(screen.getByText('ไม่รับรถรุ่นนี้')).toBeTruthy();
  expect(shownOf(BUTTON, /^ไฟล์/)).toEqual([]);
});

test.each([
  [{success: false, message: 'ไม่พบใบคำขอ', result: null}, 'ไม่พบใบคำขอ'],
  [[], 'ยังไม่มีบริษัทประกันตอบกลับ'],
])('offers a retry if the price check fails to load or has no offers yet (response %j)', async (answer, message) => {
  const app = await open('NEW', {'/code/getDetailByOrder': answer});
  expect(screen.getByText(message)).toBeTruthy();
  app.answers['/code/getDetailByOrder'] = answers;
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText(BUTTON)).toBeTruthy();
});

test('keeps the selected class of cover when the price check reloads', async () => {
  sessionStore.set({isKVX: true});
  const app = await open('CODE');
  await app.pick('ประเภทประกันภัย', 'ชั้น 3 ซ่อมอู่');
  app.answers['/code/getDetailByOrder'] = [...answers, answerOf('ง', 'ชั้น 1 ซ่อมอู่', '8,000')];
  await app.hearNews();
  expect(screen.getByText('ไฟล์ ก.pdf ข.pdf ค.pdf ง.pdf')).toBeTruthy();
  const shown = screen.getByRole('button', {name: 'ประเภทประกันภัย'});
  expect(shown).toHaveAccessibilityValue({text: 'ชั้น 3 ซ่อมอู่'});
  // The selection is dropped: only an insurer that refuses the car still names the class that it replaced.
  const refused = answerOf('ง', 'ชั้น 1 ซ่อมอู่', '', {status: 'reject'});
  app.answers['/code/getDetailByOrder'] = [refused, answerOf('ก', 'ชั้น 2 ซ่อมอู่', '7,000'), ...answers.slice(1)];
  await app.hearNews();
  expect(shown).toHaveAccessibilityValue({text: 'ชั้น 2 ซ่อมอู่'});
  // Without a selection, the class of the first offer is used, though another insurer may still offer the previous one.
  app.answers['/code/getDetailByOrder'] = [answers[0], answerOf('ข', 'ชั้น 2 ซ่อมอู่', '7,000')];
  await app.hearNews();
  expect(shown).toHaveAccessibilityValue({text: 'ชั้น 1 ซ่อมอู่'});
});

test('keeps the selected instalments as long as an insurer offers the same class of cover', async () => {
  const app = await open('NEW', {'/code/getDetailByOrder': [answers[0]]});
  await app.press('แสดง');
  await app.press('หารค่างวดเท่ากันทุกงวด');
  const chosen = {show_ins: 'yes', type_pay: 3, condition_install: '000002'};
  const hidden = {show_ins: 'no', type_pay: 0, condition_install: ''};
  for (const [given, outcome] of [
    [[answers[1], answers[0]], chosen],
    [[answers[1], answers[2]], hidden],
  ] as const) {
    app.answers['/code/getDetailByOrder'] = 'NETWORK_ERROR';
    await app.hearNews();
    expect(shownOf(/^เชื่อมต่อระบบ/, /^ราคาเบี้ย/)).toHaveLength(2);
    app.answers['/code/getDetailByOrder'] = given;
    await app.press('ลองอีกครั้ง');
    expect(shownOf(/^เชื่อมต่อระบบ/)).toEqual([]);
    await app.press(BUTTON);
    expect(sent(app).slice(-2)).toMatchObject([outcome, outcome]);
  }
});
