import type {OpenRecord} from '@/core/types/records';
import type {PaymentRecord} from './payment';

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
export interface NamedDriver extends OpenRecord {
  idx: number | string;
  birthDate?: string;
}

/** The payment record, overlaid by the answers of the job form's first step. */
export type JobRecord = PaymentRecord;

/** A handed-in job in the list where it is followed. */
export interface FollowItem extends OpenRecord {
  quo_num: string;
  /** Thai name of the insurance type, which may be a sub-type. */
  type_insure?: string;
  name?: string;
  tel?: string;
  /** Plate, of motor jobs. */
  number_car?: string;
  status?: string;
  /** How far the job has come. */
  event?: string;
  /** Its detail opens at the corrections. */
  open?: boolean | number;
}
