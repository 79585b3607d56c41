/*
 * Answers requests about jobs that are past the quotation stage: lists, details, history,
 * endorsements and the delivery address. The lists and the reminder work from the user alone,
 * while the other handlers get their job from `requestedJob`. Endorsements live in an array on the
 * job, which the routes for saving, reading and chasing them share. Chasing needs an entry in that
 * array and otherwise ends in a not-found error. The reminder date is kept per user in
 * `world.reminders`, not on a job.
 */
import {lineOfBusinessName} from '@/core/lib/jobs/flows';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {
  EDIT_ADDRESS_SEND,
  FOLLOW_ENDORSE,
  GET_DETAIL_FOLLOW,
  GET_DETAIL_HISTORY,
  GET_ENDORSE,
  GET_ENDORSE_LOG,
  GET_FOLLOW_ALL,
  GET_HISTORY_ALL,
  GET_TODAY_ENDORSE,
  GET_TRACK_INS,
  INSERT_UPDATE_TRACK_INS,
  SAVE_ENDORSE,
} from '@/core/net/endpoints';
import type {EndorseEntry} from '@/core/records/followup';
import type {FollowDetail, FollowItem, JobEndorsements, JobHistoryRecord, JobsRequest} from '@/core/records/job';
import type {Covers, PolicyFacts} from '@/core/records/policy';
import {day, stamp} from '../../clock';
import {notFound, Refusal} from '../../http/refusal';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {type Endorsement, endorsement} from '../../seed/endorsements';
import {assignFields} from '../../world/assignFields';
import {filedChannel} from '../../world/installments';
import type {Job} from '../../world/job';
import {documentUrlsAndTrackingNumbers, paper, view, wholeAddress} from '../../world/jobView';
import {amountOf} from '../../world/money';
import {commissionCycles} from '../../world/recentCommissionsWithTotals';
import {QUOTATION, requestedJob} from '../requestedJob';

const PAGE = 8;

/**
 * Returns one page of submitted jobs, filtered by line of business and by a search text in quotation number, licence
 * plate or name.
 */
function listJobs({body, world, user}: SignedCall<JobsRequest>): FollowItem[] {
  // A missing keyword becomes an empty string, which every text includes, so the search then keeps
  // all jobs. Both sides are upper-cased to make the match ignore case.
  const keyword = String(body.keyword ?? '').toUpperCase();
  // A missing or non-numeric offset counts as 0. The offset applies after both filters, so 8 skips
  // the first eight matches and returns the ninth to the sixteenth.
  const offset = Number(body.offset) || 0;
  return world
    .jobsOf(user)
    .filter(
      ({submitted, type_insure}) => submitted && (!body.filter || lineOfBusinessName(type_insure) === body.filter),
    )
    .filter(({quo_num, number_car = '', name}) =>
      [quo_num, number_car, name].some((text) => String(text).toUpperCase().includes(keyword)),
    )
    .slice(offset, offset + PAGE)
    .map((job) => ({...view(job), address: wholeAddress(job)}));
}

/**
 * Stores the new array on the job before returning it. Callers push to the result and change its
 * entries, and those changes would be lost if a job without endorsements only got a temporary
 * array.
 */
const endorsements = (job: Job): Endorsement[] => {
  job.endorsements ??= [];
  return job.endorsements;
};

/**
 * Builds the entry anew for each request from `job.problem` and doesn't store it. A problem
 * therefore never counts as an endorsement when `SAVE_ENDORSE` checks whether one exists.
 */
const problems = (job: Job) =>
  job.problem
    ? [
        endorsement(`${day(-1)} 09:30:00`, '', {
          type: 'งานติดปัญหา',
          reply_reject: job.problem,
          date_return: `${day(-1)} 09:30:00`,
        }),
      ]
    : [];

/** Adds the job's details and the URLs of the insurer's documents to endorsements. */
function withJobDetails(job: Job, entries: Endorsement[]): EndorseEntry[] {
  const {quo_num, number_car, name, tel} = job;
  const jobDetails = {quo_num, number_car, name, tel};
  // `papers` is taken out of each entry and returned as `files`, which is empty if the entry has
  // no papers. The job's details are spread last, so they replace fields of the same name in the
  // entry.
  return entries.map(
    ({papers = [], ...entry}): EndorseEntry => ({
      ...entry,
      ...jobDetails,
      files: papers.map((kind) => paper(kind, job)),
    }),
  );
}

/**
 * Returns the covers of a motor job, in the fields that the app expects in a policy. Returns no covers for other lines
 * of business.
 */
const carCovers = ({flow, assured_insurance_capital1: sum, deductible: deduct, ...job}: Job): Covers =>
  flow === 'AUTO'
    ? {
        assured_insurance_capital1_fire: sum,
        assured_insurance_capital1_flood: sum,
        deduct,
        ...Object.fromEntries(
          ([1, 2, 3, 4, 5, 6, 7] as const).map((number) => [`protect${number}`, amountOf(job[`respon${number}`])]),
        ),
      }
    : {};

/** Formats the dates of a COVID policy, as the app displays them unchanged. Returns no dates for other policies. */
const covidDates = ({
  flow,
  datestart,
  date_warranty,
  date_exp,
}: Job): Pick<PolicyFacts, 'datestart' | 'date_warranty' | 'date_exp'> =>
  flow === 'COVID'
    ? {
        datestart: convertStrToFormat(datestart, 'date'),
        date_warranty: convertStrToFormat(date_warranty, 'date'),
        date_exp: convertStrToFormat(date_exp, 'date'),
      }
    : {};

