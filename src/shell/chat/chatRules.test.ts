/*
 * Checks the rules behind the group list and the conversation by passing in plain records and
 * comparing what comes back, without rendering a screen. The small factories below fill in the
 * fields that a rule needs, so that a case names just what it is about. Rules that depend on the
 * current day get a fixed `now`, so the results don't change with the day of the test run.
 */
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

// A missing list and the text NULL both count as no mutes, and removing the last id stores NULL
// again. Muting group 8 twice must not store its id twice.
test.each([
  ['NULL', 7, true, '7', 1],
  [undefined, 7, true, '7', 1],
  ['7,8', 7, false, '8', 1],
  ['7', 7, false, 'NULL', 0],
  ['8', 8, true, '8', 1],
])(
  'with the muted groups %j, setting the mute of group %i to %s stores "%s"',
  (mute_at, roomId, mute, expected, status_mute) => {
    expect(groupMutePatch(parseMutedIds(mute_at), roomId, mute)).toEqual({mute_at: expected, status_mute});
  },
);

test('mutes all groups by storing their ids', () => {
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

test('moves a chat group up in the list when a new message arrives in the group', () => {
  const groups = [group(1, '2026-03-14T08:00:00Z'), group(2, '2026-03-14T07:00:00Z'), group(3)];
  const ids = (roomId: string) => {
    const received = message({roomId, message: 'ใหม่', timestamp: '2026-03-14T09:00:00Z'});
    return groupsAfterMessage(groups, received, new Date('2026-03-14T10:00:00Z')).map((each) => each.roomId);
  };
  // The text '2' matches the number 2, and the new time of 09:00 puts group 2 before group 1 with
  // 08:00. Group 3, which has no timestamp, comes first.
  expect(ids('2')).toEqual([3, 2, 1]);
  expect(ids('9')).toEqual([1, 2, 3]);
});

// A link followed by a semicolon and a file name shows the name, but a semicolon in ordinary text
// must not cut the text.
test.each([
  ['https://a.b/c.pdf;สัญญา.pdf', 'สัญญา.pdf'],
  ['ราคา 5;6', 'ราคา 5;6'],
  [undefined, 'รูปภาพ'],
])('previews the message %j as %s', (text, expected) => {
  expect(lastMessagePreview({...group(1, '2026-03-14T08:00:00Z'), message: text})).toBe(expected);
});

test.each([
  [99, '99'],
  [100, '100+'],
])('shows %i unread messages as %s', (count, text) => expect(badgeText(count)).toBe(text));

test.each([
  ['neither for another message of the same sender', {user: {name: 'A'}}, {user: {name: 'A'}}, false, false],
  ['only the sender for a message of another sender', {user: {name: 'A'}}, {user: {name: 'B'}}, true, false],
  // 18:00 UTC is the next day in Bangkok.
  [
    'both for a message of the same sender on the next day',
    {user: {name: 'A'}, createdAt: '2026-03-14T18:00:00Z'},
    {user: {name: 'A'}},
    true,
    true,
  ],
  ['both for the first message of the group', {user: {name: 'A'}}, undefined, true, true],
])('shows the sender and the date of a message only where needed: %s', (_, one, older, isFirst, isNewDay) => {
  const {day, ...rest} = getMessageContext(message(one), older && message(older), 'X');
  expect(rest).toEqual({isFirst, isOwn: false});
  expect(Boolean(day)).toBe(isNewDay);
});

test('labels days as today, yesterday or by their date', () => {
  const now = new Date('2026-03-14T05:00:00Z');
  const days = ['2026-03-14T01:00:00Z', '2026-03-13T01:00:00Z', '2026-03-12T01:00:00Z'];
  // The Thai calendar is 543 years ahead, so 2026 becomes 2569.
  expect(days.map((day) => dayLabel(day, now))).toEqual(['วันนี้', 'เมื่อวาน', '12 มีนาคม 2569']);
});

test("counts new readers only for the user's own messages", () => {
  const messages = [message({messageId: 1}), message({messageId: 2, sendby: 'B'}), message({messageId: 3, count: '4'})];
  // The repeated id 3 counts as two readers, so '4' becomes 6. The text '1' matches the number 1,
  // and message 2 stays uncounted because B sent it.
  expect(addReaders(messages, ['1', 2, 3, 3], 'A').map(({count}) => count)).toEqual([1, undefined, 6]);
  // Returning the same array avoids a re-render of the conversation.
  expect(addReaders(messages, [2], 'A')).toBe(messages);
});
