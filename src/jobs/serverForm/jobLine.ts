import type {ServerFormRules} from '@/core/forms/serverRules';
import type {PaidQuotation} from '@/core/navigation/routes';
import type {JobRecord, PostalRecord} from '@/core/records/job';
import type {UserKind} from '@/core/session/who';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

/** The properties of the user that affect job forms. */
export type JobUser = Pick<UserKind, 'isTele'>;

/** The data for a job's form. */
export interface LoadedForm {
  /** The form, its event handlers, the option lists and the known data of the customer. */
  values: ValueMap;
  /** The postcode table. */
  places: readonly PostalRecord[];
}

/** The functions and settings for the job form of one line of business. The form itself comes from the server. */
export interface JobLine<Results extends object = OpenRecord> {
  /** Returns the answers that are known before anything has been loaded. */
  initialAnswers(job: PaidQuotation): ValueMap;
  /** Starts all requests that the form needs, at the same time. */
  fetchAll(job: PaidQuotation): {readonly [Name in keyof Results]: Promise<ResponseEnvelope<Results[Name]>>};
  /** Returns the data for the form, built from the results of `fetchAll`. */
  buildForm(
    job: PaidQuotation,
    results: {readonly [Name in keyof Results]: Partial<Results[Name]>},
    user: JobUser,
  ): LoadedForm;
  /** Returns the rules for storing new answers. */
  rules(job: PaidQuotation): ServerFormRules;
  /** Whether the customer card shows the insurance type from the quotation instead of the line of business. */
  shouldShowType?: boolean;
  /**
   * Whether the user has to confirm, in a checkbox below the form, that the customer is healthy and the answers are
   * true.
   */
  needsConfirmation?: boolean;
  /** Returns additional answers to send. The policyholder's address and the answers to visible fields override them. */
  extraAnswers?(values: Partial<JobRecord>): ValueMap;
  /** Returns the answers to merge into the job record. Default: `answersToSend`. */
  recordPatch?(values: ValueMap, answersToSend: Partial<JobRecord>): ValueMap;
}
