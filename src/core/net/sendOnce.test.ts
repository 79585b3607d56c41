/*
 * Checks when `sendOnce` uploads, asks the server or gives up, using mocks for both requests and a
 * simulated clock. A test queues the outcomes of `upload` and `hasArrived`, then calls the local
 * `send` once per attempt. The attempts of a test share one `sending`, so each starts from the
 * state that the previous one left. As `send` also moves the clock on by a minute, the next
 * attempt usually finds the waiting time already over.
 */
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';
import {newSending, type Sending, sendOnce} from './sendOnce';

/**
 * This message is an error code, so `isResponseLost` counts it as no answer. The message of
 * `refusal` isn't, so that one is the server's decision.
 */
const noResponse = {success: false, message: 'SERVER_ERROR'};
const refusal = {success: false, result: null, message: 'สลิปซ้ำ'};
const accepted = {success: true, result: {}, message: ''};

let sending: Sending;
const upload = jest.fn<Promise<ResponseEnvelope<unknown>>, []>();
const hasArrived = jest.fn<Promise<boolean>, []>();

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  sending = newSending();
  sessionStore.set({access_token: 'T'});
  // The reset above also removes default results, so this one has to be set again for each test.
  hasArrived.mockResolvedValue(false);
});

/** Calls `sendOnce`, and returns its result and the number of seconds that it took. */
async function send(arrivalLimitMs?: number, isShared = false) {
  const start = Date.now();
  // Records the time when the call settles, not when the simulated minute is over. Handling the
  // rejection here also keeps it from going unhandled while the clock advances.
  const outcome = sendOnce(sending, upload, hasArrived, {arrivalLimitMs, isShared}).then(
    ({success, message}) => [success || message, (Date.now() - start) / 1000],
    ({message}) => [message, (Date.now() - start) / 1000],
  );
  await jest.advanceTimersByTimeAsync(60_000);
  return outcome;
}

test.each([
  ['a gateway error without a message', noResponse],
  ['a gateway error with a message of its own', {message: 'Endpoint request timed out'}],
])('after %s, checks whether the upload has arrived before uploading again', async (_, failure) => {
  upload.mockRejectedValueOnce(failure).mockResolvedValueOnce(accepted);
  // Checks at 0, 5, 10 and 15 seconds, which makes four.
  expect(await send()).toEqual([failure.message, 15]);
  expect(hasArrived).toHaveBeenCalledTimes(4);
  // A minute has passed since the loss, more than the limit of 15 seconds, so one more check is
  // enough before the upload.
  expect(await send()).toEqual([true, 0]);
  expect([upload.mock.calls.length, hasArrived.mock.calls.length]).toEqual([2, 5]);
  expect(await send()).toEqual([true, 0]);
  expect(upload).toHaveBeenCalledTimes(2);
});

test('does not upload again if the first upload arrives during the check', async () => {
  upload.mockRejectedValueOnce(noResponse);
  hasArrived.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect(await send()).toEqual([true, 5]);
  expect(await send()).toEqual([true, 0]);
  expect(upload).toHaveBeenCalledTimes(1);
});

test('a refused upload fails even if the server already has the same data', async () => {
  upload.mockResolvedValueOnce(refusal).mockRejectedValue(refusal);
  // Only the three shared calls ask the server. The last check gets no answer, which counts as not
  // found.
  hasArrived.mockResolvedValueOnce(true).mockResolvedValueOnce(false).mockRejectedValue(noResponse);
  const outcomes = [];
  for (const isShared of [false, true, true, true])
    outcomes.push([...(await send(undefined, isShared)), sending.isSent, sending.isOnServer]);
  expect(outcomes).toEqual([
    ['สลิปซ้ำ', 0, false, false],
    ['สลิปซ้ำ', 0, false, true],
    ['สลิปซ้ำ', 0, false, false],
    ['สลิปซ้ำ', 0, false, false],
  ]);
  expect(hasArrived).toHaveBeenCalledTimes(3);
});

