import type {PayChannel} from '@/core/lib/payment/channels';
import type {PickedFile} from '@/core/types/files';
import type {FieldOption, FormDefinition, ValueMap} from '@/core/types/form';
import type {ServerFlag} from '@/core/types/records';
import type {TimelineItem} from '@/core/types/tables';
import type {LifeCommissionCycle} from './commission';
import type {CovidHolder, CovidPolicy, CovidSaleFigures} from './covid';
import type {EndorseEntry} from './followup';
import type {MoneyValue, NewAddress, PaymentRecord} from './payment';
import type {Contact, Customer, JobFigures, LicencePlate, PolicyFacts, PolicyHolder, Premiums} from './policy';
import type {SavedSale} from './quotation';

/** A sub-district in the postcode table. Several provinces can have a sub-district of the same name. */
export interface PostalRecord {
  zipcode: string;
  province: string;
  province_code: string;
  /** District. */
  amphoe: string;
  amphoe_code: string;
  /** Sub-district. */
  district: string;
  district_code: string;
}

/**
 * A named driver of a motor policy. The year of `birthDate` stands for an age band (see `allowedBirthYears`).
 */
export interface NamedDriver {
  idx: number | string;
  birthDate?: string;
}

/** The answers about the policyholder in a job form. */
export interface HolderAnswers extends Customer {
  /** Whether the policyholder is a person or a company, in Thai. */
  type_holder?: string;
  /** Earlier answers, keyed by `type_holder`. They are restored if the user switches back to that type. */
  holders?: Readonly<Record<string, HolderAnswers>>;
  /** The titles that the user can select. `data_title_default` also contains those of the other `type_holder`. */
  data_title?: readonly FieldOption[];
  data_title_default?: readonly FieldOption[];
}

/**
 * The answers from the first step of a job form that aren't in the payment record. Not declared are the answers about
 * named drivers, such as `driver1_name`, and most answers in forms from the server.
 */
export interface JobAnswers extends HolderAnswers {
  /** Photos of the ID card and of the car's registration book, if they have been scanned. */
  img_idcard?: PickedFile;
  img_copy_car?: PickedFile;

  // Forms from the server only: the parts of `address`, and whether the customer confirms to be healthy.
  house_no?: string;
  moo_no?: string;
  mooban?: string;
  soi?: string;
  road?: string;
  confirm_nonmotor?: boolean;
}

/**
 * The payment record and the answers from the first step of the job form, merged for the second step. Answers replace
 * payment values with the same key.
 */
export type JobRecord = PaymentRecord & JobAnswers & Pick<JobDetail, 'file_car_research'>;

/** Requirements and rewards for submitting a job. */
export interface JobRequirements {
  /** Insurers that accept photos of the car with a motor job. */
  company: readonly string[];
  /** Insurers that accept a non-motor job without the customer's drawn signature. */
  signature: readonly string[];
  /** Whether customers receive a coupon for a motor job if the premium exceeds `minAmountCoupon`. */
  couponPromotion: ServerFlag;
  minAmountCoupon: MoneyValue;
  /** The user's unused points for the reward games. */
  total_point: number;
}

/** A submitted job in a list, such as the tracking list or a member's policies. */
export interface FollowItem extends SavedSale, PolicyFacts, PolicyHolder, Premiums {
  /** Progress of the job, as text for the user. */
  event?: string;
  /** Whether the tracking screen opens with the problems and endorsements expanded instead of the timeline. */
  open?: boolean | number;
}

/** Request body for one page of submitted jobs. */
export interface JobsRequest {
  /** Thai name of a line of business, to fetch only its jobs. */
  filter?: string;
  keyword: string;
  offset: number;
}

/**
 * Data for the timeline and the policy cards of a job, such as the URLs of the job's documents and the tracking numbers
 * of its parcels.
 */
export interface JobDocuments {
  quo_num?: string;
  prb?: string;
  chanel_main?: PayChannel | '';
  reply_name?: string | null;
  bill_receipt?: string | null;
  bill_covernote?: string | null;
  bill_doc_installment_small?: string | null;
  bill_copyinsurance?: string | null;
  bill_prb?: string | null;
  ems_insurance?: string | null;
  ems_gift?: string | null;
}

/** Progress of a tracked job. The server also sends other fields of the job, which aren't declared here. */
export interface FollowDetail extends Contact, LicencePlate {
  info?: JobDocuments | null;
  /** Stages that the job has reached. */
  timeline?: readonly TimelineItem[] | null;
}

