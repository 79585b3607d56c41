/*
 * Opens the wheel game against a simulated server and checks what becomes of plays that were cut
 * off before their prize was recorded. Two states decide each outcome: the plays stored on the
 * device, and the server's play count and prize history. Tests prepare both, open the screen, and
 * then compare the requests sent, the messages shown and the plays still stored. Several tests
 * open a second screen with the same `server` object, so that its state carries over as it would
 * after leaving the game.
 */
import {GAME, gameServer} from '@test/gameServer';
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {api} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {keyValueStore} from '@/platform/keyValueStore';
import {settlePlays} from './settlePlays';
import {ARRIVAL_LIMIT} from './storePlay';
import type {UnsettledPlay} from './unsettledPlays';
import {Lucky} from './WheelScreens';

/**
 * Contains the `cuscode` of the user whom `beforeEach` signs in. Plays of "KV2" are stored under
 * another key.
 */
const KEY = 'KV1-openPlays';
const SPEND = `${GAME}save_point`;
const RECORD = `${GAME}save_history_reward`;
const COUNT = `${GAME}get_spin_count`;
const HISTORY = `${GAME}get_history_rewards`;
const PLAY = 'กดเพื่อเล่น';

const prize = (r_name: string, quo_num = 'KV-9') => ({id_reward: 2, r_name, quo_num});
/** A play that the user left two minutes ago. */
const abandonedPlay = (spin_count: number, more: Partial<UnsettledPlay> = {}): UnsettledPlay => ({
  quo_num: 'KV-9',
  spin_count,
  won: prize('ร่ม'),
  before: 0,
  triedAt: Date.now() - 2 * ARRIVAL_LIMIT,
  ...more,
});
const storePlays = (...plays: readonly UnsettledPlay[]) => keyValueStore.write(KEY, JSON.stringify(plays));
const readStoredPlays = async (): Promise<UnsettledPlay[]> => JSON.parse((await keyValueStore.read(KEY)) ?? '[]');
/**
 * All prizes settled in one run share a single message, in the order in which the plays are
 * stored.
 */
const prizeMessage = (...names: string[]) => `คุณได้รับ ${names.map((name) => `"${name}"`).join(', ')}`;

beforeEach(async () => {
  sessionStore.set({cuscode: 'KV1', access_token: 'one'});
  // Writes an empty list, as a play left by the previous test would otherwise be settled in the
  // next one.
  await storePlays();
});

/**
 * Hands over a copy, so that changes to `app.answers` don't reach the `server` object that a test
 * uses for its next screen.
 */
const open = async (answers: object = gameServer()) => {
  const app = await openScreen(Lucky, {answers: {...answers}});
  return {...app, getRequests: (path: string) => app.requests.filter((request) => request.path === path)};
};

/**
 * An expectation that is left out stands for nothing: no prize sent, no message, no play left.
 */
interface Case {
  plays: UnsettledPlay[];
  /** State of the server: number of plays so far (`spins`), prize history (`won`) and other responses (`answers`). */
  spins?: number;
  won?: object[];
  answers?: object;
  /** Expected: the recorded prizes (`sent`), messages to the user, and number of plays that stay stored (`open`). */
  sent?: string[];
  messages?: string[];
  open?: number;
}

