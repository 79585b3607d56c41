import {getOrCreateBegunJob} from './begunJob';
import {type SessionFacilities, sessionStore} from './sessionStore';

const nothing = async () => {};

test('keeps the begun jobs when the same user signs in again', async () => {
  jest.useFakeTimers();
  const typed = {name: 'มานี'};
  sessionStore.set({cuscode: 'KV1', access_token: 'one'});
  const {forms} = getOrCreateBegunJob('Q1');
  sessionStore.facilities = {
    notifications: [],
    record: {end: nothing},
    closeSockets() {},
    async openFirst() {
      // The user's screens only close now, and may still store answers in their job.
      forms[1] = typed;
      expect(getOrCreateBegunJob('Q1').forms).toEqual({});
      getOrCreateBegunJob('Q2').forms[1] = typed;
    },
  } as unknown as SessionFacilities;
  const signOut = sessionStore.backlistDevice();
  await jest.runAllTimersAsync();
  await signOut;

  sessionStore.set({cuscode: 'KV1', access_token: 'two'});
  expect(['Q1', 'Q2'].map((quo_num) => getOrCreateBegunJob(quo_num).forms)).toEqual([{1: typed}, {}]);
  sessionStore.set({cuscode: 'KV2'});
  expect(getOrCreateBegunJob('Q1').forms).toEqual({});
  getOrCreateBegunJob('Q1').forms[1] = typed;
  // Signing in clears the jobs of the previous user, even if the new user doesn't begin any.
  for (const cuscode of ['KV1', 'KV2']) sessionStore.set({cuscode});
  expect(getOrCreateBegunJob('Q1').forms).toEqual({});
});

test('stores no answers for a sale without a quotation number', () => {
  sessionStore.set({cuscode: 'KV1', access_token: 'one'});
  getOrCreateBegunJob('').forms[1] = {name: 'มานี'};
  expect(getOrCreateBegunJob('').forms).toEqual({});
});
