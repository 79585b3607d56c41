import {isRecord, type OpenRecord} from '@/core/types/records';

export interface LoggedRequest {
  at: string;
  method: string;
  /** The path without the base path and the query, such as "/auth/login". */
  path: string;
  query: Record<string, string>;
  headers: OpenRecord;
  body: OpenRecord;
  files: {field: string; name: string; type: string; size: number}[];
  /** Names of the parts of a multipart form, in the order in which they arrived. */
  parts: string[];
}

/** How the mock server responds to the next requests for a path, as arranged by a test. */
export interface Arrangement {
  path: string;
  /** Number of requests to which the arrangement still applies. */
  times: number;
  /** Delay before the response, in milliseconds. */
  delay: number;
  status: number;
  /** A response body to send instead of handling the request. */
  answer?: unknown;
  /** Whether to close the connection without handling the request. */
  drop: boolean;
  /** Whether to handle the request, but close the connection before the response is complete. */
  lose: boolean;
}

/** Matches the names of fields that contain secrets, such as card data, ID numbers, passwords or tokens. */
const SECRET =
  /^(name|mm|yy|id)_credit$|credit_card|card_number|(^|_)id_?card$|citizen_?id|passport|driver_?licen[cs]e$|password|otp$|token|authorization|cookie|public_?key/i;

/** Masks the secrets in a value. A masked secret keeps its length, so that tests can see whether something was sent. */
function masked(value: unknown, isSecret = false): unknown {
  if (Array.isArray(value)) return value.map((each) => masked(each, isSecret));
  if (isRecord(value))
    return Object.fromEntries(
      Object.entries(value).map(([name, each]) => [name, masked(each, isSecret || SECRET.test(name))]),
    );
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  return isSecret ? '•'.repeat(String(value).length) : maskedJson(value);
}

/** Masks secrets in JSON strings, in which forms send nested records. */
function maskedJson(value: string | number) {
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  try {
    return JSON.stringify(masked(JSON.parse(value)));
  } catch {
    return value;
  }
}

/** Logs requests, and stores the responses that tests have arranged for later requests. */
export class RequestLog {
  readonly requests: LoggedRequest[] = [];
  private arrangements: Arrangement[] = [];

  /** Logs a request without its secrets. */
  note(request: LoggedRequest) {
    this.requests.push(masked(request) as LoggedRequest);
  }

  arrange(arrangement: Arrangement) {
    this.arrangements.push(arrangement);
  }

  /** Returns the oldest arrangement for a path, and removes it if this was its last use. */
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
