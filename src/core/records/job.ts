import type {PayChannel} from '@/core/lib/payment/channels';
import type {FieldOption, FormDefinition, ValueMap} from '@/core/types/form';
import type {Mark, OpenRecord} from '@/core/types/records';
import type {TimelineItem} from '@/core/types/tables';
import type {LifeCommissionCycle} from './commission';
import type {EndorseEntry} from './followup';
import type {MoneyValue, PaymentRecord} from './payment';
import type {PolicyFacts, SoldPolicy} from './policy';

/** One sub-district of the postal table. The same name can stand in several provinces. */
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

/** A driver whom the policy names. The year of the date stands for an age band. */
export interface NamedDriver {
  idx: number | string;
  birthDate?: string;
}

/** The payment record, overlaid by the answers of the job form's first step, which the insurers name. */
export type JobRecord = PaymentRecord & ValueMap;

/** What comes with handing in a job. */
export interface JobRequirements {
  /** The insurers that want photos of the car. */
  company: readonly string[];
  /** The insurers that take a non-motor job without the customer's drawn signature. */
  signature: readonly string[];
  /** Customers get a coupon for a premium above `minAmountCoupon`. */
  couponPromotion: Mark;
  minAmountCoupon: MoneyValue;
  /** Plays in the reward game that the user has left. */
  total_point: number;
}

/** A handed-in job in the list where it is followed. */
export interface FollowItem
  extends Pick<PolicyFacts, 'assured_insurance_capital1' | 'date_warranty' | 'date_exp' | 'number_car_trans'> {
  quo_num: string;
  idcard?: string;
  amount_inc_prb?: MoneyValue;
  /** Thai name of the insurance type, which may be a sub-type. */
  type_insure?: string;
  name?: string;
  tel?: string;
  /** Plate, of motor jobs. */
  number_car?: string;
  company?: string;
  /** Address of the insurer's logo. */
  logo_path?: string;
  status?: string;
  /** How far the job has come. */
  event?: string;
  /** Its detail opens at the corrections. */
  open?: boolean | number;
}

/** Asks for a page of handed-in jobs. */
export interface JobsQuestion {
  /** Thai name of the insurance type; jobs of all types without it. */
  filter?: string;
  keyword: string;
  offset: number;
}

/** What the timeline of a job leads to: addresses of its papers, and the numbers of its parcels. */
export interface JobPapers {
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

/** How far a followed job has come, with whatever else the server tells of it. */
export interface FollowDetail {
  /** What its timeline is built from. */
  info?: JobPapers | null;
  /** The stages that it has reached. */
  timeline?: readonly TimelineItem[] | null;
  name?: string;
  tel?: string;
  /** Plate. */
  idcar?: string;
}

/** A job that was handed in, with its policy and what it has earned. */
export interface JobHistoryRecord extends SoldPolicy {
  quo_num: string;
  type_insure?: string;
  lastname?: string | null;
  /** How it was paid. */
  chanel_main?: PayChannel;
  /** To whom and where the policy is sent, part by part. */
  telnew?: string;
  address_new?: string;
  district_new?: string;
  amphoe_new?: string;
  province_new?: string;
  zipcode_new?: string;
  /** The payments in which the commission on a life policy comes. */
  life_install?: readonly LifeCommissionCycle[] | null;
  /** How to reach the insurer and the sales staff. */
  tel_company?: string;
  email_company?: string;
  tel_sale?: string;
  line_ac?: string;
  /** Addresses of the logos of the insurer and of the car's make. */
  company_url?: string;
  logo_path?: string;
  logo_brand?: string;
  /** "verify" as long as it can be corrected. */
  status?: string;
  /** Code of a coupon that the job has earned. */
  coupon?: string;
}

/** What has to be put right on a job or its policy. */
export interface JobEndorsements {
  item_problem?: readonly EndorseEntry[] | null;
  item_endorse?: readonly EndorseEntry[] | null;
}

/** A policy of the one-screen COVID sale. */
export interface FollowCovidItem {
  quo_num: string;
  company?: string;
  /** The insured. */
  nameplan?: string;
  name_product?: string;
  beanet_price?: number | string;
  com_tax?: number | string;
  status_com?: string;
}

/** The postal table, and the banks. */
export interface Places {
  provinces: readonly PostalRecord[];
  bank: readonly FieldOption[];
}

type List = readonly FieldOption[] | null;

/** What the forms about customers and jobs choose from. */
export interface JobLists {
  /** The titles of all holder types; `type` tells to which one each belongs. */
  data_title?: List;
  // Parts of a birth date.
  data_day?: List;
  data_month?: List;
  data_year?: List;
  data_career?: List;
  data_carreer?: List;
  data_nationality?: List;
  data_country?: List;
  data_companies?: List;
  data_role?: List;
  data_bank?: List;
  data_province?: List;
  /** Ends of journeys and transports; `type` tells whether they lie in the country. */
  data_location?: List;
  address?: readonly PostalRecord[] | null;
}

/** The same for an insured building. */
export interface HomeLists extends JobLists {
  /** What its questions choose from, by the names that the form gives these lists. */
  extra_data?: Readonly<Record<string, readonly FieldOption[]>> | null;
}

/** The same for goods on their way. `company` names the insurers to which an option belongs. */
export interface TransportLists extends JobLists {
  data_group?: List;
  data_distance?: List;
  data_truck_total?: List;
  data_type_car_trans?: List;
}

/** What is known of a paid job before it is handed in. All of it are answers of its form, or lists for them. */
export interface JobDetail {
  arr_address?: readonly PostalRecord[] | null;
  /** The seller's own address. */
  profile?: OpenRecord | null;
  name?: string | null;
  lastname?: string | null;
  sendtype?: string | null;
  idcar?: string | null;
  coverage_id?: string | null;
  carreer?: string | null;
  benefit_type?: string | null;
  chack_age?: string | null;
  /** Addresses of the paper with which a car is inspected, and of the bill of a policy that ends. */
  file_car_research?: string | null;
  bill_exp?: string | null;
  data_province?: List;
  data_district?: List;
  data_district_occ?: List;
  data_sub_district?: List;
  data_sub_district_occ?: List;
  data_amphoes_new?: List;
  data_districts_new?: List;
}

/** A job as it was handed in: the answers to its form, which differs by line and insurer, by the names of its fields. */
export type SubmittedAnswers = ValueMap;

/** A form that the server makes up, with the source of its handlers for typed and for picked answers. */
export interface SentForm {
  form?: FormDefinition | null;
  function_str?: string | null;
  select_str?: string | null;
}
