import {currentTime} from '@/core/clock';
import {randomBytes} from '@/platform/randomBytes';

/** Steps of 100 ns from the start of the Gregorian calendar to 1970. */
const BEFORE_1970 = 122_192_928_000_000_000n;

/** A new id that tells when it was made: a UUID of version 1, with random bits in place of the device's address. */
export function timeUuid(now: Date = currentTime()): string {
  const time = (BigInt(now.getTime()) * 10_000n + BEFORE_1970).toString(16).padStart(15, '0');
  const random = randomBytes(8);
  random[0] = (random[0] & 0x3f) | 0x80;
  // Marks the address as one that no device has.
  random[2] |= 1;
  const rest = Array.from(random, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return `${time.slice(7)}-${time.slice(3, 7)}-1${time.slice(0, 3)}-${rest.slice(0, 4)}-${rest.slice(4)}`;
}
