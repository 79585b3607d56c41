/*
 * Checks the rules that tie answers together at three moments: when the form is first filled, when
 * a field changes, and when an application is reopened. The functions under test return patches or
 * answers without storing them, so the tests compare return values. Where age matters, a fixed
 * date is passed in to keep the results independent of the clock.
 */
import type {LifeInformation, SavedLifeInformation} from '@/core/records/life';
import {applicationPatch, initialApplicationAnswers, outdatedAnswersPatch} from './applicationAnswers';

// In the last column, `false` rejects the input, `undefined` accepts it without further changes,
// and an object is stored along with it, as when a share of 150 is capped at 100.
test.each<[string, string, false | object | undefined]>([
  ['annual_income', '1200000', undefined],
  ['payer_annual_income', 'มาก', false],
  ['other_annual_income', 'ไม่แน่นอน', undefined],
  ['idcard', '11a', false],
  ['payer_exp_year', '25x', false],
  ['work_zipcode', '1-2', false],
  ['inherit_percent', '150', {inherit_percent: '100'}],
  ['inherit_percent', '100', undefined],
  ['inherit_percent', '5%', false],
  ['father_name', 'สมชาย 2', undefined],
  ['email', '', undefined],
  ['sex', 'หญิง', false],
])('for the field %s, the input "%s" results in the patch %j', (ref, value, change) => {
  expect(applicationPatch({ref, value, field: {}}, {}, [])).toEqual(change);
});

// The year is in the Buddhist era: 2533 is 1990. On 25 December 2026, someone born on 31 December
// 1990 is still 35, while a birthday on the 25th already counts and gives 36. A birthday later in
// the current year gives 0, not a negative age.
test.each([
  [{birth_day: '31', birth_month: '12'}, 'birth_year', '2533', {age: '35'}],
  [{birth_day: '25', birth_year: '2533'}, 'birth_month', '12', {age: '36'}],
  [{payer_birth_month: '12', payer_birth_year: '2533'}, 'payer_birth_day', '26', {payer_age: '35'}],
  [{birth_day: '31', birth_month: '12'}, 'birth_year', '2569', {age: '0'}],
  [{birth_month: '12'}, 'birth_year', '2533', undefined],
])('calculates the age once the date of birth is complete (%j, then %s=%s)', (answers, ref, value, change) => {
  expect(applicationPatch({ref, value, field: {}}, answers, [], new Date(2026, 11, 25, 9))).toEqual(change);
});

// The adult flag may be a boolean or a string, and "0" counts as not set. A date of zeros is
// treated like a missing one, so the user has to enter it.
test.each<[Partial<SavedLifeInformation>, object]>([
  [
    {isAdult: true, birthDate: '1990-05-17'},
    {isAdult: true, is_have_payer: null, birthDate: '1990-05-17'},
  ],
  [
    {isAdult: '1', birthDate: '0000-00-00'},
    {isAdult: true, is_have_payer: null, birthDate: '', birth_day: ''},
  ],
  [{isAdult: '0'}, {isAdult: false, is_have_payer: 'true', birthDate: ''}],
])('an application with %j starts with the answers %j', (known, answers) => {
  const information = known as SavedLifeInformation;
  const opened = {information, lists: {}, titles: [], table: []};
  expect(initialApplicationAnswers({} as LifeInformation, opened)).toMatchObject(answers);
});

test('correcting the date of birth clears the answers to hidden fields', () => {
  const begun = {carreer: 'ครู', work_road: 'สุขใจ', father_name: 'สมบัติ', career_choice: true, is_have_payer: 'false'};
  const ofMinor = {carreer: '', work_road: '', career_choice: false, is_have_payer: 'true'};
  // `father_name` is absent from the patch because a minor's form still shows it. Hidden fields
  // that are already blank are left out as well.
  expect(outdatedAnswersPatch({...begun, isAdult: false})).toEqual(ofMinor);
  expect(outdatedAnswersPatch({...begun, isAdult: true})).toEqual({father_name: ''});
});

test('calculates the age from the date of birth for a manually entered plan', () => {
  const now = new Date(2026, 11, 25);
  const begun = {isAdult: true, age: '36', birth_day: '31', birth_month: '12', birth_year: '2533'};
  // An empty `birthDate` means the date was entered in the form, so the age is recalculated from
  // its parts. With a saved date, the age of 36 stays, even though the parts would give 35.
  expect(outdatedAnswersPatch({...begun, birthDate: ''}, now)).toEqual({age: '35'});
  expect(outdatedAnswersPatch({...begun, birthDate: '1990-12-31'}, now)).toEqual({});
});
