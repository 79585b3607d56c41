/*
 * Tests the rank request screen from the user's side. The tests open it with prepared server
 * answers, find controls by their Thai labels, and compare the recorded requests, messages and
 * navigation. Answers are stored by endpoint path and can be replaced while the screen is open,
 * which is how a failure and the recovery from it are played through. Picking, taking and stamping
 * pictures are mocked, so the file name tells which way an image has taken.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {choosePicture, takePhotoIfAllowed} from '@/platform/pictures';
import {stampPicture} from '@/platform/stampPicture';
import ChangeRank from './ChangeRank';

// Jest moves these calls above the imports, so the screen gets the mocks when it loads. The
// factories therefore can't use `picture`, and the pictures are set further down.
jest.mock('@/platform/pictures', () => ({choosePicture: jest.fn(), takePhotoIfAllowed: jest.fn()}));
jest.mock('@/platform/stampPicture', () => ({stampPicture: jest.fn(async () => 'file:///stamped.jpg')}));

const TERM = '/rank/get_over_date';
const CARD = '/rank/get_card_ins';
const SAVE = '/rank/change_rank';
const SALES = '/rank/dashboard_sale';
const SEND = 'ส่งคำขอ';
const CARD_PICTURE = 'กรุณาแนบบัตรนายหน้า*';
const EXTRA = 'เอกสารเพิ่มเติม (ถ้ามี)';

const picture = (name: string) => ({uri: `file:///${name}`, type: 'image/jpeg', name, width: 100, height: 60});
jest.mocked(choosePicture).mockResolvedValue(picture('picked.jpg'));
jest.mocked(takePhotoIfAllowed).mockResolvedValue(picture('photo.jpg'));

const item = {cuscode: 'KV1', rank_type: '2', sale: 1250.5};
/**
 * Opens the screen for a user who can send both kinds of request. `isWait` is '0' in one answer
 * and `false` in the other; both have to count as not pending.
 */
const open = async () => {
  const app = await openScreen(ChangeRank, {
    params: {item},
    answers: {
      [TERM]: {isOver30: true, isWait: '0'},
      [CARD]: {isWait: false, cardStatus: true, checkRank: true},
      [SAVE]: {},
    },
  });
  const getSentRequests = () => app.requests.filter(({path}) => path === SAVE).map(({body}) => body);
  return {...app, getSentRequests: getSentRequests};
};
/**
 * Returns the URI of the image shown under a label. Other elements may have the same label, so
 * this takes the first one with a `source`; `undefined` if there is none.
 */
const shown = (label: string) => screen.queryAllByLabelText(label).find(({props}) => props.source)?.props.source.uri;
const success = [['dispatch', 'Profile', {}]];

test('sends a rank request based on sales even if no image is attached', async () => {
  const app = await open();
  await app.press(SEND);
  // The amount is sent as formatted text: 1250.5 becomes '1,250.50'. Fields without a value are
  // sent empty rather than left out.
  expect(app.getSentRequests()).toEqual([
    {
      type: 'ขึ้นระดับตามยอดสะสม',
      kwb: 'KV1',
      rank_now: '2',
      amount_sale: '1,250.50',
      filecheck: '',
      type_card: '',
      type_insure: '',
    },
  ]);
  expect([app.messages, app.moves]).toEqual([['ส่งคำขอสำเร็จ'], success]);
});

test('rejects images other than JPG and PNG', async () => {
  const app = await open();
  // Applies to the next pick only. After that, `picked.jpg` is the default again.
  jest.mocked(choosePicture).mockResolvedValueOnce({...picture('a.gif'), type: 'image/gif'});
  await app.pick(EXTRA, 'เลือกภาพ');
  expect([app.messages, shown(EXTRA)]).toEqual([['ใช้ภาพนี้ไม่ได้ กรุณาลองใหม่อีกครั้ง หรือเลือกไฟล์ JPG หรือ PNG'], undefined]);
});

