/*
 * Plays the wheel and slot screens against a simulated game server and checks what the user sees,
 * which requests are sent and where the app navigates. Each test opens a screen through `open`,
 * which notes how many requests loading took, and then swaps entries of `app.answers` to make
 * later requests fail. Most of the cases guard two promises: a play spends one point even if
 * responses get lost, and a prize that wasn't recorded can be retried. Time advances through
 * `app.settle`, so the waits have to match the durations of the games.
 */
import {GAME, type GameServer, gameServer} from '@test/gameServer';
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import {settlePlays} from './settlePlays';
import {ARRIVAL_LIMIT} from './storePlay';
import {Lucky, Slot} from './WheelScreens';

// The customer code comes back as `id_cus` in the body that spends a point.
beforeAll(() => sessionStore.set({cuscode: 'KV1'}));

const PLAY = 'กดเพื่อเล่น';
/**
 * Time to wait in milliseconds until the wheel has stopped and its result is shown.
 */
const TURN = 8000;
/**
 * Duration for the slot machine: the game still runs 1000 ms before this time and has ended 1000
 * ms after it.
 */
const SPIN = 5200;

const open = async (answers: GameServer, Screen = Lucky, params = {}) => {
  const app = await openScreen(Screen, {answers, params});
  const loaded = app.requests.length;
  return {
    ...app,
    /** Returns the paths that were requested since the game was loaded, without their common prefix. */
    getRequestedPaths: () => app.requests.slice(loaded).map(({path}) => path.slice(GAME.length)),
    // Unlike `getRequestedPaths`, this also covers requests sent while the game was loading.
    getSentBodies: (path: string) =>
      app.requests.filter((request) => request.path === GAME + path).map(({body}) => body),
  };
};
/**
 * Returns the first digits of the text as a string, so expectations compare with '2' and not 2.
 */
const getPointsLeft = () => screen.getByText(/จำนวนสิทธิ์คงเหลือ/).props.children.match(/\d+/)[0];

// The result depends on the number of the play, which is one more than the plays so far: the 4th
// wins nothing, the 10th wins one prize, and the 50th and 100th win another.
test.each([
  [3, 'empty', 0],
  [9, 'ร่ม', 1],
  [49, 'ทอง', 1],
  [99, 'ทอง', 1],
])('after %i plays, records the next result "%s" before the wheel turns', async (spins, won, status_win) => {
  const app = await open(gameServer({spins}));
  await app.press(PLAY);
  const before = ['get_total_point', 'get_quoNum_use', 'get_spin_count?quo_num=KV-9'];
  const record = status_win ? ['save_history_reward'] : [];
  // The history is read first, to find out later whether the prize has been added.
  expect(app.getRequestedPaths()).toEqual([
    ...before,
    ...record.map(() => 'get_history_rewards'),
    'save_point',
    ...record,
  ]);
  expect(app.getSentBodies('save_point')).toEqual([
    {flow: 'update', status_win, spin_count: spins + 1, quo_num: 'KV-9', id_cus: 'KV1'},
  ]);
  expect(app.getSentBodies('save_history_reward')).toEqual(
    record.map(() => expect.objectContaining({r_name: won, quo_num: 'KV-9', shipping_status: 'waiting'})),
  );
  // The point is already gone while the wheel turns, but the button to play again must not reveal
  // that the result is settled.
  expect([getPointsLeft(), shownOf('เล่นอีกครั้ง')]).toEqual(['2', []]);

  await app.settle(TURN);
  expect(shownOf('ยินดีด้วย คุณได้รับรางวัล', 'เสียใจด้วย')).toEqual([status_win ? 'ยินดีด้วย คุณได้รับรางวัล' : 'เสียใจด้วย']);
  // The notification is the last request after a loss too.
  expect(app.getRequestedPaths().at(-1)).toMatch(/^send_noti_gold/);
  await app.press('เล่นอีกครั้ง');
  expect(app.moves).toEqual([['dispatch', 'Lucky', {}]]);
});

