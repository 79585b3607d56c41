import {currentTime} from '@/core/clock';
import {randomBytes} from '@/platform/randomBytes';

/** The start of 1970 as a UUID timestamp, which counts units of 100 ns since 15 October 1582. */
const BEFORE_1970 = 122_192_928_000_000_000n;

/**
 * Generates a version 1 UUID. It contains its time of creation, and random bytes instead of the device's MAC address.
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
