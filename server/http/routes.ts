import type {Path} from '@/core/net/endpoints';
import type {OpenRecord} from '@/core/types/records';
import type {Account} from '../world/account';
import type {UploadedFile} from '../world/files';
import type {World} from '../world/world';

/** What the handler of an endpoint receives: the parsed request and the stand-in's data. */
export interface Call {
  body: OpenRecord;
  query: Record<string, string>;
  files: UploadedFile[];
  world: World;
  token: string;
}

export interface SignedCall extends Call {
  user: Account;
}

/** A response with its own message, or with fields in addition to `result`. */
export class Answer<Result = unknown> {
  constructor(
    readonly result: Result,
    readonly message = 'สำเร็จ',
    readonly extra: OpenRecord = {},
  ) {}
}

export interface Route {
  method: 'GET' | 'POST';
  path: string;
  open: boolean;
  /** Required parameters, with their names in error messages. */
  needs: Readonly<Record<string, string>>;
  /** Returns the `result` of the response or an `Answer`, or throws a `Refusal`. */
  answer: (call: SignedCall) => unknown;
}

type Endpoint<Result> = Path<Result> | ((...values: [string, string]) => Path<Result>);
type Needs = Route['needs'];
/** The handler of an endpoint. `Result` is the type that the app's list of endpoints declares for the response. */
type Answering<Given, Result> = (call: Given) => Result | Answer<Result> | Promise<Result | Answer<Result>>;

/** Returns the path of an endpoint without its query parameters. */
const pathOf = (endpoint: Endpoint<unknown>) => {
  const path = typeof endpoint === 'string' ? endpoint : endpoint('', '').split('?')[0];
  return `/${path.replace(/^\//, '')}`;
};

const route =
  (method: Route['method']) =>
  <Result>(endpoint: Endpoint<Result>, answer: Answering<SignedCall, NoInfer<Result>>, needs: Needs = {}): Route => ({
    method,
    path: pathOf(endpoint),
    open: false,
    needs,
    answer,
  });

/** `get` and `post` define endpoints that require a session. */
export const get = route('GET');
export const post = route('POST');

/** Defines an endpoint that doesn't require a session. */
export const open = <Result>(
  method: Route['method'],
  endpoint: Endpoint<Result>,
  answer: Answering<Call, NoInfer<Result>>,
  needs: Needs = {},
) => ({method, path: pathOf(endpoint), open: true, needs, answer}) satisfies Route;
