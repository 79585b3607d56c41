import {openScreen} from '@test/openScreen';
import {act, fireEvent, screen} from '@testing-library/react-native';
import type {FlatList} from 'react-native';
import {notifyJobCorrected} from '@/core/lib/jobs/corrections';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import FollowScene from './FollowScene';

const LIST = '/system/get_follow_all';
const SEARCH = 'ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ';

/** Returns a page of a list with 11 jobs of each type. A page has at most 8 jobs. */
const pages = ({filter, offset}: OpenRecord) =>
  Array.from({length: 11}, (_, i) => ({quo_num: `${filter} ${i}`, name: 'สมหญิง', type_insure: filter})).slice(
    offset,
    offset + 8,
  );

const open = (params?: object, answer: unknown = pages) => openScreen(FollowScene, {params, answers: {[LIST]: answer}});
type Opened = Awaited<ReturnType<typeof open>>;
const asked = ({requests}: Opened) => requests.map(({body}) => [body.filter, body.keyword, body.offset]);
const toEnd = () =>
  act(() => screen.UNSAFE_getByType(require('react-native').FlatList as typeof FlatList).props.onEndReached());
const chip = (name: string) => screen.getByRole('radio', {name});

afterEach(() => sessionStore.set({isMember: false}));

test.each([
  [undefined, 'ประกันรถ', 'ประกันรถ'],
  ['ประกันชีวิต', 'ประกันชีวิต', 'ประกันชีวิต'],
  ['HOME', 'อัคคีภัย', 'ประกันบ้าน'],
  ['TRAVEL', 'เดินทาง', 'ประกันการเดินทาง'],
])('opening the job list with the insurance type %s selects the filter "%s"', async (flow, label, filter) => {
  const app = await open({flow});
  expect(chip(label)).toBeChecked();
  expect(app.requests).toEqual([{path: LIST, body: {filter, keyword: '', offset: 0}}]);
});

test('sends a request for each filter, search and page', async () => {
  const app = await open();
  toEnd();
  await app.settle(499);
  expect(app.requests).toHaveLength(1);
  await app.settle();
  const box = screen.getByLabelText(SEARCH);
  fireEvent(box, 'submitEditing');
  await app.settle();
  fireEvent.changeText(box, 'kv26 กข ');
  fireEvent(box, 'submitEditing');
  await app.settle();
  fireEvent.changeText(box, '');
  await app.press('อัคคีภัย');
  expect(screen.getByLabelText(SEARCH).props.value).toBe('KV26 กข');
  await app.press('ล้างคำค้นหา');
  fireEvent.changeText(screen.getByLabelText(SEARCH), 'มานี');
  await app.press('โควิด');
  expect(screen.getByLabelText(SEARCH).props.value).toBe('มานี');
  expect(asked(app)).toEqual([
    ['ประกันรถ', '', 0],
    ['ประกันรถ', '', 8],
    ['ประกันรถ', 'KV26 กข', 0],
    ['ประกันบ้าน', 'KV26 กข', 0],
    ['ประกันบ้าน', '', 0],
    ['ประกันโควิด', '', 0],
  ]);
});

test('loads the first page when the user selects another filter', async () => {
  const app = await open();
  toEnd();
  await app.settle(300);
  fireEvent.press(chip('อัคคีภัย'));
  await app.settle();
  expect(asked(app)).toEqual([
    ['ประกันรถ', '', 0],
    ['ประกันบ้าน', '', 0],
  ]);
  expect(screen.queryByText('ประกันรถ 0')).toBeNull();
  expect(screen.getByText('ประกันบ้าน 0')).toBeTruthy();
});

test.each([
  ['NETWORK_ERROR', /^เชื่อมต่อระบบ/],
  [{success: false, message: 'ปิดปรับปรุงระบบ'}, 'ปิดปรับปรุงระบบ'],
])('offers a retry if the job list fails to load (response %j)', async (failure, reason) => {
  const app = await open({}, failure);
  expect(screen.getByText(reason)).toBeTruthy();
  expect(screen.queryByText('ไม่มีรายการติดตามสถานะ')).toBeNull();
  app.answers[LIST] = [];
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText('ไม่มีรายการติดตามสถานะ')).toBeTruthy();
});

test.each([
  [false, 'DetailFollow'],
  [true, 'DetailFollowMember'],
])('with `isMember` set to %s, opens a job on the screen %s', async (isMember, name) => {
  sessionStore.set({isMember});
  const app = await open();
  fireEvent.press(screen.getAllByRole('button', {name: 'ดูข้อมูล'})[0]);
  const [[, opened, params]] = app.moves;
  expect([opened, params?.item.quo_num]).toEqual([name, 'ประกันรถ 0']);
  app.comeBack();
  await app.settle();
  expect(app.requests).toHaveLength(2);
  // A correction may be saved after the user has returned to the list. The list then reloads again.
  app.answers[LIST] = 'NETWORK_ERROR';
  act(notifyJobCorrected);
  await app.settle();
  expect(app.requests).toHaveLength(3);
  // An outdated list offers a retry at its top until it has been reloaded, and at its end if there are more pages.
  const shown = screen.getAllByText(/^(ลองอีกครั้ง|ประกันรถ 0)$/).map(({props}) => props.children);
  expect(shown).toEqual(['ลองอีกครั้ง', 'ประกันรถ 0', 'ลองอีกครั้ง']);
  app.answers[LIST] = () => new Promise(() => {});
  for (const press of Array(2).fill('ลองอีกครั้ง')) await app.press(press);
  expect([app.requests.length, screen.getByRole('button', {name: 'ลองอีกครั้ง'})]).toEqual([4, expect.anything()]);
});
