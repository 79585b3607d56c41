import {timeline_ins_only_credit, timeline_only_member} from '@/constants/jobs/timelines';
import {setFormatTimeline} from '@/core/lib/jobs/timeline';
import {GET_DETAIL_FOLLOW, GET_DETAIL_HISTORY, GET_ENDORSE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {EndorseEntry} from '@/core/records/followup';
import type {FollowDetail, FollowItem, JobEndorsements, JobHistoryRecord} from '@/core/records/job';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import type {TimelineItem} from '@/core/types/tables';

/** What the servers tell of one handed-in job. An answer without success leaves its part out. */
export interface JobAnswers {
  /** Nothing was left out. */
  isWhole: boolean;
  detail?: FollowDetail;
  history?: JobHistoryRecord;
  endorsements?: JobEndorsements;
}

/** All that is known of a job, as its cards read it: the fields of its row and of the answers, and these. */
export interface FollowJobRecord extends OpenRecord {
  /** The job's row in the list, with the newest name, phone and plate. */
  follow: FollowItem;
  /** Nothing as long as it isn't known how far the job has come. */
  timeline?: readonly TimelineItem[];
  /** The problems first, then the changes that were asked for. */
  endorse: readonly EndorseEntry[];
  type_insure?: string;
  status?: string;
  coupon?: string;
}

type Answer<T> = ResponseEnvelope<T | null | undefined>;

const answersOf = (
  detail: Answer<FollowDetail>,
  history: Answer<readonly JobHistoryRecord[]>,
  endorsements?: Answer<JobEndorsements>,
): JobAnswers => ({
  isWhole: detail.success && history.success && endorsements?.success !== false,
  ...(detail.success && {detail: detail.result ?? {}}),
  ...(history.success && {history: history.result?.[0]}),
  ...(endorsements?.success && {endorsements: endorsements.result ?? {}}),
});

/** A request that fails makes the whole question fail, so that a record never mixes two moments. */
export const askJob = async (quo_num: string): Promise<JobAnswers> =>
  answersOf(
    ...(await Promise.all([
      GET(GET_DETAIL_FOLLOW(quo_num)),
      GET(GET_DETAIL_HISTORY(quo_num)),
      GET(GET_ENDORSE(quo_num)),
    ])),
  );

const failed = (failure: ResponseEnvelope<undefined>) => failure;

/** Asks for a policy, which no longer changes: a request that fails leaves out its own part only. */
export const askPolicy = async (quo_num: string): Promise<JobAnswers> =>
  answersOf(
    ...(await Promise.all([
      GET(GET_DETAIL_FOLLOW(quo_num)).catch(failed),
      GET(GET_DETAIL_HISTORY(quo_num)).catch(failed),
    ])),
  );

export function jobRecord(item: FollowItem, {detail, history, endorsements}: Partial<JobAnswers>): FollowJobRecord {
  const {info, timeline, ...told} = detail ?? {};
  const unreached = sessionStore.isMember ? timeline_only_member : timeline_ins_only_credit;
  return {
    ...item,
    ...told,
    ...history,
    info,
    follow: {
      ...item,
      name: told.name ?? item.name,
      tel: told.tel ?? item.tel,
      number_car: told.idcar ?? item.number_car,
    },
    timeline: detail && (info ? setFormatTimeline(info, timeline) : unreached),
    endorse: [...(endorsements?.item_problem ?? []), ...(endorsements?.item_endorse ?? [])],
  };
}

/** The job itself, as the files of its stages are shown with it. */
export function storedJob(job: FollowJobRecord): OpenRecord {
  const {status, coupon, follow, type_insure, open, timeline, endorse, ...stored} = job;
  return stored;
}
