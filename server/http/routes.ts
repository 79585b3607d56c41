import type {Path} from '@/core/net/endpoints';
import type {OpenRecord} from '@/core/types/records';
import type {Account} from '../world/account';
import type {UploadedFile} from '../world/files';
import type {World} from '../world/world';

/** What an endpoint gets of a request. */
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

/** An answer that is more than its `result`. */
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
  /** Keys that must not be empty, with the names by which a message calls them. */
  needs: Readonly<Record<string, string>>;
  /** Gives the envelope's `result`; throws a `Refusal` for an envelope without success. */
  answer: (call: SignedCall) => unknown;
}

type Endpoint<Result> = Path<Result> | ((...values: [string, string]) => Path<Result>);
type Needs = Route['needs'];
/** Gives what the app's catalogue of endpoints says that it gets. */
type Answering<Given, Result> = (call: Given) => Result | Answer<Result> | Promise<Result | Answer<Result>>;

/** Endpoints with query values are functions in the catalogue. */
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

/** Endpoints for signed-in users. */
export const get = route('GET');
export const post = route('POST');

/** The same for anyone. */
export const open = <Result>(
  method: Route['method'],
  endpoint: Endpoint<Result>,
  answer: Answering<Call, NoInfer<Result>>,
  needs: Needs = {},
) => ({method, path: pathOf(endpoint), open: true, needs, answer}) satisfies Route;
