import type {ServerFormRules} from '@/core/forms/serverRules';
import type {PaidQuotation} from '@/core/navigation/routes';
import type {PostalRecord} from '@/core/records/job';
import type {UserKind} from '@/core/session/who';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

/** Who fills in the form, as far as some insurers care. */
export type JobUser = Pick<UserKind, 'isTele'>;

/** What the first step of a job has loaded. */
export interface LoadedForm {
  /** Laid over the answers: the form, its handlers, the lists to choose from, and what is known of the customer. */
  values: ValueMap;
  /** The postal table. */
  places: readonly PostalRecord[];
}

/**
 * What makes the job form of one line of insurance differ from the others. All of these forms come from the server.
 * Apart from the requests each function is pure.
 */
export interface JobLine<Asked extends object = OpenRecord> {
  /** The answers before anything has been loaded. */
  initialAnswers(job: PaidQuotation): ValueMap;
  /** Asks for all that the form needs, at the same time. */
  fetchAll(job: PaidQuotation): {readonly [Name in keyof Asked]: Promise<ResponseEnvelope<Asked[Name]>>};
  /** What comes of the answers. */
  load(job: PaidQuotation, results: {readonly [Name in keyof Asked]: Partial<Asked[Name]>}, user: JobUser): LoadedForm;
  /** What a typed or picked answer changes. They may keep sums and the like among the answers. */
  rules(job: PaidQuotation): ServerFormRules;
  /** The customer's card names the type of insurance as the quotation does, in place of the line. */
  shouldShowType?: boolean;
  /** The customer confirms in a box below the form that they are healthy and have told the truth. */
  needsConfirmation?: boolean;
  /** What is sent besides the holder's address and the answers to the fields that are shown, which stand over it. */
  extraAnswers?(values: ValueMap): ValueMap;
  /** What the record of the job takes over, where that isn't just what is `sent`. */
  record?(values: ValueMap, sent: ValueMap): ValueMap;
}
