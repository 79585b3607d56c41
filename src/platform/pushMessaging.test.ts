/*
 * Checks which tapped message `launchMessage` returns, and how long an iPhone waits for its push
 * token. The launch tests set what the notification library and the state before a restart report.
 * The token tests run on fake timers and measure when each request settles.
 */
import {getAPNSToken, getToken} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import {pushMessaging} from './pushMessaging';
import {messageBeforeRestart} from './restart';

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  getInitialNotification: async () => null,
  getToken: jest.fn(),
  getAPNSToken: jest.fn(),
}));
jest.mock('expo-notifications', () => ({
  requestPermissionsAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
}));
jest.mock('./restart', () => ({
  // Lets `launchMessage` go on to look for a tapped notification, as it returns `null` for a
  // launch that was already handled.
  wasLaunchHandled: async () => false,
  messageBeforeRestart: jest.fn(),
  recordOpening() {},
}));

const tapped = (trigger: object | null) => {
  const request = {identifier: 'm', content: {data: {route_name: 'Wait'}}, trigger};
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue({notification: {request}} as never);
};

test.each([
  ['displayed by the app', {type: 'channel'}, {id: 'm', data: {route_name: 'Wait'}}],
  // The push service has already reported this tap.
  ['displayed by the OS', {type: 'push'}, null],
])('at launch, returns a tapped notification only if the app displayed it (%s)', async (_, trigger, message) => {
  tapped(trigger);
  expect(await pushMessaging.launchMessage()).toEqual(message);
  // The response is cleared even if it is ignored, so that it can't be returned again later.
  expect(Notifications.clearLastNotificationResponse).toHaveBeenCalled();
});

test('returns a message that was tapped just before a restart', async () => {
  const message = {id: 'before', data: {}};
  // This message takes precedence, so the notification library isn't consulted.
  jest.mocked(messageBeforeRestart).mockResolvedValueOnce(message);
  expect(await pushMessaging.launchMessage()).toBe(message);
});

describe('an iPhone that has no token yet', () => {
  const refuse = () => Promise.reject(new Error('unregistered'));
  /** Lets Apple's push service respond after a number of milliseconds, and the app's push service from then on. */
  const respondAfter = (ms: number) => {
    jest.mocked(getAPNSToken).mockImplementation(refuse);
    // The reset also clears the call count, which the last test checks.
    jest.mocked(getToken).mockReset().mockImplementation(refuse);
    setTimeout(() => {
      jest.mocked(getAPNSToken).mockResolvedValue('APNS');
      jest.mocked(getToken).mockResolvedValue('TOKEN');
    }, ms);
  };
  /** Returns the result of a request, and after how many milliseconds it arrived. */
  const measure = async (request: () => Promise<unknown>) => {
    const start = Date.now();
    const outcome = request()
      .catch(() => 'none')
      .then((result) => [result, Date.now() - start]);
    // Goes beyond the limit of five seconds. `outcome` notes its own time when the request
    // settles, so the excess doesn't distort it.
    await jest.advanceTimersByTimeAsync(10_000);
    return outcome;
  };
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Apple's service is checked every 250 ms. A response after 2000 ms is found by the check at
  // that moment, and the second `getToken` succeeds. With 6000 ms, the request has failed by 5000.
  test.each([
    [2000, ['TOKEN', 2000]],
    [6000, ['none', 5000]],
  ])("waits up to five seconds for Apple's push service (which responds after %i ms)", async (ms, outcome) => {
    respondAfter(ms);
    expect(await measure(pushMessaging.token)).toEqual(outcome);
  });

  // The first check succeeds, so the retry follows immediately and its failure is final.
  test("does not wait if Apple's push service has already responded", async () => {
    jest.mocked(getAPNSToken).mockResolvedValue('APNS');
    jest.mocked(getToken).mockReset().mockImplementation(refuse);
    expect(await measure(pushMessaging.token)).toEqual(['none', 0]);
  });

  test('also waits when it prepares the token', async () => {
    respondAfter(2000);
    expect(await measure(pushMessaging.prepareToken)).toEqual([undefined, 2000]);
    // One failed attempt and one retry: the checks in between only call `getAPNSToken`.
    expect(getToken).toHaveBeenCalledTimes(2);
  });
});
