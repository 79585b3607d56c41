/*
 * Tests the upload hook without a screen, replacing `UPLOAD` and the profile refresh. One test
 * queues two images while the session's token changes, the other leaves the screen before the
 * server answers. Together they show that an upload depends on the moment of picking, not on what
 * happens later.
 */
import {renderHook, waitFor} from '@testing-library/react-native';
import * as request from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {useProfileImageUpload} from './useProfileImageUpload';

test('uploads a queued image for the user who picked the image', async () => {
  jest.spyOn(sessionStore, 'updateProfile').mockResolvedValue();
  // The first upload changes the token, so the second starts when the session already holds
  // `next`.
  const upload = jest.spyOn(request, 'UPLOAD').mockImplementation(async () => {
    sessionStore.set({access_token: 'next'});
    return {success: true, result: {}, message: ''};
  });
  sessionStore.set({access_token: 'own'});
  const {result} = renderHook(() => useProfileImageUpload({openFlashMessage: jest.fn()}));
  // Both calls are made without waiting, so the second image is queued while the token is still
  // `own`.
  for (const name of ['1.jpg', '2.jpg'])
    result.current('/p', {img: {uri: `file:///${name}`, name, type: 'image/jpeg'}});
  await waitFor(() => expect(upload).toHaveBeenCalledTimes(2));
  expect(upload.mock.calls.map(([, , token]) => token)).toEqual(['own', 'own']);
});

test.each([
  [true, 'อัพโหลดรูปภาพสำเร็จ'],
  [false, 'ไฟล์ใหญ่เกินไป'],
])('shows the result of an upload even if the user has left the screen (success: %s)', async (success, header) => {
  jest.spyOn(sessionStore, 'updateProfile').mockResolvedValue();
  let answer = () => {};
  jest.spyOn(request, 'UPLOAD').mockReturnValue(
    new Promise((done) => {
      // The message is the same in both cases, but only a failed upload shows it.
      answer = () => done({success, result: {}, message: 'ไฟล์ใหญ่เกินไป'});
    }),
  );
  const openFlashMessage = jest.fn();
  const {result, unmount} = renderHook(() => useProfileImageUpload({openFlashMessage}));
  const sent = result.current('/p', {img: {uri: 'file:///1.jpg', name: '1.jpg', type: 'image/jpeg'}});
  unmount();
  // The queue starts an upload in a microtask, so this lets `UPLOAD` be called before it is
  // answered.
  await Promise.resolve();
  answer();
  await sent;
  // Compares the full list of calls, so a second message would fail too.
  expect(openFlashMessage.mock.calls).toEqual([[expect.objectContaining({header})]]);
});
