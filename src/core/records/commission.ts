import type {FieldOption} from '@/core/types/form';
import type {ServerFlag} from '@/core/types/records';
import type {PaymentInterval} from './life';
import type {MoneyValue} from './payment';
import type {CarModel, InsuranceKind, JobFigures, ListedSale, Premiums} from './policy';
import type {SavedQuotation} from './quotation';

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

/** Whether the seller has received an amount. */
export interface PayoutState {
  /** "wait" until the commission or fee is paid, "hold" if the payment is withheld. */
  status?: string;
}

/** Number and date of a commission payment. */
export interface CommissionPayment {
  /** Number of the commission payment, starting at 1. Only set for life policies. */
  count?: number | string | null;
  date_pay?: string | null;
}

/** A job in a commission list, or a single commission payment for a life policy that is paid by instalments. */
export interface CommissionRow
  extends ListedSale,
    InsuranceKind,
    JobFigures,
    PaymentInterval,
    CommissionPayment,
    PayoutState {
  /** Week in which the commission is paid; an estimate until then. */
  weeknum?: number | string | null;
  /** Like `count`, but for display in the commission report. */
  next_count?: number | string | null;
  /** Commission rate for the user's rank, in per cent. */
  per_rank?: number | string;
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
export interface LifeCommissionCycle
  extends CommissionPayment,
    Pick<JobFigures, 'show_com_ins' | 'distax' | 'comcheck'> {
  week?: number | string | null;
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
export interface ReferralCommissionRow extends SavedQuotation, InsuranceKind, Premiums, PayoutState {
  /** Premium before VAT. */
  amount?: MoneyValue;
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
  isGovernmentOfficer?: ServerFlag;
}

/**
 * A tele-sales job: in the list of fees with the seller's fee (`com_cheer`), in the list of sales with the amount that
 * counts towards the seller's sales (`amount_sale`).
 */
export interface CheerSaleRow extends SavedQuotation, InsuranceKind, CarModel, JobFigures, PayoutState {
  chanel_buy?: string;
  /** Payment method (`chanel_main`) and number of instalments (`numpay`). */
  chanel_main?: string;
  numpay?: number | string;
  amount_sale?: MoneyValue;
  /** Code of the seller. */
  my_tele?: string | null;
}

/** Fees that a tele-sales user earns, in total and for each job. */
export interface CheerReport {
  total_comcheer?: MoneyValue;
  total_list?: number;
  comCheer?: readonly CheerSaleRow[];
}
