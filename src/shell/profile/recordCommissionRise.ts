import {parseSignedBaht} from '@/core/lib/payment/figures';
import {keyValueStore} from '@/platform/keyValueStore';

const MINIMUM_RISE = 5000;

/**
 * Returns how much a user's commission has grown since a total that is stored on the device; `undefined` if that is too
 * little to report, or if no total is stored yet. Only a reported rise replaces the stored total, so that small rises
 * add up.
 */
export async function recordCommissionRise(cuscode: string, total: string): Promise<number | undefined> {
  const key = `${cuscode}-comSales`;
  const known = await keyValueStore.read(key);
  const rise = parseSignedBaht(total) - parseSignedBaht(known);
  if (known && !(rise >= MINIMUM_RISE)) return undefined;
  await keyValueStore.write(key, total);
  return known ? rise : undefined;
}