// With the default of 10 `spins`, play 11 never spent its point (10 < 11), while plays 10, 9 and 5
// did. A prize in the history belongs to an open play only if there are more equal ones than
// `before` says: with `before: 1`, the single "ร่ม" of KV-9 is an older prize, and those of other
// names or quotations don't count. One entry can't serve two plays, so of two equal plays one is
// still sent.
test.each<[string, Case]>([
  ['is removed if its point was not spent', {plays: [abandonedPlay(11)]}],
  [
    'is removed if its prize is already in the history',
    {plays: [abandonedPlay(10)], won: [prize('ร่ม')], messages: [prizeMessage('ร่ม')]},
  ],
  [
    'gets its prize recorded even if the history contains older prizes',
    {
      plays: [abandonedPlay(10, {before: 1})],
      won: [prize('ร่ม'), prize('ร่ม', 'KV-8'), prize('ทอง')],
      sent: ['ร่ม'],
      messages: [prizeMessage('ร่ม')],
    },
  ],
  [
    'gets its prize recorded if the history has only one of two equal prizes',
    {
      plays: [abandonedPlay(5), abandonedPlay(10)],
      won: [prize('ร่ม')],
      sent: ['ร่ม'],
      messages: [prizeMessage('ร่ม', 'ร่ม')],
    },
  ],
  [
    'is removed without affecting other plays',
    {
      plays: [abandonedPlay(11), abandonedPlay(10), abandonedPlay(9, {won: prize('ทอง')})],
      sent: ['ร่ม', 'ทอง'],
      messages: [prizeMessage('ร่ม', 'ทอง')],
    },
  ],
  [
    'stays stored if the server refuses its prize',
    {
      plays: [abandonedPlay(10)],
      answers: {[RECORD]: {success: false, message: 'ปิดปรับปรุง'}},
      sent: ['ร่ม'],
      messages: ['ยังบันทึกของรางวัล "ร่ม" ไม่สำเร็จ'],
      open: 1,
    },
  ],
  [
    'stays stored if the server cannot be reached',
    {plays: [abandonedPlay(10)], answers: {[COUNT]: 'NETWORK_ERROR'}, open: 1},
  ],
  ['waits for a request that may still arrive', {plays: [abandonedPlay(10, {triedAt: Date.now()})], open: 1}],
  [
    'does not wait longer if the clock was set back',
    {plays: [abandonedPlay(10, {triedAt: Date.now() + 1e9})], sent: ['ร่ม'], messages: [prizeMessage('ร่ม')]},
  ],
])(
  'an abandoned play %s',
  async (_, {plays, spins = 10, won = [], answers, sent = [], messages = [], open: rest = 0}) => {
    await storePlays(...plays);
    // Not awaited yet, so that the call below runs while the screen is loading. `answers` comes
    // last to replace single responses of the server.
    const opening = open({...gameServer({spins, won}), ...answers});
    // Simulates another game that loads at the same time.
    void settlePlays();
    const app = await opening;
    // If both runs settled the same play, its prize would appear twice here.
    expect(app.getRequests(RECORD).map(({body}) => body.r_name)).toEqual(sent);
    expect([app.messages, (await readStoredPlays()).length]).toEqual([messages, rest]);
  },
);

test('records the prize of an interrupted play only when the user who played signs in again', async () => {
  const server: Record<string, unknown> = gameServer({spins: 9});
  const spend = server[SPEND] as () => void;
  const app = await open({
    ...server,
    // The server counts the play, but its answer gets lost. As the count can't be fetched from
    // then on either, the app can't find out whether the point was spent.
    [SPEND]: () => {
      spend();
      app.answers[COUNT] = 'NETWORK_ERROR';
      return 'TIMEOUT_ERROR';
    },
  });
  await app.press(PLAY);
  expect(screen.getByText('ยังไม่ทราบผลการใช้สิทธิ์')).toBeTruthy();
  app.unmount();

  sessionStore.set({cuscode: 'KV2', access_token: 'two'});
  const other = await open(server);
  // Waits well beyond the limit, so that the lack of requests can't be due to a play that is
  // merely pending.
  await other.settle(2 * ARRIVAL_LIMIT);
  expect([other.getRequests(RECORD), other.messages]).toEqual([[], []]);
  other.unmount();

  // The token differs from the one used for playing, as the stored play is found by `cuscode`
  // alone.
  sessionStore.set({cuscode: 'KV1', access_token: 'three'});
  const back = await open(server);
  await back.settle(2 * ARRIVAL_LIMIT);
  expect([back.getRequests(RECORD).length, back.messages]).toEqual([1, [prizeMessage('ร่ม')]]);
});

