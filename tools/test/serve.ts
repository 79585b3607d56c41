import {api, apiAtSignOut, apiChat, apikuv, apiupload} from '@/core/net/request';
import type {OpenRecord} from '@/core/types/records';

/** What a server says: the `result` of a success, a whole envelope, or a problem code in place of an answer. */
type Answer = unknown | ((body: OpenRecord, path: string) => unknown);

/** By path, without its query. A path that isn't listed can't be reached. */
export type Answers = Record<string, Answer>;

const isEnvelope = (answer: unknown): answer is OpenRecord =>
  typeof answer === 'object' && answer !== null && 'success' in answer;

// The phone's own forms, whose parts can be read.
// biome-ignore lint/suspicious/noReactNativeDeepImports: it stands nowhere else
global.FormData = require('react-native/Libraries/Network/FormData').default;

/** The parts of a form by name; of a file its name. */
const partsOf = (form: FormData): OpenRecord =>
  Object.fromEntries(
    (form as unknown as {_parts: [string, unknown][]})._parts.map(([name, part]) => [
      name,
      (part as {name?: string} | null)?.name ?? part,
    ]),
  );

/** Lets all servers answer by path, and writes down what they are asked. */
export function serve(answers: Answers) {
  const requests: {path: string; body: OpenRecord}[] = [];
  for (const client of [api, apiAtSignOut, apiupload, apiChat, apikuv])
    jest.spyOn(client, 'any').mockImplementation(async ({url = '', data}) => {
      const path = url.split('?')[0];
      const body = data instanceof FormData ? partsOf(data) : {...data};
      requests.push({path: url, body});
      const known = answers[path] ?? answers[path.slice(1)] ?? 'CONNECTION_ERROR';
      const answer = await (typeof known === 'function' ? known(body, url) : known);
      if (typeof answer === 'string' && answer.endsWith('_ERROR')) return {ok: false, problem: answer} as never;
      // The web site's scripts answer in their own ways.
      const isWhole = client === apikuv || isEnvelope(answer);
      return {ok: true, data: isWhole ? answer : {success: true, result: answer, message: ''}} as never;
    });
  return requests;
}
