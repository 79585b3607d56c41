/*
 * Drives the second step of a non-motor job against canned server answers: documents, signature,
 * submission and the requirements of the insurer. `open` mounts the screen for a given `flow` and
 * returns helpers that attach a file, sign and list the requests. The default insurer `A` isn't
 * among those exempt from a signature, so tests that submit for it sign first. As each test has
 * its own user code, KV1 can be used throughout.
 */
import {openScreen} from '@test/openScreen';
import {PICTURE, scrawl} from '@test/signaturePad';
import {fireEvent, screen} from '@testing-library/react-native';
import {onPickerPicture} from '@/core/device/pictures';
import {sessionStore} from '@/core/session/sessionStore';
import {usePageCloseWarning} from '@/platform/usePageEnd';
import Work2Non from './Work2Non';

// Pictures, SVG drawing and the writing of PNG files are replaced, so a signature can be drawn and
// saved without a device. `writePng` just returns a path made from the name it is given.
jest.mock('@/core/device/pictures', () => ({onPickerPicture: jest.fn(), onPickerCamera: jest.fn()}));
jest.mock('@/platform/usePageEnd');
jest.mock('react-native-svg', () => require('@test/signaturePad').svg);
jest.mock('@/platform/pngFile', () => ({writePng: async (name: string) => `file:///${name}`}));

const RULES = '/company/getReqPhoto';
const COVER = '/company/getReqCover';
const POINT = '/luckywheel/save_point';
const UPLOAD = '/system/save-task-nonmotor-final';
const FOLLOWED = '/system/get_follow_all';
const SEND = 'ยืนยันแจ้งงาน';
const SIGN = 'แนบลายเซ็น*';
/**
 * The premium lies 0.01 above the limit of 2,000 baht, so the default job earns a game.
 */
const record = {
  quo_num: 'KV1',
  id_cus: 'KV10001',
  id_key: 'KV10001',
  company: 'A',
  amount_inc: '2,000.01',
  name: 'สมหญิง',
  lastname: 'ใจดี',
  type_insure: 'ประกันบ้าน',
};

let visits = 0;
beforeEach(() => sessionStore.set({cuscode: `user ${++visits}`, isKVX: false}));

async function open(flow: string, state = {}, answers = {}) {
  const app = await openScreen(Work2Non, {
    params: {item: {quo_num: 'KV1'}, flow, state: {...record, ...state}, formOBJ: {building_age: 12}},
    answers: {[RULES]: {signature: ['B']}, [COVER]: {isReqCover: '0'}, [POINT]: {}, [UPLOAD]: {}, ...answers},
  });
  const attach = async (tile: string) => {
    // The file is named after the tile's `ref`. A test can therefore tell from the request body
    // that each image landed under its own key.
    jest.mocked(onPickerPicture).mockImplementationOnce(async (info, onPicked) => {
      const name = `${info?.ref}.jpg`;
      onPicked?.({name, file: 'image', type: 'image/jpeg', uri: `file:///${name}`}, info!);
    });
    await app.pick(tile, 'เลือกภาพ');
  };
  const sign = async () => {
    await app.press(SIGN);
    // An empty pad can't be confirmed, so `scrawl` has to draw before the press.
    expect(screen.getByRole('button', {name: 'ยืนยัน'})).toBeDisabled();
    scrawl();
    await app.press('ยืนยัน');
  };
  // Both requests for requirements run on opening and are left out, which leaves those caused by a
  // submission.
  const asked = () => app.requests.map(({path}) => path.split('?')[0]).filter((path) => ![RULES, COVER].includes(path));
  return {...app, attach, sign, asked};
}
const canSend = () => !screen.getByRole('button', {name: SEND}).props.accessibilityState?.disabled;
const isSent = () => screen.queryByText(/แจ้งงานสำเร็จ/) !== null;

