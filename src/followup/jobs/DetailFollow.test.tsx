import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import DetailFollow from './DetailFollow';
import DetailFollowMember from './DetailFollowMember';

jest.mock('@/platform/shareFile', () => ({shareFile: jest.fn()}));

const FOLLOW = '/system/get_detail_follow';
const HISTORY = '/system/get_detailhistory_all';
const ENDORSE = '/system/get_impediment';
const COUPON = '/coupon/getDetailCouponPromtion';

const item = {quo_num: 'KV1', type_insure: 'ประกันรถ', name: 'สมหญิง'};
const info = {prb: 'no', chanel_main: 'โอนเงิน', quo_num: 'KV1', bill_copyinsurance: 'policy.pdf'};
const timeline = [{title: 'รับงานเข้าระบบ', description: '2026-03-05 10:00:00'}, {title: 'ส่งสำเนากรมธรรม์'}];
const stored = {quo_num: 'KV1', type_insure: 'ประกันรถ', status: 'verify', company: 'ภูผาประกันภัย', coupon: 'FILM1'};
const refusal = {success: false, message: 'ไม่พบข้อมูล'};

const answers = {
  [FOLLOW]: {name: 'สมหญิง รักดี', idcar: '1กข1234', info, timeline},
  [HISTORY]: [stored],
  [ENDORSE]: {item_problem: [{quo_num: 'KV1', type: 'งานติดปัญหา'}], item_endorse: [{quo_num: 'KV1', type: 'แจ้งสลักหลัง'}]},
};
const open = (more: object = {}, params: object = {}) =>
  openScreen(DetailFollow, {
    name: 'DetailFollow',
    params: {item: {...item, ...params}},
    answers: {...answers, ...more},
  });
const openOwn = async (more: object = {}) => {
  sessionStore.set({isMember: true});
  return openScreen(DetailFollowMember, {params: {item}, answers: {...answers, ...more}});
};
const isOpen = (name: string) => screen.getByRole('button', {name}).props.accessibilityState.expanded;
/** Returns those of the names that belong to a visible button. */
const buttonsOf = (...names: string[]) => names.filter((name) => screen.queryByRole('button', {name}));

afterEach(() => sessionStore.set({isMember: false}));

test('keeps the old data on screen while the job reloads', async () => {
  const app = await open();
  const paths = [FOLLOW, HISTORY, ENDORSE].map((path) => `${path}?quo_num=KV1`);
  expect(app.requests.map(({path}) => path)).toEqual(paths);
  Object.assign(app.answers, {[HISTORY]: [{...stored, status: 'success'}]});
  app.comeBack();
  await app.settle(499);
  expect([app.requests.length, buttonsOf('แก้ไขข้อมูล', 'ข้อมูลสถานะ')]).toEqual([3, ['แก้ไขข้อมูล', 'ข้อมูลสถานะ']]);
  await app.settle(1);
  expect(app.requests.map(({path}) => path)).toEqual([...paths, ...paths]);
  expect(buttonsOf('แก้ไขข้อมูล')).toEqual([]);
});

test('clears the data of the previous job when another job opens', async () => {
  const app = await open();
  Object.assign(app.answers, {[HISTORY]: refusal});
  app.comeBack({item: {...item, quo_num: 'KV2'}});
  await app.settle();
  expect(app.requests.at(-1)?.path).toBe(`${ENDORSE}?quo_num=KV2`);
  expect(buttonsOf('ข้อมูลสถานะ', 'แก้ไขข้อมูล')).toEqual(['ข้อมูลสถานะ']);
});

test('shows the corrected data of a job instead of the data from the job list', async () => {
  await open({[HISTORY]: [{...stored, address: '99/1-2'}]}, {address: '1', tel: '0812345678'});
  fireEvent.press(screen.getByRole('button', {name: 'ข้อมูลลูกค้า'}));
  for (const text of ['99/1-2', '081-234-5678']) expect(screen.getByText(text)).toBeTruthy();
});

test.each([
  [false, [true, false]],
  [true, [false, true]],
])(
  'expands the correction card if the parameter `open` is true, otherwise the status card (%s)',
  async (flag, unfolded) => {
    await open({}, {open: flag});
    expect([isOpen('ข้อมูลสถานะ'), isOpen('ข้อมูลแก้ไขงาน')]).toEqual(unfolded);
  },
);

test.each([
  ['ประกันรถ', 'EditDetail', true],
  ['ประกันบ้าน', 'EditDetailNon', false],
])('a job of the type %s is corrected on the screen %s', async (type_insure, name, hasCar) => {
  const app = await open({[HISTORY]: [{...stored, type_insure}]});
  await app.press('แก้ไขข้อมูล');
  expect(app.moves).toEqual([['route', name, {quo_num: 'KV1'}]]);
  expect(buttonsOf('ข้อมูลรถยนต์')).toEqual(hasCar ? ['ข้อมูลรถยนต์'] : []);
});

test('pressing a stage opens its documents and passes on the job data', async () => {
  const app = await open();
  fireEvent.press(screen.getByRole('button', {name: /ส่งสำเนากรมธรรม์/}));
  const [[, name, params]] = app.moves;
  expect([name, params?.data, params?.press]).toEqual(['PreviewFollow', ['policy.pdf'], {press: 'copy_insurance'}]);
  expect(params?.state).toMatchObject({quo_num: 'KV1', company: 'ภูผาประกันภัย'});
  for (const key of ['status', 'coupon', 'follow', 'timeline', 'endorse'])
    expect(params?.state).not.toHaveProperty(key);
});