test('adds the watermark only to photos that the user takes with the camera', async () => {
  const app = await open();
  await app.pick(EXTRA, 'เลือกภาพ');
  // This type is already selected. Choosing it again mustn't drop the image.
  await app.press('ตามยอดสะสม');
  expect(shown(EXTRA)).toBe('file:///picked.jpg');
  expect(stampPicture).not.toHaveBeenCalled();

  // The questions about the card are answered, but its picture is missing, so the last press sends
  // nothing. The image attached for sales doesn't count.
  for (const name of ['มีบัตรนายหน้า', 'ประกันชีวิต', 'บัตรตัวแทน', SEND]) await app.press(name);
  expect(app.getSentRequests()).toEqual([]);
  await app.pick(CARD_PICTURE, 'ถ่ายภาพ');
  expect(shown(CARD_PICTURE)).toBe('file:///stamped.jpg');
  // Each type keeps its own image while the user switches between them, and the answers about the
  // card are kept too.
  await app.press('ตามยอดสะสม');
  expect(shown(EXTRA)).toBe('file:///picked.jpg');
  await app.press('มีบัตรนายหน้า');
  await app.press(SEND);
  expect(app.getSentRequests()).toEqual([
    expect.objectContaining({filecheck: 'photo.jpeg', type_card: 'B', type_insure: 'B'}),
  ]);
});

test("shows a retry button instead of the form if the user's eligibility fails to load", async () => {
  const app = await openScreen(ChangeRank, {params: {item}, answers: {[TERM]: {isOver30: true}}});
  expect(screen.queryByText(/บัตรนายหน้า/)).toBeNull();
  app.answers[CARD] = {cardStatus: true, checkRank: true};
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText('1,250.50')).toBeOnTheScreen();
});

test("fetches the user's sales if the previous screen has not passed them on", async () => {
  const app = await openScreen(ChangeRank, {
    answers: {[TERM]: {isOver30: true}, [CARD]: {}, [SALES]: {members: {sale: 900}}},
  });
  expect(screen.getByText('900')).toBeOnTheScreen();
  // The two eligibility checks and the sales.
  expect(app.requests).toHaveLength(3);
});

// 0 means that there are no sales, `null` that they're unknown, which is no reason for this
// warning. Only `undefined` makes the screen fetch the sales, so no answer is prepared for that.
test.each([
  [0, 1],
  [null, 0],
  [900, 0],
])('with sales of %s, shows %i warnings about missing sales', async (sale, times) => {
  await openScreen(ChangeRank, {params: {item: {...item, sale}}, answers: {[TERM]: {isOver30: true}, [CARD]: {}}});
  expect(screen.queryAllByText(/ยังไม่มียอดสะสม/)).toHaveLength(times);
});

test('shows why the server has refused a request', async () => {
  const app = await open();
  // Here, `isWait` is set because of another request. It doesn't mean that this one has arrived.
  app.answers[TERM] = {isOver30: true, isWait: true};
  app.answers[SAVE] = {success: false, message: 'ปิดปรับปรุง'};
  await app.press(SEND);
  expect([app.messages, app.moves]).toEqual([['ปิดปรับปรุง'], []]);
  // A refusal is a definite answer, so the next press may send the request again. This makes two
  // in all.
  app.answers[SAVE] = {};
  await app.press(SEND);
  expect([app.getSentRequests().length, app.moves]).toEqual([2, success]);
});

test.each([
  ['sales', TERM, []],
  ['a licence card', CARD, ['มีบัตรนายหน้า', 'ประกันชีวิต', 'บัตรตัวแทน']],
])('does not resend a request based on %s if the server reports it as pending', async (_, check, choices) => {
  const app = await open();
  for (const choice of choices) await app.press(choice);
  if (choices.length) await app.pick(CARD_PICTURE, 'เลือกภาพ');
  app.answers[SAVE] = 'NETWORK_ERROR';
  app.answers[check] = 'NETWORK_ERROR';
  await app.press(SEND);
  await app.press(SEND);
  // Neither the request nor the check got a response, so it's uncertain whether the request has
  // arrived. The second press may only repeat the check: two messages, but one request.
  expect([app.getSentRequests().length, app.messages.length]).toEqual([1, 2]);
  // Now the check finds the request pending, so the third press ends as a success without sending
  // anything.
  app.answers[check] = {isWait: true};
  await app.press(SEND);
  expect([app.getSentRequests().length, app.moves]).toEqual([1, success]);
});
