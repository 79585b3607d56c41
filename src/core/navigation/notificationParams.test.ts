/*
 * Checks that HTTP URLs come out as HTTPS, both from plain push data and from JSON strings.
 */
import {settings} from '@/core/config';
import {notificationParams, pushMessageParams} from './notificationParams';

test('uses HTTPS for the URLs in notifications and push messages', () => {
  const setting = jest.replaceProperty(settings, 'mainApi', 'https://api.test/api/v1' as never);
  const insecure = {url: 'http://a.test/1.pdf'};
  const secure = {url: 'https://a.test/1.pdf'};
  expect(notificationParams({type: 'PAY', data: JSON.stringify(insecure)})).toEqual({item: secure});
  // A JSON string within the data, so that the reviver in `pushMessageParams` is tested too.
  const route_info = JSON.stringify({policy: insecure});
  expect(pushMessageParams({data: {...insecure, route_info}})).toMatchObject({item: secure, policy: secure});
  setting.restore();
});
