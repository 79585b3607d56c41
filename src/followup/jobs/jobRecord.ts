import {timeline_ins_only_credit, timeline_only_member} from '@/constants/jobs/timelines';
import {setFormatTimeline} from '@/core/lib/jobs/timeline';
import {GET_DETAIL_FOLLOW, GET_DETAIL_HISTORY, GET_ENDORSE, type Path} from '@/core/net/endpoints';
import {GET, getFailureMessage} from '@/core/net/request';
import type {EndorseEntry} from '@/core/records/followup';
import type {FollowDetail, FollowItem, JobEndorsements, JobHistoryRecord} from '@/core/records/job';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';
import type {TimelineItem} from '@/core/types/tables';

/** The server's data about a submitted job. Data that the server hasn't returned is `undefined`. */
export interface JobResponses {
  /** Whether all responses were successful. */
  isComplete: boolean;
  /** The error message of the first unsuccessful response. */
  message?: string;
  detail?: FollowDetail;
  history?: JobHistoryRecord;
  endorsements?: JobEndorsements;
}

/** The data for the cards about a job, merged from the job's row in a job list and the server's responses. */
export interface FollowJobRecord extends JobHistoryRecord, Pick<FollowItem, 'open'>, Pick<FollowDetail, 'info'> {
  /** The job's row in the job list, updated with the latest name, phone number and licence plate. */
  follow: FollowItem;
  /** `undefined` until the progress of the job has been loaded. */
  timeline?: readonly TimelineItem[];
  /** Problems with the job, followed by the requested endorsements. */
  endorse: readonly EndorseEntry[];
}

/** Policy data for the cards that members see. Any field may be missing. */
export type PartialPolicy = Partial<JobHistoryRecord> & Pick<FollowDetail, 'info'>;

type FetchPath = <T>(path: Path<T>) => Promise<ResponseEnvelope<T>>;

/**
 * Fetches the data about a submitted job. Omits data that the server refuses to return (`success: false`). Rejects if a
 * request rejects.
 */
export async function fetchJob(
  quo_num: string,
  fetchPart: FetchPath = GET,
  withEndorsements = true,
): Promise<JobResponses> {
  const [detail, history, endorsements] = await Promise.all([
    fetchPart(GET_DETAIL_FOLLOW(quo_num)),
    fetchPart(GET_DETAIL_HISTORY(quo_num)),
    withEndorsements ? fetchPart(GET_ENDORSE(quo_num)) : undefined,
  ]);
  const storedJob = history.success && history.result?.[0];
  const failure = [detail, history, endorsements].find((response) => response?.success === false);
  return {
    isComplete: !failure,
    message: failure && getFailureMessage(failure),
    ...(detail.success && {detail: detail.result ?? {}}),
    ...(storedJob && {history: storedJob}),
    ...(endorsements?.success && {endorsements: endorsements.result ?? {}}),
  };
}

/**
 * Fetches the data about a past job. Omits data that can't be loaded, but rejects if both `detail` and `history` are
 * missing.
 */
export async function fetchPastJob(quo_num: string, withEndorsements = true): Promise<JobResponses> {
  let failure: unknown;
  const responses = await fetchJob(
    quo_num,
    async (path) => {
      const response = await GET(path).catch((reason) => ({...reason, success: false}));
      if (!response.success) failure = response;
      return response;
    },
    withEndorsements,
  );
  if (!responses.detail && !responses.history) throw failure;
  return responses;
}

/** Fetches a job without its problems and endorsements, which aren't shown with a policy. */
export const fetchPolicy = (quo_num: string) => fetchPastJob(quo_num, false);

export function jobRecord(item: FollowItem, {detail, history, endorsements}: Partial<JobResponses>): FollowJobRecord {
  const {info, timeline, ...latest} = detail ?? {};
  const initialTimeline = sessionStore.isMember ? timeline_only_member : timeline_ins_only_credit;
  return {
    ...item,
    ...latest,
    ...history,
    info,
    follow: {
      ...item,
      name: latest.name ?? item.name,
      tel: latest.tel ?? item.tel,
      number_car: latest.idcar ?? item.number_car,
    },
    timeline: detail && (info ? setFormatTimeline(info, timeline) : initialTimeline),
    endorse: [...(endorsements?.item_problem ?? []), ...(endorsements?.item_endorse ?? [])],
  };
}

/** Returns the job data for `PreviewFollow`, the screen with the documents of a timeline stage. */
export function withoutTrackingFields(job: FollowJobRecord): JobHistoryRecord {
  const {status, coupon, follow, type_insure, open, timeline, endorse, ...stored} = job;
  return stored;
}
