/*
 * Builds each kind of invitation for the same inviter and runs the same two checks on all of them.
 * The expected addresses are made from `settings`, so they follow the configuration.
 */
import {settings} from '@/core/config';
import {appLinkAndMessage, shopLinkAndMessage, signUpLinkAndMessage} from './invitations';

const user = {cuscode: 'KV10001', tel: '0810000001', name: 'สมชาย ใจมั่น'};

test.each([
  ['the page about the company', signUpLinkAndMessage(user), `${settings.webSite}/member?uid=KV10001`],
  ['the sign-up page', signUpLinkAndMessage(user, 'register'), `${settings.webSite}/register?uid=KV10001`],
  [
    'the sign-up page for referrers',
    signUpLinkAndMessage({...user, shared: 'shared'}, 'register'),
    `${settings.webSite}/register?uid=KV10001&t=2`,
  ],
  ['the shop', shopLinkAndMessage(user), `${settings.onlineShop}/KV10001`],
  ["the customers' app", appLinkAndMessage(user, 'https://app.example/x'), 'https://app.example/x'],
])("an invitation to %s contains its URL and the inviter's contact data", (_, {url, message}, address) => {
  expect(url).toBe(address);
  // Anchored at the end: the code and the phone number must be the last lines, followed by two
  // line breaks.
  expect(message).toMatch(/🔸รหัสผู้แนะนำ: KV10001\n📱เบอร์โทร: 0810000001\n\n$/);
});
