/*
 * Simulates restarts by changing the user in sessionStore, which empties the begun jobs in memory,
 * and then calling takeUpJobs, so whatever comes back was read from storage. The first test
 * compares a whole job after such a restart. The table stores one form, proves that it comes back,
 * lets one event pass, and expects nothing to be left.
 */
import {fileCopies} from '@/platform/fileCopies';
import {begunJob, endForms, onEnding} from './begunJob';
import {dropJobs, keepJobs, takeUpJobs} from './keptJobs';
import {sessionStore} from './sessionStore';

jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));
jest.mock('@/platform/fileCopies');
jest.mocked(fileCopies.has).mockImplementation(async (uri) => uri.endsWith('1.jpg'));

const NOON = new Date(2026, 0, 5, 12).getTime();
const DAY = 24 * 60 * 60 * 1000;
beforeEach(() => jest.useFakeTimers({now: NOON}));
afterEach(() => jest.useRealTimers());

/** What a user finds once the system has ended the app, and they have started it again. */
async function startAgain(cuscode = 'KV1') {
  // Memory keeps nothing of the user before.
  for (const user of ['nobody', cuscode]) sessionStore.set({cuscode: user});
  await takeUpJobs();
  return begunJob('Q1');
}

const picture = (name: string) => ({uri: `file:///cache/ImagePicker/${name}`, type: 'image/jpeg', name});

test('what was typed goes on after the system has ended the app, also in the form that was open', async () => {
  sessionStore.set({cuscode: 'KV1'});
  const {forms, submission, payment} = begunJob('Q1');
  forms[1] = {name: 'มานี', start: new Date(NOON), title: undefined, card: picture('1.jpg'), car: picture('2.jpg')};
  // The promise in running isn't expected back. isUncertain makes begunAgain set missedAt to the
  // time of the restart, which is still NOON.
  Object.assign(submission, {isUncertain: true, running: Promise.resolve()});
  payment.asked.qr = 5371;
  const close = onEnding(() => {
    forms[2] = {remark_send: 'ด่วน'};
  });
  await keepJobs();
  close();

  expect(await startAgain()).toStrictEqual({
    forms: {
      // The system has cleared a picture away.
      1: {name: 'มานี', start: new Date(NOON), title: undefined, card: picture('1.jpg')},
      2: {remark_send: 'ด่วน'},
    },
    submission: {isUncertain: true, isSent: false, luckyPoint: false, missedAt: NOON},
    payment: {isUncertain: false, isSent: false, asked: {qr: 5371}},
    instalments: {},
  });
});

test.each<[string, string, () => unknown]>([
  ['another user', 'KV2', () => {}],
  ['a sign-out', 'KV1', dropJobs],
  ['a day', 'KV1', () => jest.setSystemTime(NOON + DAY)],
  [
    'a day of coming and going',
    'KV1',
    async () => {
      // Taking the job up halfway doesn't renew it: its text is unchanged, so its time stays NOON.
      // At NOON + DAY its age equals DAY, and storedJobs only keeps smaller ages.
      jest.setSystemTime(NOON + DAY / 2);
      await startAgain();
      await keepJobs();
      jest.setSystemTime(NOON + DAY);
    },
  ],
  [
    'the job is handed in',
    'KV1',
    async () => {
      // Once it is sent and has no forms, hasBegun is false for this job, so keepJobs stores an
      // empty list, which takeUpJobs then removes.
      begunJob('Q1').submission.isSent = true;
      endForms('Q1');
      await keepJobs();
    },
  ],
])('nothing of it is left after %s', async (_, user, pass) => {
  for (const cuscode of ['nobody', 'KV1']) sessionStore.set({cuscode});
  begunJob('Q1').forms[1] = {name: 'มานี'};
  await keepJobs();
  expect((await startAgain()).forms).toEqual({1: {name: 'มานี'}});
  await pass();
  expect((await startAgain(user)).forms).toEqual({});
  // Looks again as the first user, since the restart as KV2 must have removed the jobs and not
  // just withheld them.
  expect((await startAgain()).forms).toEqual({});
});
