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
  for (const times of [1, 2]) {
    comeBack();
    await settle();
    expect(scroll).toHaveBeenCalledTimes(times);
  }
  expect(shownOf(/ช้าเกินไป/, 'งานใหม่')).toEqual([/ช้าเกินไป/, 'งานใหม่']);
  answers[LIST] = [{...notice, title: 'งานล่าสุด'}];
  await press('ลองอีกครั้ง');
  expect(shownOf(/ช้าเกินไป/, 'งานใหม่', 'งานล่าสุด')).toEqual(['งานล่าสุด']);
});

test('opens the screen of a notification even if marking the notification as read fails', async () => {
  const rows = [{...notice, route_name: 'DetailFollow', data: '{"quo_num":"Q1"}'}];
  const {press, moves, requests} = await openScreen(Noti, {answers: {[LIST]: rows}});
  await press(/งานใหม่/);
  expect(requests.at(-1)?.path).toBe('/notification/read?no=1');
  expect(moves).toEqual([['over', 'DetailFollow', {item: {quo_num: 'Q1'}}]]);
});

test('shows a message if a notification fails to open', async () => {
  const {press, messages} = await openScreen(Noti, {answers: {[LIST]: [{...notice, data: '{'}]}});
  await press(/งานใหม่/);
  expect(messages).toHaveLength(1);
});
