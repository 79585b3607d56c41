/** What a sheet tells of an answer by the staff or the insurer. */
interface Reply {
  remarks?: string | null;
  reply_reject?: string | null;
  /** When the answer came; empty while it is awaited. */
  date_return?: string | null;
  datetime?: string | null;
}

/** A job whose policy can be chased. */
export interface PolicyChaseRow {
  quo_num: string;
  number_car?: string;
  name?: string;
  tel?: string;
  /** How often it was chased. */
  count_ins_com?: number;
}

/** One request that the insurer send a policy at last. */
export interface ChaseEntry extends Reply {
  num_click: number;
  date_click: string;
  /** "active" when the request is closed, anything else while it waits. */
  status?: string;
  /** Set when there is an answer. */
  remark?: string | null;
}

/** A problem that was found with a job, or a change of its policy that was asked for. */
export interface EndorseEntry extends Reply {
  quo_num: string;
  /** "งานติดปัญหา" for a problem. */
  type?: string;
  /** "wait-endorse" while it is worked on. */
  status?: string;
  /** What the seller wants changed. */
  reply_reject_back?: string | null;
  /** Addresses of the documents with which the insurer has answered. */
  files?: readonly string[] | null;
}

/** A job whose policy is to be changed, in the report of these changes. */
export interface EndorseReportRow {
  quo_num: string;
  number_car?: string;
  name?: string;
  tel?: string;
  /** "wait-endorse" while the insurer works on it, "success-endorse" when it is done. */
  status?: string;
}
