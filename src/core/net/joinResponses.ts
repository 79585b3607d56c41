import type {ResponseEnvelope} from '@/core/types/records';

/** Several answers as one: a success when all of them are and bring what is needed, else with the first refusal's message. */
export function joinResponses<T>(
  responses: readonly ResponseEnvelope<unknown>[],
  result: T,
  isComplete = true,
): ResponseEnvelope<T> {
  const refusal = responses.find(({success}) => !success);
  return {success: !refusal && isComplete, message: refusal?.message ?? '', result};
}
