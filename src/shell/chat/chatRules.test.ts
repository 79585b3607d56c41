import type {ChatGroup, ChatMessage} from '@/core/records/chat';
import {
  allMutesPatch,
  badgeText,
  groupMutePatch,
  groupsAfterMessage,
  lastMessagePreview,
  parseMutedIds,
} from './groupRules';
import {addReaders, dayLabel, getMessageContext} from './messageRules';

test.each([
  ['NULL', 7, true, '7', 1],
  [undefined, 7, true, '7', 1],
  ['7,8', 7, false, '8', 1],
  ['7', 7, false, 'NULL', 0],
  ['8', 8, true, '8', 1],
])('muted %j, group %i to %s gives %s', (mute_at, roomId, mute, expected, status_mute) => {
  expect(groupMutePatch(parseMutedIds(mute_at), roomId, mute)).toEqual({mute_at: expected, status_mute});
});

test('all groups are muted by their ids and heard again by the word for none', () => {
  expect(allMutesPatch([7, 8], true)).toEqual({mute_at: '7,8', status_mute: 1});
  expect(allMutesPatch([7, 8], false)).toEqual({mute_at: 'NULL', status_mute: 0});
});

const group = (roomId: number, timestamp?: string): ChatGroup => ({
  roomId,
  timestamp,
  displayName: '',
  is_member: true,
});
const message = (fields: object) => ({createdAt: '2026-03-14T09:00:00Z', sendby: 'A', ...fields}) as ChatMessage;

test('a message brings its group up, under those without any; one of a strange group moves nothing', () => {
  const groups = [group(1, '2026-03-14T08:00:00Z'), group(2, '2026-03-14T07:00:00Z'), group(3)];
  const ids = (roomId: string) => {
    const received = message({roomId, message: 'ใหม่', timestamp: '2026-03-14T09:00:00Z'});
    return groupsAfterMessage(groups, received, new Date('2026-03-14T10:00:00Z')).map((each) => each.roomId);
  };
  expect(ids('2')).toEqual([3, 2, 1]);
  expect(ids('9')).toEqual([1, 2, 3]);
});

test.each([
  ['https://a.b/c.pdf;สัญญา.pdf', 'สัญญา.pdf'],
  ['ราคา 5;6', 'ราคา 5;6'],
  [undefined, 'รูปภาพ'],
])('the last words of %j are %s', (text, expected) => {
  expect(lastMessagePreview({...group(1, '2026-03-14T08:00:00Z'), message: text})).toBe(expected);
});

test.each([
  [99, '99'],
  [100, '100+'],
])('a badge of %i says %s', (count, text) => expect(badgeText(count)).toBe(text));

test.each([
  ['the same sender goes on', {user: {name: 'A'}}, {user: {name: 'A'}}, false, false],
  ['another sender', {user: {name: 'A'}}, {user: {name: 'B'}}, true, false],
  // 18:00 in London is the next day in Bangkok.
  ['the same on the next day', {user: {name: 'A'}, createdAt: '2026-03-14T18:00:00Z'}, {user: {name: 'A'}}, true, true],
  ['the first of all', {user: {name: 'A'}}, undefined, true, true],
])('%s', (_, one, older, isFirst, isNewDay) => {
  const {day, ...rest} = getMessageContext(message(one), older && message(older), 'X');
  expect(rest).toEqual({isFirst, isOwn: false});
  expect(Boolean(day)).toBe(isNewDay);
});

test('days are named as people do', () => {
  const now = new Date('2026-03-14T05:00:00Z');
  const days = ['2026-03-14T01:00:00Z', '2026-03-13T01:00:00Z', '2026-03-12T01:00:00Z'];
  expect(days.map((day) => dayLabel(day, now))).toEqual(['วันนี้', 'เมื่อวาน', '12 มีนาคม 2569']);
});

test("only the user's own messages count their readers", () => {
  const messages = [message({messageId: 1}), message({messageId: 2, sendby: 'B'}), message({messageId: 3, count: '4'})];
  expect(addReaders(messages, ['1', 2, 3, 3], 'A').map(({count}) => count)).toEqual([1, undefined, 6]);
});
