/*
 * Stores begun jobs with persistBegunJobs, simulates the end of the app, and checks what
 * restorePersistedJobs brings back. Signing in as somebody else first empties the memory, so a
 * restored answer can only come from storage. Time is fixed at noon, which makes the age of a job
 * and missedAt exact. Several tests also look at the storage itself, because an empty job alone
 * doesn't show whether the stored copy was removed.
 */
import {Platform} from 'react-native';
import {settings} from '@/core/config';
import {fileCopies} from '@/platform/fileCopies';
import {keyValueStore} from '@/platform/keyValueStore';
import {
  clearSubmittedJobAnswers,
  forgetSubmission,
  getOrCreateBegunJob,
  onBeforePersistingJobs,
  unsentAnswers,
} from './begunJob';
import {facilities} from './facilities';
import {persistBegunJobs, persistJobsWhenAway, restorePersistedJobs} from './persistedJobs';
import {sessionStore} from './sessionStore';

jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));
jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/fileCopies');
const getMovedUri = (uri: string) => uri.replace('/old/', '/new/');
// Stands for a restart after which 1.jpg lies in another folder and every other file is gone, so
// updateFilePaths has to handle both outcomes.
jest.mocked(fileCopies.find).mockImplementation(async (uri) => (uri.endsWith('1.jpg') ? getMovedUri(uri) : undefined));

// Registered once for all tests. The case of a submitted job below relies on its reaction to
// submittedCount.
persistJobsWhenAway();

const NOON = new Date(2026, 0, 5, 12).getTime();
const DAY = 24 * 60 * 60 * 1000;
beforeEach(() => jest.useFakeTimers({now: NOON}));
afterEach(() => jest.useRealTimers());

const signIn = (cuscode: string, access_token = 'T') => {
  // Signing in another user first clears the jobs in memory.
  for (const user of ['nobody', cuscode]) sessionStore.set({cuscode: user, access_token});
};

/** Simulates a restart after the OS has ended the app. Returns the restored job. */
async function restartApp(cuscode = 'KV1', token = 'T') {
  // The token has to be set before restoring, as it is part of the pass phrase in browsers.
  signIn(cuscode, token);
  await restorePersistedJobs();
  return getOrCreateBegunJob('Q1');
}
const isStored = async () => (await keyValueStore.read(`${settings.storageKey}_jobs`)) !== null;

const createImage = (name: string) => ({uri: `file:///old/ImagePicker/${name}`, type: 'image/jpeg', name});

test('restores the answers of a begun job after the OS has ended the app', async () => {
  signIn('KV1');
  const {forms, submission, payment} = getOrCreateBegunJob('Q1');
  forms[1] = {
    name: 'มานี',
    start: new Date(NOON),
    title: undefined,
    card: createImage('1.jpg'),
    car: createImage('2.jpg'),
  };
  submission.isUncertain = true;
  payment.asked.qr = 5371;
  // The answers of form 2 exist only once this callback has run, so they are stored only if
  // persistBegunJobs runs it before it collects the jobs.
  const close = onBeforePersistingJobs(() => {
    forms[2] = {remark_send: 'ด่วน'};
  });
  await persistBegunJobs();
  close();

  // Moves the clock on, so that missedAt shows when the job was restored (NOON + 1000) and not
  // when it was stored.
  jest.setSystemTime(NOON + 1000);
  const card = {...createImage('1.jpg'), uri: getMovedUri(createImage('1.jpg').uri)};
  expect(await restartApp()).toStrictEqual({
    // The OS has deleted the second image. The earlier file that this image had replaced doesn't come back.
    forms: {1: {name: 'มานี', start: new Date(NOON), title: undefined, card, car: ''}, 2: {remark_send: 'ด่วน'}},
    submission: {isUncertain: true, isSent: false, luckyPoint: false, missedAt: NOON + 1000},
    payment: {isUncertain: false, isSent: false, asked: {qr: 5371}},
    instalments: {},
  });
});

