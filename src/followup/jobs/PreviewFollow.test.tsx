import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {TextInput} from 'react-native';
import {sessionStore} from '@/core/session/sessionStore';
import PreviewFollow from './PreviewFollow';

jest.mock('@/components/cards/CardInsurerFiles', () => {
  const {Text} = jest.requireActual('react-native');
  return {CardInsurerFiles: ({files}: {files: string[]}) => <Text>ไฟล์ {files.join(' ')}</Text>};
});

const LOG = '/system/get-endorse-log';
const SAVE = '/system/save-endorse';
const BUTTON = 'แจ้งสลักหลัง';
const TEXT = 'แก้เป็นบ้านเลขที่ 99/1-2, หมู่ 3';

let visits = 0;
beforeEach(() => sessionStore.set({cuscode: `user ${++visits}`}));

const open = (press: string, answers: object = {}, data: (string | null)[] = ['', 'policy.pdf', null]) =>
  openScreen(PreviewFollow, {
    params: {data, state: {quo_num: 'KV1'}, press: {press}},
    answers: {[LOG]: [], [SAVE]: {}, ...answers},
  });
const button = () => screen.getByRole('button', {name: BUTTON});
const saved = ({requests}: Awaited<ReturnType<typeof open>>) =>
  requests.filter(({path}) => path === SAVE).map(({body}) => body);

test('hides the endorsement form at the stage at which the policy was requested from the insurer', async () => {
  const app = await open('insurance');
  expect(screen.getByText('ไฟล์ policy.pdf')).toBeTruthy();
  expect([screen.queryByRole('button', {name: BUTTON}), app.requests]).toEqual([null, []]);
});

test('shows no files for a stage without files', async () => {
  await open('copy_prb', {}, ['', null]);
  expect(screen.queryByText(/^ไฟล์/)).toBeNull();
});

test('sends an endorsement request exactly as the user typed it', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockImplementation(() => {});
  // A server may send null for an empty log.
  const app = await open('copy_prb', {[LOG]: {success: true, result: null}});
  await app.press(BUTTON);
  await app.type('รายละเอียด', '  ');
  await app.press(BUTTON);
  expect([saved(app), focus.mock.calls.length]).toEqual([[], 2]);
  await app.type('รายละเอียด', TEXT);
  fireEvent.press(button());
  fireEvent.press(button());
  await app.settle();
  expect(saved(app)).toEqual([{quo_num: 'KV1', reply_reject_back: TEXT}]);
  expect([app.messages, screen.getByLabelText('รายละเอียด').props.value]).toEqual([['แจ้งสลักหลังสำเร็จ'], '']);
  expect(button()).toBeDisabled();
});

test.each([
  [{success: false, message: 'ปิดรับแล้ว'}, 'ปิดรับแล้ว'],
  ['NETWORK_ERROR', 'เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'],
])('keeps the typed endorsement request if it could not be saved (response %j)', async (answer, message) => {
  const app = await open('copy_insurance', {[SAVE]: answer});
  await app.type('รายละเอียด', TEXT);
  await app.press(BUTTON);
  await app.settle(20_000);
  expect([app.messages, screen.getByLabelText('รายละเอียด').props.value]).toEqual([[message], TEXT]);
  expect(button()).toBeEnabled();

  app.unmount();
  const again = await open('copy_insurance');
  await again.press(BUTTON);
  expect(saved(again)).toEqual([{quo_num: 'KV1', reply_reject_back: TEXT}]);
  again.unmount();
  await open('copy_insurance');
  expect(screen.getByLabelText('รายละเอียด').props.value).toBe('');
});

const TAKEN = 'งานนี้แจ้งสลักหลังเรื่องอื่นไปแล้ว ระบบจึงไม่ได้บันทึกเรื่องนี้ กรุณาติดต่อเจ้าหน้าที่คูฟ';
const ASKED = 'งานนี้แจ้งสลักหลังแล้ว\nหากต้องแก้ไขเรื่องอื่น กรุณาติดต่อเจ้าหน้าที่คูฟ';

test.each([
  ['the user retries the same text', TEXT, TEXT, 'แจ้งสลักหลังสำเร็จ', ''],
  ['the user has changed the text', 'อื่นๆ', TEXT, TAKEN, 'อื่นๆ'],
  ['the request came from another device', TEXT, 'อื่นๆ', TAKEN, TEXT],
])('sends no second endorsement request if the job already has one (%s)', async (_, text, held, told, left) => {
  const app = await open('copy_insurance', {[SAVE]: 'NETWORK_ERROR'});
  app.answers[LOG] = 'NETWORK_ERROR';
  await app.type('รายละเอียด', TEXT);
  await app.press(BUTTON);
  // Doesn't send the request again, as it isn't known yet whether the first one has arrived.
  await app.press(BUTTON);
  expect([app.messages.length, saved(app).length]).toEqual([2, 1]);
  await app.type('รายละเอียด', text);
  app.answers[LOG] = [{quo_num: 'KV1', reply_reject_back: held}];
  await app.press(BUTTON);
  expect([app.messages.slice(2), saved(app).length]).toEqual([[told], 1]);
  expect(screen.getByLabelText('รายละเอียด').props.value).toBe(left);
  // The form keeps showing whether the saved request is the user's own.
  expect(screen.getByText(left ? TAKEN : ASKED)).toBeTruthy();
});

test('allows only one endorsement request per job', async () => {
  const app = await open('copy_insurance', {[LOG]: 'NETWORK_ERROR'});
  expect(button()).toBeDisabled();
  let answer = (_log: object[]) => {};
  app.answers[LOG] = new Promise<object[]>((done) => (answer = done));
  await app.press('ลองอีกครั้ง');
  expect(button()).toBeBusy();
  answer([{quo_num: 'KV1'}]);
  await app.settle();
  expect(button()).not.toBeBusy();
  expect(button()).toBeDisabled();
  expect(screen.getByText(ASKED)).toBeTruthy();
});
