import {parseSignedBaht} from '@/core/lib/payment/figures';
import {keyValueStore} from '@/platform/keyValueStore';

const MINIMUM_RISE = 5000;

/**
 * How much a user's commission has grown since they were last told; nothing while it is too little to tell. The total
 * of the last notice is kept on the device, so that small steps add up.
 */
export async function recordCommissionRise(cuscode: string, total: string): Promise<number | undefined> {
  const key = `${cuscode}-comSales`;
  const known = await keyValueStore.read(key);
  const rise = parseSignedBaht(total) - parseSignedBaht(known);
  if (known && !(rise >= MINIMUM_RISE)) return undefined;
  await keyValueStore.write(key, total);
  return known ? rise : undefined;
}
