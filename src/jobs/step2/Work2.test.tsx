/*
 * Drives the second step of a motor job against canned server answers and checks the requests,
 * messages and navigation that follow. `open` mounts the screen with a default record and answers
 * that a test can override, and `openReady` also attaches the car copy, which the record lacks.
 * All tests share the job number KV1 but get a user code of their own. Tests that mount the screen
 * twice rely on what the first visit left behind for the same user and job.
 */
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {onPickerPicture} from '@/core/device/pictures';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';
import Work2 from './Work2';

// Replaces the device pickers, so no gallery or camera opens. `attach` supplies the picked file
// instead.
jest.mock('@/core/device/pictures', () => ({onPickerPicture: jest.fn(), onPickerCamera: jest.fn()}));

const RULES = '/company/getReqPhoto';
const POINT = '/luckywheel/save_point';
const UPLOAD = '/system/save-task-final';
const FOLLOWED = '/system/get_follow_all';
const COUPON = '/coupon/generateNewCouponPromotion';
const SEND = 'บันทึกข้อมูลแจ้งงาน';

const picture = (name: string): PickedFile => ({name, file: 'image', type: 'image/jpeg', uri: `file:///${name}`});
/**
 * The record's insurer `A` isn't in `company`, so the optional car photo card stays hidden by
 * default. With `couponPromotion` off, the default flow makes no coupon request.
 */
const rules = {company: ['ไทยศรีประกันภัย'], couponPromotion: false, minAmountCoupon: 15_000, total_point: 0};
/**
 * `id_cus` equals `id_key` here, and a later case changes `id_cus` to turn the reward game off.
 * The ID card is already in the record, which leaves the car copy as the document to attach.
 */
const record = {
  quo_num: 'KV1',
  id_cus: 'KV10001',
  id_key: 'KV10001',
  type_work: 'งานใหม่',
  company: 'A',
  type_pay: 0,
  name: 'สมหญิง',
  lastname: 'ใจดี',
  amount_inc_prb: '15,000.00',
  img_idcard: picture('id.jpg'),
  drivers: [],
};

/**
 * Grows across the whole file, so the first test runs as `user 1`, the second as `user 2`, and
 * each row of a table counts as a test of its own.
 */
let visits = 0;
beforeEach(() => sessionStore.set({cuscode: `user ${++visits}`, isMember: false}));

/**
 * Overrides are spread last, so they win over the defaults. `state` changes the job record,
 * `answers` the server's replies by path, and `item` the separate route parameter of that name.
 */
async function open(state = {}, answers = {}, item = {}) {
  const app = await openScreen(Work2, {
    params: {item: {quo_num: 'KV1', ...item}, flow: 'AUTO', state: {...record, ...state}},
    answers: {[RULES]: rules, [POINT]: {}, [UPLOAD]: {}, [FOLLOWED]: [], ...answers},
  });
  // The mock is queued for a single pick and must be in place before the tile is pressed. It hands
  // `info` back because the screen stores the file under the `ref` in it.
  const attach = async (tile: string, name: string) => {
    jest.mocked(onPickerPicture).mockImplementationOnce(async (info, onPicked) => onPicked?.(picture(name), info!));
    await app.pick(tile, 'เลือกภาพ');
  };
  /** Attaches all required documents except the ID card, whose image is already in the record. */
  const attachDocuments = async (carCopy = 'car.jpg') => {
    await attach('สำเนารถ *', carCopy);
  };
  // Keeps the order of the requests but cuts off query strings and drops the one for the insurer's
  // requirements, so the expected lists contain just what a submission causes.
  const asked = () => app.requests.map(({path}) => path.split('?')[0]).filter((path) => path !== RULES);
  return {...app, attach, attachDocuments, asked};
}

/** Opens the screen and attaches the required documents. */
async function openReady(...given: Parameters<typeof open>) {
  const app = await open(...given);
  await app.attachDocuments();
  return app;
}
const isSent = () => screen.queryByText(/แจ้งงานสำเร็จ/) !== null;

