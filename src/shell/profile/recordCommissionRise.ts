import {parseSignedBaht} from '@/core/lib/payment/figures';
import {keyValueStore} from '@/platform/keyValueStore';

const MINIMUM_RISE = 5000;

/**
 * Returns by how much a user's commission exceeds the total that is stored on the device; `undefined` if the rise is
 * too small to report, or if no total is stored yet. Only a reported rise replaces the stored total, so that small
 * rises add up.
 */
export async function recordCommissionRise(cuscode: string, total: string): Promise<number | undefined> {
  const key = `${cuscode}-comSales`;
  const storedTotal = await keyValueStore.read(key);
  const rise = parseSignedBaht(total) - parseSignedBaht(storedTotal);
  if (storedTotal && !(rise >= MINIMUM_RISE)) return undefined;
  await keyValueStore.write(key, total);
  return storedTotal ? rise : undefined;
}
