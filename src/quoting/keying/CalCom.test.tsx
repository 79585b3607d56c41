/*
 * Drives the commission calculator through its rendered fields, with faked responses for the
 * option lists and the commission. `open` renders the screen and adds two helpers: `fill` answers
 * everything the first commission request needs except the premium, and `asked` returns the
 * request bodies sent so far. Tests therefore call `fill` first and then type a premium, which is
 * what sets off a request. The faked commission is a tenth of the premium, so each expected amount
 * can be worked out from the typed number.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import type {OpenRecord} from '@/core/types/records';
import CalCom from './CalCom';

const LISTS = '/default/key_scene';
const COMMISSION = '/system/get_detail_cal_com';
const lists = {
  company: [{company_name: 'ภูผาประกันภัย'}],
  idcar: [{label: '110 รถเก๋ง', value: '110'}],
  type: ['ชั้น 2+ ซ่อมอู่', 'พรบอย่างเดียว'].map((label) => ({label, value: label})),
  priceprbs: [{label: '645.21', value: '645.21'}],
  per_install: {3: 3},
};
/** Responds with a commission of 10 % of the premium. */
const commission = ({amount}: OpenRecord) => ({
  amount: Number(amount),
  percent: 10,
  com_insurance: Number(amount) / 10,
  com_prb: 0,
  com_one: 0,
  com_ins: 0,
  com_plus_new: 0,
  amount_inc_prb: amount,
  detail: 'A',
  rank_type: '2',
});

const PREMIUM = 'ราคาเบี้ยเต็ม';
const open = async (answers: Record<string, unknown> = {}) => {
  const app = await openScreen(CalCom, {
    answers: {[LISTS]: lists, [COMMISSION]: commission, '/default/check_holiday': {}, ...answers},
  });
  // Leaves out the premium on purpose. These four picks alone send no commission request, so the
  // requests counted afterwards come from what a test does next.
  const fill = async () => {
    await app.pick('บริษัทประกัน', 'ภูผาประกันภัย');
    await app.pick('รหัสรถ', '110 รถเก๋ง');
    await app.pick('ประเภทประกันภัย', 'ชั้น 2+ ซ่อมอู่');
    await app.pick('ราคา พรบ', '0.00');
  };
  // Keeps the order of sending and any repeats, so that a test can check how often the screen
  // asked as well as what it sent.
  const asked = () => app.requests.filter(({path}) => path === COMMISSION).map(({body}) => body);
  return {...app, fill, asked};
};
/**
 * Queries the field again on each call, because a rendered element keeps the props of the render
 * it was taken from.
 */
const premium = () => screen.getByLabelText(PREMIUM).props.value;

test('requests the commission after the user has typed four digits of the premium', async () => {
  const app = await open();
  await app.fill();
  // The values 1, 15 and 150 must send nothing. The first request goes out at 1500 and the next at
  // 15000, which makes two requests for five inputs.
  for (const typed of ['1', '15', '150', '1500', '15000']) await app.type(PREMIUM, typed);
  const commissionRequest = {company: 'ภูผาประกันภัย', priceprb: '0.00', type: '2+', no_car: '110'};
  expect(app.asked()).toEqual([
    {...commissionRequest, amount: '1500'},
    {...commissionRequest, amount: '15000'},
  ]);
  await app.press('งานใหม่');
  // Picking the same company again must not clear other answers: the last request still has the
  // premium and now also carries the type of work.
  await app.pick('บริษัทประกัน', 'ภูผาประกันภัย');
  expect(app.asked().at(-1)).toEqual({...commissionRequest, type_work: 'งานใหม่', amount: '15000'});
  // 1,500 minus 3 % tax
  expect(shownOf('1,455')).toEqual(['1,455', '1,455']);

  // Paying by instalments costs 3 % of the premium, not of the commission: 15,000 × 3 % = 450, and
  // 1,500 − 450 = 1,050.
  await app.press(/^ผ่อนชำระ/);
  // 1,050 minus 3 % tax
  expect(shownOf('1,018.50', 'หักค่าผ่อน  3% เหลือ')).toEqual(['1,018.50', '1,018.50', 'หักค่าผ่อน  3% เหลือ']);
  // Choosing compulsory cover alone is answered with a warning and leaves the premium as it was.
  // It is the price picked next that empties the premium and hides the figures.
  await app.pick('ประเภทประกันภัย', 'พรบอย่างเดียว');
  expect([premium(), app.messages]).toEqual(['15000', ['ไม่สามารถคำนวณค่าคอมพรบอย่างเดียวได้']]);
  await app.pick('ราคา พรบ', '645.21');
  expect([premium(), shownOf('รายละเอียดค่าคอม', 'ช่องทางจัดส่ง')]).toEqual(['', []]);
  await app.type(PREMIUM, '15000');
  // The amount is 1,455 again and not 1,018.50, so the instalment fee from before the reset is no
  // longer deducted.
  expect(shownOf('1,455')).toEqual(['1,455', '1,455']);
  await app.press('กลับหน้าหลัก');
  expect(app.moves).toEqual([['route', 'Home', {}]]);
});