/** A submitted job, with its policy and the seller's earnings. */
export interface JobHistoryRecord extends SavedSale, PolicyFacts, PolicyHolder, JobFigures, NewAddress {
  /** Payment method. */
  chanel_main?: PayChannel;
  /** Phone number of the policy's recipient. */
  telnew?: string;
  /** Commission payments for a life policy. */
  life_install?: readonly LifeCommissionCycle[] | null;
  /** Contact details of the insurer (`tel_company`, `email_company`) and of the sales staff (`tel_sale`, `line_ac`). */
  tel_company?: string;
  email_company?: string;
  tel_sale?: string;
  line_ac?: string;
  /** URL of the car make's logo. */
  logo_brand?: string;
  /** Code of the coupon that the customer has received for the job. */
  coupon?: string;
}

/** A request to deliver a policy to another recipient or address. */
export interface RecipientChange extends NewAddress {
  quo_num: string;
  name: string;
  lastname: string;
  tel: string;
}

/** Problems found with a job (`item_problem`), and changes requested to its policy (`item_endorse`). */
export interface JobEndorsements {
  item_problem?: readonly EndorseEntry[] | null;
  item_endorse?: readonly EndorseEntry[] | null;
}

/** A sold policy in the COVID tracking list. */
export interface FollowCovidItem
  extends Pick<CovidHolder, 'nameplan'>,
    Pick<CovidPolicy, 'company' | 'name_product'>,
    Pick<CovidSaleFigures, 'beanet_price' | 'status_com'> {
  quo_num: string;
  /** Commission after tax. */
  com_tax?: MoneyValue;
}

/** The postcode table and the list of banks. */
export interface Places {
  provinces: readonly PostalRecord[];
  bank: readonly FieldOption[];
}

type List = readonly FieldOption[] | null;

/** Days, months and years for dates, such as the date of birth. */
export interface DateLists {
  data_day?: List;
  data_month?: List;
  data_year?: List;
}

/** Option lists for the customer and job forms. */
export interface JobLists extends DateLists {
  /** Titles for persons and companies. The `type` of an option tells whether it is for persons or for companies. */
  data_title?: List;
  data_career?: List;
  data_carreer?: List;
  data_nationality?: List;
  data_companies?: List;
  data_bank?: List;
  data_province?: List;
  /** How a beneficiary can be related to the insured person, for health insurance. */
  data_role?: List;
  /**
   * Places of departure and destination, for travel and transport insurance. The `type` of an option tells whether it
   * is for journeys in Thailand or abroad.
   */
  data_location?: List;
  address?: readonly PostalRecord[] | null;
}

/** Option lists for the job forms of home insurance and all-risk insurance (`RISK`). */
export interface HomeLists extends JobLists {
  /** Option lists for the questions about the insured building, keyed by list name. */
  extra_data?: Readonly<Record<string, readonly FieldOption[]>> | null;
}

/**
 * Option lists for the job form of transport insurance. In `data_group` and `data_type_car_trans`, the `company` of an
 * option names the insurers that offer the option.
 */
export interface TransportLists extends JobLists {
  data_group?: List;
  data_distance?: List;
  data_truck_total?: List;
  data_type_car_trans?: List;
}

/** The user's own address. In some jobs, the keys of the province and the sub-district end in `_profile`. */
export interface ProfileAddress {
  address?: string;
  province?: string;
  province_profile?: string;
  /** District. */
  city?: string;
  /** Sub-district. */
  district?: string;
  district_profile?: string;
  postcode?: string;
}

/** Initial answers and option lists for the form of a paid job. */
export interface JobDetail extends Partial<PaymentRecord> {
  arr_address?: readonly PostalRecord[] | null;
  profile?: ProfileAddress | null;
  /** URL of the car inspection form. */
  file_car_research?: string | null;
}

/** The answers of a submitted job, keyed by field name. The fields depend on the line of business and the insurer. */
export type SubmittedAnswers = ValueMap;

/** A request for the form of a line of business. Some insurers have their own forms, or one for each plan. */
export interface FormRequest {
  flow: string;
  company?: string;
  plan?: string | null;
  departure?: string;
  destination?: string;
  /** Whether to return the form for manually entered quotations instead of the job form. */
  isFlowKey?: boolean;
}

/**
 * A form defined by the server, with the source code of its event handlers: `select_str` handles options that were
 * selected in a bottom sheet, `function_str` all other answers.
 */
export interface SentForm {
  form?: FormDefinition | null;
  function_str?: string | null;
  select_str?: string | null;
}
