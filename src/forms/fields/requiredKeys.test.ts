import {requestBody} from './defaultStates';
import {isComplete, pickRequiredAnswers} from './requiredKeys';

test.each([
  ['a key that the state never held asks for nothing', {name: 'ก'}, true],
  ['a key without a value', {name: 'ก', lastname: undefined}, true],
  ['an empty text', {name: 'ก', lastname: ''}, false],
  ['the text "0"', {name: '0'}, true],
  ['the number 0', {name: 0}, false],
  ['an empty list', {name: []}, false],
  ['a picture', {name: {uri: ''}}, true],
  ['blanks', {name: '  '}, false],
  ['false', {name: false}, false],
  ['answers that are not asked for', {name: 'ก', other: ''}, true],
])('%s', (_, state, complete) => {
  expect(isComplete(pickRequiredAnswers(state, ['name', 'lastname']))).toBe(complete);
});

test("a request carries the record's keys in its order, also within records", () => {
  const state = {id_motor1: 'x', brand: {name: 'n', id: 1}, name: 'ก', tel: undefined, title: 'นาย'};
  expect(JSON.stringify(requestBody(state, {title: '', name: '', tel: '', brand: ''}))).toBe(
    '{"title":"นาย","name":"ก","brand":{"name":"n"}}',
  );
});