test('submits a job with its documents and signature', async () => {
  const app = await open('HOME');
  await app.attach('ทะเบียนบ้าน *');
  await app.attach('บัตรประชาชน *');
  // Both documents are attached, but the signature is still missing.
  expect(canSend()).toBe(false);
  await app.sign();
  expect(screen.getByLabelText('ลายมือชื่อผู้เอาประกันภัย').props.source.uri).toBe(`data:image/png;base64,${PICTURE}`);
  const button = screen.getByRole('button', {name: SEND});
  // The second press comes before the first submission has finished and must not cause a second
  // pair of requests.
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle();
  expect(app.asked()).toEqual([POINT, UPLOAD]);
  // `building_age` was given as the number 12 in `formOBJ` and goes out as text.
  expect(app.requests.at(-1)?.body).toMatchObject({
    flow: 'HOME',
    building_age: '12',
    img_home_regis: 'img_home_regis.jpg',
    img_idcard: 'img_idcard.jpg',
    sign_beneficiary: 'signature_beneficiary.png',
  });
  expect([isSent(), canSend()]).toEqual([true, false]);
  await app.press(/^ติดตามงาน/);
  expect(app.moves).toEqual([['dispatch', 'FollowScene', {flow: 'ประกันบ้าน'}]]);
});

test('keeps the attached files of a refused job for another attempt', async () => {
  const app = await open('PA', {}, {[UPLOAD]: {success: false, message: 'เลขบัตรไม่ถูกต้อง'}, [FOLLOWED]: []});
  await app.sign();
  // A browser warns the user before it closes the page.
  expect(jest.mocked(usePageCloseWarning).mock.lastCall?.[0]()).toBe(true);
  await app.attach('บัตรประชาชน *');
  await app.press(SEND);
  expect([app.messages, isSent()]).toEqual([['เลขบัตรไม่ถูกต้อง'], false]);
  // The signature and the ID card survive the refusal, so the second press needs no new input.
  app.answers[UPLOAD] = {};
  await app.press(SEND);
  expect(app.requests.at(-1)?.body).toMatchObject({sign_beneficiary: 'signature_beneficiary.png'});
  expect(isSent()).toBe(true);
});

test('asks for no signature if the insurer does not require one', async () => {
  // Insurer `B` is in the `signature` list, hence no signature tile. A premium of exactly 2,000.00
  // isn't above the limit, so POINT is missing from the expected requests. `isReqCover` adds the
  // application form as a second document.
  const app = await open('GROUP', {company: 'B', amount_inc: '2,000.00'}, {[COVER]: {isReqCover: true}});
  expect(screen.queryByText(SIGN)).toBeNull();
  await app.attach('บัตรประชาชน *');
  expect(canSend()).toBe(false);
  await app.attach('ใบคำขอ *');
  await app.press(SEND);
  expect([app.asked(), isSent()]).toEqual([[UPLOAD], true]);
});

test("offers a retry if the insurer's requirements fail to load", async () => {
  const app = await open('HEALTH', {}, {[COVER]: 'NETWORK_ERROR'});
  expect(screen.queryByText('ใบคำขอ *')).toBeNull();
  // The retry gets a good answer, after which the extra tile appears and the notice goes away.
  app.answers[COVER] = {isReqCover: true};
  await app.press('ลองอีกครั้ง');
  expect(screen.getByRole('button', {name: 'ใบคำขอ *'})).toBeTruthy();
  expect(screen.queryByText('ลองอีกครั้ง')).toBeNull();
});

test('lets tele-sales staff submit accident insurance without documents', async () => {
  // The requirements fail to load on purpose: with nothing to attach or sign, the failure must not
  // hold up the submission.
  sessionStore.set({isKVX: true});
  const app = await open('PA', {company: 'ซมโปะประกันภัย'}, {[RULES]: 'NETWORK_ERROR'});
  expect(screen.queryByText(/บัตรประชาชน|แนบลายเซ็น/)).toBeNull();
  await app.press(SEND);
  expect(isSent()).toBe(true);
});
