import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import type {TimelineItem} from '@/core/types/tables';
import type {EndorseEntry} from './followup';
import type {MoneyValue, PaymentRecord} from './payment';
import type {PolicyFacts} from './policy';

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
  couponPromotion: boolean;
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

/** How far a followed job has come, with whatever else the server tells of it. */
export interface FollowDetail {
  /** What its timeline is built from. */
  info?: OpenRecord | null;
  /** The stages that it has reached. */
  timeline?: readonly TimelineItem[] | null;
  name?: string;
  tel?: string;
  /** Plate. */
  idcar?: string;
}

/** A job as it was handed in. */
export interface JobHistoryRecord {
  quo_num: string;
  type_insure?: string;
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