test('treats a refused second upload as successful if the first upload has arrived', async () => {
  upload.mockRejectedValueOnce(noResponse).mockResolvedValue(refusal);
  await send();
  // The first `false` permits the second upload. The failed check after its refusal leaves the
  // data uncertain, so the next call asks again and stops before uploading.
  hasArrived.mockResolvedValueOnce(false).mockRejectedValueOnce(noResponse).mockRejectedValueOnce(noResponse);
  // The server is unreachable after the refusal, and again before the next upload.
  expect([await send(), await send()]).toEqual([
    ['SERVER_ERROR', 0],
    ['SERVER_ERROR', 0],
  ]);
  hasArrived.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect([await send(), sending.isOnServer]).toEqual([[true, 0], false]);
  expect(upload).toHaveBeenCalledTimes(3);
});

test('does not upload again while the server is unreachable', async () => {
  upload.mockRejectedValue(noResponse);
  hasArrived.mockRejectedValue({success: false, message: 'NETWORK_ERROR'});
  // The first call reports its own lost upload and ignores the failed check. The second fails with
  // the error of the check itself.
  expect([await send(), await send()]).toEqual([
    ['SERVER_ERROR', 0],
    ['NETWORK_ERROR', 0],
  ]);
  expect(upload).toHaveBeenCalledTimes(1);
});

test('a screen that is reopened during an upload waits for it instead of uploading again', async () => {
  upload.mockImplementation(() => new Promise((done) => setTimeout(() => done(accepted), 20_000)));
  // Not awaited, so that the two calls overlap.
  const first = send();
  expect(await send()).toEqual([true, 20]);
  expect([await first, upload.mock.calls.length]).toEqual([[true, 20], 1]);
});

test('an upload without a response succeeds if the server has the data', async () => {
  upload.mockReturnValue(new Promise(() => {}));
  hasArrived.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const outcome = send();
  await jest.advanceTimersByTimeAsync(60_000);
  // The server is asked once a minute while the upload is pending: in vain at 60 seconds, with
  // success at 120.
  expect(await outcome).toEqual([true, 120]);
  expect(upload).toHaveBeenCalledTimes(1);
});

test('a hanging upload blocks the next upload for one minute at most', async () => {
  upload.mockReturnValueOnce(new Promise(() => {})).mockResolvedValueOnce(accepted);
  void sendOnce(sending, upload, hasArrived);
  expect(await send()).toEqual([true, 60]);
  expect([upload.mock.calls.length, hasArrived.mock.calls.length]).toEqual([2, 2]);
});

test('does not upload again while the first upload may still arrive', async () => {
  upload.mockRejectedValueOnce(noResponse).mockResolvedValueOnce(accepted);
  const arrivalLimitMs = 130_000;
  // 130 seconds are left at first and 70 at the second call, both more than the user should wait.
  // At the third, 10 are left, so it polls twice and then uploads.
  expect([await send(arrivalLimitMs), await send(arrivalLimitMs), await send(arrivalLimitMs)]).toEqual([
    ['SERVER_ERROR', 0],
    ['TIMEOUT_ERROR', 0],
    [true, 10],
  ]);
  expect(upload).toHaveBeenCalledTimes(2);
});

test.each([
  ['another user', 'KV2', [false, 0]],
  ['the same user', 'KV1', [true, 1]],
])(
  'after a lost response and a new sign-in, uploads again only for the same user (%s)',
  async (_, cuscode, outcome) => {
    sessionStore.set({cuscode: 'KV1'});
    upload.mockResolvedValue(accepted);
    sending.isUncertain = true;
    // The loss has just happened, so the call waits up to 15 seconds, and the sign-in below falls
    // before its next check at 5 seconds.
    sending.missedAt = Date.now();
    const result = sendOnce(sending, upload, hasArrived).catch((failure) => failure);
    await jest.advanceTimersByTimeAsync(1500);
    sessionStore.set({cuscode, access_token: 'other'});
    await jest.advanceTimersByTimeAsync(60_000);
    expect([(await result).success, upload.mock.calls.length]).toEqual(outcome);
  },
);
