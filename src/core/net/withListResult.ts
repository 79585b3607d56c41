import {toList} from '@/core/forms/given';
import type {ResponseEnvelope} from '@/core/types/records';

/** Resolves to a response whose result is always a list. If the server sends none, the list is empty. */
export async function withListResult<T>(
  request: Promise<ResponseEnvelope<readonly T[]>>,
): Promise<ResponseEnvelope<T[]>> {
  const response = await request;
  return {...response, result: toList(response.result)};
}
