/*
 * Checks the pure functions that carry a profile from the server into the form and back into
 * requests. The same fixtures serve all tests: the profile is merged with untouched or typed
 * answers, then with a newer server version, and at last turned into the two request bodies.
 */
import {postalTable} from '@test/postalTable';
import {answersToSave, initialProfileAnswers, loadedProfilePatch, profileBodies} from './profileAnswers';

const known = {fullname: 'สมชาย ใจมั่น', tel: '0810000001', email: 'som-chai@example.com'};
/**
 * Postcode 10230 covers two districts and three sub-districts, while 10300 has just one of each.
 * The tests rely on this difference.
 */
const places = {
  provinces: postalTable(
    ['กรุงเทพมหานคร', 'ลาดพร้าว', 'จรเข้บัว', '10230'],
    ['กรุงเทพมหานคร', 'ลาดพร้าว', 'ลาดพร้าว', '10230'],
    ['กรุงเทพมหานคร', 'บึงกุ่ม', 'นวมินทร์', '10230'],
    ['กรุงเทพมหานคร', 'ดุสิต', 'ดุสิต', '10300'],
  ),
  bank: [{label: 'ธนาคารกสิกรไทย'}],
};
/**
 * Its email differs from the one in `known`, which shows which source wins. The server's `city`
 * becomes `amphoe` in the form.
 */
const profile = {
  cuscode: 'KV10001',
  user_email: 'new@example.com',
  address: '88/12',
  postcode: '10230',
  city: 'ลาดพร้าว',
  district: 'ลาดพร้าว',
  province: 'กรุงเทพมหานคร',
  bank: 'ธนาคารกสิกรไทย',
  numbookbank: '0481234567',
  kuv_sale: 'S1',
  idcard: '1100700000011',
};
const labels = (rows: Record<string, string>[], key: string) => rows.map((row) => row[key]);

test('fills in the form from the profile', () => {
  const answers = loadedProfilePatch(initialProfileAnswers(known), known, profile, places);
  expect(answers).toMatchObject({email: 'new@example.com', amphoe: 'ลาดพร้าว', district: 'ลาดพร้าว'});
  // ลาดพร้าว has two rows for 10230 but is listed once, and ดุสิต is left out because its postcode
  // is 10300.
  expect(labels(answers.data_amphoes, 'amphoe')).toEqual(['ลาดพร้าว', 'บึงกุ่ม']);
  // Only the sub-districts of the chosen district are offered, so นวมินทร์ is missing although it
  // shares the postcode.
  expect(labels(answers.data_districts, 'district')).toEqual(['จรเข้บัว', 'ลาดพร้าว']);
});

test('keeps the typed answers when the profile loads', () => {
  // The typed postcode 10300 has one match, so district and sub-district follow from it and the
  // profile's 10230 is ignored. The untouched account number still comes from the profile.
  const typed = {...initialProfileAnswers(known), email: 'a-b@c.th', address: '1, ถนนใหม่', zipcode: '10300'};
  expect(loadedProfilePatch(typed, known, profile, places)).toMatchObject({
    email: 'a-b@c.th',
    address: '1, ถนนใหม่',
    amphoe: 'ดุสิต',
    district: 'ดุสิต',
    numbookbank: '0481234567',
  });
});

test("saves the server's latest bank account if the user has only changed the address and the phone number", () => {
  const loaded = {
    ...initialProfileAnswers(known),
    ...loadedProfilePatch(initialProfileAnswers(known), known, profile, places),
  };
  const answers = {...loaded, address: '1/2', tel: '0819999999'};
  // What the server holds at the time of saving: phone, address and bank have all changed since
  // the form was loaded.
  const held = {
    ...profile,
    tel: '0822222222',
    postcode: '10300',
    district: 'ดุสิต',
    bank: 'ธนาคารกรุงเทพ',
    numbookbank: '77',
  };
  // The new `address` makes its whole group come from the form, so the postcode stays 10230 and
  // not the server's 10300. The bank group is untouched and takes the server's values.
  expect(answersToSave(held, places, answers, loaded)).toMatchObject({
    tel: '0819999999',
    address: '1/2',
    zipcode: '10230',
    district: 'ลาดพร้าว',
    bank: 'ธนาคารกรุงเทพ',
    numbookbank: '77',
  });
});

test('creates the request bodies for the main API and the back office', () => {
  const answers = {
    ...initialProfileAnswers(known),
    ...loadedProfilePatch(initialProfileAnswers(known), known, profile, places),
  };
  const shared = {
    name: 'สมชาย ใจมั่น',
    tel: '0810000001',
    address: '88/12',
    district: 'ลาดพร้าว',
    city: 'ลาดพร้าว',
    province: 'กรุงเทพมหานคร',
    postcode: '10230',
  };
  // The customer code comes from the argument, not from the profile's `KV10001`. Bank data goes to
  // the main API only.
  expect(profileBodies(answers, 'KV1')).toEqual({
    profile: {...shared, email: 'new@example.com', bank: 'ธนาคารกสิกรไทย', numbookbank: '0481234567'},
    backOffice: {
      ...shared,
      cuscode: 'KV1',
      user_email: 'new@example.com',
      salemem: 'S1',
      idcard: '1100700000011',
      gobalcurrent_userlogin: 'KV1',
      send_from: 'app',
      interface_cus_type: 'update_cus',
    },
  });
});
