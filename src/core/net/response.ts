import type {ResponseEnvelope} from '@/core/types/records';

/** Returns the result of a successful response, and throws any other response. */
export async function unwrapResponse<T>(request: Promise<ResponseEnvelope<T>>): Promise<T> {
  const response = await request;
  if (!response.success) throw response;
  return response.result;
}

/**
 * Returns a response, or a failure if the response lacks necessary data, by default its result. The failure has no
 * message, as the server's message only says that the request was successful.
 */
export const toFailureIfIncomplete = <T>(
  response: ResponseEnvelope<T>,
  isComplete = Boolean(response.result),
): ResponseEnvelope<T> => (response.success && !isComplete ? {...response, success: false, message: ''} : response);

/** Resolves to the response of a request or, if it rejects, to the failure, such as a connection error. */
export const catchFailure = <T>(request: Promise<ResponseEnvelope<T>>): Promise<ResponseEnvelope<T>> =>
  request.catch((failure: ResponseEnvelope<T>) => failure);
