/*
 * Checks what `openNotification` does for each kind of notification, and in which order. The mocks
 * of `openOver` and `GET` and the callback `onRead` all append to the shared array `steps`, so a
 * single comparison covers both the calls and their order. `openLink` adds nothing to `steps` and
 * is checked through its own mock.
 */
import {openOver} from '@/core/navigation/navigate';
import {GET} from '@/core/net/request';
import type {NotificationItem} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';
import {openNotification} from './openNotification';

jest.mock('@/core/navigation/navigate', () => ({openOver: jest.fn()}));
jest.mock('@/core/net/request', () => ({GET: jest.fn()}));
jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));

const steps: string[] = [];
const onRead = () => steps.push('read');
const item: NotificationItem = {
  no: 12,
  title: '',
  description: '',
  datestart: '',
  type: 'CODE',
  route_name: 'DetailCode',
  data: '{"id":5}',
};

// `resetAllMocks` also removes implementations, so a mock that throws or rejects in one test
// doesn't affect the next. The default ones must therefore be set again after it.
beforeEach(() => {
  jest.resetAllMocks();
  steps.length = 0;
  jest.mocked(GET).mockImplementation(async (path) => {
    steps.push(path);
    // `onRead` is still expected after this answer: it depends on the request being resolved, not
    // on `success`.
    return {success: false, result: {}, message: ''};
  });
  jest.mocked(openOver).mockImplementation((name, params) => steps.push(`${name} ${JSON.stringify(params)}`));
});
// The session store is shared by the tests, so a referrer's session would otherwise carry over to
// the next one.
afterEach(() => sessionStore.set({isTeam: undefined}));

const told = '/notification/read?no=12';

// CODE and NEW pass their type on as `flow`, while PAY has none.
test.each([
  ['CODE', ['DetailCode {"item":{"id":5},"flow":"CODE"}', told, 'read']],
  ['NEW', ['DetailCode {"item":{"id":5},"flow":"NEW"}', told, 'read']],
  ['PAY', ['DetailCode {"item":{"id":5}}', told, 'read']],
])('opens the screen of a %s notification before marking it as read', async (type, expected) => {
  await openNotification({...item, type}, onRead);
  expect(steps).toEqual(expected);
});

// A link with another scheme reaches `openLink` as undefined, even if it contains a web address,
// as in the `intent:` case. The scheme may be in capitals, and an accepted link is passed on
// unchanged.
test.each([
  ['https://a.b/c', 'https://a.b/c'],
  ['TEL:021234567', 'TEL:021234567'],
  ['mailto:a@b.c', 'mailto:a@b.c'],
  ['javascript:alert(1)', undefined],
  ['file:///data/session', undefined],
  ['intent://https://a.b', undefined],
])('opens only web, phone and e-mail links (%s)', async (link, opened) => {
  await openNotification({...item, type: 'LINK', data: JSON.stringify({link})}, onRead);
  expect(openLink).toHaveBeenCalledWith(opened);
  // A link notification is neither marked as read nor reported to `onRead`.
  expect(steps).toEqual([]);
});

test("marks a referrer's notification as read without opening a screen", async () => {
  sessionStore.set({isTeam: true});
  await openNotification(item, onRead);
  expect(steps).toEqual([told, 'read']);
});

// The screen is opened before the request is sent, so an error there prevents both the request and
// `onRead`.
test("a notification stays unread if the app doesn't have its screen", async () => {
  jest.mocked(openOver).mockImplementation(() => {
    throw new Error('There is no screen');
  });
  await expect(openNotification(item, onRead)).rejects.toThrow();
  expect(steps).toEqual([]);
});

test('opens the screen even if marking the notification as read fails', async () => {
  // '{' isn't valid JSON, so the call rejects before it opens a screen. The comparison at the end
  // confirms this, as it finds only the step of the second call.
  await expect(openNotification({...item, data: '{'}, onRead)).rejects.toThrow();
  jest.mocked(GET).mockRejectedValue(new Error('offline'));
  // Resolves although the request is rejected, but without calling `onRead`: 'read' is missing
  // from the steps.
  await openNotification(item, onRead);
  expect(steps).toEqual(['DetailCode {"item":{"id":5},"flow":"CODE"}']);
});
