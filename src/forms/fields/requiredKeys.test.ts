/*
 * Checks which answers keep a form from being complete and which answers a request sends.
 * Completeness takes two steps: `pickDefinedAnswers` reduces the state to the required keys, then
 * `hasNoBlankAnswers` looks for blanks in what is left.
 */
import {requestBody} from './defaultStates';
import {hasNoBlankAnswers, pickDefinedAnswers} from './requiredKeys';

test.each([
  ['a key that the state lacks is not required', {name: 'ก'}, true],
  ['a key that is undefined is not required', {name: 'ก', lastname: undefined}, true],
  ['an empty string counts as missing', {name: 'ก', lastname: ''}, false],
  ['the string "0" counts as answered', {name: '0'}, true],
  ['the number 0 counts as missing', {name: 0}, false],
  ['an empty list counts as missing', {name: []}, false],
  ['an image counts as answered', {name: {uri: ''}}, true],
  ['whitespace counts as missing', {name: '  '}, false],
  ['false counts as missing', {name: false}, false],
  ['answers that are not required are ignored', {name: 'ก', other: ''}, true],
])('a form is complete if no required answer is missing: %s', (_, state, complete) => {
  expect(hasNoBlankAnswers(pickDefinedAnswers(state, ['name', 'lastname']))).toBe(complete);
});

test('a request body contains only the keys of the default state', () => {
  // `brand.id` is dropped because the keys also apply to nested objects. `brand.name` stays only
  // because `name` is itself a key. Comparing text also checks the order, which follows the keys.
  const state = {id_motor1: 'x', brand: {name: 'n', id: 1}, name: 'ก', tel: undefined, title: 'นาย'};
  expect(JSON.stringify(requestBody(state, {title: '', name: '', tel: '', brand: ''}))).toBe(
    '{"title":"นาย","name":"ก","brand":{"name":"n"}}',
  );
});
