import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {comes, socket} from '@test/socket';
import {act, render, screen} from '@testing-library/react-native';
import {POST} from '@/core/net/request';
import {socketManager} from '@/core/net/socketManager';
import {sessionStore} from '@/core/session/sessionStore';
import {TabBar} from './TabBar';

jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/platform/useLowerInset', () => ({useLowerInset: () => 0}));
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), POST: jest.fn()}));

const answer = (totalUnreadCount: number) =>
  jest.mocked(POST).mockResolvedValue({success: true, message: '', result: {totalUnreadCount}});
const bar = (tab: object) => <TabBar {...({state: {index: 0, routes: [tab]}} as BottomTabBarProps)} />;

afterEach(() => jest.useRealTimers());

test('updates the unread badge while the tab bar is visible', async () => {
  sessionStore.set({showChat: true, unread: 1});
  const {rerender} = render(bar({}));
  answer(2);
  await comes('connect');
  expect(screen.getByText('2')).toBeTruthy();

  // Another screen covers the tab bar. The second time, a notification has opened it on a tab that has never been
  // shown, so the tab has no `state` yet.
  for (const covered of [{state: {index: 1}}, {params: {screen: 'Payment'}}]) {
    rerender(bar(covered));
    socketManager.initSocket('/payment');
    rerender(bar({...covered}));
    expect([socket().namespace, socket().handlers]).toEqual(['/payment', []]);
  }
  rerender(bar({state: {index: 0}}));
  answer(3);
  await comes('RecieveMeassage');
  expect(screen.getByText('3')).toBeTruthy();
});

test('fetches the unread count at most twice if many members read a message at the same time', async () => {
  jest.useFakeTimers();
  sessionStore.set({showChat: true});
  answer(1);
  render(bar({}));
  jest.mocked(POST).mockClear();
  for (const _ of Array(200)) await comes('ReadMessage');
  expect(POST).toHaveBeenCalledTimes(1);
  answer(5);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(POST).toHaveBeenCalledTimes(2);
  expect(screen.getByText('5')).toBeTruthy();
  await comes('ReadMessage');
  expect(POST).toHaveBeenCalledTimes(3);
});