test('keeps the old data and offers a retry if a request fails', async () => {
  const app = await open({[ENDORSE]: 'NETWORK_ERROR'});
  expect(buttonsOf('ข้อมูลลูกค้า', 'ข้อมูลสถานะ', 'แก้ไขข้อมูล')).toEqual(['ข้อมูลลูกค้า']);
  app.answers[ENDORSE] = answers[ENDORSE];
  await app.press('ลองอีกครั้ง');
  expect(buttonsOf('ข้อมูลสถานะ', 'ข้อมูลแก้ไขงาน', 'ลองอีกครั้ง')).toEqual(['ข้อมูลสถานะ', 'ข้อมูลแก้ไขงาน']);
  app.answers[FOLLOW] = 'NETWORK_ERROR';
  app.comeBack();
  await app.settle();
  expect(buttonsOf('ข้อมูลสถานะ', 'ลองอีกครั้ง')).toEqual(['ข้อมูลสถานะ', 'ลองอีกครั้ง']);
});

test.each([
  [ENDORSE, ['ข้อมูลสถานะ', 'ลองอีกครั้ง']],
  [FOLLOW, ['ลองอีกครั้ง']],
])('shows the reason if the server refuses the request to %s', async (path, left) => {
  await open({[path]: refusal});
  expect(buttonsOf('ข้อมูลสถานะ', 'ข้อมูลแก้ไขงาน', 'ลองอีกครั้ง')).toEqual(left);
  expect(screen.getByText(refusal.message)).toBeTruthy();
});

test('keeps the job data on screen if a reload returns an empty list', async () => {
  const app = await open();
  app.answers[HISTORY] = [];
  app.comeBack();
  await app.settle();
  expect(buttonsOf('แก้ไขข้อมูล', 'ส่งคูปองติดฟิล์ม', 'ลองอีกครั้ง')).toEqual(['แก้ไขข้อมูล', 'ส่งคูปองติดฟิล์ม']);
});

test('marks no stage as reached if the server sends no progress', async () => {
  await open({[FOLLOW]: {success: true, result: null, message: ''}});
  expect(screen.getByText('ทำรายการเสร็จสิ้น')).toBeTruthy();
  expect(screen.queryByRole('button', {name: /รับงานเข้าระบบ/})).toBeNull();
});

test('shows the coupon of a job', async () => {
  const app = await open({[COUPON]: refusal});
  await app.press('ส่งคูปองติดฟิล์ม');
  expect(app.messages).toEqual(['ไม่พบข้อมูล']);
  app.answers[COUPON] = {Coupon_image: 'https://kuv.test/film.png'};
  await app.press('ส่งคูปองติดฟิล์ม');
  expect(screen.getByLabelText('คูปอง')).toBeTruthy();
  expect(buttonsOf('ยืนยันแจ้งงาน')).toEqual([]);
});

test("doesn't show members the cards that are meant for agents", async () => {
  await openOwn({[HISTORY]: [{...stored, id_motor1: 'EN1', protect1: 500_000}]});
  expect(buttonsOf('ข้อมูลลูกค้า', 'ข้อมูลรถยนต์', 'ข้อมูลประกันภัย', 'ข้อมูลแก้ไขงาน', 'แก้ไขข้อมูล')).toEqual([]);
  expect(buttonsOf('ข้อมูลสถานะ', 'ดูคูปองติดฟิล์ม')).toEqual(['ข้อมูลสถานะ', 'ดูคูปองติดฟิล์ม']);
  for (const text of ['EN1', 'ไม่มีเบอร์ติดต่อ', 'ยืนยันคำสั่งซื้อ']) expect(screen.getByText(text)).toBeTruthy();
  // Without a LINE account of the salesperson, this button opens the broker's contact page.
  expect(screen.getByRole('link', {name: 'LINE @Line'})).toBeEnabled();
  fireEvent.press(screen.getByRole('link', {name: 'ดูความคุ้มครองเพิ่มเติม'}));
  for (const text of ['ความคุ้มครองตามกรมธรรม์', 'ความคุ้มครองตามเอกสารแนบท้าย', '500,000  บาท/คน'])
    expect(screen.getByText(text)).toBeTruthy();
});

test.each(['ประกันชีวิต', 'ประกันโรคร้ายแรง'])(
  'tells the owner of a %s policy where to ask about the cover',
  async (type_insure) => {
    await openOwn({[HISTORY]: [{...stored, type_insure}]});
    fireEvent.press(screen.getByRole('link', {name: 'ดูความคุ้มครองเพิ่มเติม'}));
    expect(screen.getByText(/^สามารถตรวจสอบความคุ้มครองได้จาก/)).toBeTruthy();
    expect(screen.queryByText('เลขเครื่องยนต์')).toBeNull();
  },
);

test.each([
  [{type_insure: 'ประกันอุบัติเหตุกลุ่ม', med: 'yes', hap: 'no'}, ['คุ้มครอง', 'ไม่มี', 'ชดเชยรถพยาบาล']],
  [{type_insure: 'ประกันโควิด', typecovid: 'ประกันโควิด'}, ['คุ้มครองเจอจ่าย']],
])('shows members the cover of the policy %j', async (policy, texts) => {
  await openOwn({[HISTORY]: [{...stored, ...policy}]});
  fireEvent.press(screen.getByRole('link', {name: 'ดูความคุ้มครองเพิ่มเติม'}));
  for (const text of texts) expect(screen.queryAllByText(text)).not.toEqual([]);
});
