/*
 * Queues two pictures in a row and lets the session's token change during the first upload. Both
 * must be sent with the token that was valid when they were picked.
 */
import {renderHook, waitFor} from '@testing-library/react-native';
import * as request from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {useUpload} from './useUpload';

test("a picture that waits for the one before it isn't sent in the name of the next user", async () => {
  jest.spyOn(sessionStore, 'updateProfile').mockResolvedValue();
  const upload = jest.spyOn(request, 'UPLOAD').mockImplementation(async () => {
    // Stands for another sign-in that happens while the second picture is still waiting.
    sessionStore.set({access_token: 'next'});
    return {success: true, result: {}, message: ''};
  });
  sessionStore.set({access_token: 'own'});
  const {result} = renderHook(() => useUpload({openFlashMessage: jest.fn()}));
  for (const name of ['1.jpg', '2.jpg'])
    result.current('/p', {img: {uri: `file:///${name}`, name, type: 'image/jpeg'}});
  await waitFor(() => expect(upload).toHaveBeenCalledTimes(2));
  // The token is the third argument of `UPLOAD`.
  expect(upload.mock.calls.map(([, , token]) => token)).toEqual(['own', 'own']);
});
