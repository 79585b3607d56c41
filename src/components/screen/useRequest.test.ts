import {NavigationContext} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import {createElement, type PropsWithChildren} from 'react';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';
import {type UseRequestOptions, useRequest} from './useRequest';

type Answer = ResponseEnvelope<string>;

function setUp(options?: UseRequestOptions) {
  const card = {openLoading: jest.fn(), closeLoading: jest.fn()};
  const alert = jest.fn();
  dropDownHolder.setDropDown(alert);
  return {...card, alert, ...renderHook(() => useRequest(card, options))};
}

function question() {
  let answer = (_: Answer) => {};
  const asked = new Promise<Answer>((resolve) => {
    answer = resolve;
  });
  return {ask: () => asked, answer: (result: string) => act(async () => answer({success: true, result, message: ''}))};
}

test('what shows a loading card takes no second press until it closes', async () => {
  const {result, openLoading, closeLoading} = setUp();
  const first = question();
  const again = jest.fn(success);
  let arrive = () => {};
  const onTheWay = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const pressed = result.current(first.ask, () => onTheWay);
  expect(await result.current(again)).toBe(false);
  await first.answer('new');
  expect(await result.current(again)).toBe(false);
  expect(again).not.toHaveBeenCalled();
  // Something else may have closed the card meanwhile.
  expect(openLoading).toHaveBeenCalledTimes(3);
  expect(closeLoading).not.toHaveBeenCalled();

  await act(async () => arrive());
  expect(await pressed).toBe(true);
  expect(closeLoading).toHaveBeenCalledTimes(1);
  await act(async () => expect(await result.current(again)).toBe(true));
});

test('of two choices only the answer to the newest counts, and its loading card stays until then', async () => {
  const {result, closeLoading} = setUp({latestWins: true});
  const take = jest.fn();
  const first = question();
  const second = question();
  void result.current(first.ask, take);
  void result.current(second.ask, take);
  await first.answer('old');
  expect(closeLoading).not.toHaveBeenCalled();
  await second.answer('new');
  expect(take.mock.calls).toEqual([['new']]);
  expect(closeLoading).toHaveBeenCalledTimes(1);
});

test.each([
  ['after its screen has left', ({unmount}: ReturnType<typeof setUp>) => unmount()],
  ['after another user has signed in', () => sessionStore.set({access_token: 'other', cuscode: 'KV2'})],
  ['after its user has signed out', () => sessionStore.set({access_token: null})],
])('an answer that comes %s is not taken', async (_, leave) => {
  const hook = setUp();
  const {result} = hook;
  const take = jest.fn();
  const onAccepted = jest.fn();
  const late = question();
  void result.current(late.ask, take, {onAccepted});
  leave(hook);
  await late.answer('late');
  expect(take).not.toHaveBeenCalled();
  expect(onAccepted).toHaveBeenCalledWith('late');
});

test('an answer still counts when its user has signed in again in another window', async () => {
  const {result} = setUp();
  const take = jest.fn();
  const late = question();
  sessionStore.set({access_token: 'first', cuscode: 'KV1'});
  void result.current(late.ask, take);
  sessionStore.set({access_token: 'anew'});
  await late.answer('late');
  expect(take).toHaveBeenCalledWith('late');
});

const refusal = async (): Promise<Answer> => ({success: false, result: '', message: 'ไม่พบ'});
const failure = () => Promise.reject({message: 'ปิดปรับปรุง'});
test.each([
  ['a refusal says why', refusal, {}, ['ไม่พบ']],
  ['a refusal says what the screen has to say', refusal, {refusedMessage: 'ลองใหม่'}, ['ลองใหม่']],
  ['a refusal can be silent', refusal, {refusedMessage: '', failedMessage: 'x'}, []],
  ['a failure says why', failure, {}, ['ปิดปรับปรุง']],
  ['a failure says what the screen has to say', failure, {refusedMessage: 'x', failedMessage: 'ลองใหม่'}, ['ลองใหม่']],
])('%s', async (_, ask, texts, headers) => {
  const {result, closeLoading, alert} = setUp();
  const take = jest.fn();
  await act(async () => expect(await result.current(ask, take, texts)).toBe(false));
  expect(take).not.toHaveBeenCalled();
  expect(alert.mock.calls).toEqual(headers.map((header) => [{type: 'warn', header}]));
  expect(closeLoading).toHaveBeenCalledTimes(1);
});

test('an answer that cannot be used is told like a failure', async () => {
  const {result, closeLoading, alert} = setUp();
  const ask = async () => ({success: true, result: undefined as unknown as {list: string[]}, message: ''});
  await act(async () => expect(await result.current(ask, ({list}) => list[0])).toBe(false));
  expect(alert).toHaveBeenCalledWith({type: 'warn', header: 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
  expect(closeLoading).toHaveBeenCalledTimes(1);
});

/** A screen over which another one lies. */
function setUpCovered() {
  let isInView = false;
  let onFocus = () => {};
  const navigation = {
    isFocused: () => isInView,
    addListener(_: string, listener: () => void) {
      onFocus = listener;
      return () => {};
    },
  } as never;
  const alert = jest.fn();
  dropDownHolder.setDropDown(alert);
  const wrapper = ({children}: PropsWithChildren) =>
    createElement(NavigationContext.Provider, {value: navigation}, children);
  const comeBack = () =>
    act(async () => {
      isInView = true;
      onFocus();
    });
  return {alert, comeBack, ...renderHook(() => useRequest(), {wrapper})};
}
const success = async (): Promise<Answer> => ({success: true, result: 'new', message: ''});

test.each([
  ['an answer leads on', success, [[['new']], []]],
  ['a failure is told', failure, [[], [[{type: 'warn', header: 'ปิดปรับปรุง'}]]]],
])('%s once the user is back at the screen', async (_, ask, calls) => {
  const {result, alert, comeBack} = setUpCovered();
  const take = jest.fn();
  await act(async () => void result.current(ask, take));
  expect([take.mock.calls, alert.mock.calls]).toEqual([[], []]);
  await comeBack();
  expect([take.mock.calls, alert.mock.calls]).toEqual(calls);
});

test('what has to be known at once does not wait for the user', async () => {
  const {result} = setUpCovered();
  const take = jest.fn();
  await act(async () => void result.current(success, take, {isUrgent: true}));
  expect(take).toHaveBeenCalledWith('new');
});

test('who never comes back ends the waiting, and nothing is taken', async () => {
  const {result, unmount} = setUpCovered();
  const take = jest.fn();
  let asked: Promise<boolean> | undefined;
  await act(async () => {
    asked = result.current(success, take);
  });
  unmount();
  expect([await asked, take.mock.calls]).toEqual([false, []]);
});
