import {renderHook} from '@testing-library/react-native';
import * as request from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {useAttachments} from './useAttachments';

const picture = {uri: 'file:///1.jpg', name: '1.jpg', type: 'image/jpeg'};

test.each([
  ['is sent', 'KV1', 1],
  ["isn't sent in the name of the next user", 'KV2', 0],
])('a picture whose upload takes long %s', async (_, later, times) => {
  const send = jest.fn();
  sessionStore.set({cuscode: 'KV1'});
  jest.spyOn(request, 'UPLOAD').mockImplementation(async () => {
    sessionStore.set({cuscode: later});
    return {success: true, result: 'https://files/1.jpg', message: ''};
  });
  const {result} = renderHook(() => useAttachments('R1', send, {openFlashMessage: jest.fn()}));
  await result.current.sendPicture(picture);
  expect(send).toHaveBeenCalledTimes(times);
});
