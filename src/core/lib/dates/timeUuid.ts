import {currentTime} from '@/core/clock';
import {randomBytes} from '@/platform/randomBytes';

/** Time from 15 October 1582, when the timestamps of UUIDs begin, to 1970, in units of 100 ns. */
const BEFORE_1970 = 122_192_928_000_000_000n;

/**
 * Generates a UUID of version 1, which contains its time of creation. Random bits replace the MAC address of the
 * device.
 */
export function timeUuid(now: Date = currentTime()): string {
  const time = (BigInt(now.getTime()) * 10_000n + BEFORE_1970).toString(16).padStart(15, '0');
  const random = randomBytes(8);
  random[0] = (random[0] & 0x3f) | 0x80;
  // Sets the multicast bit. It is never set in the MAC address of a device, so the random bytes can't match one.
  random[2] |= 1;
  const rest = Array.from(random, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return `${time.slice(7)}-${time.slice(3, 7)}-1${time.slice(0, 3)}-${rest.slice(0, 4)}-${rest.slice(4)}`;
}
