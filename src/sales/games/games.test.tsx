import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import {Lucky, Slot} from './WheelScreens';

beforeAll(() => sessionStore.set({cuscode: 'KV1'}));

const GAME = '/luckywheel/';
const PLAY = 'กดเพื่อเล่น';
const [TURN, SPIN] = [8000, 5200];

const reward = (id_reward: number, r_name: string, r_priority: number, type = 'reward') => ({
  ...{id_reward, r_name, r_priority, type, price: id_reward, r_img: `${r_name}.png`},
  uri: `https://example.com/${r_name}.png`,
});
// The most valuable one stands last.
const rewards = [reward(1, 'ทอง', 50), reward(2, 'ร่ม', 10), reward(3, 'empty', 0, 'empty')];

/** A server that counts: what is spent is gone. */
const serverOf = ({points = 3, spins = 0} = {}) => ({
  [`${GAME}get_rewards`]: rewards,
  [`${GAME}get_total_point`]: () => ({total_point: points}),
  [`${GAME}get_quoNum_use`]: {quo_num: 'KV-9'},
  [`${GAME}get_spin_count`]: () => ({spinCount: spins}),
  [`${GAME}get_route_name`]: {typeGame: 'Slot', headName: 'สล็อต', routeName: 'Game'},
  [`${GAME}save_point`]: (): unknown => {
    points--;
    spins++;
    return {};
  },
  [`${GAME}save_history_reward`]: {} as unknown,
  [`${GAME}send_noti_gold`]: {},
});
type Answers = ReturnType<typeof serverOf>;

const open = async (answers: Answers, Screen = Lucky, params = {}) => {
  const app = await openScreen(Screen, {answers, params});
  const loaded = app.requests.length;
  return {
    ...app,
    /** The requests since the game has loaded, by the ends of their paths. */
    asked: () => app.requests.slice(loaded).map(({path}) => path.slice(GAME.length)),
    sent: (path: string) => app.requests.filter((request) => request.path === GAME + path).map(({body}) => body),
  };
};
const has = (text: string | RegExp) => screen.queryByText(text) !== null;
const left = () => screen.getByText(/จำนวนสิทธิ์คงเหลือ/).props.children.match(/\d+/)[0];

test.each([
  [3, 'empty', 0],
  [9, 'ร่ม', 1],
  [49, 'ทอง', 1],
  [99, 'ทอง', 1],
])('after %i plays the next one wins %s, recorded before the wheel turns', async (spins, won, status_win) => {
  const app = await open(serverOf({spins}));
  await app.press(PLAY);
  const record = status_win ? ['save_history_reward'] : [];
  const before = ['get_total_point', 'get_quoNum_use', 'get_spin_count?quo_num=KV-9', 'save_point', ...record];
  expect(app.asked()).toEqual(before);
  expect(app.sent('save_point')).toEqual([
    {flow: 'update', status_win, spin_count: spins + 1, quo_num: 'KV-9', id_cus: 'KV1'},
  ]);
  expect(app.sent('save_history_reward')).toEqual(
    record.map(() => expect.objectContaining({r_name: won, quo_num: 'KV-9', shipping_status: 'waiting'})),
  );
  expect([left(), has('เล่นอีกครั้ง')]).toEqual(['2', false]);

  await app.settle(TURN);
  expect(has(status_win ? 'ยินดีด้วย คุณได้รับรางวัล' : 'เสียใจด้วย')).toBe(true);
  expect(app.asked().at(-1)).toMatch(/^send_noti_gold/);
  await app.press('เล่นอีกครั้ง');
  expect(app.moves).toEqual([['dispatch', 'Lucky', {}]]);
});

test('one play at a time, and no way back until it is over', async () => {
  const app = await open(serverOf(), Slot, {quo_num: 'KV-1'});
  const button = screen.getByRole('button', {name: PLAY});
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle(SPIN - 1000);
  expect([has(PLAY), screen.queryByLabelText('ย้อนกลับ') !== null]).toEqual([false, false]);
  app.pressBack();
  expect(has('กรุณาอย่ากด "กลับ" ขณะเล่นเกมส์')).toBe(true);
  await app.settle(2000);
  expect(app.sent('save_point')).toEqual([expect.objectContaining({quo_num: 'KV-1'})]);
  expect(app.asked()).not.toContain('get_quoNum_use');

  app.pressBack();
  await app.press('เล่นอีกครั้ง');
  expect(app.moves).toEqual([['goBack'], ['dispatch', 'Game', {}]]);
});

/** Answers one request, and then no more. */
const onceOnly = (answer: object) => {
  const answers: unknown[] = [answer];
  return () => answers.pop() ?? 'NETWORK_ERROR';
};
const REFUSED = {save_point: {success: false, message: 'ปิดปรับปรุง'}};

