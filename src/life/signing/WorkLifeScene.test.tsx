/*
 * Opens `WorkLifeScene` with a paid application and checks which documents it requires, what it
 * uploads and how it reacts to failures. The device pickers are mocked, so a test queues the file
 * before pressing the tile that asks for it. `open` merges a test's changes into a standard
 * payment and standard server answers, and returns helpers that attach files and read the recorded
 * requests. Tests may replace entries of `app.answers` between presses to change how the server
 * responds.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {onPickSinglePDF} from '@/core/device/documents';
import {onPickerPicture} from '@/core/device/pictures';
import type {JobsRequest} from '@/core/records/job';
import {sessionStore} from '@/core/session/sessionStore';
import WorkLifeScene from './WorkLifeScene';

// Jest hoists these calls above the imports, so the scene already gets the mocks when it is
// loaded.
jest.mock('@/core/device/documents', () => ({onPickSinglePDF: jest.fn()}));
jest.mock('@/core/device/pictures', () => ({onPickerPicture: jest.fn(), onPickerCamera: jest.fn()}));
jest.mock('@/platform/PdfView', () => ({PdfView: () => null}));

const NEWS = '/news/get_all';
const POINT = '/luckywheel/save_point';
const FOLLOWED = '/system/get_follow_all';
const UPLOAD = '/system/save-task-final-life';
const SEND = 'ยืนยันแจ้งงาน';
/**
 * With this `type_status` and `sign_method` the ID card is required and the health document is
 * optional. `id_cus` equals `id_key`, so submitting also requests `POINT`; a test that changes one
 * of them loses that request.
 */
const payment = {
  quo_num: 'KV1',
  id_cus: 'KV10001',
  id_key: 'KV10001',
  chanel_main: 'โอนเงิน',
  coupon_addon: null,
  type_status: 'auto',
  sign_method: 'offline',
  applicant: 'https://a/1.pdf',
};

/**
 * Counts up to give each test its own user ("user 1", "user 2"), since the tests share the
 * quotation KV1 and anything kept per user would otherwise carry over.
 */
let visits = 0;
beforeEach(() => sessionStore.set({cuscode: `user ${++visits}`, isTele: false}));

async function open(state = {}, answers = {}) {
  const life = [{contacts: {line: 'https://a/line', line_name: '@life'}}];
  const app = await openScreen(WorkLifeScene, {
    params: {item: {quo_num: 'KV1', fullName: 'มานี ใจดี'}, flow: 'LIFE', state: {...payment, ...state}},
    answers: {[NEWS]: {mycontact: {life}}, [POINT]: {}, [UPLOAD]: {}, ...answers},
  });
  return {
    ...app,
    async attachPicture(tile: string) {
      // Hands back the `info` it received, because the scene reads the field's `ref` from it to
      // decide where the picture belongs.
      jest.mocked(onPickerPicture).mockImplementationOnce(async (info, onPicked) => {
        onPicked?.({name: 'card.jpg', file: 'image', type: 'image/jpeg', uri: 'file:///card.jpg'}, info!);
      });
      await app.pick(tile, 'เลือกภาพ');
    },
    async attachDocument(tile: string) {
      // Queued before the press, which is what calls the picker. The file is named after its tile,
      // so "ประวัติสุขภาพ" is uploaded as "ประวัติสุขภาพ.pdf".
      jest
        .mocked(onPickSinglePDF)
        .mockResolvedValueOnce({name: `${tile}.pdf`, type: 'application/pdf', uri: 'file:///1.pdf'});
      await app.press(tile);
    },
    // A button without an accessibility state counts as enabled.
    canSend: () => !screen.getByRole('button', {name: SEND}).props.accessibilityState?.disabled,
    // Includes uploads that the server rejected or that failed, so its length counts attempts, not
    // successes.
    sent: () => app.requests.filter(({path}) => path === UPLOAD).map(({body}) => body),
    // Leaves out the news, which the scene loads on opening, so that the list shows just what
    // submitting causes.
    asked: () => app.requests.map(({path}) => path).filter((path) => path !== NEWS),
  };
}

test('submits a life insurance job with its documents', async () => {
  const app = await open();
  expect(app.canSend()).toBe(false);
  await app.attachPicture('บัตรประชาชน *');
  await app.attachDocument('ประวัติสุขภาพ');
  await app.press(SEND);
  expect(app.asked()).toEqual([POINT, UPLOAD]);
  // Comparing entries instead of objects also checks the order of the parts. `coupon_addon` is
  // null and `code_show` is absent in the payment, yet both are sent as empty strings.
  expect(Object.entries(app.sent()[0])).toEqual([
    ['flow', 'LIFE'],
    ['quo_num', 'KV1'],
    ['coupon_addon', ''],
    ['code_show', ''],
    ['sendtype', ''],
    ['chanel_main', 'โอนเงิน'],
    ['remark_send', ''],
    ['quetions1', ''],
    ['img_idcard', 'card.jpg'],
    ['img_health', 'ประวัติสุขภาพ.pdf'],
  ]);
  expect(screen.getByRole('link', {name: 'LINE @life'})).toBeTruthy();
  await app.press('ติดตามงาน');
  expect(app.moves).toEqual([['dispatch', 'FollowScene', {flow: 'ประกันชีวิต'}]]);
});