test.each([
  ['with a prize', 10],
  ['without a prize', 4],
])('after a restart, does not resend a pending request to spend a point (%s)', async (_, play) => {
  // `spins` counts the earlier plays: for play 10 the server starts at 9.
  const server: Record<string, unknown> = gameServer({spins: play - 1});
  const app = await open({...server, [SPEND]: 'NETWORK_ERROR'});
  await app.press(PLAY);
  await app.press('ปิด');
  const rest = await readStoredPlays();
  app.unmount();
  // A play without a prize is stored too, because its point must not be spent twice either.
  expect(rest).toHaveLength(1);

  // Gives the stored play another quotation number, so that the app can only know the play from the device's storage,
  // as after a restart.
  const quo_num = 'KV-10';
  await storePlays(...rest.map((each) => ({...each, quo_num})));
  const back = await open({...server, [`${GAME}get_quoNum_use`]: {quo_num}});
  await back.press(PLAY);
  expect([back.getRequests(SPEND), shownOf('ยังไม่ทราบผลการใช้สิทธิ์')]).toEqual([[], ['ยังไม่ทราบผลการใช้สิทธิ์']]);
  // Once the limit has passed, the request can no longer arrive, so trying again may send the
  // point.
  await back.settle(ARRIVAL_LIMIT);
  await back.press('ลองอีกครั้ง');
  expect([back.getRequests(SPEND).length, await readStoredPlays()]).toEqual([1, []]);
});

test('waits for a pending play before it starts the next play', async () => {
  const server: Record<string, unknown> = gameServer({spins: 2});
  const spend = server[SPEND] as () => void;
  // Replaced when the point is sent. Calling it then lets the server count the play and answer.
  let arrive = () => {};
  const first = await open({
    ...server,
    [SPEND]: () =>
      new Promise((answer) => {
        arrive = () => answer(spend());
      }),
  });
  await first.press(PLAY);
  first.unmount();
  const second = await open(server);
  await second.press(PLAY);
  expect(second.getRequests(SPEND)).toEqual([]);
  arrive();
  await second.settle();
  // The first play is number 3. Had the second one read the count before `arrive`, it would have
  // taken number 3 as well.
  expect(second.getRequests(SPEND).map(({body}) => body.spin_count)).toEqual([4]);
});

test('records two equal prizes in a row', async () => {
  // The server adds recorded prizes to this array, so its length shows how many have arrived.
  const won: object[] = [];
  const server: Record<string, unknown> = gameServer({spins: 19, won});
  const app = await open({
    ...server,
    [RECORD]: 'NETWORK_ERROR',
    [`${GAME}get_rewards`]: [{...prize('ร่ม'), type: 'reward', r_priority: 1}],
  });
  await app.press(PLAY);
  await app.press('ปิด');
  app.answers[RECORD] = server[RECORD];
  await app.press(PLAY);
  // This entry is the second play's prize. The first play must not take it for its own, or its
  // prize would never be recorded.
  expect(won).toHaveLength(1);
  // The app records the first prize automatically.
  await app.settle(ARRIVAL_LIMIT);
  expect([won.length, app.messages, await readStoredPlays()]).toEqual([2, [prizeMessage('ร่ม')], []]);
});

test('records a prize for the user who won it, even if another user has signed in meanwhile', async () => {
  const server: Record<string, unknown> = gameServer({spins: 29});
  const app = await open({
    ...server,
    [SPEND]: () => {
      // The user changes after the point is sent but before the prize is, so the second request
      // must still carry the first user's id and token.
      sessionStore.set({cuscode: 'KV2', access_token: 'two'});
      return {};
    },
  });
  await app.press(PLAY);
  const [request] = jest.mocked(api.any).mock.calls.at(-1)!;
  expect(request).toMatchObject({url: RECORD, data: {id_cus: 'KV1'}, headers: {Authorization: 'one'}});
});

// These are functions because a failure set up while the table is built would hit the write in
// `beforeEach` instead of the play's own.
test.each([
  ['the prize history cannot be read', () => ({[HISTORY]: 'NETWORK_ERROR'})],
  [
    'the device cannot store the play',
    () => {
      jest.spyOn(keyValueStore, 'write').mockRejectedValueOnce(new Error('QuotaExceededError'));
      return {};
    },
  ],
])('does not start a winning play if %s', async (_, fail) => {
  const app = await open(gameServer({spins: 39}));
  Object.assign(app.answers, fail());
  await app.press(PLAY);
  // The play has to be stored before its point is spent, so a failure up to then costs the user
  // nothing.
  expect([app.getRequests(SPEND), app.messages, await readStoredPlays()]).toEqual([[], ['เล่นเกมส์ไม่สำเร็จ'], []]);
});
