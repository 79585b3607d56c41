import type {HolderAnswers, JobRecord, ProfileAddress} from '@/core/records/job';
import type {LicencePlate} from '@/core/records/policy';
import type {FieldOption} from '@/core/types/form';

type Options = readonly FieldOption[];

/** The answers of the first step of a motor or group job, and the data that its rules need. */
export interface Step1Answers extends Partial<JobRecord> {
  profile?: ProfileAddress | null;
  /** The name and the address from before and after an ID card was scanned. */
  card?: Record<'before' | 'after', Step1Answers>;

  data_day?: Options;
  data_month?: Options;
  data_year?: Options;
  data_provinces?: Options;
  /** Titles and sexes of the named drivers. */
  data_person_title?: Options;
  data_sex?: Options;
}

/** The answers of the form for correcting a submitted job. */
export interface EditedJob extends Step1Answers, LicencePlate {
  /** Whether `address` ended with the sub-district, district, province and postcode (see `splitAddressLine`). */
  endsInPlaces?: boolean;
  /** The names and the ID number from before the policyholder changed from a person to a company, or back. */
  otherHolder?: Pick<HolderAnswers, 'name' | 'lastname' | 'id_card'>;
}