test('allows only one play at a time', async () => {
  const app = await open(gameServer(), Slot, {quo_num: 'KV-1'});
  // The button is looked up once, because both presses must hit it before the screen has had time
  // to hide it.
  const button = screen.getByRole('button', {name: PLAY});
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle(SPIN - 1000);
  // At 4200 ms the game still runs, so both the play button and the back button are hidden. The
  // system's back action gives a warning instead of leaving.
  expect([shownOf(PLAY), screen.queryByLabelText('ย้อนกลับ') !== null]).toEqual([[], false]);
  app.pressBack();
  expect(shownOf('กรุณาอย่ากด "กลับ" ขณะเล่นเกมส์')).toEqual(['กรุณาอย่ากด "กลับ" ขณะเล่นเกมส์']);
  await app.settle(2000);
  expect(app.getSentBodies('save_point')).toEqual([expect.objectContaining({quo_num: 'KV-1'})]);
  // The quotation was passed as a parameter, so the server isn't asked for one.
  expect(app.getRequestedPaths()).not.toContain('get_quoNum_use');

  app.pressBack();
  await app.press('เล่นอีกครั้ง');
  expect(app.moves).toEqual([['goBack'], ['dispatch', 'Game', {}]]);
});

/** Returns a handler that responds to the first request. All further requests fail with a network error. */
const onceOnly = (answer: object) => {
  // The first `pop` takes the answer out of the array. Later calls find it empty and get
  // undefined, which becomes the network error.
  const answers: unknown[] = [answer];
  return () => answers.pop() ?? 'NETWORK_ERROR';
};
/**
 * A refusal is a definite answer, unlike a lost response: the point is known to be unspent.
 */
const REFUSED = {save_point: {success: false, message: 'ปิดปรับปรุง'}};

test.each<[string, object]>([
  ['the quotation was missing', {get_quoNum_use: {}}],
  ['the number of plays was missing', {get_spin_count: {spinCount: null}}],
  ['the server refused to spend a point', REFUSED],
  [
    'the server refused to spend a point and the points failed to reload',
    {...REFUSED, get_total_point: onceOnly({total_point: 1})},
  ],
])('the user can play again after a play failed because %s', async (_, answers) => {
  // With a single point, the second attempt can succeed only if the failed one left that point
  // alone.
  const app = await open(gameServer({points: 1}));
  // A shallow copy is enough, as the entries are replaced and not changed in place.
  const before = {...app.answers};
  for (const [path, answer] of Object.entries(answers)) app.answers[GAME + path] = answer;
  await app.press(PLAY);
  expect(app.messages).toEqual(['เล่นเกมส์ไม่สำเร็จ']);
  expect([getPointsLeft(), app.getRequestedPaths().at(-1)]).toEqual(['1', 'get_total_point']);
  app.pressBack();
  expect(app.moves).toEqual([['goBack']]);

  Object.assign(app.answers, before);
  await app.press(PLAY);
  await app.settle(TURN);
  expect([getPointsLeft(), shownOf('เสียใจด้วย')]).toEqual(['0', ['เสียใจด้วย']]);
});

test('warns the user if there are no points left', async () => {
  const app = await open(gameServer());
  // The points run out after the game has loaded, so the check at the start of the play has to
  // notice it before anything else is requested.
  app.answers[`${GAME}get_total_point`] = {total_point: 0};
  await app.press(PLAY);
  // The message is shown in the temporary warning and below the game.
  expect(screen.getAllByText('สิทธิ์ของคุณไม่พอในการลุ้นรางวัล')).toHaveLength(2);
  expect([getPointsLeft(), shownOf(PLAY), app.getRequestedPaths()]).toEqual(['0', [], ['get_total_point']]);
  app.pressBack();
  expect(app.moves).toEqual([['goBack']]);
});

/** The server processes the request, but the response is lost. */
const loseResponse = (spend: () => unknown) => () => {
  // The point must be spent before the error is returned, or this would simulate a request that
  // never arrived.
  spend();
  return 'TIMEOUT_ERROR';
};

