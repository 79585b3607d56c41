import type {ResponseEnvelope} from '@/core/types/records';

/** Several answers as one: a success when all of them are and bring what is needed, else with the first refusal's message. */
export function joinResponses<T>(
  answers: readonly ResponseEnvelope<unknown>[],
  result: T,
  isWhole = true,
): ResponseEnvelope<T> {
  const refused = answers.find(({success}) => !success);
  return {success: !refused && isWhole, message: refused?.message ?? '', result};
}