test('requests the commission for a three-digit premium when the text box loses focus', async () => {
  const app = await open();
  await app.fill();
  await app.type(PREMIUM, '800');
  expect(app.asked()).toEqual([]);
  // Three digits are too few for a request while typing, so leaving the field has to send it. The
  // result is 800 / 10 = 80, minus 3 % tax = 77.60.
  fireEvent(screen.getByLabelText(PREMIUM), 'blur');
  await app.settle();
  expect(shownOf('77.60')).toEqual(['77.60', '77.60']);
});

test('shows only amounts that were calculated for the current premium', async () => {
  const app = await open();
  await app.fill();
  await app.type(PREMIUM, '1500');
  expect(shownOf('145.50')).toEqual(['145.50', '145.50']);

  // The response for 15,000 arrives after the response for the next premium.
  app.answers[COMMISSION] = (body: OpenRecord) =>
    new Promise((done) => setTimeout(() => done(commission(body)), body.amount === '15000' ? 5000 : 2000));
  await app.type(PREMIUM, '15000');
  // The amount for 1,500 has to disappear as soon as the premium changes, while the new response
  // is still on its way.
  expect([premium(), shownOf('145.50')]).toEqual(['15000', []]);
  await app.type(PREMIUM, '150000');
  // Waits longer than the slower response (5,000 ms), so the outdated 1,500 for the premium of
  // 15,000 has arrived by now and must have been ignored. What remains is 15,000 − 3 % = 14,550.
  await app.settle(6000);
  expect(shownOf('14,550', '1,455')).toEqual(['14,550', '14,550']);

  app.answers[COMMISSION] = {success: false, message: 'ไม่พบอัตราค่าคอม', result: null};
  await app.type(PREMIUM, '20000');
  // A refusal keeps the typed premium but removes the amounts of the previous one. The retry then
  // yields 2,000 − 3 % = 1,940 without any new typing.
  expect([premium(), shownOf('14,550', 'ไม่พบอัตราค่าคอม')]).toEqual(['20000', ['ไม่พบอัตราค่าคอม']]);
  app.answers[COMMISSION] = commission;
  await app.press('ลองอีกครั้ง');
  expect(shownOf('1,940', 'ไม่พบอัตราค่าคอม')).toEqual(['1,940', '1,940']);
});

test('reloads the option lists after a failure', async () => {
  const app = await open({[LISTS]: {success: false, message: 'ระบบขัดข้อง', result: null}});
  expect(shownOf('ระบบขัดข้อง')).toEqual(['ระบบขัดข้อง']);
  app.answers[LISTS] = lists;
  await app.press('ลองอีกครั้ง');
  // This heading belongs to the form, which isn't rendered until the lists have loaded, so finding
  // it proves that the retry worked.
  expect(shownOf('ระบุข้อมูล')).toEqual(['ระบุข้อมูล']);
});
