/*
 * Renders the profile and the screen for changing the assigned staff member against a simulated
 * server. `open` puts a user into the session store and renders a screen; the mocked `GET` and
 * `POST` look up their path in `answers` and record the call in `asked`. A test therefore prepares
 * `answers` before the request that should use them, and then checks the visible texts and the
 * recorded requests.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {FlatList} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {route} from '@/core/navigation/navigate';
import {
  B2C_PATH,
  CHANGE_MEM,
  GET_DASHBOARD,
  GET_DASHBOARD_KVX,
  GET_DASHBOARD_SALE,
  GET_DETAIL_MEM,
  GET_EMAIL,
  GET_FOLLOW_ALL,
  GET_REPORT_ALL,
  GET_TOTAL_POINT,
} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {shareLink} from '@/platform/shareLink';
import ChangeMem from './ChangeMem';
import Profile from './Profile';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`. The hook reads the value when it is called, so a test can change
 * it before rendering.
 */
let mockIsSecond = false;
jest.mock('../navigation/useHasScreenBelow', () => ({useHasScreenBelow: () => mockIsSecond}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({name: 'Profile'}),
  // Runs focus effects as ordinary effects, since the screens are rendered without a navigator.
  // They run again only if the callback changes; losing and regaining focus isn't simulated.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/components/display/SkeletonBox', () => ({SkeletonBox: () => null}));
jest.mock('@/platform/shareLink', () => ({shareLink: jest.fn()}));
jest.mock('@/core/push/pushService', () => ({pushService: {handleNotification: jest.fn()}}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
// Only `route` is replaced, so that tests can check where a press leads. The other exports stay
// real.
jest.mock('@/core/navigation/navigate', () => ({
  ...jest.requireActual('@/core/navigation/navigate'),
  route: jest.fn(),
}));
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), GET: jest.fn(), POST: jest.fn()}));

/**
 * The default result for each path. The share flags are off in two forms, the string 'false' and
 * the number 0, and both must hide their buttons. A path without an entry, such as `GET_EMAIL`,
 * fails as if offline.
 */
const figures: Record<string, unknown> = {
  [GET_TOTAL_POINT]: {total_point: 2},
  [GET_DASHBOARD]: {
    profile: {cuscode: 'KV1', rank_type: '3'},
    com: {list: 4},
    lucky: {total_point: 2},
    btn_change_mem: '0',
    shared_web: 'false',
    shared_ads: 0,
  },
  [GET_DASHBOARD_SALE]: {members: {sale: 1250, total_members: 7}},
  [GET_DASHBOARD_KVX]: {kvx_com: {sale: 900, total_com: 30, per_com: 2.5}, profile: {rank_type: '4'}},
  [GET_REPORT_ALL]: {amount_com: 100, amount_com_list: 0},
  [GET_FOLLOW_ALL]: [],
};
let answers: Record<string, unknown>;
const asked: [path: string, body?: OpenRecord][] = [];

/**
 * The store is shared by the tests, so these values clear the kind of user left by the previous
 * one. With `handle_noti` set, `Profile` doesn't call the push service.
 */
