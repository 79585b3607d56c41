import type {FieldOption} from '@/core/types/form';
import type {Mark} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {JobFigures} from './policy';

/** What a user's sales have earned: counts and sums in baht. */
export interface CommissionSummary {
  /** The title of the card that shows one of its pairs. */
  head?: string;
  amount_com?: MoneyValue;
  amount_com_list?: number;
  amount_paid?: MoneyValue;
  amount_paid_list?: number;
  amount_nopaid?: MoneyValue;
  amount_nopaid_list?: number;
}

/** A job in the lists of commissions. */
export interface CommissionRow {
  quo_num: string;
  type_insure?: string;
  name?: string | null;
  tel?: string;
  /** Plate, of motor jobs. */
  number_car?: string;
  /** The week in which the commission is expected. */
  weeknum?: number | string | null;
  /** Which of several payments is the next one. */
  next_count?: number | string | null;
  pay_period?: string | null;
  /** Which payment of a life policy it is about. */
  count?: number | string | null;
  show_price_com_count?: MoneyValue;
  /** What it is made of. */
  show_com_ins?: MoneyValue;
  show_com_prb?: MoneyValue;
  show_discount_ins?: MoneyValue;
  /** Percent for the position. */
  per_rank?: number | string;
  /** "wait" until it is paid. */
  status?: string;
  date_pay?: string | null;
}

/** What was paid in one week. */
export interface PaidCommissions {
  items: readonly CommissionRow[];
  amount_paid?: MoneyValue;
  /** Address of the receipt's picture. */
  bill_com?: string | null;
}

/** The week that a commission report is asked for, by the values of its options. */
export interface ReportWeek {
  year: FieldOption['value'];
  week: FieldOption['value'];
}

/** One payment of a life policy's commission. */
export interface LifeCommissionCycle extends Pick<JobFigures, 'show_com_ins' | 'distax' | 'comcheck'> {
  count: number | string;
  week?: number | string | null;
  date_pay?: string | null;
  /** What is left. */
  show_com_total?: MoneyValue;
}

/** A week to which a list can be narrowed down. The first one of the server's list stands for all weeks. */
export interface WeekChip {
  /** Its position in the list. */
  id: number;
  label: string;
  /** Its number in the year. */
  value?: number | string | null;
}

/** Fees for the sales of those whom the user brought in, and for their own position: counts and sums in baht. */
export interface ReferralCommissionSummary {
  /** The title of the card that shows one of its pairs. */
  head?: string;
  list?: number;
  total_list?: MoneyValue;
  pay_list?: number;
  total_pay?: MoneyValue;
  wait_list?: number;
  total_wait?: MoneyValue;
}

/** The fees of one job: for having brought in its seller, and for the user's position. */
export interface ReferralCommissionRow {
  quo_num: string;
  type_insure?: string;
  /** Class of cover. */
  type?: string;
  repair_type?: string;
  /** Premium before VAT. */
  amount?: MoneyValue;
  amount_inc?: MoneyValue;
  /** Percent for having brought in the seller. */
  per_invite?: number | string;
  /** Percent for the position. */
  per_rank?: number | string;
  com_total?: MoneyValue;
  /** The week of the payment, and its year in either era. */
  week_wait?: number | string | null;
  year_wait?: number | string | null;
  /** "wait", or "hold" while the payment is held back; other values come with paid fees. */
  status?: string;
  isGovernmentOfficer?: Mark;
}

/** A sale by telephone: what it earns its seller, or what it adds to their sales. */
export interface CheerSaleRow {
  quo_num: string;
  type_insure?: string;
  company?: string;
  /** Of a car its make and model, its usage code, and the class of its cover. */
  brandplan?: string;
  seriesplan?: string;
  no_car?: number | string;
  type?: string;
  repair_type?: string;
  /** The premium, and what the customer was given of it. */
  show_price_ins_count?: MoneyValue;
  show_discount_ins?: MoneyValue;
  chanel_buy?: string;
  /** How it is paid, and in how many instalments. */
  chanel_main?: string;
  numpay?: number | string;
  com_cheer?: MoneyValue;
  amount_sale?: MoneyValue;
  /** The seller's tag. */
  my_tele?: string | null;
  status?: string;
}

/** The fees of a seller by telephone. */
export interface CheerReport {
  total_comcheer?: MoneyValue;
  total_list?: number;
  comCheer?: readonly CheerSaleRow[];
}
