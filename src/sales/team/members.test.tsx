/*
 * Drives the team list screens `Member` and `MemberL3` against canned answers, one per request
 * path, and compares the shown texts, the recorded requests and the navigation moves. `open`
 * supplies default answers for a team of a given size, and a test can replace single paths in
 * them. Tests of a retry change `app.answers` after the screen has opened, so that the next press
 * gets a different response.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import type {ComponentType} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import Member from './Member';
import MemberL3 from './MemberL3';

const TEAM = '/rank/get_all_member';
const COUNTS = '/rank/get_total_member';
const SEARCH = '/rank/search_member';
const BAR = 'ค้นหาตามชื่อ-นามสกุล หรือรหัสนายหน้า';
const NOBODY = 'ไม่มีสมาชิกทีม';
const FAILURE = {success: false, message: 'ระบบปิดปรับปรุง'};

const sub = {cuscode: 'KV99', name: 'ลูกทีม', total_members: 3};
const team = (size: number) =>
  Array.from({length: size}, (_, i) => ({
    cuscode: `KV1${i + 1}`,
    name: `คนที่ ${i + 1}`,
    tel: '0812345678',
    members: [sub],
  }));
/**
 * Answers like a paged endpoint: `limit_f` is the offset of the first row, and a page has at most
 * eight rows. With a team of 33, offset 24 gives eight rows and offset 32 gives the last one.
 */
const pages =
  (size: number) =>
  ({limit_f}: OpenRecord) =>
    team(size).slice(limit_f, limit_f + 8);

const open = (size: number, answers = {}, Screen: ComponentType = Member) =>
  openScreen(Screen, {
    params: {item_card: {cuscode: 'KV1', name: 'หัวหน้า'}},
    answers: {
      [TEAM]: pages(size),
      [COUNTS]: {total_member: 40, s_member: size, t_member: null},
      // Compares the whole name, so a search finds somebody only if the text arrives exactly as
      // "คนที่ 30". The first test types a tab and a trailing space to check that the screen
      // tidies the text before sending it.
      [SEARCH]: ({text_search}: OpenRecord) => team(30).filter(({name}) => name === text_search),
      ...answers,
    },
  });
type App = Awaited<ReturnType<typeof open>>;

/**
 * Lists what was asked for, in order: the text of a search or the offset of a page. The path of
 * the counts carries a query string, hence `startsWith` instead of a comparison.
 */
const getRequestedPages = ({requests}: App) =>
  requests.filter(({path}) => !path.startsWith(COUNTS)).map(({body}) => body.text_search ?? body.limit_f);

test('keeps the loaded pages of the list while search results are shown', async () => {
  const app = await open(33);
  await app.scrollToEnd('หัวหน้า');
  await app.search(BAR, 'คนที่\t30 ');
  expect(shownOf('คนที่ 30', 'คนที่ 1')).toEqual(['คนที่ 30']);
  // Scrolling through search results must not load a page of the hidden list. The list then
  // continues at offset 24 instead of starting again at 0.
  await app.scrollToEnd('หัวหน้า');
  await app.press('ล้างคำค้นหา');
  expect(shownOf('คนที่ 30', 'คนที่ 1', 'คนที่ 9')).toEqual(['คนที่ 1', 'คนที่ 9']);
  await app.scrollToEnd('หัวหน้า');
  // Each scroll to the end loads two pages: one while the list moves, and one when it comes to rest.
  expect(getRequestedPages(app)).toEqual([0, 8, 16, 'คนที่ 30', 24, 32]);
  expect(app.requests[0].body).toEqual({});
  expect(app.requests[1]).toEqual({path: TEAM, body: {id_cus: 'KV1', limit_f: 0}});
});

test.each([0, 8])('shows the "no members" message only while the list is empty (team of %i)', async (size) => {
  const app = await open(size);
  const said = [shownOf(NOBODY)];
  // The first text finds nobody, the second finds one person even if the team is empty, and the
  // empty text brings the list back.
  for (const text of ['ไม่มี', 'คนที่ 30', '']) {
    await app.search(BAR, text);
    said.push(shownOf(NOBODY));
  }
  const atFirst = size === 0 ? [NOBODY] : [];
  expect(said).toEqual([atFirst, [NOBODY], [], atFirst]);
});

test('keeps the list after a failed search', async () => {
  const app = await open(3, {[SEARCH]: FAILURE});
  await app.search(BAR, 'คนที่ 30');
  expect(shownOf(FAILURE.message, 'คนที่ 1')).toEqual([FAILURE.message, 'คนที่ 1']);
  app.answers[SEARCH] = team(30).slice(29);
  await app.press('ลองอีกครั้ง');
  expect(shownOf(FAILURE.message, 'คนที่ 1', 'คนที่ 30')).toEqual(['คนที่ 30']);
});

// Each row has the paths that fail and the texts that must still appear beside the one error
// message.
test.each([
  [[COUNTS], ['คนที่ 1']],
  [[TEAM], ['40 คน']],
  [[COUNTS, TEAM], []],
])('shows a single error message if requests to %s fail', async (paths, texts) => {
  const app = await open(3, Object.fromEntries(paths.map((path) => [path, FAILURE])));
  const state = () => shownOf(FAILURE.message, 'คนที่ 1', '40 คน', NOBODY);
  expect(state()).toEqual([FAILURE.message, ...texts]);
  app.answers[TEAM] = pages(3);
  app.answers[COUNTS] = {total_member: 40};
  await app.press('ลองอีกครั้ง');
  expect(state()).toEqual(['คนที่ 1', '40 คน']);
});

test.each([undefined, {}])("shows the signed-in user's team if `item_card` is %j", async (item_card) => {
  sessionStore.set({cuscode: 'KV7'});
  const app = await openScreen(Member, {params: {item_card}, answers: {[TEAM]: team(1)}});
  expect(app.requests.map(({path, body}) => [path, body.id_cus])).toEqual([
    [`${COUNTS}?id_cus=KV7`, undefined],
    [TEAM, 'KV7'],
  ]);
});

test.each([
  [Member, true],
  [MemberL3, false],
])('opens a new screen for each level of the team', async (Screen, hasPhone) => {
  const app = await open(1, {}, Screen);
  expect(shownOf('081-234-5678')).toEqual(hasPhone ? ['081-234-5678'] : []);
  await app.press(/^คนที่ 1/);
  await app.press('กดเพื่อดูสมาชิก');
  await app.press('กดเพื่อดูสมาชิก');
  // Both presses must add a screen, although the second one goes to the same route with the same
  // member.
  const move = ['push', 'MemberL3', {item_card: sub}];
  expect(app.moves).toEqual([move, move]);
});
