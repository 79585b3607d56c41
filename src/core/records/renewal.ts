import type {FieldOption} from '@/core/types/form';
import type {Mark, OpenRecord} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {PolicyFacts} from './policy';

/** The renewals of one month: how many there are and what they are worth. */
export interface RenewalSummary {
  total_all: number;
  total_success: number;
  total_wait: number;
  amount_all: MoneyValue;
  amount_success: MoneyValue;
  amount_wait: MoneyValue;
}

/** A policy that runs out, with the insurer's offer for another year. */
export interface RenewalItem extends PolicyFacts {
  quo_num: string;
  /** Quotation number of the expiring policy. */
  quo_num_old?: string | null;
  /** Thai name of the line of insurance; empty for motor. */
  type_insure?: string | null;
  idcar?: string;
  /** Full name. */
  name?: string;
  lastname?: string | null;
  company?: string;
  /** The highest number of instalments that the campaign allows. */
  type_pay_campaign?: MoneyValue;
  /** The classes of cover to choose from. */
  data_type_company?: readonly FieldOption[] | null;
  tel?: string;
  /** "YYYY-MM-DD" */
  birthDate?: string;
  /** The time that is left, or by which it is late, in words. */
  date_diff?: string;
  /** "YYYY-MM-DD" */
  date_exp?: string;
  /** "wait" while it isn't renewed, "reject" when it can't be. */
  status?: string;
  /** Whether the customer may be reminded by text message, and whether today still. */
  sms_status?: Mark;
  sms_today?: Mark;
  /** Set on policies whose offer isn't for this user. */
  filter?: string;
  /** Next year's premium, or words that it must be asked for. */
  amount_inc_prb?: MoneyValue;
  amount_prb?: MoneyValue;
  tunprakan?: MoneyValue;
  id_card?: string;
  company_url?: string;
  /** Usage code of a car. */
  no_car?: number | string;
  /** The offer's own values. */
  data?: Partial<RenewalItem>;
  /** A cheaper offer. */
  data_kpi?: Partial<RenewalItem>;
  kpi_status?: string;
  /** An insurer that takes no instalments, and the offers of two that do. */
  current_transfer_company?: string;
  transfer_company?: {thaisri?: Partial<RenewalItem>; muangthai?: Partial<RenewalItem>};
  /** Address of the insurer's notice. */
  bill_exp?: string | null;
  /** Whether the renewal tells what it covers. */
  oldDetail?: Mark | OpenRecord;
}
