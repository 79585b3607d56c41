/*
 * Checks how profile data becomes answers, how answers become the request body, and that the form
 * insists on a date of birth.
 */
import {findMissingAnswer} from '@/core/forms/missing';
import {identityBody, identityForm, initialIdentityAnswers} from './identity';

/**
 * Months count from zero, so this is 13 April. At half past midnight, a conversion to UTC would
 * give 12 April in time zones ahead of UTC, such as Thailand's.
 */
const dateOfBirth = new Date(1985, 3, 13, 0, 30);
const user = {fullname: 'สมชาย ใจมั่น', tel: '0810000001', idcard: '1100700000011'};

// Any run of spaces separates words, and words after the second are dropped.
test.each([
  ['สมชาย ใจมั่น', 'สมชาย', 'ใจมั่น'],
  ['สมชาย  ณ อยุธยา', 'สมชาย', 'ณ'],
  ['สมชาย', 'สมชาย', ''],
])('splits the name "%s" into the first name "%s" and the last name "%s"', (fullname, firstName, lastName) => {
  expect(initialIdentityAnswers({...user, fullname})).toMatchObject({firstName, lastName});
});

// Dashes are removed and then added again, so a number that already has them isn't changed. A
// number that is too short gets none, and surplus digits stay in the last group.
test.each([
  ['1100700000011', '1-1007-00000-01-1'],
  ['1-1007-00000-01-1', '1-1007-00000-01-1'],
  ['11007', '11007'],
  ['110070000001199', '1-1007-00000-01-199'],
])('sends the ID card number %s as %s', (citizenId, sent) => {
  expect(identityBody({...initialIdentityAnswers(user), dateOfBirth, citizenId}).citizenId).toBe(sent);
});

test('sends the date of birth in local time', () => {
  expect(identityBody({...initialIdentityAnswers(user), dateOfBirth, titles: 'นาง'})).toEqual({
    firstName: 'สมชาย',
    lastName: 'ใจมั่น',
    phoneNumber: '0810000001',
    title: {title: 'นาง', title_code: '002', sex: 'F'},
    dateOfBirth: '1985-04-13',
    citizenId: '1-1007-00000-01-1',
  });
});

test('requires the date of birth', () => {
  // A title is filled in so that the date is the only missing answer.
  const answers = {...initialIdentityAnswers(user), titles: 'นาย'};
  expect(findMissingAnswer(identityForm, answers)?.why).toMatchObject({header: 'กรุณาเลือก', desc: 'วัน เดือน ปีเกิด'});
  expect(findMissingAnswer(identityForm, {...answers, dateOfBirth})).toBeUndefined();
});
