/*
 * Checks the layout of the UUID with random bytes of 0xff, the first of which becomes 0xbf when
 * masked.
 */
import {timeUuid} from './timeUuid';

jest.mock('@/platform/randomBytes', () => ({randomBytes: (n: number) => new Uint8Array(n).fill(0xff)}));

test('generates a UUID of version 1 that contains the given time', () => {
  // The timestamp of the example in RFC 9562.
  const time = new Date('2022-02-22T19:22:22.000Z');
  expect(timeUuid(time)).toBe('c232ab00-9414-11ec-bfff-ffffffffffff');
});