test.each<[string, string, () => unknown]>([
  ['another user has signed in', 'KV2', () => {}],
  [
    'the job was submitted',
    'KV1',
    () => {
      getOrCreateBegunJob('Q1').submission.isSent = true;
      clearSubmittedJobAnswers('Q1');
      // Nothing is stored explicitly here: the reaction in persistJobsWhenAway does it, and
      // advancing by 0 ms lets its promises settle before the restart.
      return jest.advanceTimersByTimeAsync(0);
    },
  ],
  [
    'the user has seen that the job was submitted',
    'KV1',
    () => {
      // An entry left in payment.asked would keep needsPersisting true for a job that isn't marked
      // as sent, and the stored copy would remain.
      getOrCreateBegunJob('Q1').payment.asked.qr = 5371;
      clearSubmittedJobAnswers('Q1');
      forgetSubmission('Q1');
      return persistBegunJobs();
    },
  ],
  ['a day', 'KV1', () => jest.setSystemTime(NOON + DAY)],
  [
    'a day with a restart',
    'KV1',
    async () => {
      // A restart and another save don't extend the day. The serialised text is the same, so
      // toStoredJob keeps the timestamp NOON, and at NOON + DAY the age is no longer below DAY.
      jest.setSystemTime(NOON + DAY / 2);
      await restartApp();
      await persistBegunJobs();
      jest.setSystemTime(NOON + DAY);
    },
  ],
])('removes the stored jobs after %s', async (_, user, act) => {
  signIn('KV1');
  getOrCreateBegunJob('Q1').forms[1] = {name: 'มานี'};
  await persistBegunJobs();
  // Proves that the job was stored, so that the empty result below is due to the event.
  expect((await restartApp()).forms).toEqual({1: {name: 'มานี'}});
  await act();
  expect((await restartApp(user)).forms).toEqual({});
  expect(await isStored()).toBe(false);
});

test('signing out clears the answers of begun jobs', async () => {
  signIn('KV1');
  const job = getOrCreateBegunJob('Q1');
  job.forms[1] = {name: 'มานี'};
  job.payment.asked.qr = 5371;
  await persistBegunJobs();
  // The server has ended the session.
  await facilities.record.end();
  expect([await isStored(), getOrCreateBegunJob('Q1').forms]).toEqual([true, {1: {name: 'มานี'}}]);
  // Without a token, persistBegunJobs returns before writing. Otherwise, the payment state that
  // stays in memory would bring the stored copy back.
  sessionStore.set({access_token: null});
  await facilities.record.remove();
  // The app goes to the background before the next sign-in.
  await persistBegunJobs();
  sessionStore.set({access_token: 'T'});
  expect([await isStored(), getOrCreateBegunJob('Q1').forms, getOrCreateBegunJob('Q1').payment.asked]).toEqual([
    false,
    {},
    {qr: 5371},
  ]);
});

test('in browsers, restores begun jobs without their files', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'web');
  signIn('KV1', 'first');
  const card = {...createImage('2.jpg'), uri: 'blob:http://localhost/2'};
  // One form keeps a name when its picture is lost, the other keeps nothing.
  const typed = [{name: 'มานี', card}, {card}];
  Object.assign(getOrCreateBegunJob('Q1').forms, typed);
  // Membership goes by the object, so these have to be the same objects that the job holds.
  for (const answers of typed) unsentAnswers.add(answers);
  await persistBegunJobs();
  sessionStore.set({access_token: 'second'});
  // Encrypts the jobs with the second token. The copy made with the first one couldn't be read
  // after the restart below.
  await persistBegunJobs();
  const {forms} = await restartApp('KV1', 'second');
  expect(forms).toEqual({0: {name: 'มานี', card: ''}, 1: {card: ''}});
  // The second form is empty now, so closing it loses nothing.
  expect([0, 1].map((step) => unsentAnswers.has(forms[step] ?? {}))).toEqual([true, false]);
  // A token that doesn't match makes decryption fail, and restorePersistedJobs then removes the
  // copy.
  expect((await restartApp('KV1', 'third')).forms).toEqual({});
  expect(await isStored()).toBe(false);
  platform.restore();
});

test('restores no answers for a submitted job', async () => {
  signIn('KV1');
  const {forms, submission, instalments} = getOrCreateBegunJob('Q1');
  forms[1] = {name: 'มานี'};
  submission.isSent = true;
  clearSubmittedJobAnswers('Q1');
  // The uncertain instalment alone makes needsPersisting true here, as the answers are cleared and
  // the submission is sent. The job is therefore stored, but without its answers.
  instalments[2] = {isUncertain: true, isSent: false};
  await persistBegunJobs();
  const {forms: left, instalments: sent} = await restartApp();
  expect([left, sent]).toEqual([{}, {2: expect.objectContaining({isUncertain: true})}]);
});

test('restores a job whose submission got no response', async () => {
  signIn('KV1');
  getOrCreateBegunJob('Q1').forms[1] = {name: 'มานี'};
  await persistBegunJobs();
  jest.setSystemTime(NOON + DAY - 1000);
  // Changes the serialised text, so the next save sets the timestamp to NOON + DAY - 1000. At NOON
  // + DAY + 1000 the job is only 2000 ms old, although its answers were entered more than a day
  // ago.
  (await restartApp()).submission.isUncertain = true;
  await persistBegunJobs();
  jest.setSystemTime(NOON + DAY + 1000);
  expect(await restartApp()).toMatchObject({forms: {1: {name: 'มานี'}}, submission: {isUncertain: true}});
});
