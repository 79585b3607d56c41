/*
 * Holds the request open with a promise, so that the row's background can be checked both before
 * and after the server's answer.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {GET} from '@/core/net/request';
import {RenderNotification} from './RenderNotification';

jest.mock('@/core/net/request', () => ({GET: jest.fn()}));

const item = {no: 1, title: 'งานใหม่', description: '', datestart: '2026-03-14 09:26:53', type: 'PAY', data: '{}'};
const white = {backgroundColor: '#fff'};
const row = () => screen.getByRole('button');

test('an opened notification turns white when the server has responded', async () => {
  let answer = () => {};
  jest.mocked(GET).mockReturnValue(
    new Promise((resolve) => {
      // `success: false` still turns the row white, as only a rejected request leaves it unread.
      answer = () => resolve({success: false, result: {}, message: ''});
    }),
  );
  render(<RenderNotification item={{...item, read: false}} />);
  // The year is shown in the Buddhist era: 2026 + 543 = 2569.
  expect(screen.getByText('14-03-2569 09:26:53')).toBeTruthy();
  fireEvent.press(row());
  expect(row()).not.toHaveStyle(white);
  answer();
  await waitFor(() => expect(row()).toHaveStyle(white));

  // Each round passes `read: true` first, as the row resets its colour only when the flag differs
  // from the previous one. '0' counts as unread, like false.
  for (const read of [false, '0']) {
    screen.rerender(<RenderNotification item={{...item, read: true}} />);
    screen.rerender(<RenderNotification item={{...item, read}} />);
    expect(row()).not.toHaveStyle(white);
  }
});
