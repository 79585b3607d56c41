import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type SessionFacilities, sessionStore} from '@/core/session/sessionStore';
import {Splaz} from './Splaz';

const mockReset = jest.fn();
jest.mock('./rootNavigator', () => ({rootNavigator: {reset: (name: string) => mockReset(name)}}));
jest.mock('./drawerScreens', () => ({preloadDrawer: () => {}}));

const profile = {success: true, result: {cuscode: 'KV1', type_agent: 'sell'}, message: ''};

test.each([
  ['ลองอีกครั้ง', 2, 'MainDrawer'],
  ['ไปหน้าเข้าสู่ระบบ', 1, 'Login'],
])('offers the button "%s" if the server hangs during start-up', async (choice, questions, opened) => {
  jest.useFakeTimers();
  const asked: {signal?: AbortSignal; answer: () => void}[] = [];
  const nothing = async () => ({success: false, message: ''});
  sessionStore.facilities = {
    deviceId: async () => 'D',
    record: {read: async () => ({access_token: 'T'})},
    getProfile: (_: unknown, signal?: AbortSignal) =>
      new Promise((resolve) => asked.push({signal, answer: () => resolve(profile)})),
    ...{getChatGroups: nothing, getUnread: nothing, subscribe() {}},
    openFirst: async (name: string) => mockReset(name),
  } as unknown as SessionFacilities;
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  mockReset.mockClear();
  void sessionStore.initial();
  render(<Splaz />);
  await pass(10_000);
  expect(screen.getByRole('alert')).toHaveTextContent(/^ระบบตอบกลับช้าเกินไป/);

  fireEvent.press(screen.getByRole('button', {name: choice}));
  await pass(1000);
  expect(asked).toHaveLength(questions);
  // The first request is aborted, as a browser would otherwise hold back the second one until the first has finished.
  expect(asked[0].signal?.aborted).toBe(true);
  for (const {answer} of asked) answer();
  await pass(1000);
  expect(mockReset.mock.calls).toEqual([[opened]]);
});

test('gives a retry more time on a slow connection', async () => {
  jest.useFakeTimers();
  const answer = async () => {
    await new Promise((answered) => setTimeout(answered, 5000));
    return profile;
  };
  Object.assign(sessionStore.facilities, {getProfile: answer, getChatGroups: answer});
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  mockReset.mockClear();
  sessionStore.stopStarting();
  void sessionStore.initial();
  render(<Splaz />);
  await pass(10_000);
  fireEvent.press(screen.getByRole('button', {name: 'ลองอีกครั้ง'}));
  await pass(12_000);
  expect([screen.queryByRole('alert'), mockReset.mock.calls]).toEqual([null, [['MainDrawer']]]);
});

test('restores the session when the splash screen mounts', () => {
  const start = jest.spyOn(sessionStore, 'initial').mockResolvedValue(undefined);
  render(<Splaz />);
  expect(start).toHaveBeenCalledTimes(1);
  start.mockRestore();
});
