import type {ListedSale} from './policy';

/** A reply from the broker's staff or the insurer, for example to a reminder. */
interface Reply {
  remarks?: string | null;
  reply_reject?: string | null;
  /** Date of the reply. */
  date_return?: string | null;
  datetime?: string | null;
}

/** A job for which the seller can remind the insurer to send the policy. */
export interface PolicyChaseRow extends ListedSale {
  /** Number of reminders sent. */
  count_ins_com?: number;
}

/** A reminder to the insurer to send a policy. */
export interface ChaseEntry extends Reply {
  num_click: number;
  date_click: string;
  /** "active" once the reminder is closed. */
  status?: string;
  /** Set if there is a reply, whose text is in `remarks`. */
  remark?: string | null;
}

/** A problem with a job, or a requested endorsement. */
export interface EndorseEntry extends Reply {
  quo_num: string;
  /** "งานติดปัญหา" for a problem. */
  type?: string;
  /** "wait-endorse" while in progress, "success-endorse" when done. */
  status?: string;
  /** The change that the seller requests. */
  reply_reject_back?: string | null;
  /** URLs of the documents that the insurer sent in reply. */
  files?: readonly string[] | null;
}

/** A request for an endorsement. */
export type SentEndorsement = Pick<EndorseEntry, 'quo_num' | 'reply_reject_back'>;

/** A job in the endorsement report. */
export interface EndorseReportRow extends ListedSale {
  /** "wait-endorse" while in progress, "success-endorse" when done. */
  status?: string;
}
