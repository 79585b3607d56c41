import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import SelectCoupon from './SelectCoupon';
import SelectProduct from './SelectProduct';

const COUPONS = '/coupon/check_condition';
const GIFTS = '/product/get_all';
const SEARCH = 'พิมพ์รหัสคูปอง';

const payment = {quo_num: 'KV1', amount_inc_prb: '13,973.21', form_payment: [{ref: 'chanel'}]};
const params = {...payment, coupon_route: 'PaymentMem', credit_card: {number: '4111111111111111'}};
const coupon = (code_show: string, status = 'match') => ({
  status,
  code_show,
  name_campaign: `คูปอง ${code_show}`,
  type_campaign: 'คูปองเงินคืน',
  condition_map: {label: `เงินคืน ${code_show}`, value: 100},
});
const groups = [
  {type_condition: 'เข้าเงื่อนไข', coupons: [coupon('AB100'), coupon('XY200')]},
  {type_condition: 'ไม่เข้าเงื่อนไข', coupons: [coupon('NO300', 'notMatch')]},
];

const open = (answer: unknown = groups) => openScreen(SelectCoupon, {params, answers: {[COUPONS]: answer}});
const shown = () => screen.queryAllByText(/^คูปอง |เงื่อนไข$/).map(({props}) => props.children);
const SHEETS = 'ดูเงื่อนไข';
const listed = () => shown().filter((text) => text !== SHEETS);

test('returns the selected coupon to the payment screen', async () => {
  const app = await open();
  expect(app.requests).toEqual([{path: COUPONS, body: payment}]);
  expect(listed()).toEqual(['เข้าเงื่อนไข', 'คูปอง AB100', 'คูปอง XY200', 'ไม่เข้าเงื่อนไข', 'คูปอง NO300']);
  await app.press('ใช้คูปอง');
  const choice = {
    coupon_addon: 100,
    select_coupon: 'เงินคืน XY200',
    type_campaign: 'คูปองเงินคืน',
    code_show: 'XY200',
  };
  expect(app.moves).toEqual([['giveBack', 'PaymentMem', choice]]);
});

test('searches the server if no applicable coupon matches the code', async () => {
  const app = await open({success: false, message: ''});
  await app.type(SEARCH, 'ab');
  app.answers[COUPONS] = groups;
  await app.press('ลองอีกครั้ง');
  await app.press('เริ่มค้นหา');
  expect([listed(), app.requests.length]).toEqual([['เข้าเงื่อนไข', 'คูปอง AB100'], 2]);
  await app.press('ล้างคำค้นหา');
  expect(listed()).toEqual(['เข้าเงื่อนไข', 'คูปอง AB100', 'คูปอง XY200']);

  app.answers[COUPONS] = {success: true, result: [], message: 'คุณไม่มีคูปอง'};
  await app.search(SEARCH, 'NO300');
  expect(app.requests[2].body).toEqual({code_key: 'NO300', ...payment});
  expect([app.messages, listed()]).toEqual([['ไม่พบคูปอง'], []]);
  expect(screen.getByText('ไม่มีคูปอง')).toBeTruthy();

  app.answers[COUPONS] = {success: false, message: 'ระบบปิดปรับปรุง'};
  await app.search(SEARCH, 'ZZ');
  expect(app.messages).toEqual(['ไม่พบคูปอง', 'ระบบปิดปรับปรุง']);
});

test('lists inapplicable coupons under a separate heading', async () => {
  const app = await open([groups[1]]);
  await app.press('เริ่มค้นหา');
  expect(listed()).toEqual(['ไม่เข้าเงื่อนไข', 'คูปอง NO300']);
  await app.press('ล้างคำค้นหา');
  expect(listed()).toEqual(['เข้าเงื่อนไข']);
});

test.each([
  [SelectCoupon, COUPONS, 'ไม่มีคูปอง'],
  [SelectProduct, GIFTS, 'ไม่เข้าเงื่อนไข'],
])('lets the user retry if the coupons or gifts fail to load (case %#)', async (Screen, path, empty) => {
  const app = await openScreen(Screen, {params, answers: {[path]: {success: false, message: ''}}});
  expect(screen.getByText('โหลดข้อมูลไม่สำเร็จ')).toBeTruthy();
  app.answers[path] = [];
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText(empty)).toBeTruthy();
});

test('returns the selected gift to the payment screen', async () => {
  const gift = {proc_id: 'GIFT01', proc_name: 'ร่ม', proc_detail: 'กันแดด', price: 1290};
  const app = await openScreen(SelectProduct, {params, answers: {[GIFTS]: [gift]}});
  expect(app.requests).toEqual([{path: GIFTS, body: payment}]);
  expect(screen.getByText('มูลค่า 1,290 บาท')).toBeTruthy();
  await app.press('เลือก');
  expect(app.moves).toEqual([['giveBack', 'PaymentMem', {select_product: 'ร่ม', product_addon: 'GIFT01'}]]);
});
