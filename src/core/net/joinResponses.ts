import type {ResponseEnvelope} from '@/core/types/records';

/**
 * Combines several responses into one with the given result. It is successful if all responses are successful and
 * `isComplete` is `true`. Its message is that of the first unsuccessful response.
 */
export function joinResponses<T>(
  responses: readonly ResponseEnvelope<unknown>[],
  result: T,
  isComplete = true,
): ResponseEnvelope<T> {
  const refusal = responses.find(({success}) => !success);
  return {success: !refusal && isComplete, message: refusal?.message ?? '', result};
}
