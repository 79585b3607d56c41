import type {OpenRecord} from '@/core/types/records';

export interface LoggedRequest {
  at: string;
  method: string;
  /** The path as it is told to the control interface: without base path and query. */
  path: string;
  query: Record<string, string>;
  headers: OpenRecord;
  body: OpenRecord;
  files: {field: string; name: string; type: string; size: number}[];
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
}

/** What was asked, and what was arranged for the next requests. */
export class RequestLog {
  readonly requests: LoggedRequest[] = [];
  private arrangements: Arrangement[] = [];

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