test.each<[string, object]>([
  ['no quotation', {get_quoNum_use: {}}],
  ['no count of the plays', {get_spin_count: {spinCount: null}}],
  ['a point that is refused', REFUSED],
  ['the same with points that can not be read again', {...REFUSED, get_total_point: onceOnly({total_point: 1})}],
])('%s ends the play as a failure, and the next one can begin', async (_, answers) => {
  const app = await open(serverOf({points: 1}));
  const before = {...app.answers};
  for (const [path, answer] of Object.entries(answers)) app.answers[GAME + path] = answer;
  await app.press(PLAY);
  expect(app.messages).toEqual(['เล่นเกมส์ไม่สำเร็จ']);
  expect([left(), app.asked().at(-1)]).toEqual(['1', 'get_total_point']);
  app.pressBack();
  expect(app.moves).toEqual([['goBack']]);

  Object.assign(app.answers, before);
  await app.press(PLAY);
  await app.settle(TURN);
  expect([left(), has('เสียใจด้วย')]).toEqual(['0', true]);
});

test('points that are used up elsewhere are told, and nothing is spent', async () => {
  const app = await open(serverOf());
  app.answers[`${GAME}get_total_point`] = {total_point: 0};
  await app.press(PLAY);
  // Once in passing, and once below the game as long as it can't be played.
  expect(screen.getAllByText('สิทธิ์ของคุณไม่พอในการลุ้นรางวัล')).toHaveLength(2);
  expect([left(), has(PLAY), app.asked()]).toEqual(['0', false, ['get_total_point']]);
  app.pressBack();
  expect(app.moves).toEqual([['goBack']]);
});

/** The request arrives, but its answer doesn't. */
const losing = (spend: () => unknown) => () => {
  spend();
  return 'TIMEOUT_ERROR';
};

test('a point whose answer is lost is spent once', async () => {
  const answers = serverOf();
  const spend = answers[`${GAME}save_point`] as () => unknown;
  const app = await open(answers);
  app.answers[`${GAME}save_point`] = losing(spend);
  await app.press(PLAY);
  await app.settle(TURN);
  expect([has('เสียใจด้วย'), app.sent('save_point').length]).toEqual([true, 1]);
});

test('a point that may be spent is asked for until it is known', async () => {
  const answers = serverOf();
  const count = answers[`${GAME}get_spin_count`];
  const spend = answers[`${GAME}save_point`] as () => unknown;
  const app = await open(answers);
  app.answers[`${GAME}save_point`] = () => {
    app.answers[`${GAME}get_spin_count`] = 'NETWORK_ERROR';
    return 'NETWORK_ERROR';
  };
  await app.press(PLAY);
  await app.press('ลองอีกครั้ง');
  expect(app.sent('save_point')).toHaveLength(1);

  // It hasn't arrived, and is sent again.
  Object.assign(app.answers, {[`${GAME}get_spin_count`]: count, [`${GAME}save_point`]: spend});
  await app.press('ลองอีกครั้ง');
  await app.settle(TURN);
  expect([has('เสียใจด้วย'), app.sent('save_point').length, left()]).toEqual([true, 2, '2']);
});

test('a prize that is refused can be recorded again; one that may be recorded is looked for in the history', async () => {
  const app = await open(serverOf({spins: 9}));
  const record = `${GAME}save_history_reward`;
  app.answers[record] = {success: false, message: 'ระบบไม่ว่าง'};
  await app.press(PLAY);
  expect(has('ระบบไม่ว่าง')).toBe(true);
  app.answers[record] = 'NETWORK_ERROR';
  await app.press('ลองอีกครั้ง');
  expect([has('ลองอีกครั้ง'), has(/"ร่ม"/)]).toEqual([false, true]);
  const [first, second] = app.sent('save_history_reward');
  expect(second).toEqual(first);

  await app.press('ดูของรางวัล');
  expect(app.moves).toEqual([['route', 'RewardsHistory', {}]]);
  expect([app.sent('save_point').length, left(), has(PLAY)]).toEqual([1, '2', true]);
});

test('a game that can not be loaded says so, with a way back', async () => {
  const answers = serverOf();
  const whole = answers[`${GAME}get_total_point`];
  answers[`${GAME}get_total_point`] = (() => ({})) as never;
  const app = await open(answers, Slot);
  expect([has('โหลดข้อมูลไม่สำเร็จ'), screen.queryByLabelText('ย้อนกลับ') !== null]).toEqual([true, true]);
  app.answers[`${GAME}get_total_point`] = whole;
  await app.press('ลองอีกครั้ง');
  expect([has(PLAY), has('สล็อต')]).toEqual([true, true]);
});
