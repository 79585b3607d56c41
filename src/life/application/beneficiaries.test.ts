import type {OpenRecord} from '@/core/types/records';
import {
  beneficiaryPatch,
  CheckBeneficiary,
  findIncompleteBeneficiary,
  findUnnamedBeneficiary,
  getBeneficiaries,
  inherit,
  invalidShareTotal,
  switchBeneficiaryPatch,
} from './beneficiaries';

const start: OpenRecord = {person_index: 0, beneficiary: [inherit, inherit, inherit, inherit]};
const first = {inheritTitle: 'นาย', inheritName: 'ก', inheritLastname: 'ข', inherit_percent: '50'};

test('each beneficiary keeps what was typed, whoever is on show', () => {
  // The postcode of the first one has narrowed what the address offers.
  let answers = {...start, ...first, data_district: {inherit_: []}};
  answers = {...answers, ...switchBeneficiaryPatch(answers, 2)};
  expect(answers).toMatchObject({inheritName: '', inherit_percent: '', data_district: {inherit_: undefined}});
  // The title is the last that is picked.
  answers = {...answers, inheritName: 'ค', inheritLastname: 'ง', inheritTitle: 'นาง'};
  expect(getBeneficiaries(answers).map(({title, name}) => title + name)).toEqual(['นายก', '', 'นางค', '']);
  answers = {...answers, ...switchBeneficiaryPatch(answers, 0)};
  expect(answers).toMatchObject(first);
  expect(CheckBeneficiary(getBeneficiaries(answers))).toEqual([
    {...inherit, title: 'นาย', name: 'ก', lastname: 'ข', percent: '50', ...dashes('percent')},
    {...inherit, title: 'นาง', name: 'ค', lastname: 'ง', ...dashes()},
  ]);
});

/** What was left empty, beside the name. */
const dashes = (...given: string[]) =>
  Object.fromEntries(
    Object.keys(inherit)
      .filter((key) => !['title', 'name', 'lastname', ...given].includes(key))
      .map((key) => [key, '-']),
  );

test.each([
  [[{}, {}], undefined],
  [[{title: 'นาย', name: 'ก', lastname: 'ข'}, {}], undefined],
  [[{title: 'นาย', name: 'ก', lastname: 'ข'}, {}, {name: 'ค', lastname: 'ง'}], {index: 2, lacks: 'คำนำหน้าชื่อ'}],
  [[{zipcode: '10230'}], {index: 0, lacks: 'คำนำหน้าชื่อ ชื่อ นามสกุล'}],
])('whoever is begun needs a full name: %j', (slots, unnamed) => {
  expect(findUnnamedBeneficiary(slots.map((slot) => ({...inherit, ...slot})))).toEqual(unnamed);
});

const named = {title: 'นาย', name: 'ก', lastname: 'ข'};
test.each([
  ['whoever lacks a name', 0, [named, {}, {name: 'ค'}], 2],
  ['whoever is on show, where all are named', 1, [named, named], -1],
  ['the first who is begun, in place of an empty form', 0, [{}, {}, named], 2],
  ['the empty form, where nobody is begun', 1, [{}, {}], -1],
])('a missing answer leads to %s', (_, person_index, slots, person) => {
  const beneficiary = slots.map((slot) => ({...inherit, ...slot}));
  const answers = {beneficiary, person_index, ...beneficiaryPatch({}, beneficiary[person_index])};
  expect(findIncompleteBeneficiary(answers)).toBe(person);
});

test.each([
  [['50', '40', '', ''], 90],
  [['60', '60', '', ''], 120],
  [['33', '33', '34', ''], undefined],
  [['', '100', '', ''], undefined],
  [['', '', '', ''], undefined],
])('the shares %j add up to 100, if there are any', (shares, total) => {
  expect(invalidShareTotal(shares.map((percent) => ({...inherit, percent})))).toBe(total);
});
