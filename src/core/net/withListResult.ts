import {toList} from '@/core/forms/given';
import type {ResponseEnvelope} from '@/core/types/records';

/** An answer whose result is a list, also where the server sends none. */
export async function withListResult<T>(
  asked: Promise<ResponseEnvelope<readonly T[]>>,
): Promise<ResponseEnvelope<T[]>> {
  const answer = await asked;
  return {...answer, result: toList(answer.result)};
}
