import {toList} from '@/core/forms/given';
import type {ResponseEnvelope} from '@/core/types/records';

/** An answer whose result is a list, also where the server sends none. */
export async function withListResult<T>(
  request: Promise<ResponseEnvelope<readonly T[]>>,
): Promise<ResponseEnvelope<T[]>> {
  const response = await request;
  return {...response, result: toList(response.result)};
}
