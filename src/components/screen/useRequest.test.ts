import {act, renderHook} from '@testing-library/react-native';
import type {ResponseEnvelope} from '@/core/types/records';
import {useRequest} from './useRequest';

type Answer = ResponseEnvelope<string>;

function setUp() {
  const screen = {openLoading: jest.fn(), closeLoading: jest.fn(), openFlashMessage: jest.fn()};
  return {...screen, ...renderHook(() => useRequest(screen))};
}

function question() {
  let answer = (_: Answer) => {};
  const asked = new Promise<Answer>((resolve) => {
    answer = resolve;
  });
  return {ask: () => asked, answer: (result: string) => act(async () => answer({success: true, result, message: ''}))};
}

test('of two answers only the newest counts, and its loading card stays until then', async () => {
  const {result, closeLoading} = setUp();
  const take = jest.fn();
  const [first, second] = [question(), question()];
  void result.current(first.ask, take);
  void result.current(second.ask, take);
  await first.answer('old');
  expect(closeLoading).not.toHaveBeenCalled();
  await second.answer('new');
  expect(take.mock.calls).toEqual([['new']]);
  expect(closeLoading).toHaveBeenCalledTimes(1);
});

test('a screen that has left takes no answer', async () => {
  const {result, unmount} = setUp();
  const take = jest.fn();
  const late = question();
  void result.current(late.ask, take);
  unmount();
  await late.answer('late');
  expect(take).not.toHaveBeenCalled();
});

const refusal = async (): Promise<Answer> => ({success: false, result: '', message: 'ไม่พบ'});
const failure = () => Promise.reject({message: 'ปิดปรับปรุง'});
test.each([
  ['a refusal says why', refusal, {}, ['ไม่พบ']],
  ['a refusal says what the screen has to say', refusal, {refused: 'ลองใหม่'}, ['ลองใหม่']],
  ['a refusal can be silent', refusal, {refused: '', failed: 'x'}, []],
  ['a failure says why', failure, {}, ['ปิดปรับปรุง']],
  ['a failure says what the screen has to say', failure, {refused: 'x', failed: 'ลองใหม่'}, ['ลองใหม่']],
])('%s', async (_, ask, texts, headers) => {
  const {result, closeLoading, openFlashMessage} = setUp();
  const take = jest.fn();
  await act(() => result.current(ask, take, texts));
  expect(take).not.toHaveBeenCalled();
  expect(openFlashMessage.mock.calls).toEqual(headers.map((header) => [{type: 'warn', header}]));
  expect(closeLoading).toHaveBeenCalledTimes(1);
});
