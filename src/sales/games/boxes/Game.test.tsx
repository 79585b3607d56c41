/*
 * Plays the box game on a fully rendered screen with prepared server answers, and checks both the
 * visible texts and the requests sent. `answers` builds a new table for each test, and a test can
 * replace entries after opening the screen, so that loading succeeds and only a later step
 * changes. The times passed to `settle` matter, as results wait for the shaking and warnings close
 * by themselves.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {Image} from 'react-native';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import {sessionStore} from '@/core/session/sessionStore';
import {keyValueStore} from '@/platform/keyValueStore';
import Game from './Game';

const TUTORIAL = 'SHOW_GAME_TUTORIAL';
const PRIZE = {id_reward: 2, type: 'reward', price: 500, r_priority: 10, r_name: 'บัตรน้ำมัน', uri: 'https://a.b/500.png'};
const NOTHING = {id_reward: 4, type: 'empty', price: 0, r_priority: 0, r_name: 'ขอบคุณ'};
const WON = 'ยินดีด้วย คุณได้รับรางวัล';
const LOST = 'เสียใจด้วย';
const NO_POINTS = 'สิทธิ์ของคุณไม่พอในการลุ้นรางวัล';

/**
 * `spinCount` steers the outcome: with 9 the first test wins `PRIZE`, and with 3 the second test
 * gets `NOTHING`. One play takes the 12 points to 11.
 */
const answers = (spinCount: number) => ({
  '/luckywheel/get_rewards': [PRIZE, NOTHING],
  '/luckywheel/get_total_point': {total_point: 12},
  '/luckywheel/get_route_name': {headName: 'เปิดกล่องลุ้นโชค'},
  '/luckywheel/get_quoNum_use': {quo_num: 'KV1'},
  '/luckywheel/get_spin_count': {spinCount},
  '/luckywheel/get_history_rewards': {rewards: []},
  '/luckywheel/save_point': {},
  '/luckywheel/save_history_reward': {} as unknown,
});
/**
 * Takes the number on the label, which is one more than the id: `box(9)` is the box with id 8.
 */
const box = (number: number) => screen.getByRole('button', {name: `กล่องที่ ${number}`});

// Stores the tutorial as unwanted, so that it doesn't open over the boxes, and resets the session
// that some tests change.
beforeEach(async () => {
  sessionStore.set({isMember: false, isTeam: false, type_user: ''});
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  await keyValueStore.write(TUTORIAL, 'false');
});

test('shakes only the first of two quickly tapped boxes', async () => {
  // Replaced by the resolver of the save request, so the test decides when the server has recorded
  // the prize.
  let record = (_: object) => {};
  const app = await openScreen(Game, {
    answers: {
      ...answers(9),
      '/luckywheel/save_history_reward': () =>
        new Promise((answer) => {
          record = answer;
        }),
    },
  });
  // Both presses share one `act`, so the second comes before a render with `isPlaying` set. The
  // check in `openBox` can't stop it, and `runPlay` has to.
  act(() => {
    for (const number of [1, 9]) fireEvent.press(box(number));
  });
  await app.settle(5000);
  // The shaking is long over, but the prize stays hidden while its saving is unanswered.
  expect(shownOf('กรุณารอสักครู่', WON)).toEqual(['กรุณารอสักครู่']);
  record({});
  await app.settle(100);
  expect(shownOf('กรุณารอสักครู่', WON, 'บัตรน้ำมัน')).toEqual([WON, 'บัตรน้ำมัน']);
  // One play sends two save requests, one for the point and one for the prize. A second play would
  // have made it four.
  expect(app.requests.filter(({path}) => path.includes('/save_'))).toHaveLength(2);

  await app.press('ปิด');
  expect(shownOf(WON, '11')).toEqual(['11']);
  fireEvent.press(box(9));
  await app.settle();
  expect(app.requests.filter(({path}) => path.includes('/save_'))).toHaveLength(4);
  record({});
});

test('shakes the box even if the play wins nothing', async () => {
  const app = await openScreen(Game, {params: {quo_num: 'KV7'}, answers: answers(3)});
  fireEvent.press(box(5));
  await app.settle(2100);
  // The server has answered by now, but the result waits for the end of the shaking, between 2100
  // and 2200 ms.
  expect(shownOf(LOST)).toEqual([]);
  await app.settle(100);
  expect(shownOf(LOST)).toEqual([LOST]);
  const paths = app.requests.map(({path}) => path);
  expect(paths.some((path) => path.includes('get_quoNum_use'))).toBe(false);
  // The last request is the one for the point, so a play without a prize adds nothing to the
  // reward history.
  expect(app.requests.at(-1)).toMatchObject({path: '/luckywheel/save_point', body: {quo_num: 'KV7', status_win: 0}});
});

