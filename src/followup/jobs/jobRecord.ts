import {timeline_ins_only_credit, timeline_only_member} from '@/constants/jobs/timelines';
import {setFormatTimeline} from '@/core/lib/jobs/timeline';
import {GET_DETAIL_FOLLOW, GET_DETAIL_HISTORY, GET_ENDORSE, type Path} from '@/core/net/endpoints';
import {GET, getFailureMessage} from '@/core/net/request';
import type {EndorseEntry} from '@/core/records/followup';
import type {FollowDetail, FollowItem, JobEndorsements, JobHistoryRecord} from '@/core/records/job';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import type {TimelineItem} from '@/core/types/tables';

/** What the servers tell of one handed-in job. An answer without success leaves its part out. */
export interface JobAnswers {
  /** Nothing was left out. */
  isWhole: boolean;
  /** Why something was. */
  message?: string;
  detail?: FollowDetail;
  history?: JobHistoryRecord;
  endorsements?: JobEndorsements;
}

/** All that is known of a job, as its cards read it: the fields of its row and of the answers, and these. */
export interface FollowJobRecord extends JobHistoryRecord {
  /** The job's row in the list, with the newest name, phone and plate. */
  follow: FollowItem;
  /** Nothing as long as it isn't known how far the job has come. */
  timeline?: readonly TimelineItem[];
  /** The problems first, then the changes that were asked for. */
  endorse: readonly EndorseEntry[];
  /** What its timeline is built from. */
  info?: FollowDetail['info'];
  /** Its detail opens at the corrections. */
  open?: FollowItem['open'];
}

/** A policy as the cards of its holder read it. */
export type KnownPolicy = Partial<JobHistoryRecord> & Pick<FollowDetail, 'info'>;

type FetchPath = <T>(path: Path<T>) => Promise<ResponseEnvelope<T>>;

/** A request that fails makes the whole question fail, so that a record never mixes two moments. */
export async function fetchJob(quo_num: string, ask: FetchPath = GET, withEndorsements = true): Promise<JobAnswers> {
  const [detail, history, endorsements] = await Promise.all([
    ask(GET_DETAIL_FOLLOW(quo_num)),
    ask(GET_DETAIL_HISTORY(quo_num)),
    withEndorsements ? ask(GET_ENDORSE(quo_num)) : undefined,
  ]);
  const stored = history.success && history.result?.[0];
  const refused = [detail, history, endorsements].find((answer) => answer?.success === false);
  return {
    isWhole: !refused,
    message: refused && getFailureMessage(refused),
    ...(detail.success && {detail: detail.result ?? {}}),
    ...(stored && {history: stored}),
    ...(endorsements?.success && {endorsements: endorsements.result ?? {}}),
  };
}

/** A past job hardly changes any more: whatever arrives of it counts. The question fails without the job itself. */
export async function fetchPastJob(quo_num: string, withEndorsements = true): Promise<JobAnswers> {
  let failure: unknown;
  const answers = await fetchJob(
    quo_num,
    async (path) => {
      const answer = await GET(path).catch((reason) => ({...reason, success: false}));
      if (!answer.success) failure = answer;
      return answer;
    },
    withEndorsements,
  );
  if (!answers.detail && !answers.history) throw failure;
  return answers;
}

/** A policy is shown without what had to be put right. */
export const fetchPolicy = (quo_num: string) => fetchPastJob(quo_num, false);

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
export function withoutTrackingFields(job: FollowJobRecord): OpenRecord {
  const {status, coupon, follow, type_insure, open, timeline, endorse, ...stored} = job;
  return stored;
}
