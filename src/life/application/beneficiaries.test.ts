/*
 * Checks the state of the four beneficiaries, where the selected one is stored in flat form fields
 * and the others in the `beneficiary` list. The first test moves back and forth between two of
 * them by spreading each patch over the answers. The others cover incomplete names, the choice of
 * the beneficiary to show and the total of the shares.
 */
import {
  type BeneficiaryAnswers,
  beneficiaryPatch,
  CheckBeneficiary,
  findBeneficiaryIndexToShow,
  findUnnamedBeneficiary,
  getBeneficiarySlots,
  inherit,
  invalidShareTotal,
  switchBeneficiaryPatch,
} from './beneficiaries';

const start: BeneficiaryAnswers = {person_index: 0, beneficiary: [inherit, inherit, inherit, inherit]};
/**
 * Stored under the `ref`s of the form fields, so the list in `start` doesn't contain these answers
 * until the user selects another beneficiary.
 */
const first = {inheritTitle: 'นาย', inheritName: 'ก', inheritLastname: 'ข', inherit_percent: '50'};

test('keeps the answers for each beneficiary when the user selects another beneficiary', () => {
  // The first beneficiary's postcode has limited the districts on offer. This mustn't affect the next beneficiary.
  let answers = {...start, ...first, data_district: {inherit_: []}};
  // Copies the form fields to index 0 of the list, then fills them from the empty beneficiary at
  // index 2.
  answers = {...answers, ...switchBeneficiaryPatch(answers, 2)};
  expect(answers).toMatchObject({inheritName: '', inherit_percent: '', data_district: {inherit_: undefined}});
  answers = {...answers, inheritName: 'ค', inheritLastname: 'ง', inheritTitle: 'นาง'};
  // 'นางค' is read from the form fields, as no switch has stored it in the list yet.
  expect(getBeneficiarySlots(answers).map(({title, name}) => title + name)).toEqual(['นายก', '', 'นางค', '']);
  answers = {...answers, ...switchBeneficiaryPatch(answers, 0)};
  expect(answers).toMatchObject(first);
  // The two empty beneficiaries are dropped. `dashes('percent')` leaves out the share, as its dash
  // would otherwise replace the '50' before it.
  expect(CheckBeneficiary(getBeneficiarySlots(answers))).toEqual([
    {...inherit, title: 'นาย', name: 'ก', lastname: 'ข', percent: '50', ...dashes('percent')},
    {...inherit, title: 'นาง', name: 'ค', lastname: 'ง', ...dashes()},
  ]);
});

/** Returns a dash for each field of a beneficiary, except for the name and the `given` fields. */
const dashes = (...given: string[]) =>
  Object.fromEntries(
    Object.keys(inherit)
      .filter((key) => !['title', 'name', 'lastname', ...given].includes(key))
      .map((key) => [key, '-']),
  );

// The index counts empty beneficiaries too, so the third row gives 2 and not 1. In the last row, a
// postcode alone is enough to require all three parts of the name.
test.each([
  [[{}, {}], undefined],
  [[{title: 'นาย', name: 'ก', lastname: 'ข'}, {}], undefined],
  [[{title: 'นาย', name: 'ก', lastname: 'ข'}, {}, {name: 'ค', lastname: 'ง'}], {index: 2, lacks: 'คำนำหน้าชื่อ'}],
  [[{zipcode: '10230'}], {index: 0, lacks: 'คำนำหน้าชื่อ ชื่อ นามสกุล'}],
])('requires the full name of each partly entered beneficiary (%j)', (slots, unnamed) => {
  expect(findUnnamedBeneficiary(slots.map((slot) => ({...inherit, ...slot})))).toEqual(unnamed);
});

const named = {title: 'นาย', name: 'ก', lastname: 'ข'};
test.each([
  ['the beneficiary without a full name', 0, [named, {}, {name: 'ค'}], 2],
  ['no other beneficiary if all names are complete', 1, [named, named], -1],
  ['the entered beneficiary instead of the empty form', 0, [{}, {}, named], 2],
  ['no other beneficiary if all forms are empty', 1, [{}, {}], -1],
])('when an answer is missing, selects %s', (_, person_index, slots, person) => {
  const beneficiary = slots.map((slot) => ({...inherit, ...slot}));
  // The selected beneficiary is read from the form fields, so without this patch it would count as
  // empty whatever the list contains.
  const answers = {beneficiary, person_index, ...beneficiaryPatch({}, beneficiary[person_index])};
  expect(findBeneficiaryIndexToShow(answers)).toBe(person);
});

// Empty shares are left out of the sum, so a single '100' is accepted. A total is only returned if
// it is wrong.
test.each([
  [['50', '40', '', ''], 90],
  [['60', '60', '', ''], 120],
  [['33', '33', '34', ''], undefined],
  [['', '100', '', ''], undefined],
  [['', '', '', ''], undefined],
])('accepts the shares of beneficiaries only if they add up to 100 or are all empty (%j)', (shares, total) => {
  expect(invalidShareTotal(shares.map((percent) => ({...inherit, percent})))).toBe(total);
});
