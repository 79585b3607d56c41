/*
 * Checks when getShared reuses an earlier response and when it sends a new request, by counting
 * the requests recorded by mocked API answers. Both tests swap the answer in the object already
 * given to the mock, so a later request can succeed where the first did not.
 */
import {type Answers, mockApiResponses} from '@test/mockApiResponses';
import {sessionStore} from '@/core/session/sessionStore';
import {GET_DEFAULT_WORK1} from './endpoints';
import {clearShared, getShared} from './getShared';

const lists = {data_title: [{label: 'นาย', value: 'นาย'}]};

test.each<[title: string, requestCount: number, response: unknown, change?: () => void]>([
  ['nothing has changed', 1, lists],
  ['another user', 2, lists, () => sessionStore.set({cuscode: 'KV2'})],
  ['the next day', 2, lists, () => jest.setSystemTime(new Date(2026, 5, 16))],
  ['a connection error', 2, 'CONNECTION_ERROR'],
  ['a refusal', 2, {success: false, message: 'ไม่พบข้อมูล'}],
  ['an empty list', 2, {data_title: []}],
])(
  'requests option lists only once, unless the response is unusable or the user or day has changed (%s)',
  async (_, requestCount, response, change = () => {}) => {
    clearShared();
    // Months count from zero, so this is 15 June, one minute before the midnight that the next-day
    // row jumps to.
    jest.useFakeTimers({now: new Date(2026, 5, 15, 23, 59)});
    sessionStore.set({access_token: 'T', cuscode: 'KV1'});
    const responses = {'/default/work1': response};
    const requests = mockApiResponses(responses);
    const path = GET_DEFAULT_WORK1();
    // Two simultaneous calls must share one request, even in rows where the answer is a failure;
    // allSettled lets the test continue if they reject.
    await Promise.allSettled([getShared(path), getShared(path)]);
    expect(requests).toHaveLength(1);

    change();
    responses['/default/work1'] = lists;
    await expect(getShared(path)).resolves.toMatchObject({success: true, result: lists});
    expect(requests).toHaveLength(requestCount);
  },
);

test('requests option lists again if the response has been pending for 10 seconds', async () => {
  jest.useFakeTimers();
  const responses: Answers = {'/default/work1': new Promise(() => {})};
  const requests = mockApiResponses(responses);
  const path = GET_DEFAULT_WORK1();
  void getShared(path);
  responses['/default/work1'] = lists;
  // At 9999 ms the pending request is still shared; one more millisecond reaches the 10-second
  // limit.
  jest.advanceTimersByTime(9999);
  void getShared(path);
  expect(requests).toHaveLength(1);

  jest.advanceTimersByTime(1);
  await expect(getShared(path)).resolves.toMatchObject({result: lists});
});
