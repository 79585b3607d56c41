/*
 * Runs the notification screen against set answers for the list request and checks what the user
 * then sees. Each test opens Noti through openScreen and, where the server's behaviour has to
 * change, replaces `answers[LIST]` before the next press, scroll or return to the screen. Between
 * them the tests cover failed loads, paging and opening a notification.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import Noti from './Noti';

const LIST = '/notification/getAll';
const notice = {no: 1, title: 'งานใหม่', description: '', datestart: '2026-03-14 09:26:53', type: 'PAY', data: '{}'};

test('shows a retry button instead of an empty list if the notifications fail to load', async () => {
  const {answers, press} = await openScreen(Noti, {answers: {[LIST]: 'TIMEOUT_ERROR'}});
  answers[LIST] = [];
  await press('ลองอีกครั้ง');
  expect(screen.getByText('ไม่มีการแจ้งเตือน')).toBeOnTheScreen();
});

test('keeps the old list after a failed reload', async () => {
  const rows = [notice];
  const {answers, press, comeBack, settle} = await openScreen(Noti, {answers: {[LIST]: rows}});
  const scroll = jest.spyOn(screen.UNSAFE_getByType(FlatList).instance, 'scrollToOffset');
  answers[LIST] = 'TIMEOUT_ERROR';
  // The spy is not reset between the rounds, so the expected count grows from 1 to 2. Each return
  // must scroll exactly once, even though its reload fails.
  for (const times of [1, 2]) {
    comeBack();
    await settle();
    expect(scroll).toHaveBeenCalledTimes(times);
  }
  expect(shownOf(/ช้าเกินไป/, 'งานใหม่')).toEqual([/ช้าเกินไป/, 'งานใหม่']);
  answers[LIST] = [{...notice, title: 'งานล่าสุด'}];
  await press('ลองอีกครั้ง');
  // Of the three texts only the new title may be left, so the retry has to remove both the error
  // message and the old row.
  expect(shownOf(/ช้าเกินไป/, 'งานใหม่', 'งานล่าสุด')).toEqual(['งานล่าสุด']);
});

test('opens the screen of a notification even if marking the notification as read fails', async () => {
  // `data` is JSON text. Its parsed value must arrive as `item` in the parameters of the opened
  // screen.
  const rows = [{...notice, route_name: 'DetailFollow', data: '{"quo_num":"Q1"}'}];
  const {press, moves, requests} = await openScreen(Noti, {answers: {[LIST]: rows}});
  await press(/งานใหม่/);
  expect(requests.at(-1)?.path).toBe('/notification/read?no=1');
  expect(moves).toEqual([['over', 'DetailFollow', {item: {quo_num: 'Q1'}}]]);
});

test('shows a message if a notification fails to open', async () => {
  // A lone brace is not valid JSON, so parsing `data` throws.
  const {press, messages} = await openScreen(Noti, {answers: {[LIST]: [{...notice, data: '{'}]}});
  await press(/งานใหม่/);
  expect(messages).toHaveLength(1);
});

/**
 * Numbered from 22 down to 1, so index 0 holds number 22. In the case with pages of ten, offset 13
 * is rounded down to 10 and returns indexes 10 to 19, which repeats rows already sent.
 */
const rows = Array.from({length: 22}, (_, index) => ({...notice, no: 22 - index, title: `งาน ${22 - index}`}));
test.each<[string, (offset: number) => typeof rows]>([
  ['eight at a time', (offset) => rows.slice(offset, offset + 8)],
  ['whole pages of ten', (offset) => rows.slice(offset - (offset % 10)).slice(0, 10)],
  ['all of them, whatever the offset', () => rows],
])('shows all notifications if the server sends %s', async (_, getPage) => {
  const {answers, scrollToEnd, comeBack, settle} = await openScreen(Noti, {
    answers: {[LIST]: ({offset}: {offset: number}) => getPage(offset)},
  });
  const shown = () => screen.UNSAFE_getByType(FlatList).props.data;
  for (let page = 0; page < 3; page++) await scrollToEnd('งาน 22');
  expect(shown()).toEqual(rows);

  const newest = {...notice, no: 23};
  // The new row leads every page, whatever the offset, yet the final list may contain it only
  // once.
  answers[LIST] = ({offset}: {offset: number}) => [newest, ...getPage(offset)];
  comeBack();
  await settle();
  expect(shown()).toEqual([newest, ...rows]);
});

test('shows a retry button after a failed page, and does not load it again by itself', async () => {
  const {answers, requests, scrollToEnd, press} = await openScreen(Noti, {
    answers: {[LIST]: ({offset}: {offset: number}) => (offset ? 'TIMEOUT_ERROR' : rows.slice(0, 10))},
  });
  await scrollToEnd('งาน 22');
  const {length} = requests;
  await scrollToEnd('งาน 22');
  // The second scroll to the end must not send another request. Only the button may do that.
  expect(requests).toHaveLength(length);
  // The first page held 10 rows, and these 12 complete the 22.
  answers[LIST] = rows.slice(10);
  await press('ลองอีกครั้ง');
  expect(screen.UNSAFE_getByType(FlatList).props.data).toEqual(rows);
});