test('restores the points if a play fails', async () => {
  const app = await openScreen(Game, {answers: answers(3)});
  app.answers['/luckywheel/save_point'] = {success: false, message: 'ปิดปรับปรุง'};
  await app.press('กล่องที่ 5');
  expect([app.messages.length, shownOf('กรุณารอสักครู่', LOST, '12')]).toEqual([1, ['12']]);
  // Waits past the shaking, to prove that the failed play doesn't show a late result.
  await app.settle(5000);
  expect(shownOf(LOST)).toEqual([]);
});

// Each row holds a user, the session values to set, and whether the hint is expected.
test.each([
  ['an agent', {}, true],
  ['a member', {isMember: true}, true],
  ['a general user', {type_user: 'client'}, false],
  ['a referrer', {isTeam: true}, false],
])(
  'after a failed play, mentions the games in the profile only to users who have them (%s)',
  async (_, user, hasGames) => {
    sessionStore.set(user);
    const app = await openScreen(Game, {params: {quo_num: 'KV7'}, answers: answers(3)});
    const warn = jest.fn();
    dropDownHolder.setDropDown(warn);
    app.answers['/luckywheel/save_point'] = {success: false, message: 'ปิดปรับปรุง'};
    await app.press('กล่องที่ 5');
    const hint = hasGames ? '\nใช้สิทธิ์ของงานอื่นได้ที่หน้า "โปรไฟล์"' : '';
    expect(warn.mock.calls).toEqual([[expect.objectContaining({desc: `ปิดปรับปรุง${hint}`})]]);
  },
);

test('keeps the boxes closed if there are no points left', async () => {
  const app = await openScreen(Game, {answers: answers(3)});
  // Changed only after loading with 12 points, so the game learns during the play that none are
  // left.
  app.answers['/luckywheel/get_total_point'] = {total_point: 0};
  await app.press('กล่องที่ 5');
  // The message is shown in the temporary warning and on the boxes.
  expect(screen.getAllByText(NO_POINTS)).toHaveLength(2);
  for (const tick of [2000, 2000]) await app.settle(tick);
  expect(screen.getAllByText(NO_POINTS)).toHaveLength(1);
  // With no points the boxes are disabled, so another press must not send any request.
  const asked = app.requests.length;
  await app.press('กล่องที่ 5');
  expect(app.requests).toHaveLength(asked);
});

test('lets the user retry if the game fails to load', async () => {
  const app = await openScreen(Game, {answers: {...answers(3), '/luckywheel/get_rewards': 'NETWORK_ERROR'}});
  await app.press('ย้อนกลับ');
  expect(app.moves).toEqual([['goBack']]);
  app.answers['/luckywheel/get_rewards'] = [PRIZE, NOTHING];
  await app.press('ลองอีกครั้ง');
  expect([shownOf('เปิดกล่องลุ้นโชค'), box(9)]).toEqual([['เปิดกล่องลุ้นโชค'], expect.anything()]);
});

test('shows the tutorial on each visit until the user opts out', async () => {
  // Undoes the setup above, so that the first visit finds no stored choice.
  await keyValueStore.remove(TUTORIAL);
  const visit = async (tick: boolean) => {
    const app = await openScreen(Game, {answers: answers(3)});
    await app.settle();
    const isShown = screen.queryByText('วิธีเล่นเกมเปิดภาพ') !== null;
    if (tick) fireEvent.press(screen.getByRole('checkbox', {name: 'ไม่ต้องแสดงอีกเลย'}));
    if (isShown) await app.press('ปิิด');
    expect(shownOf('วิธีเล่นเกมเปิดภาพ')).toEqual([]);
    app.unmount();
    return [isShown, await keyValueStore.read(TUTORIAL)];
  };
  // The visits share the stored setting. Closing without a tick stores "true" and the tutorial
  // returns; ticking stores "false", and the third visit stays without it.
  expect(await visit(false)).toEqual([true, 'true']);
  expect(await visit(true)).toEqual([true, 'false']);
  expect(await visit(false)).toEqual([false, 'false']);
});
