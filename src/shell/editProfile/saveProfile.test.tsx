/*
 * Plays through two attempts to save on the full screen, with canned answers per path and a record
 * of the requests. The first attempt gets a network error although the server has stored the
 * change, so the second must still send the field that the user set back.
 */
import {openScreen} from '@test/openScreen';
import {postalTable} from '@test/postalTable';
import {sessionStore} from '@/core/session/sessionStore';
import EditProfile from './EditProfile';

const PROFILE = '/auth/profile';
const SAVE = '/auth/edit_profile';
const profile = {
  cuscode: 'KV1',
  name: 'สมชาย ใจมั่น',
  tel: '0810000001',
  user_email: 'a@example.com',
  address: '1',
  postcode: '10300',
  city: 'ดุสิต',
  district: 'ดุสิต',
  province: 'กรุงเทพมหานคร',
  bank: 'ธนาคารกสิกรไทย',
  numbookbank: '11',
};

test('lets the user undo a change even if the response to saving it was lost', async () => {
  // The session's email equals the profile's, so loading doesn't treat it as typed.
  sessionStore.set({cuscode: 'KV1', fullname: profile.name, tel: profile.tel, email: profile.user_email});
  const places = {provinces: postalTable(['กรุงเทพมหานคร', 'ดุสิต', 'ดุสิต', '10300']), bank: []};
  const app = await openScreen(EditProfile, {
    name: 'EditProfile',
    answers: {[PROFILE]: profile, '/address/getProvinces': places, [SAVE]: 'NETWORK_ERROR'},
  });
  await app.type('อีเมล', 'b@example.com');
  await app.press('บันทึก');
  // The change was saved, and another device has changed the bank account.
  app.answers[PROFILE] = {...profile, user_email: 'b@example.com', numbookbank: '22'};
  await app.type('อีเมล', 'a@example.com');
  await app.press('บันทึก');
  const bodies = app.requests.filter(({path}) => path === SAVE).map(({body}) => body);
  // The bank group was never edited, so the second body carries the other device's 22.
  expect(bodies).toMatchObject([
    {email: 'b@example.com', numbookbank: '11'},
    {email: 'a@example.com', numbookbank: '22'},
  ]);
});