/** Returns the phone number and address of the policy's recipient. */
const recipient = (job: Job): Partial<JobHistoryRecord> => {
  // Chooses between two sets of fields on the job: with the suffix, `tel_new` and `address_new`
  // are read, without it `tel` and `address`. The result has the same keys in both cases, so the
  // app needn't know which address applies. `EDIT_ADDRESS_SEND` sets the `sendtype` that is tested
  // here.
  const suffix = job.sendtype === 'ที่อยู่ใหม่' ? '_new' : '';
  return {
    telnew: job[`tel${suffix}`] ?? '',
    address_new: job[`address${suffix}`] ?? '',
    district_new: job[`district${suffix}`] ?? '',
    amphoe_new: job[`amphoe${suffix}`] ?? '',
    province_new: job[`province${suffix}`] ?? '',
    zipcode_new: job[`zipcode${suffix}`] ?? '',
  };
};

export const tracking: Route[] = [
  post(GET_FOLLOW_ALL, listJobs),
  post(GET_HISTORY_ALL, listJobs),
  get(
    GET_DETAIL_FOLLOW,
    (call): FollowDetail => {
      const job = requestedJob(call);
      return {...view(job), idcar: job.idcar ?? '', info: documentUrlsAndTrackingNumbers(job), timeline: job.timeline};
    },
    QUOTATION,
  ),
  get(
    GET_DETAIL_HISTORY,
    (call): JobHistoryRecord[] => {
      const job = requestedJob(call);
      // The empty object lets the destructuring succeed if no campaign has the job's code.
      // `name_campaign` is then undefined.
      const {name_campaign} = call.world.campaigns.find(({code_show}) => code_show === job.code_show) ?? {};
      // The order of the spreads matters, as later fields replace those from `view`. Covers are
      // added only for motor jobs and formatted dates only for COVID jobs, because the helpers
      // return an empty object otherwise. The recipient's fields come from whichever address is in
      // use.
      return [
        {
          ...view(job),
          chanel_main: filedChannel(job),
          address: wholeAddress(job),
          name_campaign,
          ...carCovers(job),
          ...covidDates(job),
          ...recipient(job),
          life_install: commissionCycles(job),
        },
      ];
    },
    QUOTATION,
  ),
  get(
    GET_ENDORSE,
    (call): JobEndorsements => {
      const job = requestedJob(call);
      return {item_problem: withJobDetails(job, problems(job)), item_endorse: withJobDetails(job, endorsements(job))};
    },
    QUOTATION,
  ),
  get(
    GET_ENDORSE_LOG,
    (call) => {
      const job = requestedJob(call);
      return withJobDetails(job, endorsements(job));
    },
    QUOTATION,
  ),
  post(
    SAVE_ENDORSE,
    (call) => {
      const job = requestedJob(call);
      // Refuses as soon as the job has an endorsement, so this route adds at most one to a job.
      // The check has to come before the push.
      if (endorsements(job).length) throw new Refusal('มีรายการแจ้งสลักหลังของกรมธรรม์นี้แล้ว');
      endorsements(job).push(endorsement(stamp(), String(call.body.reply_reject_back ?? '')));
      return {};
    },
    QUOTATION,
  ),
  get(
    GET_TODAY_ENDORSE,
    (call) => ({todayClick: endorsements(requestedJob(call)).some(({chased}) => chased === day())}),
    QUOTATION,
  ),
  get(
    FOLLOW_ENDORSE,
    (call) => {
      // Takes the first entry of the list, and no other entry is chased. Although this is a GET
      // route, it changes that entry.
      const [latest] = endorsements(requestedJob(call));
      if (!latest) throw notFound('รายการแจ้งสลักหลัง');
      // `chased` holds the day of the last chase, so a second request on the same day is refused
      // and one on the next day succeeds. `GET_TODAY_ENDORSE` compares the same field to tell
      // whether today's chase is used up.
      if (latest.chased === day()) throw new Refusal('วันนี้ตามสลักหลังแล้ว กรุณาลองใหม่พรุ่งนี้');
      latest.chased = day();
      return {};
    },
    QUOTATION,
  ),
  post(
    EDIT_ADDRESS_SEND,
    (call) => {
      // Takes out `quo_num`, so that it isn't among the fields assigned to the job. Name and phone
      // number are stored under `name_new` and `tel_new`, which keeps the recipient's details
      // apart from the customer's. The remaining fields keep the names under which they were sent.
      // Setting `sendtype` makes `recipient` read the new address from then on.
      const {name, lastname, tel, quo_num: _, ...address} = call.body;
      assignFields(requestedJob(call), {
        ...address,
        name_new: [name, lastname].filter(Boolean).join(' '),
        tel_new: tel,
        sendtype: 'ที่อยู่ใหม่',
      });
      return {};
    },
    QUOTATION,
  ),
  get(GET_TRACK_INS, ({world, user}) => ({date_click: world.reminders.get(user.profile.cuscode) ?? ''})),
  post(INSERT_UPDATE_TRACK_INS, ({world, user}) => {
    // Keeps one date per user, and a later click overwrites it. Until the first click,
    // `GET_TRACK_INS` returns an empty string.
    world.reminders.set(user.profile.cuscode, day());
    return {};
  }),
];
