import {api, apiAtSignOut, apiChat, apikuv, apiupload} from '@/core/net/request';
import type {OpenRecord} from '@/core/types/records';

/**
 * What a mocked server responds: only the `result` field of a successful response, a complete response with its
 * `success` field, an error code such as `CONNECTION_ERROR`, or a function that returns one of these.
 */
type Answer = unknown | ((body: OpenRecord, path: string) => unknown);

/** Responses by path, without the query string. Requests to other paths fail with a connection error. */
export type Answers = Record<string, Answer>;

const isEnvelope = (answer: unknown): answer is OpenRecord =>
  typeof answer === 'object' && answer !== null && 'success' in answer;

// Uses React Native's `FormData`, as Node's would convert the app's file objects to strings.
// biome-ignore lint/suspicious/noReactNativeDeepImports: it isn't exported elsewhere
global.FormData = require('react-native/Libraries/Network/FormData').default;

/** Returns the parts of a `FormData` by name. A file is represented by its file name. */
const partsOf = (form: FormData): OpenRecord =>
  Object.fromEntries(
    (form as unknown as {_parts: [string, unknown][]})._parts.map(([name, part]) => [
      name,
      (part as {name?: string} | null)?.name ?? part,
    ]),
  );

/**
 * Mocks the servers with responses by path. Returns a list that collects the requests. Doesn't mock requests that are
 * sent with `apiChatAtStart` or `apiChatAfterStart`.
 */
export function mockApiResponses(answers: Answers) {
  const requests: {path: string; body: OpenRecord}[] = [];
  for (const client of [api, apiAtSignOut, apiupload, apiChat, apikuv])
    jest.spyOn(client, 'any').mockImplementation(async ({url = '', data}) => {
      const path = url.split('?')[0];
      const body = data instanceof FormData ? partsOf(data) : {...data};
      requests.push({path: url, body});
      const known = answers[path] ?? answers[path.slice(1)] ?? 'CONNECTION_ERROR';
      const answer = await (typeof known === 'function' ? known(body, url) : known);
      if (typeof answer === 'string' && answer.endsWith('_ERROR')) return {ok: false, problem: answer} as never;
      // `apikuv` calls scripts of the broker's web site, which have their own response formats.
      const isWhole = client === apikuv || isEnvelope(answer);
      return {ok: true, data: isWhole ? answer : {success: true, result: answer, message: ''}} as never;
    });
  return requests;
}
