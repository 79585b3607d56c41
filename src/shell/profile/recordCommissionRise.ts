import {parseSignedBaht} from '@/core/lib/payment/figures';
import {keyValueStore} from '@/platform/keyValueStore';

const MINIMUM_RISE = 5000;

/**
 * Returns how much the user's commission has risen since the last reported rise; `undefined` if this is less than
 * `MINIMUM_RISE`. The first call for a user on a device only stores the total.
 */
export async function recordCommissionRise(cuscode: string, total: string): Promise<number | undefined> {
  const key = `${cuscode}-comSales`;
  const storedTotal = await keyValueStore.read(key);
  const rise = parseSignedBaht(total) - parseSignedBaht(storedTotal);
  if (storedTotal && !(rise >= MINIMUM_RISE)) return undefined;
  await keyValueStore.write(key, total);
  return storedTotal ? rise : undefined;
}
