/*
 * Serves the policies due for renewal, and the follow-up of jobs still in progress.
 * `expiringPolicies` selects the jobs, `renewalRow` adds the offer and status, and `renewalsOf`
 * splits the rows by that status for the report and for the renewal ranking. The other routes work
 * on jobs directly. `DELETE_EXP` and `SEND_SMS_EXP` set fields on a job that later renewal lists
 * read.
 */
import {
  DELETE_EXP,
  FOLLOW_INSURANCE,
  GET_DETAIL_FOLLOW_INSURANCE,
  GET_REPORT_ENDORSE,
  GET_REPORT_EXP,
  GET_REPORT_FOLLOW_INSURANCE,
  SEND_SMS_EXP,
} from '@/core/net/endpoints';
import type {ChaseEntry, EndorseReportRow, PolicyChaseRow} from '@/core/records/followup';
import type {RenewalItem} from '@/core/records/renewal';
import {day, daysSince, stamp} from '../../clock';
import {Refusal} from '../../http/refusal';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {createPolicyReminder} from '../../seed/policyReminders';
import {isRenewable} from '../../world/cover';
import type {Job} from '../../world/job';
import {view} from '../../world/jobView';
import {sum} from '../../world/money';
import {isRenewed} from '../../world/renewal';
import {renewalOffer} from '../../world/renewalOffer';
import {directAndIndirectRecruits} from '../../world/team';
import {QUOTATION} from '../requestedJob';

/**
 * Returns the codes of the sellers whose policies count. Without the team filter that is the user
 * alone. With it, the user's own code is not added to those of the recruits.
 */
const sellersOf = (filter: unknown, {world, user: {profile}}: SignedCall) =>
  filter === 'ลูกทีมติดตัว'
    ? directAndIndirectRecruits(world.members, profile.cuscode).map(({cuscode}) => cuscode)
    : [profile.cuscode];

/**
 * Both filters are optional. Without `filter` the user's own sales are used, and without
 * `date_filter` the month of expiry does not matter.
 */
interface RenewalFilters {
  /** "ลูกทีมติดตัว" for the policies of the user's team. */
  filter?: string;
  /** The month in which the policies expire, such as "2024-05". */
  date_filter?: string;
}

/**
 * Returns the policies that are up for renewal, from the sales of the user or of the user's team. `date_filter` selects
 * the month in which they expire.
 */
function expiringPolicies(call: SignedCall, {filter, date_filter}: RenewalFilters): Job[] {
  const {world} = call;
  // Collected once, before the jobs are filtered. Expiry dates are then handled as text: the
  // prefix "2024-05" selects May 2024, and sorting puts the earliest date first.
  const sellers = sellersOf(filter, call);
  return world.jobs
    .filter(({cuscode}) => sellers.includes(cuscode))
    .filter(({submitted, status, not_renewing}) => submitted && status === 'success' && !not_renewing)
    .filter(isRenewable)
    .filter(({date_exp}) => !date_filter || String(date_exp).startsWith(date_filter))
    .sort((a, b) => String(a.date_exp).localeCompare(String(b.date_exp)));
}

/** Returns a policy with its renewal offer and renewal status. */
function renewalRow(job: Job, call: SignedCall): RenewalItem {
  // Positive before the expiry date and negative after it. A policy that expires in 5 days gives 5
  // and is shown as having 5 days left; one that expired 3 days ago gives -3 and is shown as
  // lapsed for 3 days. The day of expiry counts as 0 days left.
  const daysLeft = -daysSince(job.date_exp ?? '');
  // Separated from the other fields so that it can be spread last. Its values then replace those
  // calculated here, and a `status` among them decides which list of `renewalsOf` the row joins.
  const {renewal, ...policy} = view(job);
  return {
    ...policy,
    ...renewalOffer(job),
    date_diff: daysLeft >= 0 ? `เหลือ ${daysLeft} วัน` : `ขาดต่อ ${-daysLeft} วัน`,
    status: isRenewed(call.world, job.quo_num) ? 'success' : 'wait',
    sms_status: 1,
    sms_today: job.reminded === day() ? 0 : 1,
    filter: '',
    ...renewal,
  };
}