test('submits a job with its documents', async () => {
  const app = await open();
  // The ID card alone isn't enough: the car copy is still missing.
  expect(screen.getByRole('button', {name: SEND})).toBeDisabled();
  await app.attachDocuments();
  const button = screen.getByRole('button', {name: SEND});
  // Both presses happen before any response is processed. The second must not start another
  // submission, so one POINT and one UPLOAD are expected below.
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle();
  expect(app.asked()).toEqual([POINT, UPLOAD]);
  // The recorded body shows an attached file by its name.
  expect(app.requests.at(-1)?.body).toMatchObject({quo_num: 'KV1', img_idcard: 'id.jpg', img_copy_car: 'car.jpg'});
  expect(isSent()).toBe(true);
  expect(screen.getByText(/ลุ้นของรางวัล"/)).toBeTruthy();
  expect(screen.getByRole('button', {name: SEND})).toBeDisabled();
  await app.press(/^ติดตามงาน/);
  expect(app.moves).toEqual([['dispatch', 'FollowScene', {flow: 'ประกันรถ'}]]);
});

test('keeps the documents of a refused job for another attempt', async () => {
  const app = await openReady({}, {[UPLOAD]: {success: false, message: 'เลขตัวถังไม่ถูกต้อง'}});
  await app.press(SEND);
  expect([app.messages, isSent()]).toEqual([['เลขตัวถังไม่ถูกต้อง'], false]);
  // The second attempt uploads again but doesn't ask for the game again, hence one POINT and two
  // UPLOADs. FOLLOWED is filtered out because this test doesn't depend on whether the app looks
  // the job up after a refusal.
  app.answers[UPLOAD] = {};
  await app.press(SEND);
  expect(app.asked().filter((path) => path !== FOLLOWED)).toEqual([POINT, UPLOAD, UPLOAD]);
  expect(app.requests.at(-1)?.body).toMatchObject({img_idcard: 'id.jpg', img_copy_car: 'car.jpg'});
  expect(isSent()).toBe(true);
});

test.each([
  [false, 'กรุณาไปที่เมนู "ติดตามงาน"'],
  [true, 'กรุณาติดต่อเจ้าหน้าที่คูฟ'],
])('with isMember=%s, explains how to correct a job that was submitted on another device', async (isMember, way) => {
  sessionStore.set({isMember});
  // The refusal says that the job is already in the system, and the list of followed jobs confirms
  // it by containing KV1. The app then explains the situation instead of reporting success.
  const refused = {success: false, message: 'งานนี้ถูกแจ้งเข้าระบบแล้ว'};
  const app = await openReady({}, {[UPLOAD]: refused, [FOLLOWED]: [{quo_num: 'KV1'}]});
  await app.press(SEND);
  await app.press('ปิด');
  expect([isSent(), app.moves]).toEqual([false, []]);
  // The attached files are still there.
  await app.press(SEND);
  expect(screen.getByText(/ไม่ได้บันทึกข้อมูลและเอกสาร/)).toHaveTextContent(way, {exact: false});
  await app.press('ติดตามงาน');
  expect([isSent(), app.moves]).toEqual([false, [['dispatch', 'FollowScene', {flow: 'ประกันรถ'}]]]);
});

test('does not submit a job again if only the response was lost', async () => {
  // Both the upload and the lookup of followed jobs fail, so the outcome of the first press is
  // unknown.
  const app = await openReady({}, {[UPLOAD]: 'NETWORK_ERROR', [FOLLOWED]: 'NETWORK_ERROR'});
  await app.press(SEND);
  expect([app.messages.length, isSent()]).toEqual([1, false]);
  // The app can't find out yet whether the job has arrived, so it doesn't submit it again.
  app.answers[UPLOAD] = {};
  await app.press(SEND);
  expect([app.messages.length, isSent()]).toEqual([2, false]);
  // Now the lookup finds KV1. The third press therefore ends in success without an upload, and the
  // total stays at one upload over three presses.
  app.answers[FOLLOWED] = [{quo_num: 'KV1'}];
  await app.press(SEND);
  expect(app.asked().filter((path) => path === UPLOAD)).toHaveLength(1);
  expect(isSent()).toBe(true);
});

test('does not submit a job again if the upload finished after the user had left the screen', async () => {
  // The first visit ends with a refusal, so its documents and its game remain for the next visit.
  // That is why the second one attaches nothing and asks for UPLOAD but not for POINT.
  const before = await openReady({}, {[UPLOAD]: {success: false, message: 'เลขตัวถังไม่ถูกต้อง'}});
  await before.press(SEND);
  before.unmount();
  // A placeholder until the upload is requested. From then on it holds the promise's resolver,
  // which lets the test answer after the screen is gone.
  let answer = (_: object) => {};
  const app = await open({}, {[UPLOAD]: () => new Promise((resolve) => (answer = resolve))});
  await app.press(SEND);
  expect(app.asked()).toEqual([UPLOAD]);
  // The user leaves before the response arrives.
  app.unmount();
  answer({});
  await app.settle();
  // The third visit learns that the upload succeeded. Pressing the button makes no request at all,
  // yet shows the success message with the game earned on the first visit.
  const again = await open();
  await again.press(SEND);
  expect([again.asked(), isSent()]).toEqual([[], true]);
  expect(screen.getByText(/ลุ้นของรางวัล"/)).toBeTruthy();
});

test('the user can submit a job again after the staff have returned it', async () => {
  const before = await openReady();
  await before.press(SEND);
  before.unmount();
  const app = await open();
  // Here the success was shown before the user left, so the earlier documents are gone and the job
  // starts afresh: the car copy is needed again, and both POINT and UPLOAD are requested again.
  expect(screen.getByRole('button', {name: SEND})).toBeDisabled();
  await app.attachDocuments('newer.jpg');
  await app.press(SEND);
  expect(app.asked()).toEqual([POINT, UPLOAD]);
  expect(app.requests.at(-1)?.body).toMatchObject({img_copy_car: 'newer.jpg'});
  expect(isSent()).toBe(true);
});

// Columns: description, changes to the record, server answers, changes to the item, expected
// requests. In the first two rows the game is requested but not granted. In the last three it
// isn't requested, and `prb: 'yeson'` has that effect in either the item or the record.
test.each([
  ['the server refuses the game', {}, {[POINT]: {success: false}}, {}, [POINT, UPLOAD]],
  ['the request for the game fails', {}, {[POINT]: 'SERVER_ERROR'}, {}, [POINT, UPLOAD]],
  ['the customer belongs to another seller', {id_cus: 'KV2'}, {}, {}, [UPLOAD]],
  ['the job contains only compulsory cover', {}, {}, {prb: 'yeson'}, [UPLOAD]],
  ['the payment record contains only compulsory cover', {prb: 'yeson'}, {}, {}, [UPLOAD]],
])('submits the job without a reward game if %s', async (_, state, answers, item, asked) => {
  const app = await openReady(state, answers, item);
  await app.press(SEND);
  expect([app.asked(), app.messages, isSent()]).toEqual([asked, [], true]);
  expect(screen.queryByText(/ลุ้นของรางวัล/)).toBeNull();
});

describe('the coupon for a new policy', () => {
  // The minimum is text with a thousands separator here, while the default rules hold a number.
  const withCoupon = {[RULES]: {...rules, couponPromotion: true, minAmountCoupon: '15,000'}};

  // The premium must exceed the minimum: 15,000.00 against 15,000 makes no coupon request,
  // 15,001.00 makes one. The last two columns are the number of coupon requests and the messages
  // shown. A refusal stays silent, a failed request shows an error, and the job counts as sent in
  // both cases.
  test.each([
    ['15,000.00', 'the premium is too low for a coupon', {}, 0, []],
    ['15,001.00', 'the server refuses the coupon', {success: false, message: 'หมดเขต'}, 1, []],
    ['15,001.00', 'the coupon request fails', 'SERVER_ERROR', 1, ['ระบบขัดข้อง กรุณาลองใหม่อีกครั้ง']],
  ])('submits a job with a premium of %s baht even if %s', async (amount_inc_prb, _, coupon, count, messages) => {
    const app = await openReady({amount_inc_prb}, {...withCoupon, [COUPON]: coupon});
    await app.press(SEND);
    expect(app.asked().filter((path) => path === COUPON)).toHaveLength(count);
    expect([app.messages, isSent()]).toEqual([messages, true]);
  });

  test("requests the coupon for a new policy even if the insurer's requirements load late", async () => {
    // The requirements arrive after 5000 ms. The press before that must not submit, or the job
    // would go out without its coupon. The press after it yields a single POINT, UPLOAD and
    // COUPON.
    const late = () => new Promise((resolve) => setTimeout(() => resolve(withCoupon[RULES]), 5000));
    const app = await openReady({amount_inc_prb: '15,001.00'}, {[RULES]: late, [COUPON]: {Coupon_image: 'a.png'}});
    await app.press(SEND);
    await app.settle(5000);
    await app.press(SEND);
    expect(app.asked()).toEqual([POINT, UPLOAD, COUPON]);
  });

  test('does not submit a job again if the user reopens it while the coupon is loading', async () => {
    // The upload has succeeded and the coupon is still pending when the user leaves. The late
    // answer arrives while the second visit is open and must not lead to another request there.
    let answer = (_: object) => {};
    const coupon = () => new Promise((resolve) => (answer = resolve));
    const before = await openReady({amount_inc_prb: 15_001}, {...withCoupon, [COUPON]: coupon});
    await before.press(SEND);
    before.unmount();
    const again = await open();
    answer({});
    await again.settle();
    await again.press(SEND);
    expect([again.asked(), isSent()]).toEqual([[], true]);
  });

  test('shows the coupon for a new policy before the success message', async () => {
    // The coupon takes 3000 ms, during which the progress text is shown. Success appears only
    // after the user has confirmed the coupon dialog.
    const slow = () => new Promise((resolve) => setTimeout(() => resolve({Coupon_image: 'a.png'}), 3000));
    const app = await openReady({amount_inc_prb: 15_001}, {...withCoupon, [COUPON]: slow});
    await app.press(SEND);
    expect(screen.getByText('กำลังทำรายการ')).toBeTruthy();
    await app.settle(3000);
    await app.settle();
    expect(screen.queryByText('กำลังทำรายการ')).toBeNull();
    expect(isSent()).toBe(false);
    await app.press('ยืนยันแจ้งงาน');
    await app.settle();
    expect(isSent()).toBe(true);
  });
});

// `type_pay` comes as a number or as text, and an empty string counts as no instalments. With
// `'3'`, nothing is uploaded until the user agrees in the dialog.
test.each([
  [2, false],
  ['', false],
  ['3', true],
])("requires the customer's consent from 3 instalments on (type_pay %p: %s)", async (type_pay, asks) => {
  const app = await openReady({type_pay, type_holder: 'นิติบุคคล', name: 'บริษัท สยาม จำกัด'});
  await app.press(SEND);
  expect(app.asked().includes(UPLOAD)).toBe(!asks);
  if (!asks) return;
  expect(screen.getByText('บริษัท สยาม จำกัด')).toBeTruthy();
  await app.press('รับทราบและยินยอม');
  await app.settle();
  expect(isSent()).toBe(true);
});

test('keeps an image that the user attaches while the requirements are loading', async () => {
  const late = () => new Promise((resolve) => setTimeout(() => resolve(rules), 5000));
  const app = await openReady({company: 'ไทยศรีประกันภัย'}, {[RULES]: late});
  // The tile already shows the record's ID card as attached. Replacing it before the requirements
  // arrive checks that their arrival doesn't bring the old image back.
  await app.attach('บัตรประชาชน * แนบแล้ว', 'newer.jpg');
  await app.settle(5000);
  await app.press(/^แนบรูปรถยนต์/);
  await app.attach('หน้าตรง', 'front.jpg');
  // The second press closes the card again. Its photo is still submitted, as `img_car` below
  // shows.
  await app.press(/^แนบรูปรถยนต์/);
  await app.press(SEND);
  expect(app.requests.at(-1)?.body).toMatchObject({img_idcard: 'newer.jpg'});
  expect(app.requests.at(-1)?.body).toHaveProperty('img_car');
});

test('restores the documents when the user returns from the first step of the job form', async () => {
  const before = await openReady();
  before.unmount();
  // The record now carries a retaken ID card, which must win over the earlier `id.jpg`. The car
  // copy isn't in the record and comes from the first visit.
  const app = await open({img_idcard: picture('retaken.jpg')});
  await app.press(SEND);
  expect(app.requests.at(-1)?.body).toMatchObject({img_idcard: 'retaken.jpg', img_copy_car: 'car.jpg'});
});
