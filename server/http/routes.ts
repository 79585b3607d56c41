import type {Path} from '@/core/net/endpoints';
import type {OpenRecord} from '@/core/types/records';
import type {Account} from '../world/account';
import type {UploadedFile} from '../world/files';
import type {World} from '../world/world';

/**
 * What the handler of an endpoint receives: the parsed request and the mock server's data. `Body` is the type that the
 * app's list of endpoints declares for the request. The values of a multipart form arrive as strings, and its files in
 * `files`.
 */
export interface Call<Body extends object = object> {
  body: Body;
  query: Record<string, string>;
  files: UploadedFile[];
  world: World;
  token: string;
}

export interface SignedCall<Body extends object = object> extends Call<Body> {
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
  needs: Needs<Record<string, string>>;
  /**
   * Returns the `result` of the response or an `Answer`, or throws a `Refusal`. This is a method so that handlers can
   * declare the type of their `body`. Nothing checks at run time that a request has this type.
   */
  answer(call: SignedCall): unknown;
}

type Endpoint<Result, Body extends object = object> =
  Path<Result, Body> | ((...values: [string, string]) => Path<Result, Body>);
/** The required parameters of an endpoint, with their names in error messages. */
export type Needs<Body> = {readonly [Name in keyof Body]?: string};
/** The handler of an endpoint. `Result` is the type that the app's list of endpoints declares for the response. */
type Answering<Given, Result> = (call: Given) => Result | Answer<Result> | Promise<Result | Answer<Result>>;

/** Returns the path of an endpoint without its query parameters. */
const pathOf = (endpoint: Endpoint<unknown>) => {
  const path = typeof endpoint === 'string' ? endpoint : endpoint('', '').split('?')[0];
  return `/${path.replace(/^\//, '')}`;
};

const route =
  (method: Route['method']) =>
  <Result, Body extends object>(
    endpoint: Endpoint<Result, Body>,
    answer: Answering<SignedCall<NoInfer<Body>>, NoInfer<Result>>,
    needs: Needs<NoInfer<Body>> = {},
  ): Route => ({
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
export const open = <Result, Body extends object>(
  method: Route['method'],
  endpoint: Endpoint<Result, Body>,
  answer: Answering<Call<NoInfer<Body>>, NoInfer<Result>>,
  needs: Needs<NoInfer<Body>> = {},
): Route => ({...route(method)(endpoint, answer, needs), open: true});