const nobody = {isTele: false, isKVX: false, isMember: false, isTeam: false, type_user: '', handle_noti: true};
const open = async (Screen: ComponentType<object>, user: OpenRecord = {}) => {
  sessionStore.set({...nobody, cuscode: 'KV1', fullname: 'สมชาย ใจมั่น', tel: '0810000001', ...user});
  render(
    <SafeAreaProvider
      initialMetrics={{frame: {x: 0, y: 0, width: 375, height: 812}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}
    >
      <Screen />
    </SafeAreaProvider>,
  );
  // Lets the first requests finish inside `act`, so that tests can look for loaded content right
  // after `open`.
  await act(async () => {});
};

beforeEach(() => {
  // A copy, so that a test can replace single answers without changing the defaults.
  answers = {...figures};
  asked.length = 0;
  // Clears the recorded calls but keeps implementations, so the ones below are set again for each
  // test. This also removes the `POST` that one of the tests installs.
  jest.clearAllMocks();
  // `undefined` stands for a lost connection and throws, `null` for a refusal by the server with a
  // message, and other values for a successful result. An answer can also be a promise, which
  // keeps the request pending until the test resolves it.
  const answer = async (path: string, body?: OpenRecord) => {
    // Recorded before the answer is awaited, so pending and failed requests are counted too.
    asked.push(body ? [path, body] : [path]);
    const result = await answers[path];
    if (result === undefined) throw new Error('offline');
    return result === null ? {success: false, message: 'ปิดปรับปรุง'} : {success: true, result, message: ''};
  };
  jest.mocked(GET).mockImplementation(answer as typeof GET);
  jest.mocked(POST).mockImplementation(answer as typeof POST);
});

test("shares the link to the customers' app once the link has loaded", async () => {
  // This function only gives the variable its type. The promise constructor runs at once and
  // replaces it with the function that resolves the promise.
  let answer = (_found: object) => {};
  answers[B2C_PATH] = new Promise((done) => (answer = done));
  await open(Profile);
  fireEvent.press(screen.getByRole('button', {name: 'แชร์ลิงค์ซื้อใช้เอง'}));
  // The button was pressed while the link was still loading, so a waiting message must appear. The
  // sharing then follows without a second press.
  await waitFor(() => expect(screen.getByText('กรุณารอสักครู่')).toBeTruthy());
  await act(async () => answer({link: 'https://app.example/1'}));
  await waitFor(() => expect(shareLink).toHaveBeenCalledWith(expect.objectContaining({url: 'https://app.example/1'})));
});

test('shows a back button if a broadcast opens the profile on top of another screen', async () => {
  mockIsSecond = true;
  await open(Profile, {isTeam: true});
  mockIsSecond = false;
  expect(screen.getByRole('button', {name: 'ย้อนกลับ'})).toBeTruthy();
  expect(screen.queryByRole('button', {name: 'เมนู'})).toBeNull();
});

const agentRequests = [GET_TOTAL_POINT, GET_DASHBOARD, GET_REPORT_ALL, GET_DASHBOARD_SALE];
test.each([
  {
    kind: 'a seller',
    user: {},
    requests: agentRequests,
    shows: ['ปรับระดับ', 'กดคูปองของฉัน', 'ค่าแนะนำ', 'ค่าคอม', 'คงเหลือ'],
    hides: ['อีเมล', 'แจ้งเปลี่ยนผู้ดูแล', 'แชร์ลิงค์เว็บซื้อออนไลน์', 'สมัครผู้แนะนำเผยแพร่'],
  },
  {
    kind: 'a referrer',
    user: {isTeam: true},
    requests: [GET_EMAIL, ...agentRequests],
    shows: ['ปรับระดับ', 'ค่าแนะนำ', 'ติดต่อเจ้าหน้าที่คูฟ'],
    hides: ['กดคูปองของฉัน', 'ค่าคอม', 'คงเหลือ'],
  },
  {
    kind: 'a general user',
    user: {type_user: 'client'},
    requests: agentRequests,
    shows: ['อีเมล', 'ที่อยู่'],
    hides: ['ปรับระดับ', 'ค่าแนะนำ', 'ค่าคอม', 'คงเหลือ'],
  },
  {
    kind: 'a tele-sales user',
    user: {isTele: true},
    requests: [GET_DASHBOARD_KVX],
    shows: ['ค่าคอม (2.5%)', 'ค่าเชียร์ขาย'],
    hides: ['ปรับระดับ', 'ค่าแนะนำ', 'คงเหลือ'],
  },
  {
    kind: 'a member',
    user: {isMember: true},
    requests: [GET_DASHBOARD, GET_FOLLOW_ALL],
    shows: ['แชร์ลิงค์สมัคร', 'ไม่มีรายการกรมธรรม์', 'คงเหลือ'],
    hides: ['ปรับระดับ', 'ค่าคอม'],
  },
])('loads the data and shows the cards for $kind', async ({user, requests, shows, hides}) => {
  await open(Profile, user);
  // Sorted, because the order of the requests doesn't matter. Comparing complete lists also
  // catches a duplicate or needless request, and the copy keeps `sort` from reordering the shared
  // `agentRequests`.
  expect(asked.map(([path]) => path).sort()).toEqual([...requests].sort());
  for (const text of shows) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  for (const text of hides) expect(screen.queryByText(text)).toBeNull();
  expect(screen.getByText('ออกจากระบบ')).toBeOnTheScreen();
});

test("pressing a tile passes the user's figures to the next screen", async () => {
  await open(Profile);
  fireEvent.press(screen.getByText('สมาชิกทีม'));
  // `total_members` comes from the sales request, and `cuscode` tells the next screen whose
  // figures they are. `objectContaining` allows for the other figures in the same object.
  expect(route).toHaveBeenCalledWith('Member', {
    item_card: expect.objectContaining({cuscode: 'KV1', total_members: 7}),
  });
});

test('shows the share buttons together, so that none of them moves', async () => {
  let answer = (_dashboard: object) => {};
  answers[GET_DASHBOARD] = new Promise((done) => (answer = done));
  await open(Profile);
  const countShareButtons = () => screen.queryAllByRole('button', {name: /^(แชร์|สมัคร)/}).length;
  // While the dashboard is pending, even the two permanent buttons must be absent, since the
  // optional ones could shift them later.
  expect(countShareButtons()).toBe(0);
  await act(async () => answer({shared_web: true, shared_ads: true}));
  // The two permanent buttons and one for each of the two flags.
  expect(countShareButtons()).toBe(4);
});

test('shows the available figures if other figures fail to load', async () => {
  // One request is refused and another fails without a response, which covers both kinds of
  // failure. The commission report still succeeds and supplies the 100 below.
  answers[GET_DASHBOARD] = null;
  answers[GET_DASHBOARD_SALE] = undefined;
  await open(Profile);
  expect(screen.getByText('KV1')).toBeOnTheScreen();
  expect(screen.getByText('100')).toBeOnTheScreen();
  // Unknown figures are shown as "-", not as 0: in two tiles, the total of the referral fees, and the remaining plays.
  expect(screen.getAllByText('-')).toHaveLength(3);
  expect(screen.getAllByText('- สิทธิ์')).toHaveLength(1);
  // Without the dashboard, it isn't known whether someone recruited the user. The press must lead
  // to a message, not to the claim that there is nobody.
  fireEvent.press(screen.getByText('ผู้แนะนำ'));
  expect(screen.queryByText('ไม่มีผู้แนะนำ')).toBeNull();
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
  let answer = (_dashboard: unknown) => {};
  // All answers are restored, but the dashboard stays pending, so the state during the retry can
  // be checked.
  answers = {...figures, [GET_DASHBOARD]: new Promise((done) => (answer = done))};
  fireEvent.press(screen.getByText('ลองอีกครั้ง'));
  // Figures that loaded before must not disappear during the retry.
  expect(screen.getByText('100')).toBeOnTheScreen();
  await act(async () => answer(figures[GET_DASHBOARD]));
  expect(screen.getByText('KV1 (ระดับ 3)')).toBeOnTheScreen();
  for (const text of ['-', 'ลองอีกครั้ง']) expect(screen.queryByText(text)).toBeNull();
  // The dashboard has now loaded without an adviser, so the screen may say that there is none.
  fireEvent.press(screen.getByText('ผู้แนะนำ'));
  expect(screen.getByText('ไม่มีผู้แนะนำ')).toBeOnTheScreen();
});

test.each([
  ['a seller', {}],
  ['a tele-sales user', {isTele: true}],
  ['a member', {isMember: true}],
])('shows the profile of %s even if the responses contain `null`', async (_, user) => {
  // Here `null` stands inside successful responses, so nothing counts as failed and the cards
  // themselves have to cope with the missing parts.
  answers[GET_DASHBOARD] = {profile: null, com: null, lucky: null, adviser: null};
  answers[GET_DASHBOARD_SALE] = {members: null};
  answers[GET_DASHBOARD_KVX] = {kvx_com: null, profile: null};
  await open(Profile, user);
  expect(screen.getByText('ออกจากระบบ')).toBeOnTheScreen();
  expect(screen.getAllByText(/^-/).length).toBeGreaterThan(0);
  // An unknown percentage must not appear as "-%". `RenderProfileKvxGrid` leaves the percentage
  // out while the figures are missing.
  expect(screen.queryByText(/-%/)).toBeNull();
});

// Eight policies make a full page, so reaching the end of the list requests more, with an offset
// that grows by 8 each time. Seven are fewer than a page, so no further request follows.
test.each([
  [7, [0]],
  [8, [0, 8, 16]],
])('if the first page has %i policies, requests the pages with the offsets %j', async (count, offsets) => {
  answers[GET_FOLLOW_ALL] = Array.from({length: count}, (_, i) => ({quo_num: `Q${i}`, type_insure: 'ประกันรถ'}));
  await open(Profile, {isMember: true});
  const list = screen.UNSAFE_getByType(FlatList);
  // Set after the first page has loaded, so only the later pages are empty.
  answers[GET_FOLLOW_ALL] = [];
  // Calls the handler directly, because nothing is laid out or scrolled in the test. Each call is
  // finished before the next one starts.
  await act(async () => list.props.onEndReached());
  await act(async () => list.props.onEndReached());
  const pages = asked.filter(([path]) => path === GET_FOLLOW_ALL).map(([, body]) => body?.offset);
  expect(pages).toEqual(offsets);
});

describe('the request for another staff member', () => {
  // This `cuscode` differs from the 'KV1' of the session user, so the test can tell which of the
  // two the request contains.
  const detail = {
    cuscode: 'KV1-own',
    mem: 'KVS001',
    namesale: 'ศิริพร แก้วใส',
    data_sale_mem: [{label: 'KVS002', value: 'สุธาสินี'}],
    status_send: '0',
  };
  const choose = async () => {
    fireEvent.press(screen.getByRole('button', {name: 'รายการเจ้าหน้าที่'}));
    await act(async () => fireEvent.press(screen.getByText('KVS002')));
  };
  // Doesn't wait, so that two presses fit into one `act`. `confirm` also waits for the effects of
  // the press.
  const press = () => fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  const confirm = () => act(async () => press());

  test('sends the request for another staff member only once after a double tap', async () => {
    answers[GET_DETAIL_MEM] = detail;
    answers[CHANGE_MEM] = {status_send: true, datesend: '2026-01-02 10:00:00'};
    await open(ChangeMem, {rank_type: '3'});
    await confirm();
    // Nobody has been chosen yet, so confirming must send nothing: the only request is the one
    // that loaded the record.
    expect(asked).toHaveLength(1);

    await choose();
    // Both presses happen before the screen can rerender, so a button that is merely disabled
    // after the first press wouldn't stop the second.
    await act(async () => {
      press();
      press();
    });
    // The second press must not reload the record, which might still be the old one.
    expect(asked.slice(1)).toEqual([
      [CHANGE_MEM, {cuscode: 'KV1-own', present_mem: 'KVS001', new_mem: 'KVS002', rank_now: '3'}],
    ]);
    expect(openFlashMessage).toHaveBeenCalledWith({type: 'success', header: 'ส่งคำขอสำเร็จ'});
    expect(screen.getByText(/2026-01-02 10:00:00/)).toBeOnTheScreen();
    expect(screen.queryByText('เลือกเจ้าหน้าที่ดูแลใหม่')).toBeNull();
    expect(screen.getByRole('button', {name: 'ยืนยัน'})).toBeDisabled();
  });

  test('reports success if the request to change the assigned staff member arrived but its response was lost', async () => {
    answers[GET_DETAIL_MEM] = detail;
    await open(ChangeMem);
    await choose();
    // Simulates a server that stores the request before the connection breaks: the record changes
    // first, then the call fails. The screen can learn of the success only by loading the record
    // again.
    jest.mocked(POST).mockImplementation(async () => {
      answers[GET_DETAIL_MEM] = {...detail, status_send: true, datesend: '2026-01-02 10:00:00'};
      throw {success: false, message: 'NETWORK_ERROR'};
    });
    await confirm();
    // Comparing all the calls also proves that no error message appeared besides the success
    // message.
    expect(jest.mocked(openFlashMessage).mock.calls).toEqual([[{type: 'success', header: 'ส่งคำขอสำเร็จ'}]]);
    expect(screen.getByText(/2026-01-02 10:00:00/)).toBeOnTheScreen();
  });

  test('lets the user resend a refused request for another staff member', async () => {
    answers[GET_DETAIL_MEM] = detail;
    // Makes the simulated server refuse the request, so the warning must contain the server's own
    // message and the choice must remain ready to send.
    answers[CHANGE_MEM] = null;
    await open(ChangeMem);
    await choose();
    await confirm();
    expect(openFlashMessage).toHaveBeenCalledWith({type: 'warn', header: 'ปิดปรับปรุง'});
    expect(screen.getByRole('button', {name: 'ยืนยัน'})).toBeEnabled();
  });
});