test('spends a point only once if the response is lost', async () => {
  const answers = gameServer();
  const spend = answers[`${GAME}save_point`] as () => unknown;
  const app = await open(answers);
  app.answers[`${GAME}save_point`] = loseResponse(spend);
  await app.press(PLAY);
  await app.settle(TURN);
  expect([shownOf('เสียใจด้วย'), app.getSentBodies('save_point').length]).toEqual([['เสียใจด้วย'], 1]);
});

test('does not resend a request to spend a point while the first request may still reach the server', async () => {
  const answers = gameServer();
  const count = answers[`${GAME}get_spin_count`];
  const spend = answers[`${GAME}save_point`] as () => unknown;
  const app = await open(answers);
  // The count starts to fail only when the point is sent. It has to work until then, or the play
  // wouldn't get this far, and fail afterwards, so that the app can't find out whether the point
  // was spent.
  app.answers[`${GAME}save_point`] = () => {
    app.answers[`${GAME}get_spin_count`] = 'NETWORK_ERROR';
    return 'NETWORK_ERROR';
  };
  await app.press(PLAY);
  await app.press('ลองอีกครั้ง');
  Object.assign(app.answers, {[`${GAME}get_spin_count`]: count, [`${GAME}save_point`]: spend});
  // The first request may still arrive, even if the user closes the dialog and starts the play again.
  await app.press('ลองอีกครั้ง');
  await app.press('ปิด');
  await app.press(PLAY);
  expect([shownOf('ลองอีกครั้ง'), app.getSentBodies('save_point').length]).toEqual([['ลองอีกครั้ง'], 1]);

  // From now on the first request can no longer arrive, so sending a second one can't spend two
  // points.
  await app.settle(ARRIVAL_LIMIT);
  await app.press('ลองอีกครั้ง');
  await app.settle(TURN);
  expect([shownOf('เสียใจด้วย'), app.getSentBodies('save_point').length, getPointsLeft()]).toEqual([
    ['เสียใจด้วย'],
    2,
    '2',
  ]);
});

test('lets the user retry if a prize was not recorded', async () => {
  // Nine earlier plays make this the tenth, which wins a prize that has to be recorded.
  const app = await open(gameServer({spins: 9}));
  const record = `${GAME}save_history_reward`;
  const save = app.answers[record];
  app.answers[record] = {success: false, message: 'ระบบไม่ว่าง'};
  await app.press(PLAY);
  expect(shownOf('ระบบไม่ว่าง', /"ร่ม"/)).toEqual(['ระบบไม่ว่าง', /"ร่ม"/]);
  app.answers[record] = 'NETWORK_ERROR';
  await app.press('ลองอีกครั้ง');
  app.answers[record] = save;
  await app.press('ลองอีกครั้ง');
  await app.settle(ARRIVAL_LIMIT);
  // Every game calls `settlePlays` when it loads, which must not finish a play that is still running.
  await settlePlays();
  // The refused request and the lost one make two. The third press sent nothing, because the lost
  // one could still arrive, and neither did `settlePlays`.
  expect(app.getSentBodies('save_history_reward')).toHaveLength(2);

  await app.press('ลองอีกครั้ง');
  await app.settle(TURN);
  expect([
    shownOf('ยินดีด้วย คุณได้รับรางวัล'),
    app.getSentBodies('save_history_reward').length,
    app.getSentBodies('save_point').length,
  ]).toEqual([['ยินดีด้วย คุณได้รับรางวัล'], 3, 1]);
});

test('shows an error if the game fails to load', async () => {
  const answers = gameServer();
  const whole = answers[`${GAME}get_total_point`];
  // A response without the points counts as a failure to load, not as zero points.
  answers[`${GAME}get_total_point`] = (() => ({})) as never;
  const app = await open(answers, Slot);
  expect([shownOf('โหลดข้อมูลไม่สำเร็จ'), screen.queryByLabelText('ย้อนกลับ') !== null]).toEqual([['โหลดข้อมูลไม่สำเร็จ'], true]);
  app.answers[`${GAME}get_total_point`] = whole;
  await app.press('ลองอีกครั้ง');
  expect(shownOf(PLAY, 'สล็อต')).toEqual([PLAY, 'สล็อต']);
});
