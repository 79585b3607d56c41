import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {getLineGroup} from '@/core/lib/account/salesContact';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';
import {HeadLineChat, HeadLineChat_Soon} from './HeadLineChat';

jest.mock('@/core/lib/account/salesContact', () => ({getLineGroup: jest.fn()}));
jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));

test.each([
  [{rank_type: '3'}, true],
  [{rank_type: 1}, false],
  [{rank_type: '0'}, false],
  [{rank_type: 3, isMember: true}, false],
  [{rank_type: 3, type_user: 'client'}, false],
])('shows the commission calculator only to agents above rank 1 (%j)', (user, isShown) => {
  sessionStore.set({isMember: false, type_user: '', ...user});
  render(<HeadLineChat title="เมนู" />);
  expect(screen.queryByText('คำนวนคอม') !== null).toBe(isShown);
});

test('ignores a second press on the contact button while the chat link is loading', async () => {
  let answer = (_link: string) => {};
  jest.mocked(getLineGroup).mockReturnValue(new Promise((done) => (answer = done)));
  render(<HeadLineChat_Soon title="ติดต่อ" shared />);
  jest.mocked(getLineGroup).mockClear();
  for (let times = 0; times < 2; times++) fireEvent.press(screen.getByText('ติดต่อเจ้าหน้าที่คูฟ'));
  expect(screen.getByLabelText('กำลังโหลด')).toBeTruthy();
  await act(async () => answer('https://line.me/late'));
  expect(getLineGroup).toHaveBeenCalledTimes(1);
  expect(openLink).toHaveBeenCalledWith('https://line.me/late');
  expect(screen.queryByLabelText('กำลังโหลด')).toBeNull();
});

test('the contact button opens the chat immediately if the link has already been loaded', async () => {
  jest.mocked(getLineGroup).mockResolvedValue('https://line.me/abc');
  sessionStore.set({kuv_sale: 'S1'});
  render(<HeadLineChat_Soon title="ติดต่อ" shared />);
  await act(async () => {});
  fireEvent.press(screen.getByText('ติดต่อเจ้าหน้าที่คูฟ'));
  expect(getLineGroup).toHaveBeenCalledWith('S1');
  expect(openLink).toHaveBeenCalledWith('https://line.me/abc');
  expect(screen.queryByText('ปิด')).toBeNull();
});
