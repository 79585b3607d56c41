import type {OpenRecord} from '@/core/types/records';
import {
  beneficiariesOf,
  CheckBeneficiary,
  inherit,
  showBeneficiary,
  unnamedBeneficiary,
  wrongTotal,
} from './beneficiaries';

const start: OpenRecord = {person_index: 0, beneficiary: [inherit, inherit, inherit, inherit]};
const first = {inheritTitle: 'นาย', inheritName: 'ก', inheritLastname: 'ข', inherit_percent: '50'};

test('each beneficiary keeps what was typed, whoever is on show', () => {
  let answers = {...start, ...first};
  answers = {...answers, ...showBeneficiary(answers, 2)};
  expect(answers).toMatchObject({inheritName: '', inherit_percent: ''});
  // The title is the last that is picked.
  answers = {...answers, inheritName: 'ค', inheritLastname: 'ง', inheritTitle: 'นาง'};
  expect(beneficiariesOf(answers).map(({title, name}) => title + name)).toEqual(['นายก', '', 'นางค', '']);
  answers = {...answers, ...showBeneficiary(answers, 0)};
  expect(answers).toMatchObject(first);
  expect(CheckBeneficiary(beneficiariesOf(answers))).toEqual([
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
  expect(unnamedBeneficiary(slots.map((slot) => ({...inherit, ...slot})))).toEqual(unnamed);
});

test.each([
  [['50', '40', '', ''], 90],
  [['60', '60', '', ''], 120],
  [['33', '33', '34', ''], undefined],
  [['', '100', '', ''], undefined],
  [['', '', '', ''], undefined],
])('the shares %j add up to 100, if there are any', (shares, total) => {
  expect(wrongTotal(shares.map((percent) => ({...inherit, percent})))).toBe(total);
});
