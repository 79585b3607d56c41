import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import Coupon from './Coupon';
import MyCoupon from './MyCoupon';

const ALL = '/coupon/get_all_coupon';
const COLLECT = '/coupon/user_receive_coupon';
const MINE = '/coupon/get_my_coupon';
const FAILURE = 'โหลดข้อมูลไม่สำเร็จ';

const coupon = (code_show: string, status = 'active') => ({code_show, status, name_campaign: `คูปอง ${code_show}`});
const both = [coupon('A'), coupon('B')];
const open = (answers: object = {}) => openScreen(Coupon, {answers: {[ALL]: both, [COLLECT]: {}, ...answers}});
const buttons = () => screen.queryAllByRole('button', {name: 'รับสิทธิ์'});
/** Returns the codes of the coupons that the app has tried to collect. */
const getCollectedCodes = ({requests}: Awaited<ReturnType<typeof open>>) =>
  requests.filter(({path}) => path === COLLECT).map(({body}) => body.code_show);

test('collects only one coupon at a time', async () => {
  const app = await open();
  app.answers[ALL] = [coupon('A', 'receive'), coupon('B')];
  const [first, second] = buttons();
  fireEvent.press(first);
  fireEvent.press(first);
  fireEvent.press(second);
  await app.settle();
  expect([getCollectedCodes(app), app.messages]).toEqual([['A'], ['กำลังเก็บคูปองใบก่อนหน้า กรุณารอสักครู่']]);
  expect([buttons().length, shownOf('รับแล้ว')]).toEqual([1, ['รับแล้ว']]);
  await app.press('รับสิทธิ์');
  expect(getCollectedCodes(app)).toEqual(['A', 'B']);
});

test.each([
  [{success: false, message: 'คูปองถูกรับครบสิทธิ์แล้ว'}, 'full', ' สิทธิ์เต็ม', ['คูปองถูกรับครบสิทธิ์แล้ว']],
  ['TIMEOUT_ERROR', 'full', ' สิทธิ์เต็ม', ['ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง']],
  // The coupon was collected despite the timeout, so there is no error message.
  ['TIMEOUT_ERROR', 'receive', 'รับแล้ว', []],
])('after the response %j, shows the new status "%s" of the coupon', async (answer, status, label, messages) => {
  const app = await open({[COLLECT]: answer});
  app.answers[ALL] = [coupon('A', status), coupon('B')];
  fireEvent.press(buttons()[0]);
  await app.settle();
  expect([app.messages, buttons().length, shownOf(label)]).toEqual([messages, 1, [label]]);
  await app.press('รับสิทธิ์');
  expect(getCollectedCodes(app)).toEqual(['A', 'B']);
});

test('waits for the status of a coupon before it collects the next coupon', async () => {
  const app = await open();
  app.answers[ALL] = 'NETWORK_ERROR';
  fireEvent.press(buttons()[0]);
  await app.settle();
  await app.press('รับสิทธิ์');
  expect([getCollectedCodes(app), shownOf(/เชื่อมต่อระบบ/)]).toEqual([['A'], [/เชื่อมต่อระบบ/]]);

  app.answers[ALL] = [coupon('A', 'receive'), coupon('B')];
  fireEvent.press(buttons()[0]);
  await app.settle();
  expect(getCollectedCodes(app)).toEqual(['A']);
  await app.press('รับสิทธิ์');
  expect(getCollectedCodes(app)).toEqual(['A', 'B']);
});

test('shows an error instead of an empty list if the coupons fail to load', async () => {
  const EMPTY = 'ไม่มีคูปองให้เก็บในช่วงเวลานี้';
  const app = await open({[ALL]: {success: false, message: ''}});
  expect(shownOf(FAILURE, EMPTY)).toEqual([FAILURE]);
  app.answers[ALL] = {success: true, result: null, message: ''};
  await app.press('ลองอีกครั้ง');
  expect(shownOf(FAILURE, EMPTY)).toEqual([EMPTY]);
});

test('loads a tab when the user opens it for the first time', async () => {
  const mine: Record<string, unknown> = {
    receive: [
      {type_campaign: 'คูปองเงินคืน', coupons: [coupon('A', 'receive')]},
      {type_campaign: null, coupons: null},
    ],
    use: [],
    exp: {success: false, message: ''},
  };
  const app = await openScreen(MyCoupon, {answers: {[MINE]: ({status}: {status: string}) => mine[status]}});
  const getRequestedStatuses = () => app.requests.map(({body}) => body.status);
  expect([getRequestedStatuses(), shownOf('คูปองเงินคืน')]).toEqual([['receive'], ['คูปองเงินคืน']]);
  await app.press('คูปองที่ใช้แล้ว');
  expect(screen.getByText('ไม่มีคูปองที่ใช้แล้ว')).toBeTruthy();
  await app.press('คูปองที่หมดอายุ');
  await app.press('คูปองที่ใช้ได้');
  await app.press('คูปองที่หมดอายุ');
  expect(getRequestedStatuses()).toEqual(['receive', 'use', 'exp']);
  mine.exp = null;
  await app.press('ลองอีกครั้ง');
  expect([getRequestedStatuses().length, shownOf('ไม่มีคูปองหมดอายุ')]).toEqual([4, ['ไม่มีคูปองหมดอายุ']]);
});
