import type {FieldOption} from '@/core/types/form';
import type {ServerFlag} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {JobFigures} from './policy';

/** Commissions on the user's own sales, in baht. Fields ending in `_list` contain the number of commission payments. */
export interface CommissionSummary {
  /** Title of the card that displays these figures. */
  head?: string;
  amount_com?: MoneyValue;
  amount_com_list?: number;
  amount_paid?: MoneyValue;
  amount_paid_list?: number;
  amount_nopaid?: MoneyValue;
  amount_nopaid_list?: number;
}

/** A job in a commission list, or a single commission payment for a life policy that is paid by instalments. */
export interface CommissionRow {
  quo_num: string;
  type_insure?: string;
  name?: string | null;
  tel?: string;
  /** Licence plate, for motor jobs only. */
  number_car?: string;
  /** Week in which the commission is paid; an estimate until then. */
  weeknum?: number | string | null;
  /** Like `count`, but for display in the commission report. */
  next_count?: number | string | null;
  pay_period?: string | null;
  /** Number of the commission payment, starting at 1. Only set for life policies. */
  count?: number | string | null;
  show_price_com_count?: MoneyValue;
  /**
   * Commission on the premium (`show_com_ins`) and on the compulsory cover (`show_com_prb`), and the discount that is
   * deducted from the commission (`show_discount_ins`).
   */
  show_com_ins?: MoneyValue;
  show_com_prb?: MoneyValue;
  show_discount_ins?: MoneyValue;
  /** Commission rate for the user's rank, in per cent. */
  per_rank?: number | string;
  /** "wait" means that the commission hasn't been paid yet. */
  status?: string;
  date_pay?: string | null;
}

/** Commissions paid in one week. */
export interface PaidCommissions {
  items: readonly CommissionRow[];
  amount_paid?: MoneyValue;
  /** URL of an image of the receipt for these commissions. */
  bill_com?: string | null;
}

/** The year and week that the user has selected for a commission report, as option values. */
export interface ReportWeek {
  year: FieldOption['value'];
  week: FieldOption['value'];
}

/** One of several commission payments for a life policy. */
export interface LifeCommissionCycle extends Pick<JobFigures, 'show_com_ins' | 'distax' | 'comcheck'> {
  count: number | string;
  week?: number | string | null;
  date_pay?: string | null;
  /** Net amount. */
  show_com_total?: MoneyValue;
}

/** An option of the week filter in the commission lists. The first option stands for all weeks. */
export interface WeekChip {
  /** Index in the list of weeks. */
  id: number;
  label: string;
  /** Week number. */
  value?: number | string | null;
}

/** Fees that the user earns on other sellers' jobs, in baht. `list`, `pay_list` and `wait_list` are numbers of jobs. */
export interface ReferralCommissionSummary {
  /** Title of the card that displays these figures. */
  head?: string;
  list?: number;
  total_list?: MoneyValue;
  pay_list?: number;
  total_pay?: MoneyValue;
  wait_list?: number;
  total_wait?: MoneyValue;
}

/** Fees that the user earns on another seller's job: for recruiting the seller, and for the user's rank. */
export interface ReferralCommissionRow {
  quo_num: string;
  type_insure?: string;
  /** Class of cover. */
  type?: string;
  repair_type?: string;
  /** Premium before VAT. */
  amount?: MoneyValue;
  amount_inc?: MoneyValue;
  /** Commission rate for recruiting the seller, in per cent. */
  per_invite?: number | string;
  /** Commission rate for the user's rank, in per cent. */
  per_rank?: number | string;
  com_total?: MoneyValue;
  /**
   * Week (`week_wait`) and year (`year_wait`) when the fees are paid. The year can be in the Buddhist or common era.
   */
  week_wait?: number | string | null;
  year_wait?: number | string | null;
  /** "wait" until the fee is paid, "hold" if the payment is withheld. */
  status?: string;
  isGovernmentOfficer?: ServerFlag;
}

/**
 * A tele-sales job: in the list of fees with the seller's fee (`com_cheer`), in the list of sales with the amount that
 * counts towards the seller's sales (`amount_sale`).
 */
export interface CheerSaleRow {
  quo_num: string;
  type_insure?: string;
  company?: string;
  /** For cars: make, model, usage code (`no_car`) and class of cover (`type`). */
  brandplan?: string;
  seriesplan?: string;
  no_car?: number | string;
  type?: string;
  repair_type?: string;
  /** Premium (`show_price_ins_count`) and the customer's discount (`show_discount_ins`). */
  show_price_ins_count?: MoneyValue;
  show_discount_ins?: MoneyValue;
  chanel_buy?: string;
  /** Payment method (`chanel_main`) and number of instalments (`numpay`). */
  chanel_main?: string;
  numpay?: number | string;
  com_cheer?: MoneyValue;
  amount_sale?: MoneyValue;
  /** Code of the seller. */
  my_tele?: string | null;
  status?: string;
}

/** Fees that a tele-sales user earns, in total and for each job. */
export interface CheerReport {
  total_comcheer?: MoneyValue;
  total_list?: number;
  comCheer?: readonly CheerSaleRow[];
}
