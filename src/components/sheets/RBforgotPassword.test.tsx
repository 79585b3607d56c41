/*
 * Drives the rendered sheet through its one-time code box with a mocked `POST`, so each test
 * decides how the check ends. `open` renders the sheet and opens it through its handle, and `type`
 * replaces the whole text of the box, as `changeText` does. The tests then compare the recorded
 * requests, the calls of `fnCallback` and what is left in the box. A test must set the answer of
 * `post` before it types six digits, because the sixth digit sends the request.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {POST} from '@/core/net/request';
import {RBforgotPassword, type RBforgotPasswordHandle} from './RBforgotPassword';

// Only `POST` is replaced. `isResponseLost` stays real, so the rejected values below have to be
// ones that it can classify.
jest.mock('@/core/net/request', () => ({
  ...jest.requireActual('@/core/net/request'),
  POST: jest.fn(),
}));
const post = jest.mocked(POST);
// Also drops the recorded calls, so that call counts and indexes start from zero in each test.
beforeEach(() => post.mockReset());
const codeBox = () => screen.getByLabelText('รหัส 6 หลัก');

function open() {
  const sheet = createRef<RBforgotPasswordHandle>();
  const fnCallback = jest.fn();
  render(<RBforgotPassword ref={sheet} onPress={jest.fn()} fnCallback={fnCallback} />);
  const reopen = () => act(() => sheet.current?.open('a@kuv.co.th', 'xxxxxx5678'));
  reopen();
  return {fnCallback, reopen};
}

/**
 * The awaited `act` lets the mocked answer settle and the resulting state updates run before the
 * test goes on.
 */
async function type(code: string) {
  await act(async () => fireEvent.changeText(codeBox(), code));
}

test('checks the code once, as soon as the user has entered all six digits', async () => {
  post.mockResolvedValue({success: true, result: {}, message: ''});
  const {fnCallback, reopen} = open();
  await type('12345');
  expect(post).not.toHaveBeenCalled();
  // The spaces must go before the text is cut to six characters: cutting first would leave ' 123
  // 4', which has only four digits.
  await type(' 123 456');
  expect(post.mock.calls).toEqual([['/sms/check_otp', {email: 'a@kuv.co.th', otp: '123456'}]]);
  expect(fnCallback.mock.calls).toEqual([['a@kuv.co.th', '123456']]);
  reopen();
  expect(codeBox()).toHaveProp('value', '');
});

test.each([
  ['a wrong code', 'รหัสไม่ถูกต้อง', 0],
  ['a failed check', 'NETWORK_ERROR', 1],
])('keeps the sheet open after %s', async (_, message, retries) => {
  // Both cases reject with the same shape. The message alone decides whether the check counts as
  // lost and can be retried.
  post.mockRejectedValue({success: false, message});
  const {fnCallback} = open();
  await type('123456');
  expect(fnCallback).not.toHaveBeenCalled();
  expect(codeBox()).toHaveProp('value', '123456');
  const again = () => screen.queryAllByRole('button', {name: 'ลองอีกครั้ง'});
  expect(again()).toHaveLength(retries);
  // Five digits start no check, but any change of the code removes the retry button, which
  // belonged to the old code.
  await type('12345');
  expect(again()).toEqual([]);
  await type('123457');
  expect(post).toHaveBeenCalledTimes(2);
  // Requesting a new code clears the box.
  await act(async () => fireEvent.press(screen.getByRole('button', {name: 'ส่งคำขอใหม่'})));
  expect(codeBox()).toHaveProp('value', '');
  expect(again()).toEqual([]);
});

test('the user can check a code again without retyping it', async () => {
  post.mockRejectedValueOnce({success: false, message: 'NETWORK_ERROR'});
  post.mockResolvedValue({success: true, result: {}, message: ''});
  const {fnCallback} = open();
  await type('123456');
  await act(async () => fireEvent.press(screen.getByRole('button', {name: 'ลองอีกครั้ง'})));
  // The retry button passes the stored code straight to the check. Entering the same code again
  // would send nothing, as unchanged text is skipped.
  expect(post.mock.calls[1]).toEqual(post.mock.calls[0]);
  expect(fnCallback.mock.calls).toEqual([['a@kuv.co.th', '123456']]);
});

test('ignores a correct code if the sheet was closed during the check', async () => {
  // Holds the promise's resolver, so that the answer can arrive after the sheet has been closed.
  let answer = (_: never) => {};
  post.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const {fnCallback} = open();
  await type('123456');
  fireEvent.press(screen.getByRole('button', {name: 'ปิด'}));
  await act(async () => answer({success: true, result: {}, message: ''} as never));
  expect(fnCallback).not.toHaveBeenCalled();
});

test('clears the code when the sheet opens again', async () => {
  post.mockResolvedValue({success: true, result: {}, message: ''});
  const {reopen} = open();
  await type('123456');
  reopen();
  expect(codeBox()).toHaveProp('value', '');
});
