import {act, renderHook} from '@testing-library/react-native';
import * as request from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {useAttachments} from './useAttachments';

const picture = {uri: 'file:///1.jpg', name: '1.jpg', type: 'image/jpeg'};

test.each([
  ['is sent if the same user is still signed in', 'KV1', 1],
  ["isn't sent if another user has signed in", 'KV2', 0],
])('after a slow upload, an image %s', async (_, later, times) => {
  const send = jest.fn(async () => true);
  sessionStore.set({cuscode: 'KV1'});
  jest.spyOn(request, 'UPLOAD').mockImplementation(async () => {
    sessionStore.set({cuscode: later});
    return {success: true, result: 'https://files/1.jpg', message: ''};
  });
  const {result} = renderHook(() => useAttachments('R1', send, {openFlashMessage: jest.fn()}));
  await result.current.sendPicture(picture);
  expect(send).toHaveBeenCalledTimes(times);
});

test('uploads a document only once if its message is sent again', async () => {
  const told: string[] = [];
  const upload = jest
    .spyOn(request, 'UPLOAD')
    .mockResolvedValue({success: true, result: 'https://files/1', message: ''});
  upload.mockClear();
  const send = jest.fn(async () => true).mockResolvedValueOnce(false);
  const {result} = renderHook(() => useAttachments('R1', send, {openFlashMessage: ({header}) => told.push(header)}));
  const document = {uri: 'file:///1.pdf', name: '1.pdf', type: 'application/pdf'};
  const press = () => act(() => result.current.sendDocument(document));
  expect([await press(), ...told]).toEqual([false]);
  expect([await press(), ...told]).toEqual([true, 'อัพโหลดไฟล์สำเร็จ']);
  expect([upload, send].map(({mock}) => mock.calls.length)).toEqual([1, 2]);
});
