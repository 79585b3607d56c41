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

test('sends no further request until the loading card closes', async () => {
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
  // Each press shows the card again, because something else may have closed it meanwhile.
  expect(openLoading).toHaveBeenCalledTimes(3);
  expect(closeLoading).not.toHaveBeenCalled();

  await act(async () => arrive());
  expect(await pressed).toBe(true);
  expect(closeLoading).toHaveBeenCalledTimes(1);
  await act(async () => expect(await result.current(again)).toBe(true));
});

test('with latestWins, handles only the response to the latest request', async () => {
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
  ['after the screen has unmounted', ({unmount}: ReturnType<typeof setUp>) => unmount()],
  ['after another user has signed in', () => sessionStore.set({access_token: 'other', cuscode: 'KV2'})],
  ['after the user has signed out', () => sessionStore.set({access_token: null})],
])('calls only onAccepted for a response that arrives %s', async (_, leave) => {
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

test('handles a response even if the same user has signed in again', async () => {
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
  ['the message of a refusal', refusal, {}, ['ไม่พบ']],
  ['refusedMessage instead of the message of a refusal', refusal, {refusedMessage: 'ลองใหม่'}, ['ลองใหม่']],
  ['no message for a refusal if refusedMessage is empty', refusal, {refusedMessage: '', failedMessage: 'x'}, []],
  ['the message of a failure', failure, {}, ['ปิดปรับปรุง']],
  [
    'failedMessage instead of the message of a failure',
    failure,
    {refusedMessage: 'x', failedMessage: 'ลองใหม่'},
    ['ลองใหม่'],
  ],
])('after an unsuccessful request, shows %s', async (_, ask, texts, headers) => {
  const {result, closeLoading, alert} = setUp();
  const take = jest.fn();
  await act(async () => expect(await result.current(ask, take, texts)).toBe(false));
  expect(take).not.toHaveBeenCalled();
  expect(alert.mock.calls).toEqual(headers.map((header) => [{type: 'warn', header}]));
  expect(closeLoading).toHaveBeenCalledTimes(1);
});

test('logs a fault of the app even if the request shows no message', async () => {
  const log = jest.spyOn(console, 'warn').mockImplementation();
  const {result, alert} = setUp();
  const fault = new TypeError('x is undefined');
  const breakDown = () => {
    throw fault;
  };
  await act(async () => void (await result.current(success, breakDown, {failedMessage: ''})));
  expect([log.mock.calls, alert.mock.calls]).toEqual([[[fault]], []]);
  log.mockRestore();
});

test('treats an unusable response as a failure', async () => {
  const {result, closeLoading, alert} = setUp();
  const ask = async () => ({success: true, result: undefined as unknown as {list: string[]}, message: ''});
  await act(async () => expect(await result.current(ask, ({list}) => list[0])).toBe(false));
  expect(alert).toHaveBeenCalledWith({type: 'warn', header: 'ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
  expect(closeLoading).toHaveBeenCalledTimes(1);
});

/** Renders the hook on a screen that is covered by another one. */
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
  ['handles a result', success, [[['new']], []]],
  ['shows a failure', failure, [[], [[{type: 'warn', header: 'ปิดปรับปรุง'}]]]],
])('waits until the user returns to the screen before it %s', async (_, ask, calls) => {
  const {result, alert, comeBack} = setUpCovered();
  const take = jest.fn();
  await act(async () => void result.current(ask, take));
  expect([take.mock.calls, alert.mock.calls]).toEqual([[], []]);
  await comeBack();
  expect([take.mock.calls, alert.mock.calls]).toEqual(calls);
});

test('with isUrgent, handles a result even while another screen is open', async () => {
  const {result} = setUpCovered();
  const take = jest.fn();
  await act(async () => void result.current(success, take, {isUrgent: true}));
  expect(take).toHaveBeenCalledWith('new');
});

test('resolves to false if the user never returns to the screen', async () => {
  const {result, unmount} = setUpCovered();
  const take = jest.fn();
  let asked: Promise<boolean> | undefined;
  await act(async () => {
    asked = result.current(success, take);
  });
  unmount();
  expect([await asked, take.mock.calls]).toEqual([false, []]);
});
