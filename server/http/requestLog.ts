import {isRecord, type OpenRecord} from '@/core/types/records';

export interface LoggedRequest {
  at: string;
  method: string;
  /** The path as it is told to the control interface: without base path and query. */
  path: string;
  query: Record<string, string>;
  headers: OpenRecord;
  body: OpenRecord;
  files: {field: string; name: string; type: string; size: number}[];
  /** The names of a form's parts, in the order in which they came. */
  parts: string[];
}

/** What the next requests to a path get in place of the usual answer. */
export interface Arrangement {
  path: string;
  /** How many requests it holds for. */
  times: number;
  /** Milliseconds before the answer. */
  delay: number;
  status: number;
  /** The whole answer body; the usual answer when absent. */
  answer?: unknown;
  /** Ends the connection without any answer. */
  drop: boolean;
  /** Does what was asked, and then ends the connection. */
  lose: boolean;
}

/** The names under which requests carry card data, numbers of identity papers, passwords and tokens. */
const SECRET =
  /^(name|mm|yy|id)_credit$|credit_card|card_number|(^|_)id_?card$|citizen_?id|passport|driver_?licen[cs]e$|password|otp$|token|authorization|cookie|public_?key/i;

/** As anybody may read it. A secret keeps its length, so that a test sees whether something was sent. */
function masked(value: unknown, isSecret = false): unknown {
  if (Array.isArray(value)) return value.map((each) => masked(each, isSecret));
  if (isRecord(value))
    return Object.fromEntries(
      Object.entries(value).map(([name, each]) => [name, masked(each, isSecret || SECRET.test(name))]),
    );
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  return isSecret ? '•'.repeat(String(value).length) : maskedJson(value);
}

/** Forms hold further records as JSON text. */
function maskedJson(value: string | number) {
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  try {
    return JSON.stringify(masked(JSON.parse(value)));
  } catch {
    return value;
  }
}

/** What was asked, and what was arranged for the next requests. */
export class RequestLog {
  readonly requests: LoggedRequest[] = [];
  private arrangements: Arrangement[] = [];

  /** Notes a request, without its secrets. */
  note(request: LoggedRequest) {
    this.requests.push(masked(request) as LoggedRequest);
  }

  arrange(arrangement: Arrangement) {
    this.arrangements.push(arrangement);
  }

  /** Takes the oldest arrangement for a path. */
  take(path: string): Arrangement | undefined {
    const found = this.arrangements.find((each) => each.path === path);
    if (found && --found.times <= 0) this.arrangements = this.arrangements.filter((each) => each !== found);
    return found;
  }

  clear() {
    this.requests.length = 0;
    this.arrangements = [];
  }
}
