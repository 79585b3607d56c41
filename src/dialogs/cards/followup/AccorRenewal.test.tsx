/*
 * Runs the card of an expiring policy on a test screen that answers the SMS endpoint and records
 * messages, requests and navigation. The tests cover which rows and buttons a record leads to,
 * folding, and the limit of one reminder a day, including failed requests and double presses.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {RenewalItem} from '@/core/records/renewal';
import {AccorRenewal} from './AccorRenewal';

const SMS = '/report/sms_exp';
const WARNING = 'ส่งได้เพียงวันละ 1 ครั้งเท่านั้น';
/**
 * Allows everything: it is waiting, has a price, and may get a reminder today. Each test changes
 * only the fields it is about.
 */
const policy: RenewalItem = {
  quo_num: 'KV1',
  type_insure: '',
  idcar: '1กข1234',
  name: 'สมหญิง',
  date_diff: 'เหลือ 5 วัน',
  tel: '0812345678',
  amount_inc_prb: '14500.5',
  status: 'wait',
  sms_status: 1,
  sms_today: 1,
};
/**
 * The card starts expanded, because the buttons and the phone number are inside the part that
 * folds. The default answer to a reminder is a success.
 */
const open = (more: object = {}, onRemind?: () => void) =>
  openScreen(
    () => (
      <AccorRenewal
        item={{...policy, ...more}}
        value={[0]}
        onDelete={() => {}}
        openFlashMessage={openFlashMessage}
        onRemind={onRemind}
      />
    ),
    {answers: {[SMS]: {}}},
  );
const actions = () => ['ต่ออายุ', 'ส่ง sms'].filter((name) => screen.queryByRole('button', {name}));

// "14500.5" is written as money, with two decimals and the unit. The text that asks the user to
// contact the staff stays as it is and removes both buttons, although the status is still "wait".
test.each([
  [{}, '14,500.50 บาท', ['ต่ออายุ', 'ส่ง sms']],
  [{sms_status: 0}, '14,500.50 บาท', ['ต่ออายุ']],
  [{status: 'success'}, '14,500.50 บาท', []],
  [{amount_inc_prb: 'ติดต่อเจ้าหน้าที่'}, 'ติดต่อเจ้าหน้าที่', []],
])('an expiring policy with %j shows the price "%s"', async (more, price, offered) => {
  await open(more);
  expect(screen.getByText(price)).toBeTruthy();
  expect(actions()).toEqual(offered);
});

// `null` counts as a motor policy, but `undefined` doesn't. The spread in `open` copies an
// explicit `undefined`, so that case really replaces the empty string in `policy`.
test.each([
  ['ประกันรถ', 'เลขทะเบียน'],
  [null, 'เลขทะเบียน'],
  ['ประกันบ้าน', 'ประเภทประกัน'],
  [undefined, 'ประเภทประกัน'],
])('an expiring policy of the type %j shows the row "%s"', async (type_insure, label) => {
  await open({type_insure});
  const labels = shownOf('เลขทะเบียน', 'ประเภทประกัน');
  expect(labels).toEqual([label]);
});

test('the toggle expands and collapses the card of an expiring policy', async () => {
  const app = await open();
  await app.press('ซ่อนรายละเอียด');
  expect([actions(), shownOf('081-234-5678')]).toEqual([[], []]);
  await app.press('ดูรายละเอียด');
  await app.press('ต่ออายุ');
  expect(app.moves).toEqual([['route', 'DetailExp', {item: policy}]]);
});

test('sends the customer only one reminder a day', async () => {
  const onRemind = jest.fn();
  const app = await open({}, onRemind);
  // Neither a refusal by the server nor a network error may use up the day's reminder. The
  // server's message is shown word for word.
  for (const failure of [{success: false, message: 'เบอร์ไม่ถูกต้อง'}, 'NETWORK_ERROR']) {
    app.answers[SMS] = failure;
    await app.press('ส่ง sms');
  }
  expect(app.messages).toEqual(['เบอร์ไม่ถูกต้อง', expect.any(String)]);
  expect(onRemind).not.toHaveBeenCalled();

  app.answers[SMS] = {};
  // Both presses happen before the answer arrives, so the second one must be ignored. The press
  // after `settle` only brings the warning. That makes three requests: two failures and one
  // success.
  fireEvent.press(screen.getByRole('button', {name: 'ส่ง sms'}));
  fireEvent.press(screen.getByRole('button', {name: 'ส่ง sms'}));
  await app.settle();
  await app.press('ส่ง sms');
  expect(app.messages.slice(2)).toEqual(['ส่ง SMS แจ้งต่ออายุเรียบร้อยแล้ว', WARNING]);
  expect(onRemind).toHaveBeenCalledTimes(1);
  expect(app.requests).toHaveLength(3);
  expect(app.requests[2]).toEqual({path: SMS, body: policy});
});

// The number, the text and the boolean all mean that today's reminder is used up, so the press
// warns without a request.
test.each([0, '0', false])('sends no further reminder if `sms_today` is %j', async (sms_today) => {
  const app = await open({sms_today});
  await app.press('ส่ง sms');
  expect([app.messages, app.requests]).toEqual([[WARNING], []]);
});