/**
 * Returns the job's own array, creating it on first use. `FOLLOW_INSURANCE` depends on this, as it
 * adds entries to the returned array without assigning it back.
 */
const chasesOf = (job: Job): ChaseEntry[] => {
  job.chases ??= [];
  return job.chases;
};

/**
 * Returns three lists: all policies that are up for renewal, those already renewed (`success`), and those not yet
 * renewed (`wait`).
 */
export function renewalsOf(call: SignedCall, filters: RenewalFilters) {
  const all = expiringPolicies(call, filters).map((job) => renewalRow(job, call));
  return {
    all,
    success: all.filter(({status}) => status === 'success'),
    wait: all.filter(({status}) => status === 'wait'),
  };
}

export const renewals: Route[] = [
  post(GET_REPORT_EXP, (call) => {
    const {all, success, wait} = renewalsOf(call, call.body);
    const {type} = call.body;
    // A known `type` returns that list and an unknown one returns an empty list. Without a `type`,
    // the counts and amounts of all three lists are returned. The cast only satisfies the type
    // checker.
    if (type) return {all, success, wait}[type as 'all'] ?? [];
    return {
      total_all: all.length,
      total_success: success.length,
      total_wait: wait.length,
      amount_all: sum(all, 'amount_inc_prb'),
      amount_success: sum(success, 'amount_inc_prb'),
      amount_wait: sum(wait, 'amount_inc_prb'),
    };
  }),
  get(
    DELETE_EXP,
    ({query, world, user}) => {
      // Marks the job without removing it. `expiringPolicies` skips marked jobs, so the policy
      // disappears from the renewal lists and totals.
      world.jobOf(query.quo_num, user).not_renewing = true;
      return {};
    },
    QUOTATION,
  ),
  post(
    SEND_SMS_EXP,
    ({body, world, user}) => {
      const job = world.jobOf(body.quo_num, user);
      // Allows one reminder per job and day. `renewalRow` compares the same field with today to
      // set `sms_today`.
      if (job.reminded === day()) throw new Refusal('วันนี้ส่งข้อความแจ้งเตือนแล้ว');
      // Set before sending, so an exception from `sendText` would still leave the day marked.
      job.reminded = day();
      world.sendText(body.tel || job.tel, `กรมธรรม์ ${job.number_car ?? job.quo_num} ใกล้หมดอายุ ${job.date_exp}`);
      return {};
    },
    QUOTATION,
  ),
  get(GET_REPORT_FOLLOW_INSURANCE, ({world, user}) =>
    world
      .jobsOf(user)
      .filter(({submitted, status, timeline}) => submitted && status !== 'un-active' && timeline.length < 4)
      .map((job): PolicyChaseRow => ({...view(job), count_ins_com: chasesOf(job).length})),
  ),
  get(GET_DETAIL_FOLLOW_INSURANCE, ({query, world, user}) => chasesOf(world.jobOf(query.quo_num, user)), QUOTATION),
  post(
    FOLLOW_INSURANCE,
    ({body, world, user}) => {
      const chases = chasesOf(world.jobOf(body.quo_num, user));
      // New entries are added at the front, so the first one is the latest.
      const [latest] = chases;
      // While the latest entry is not `active`, another has to wait until it is two days old. An
      // entry from yesterday gives 1 and is refused, and one from two days ago gives 2 and passes.
      // A job without entries passes at once.
      if (latest && latest.status !== 'active' && daysSince(latest.date_click.slice(0, 10)) < 2)
        throw new Refusal('กรุณารอการตอบกลับจากเจ้าหน้าที่');
      // The number is taken before the entry is added, so a job with two entries gets number 3.
      chases.unshift(createPolicyReminder(chases.length + 1, stamp()));
      return {};
    },
    QUOTATION,
  ),
  get(GET_REPORT_ENDORSE, ({world, user}) =>
    world
      .jobsOf(user)
      .filter(({endorsements}) => endorsements?.length)
      .map((job): EndorseReportRow => ({...view(job), status: job.endorsements?.[0].status})),
  ),
];
