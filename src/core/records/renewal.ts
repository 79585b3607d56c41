import type {FieldOption} from '@/core/types/form';
import type {OpenRecord, ServerFlag} from '@/core/types/records';
import type {MoneyValue, PaymentRecord} from './payment';
import type {Customer, PolicyFacts, Premiums} from './policy';
import type {SavedQuotation} from './quotation';

/**
 * Number (`total_…`) and total premium (`amount_…`) of the policies that expire in a month: all, those already renewed
 * (`success`), and those not yet renewed (`wait`).
 */
export interface RenewalSummary {
  total_all: number;
  total_success: number;
  total_wait: number;
  amount_all: MoneyValue;
  amount_success: MoneyValue;
  amount_wait: MoneyValue;
}

/**
 * An expiring policy, with the insurer's offer for renewing it. `amount_inc_prb` is the premium for the next year, or a
 * text that asks the user to contact the broker's staff. `name` is the full name. Dates are in the format "YYYY-MM-DD".
 */
export interface RenewalItem extends SavedQuotation, PolicyFacts, Customer, Premiums, Pick<PaymentRecord, 'type_work'> {
  /** Maximum number of instalments. */
  type_pay_campaign?: MoneyValue;
  /** Classes of cover from which the user selects if the current cover is unknown (`oldDetail` isn't set). */
  data_type_company?: readonly FieldOption[] | null;
  /** Time until the policy expires, or since it expired, as text. */
  date_diff?: string;
  /** "wait" until the policy is renewed, then "success". "reject" if it can't be renewed. */
  status?: string;
  /** Whether the user can remind the customer by text message. */
  sms_status?: ServerFlag;
  /** Whether a reminder can still be sent today. */
  sms_today?: ServerFlag;
  /** If not empty, the policy can't be opened from the list of the team's expiring policies. */
  filter?: string;
  tunprakan?: MoneyValue;
  /** The current insurer's offer. Its values override those of the expiring policy. */
  data?: Partial<RenewalItem>;
  /** A cheaper offer of another insurer. Only valid if `kpi_status` is "yes". */
  data_kpi?: Partial<RenewalItem>;
  kpi_status?: string;
  /** Name of an insurer that doesn't accept instalments. Its customers can switch to an offer in `transfer_company`. */
  current_transfer_company?: string;
  /** Offers of two other insurers, which accept instalments. */
  transfer_company?: {thaisri?: Partial<RenewalItem>; muangthai?: Partial<RenewalItem>};
  /** Whether the cover of the expiring policy is known and can be shown. */
  oldDetail?: ServerFlag | OpenRecord;
}
