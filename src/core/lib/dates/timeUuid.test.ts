import {timeUuid} from './timeUuid';

jest.mock('@/platform/randomBytes', () => ({randomBytes: (n: number) => new Uint8Array(n).fill(0xff)}));

test('an id of version 1 holds its time', () => {
  // The time of the example in the format's definition.
  const time = new Date('2022-02-22T19:22:22.000Z');
  expect(timeUuid(time)).toBe('c232ab00-9414-11ec-bfff-ffffffffffff');
});
