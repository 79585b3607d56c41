/*
 * The tests render the whole home screen against canned responses, keyed by request path, and
 * check which texts, dialogs and navigation result. Each test spreads the shared answers and
 * overrides the paths it is about; an error name in place of a response makes that request fail.
 * The answers can also be replaced while the screen is open, which affects later requests. A
 * mocked focus hook decides whether the screen counts as seen, and this flag and the session are
 * set again before each test.
 */
import {screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import {openScreen} from '../../../tools/test/openScreen';
import Home from './Home';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));

// Makes this the bottom screen. Otherwise `Home` would never set `isSeen`, and its coupon dialog
// wouldn't be rendered.
jest.mock('../navigation/useHasScreenBelow', () => ({useHasScreenBelow: () => false}));

/**
 * Jest moves `jest.mock` calls above other code and only lets their factories use outer variables
 * whose names start with `mock`.
 */
let mockIsSeen = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Treats mounting as gaining focus. If the flag is `false`, the effect is skipped, as if the
  // user had never seen the screen.
  useFocusEffect: (effect: () => void) =>
    jest.requireActual('react').useEffect(() => (mockIsSeen ? effect() : undefined), [effect]),
}));

const NEWS = '/news/get_all';
const news = [{type: 'news', title: 'ข่าว', description: 'https://kuv.test/', image: 'https://kuv.test/1.png'}];
/**
 * Version 99.0.0 counts as new, so the update dialog opens by default. Tests of other dialogs
 * answer with version 0, as the update dialog would hold back those queued after it.
 */
const answers = {
  [NEWS]: {news, coupons: null, mycontact: null},
  '/notification/getLastNoti': {},
  '/auth/check_card': {},
  '/auth/get_version': {version: '99.0.0', arr_detail: ['เมนูใหม่']},
  '/auth/edit_profile': {},
};

beforeEach(() => {
  mockIsSeen = true;
  // A truthy `user_status` skips the welcome dialog, so a coupon is offered as soon as the news
  // brings one.
  sessionStore.set({access_token: 'T', user_status: 1, province_cur: 'เชียงใหม่'});
});

test.each(['/notification/getLastNoti', '/auth/check_card', NEWS])(
  'shows the rest of the home screen if the request to %s fails',
  async (path) => {
    await openScreen(Home, {answers: {...answers, [path]: 'TIMEOUT_ERROR'}});
    expect(screen.getByText('- เมนูใหม่')).toBeOnTheScreen();
    // The error belongs to the news area alone: one match if the news request fails, none if
    // another one does.
    expect(screen.queryAllByText('โหลดข่าวสารไม่สำเร็จ')).toHaveLength(path === NEWS ? 1 : 0);
  },
);

test('checks for a new version when the user returns to the app on the next day', async () => {
  const app = await openScreen(Home, {answers: {...answers, '/auth/get_version': {version: '0'}}});
  // Replaced after the first check found nothing new, so only a second check can bring up the
  // dialog.
  app.answers['/auth/get_version'] = answers['/auth/get_version'];
  await app.comeBackTomorrow();
  expect(screen.getByText('- เมนูใหม่')).toBeOnTheScreen();
});

test('keeps the reminder of overdue instalments closed if the server has another date than the device', async () => {
  const app = await openScreen(Home, {
    answers: {
      ...answers,
      '/auth/get_version': {version: '0'},
      '/installment/getInstallmentsAll': [{next_date: '2020-01-31'}],
      '/system/get_track_ins': {date_click: '2020-02-01'},
      '/system/insert_update_trackIns': {},
    },
  });
  // Hiding the reminder runs the checks again with `canRemind: false`. The server's click date of
  // 2020-02-01 isn't the device's date, so without that flag the reminder would reopen.
  await app.press('กลับหน้าหลัก');
  expect(screen.queryByText('แจ้งเตือน รายการค่างวด!')).toBeNull();
});

test('offers a retry if the news fails to load', async () => {
  const opened = await openScreen(Home, {
    answers: {...answers, '/auth/get_version': {version: '0'}, [NEWS]: 'TIMEOUT_ERROR'},
  });
  // Has to precede the press, because the retry requests the news again.
  opened.answers[NEWS] = answers[NEWS];
  await opened.press('ลองอีกครั้ง');
  expect(screen.queryByText('โหลดข่าวสารไม่สำเร็จ')).toBeNull();
  expect(screen.getByRole('link', {name: 'ข่าว'})).toBeOnTheScreen();
});

// Each row holds the title's ending, the answer to the follow-up request for owned coupons, and
// the expected messages and moves. If NEW is found there, the app navigates without a message; if
// that request fails too, a message names the list instead.
test.each([
  ["opens the user's coupons", [{coupons: [{code_show: 'NEW'}]}], [[], [['dispatch', 'MyCoupon', {}]]]],
  ['refers the user to the list of coupons', 'NETWORK_ERROR', [[expect.stringContaining('คูปองของฉัน')], []]],
])('if the response to collecting the welcome coupon is lost, %s', async (_, owned, shown) => {
  const coupons = {code_show: 'NEW', detail_coupon: 'คูปอง 200 บาท'};
  const app = await openScreen(Home, {
    answers: {
      ...answers,
      '/auth/get_version': {version: '0'},
      [NEWS]: {news, coupons},
      '/coupon/user_receive_coupon': 'NETWORK_ERROR',
      '/coupon/get_my_coupon': owned,
    },
  });
  await app.press('รับคูปอง');
  expect([app.messages, app.moves]).toEqual(shown);
});

test('shows a loading card while the welcome coupon is being collected', async () => {
  const answered = {'/auth/get_version': {version: '0'}, [NEWS]: {news, coupons: {code_show: 'NEW'}}};
  // A promise that never settles keeps the request pending, so the loading card can't disappear
  // before the assertion.
  const app = await openScreen(Home, {
    answers: {...answers, ...answered, '/coupon/user_receive_coupon': new Promise(() => {})},
  });
  await app.press('รับคูปอง');
  expect(screen.getByText('กรุณารอสักครู่')).toBeOnTheScreen();
});

test.each([true, false])('opens dialogs only on a visible screen (visible: %s)', async (isSeen) => {
  // Set before the screen opens, as the mocked hook reads it when its effect runs.
  mockIsSeen = isSeen;
  const coupons = {code_show: 'NEW', detail_coupon: 'คูปอง 200 บาท'};
  await openScreen(Home, {answers: {...answers, '/auth/get_version': {version: '0'}, [NEWS]: {news, coupons}}});
  // The news and the coupon come in the same response, so this shows that the offer has arrived. A
  // missing coupon button below is then due to visibility, not to loading.
  expect(screen.getByRole('link', {name: 'ข่าว'})).toBeOnTheScreen();
  expect(screen.queryAllByText('รับคูปอง')).toHaveLength(isSeen ? 1 : 0);
});
