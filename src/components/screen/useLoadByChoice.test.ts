import {act, renderHook} from '@testing-library/react-native';
import type {ResponseEnvelope} from '@/core/types/records';
import {useLoadByChoice} from './useLoadByChoice';

type Answer = ResponseEnvelope<string>;

/** Renders the hook with a server whose responses are sent by the test. */
function setUp(first?: number) {
  const open: {year: number; answer: (envelope: Partial<Answer>) => Promise<void>}[] = [];
  const ask = (year: number) =>
    new Promise<Answer>((resolve) => {
      const answer = (envelope: Partial<Answer>) =>
        act(async () => resolve({success: true, message: '', ...envelope} as Answer));
      open.push({year, answer});
    });
  const {result} = renderHook(() => useLoadByChoice(ask, first));
  const choose = (year: number) => act(async () => void result.current.choose(year));
  return {open, choose, load: () => act(async () => void result.current.load()), state: () => result.current};
}

test('shows only the response to the latest choice', async () => {
  const {open, choose, state} = setUp(2026);
  await choose(2025);
  await choose(2024);
  await open[2].answer({result: 'of 2024'});
  await open[1].answer({result: 'of 2025'});
  await open[0].answer({result: 'of 2026'});
  expect(state()).toMatchObject({choice: 2024, result: 'of 2024', isLoading: false, isChanging: false});
});

test('returns to the previous choice if a request fails', async () => {
  const {open, choose, load, state} = setUp(2026);
  await open[0].answer({result: 'of 2026'});
  await choose(2025);
  expect(state()).toMatchObject({choice: 2025, result: 'of 2026', isChanging: true});
  await open[1].answer({success: false, message: 'ปิดปรับปรุง'});
  expect(state()).toMatchObject({choice: 2026, result: 'of 2026', hasFailed: true, message: 'ปิดปรับปรุง'});
  await load();
  expect(open[2].year).toBe(2025);
  expect(state()).toMatchObject({choice: 2025, isChanging: true, hasFailed: true, message: 'ปิดปรับปรุง'});
  await open[2].answer({result: 'of 2025'});
  expect(state()).toMatchObject({choice: 2025, result: 'of 2025', hasFailed: false});
});

test('sends no request if there is no initial choice', async () => {
  const {open, load, state} = setUp();
  await load();
  expect(open).toEqual([]);
  expect(state()).toMatchObject({choice: undefined, isLoading: false});
});