test('requires the application form and the quotation for a manually entered plan', async () => {
  // `id_key` now differs from `id_cus` (KV2 and KV10001). The news fails as well, which shows that
  // a job can be submitted without the contacts.
  const app = await open(
    {type_status: 'key', bill_idcard: 'https://a/card.jpg', id_key: 'KV2'},
    {[NEWS]: 'NETWORK_ERROR'},
  );
  await app.attachDocument('ใบคำขอเอาประกัน *');
  expect(app.canSend()).toBe(false);
  await app.attachDocument('ใบเสนอขาย *');
  await app.press(SEND);
  // The stored ID card isn't sent again. A job with different `id_cus` and `id_key` earns no play in the reward games.
  expect([app.asked(), Object.keys(app.sent()[0]).slice(-2)]).toEqual([[UPLOAD], ['applicant', 'quotation']]);
  expect(screen.getByText(/แจ้งงานสำเร็จ/)).toBeTruthy();
});

// Each case changes the standard payment in one respect that lifts the requirement. The renewal
// also has the type "key", which would require two documents if `bill_exp` weren't set.
test.each([
  ['is renewed', {type_status: 'key', bill_exp: 'https://a/old.pdf'}],
  ['was signed online', {sign_method: 'online'}],
  ['has its ID card on file', {bill_idcard: 'https://a/card.jpg'}],
])('requires no documents for an application that %s', async (_, state) => {
  const app = await open(state, {[NEWS]: 'NETWORK_ERROR'});
  expect(app.canSend()).toBe(true);
});

test('reports an unreadable document', async () => {
  const app = await open({bill_idcard: 'https://a/card.jpg'});
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  jest.mocked(onPickSinglePDF).mockRejectedValueOnce(new Error('no room'));
  await app.press('ประวัติสุขภาพ');
  // A result of `false` differs from a rejection: it leads to the request to choose a PDF, the
  // second of the messages expected below.
  jest.mocked(onPickSinglePDF).mockResolvedValueOnce(false);
  await app.press('ประวัติสุขภาพ');
  expect(app.messages).toEqual(['เปิดไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง', 'กรุณาเลือกไฟล์ PDF']);
  await app.attachDocument('ประวัติสุขภาพ');
  await app.press(SEND);
  expect(app.sent()[0].img_health).toBe('ประวัติสุขภาพ.pdf');
});

test("the user can't submit a job while a document is loading", async () => {
  const app = await open({bill_idcard: 'https://a/card.jpg'});
  // Replaced by the promise's `resolve` once the mock runs, so the test decides when reading ends.
  // Calling `onChosen` first reports that a file was chosen while its content is still pending.
  let read = () => {};
  jest.mocked(onPickSinglePDF).mockImplementationOnce(async (onChosen) => {
    onChosen?.();
    await new Promise<void>((resolve) => {
      read = resolve;
    });
    return {name: 'slow.pdf', type: 'application/pdf', uri: 'file:///1.pdf'};
  });
  await app.press('ประวัติสุขภาพ');
  expect(app.canSend()).toBe(false);
  read();
  await app.settle();
  await app.press(SEND);
  expect(app.sent()[0].img_health).toBe('slow.pdf');
});

// The upload leaves out an ID card whose `uri` equals `bill_idcard`. The new picture has a
// different `uri`, so it is sent.
test('a new ID card replaces the stored ID card', async () => {
  const app = await open({bill_idcard: 'https://a/card.jpg'});
  await app.attachPicture('บัตรประชาชน * แนบแล้ว');
  await app.press(SEND);
  expect(app.sent()[0].img_idcard).toBe('card.jpg');
});

test('keeps the attachments of a rejected job', async () => {
  const app = await open({}, {[UPLOAD]: {success: false, message: 'เปิดไฟล์ไม่ได้'}, [FOLLOWED]: []});
  await app.attachPicture('บัตรประชาชน *');
  await app.press(SEND);
  expect(app.messages).toEqual(['เปิดไฟล์ไม่ได้']);
  // From here on the upload's outcome is unknown instead of negative, and at first the list of
  // followed jobs can't be read either.
  app.answers[UPLOAD] = 'NETWORK_ERROR';
  app.answers[FOLLOWED] = 'NETWORK_ERROR';
  await app.press(SEND);
  app.answers[FOLLOWED] = ({filter}: JobsRequest) => (filter === 'ประกันชีวิต' ? [{quo_num: 'KV1'}] : []);
  await app.press(SEND);
  // Three presses cause two uploads. No upload was answered with a success; the job counts as sent
  // because the followed jobs now contain KV1.
  expect([app.sent().length, shownOf(/แจ้งงานสำเร็จ/)]).toEqual([2, [/แจ้งงานสำเร็จ/]]);
});
