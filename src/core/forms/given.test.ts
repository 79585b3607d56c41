import {toList} from './given';

test('treats everything from the server that is not a list as an empty list', () => {
  expect([['a', null], [], '', null, undefined].map((list) => toList(list as string[]))).toEqual([
    ['a'],
    [],
    [],
    [],
    [],
  ]);
});
